namespace CastleRaid;

public enum emDieType
{
    None = 0,

    /// <summary>By a foe, who dies too.</summary>
    eFight = 1,

    /// <summary>By a piece of the level.</summary>
    eBlock = 2,
}
