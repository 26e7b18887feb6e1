namespace Ostrel.Battle;

/// <summary>
/// Carries an attacker to its target while a state of its animator plays, or home again. Whom it attacks stands in the card's
/// <see cref="ActingConfig"/>; everything is worked out anew when the state is entered.
/// </summary>
public abstract class AttackMove : StateBehaviour
{
    /// <summary>From the acting configuration, as the three below.</summary>
    [NotStored] public e_MoveTo targetType = e_MoveTo.Target;

    /// <summary>It starts where the card is, and does not turn back at home.</summary>
    [NotStored] public bool moveFromCurPos;
    [NotStored] public BattleActorNode source;
    [NotStored] public BattleActorNode dest;

    protected Vector3 orgPos, targetPos;
    protected Rotation targetRote;
    protected ActingConfig config;

    /// <summary>The way from A to the point that lies <paramref name="Range"/> short of B.</summary>
    public abstract Vector3 GetAttackRangeVect(Vector3 A, Vector3 B, float Range);

    protected static Vector3 ShortOf(Vector3 a, Vector3 b, float range) => b - a - (b - a).normalized * range;

    /// <summary>The card that moves; its node may have lost it.</summary>
    protected Card actor => source == null || source.card == null ? null : source.card;

    /// <returns>False when the card has nothing to move for.</returns>
    protected bool Aim(Animator animator, bool forward)
    {
        var card = animator.GetComponent<Card>();
        if (card == null || card.actConfig is null) return false;
        config = card.actConfig;
        moveFromCurPos = config.moveFromOrigin;
        if (config.AttachBool is { } flag) animator.SetBool(flag.animStr, flag.animBool);
        targetType = config.moveTo;
        source = config.ActingNode;
        if (source == null)
        {
            Log.Error("找不到Card组件，无法移动", animator);
            return false;
        }
        dest = config.TargetNodes is { Count: > 0 } targets ? targets[0] : null;
        if (dest == null)
        {
            Log.Error("Card组件中TargetCard未初始化，无法移动", animator);
            return false;
        }
        orgPos = forward && moveFromCurPos && actor != null ? actor.transform.position : source.transform.position;
        Vector3 aim = AimPoint();
        targetPos = orgPos + GetAttackRangeVect(orgPos, aim, card.config != null ? card.config.AttackRange : 3);
        targetRote = ParticleUtility.GetRotation(source.transform.position, aim);
        if (actor != null) actor.SetDrityRotation(targetRote);
        return true;
    }

    Vector3 AimPoint()
    {
        Transform at = targetType switch
        {
            e_MoveTo.Row => dest.row,
            e_MoveTo.Team => dest.area,
            e_MoveTo.Center => dest.manager == null ? null : dest.manager.center,
            _ => dest.transform,
        };
        // Stages need not have all anchors.
        return (at != null ? at : dest.transform).position;
    }

    /// <summary>Faces the way it stands at home.</summary>
    protected void TurnBack()
    {
        if (actor == null) return;
        if (!moveFromCurPos)
        {
            targetRote = Rotation.identity;
            actor.transform.localRotation = targetRote;
        }
        actor.SetDrityRotation(targetRote);
    }
}
