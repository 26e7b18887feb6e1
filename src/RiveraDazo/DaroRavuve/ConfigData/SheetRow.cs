namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>A row of a sheet. Its columns are stored fields; one of them is the key.</summary>
[Serializable]
public abstract class SheetRow;
