namespace Engine;

/// <summary>One call on a <see cref="CallTrack"/>.</summary>
public class CallTrackClip : ClipAsset
{
    /// <summary>The method's name.</summary>
    public string call = "";

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => null;
}
