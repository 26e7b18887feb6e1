namespace ZorarEve;

/// <summary>A row of the first level table.</summary>
[Serializable]
public class LevelConfigData
{
    public int ID;

    /// <summary>Health.</summary>
    public int NPCHP, PlayerHP;

    /// <summary>Seconds.</summary>
    public int Time;
}
