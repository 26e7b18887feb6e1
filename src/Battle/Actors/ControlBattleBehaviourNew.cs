using Ostrel.Battle;

/// <summary>Leaps to the target or home, and takes on the size of cards in the row it comes to.</summary>
public class ControlBattleBehaviourNew : AttackMove
{
    public enum m_state { forward, back }

    /// <summary>Whether these moves change the card's size.</summary>
    public static bool isOpenMoveSize = true;

    public m_state moveState;

    /// <summary>The share of the way over the passes of the state; on the way back both curves are read from their end.</summary>
    public Curve horMoveCurve = Curve.Linear(0, 0, 1, 1);

    /// <summary>The share of <see cref="heightMax"/>.</summary>
    public Curve verMoveCurve = Curve.Linear(0, 0, 1, 0);

    /// <summary>Metres.</summary>
    public float heightMax = 3;

    Vector3 orgSize, targetSize;

    public override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        if (!Aim(animator, moveState == m_state.forward) || actor == null || actor.config == null) return;
        Vector3 size = Vector3.one * (actor.config.size * actor.BossScale());
        orgSize = size * actor.thisOrderSize;
        targetSize = size * (dest.card != null ? dest.card : actor).thisOrderSize;
        if (isOpenMoveSize) actor.SetDrityScale(orgSize);
    }

    public override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        float passes = moveState == m_state.back ? 1 - state.normalizedTime : state.normalizedTime;
        SetTargetPosition(horMoveCurve.Evaluate(passes), verMoveCurve.Evaluate(passes));
    }

    public override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        if (moveState == m_state.back) TurnBack();
        SetTargetPosition(moveState == m_state.back ? 0 : 1, 0);
    }

    public void SetTargetPosition(float posPercent, float heightPercent)
    {
        if (actor == null) return;
        actor.SetDrityPosition(orgPos + (targetPos - orgPos) * posPercent + Vector3.up * (heightMax * heightPercent));
        if (isOpenMoveSize) actor.SetDrityScale(Vector3.Lerp(orgSize, targetSize, posPercent));
    }

    public override Vector3 GetAttackRangeVect(Vector3 A, Vector3 B, float Range) => ShortOf(A, B, Range);
}
