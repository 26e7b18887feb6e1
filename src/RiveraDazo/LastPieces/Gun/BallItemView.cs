namespace LastPiecesEnter;

/// <summary>A ball. It flies along a high arc, and at the end of that it falls and rolls like anything else.</summary>
public class BallItemView
{
    /// <summary>Units a second, along the straight way.</summary>
    const float MOVE_DISTANCE = 120;

    const float HIT_FORCE = 10000, ArcHeight = 20;
    const int ArcPoints = 10;

    /// <summary>Seconds after its flight until it may report, and how low or how slow it is by then.</summary>
    const float SettleTime = 2, Low = 1, Still = 0.1f;

    public readonly GameObject ItemGO;
    public readonly Transform Trans;
    public ItemViewState CurState;

    readonly Body rb;
    readonly ColliderProxy colliderProxy;
    Transform startTR;
    Vector3 targetPos;

    /// <summary>Its flight has ended.</summary>
    bool isReset;

    /// <summary>It still has to report the end of its shot.</summary>
    bool isWait;

    /// <summary>Seconds since its flight ended.</summary>
    float waitTime;

    public BallItemView(GameObject itemGO)
    {
        (ItemGO, Trans, rb) = (itemGO, itemGO.transform, itemGO.GetComponent<Body>());
        colliderProxy = Util.AddMissingComponent<ColliderProxy>(itemGO);
        colliderProxy.OnEnterAction += OnEnterActionEvent;
    }

    /// <summary>The pieces see to what it hits.</summary>
    void OnEnterActionEvent(GameObject other) { }

    public void SetData(Transform startTR, Vector3 target, bool hit)
    {
        (this.startTR, targetPos) = (startTR, target);
        CurState = ItemViewState.Use;
        rb.isKinematic = true;
        (isReset, isWait) = (false, true);
        MoveToTarget(hit);
        Send.RegisterMsg(SendType.TryChanceOver, OnTryChanceOver);
        ItemGO.SetActive(true);
    }

    public void MoveToTarget(bool hit)
    {
        Vector3 start = startTR.position, middle = (start + targetPos) / 2 + Vector3.up * ArcHeight, way = (targetPos - start).normalized;
        Vector3[] path = [.. ToolMgr.Instance.Bezier(start, middle, targetPos, ArcPoints)];
        Trans.position = start;
        Trans.TweenPath(path[1..], Vector3.Distance(start, targetPos) / MOVE_DISTANCE, smooth: false).Ease(Ease.Linear).OnEnd(() =>
        {
            rb.isKinematic = false;
            waitTime = 0;
            isReset = true;
            rb.AddForce(new Vector3(way.x, 0, way.z) * (HIT_FORCE / 2));
            if (hit) Send.SendMsg(SendType.MoveBallStopFollow);
        });
        if (hit) Send.SendMsg(SendType.MoveBallToTarget, Trans);
    }

    bool isThere => CurState == ItemViewState.Use && ItemGO.activeSelf;

    /// <summary>Also once it has hit something before the end of its arc: the camera rides on until there.</summary>
    public bool IsOnItsWay() => CurState == ItemViewState.Use && !isReset;

    /// <summary>It may still hit something: on its arc, or in the air behind that.</summary>
    public bool IsFlying() => isThere && (!isReset || waitTime < SettleTime && Trans.position.y > Low);

    public void Update()
    {
        // The piece that stopped one reports for it, once the tower has had time to fall.
        if (!isThere || !isReset) return;
        waitTime += Clock.deltaTime;
        // One that comes to rest on the rock never gets lower.
        if (!isWait || waitTime < SettleTime || Trans.position.y > Low && rb.velocity.magnitude > Still) return;
        isWait = false;
        Send.SendMsg(SendType.TryChanceOver, true);
    }

    /// <summary>While it flies, that is the end of an older shot, whose ball hit something late. This one still has to report.</summary>
    public void OnTryChanceOver(object[] _)
    {
        if (isReset) isWait = false;
    }

    public void ClearMsg() => Send.UnregisterMsg(SendType.TryChanceOver, OnTryChanceOver);

    public void ClearData()
    {
        ClearMsg();
        CurState = ItemViewState.None;
        rb.isKinematic = true;
        ItemGO.SetActive(false);
    }
}
