/// <summary>
/// A track of skills. Before a playback copies the settings of its clips, it hands them what it is bound to and what the
/// battle wrote into its own fields. Its clips act each by itself.
/// </summary>
public abstract class SkillTrack<TClip, TBound> : TimelineTrack<TClip, TBound> where TClip : ClipAsset where TBound : EngineObject
{
    public override Playable CreateTrackMixer(TimelineGraph graph, GameObject go, int inputCount)
    {
        TBound bound = BoundOn(go);
        foreach (TClip clip in assets) Fill(clip, bound);
        return graph.Create(new DefaultMixerBehaviour());
    }

    /// <param name="clip">One of the track's clips.</param>
    /// <param name="bound">Null when the track is bound to nothing, or to something of another kind.</param>
    protected virtual void Fill(TClip clip, TBound bound) { }
}
