namespace DazidAzu;

public enum GameState
{
    /// <summary>Waits for the slider.</summary>
    Default,
    Running,

    /// <summary>A guide explains something.</summary>
    Pause,

    /// <summary>Decided.</summary>
    Complete,
}
