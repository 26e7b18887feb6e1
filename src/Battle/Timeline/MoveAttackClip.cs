/*
 * Creates the playable for one move and hands its behaviour the attacker, animator and camera
 * control, as they are at that moment.
 */
using Ostrel.Battle;

/// <summary>A way to the first target, or home.</summary>
public class MoveAttackClip : ClipAsset
{
    public MoveAttackBehaviour template = new();
    [NotStored] public Transform parent;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<BattleActorNode> dest;
    [NotStored] public List<int> targetPosSet;
    [NotStored] public BattleCameraGroupController cineControl;
    [NotStored] public Animator animator;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<MoveAttackBehaviour> made = graph.Create(template);
        MoveAttackBehaviour move = made.behaviour;
        (move.parent, move.source, move.animator, move.cineControl) = (parent, source, animator, cineControl);
        // Further targets are ignored. Without a target dest is null, and SetTargetPosition then
        // leaves the card alone.
        move.dest = dest is { Count: > 0 } ? dest[0] : null;
        return made;
    }
}
