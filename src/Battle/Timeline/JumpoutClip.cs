/*
 * Creates the playable for one jump and gives its behaviour the actor's node, without which no
 * copy is made.
 */
using Ostrel.Battle;

/// <summary>One jump.</summary>
public class JumpoutClip : ClipAsset
{
    public JumpoutBehaviour template = new();
    [NotStored] public BattleActorNode node;

    public override Playable CreatePlayable(TimelineGraph graph, GameObject owner)
    {
        Playable<JumpoutBehaviour> made = graph.Create(template);
        made.behaviour.node = node;
        return made;
    }
}
