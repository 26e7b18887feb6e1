namespace RiveraDazo.Kits.Teleport;

/// <summary>What the parts of a level tell each other.</summary>
public enum MyEventType
{
    /// <summary>The player presses, holds and lets go.</summary>
    StartThrowWeapon, DuringThrowWeapon, FinishThrowWeapon,

    /// <summary>The weapon leaves, with its speed as a flat vector in metres a second.</summary>
    ShootWeapon,

    /// <summary>Won or lost.</summary>
    GameOver,
    OneEnenmyDead, BossHurt, PlayerDead,
}
