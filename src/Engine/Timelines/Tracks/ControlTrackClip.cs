namespace Engine;

/// <summary>While it lasts, an object is switched on and its director plays.</summary>
public class ControlTrackClip : ClipAsset
{
    public ExposedReference<GameObject> source;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => null;
}
