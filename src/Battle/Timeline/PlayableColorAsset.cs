/// <summary>A change of colour of one card.</summary>
public class PlayableColorAsset : ClipAsset
{
    public PlayableColorBehaviour template = new();
    public ExposedReference<GameObject> card;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<PlayableColorBehaviour> made = graph.Create(template);
        // Resolved against the graph's director, so the object comes from the scene; the behaviour
        // takes its Card when the graph starts.
        made.behaviour.go = card.Resolve(graph.director);
        return made;
    }
}
