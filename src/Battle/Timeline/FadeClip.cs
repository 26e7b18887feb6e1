/// <summary>Things fade away, or appear.</summary>
public class FadeClip : ClipAsset
{
    public Curve curve = new(new(0, 1), new(1, 0));

    /// <summary>
    /// Setting cachedCurve also measures its key span, which scales progress: with keys at 0 and 2,
    /// half the clip reads time 1.
    /// </summary>
    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => graph.Create(new FadeBehaviour { cachedCurve = curve });
}
