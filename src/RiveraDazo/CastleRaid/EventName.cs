namespace CastleRaid;

/// <summary>What the parts of a level tell its <see cref="DrawThenArmyMain"/> about the tips screen.</summary>
public enum EventName
{
    tipsopen = 0,
    tipsclose = 1,

    /// <summary>A foe stands blocked below the soldiers: nothing will happen unless somebody digs.</summary>
    damp = 2,

    /// <summary>The player touches the grass: no tips for a while.</summary>
    wait = 3,
}
