namespace CastleRaid;

/// <summary>Keeps the leading soldier in sight: the camera glides up and down after him, within the level.</summary>
public class DTACameraFollow : Component
{
    /// <summary>Corners of what may be seen.</summary>
    public Vector2 minPos, maxPos;
    public Camera cam;
    public Transform target;

    /// <summary>Seconds that the camera needs, about.</summary>
    public float damping = 1;

    /// <summary>How far it looks ahead of somebody who moves more than <see cref="shouldChaseDistance"/> in a frame, and how fast it looks back again.</summary>
    public float chaseSpeed = 50, closeToSlowlySpeed = 30, shouldChaseDistance = 20;
    public float m_offsetZ;

    Vector3 m_lastTargetPosition, m_currentVelocity, m_lookAheadPos;
    Vector2 moveDelta;
    bool shouldChase;
    Vector3 aheadTargetPos, newPos;

    public Vector2 ActualMinPos => new(minPos.x, minPos.y + cam.orthographicSize);
    public Vector2 ActualMaxPos => new(maxPos.x, maxPos.y - cam.orthographicSize);

    public override void Start() { if (cam == null) cam = GetComponent<Camera>(); }

    /// <summary>(The name is fixed: target.)</summary>
    public void SetTraget(Transform t) { if (target != t) target = t; }

    public Vector3 GetCamValidPos(Vector3 p, Vector2 min, Vector2 max) => new(cam.transform.position.x, MathF.Max(min.y, MathF.Min(max.y, p.y)), 0);

    public override void Update()
    {
        if (target == null) return;
        moveDelta = target.position - m_lastTargetPosition;
        shouldChase = moveDelta.magnitude > shouldChaseDistance;
        m_lookAheadPos = shouldChase ? moveDelta.normalized * chaseSpeed : Vector3.MoveTowards(m_lookAheadPos, Vector3.zero, Clock.deltaTime * closeToSlowlySpeed);
        aheadTargetPos = target.position + m_lookAheadPos + Vector3.forward * m_offsetZ;
        newPos = Follow.Value(transform.position, aheadTargetPos, ref m_currentVelocity, damping);
        transform.position = GetCamValidPos(newPos, ActualMinPos, ActualMaxPos);
        m_lastTargetPosition = target.position;
    }
}
