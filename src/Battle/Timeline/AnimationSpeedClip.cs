/// <summary>A speed of movements. It holds until the skill ends.</summary>
public class AnimationSpeedClip : ClipAsset
{
    public AnimationSpeedBehaviour template = new();

    public override ClipCaps clipCaps => ClipCaps.Blending;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => graph.Create(template);
}
