namespace CastleRaid;

/// <summary>What soldiers take a thing for when they touch it. (Sodier is a soldier, Dogface too; the names are fixed.)</summary>
public enum DTAEntityType
{
    None = 0,
    PlayerDogface = 1,
    EnemyDogface = 2,

    /// <summary>A gate that multiplies whoever passes.</summary>
    ChangeNumMUL = 3,

    /// <summary>A gate that takes so many soldiers and is gone.</summary>
    ChangeNumSUB = 4,

    /// <summary>Kills all who touch it.</summary>
    BlockNumSUB = 5,

    /// <summary>Joins whoever wakes him.</summary>
    NeutralSodier = 6,
    RotateStick = 7,
}
