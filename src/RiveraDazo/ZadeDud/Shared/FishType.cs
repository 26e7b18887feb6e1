namespace RiveraDazo.ZadeDud;

/// <summary>Who a fish is, in the games of the sea and of the ropes.</summary>
public enum FishType
{
    Player, Enemy, Boss,

    /// <summary>Lunges at the player; with the ropes only.</summary>
    Hurting,

    /// <summary>Swims to and fro; with the ropes only.</summary>
    Patrol,
}
