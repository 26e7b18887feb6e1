/// <summary>Slides a camera along the world's z axis under a finger that moves up and down, and tells how far along it is.</summary>
public class DragCameraCtrl : Component
{
    public delegate void MoveChange(float value);

    /// <summary>Pixels before a press counts as a drag.</summary>
    const float Slop = 10;

    /// <summary>Lowest and highest z.</summary>
    public Vector2 moveRange;
    public float dragSpeed = 0.2f, addSpeed = 0.4f;

    /// <summary>Per cent of the first speed, lost in each frame.</summary>
    public float resistance = 1.5f;

    public float m_curSpeed, m_minSpeed, m_speedScale = 1;
    public bool m_isUp, m_isMouseDown, m_isStartMove, m_isDrag;
    public float m_startClickPos, m_endClickPos, m_srcScreenHeigh = 1280, m_clickPosition, m_clickPosOffset;
    public int m_curIndex, length = 10;
    public float offset;

    /// <summary>Pixels, the fraction cut off.</summary>
    [NotStored] public int[] m_record;

    public MoveChange valueChanged;

    /// <summary>Kept for scripts; nothing calls it.</summary>
    public MoveChange moveCallBack;

    public override void Start() => m_record = new int[length];

    public bool IsHaveDrag() => m_isDrag;

    public float GetLegalPos(float value) => Math.Min(moveRange.y, Math.Max(moveRange.x, value));

    /// <summary>From 0 to 1.</summary>
    public float moveValue
    {
        get => Math.Clamp((transform.position.z - moveRange.x) / (moveRange.y - moveRange.x), 0, 1);
        set => SetMoveDistance(moveRange.x + (moveRange.y - moveRange.x) * value);
    }

    public void SetMoveDistance(float value)
    {
        Vector3 place = transform.position;
        transform.position = new Vector3(place.x, place.y, GetLegalPos(value));
        valueChanged?.Invoke(moveValue);
    }

    public void SetMoveTo(float value, float time, Action callBack)
    {
        Vector3 place = transform.position;
        transform.TweenPosition(new Vector3(place.x, place.y, GetLegalPos(value)), time)
            .OnUpdate(() => valueChanged?.Invoke(moveValue)).OnEnd(() => callBack?.Invoke());
    }

    public override void LateUpdate()
    {
        float pointer = Input.mousePosition.y;
        if (Input.GetMouseButtonDown(0)) Press(pointer);
        else if (Input.GetMouseButtonUp(0)) Release(pointer);
        else if (m_isMouseDown) Drag(pointer);
        if (m_isMouseDown || m_curSpeed == 0) return;
        // The way back would begin here.
        if (m_isUp ? m_curSpeed <= 0 : m_curSpeed > 0) m_curSpeed = 0;
        else m_curSpeed -= m_minSpeed;
        SetMoveDistance(transform.position.z + Clock.deltaTime * m_curSpeed);
    }

    void Press(float pointer)
    {
        if (!m_isMouseDown)
        {
            if (UITools.IsClickUI()) return;
            (m_startClickPos, m_clickPosition, m_speedScale) = (pointer, transform.position.z, m_srcScreenHeigh / Screen.height);
        }
        m_curSpeed = m_curIndex = 0;
        (m_isMouseDown, m_isDrag) = (true, false);
    }

    void Release(float pointer)
    {
        m_endClickPos = pointer;
        if (m_isStartMove)
        {
            offset = m_curIndex < length ? pointer - m_record[0] : m_record[(m_curIndex - 1) % length] - m_record.Sum() / length;
            m_isUp = offset < 0;
            m_curSpeed = -(offset * addSpeed * m_speedScale);
            m_minSpeed = resistance * (offset * addSpeed * m_speedScale) / -100;
        }
        m_isMouseDown = m_isStartMove = false;
    }

    void Drag(float pointer)
    {
        if (!m_isStartMove)
        {
            if (Math.Abs(m_startClickPos - pointer) <= Slop) return;
            m_isStartMove = m_isDrag = true;
            m_startClickPos = pointer;
        }
        // Counted before others are told: where they fail, the camera still glides on.
        m_record[m_curIndex++ % length] = (int)pointer;
        m_clickPosOffset = pointer - m_startClickPos;
        SetMoveDistance(m_clickPosition - m_clickPosOffset * dragSpeed / length);
    }
}
