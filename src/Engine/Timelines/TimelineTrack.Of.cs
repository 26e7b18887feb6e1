namespace Engine;

/// <summary>A track whose clips are <typeparamref name="TClip"/>.</summary>
public abstract class TimelineTrack<TClip> : TimelineTrack where TClip : ClipAsset
{
    public override Type clipType => typeof(TClip);

    /// <summary>The assets of all clips that are of the track's kind.</summary>
    protected IEnumerable<TClip> assets => clips.Select(static c => c.asset).OfType<TClip>();
}
