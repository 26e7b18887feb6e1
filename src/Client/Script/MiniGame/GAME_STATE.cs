namespace vusk;

/// <summary>Where a mini-game stands. Scripts compare the numbers.</summary>
public enum GAME_STATE
{
    /// <summary>Not open, or closed.</summary>
    NONE = 0,
    /// <summary>Its assets are being fetched.</summary>
    LOADING = 1,
    PLAYING = 2,
    PAUSE = 3,
    /// <summary>Won or lost, and reported.</summary>
    FINISH = 4,
    /// <summary>Suspended by the game itself.</summary>
    SUSPEND = 5,
}
