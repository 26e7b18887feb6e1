/// <summary>One shake.</summary>
public class CameraShakeClip : ClipAsset
{
    public CameraShakeBehaviour template = new();
    [NotStored] public Animator animator;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<CameraShakeBehaviour> made = graph.Create(template);
        // Read once, here, so the track's Fill must come first; with a null animator the
        // behaviour's OnPlay fires nothing.
        made.behaviour.animator = animator;
        return made;
    }
}
