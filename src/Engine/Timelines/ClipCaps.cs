namespace Engine;

/// <summary>What authors may set for a kind of clip, besides its place.</summary>
[Flags]
public enum ClipCaps
{
    None = 0,
    /// <summary>It may run slower or faster than its timeline.</summary>
    Speed = 1,
    /// <summary>Clips of one track may overlap; the track's mixer makes one thing of them.</summary>
    Blending = 2,
}
