namespace SeparateAnimals;

/// <summary>Where a round stands.</summary>
public enum GameState
{
    /// <summary>The player may draw.</summary>
    Draw,

    /// <summary>The rope is there, and the countdown runs.</summary>
    Calculate,

    /// <summary>It is decided.</summary>
    Over,
}
