namespace AirPlaneVaz;

/// <summary>A level as its table has it: every value is a text.</summary>
[Serializable]
public class LevelData
{
    public string Level, hard;

    /// <summary>Seconds until the boss comes or, without one, until the level is won.</summary>
    public string Time;

    /// <summary>Seconds in which <see cref="PreEnemy"/> come; afterwards it is <see cref="Enemy"/>.</summary>
    public string PreEnemyTime;

    /// <summary>Numbers of characters, with commas between them.</summary>
    public string PreEnemy, Enemy;

    /// <summary>So many live at once.</summary>
    public string EnemyNum;

    /// <summary>The number of a character; 0 for none.</summary>
    public string Boss;

    /// <summary>Of the plane.</summary>
    public string HP;
    public string BackgroundId;

    /// <summary>Percent that every chance of a drop gains.</summary>
    public string DropAdd;
}
