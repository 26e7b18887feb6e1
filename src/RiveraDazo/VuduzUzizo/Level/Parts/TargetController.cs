namespace vuskVuduzUzizo.Scripts;

/// <summary>Follows the pointer. Let go over a target point, it glides there and tells "ONTARGET".</summary>
public class TargetController : Component
{
    /// <summary>Goes with both events; listeners keep it.</summary>
    public class TargetInfo
    {
        /// <summary>Null when it was dropped beside all targets.</summary>
        public Transform targetPos;
        public int id = -1;
        public Transform owner;
    }

    /// <summary>Several things may share one list.</summary>
    public List<Transform> targetPoses = new();

    /// <summary>It ends up below this one. With <see cref="firmTarget"/> it glides there, whichever point was hit.</summary>
    public Transform target;

    /// <summary>Shown until the first press.</summary>
    public HandBehavior hand;

    /// <summary>Metres a second.</summary>
    public float moveSpeed = 1;
    [NotStored] public TargetInfo Info = new();
    public bool firmTarget;

    /// <summary>It has arrived.</summary>
    public Action OnTargetBack;

    /// <summary>It was let go: over a point, or over none.</summary>
    public Action<TargetInfo> TryToTargetBack, NotTargetBack;

    Vector3 lastMousePos, curMousePos, moveDir, size;
    Vector4 border;
    bool isMoveToTarget, onTarget;

    /// <summary>It was pressed while it glided. That does not count, and neither does what follows.</summary>
    bool isIgnored;

    public override void Awake()
    {
        size = GetComponent<SpriteRenderer>().sprite.size;
        Info.owner = transform;
    }

    bool isDeaf => isMoveToTarget || !enabled;

    public override void OnMouseDown()
    {
        isIgnored = isDeaf;
        if (isIgnored) return;
        MoveToTarget.Catch(transform);
        LeaveTarget();
        onTarget = false;
        lastMousePos = Utilities.GetWorldMousePos();
        if (hand == null) return;
        hand.isMoving = false;
        hand.gameObject.SetActive(false);
    }

    public override void OnMouseDrag()
    {
        if (isDeaf || isIgnored) return;
        LeaveTarget();
        curMousePos = Utilities.GetWorldMousePos();
        moveDir = curMousePos - lastMousePos;
        transform.Translate(moveDir);
        lastMousePos = curMousePos;
    }

    void LeaveTarget()
    {
        if (onTarget) EventManager.Instance.TriggerEvent(EventDefine.RESTART_TARGET_MOVE, Info);
    }

    public override void OnMouseUp()
    {
        if (isDeaf || isIgnored) return;
        Vector3 at = transform.position;
        border = new Vector4(at.x - size.x, at.x + size.x, at.y + size.y, at.y - size.y);
        Transform hit = targetPoses.Find(point => point != null && Contains(point.position));
        if (hit == null)
        {
            NotTargetBack?.Invoke(Info);
            Info.targetPos = null;
            return;
        }
        Info.targetPos = firmTarget ? target : hit;
        TryToTargetBack?.Invoke(Info);
        Glide();
    }

    bool Contains(Vector3 point) => border.x <= point.x && point.x <= border.y && border.w <= point.y && point.y <= border.z;

    public override void Update()
    {
        if (isMoveToTarget) Glide();
    }

    void Glide()
    {
        Vector3 goal = Info.targetPos.position;
        moveDir = (goal - transform.position).normalized;
        Vector3 next = transform.position + moveDir * (Clock.deltaTime * moveSpeed);
        isMoveToTarget = Utilities.CompareDistance(next, goal, 0.1f);
        transform.position = isMoveToTarget ? next : goal;
        if (isMoveToTarget) return;
        onTarget = true;
        if (target != null) transform.SetParent(target);
        EventManager.Instance.TriggerEvent(EventDefine.ONTARGET, Info);
        OnTargetBack?.Invoke();
    }
}
