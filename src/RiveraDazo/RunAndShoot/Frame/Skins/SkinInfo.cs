namespace RunAndShootEnter;

/// <summary>A row of <see cref="SkinConfig"/>, which has none.</summary>
[Serializable]
public class SkinInfo;
