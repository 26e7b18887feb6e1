/// <summary>A thing that shows from here until the timeline stops.</summary>
public class PlayablePrefabAsset : ClipAsset
{
    public PlayablePrefabBehaviour template = new();

    /// <summary>What it hangs on.</summary>
    public ExposedReference<GameObject> source;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<PlayablePrefabBehaviour> made = graph.Create(template);
        made.behaviour.source = source.Resolve(graph.director);
        return made;
    }
}
