namespace Engine;

/// <summary>Where an animator stands in one state.</summary>
public readonly struct StateInfo
{
    public string name { get; init; }

    /// <summary>Of the name alone; 0 when there is no state.</summary>
    public int shortNameHash { get; init; }

    /// <summary>Of "layer.state".</summary>
    public int fullPathHash { get; init; }

    /// <summary>Passes played, not clamped. A state that does not loop stops at its first value above 1.</summary>
    public float normalizedTime { get; init; }

    /// <summary>Seconds of one pass.</summary>
    public float length { get; init; }
    public bool loop { get; init; }
    public float speed { get; init; }

    /// <summary>By name or "layer.state".</summary>
    public bool IsName(string name) => Animator.Hash(name) is var hash && (hash == shortNameHash || hash == fullPathHash);
}
