namespace Ostrel.Battle;

/// <summary>How an attacker moves to its target, or home.</summary>
[ScriptSlots, Serializable]
public class MoveAttackConfig
{
    public enum MoveType { Forward, Backward }

    /// <summary>The animator's triggers, one for each <see cref="MoveType"/>.</summary>
    public string[] m_AnimStr = ["Move", "Return"];

    /// <summary>The share of the way, over the share of the clip. It is read from its end on the way home.</summary>
    public Curve moveCurve = Curve.Linear(0, 0, 1, 1);
    public MoveType moveType;

    /// <summary>Sets off the animator's trigger too.</summary>
    public bool AnimTrigger;
}
