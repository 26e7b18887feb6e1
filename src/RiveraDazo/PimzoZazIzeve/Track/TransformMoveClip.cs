/*
 * Puts a TransformMoveBehaviour on a timeline: its template is handed to the graph for each
 * playable.
 */
namespace PimzoZazIzeveEnter;

public class TransformMoveClip : ClipAsset
{
    public TransformMoveBehaviour template = new();

    public override ClipCaps clipCaps => ClipCaps.Blending;
    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner) => graph.Create(template);
}
