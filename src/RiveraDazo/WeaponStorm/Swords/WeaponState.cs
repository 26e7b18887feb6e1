namespace WeaponStormEnter;

public enum WeaponState
{
    None,

    /// <summary>Sticks in the road.</summary>
    WaitPick,

    /// <summary>In the ring.</summary>
    FollowPlayer,

    /// <summary>Out of a beaten hunter's hand.</summary>
    Fly,

    /// <summary>On its way to the player.</summary>
    Return,

    /// <summary>Shot out of the ring.</summary>
    Blast,
}
