/// <summary>A pulse of size.</summary>
public class ShrinkClip : ClipAsset
{
    public ShrinkBehaviour template = new();

    /// <summary>
    /// Hands over no node: the behaviour takes it from the playable's bound object at a frame.
    /// </summary>
    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => graph.Create(template);
}
