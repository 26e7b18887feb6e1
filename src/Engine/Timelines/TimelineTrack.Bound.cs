namespace Engine;

/// <summary>A track whose clips are <typeparamref name="TClip"/> and which is bound to a <typeparamref name="TBound"/>.</summary>
public abstract class TimelineTrack<TClip, TBound> : TimelineTrack<TClip> where TClip : ClipAsset where TBound : EngineObject
{
    public override Type boundType => typeof(TBound);

    /// <summary>What the director on <paramref name="go"/> binds to this track; null when that is of another kind.</summary>
    protected TBound BoundOn(GameObject go) => go.GetComponent<TimelineDirector>().GetBinding(this) as TBound;
}
