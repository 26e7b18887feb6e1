namespace Engine;

/// <summary>Where the mouse may go.</summary>
public enum CursorLock
{
    Free,
    /// <summary>Held in place and hidden; only its movement is read.</summary>
    Locked,
    /// <summary>Kept inside the window.</summary>
    Confined,
}
