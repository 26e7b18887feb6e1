using Ostrel.Battle;

/// <summary>Runs straight to the target or home, at the size the card has.</summary>
[ScriptSlots]
public class ControlBattleBehaviour : AttackMove
{
    public enum m_state { forward, back }

    public m_state moveState;

    /// <summary>The share of the way over the passes of the state; on the way back it is read from its end.</summary>
    public Curve moveCurve = Curve.Linear(0, 0, 1, 1);

    /// <summary>For scripts.</summary>
    public bool needBack;

    public override void OnStateEnter(Animator animator, StateInfo state, int layer) => Aim(animator, moveState == m_state.forward);

    public override void OnStateUpdate(Animator animator, StateInfo state, int layer) =>
        SetTargetPosition(moveCurve.Evaluate(moveState == m_state.back ? 1 - state.normalizedTime : state.normalizedTime));

    public override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        if (moveState == m_state.back) TurnBack();
        SetTargetPosition(moveState == m_state.back ? 0 : 1);
    }

    public void SetTargetPosition(float posPercent)
    {
        if (actor != null) actor.SetDrityPosition(orgPos + (targetPos - orgPos) * posPercent);
    }

    public override Vector3 GetAttackRangeVect(Vector3 A, Vector3 B, float Range) => ShortOf(A, B, Range);
}
