/// <summary>Turns a camera under a finger, within limits, and eases it back when the finger lifts.</summary>
public class CameraDragCtrl : Component
{
    /// <summary>Pixels before a press counts as a drag.</summary>
    const float Slop = 5;

    /// <summary>
    /// Still and Moving are degrees: an axis starts easing at 0.2 from its target and stops below
    /// 0.02, so small jitters do not start it again. AtHome is the share of the way back at which
    /// the rest is skipped.
    /// </summary>
    const float Still = 0.02f, Moving = 0.2f, AtHome = 0.99f;

    public static ScriptFunction luaMouseDownFunction, luaMouseMoveFunction, luaMouseUpFunction;

    /// <summary>Of the way that is left, taken in each frame.</summary>
    public float dragFactor = 0.1f, returnSpeed = 0.1f;

    /// <summary>Degrees a pixel.</summary>
    public float dragSpeed = 0.2f;

    /// <summary>Kept; nothing reads it.</summary>
    public float dragDelayTime = 0.1f;

    /// <summary>
    /// Lowest and highest angle, for pitch and yaw. They bound what a drag aims at, not the pose
    /// that the camera returns to.
    /// </summary>
    public Vector2 RotRangeX = new(18, 28), RotRangeY = new(24, 46);
    public bool m_isMouseDown, m_isStartMove, m_isRotX, m_isRotY, m_isTurnBack;
    public Vector3 m_baseRotate;
    public Vector2 m_curRotation, m_clickRotation, m_upRotation, m_startClickPos, m_clickPosOffse, m_tarRotation;
    public float m_returnValue;

    public override void Start()
    {
        m_baseRotate = transform.localEulerAngles;
        m_curRotation = m_baseRotate;
    }

    public override void LateUpdate()
    {
        if (Input.GetMouseButtonDown(0))
        {
            Press();
            Tell(luaMouseDownFunction);
        }
        if (Input.GetMouseButtonUp(0))
        {
            LetGo();
            Tell(luaMouseUpFunction);
        }
        if (m_isMouseDown)
        {
            Hold();
            Tell(luaMouseMoveFunction);
        }
        Ease(ref m_isRotX, ref m_curRotation.x, m_tarRotation.x);
        Ease(ref m_isRotY, ref m_curRotation.y, m_tarRotation.y);
        if (m_isTurnBack) TurnBack();
        // Written in each frame, so a local rotation set from elsewhere does not last; change
        // m_curRotation instead.
        transform.localEulerAngles = new Vector3(m_curRotation.x, m_curRotation.y, m_baseRotate.z);
    }

    /// <summary>The camera turns on, and back, whatever the script does.</summary>
    void Tell(ScriptFunction function)
    {
        if (function is not null) Guard.Run(() => function.Run(this), this);
    }

    /// <summary>
    /// A press on the UI leaves m_isMouseDown false, so no drag follows. Any other press halts
    /// easing and return, and the drag starts from the angle reached so far.
    /// </summary>
    void Press()
    {
        if (!m_isMouseDown)
        {
            if (UITools.IsClickUI()) return;
            m_isRotX = m_isRotY = m_isTurnBack = false;
            (m_startClickPos, m_clickRotation) = (Input.mousePosition, m_curRotation);
        }
        m_isMouseDown = true;
    }

    void Hold()
    {
        Vector2 pointer = Input.mousePosition;
        if (!PointerPlace.IsOnScreen(pointer))
        {
            LetGo();
            return;
        }
        if (!m_isStartMove)
        {
            // The start moves to the pointer once the slop is passed, so the offset grows from
            // zero and the camera does not jump.
            if (Vector2.Distance(pointer, m_startClickPos) <= Slop) return;
            (m_isStartMove, m_startClickPos) = (true, pointer);
        }
        m_clickPosOffse = pointer - m_startClickPos;
        // With a pitch of 25 and a yaw of 30 at the press, 50 pixels up and right aim at 15,
        // clamped to 18, and at 40.
        m_tarRotation = new Vector2(
            Math.Clamp(m_clickRotation.x - m_clickPosOffse.y * dragSpeed, RotRangeX.x, RotRangeX.y),
            Math.Clamp(m_clickRotation.y + m_clickPosOffse.x * dragSpeed, RotRangeY.x, RotRangeY.y));
        Vector3 turned = transform.localEulerAngles;
        m_isRotX |= Math.Abs(m_tarRotation.x - turned.x) >= Moving;
        m_isRotY |= Math.Abs(m_tarRotation.y - turned.y) >= Moving;
    }

    void LetGo()
    {
        m_isMouseDown = m_isStartMove = false;
        if (Math.Abs(m_curRotation.x - m_baseRotate.x) + Math.Abs(m_curRotation.y - m_baseRotate.y) <= Still) return;
        // Easing and return both write m_curRotation, so one must end before the other begins.
        m_isRotX = m_isRotY = false;
        m_isTurnBack = true;
        m_returnValue = 0;
        Vector3 turned = transform.eulerAngles;
        // Folds angles above 180 to negative ones, 350 to -10, so that the way to a home of 20 is
        // 30 degrees and not 330.
        m_upRotation = new Vector2(turned.x > 180 ? turned.x - 360 : turned.x, turned.y > 180 ? turned.y - 360 : turned.y);
    }

    void Ease(ref bool isOn, ref float angle, float target)
    {
        if (!isOn) return;
        isOn = Math.Abs(target - angle) >= Still;
        angle = isOn ? angle + (target - angle) * dragFactor : target;
    }

    /// <summary>
    /// The share done grows by a tenth of what is left: 0.1, 0.19, 0.271. It passes 0.99 after 44
    /// frames, and the next call sets the exact home pose.
    /// </summary>
    void TurnBack()
    {
        Vector2 home = m_baseRotate;
        if (m_returnValue >= AtHome)
        {
            (m_curRotation, m_isTurnBack) = (home, false);
            return;
        }
        m_returnValue += (1 - m_returnValue) * returnSpeed;
        m_curRotation = Vector2.Lerp(m_upRotation, home, m_returnValue);
    }
}
