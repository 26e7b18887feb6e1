namespace Engine;

/// <summary>What happens at a timeline's end.</summary>
public enum TimelineWrap
{
    /// <summary>It stops after its last frame.</summary>
    None,
    /// <summary>It goes on playing its last frame.</summary>
    Hold,
    /// <summary>It begins again.</summary>
    Loop,
}
