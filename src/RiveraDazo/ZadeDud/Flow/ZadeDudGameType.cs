namespace RiveraDazo.ZadeDud;

/// <summary>The three games.</summary>
public enum ZadeDudGameType
{
    /// <summary>Tap, and the fish darts there and bites.</summary>
    EatFish,

    /// <summary>Steer through bubbles and grow.</summary>
    Bubble,

    /// <summary>Hang ropes on other pegs, and the fish swims on.</summary>
    PullRope,
}
