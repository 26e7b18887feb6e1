namespace Ostrel.UI;

/// <summary>
/// A stick with a ring for walking and room around it for running. Pushed up and held there, it goes on running without
/// the finger until the next tap.
/// </summary>
[ScriptSlots]
public partial class Joystick : Component
{
    /// <summary>How full the ring must be for the lock to hold.</summary>
    const float FullProgress = 0.99f;

    /// <summary>Directions are told in steps of this size.</summary>
    public float sensitive = 0.15f;

    /// <summary>The walk ring.</summary>
    public Image walkImage;
    public Image thumbImage;

    /// <summary>Fills up until the lock holds.</summary>
    public Image progressImage;

    /// <summary>Seconds of running until the lock holds.</summary>
    public float lockTime;

    /// <summary>Whether there is running at all.</summary>
    public bool lockSupport = true;

    /// <summary>Degrees from straight up within which the stick counts as pushed up.</summary>
    public float angleToShowLock = 60;

    /// <summary>The middle of simulated drags.</summary>
    public GameObject parentTransform;

    /// <summary>Of simulated drags.</summary>
    public float speed = 5;

    // In widths of the walk ring.
    public float walkRadiusBase, runRadiusBase;

    float m_WalkRadius = 10, m_RunRadius = 20, m_Radius, m_LockedTime;
    Rectangle m_WalkTransform, m_ThumbTransform;
    Vector3 m_OriginalPos;
    bool m_Lock, m_IsDrag;

    /// <summary>A direction of length 1, or zero.</summary>
    Vector2 m_DrageOffset;
    Vector2 m_Delta, m_TotalDelta;

    public override void Start()
    {
        m_WalkTransform = walkImage.rectangle;
        m_ThumbTransform = thumbImage.rectangle;
        float width = m_WalkTransform.rect.width;
        m_WalkRadius = m_Radius = walkRadiusBase * width;
        m_RunRadius = runRadiusBase * width;
        m_OriginalPos = parentTransform.transform.position;
        m_LockedTime = 0;
        m_Lock = false;
    }

    public override void Update()
    {
        Vector2 thumb = m_ThumbTransform.localPosition;
        bool isUp = lockSupport && thumb.y > 0 && Vector2.Angle(thumb, Vector2.up) < angleToShowLock;
        m_Radius = isUp ? m_RunRadius : m_WalkRadius;
        bool isOut = !IsOverRectTransform(m_ThumbTransform.position, m_WalkTransform);
        m_LockedTime = isUp && isOut ? m_LockedTime + Clock.deltaTime : 0;
        progressImage.fillAmount = lockTime > 0 ? m_LockedTime / lockTime : m_LockedTime > 0 ? 1 : 0;
        if (!m_IsDrag) return;
        if (isOut) m_OnRun.Invoke(m_DrageOffset);
        else m_OnWalk.Invoke(m_DrageOffset);
    }

    /// <summary>Whether a point in the world lies inside a rectangle, whatever its depth.</summary>
    public bool IsOverRectTransform(Vector3 position, Rectangle area) => area.rect.Contains(area.InverseTransformPoint(position));

    public override void OnBeginDrag(PointerEvent e) => OnBeginDragEvent();
    public override void OnDrag(PointerEvent e) => OnDragEvent(e.delta, e.pressPosition, e.position);
    public override void OnEndDrag(PointerEvent e) => OnEndDragEvent();

    /// <summary>Makes the stick the receiver of the press, so that the release comes here.</summary>
    public override void OnPointerDown(PointerEvent e) { }

    /// <summary>A tap ends a locked run. The release that locks it comes before the end of the drag, and changes nothing.</summary>
    public override void OnPointerUp(PointerEvent e)
    {
        if (!m_Lock) return;
        m_ThumbTransform.localPosition = Vector3.zero;
        m_Lock = false;
        OnEndDragEvent();
    }

    public void OnBeginDragEvent()
    {
        m_OnBeginMove.Invoke();
        m_IsDrag = true;
    }

    /// <param name="delta">The movement since the last call, in pixels like the rest.</param>
    /// <param name="start">Where the finger went down; the thumb moves as far as the finger did since.</param>
    /// <param name="now">Where the finger is.</param>
    public void OnDragEvent(Vector2 delta, Vector2 start, Vector2 now)
    {
        m_OnMove.Invoke(delta / Screen.dpi);
        Vector2 offset = now - start;
        if (offset.magnitude > m_Radius) offset = offset.normalized * m_Radius;
        m_ThumbTransform.localPosition = offset;
        float reach = m_WalkRadius > 0 ? Maths.Clamp01(offset.magnitude / m_WalkRadius) : 0;
        Vector2 direction = offset.normalized * reach;
        m_DrageOffset = new Vector2(Stepped(direction.x), Stepped(direction.y)).normalized;
    }

    float Stepped(float value) => sensitive > 0 ? sensitive * (int)(value / sensitive) : value;

    public void OnEndDragEvent()
    {
        if (lockSupport && progressImage.fillAmount > FullProgress && !IsOverRectTransform(m_ThumbTransform.position, m_WalkTransform))
        {
            m_Lock = true;
            return;
        }
        Rest();
        m_OnEndMove.Invoke();
    }

    /// <summary>Ends any use of the stick.</summary>
    public void ForceEnd()
    {
        m_Lock = false;
        Rest();
        m_OnEndMove.Invoke();
    }

    /// <summary>Ends a locked run, and nothing else.</summary>
    public void ForceEndDragEvent()
    {
        if (!m_Lock) return;
        m_LockedTime = 0;
        m_OnEndMove.Invoke();
        m_Lock = false;
        Rest();
    }

    void Rest()
    {
        m_LockedTime = 0;
        m_IsDrag = false;
        m_DrageOffset = Vector2.zero;
        m_ThumbTransform.localPosition = Vector3.zero;
    }

    public void SimulateDragBegin() => OnBeginDragEvent();

    /// <summary>Pushes the stick from its middle, for example by keys; steps do not add up.</summary>
    public void SimulateDrag(float x, float y, float delta)
    {
        m_Delta = m_TotalDelta = new Vector2(x, y) * delta * speed;
        OnDragEvent(m_Delta, m_OriginalPos, (Vector2)m_OriginalPos + m_TotalDelta);
    }

    public void SimulateDragEnd() => ForceEndDragEvent();
}
