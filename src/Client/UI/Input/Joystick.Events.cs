namespace Ostrel.UI;

public partial class Joystick
{
    [Serializable]
    public class BeginMoveEvent : BoundEvent;

    [Serializable]
    public class MoveEvent : BoundEvent<Vector2>;

    [Serializable]
    public class EndMoveEvent : BoundEvent;

    [Serializable]
    public class WalkEvent : BoundEvent<Vector2>;

    [Serializable]
    public class RunEvent : BoundEvent<Vector2>;

    [Serializable]
    public class FireEvent : BoundEvent;

    [Stored] BeginMoveEvent m_OnBeginMove = new();
    [Stored] MoveEvent m_OnMove = new();
    [Stored] EndMoveEvent m_OnEndMove = new();
    [Stored] WalkEvent m_OnWalk = new();
    [Stored] RunEvent m_OnRun = new();
    [Stored] FireEvent m_onFire = new();

    public BeginMoveEvent onBeginMove { get => m_OnBeginMove; set => m_OnBeginMove = value; }

    /// <summary>The finger's movement in inches, each time it moves.</summary>
    public MoveEvent onDrag { get => m_OnMove; set => m_OnMove = value; }
    public EndMoveEvent onEndMove { get => m_OnEndMove; set => m_OnEndMove = value; }

    /// <summary>The direction, in each frame while the thumb is inside the ring.</summary>
    public WalkEvent onWalk { get => m_OnWalk; set => m_OnWalk = value; }

    /// <summary>The direction, in each frame while the thumb is outside the ring.</summary>
    public RunEvent onRun { get => m_OnRun; set => m_OnRun = value; }

    /// <summary>Raised by scripts only.</summary>
    public FireEvent onFireEvent { get => m_onFire; set => m_onFire = value; }
}
