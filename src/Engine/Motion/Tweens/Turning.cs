namespace Engine;

/// <summary>How a rotation tween reads its degrees.</summary>
public enum Turning
{
    /// <summary>To these angles, the short way round.</summary>
    Shortest,
    /// <summary>To these angles through every turn: from 0 to 720 goes round twice.</summary>
    AllTurns,
    /// <summary>On by these angles.</summary>
    Added,
}
