namespace Ostrel.Battle;

/// <summary>Entering this state brings the acting card back to its node.</summary>
[ScriptSlots]
public class AnimMoveBehaviour : StateBehaviour
{
    public override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        var card = animator.GetComponent<Card>();
        BattleActorNode node = card == null ? null : card.actConfig?.ActingNode;
        if (node != null && node.card != null) node.card.SetDrityPosition(node.transform.position);
    }
}
