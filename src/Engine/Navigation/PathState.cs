namespace Engine;

/// <summary>How far a path leads.</summary>
public enum PathState
{
    /// <summary>The start is off the mesh.</summary>
    None,
    /// <summary>To the reachable place nearest to the goal.</summary>
    Partial,
    Complete,
}
