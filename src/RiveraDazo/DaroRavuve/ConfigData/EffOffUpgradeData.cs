namespace ploskDaroRavuve.Scripts.ConfigData;

/// <summary>A row for each level of efficiency and of offline income.</summary>
[Serializable]
public class EffOffUpgradeData : SheetRow
{
    [SheetKey, Stored] int _Level;
    [Stored] float _Efficient;
    [Stored] float _Offline;
    [Stored] int _ValuePrice;
    [Stored] int _OfflinePrice;

    public int Level => _Level;
    /// <summary>Multiplies what a field is worth.</summary>
    public float Efficient => _Efficient;
    /// <summary>Gold a second while the player is away.</summary>
    public float Offline => _Offline;
    public int ValuePrice => _ValuePrice;
    public int OfflinePrice => _OfflinePrice;
}
