namespace ZorarEve;

/// <summary>A row of the second level table.</summary>
[Serializable]
public class LevelConfig2Data
{
    public int ID;

    /// <summary>1 to 8.</summary>
    public int MAPID;

    /// <summary>Of each team.</summary>
    public int TeamCharacterNumber, TurretNumber;
    public int TeamNumber;
}
