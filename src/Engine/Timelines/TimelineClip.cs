namespace Engine;

/// <summary>A clip's place on its track.</summary>
public sealed class TimelineClip
{
    /// <summary>Seconds.</summary>
    public double start, duration;

    /// <summary>How fast the clip's own time runs.</summary>
    public double timeScale = 1;

    public ClipAsset asset;

    public double end => start + duration;
}
