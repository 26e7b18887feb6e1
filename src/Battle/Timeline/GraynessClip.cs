/// <summary>A card turns grey, or gets its colours back.</summary>
public class GraynessClip : ClipAsset
{
    public GraynessBehaviour template = new();

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => graph.Create(template);
}
