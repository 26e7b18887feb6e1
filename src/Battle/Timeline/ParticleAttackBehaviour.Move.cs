/*
 * Moves a card during the hit's clip. OnPlay calls BeginMove, which fixes both ends of the way,
 * the sizes and the rotation; OnFrame then calls Move, which blends between them by the clip's
 * time. Both share source, which BeginMove changes.
 */
using Ostrel.Battle;

public partial class ParticleAttackBehaviour
{
    public bool isOpenMove;

    /// <summary>Out to the target, or home from it.</summary>
    public m_state moveState;

    /// <summary>The share of the way, and the share of <see cref="heightMax"/>, over the clip.</summary>
    public Curve horMoveCurve = Curve.Linear(0, 0, 1, 0), verMoveCurve = Curve.Linear(0, 0, 1, 0);

    /// <summary>Metres.</summary>
    public float heightMax = 3;

    /// <summary>These two come from the card when the clip starts.</summary>
    public e_MoveTo targetType;
    public bool moveFromCurPos;
    public bool needBack;

    /// <summary>The move lasts as long as this one.</summary>
    public Clip animationClip;

    /// <summary>The move changes the card's size too.</summary>
    public static bool isOpenMoveSize = true;

    Vector3 orgPos, targetPos, orgSize, targetSize;
    Rotation targetRote;
    ActingConfig config;

    static bool HasCard(BattleActorNode node) => node != null && node.card != null;

    void BeginMove(BattleActorNode target)
    {
        if (!HasCard(source) || !HasCard(target)) return;
        Card caster = source.card;
        config = caster.actConfig;
        if (config is not null)
        {
            moveFromCurPos = config.moveFromOrigin;
            if (config.AttachBool is { } flag && caster.animator != null) caster.animator.SetBool(flag.animStr, flag.animBool);
            targetType = config.moveTo;
        }
        // The config decides which node moves, and it may differ from the caster. Without a config
        // source becomes null, and Move then does nothing.
        source = config?.ActingNode;
        if (!HasCard(source))
        {
            Log.Error("找不到Card组件，无法移动");
            return;
        }
        Card card = source.card;
        // A way back ends at the node's own place, even when moveFromCurPos is set.
        orgPos = moveState == m_state.forward && moveFromCurPos ? card.transform.position : source.transform.position;
        float boss = card.isBoss && BattlePlayer.Instance != null ? BattlePlayer.Instance.bossScale : 1;
        float size = (card.config == null ? 1 : card.config.size) * boss;
        orgSize = Vector3.one * (size * card.thisOrderSize);
        // The mover's own measure with the target's order size: a size of 2 and order sizes of 1
        // and 1.5 lead from 2 to 3.
        targetSize = Vector3.one * (size * target.card.thisOrderSize);
        Vector3 aim = targetType switch
        {
            e_MoveTo.Row => StagePoints.Row(target),
            e_MoveTo.Team => StagePoints.Area(target),
            e_MoveTo.Center => StagePoints.Center(target),
            _ => target.transform.position,
        };
        // Stops short of the aim by the caster's range: from 0 to an aim at 10 with a range of 2,
        // the card ends at 8.
        targetPos = aim - (aim - orgPos).normalized * (caster.config == null ? 0 : caster.config.AttackRange);
        targetRote = ParticleUtility.GetRotation(source.transform.position, aim);
        card.SetDrityRotation(targetRote);
        if (isOpenMoveSize) card.SetDrityScale(orgSize);
    }

    void Move(float time, float duration)
    {
        // A role that was unloaded meanwhile has left its node without a card.
        if (!HasCard(source) || !hasTargets || !HasCard(dest[0])) return;
        if (animationClip != null)
        {
            duration = animationClip.length;
            // Past the animation's end the card keeps what the last frame gave it.
            if (duration < time) return;
        }
        float share = duration <= 0 ? 1 : time / duration;
        // The way home reads the same curves from their end: a quarter of the time gives 0.75. A
        // duration of 0 gives 0 here, the start of the curves.
        if (moveState == m_state.back) share = 1 - share;
        float way = horMoveCurve.Evaluate(share);
        source.card.SetDrityPosition(orgPos + (targetPos - orgPos) * way + new Vector3(0, heightMax * verMoveCurve.Evaluate(share), 0));
        if (isOpenMoveSize) source.card.SetDrityScale(Vector3.Lerp(orgSize, targetSize, way));
    }
}
