using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Swims the player along a route, from corner to corner.</summary>
public class PRMoveFollowPath : Component
{
    /// <summary>How near he comes to a corner, to the last one, and to the exit before he shrinks into it.</summary>
    const float Corner = 0.3f, Last = 0.01f, Mouth = 0.5f;

    /// <summary>With currentSpendTime these are 1.75 units a second. On long ways he gains speed, up to so many times as much: nobody likes to wait.</summary>
    const float Pace = 3.5f, Fastest = 3;

    /// <summary>Seconds for which he swims at his usual pace, and what he gains in each that follows.</summary>
    const float Steady = 0.35f, Gain = 1.6f;
    const float Turning = 7, Levelling = 0.3f, Shrinking = 0.5f;

    /// <summary>Kept for the templates.</summary>
    public PRBaseFish _fish;
    [NotStored] public bool isMoving;
    [NotStored] public Vector2 currentTargetPos;
    [NotStored] public MoveDir currentDir = MoveDir.NONE;
    [NotStored] public Vector3 currentEulrAngle;

    /// <summary>Corners still to come.</summary>
    [NotStored] public Queue<Vector2> pathQueue;
    [NotStored] public List<Vector2> bossPosList;

    /// <summary>How near he must come to the present corner.</summary>
    [NotStored] public float currentDistance;

    /// <summary>This is the level's first swim.</summary>
    [NotStored] public bool isInitMove;
    [NotStored] public UDictionary<MoveDir, Vector3> dirDic = new() { [MoveDir.UP] = new(0, 0, 90), [MoveDir.LEFT] = new(0, 180, 0), [MoveDir.DOWN] = new(0, 0, -90), [MoveDir.RIGHT] = Vector3.zero };
    [NotStored] public bool idleCompelte, isPlayPortal;

    /// <summary>Where this leg began, or went on.</summary>
    [NotStored] public Vector2 cachePos;
    [NotStored] public Vector3 lerpPos;
    [NotStored] public float currentSpeed, perDistance, startDistance, currentSpendTime;
    [NotStored] public bool isAvri;
    float swum;

    static PRGameMgr referee => (PRGameMgr)Managers.referee;
    Vector2 place => transform.position;

    public void StartPathMove(List<Vector2> route, bool isInitMove)
    {
        this.isInitMove = isInitMove;
        Managers.messages.SendMessage(MessageCenter.PRMessageType.SwitchNode, false);
        currentSpeed = 1;
        swum = 0;
        bossPosList = referee.bossPosList ?? bossPosList;
        InitCurrentPath(route);
        MoveNext();
        isMoving = true;
    }

    public void InitCurrentPath(List<Vector2> route)
    {
        pathQueue = new();
        Vector2? before = null;
        foreach ((int i, Vector2 p) in route.Index())
        {
            if (before == p || (Vector3)p == transform.position) continue;
            // Kept: a route that leads through the level's start is dropped whole.
            if (CheckPathHasStartPoint(p))
            {
                pathQueue.Clear();
                return;
            }
            if (i < route.Count - 1)
            {
                Vector2 last = before ?? place, next = route[i + 1];
                if (last.x == next.x && next.x == p.x || last.y == next.y && next.y == p.y) continue;
            }
            pathQueue.Enqueue(p);
            before = p;
        }
    }

    public bool CheckPathHasStartPoint(Vector2 p) => p == referee.StartPos;

    public void FindSameDirPath() { }

    public void MoveNext()
    {
        if (pathQueue is null) return;
        if (pathQueue.Count == 0)
        {
            ReachEnd();
            return;
        }
        Vector2 from = currentTargetPos == Vector2.zero ? place : currentTargetPos;
        currentTargetPos = pathQueue.Dequeue();
        cachePos = place;
        startDistance = Vector2.Distance(place, currentTargetPos);
        currentSpendTime = 2 * startDistance;
        currentDir = CheckDir(from, currentTargetPos);
        currentEulrAngle = dirDic[currentDir];
        Vector3 angles = transform.eulerAngles;
        transform.eulerAngles = new Vector3(angles.x, currentEulrAngle.y, angles.z);
        currentDistance = pathQueue.Count == 0 ? Last : Corner;
        isMoving = true;
    }

    public MoveDir CheckDir(Vector2 from, Vector2 to) => from.x != to.x ? from.x > to.x ? MoveDir.LEFT : MoveDir.RIGHT : from.y > to.y ? MoveDir.DOWN : MoveDir.UP;

    void ReachEnd()
    {
        idleCompelte = false;
        Vector3 angles = transform.eulerAngles;
        if (angles.z == 0)
        {
            Rest();
            return;
        }
        transform.TweenRotation(new Vector3(angles.x, angles.y, 0), Levelling).OnEnd(() =>
        {
            if (idleCompelte) return;
            idleCompelte = true;
            Rest();
        });
    }

    void Rest()
    {
        isMoving = false;
        if (isInitMove && Managers.levels.currentLevelIndex == 1) referee.StartTut();
        transform.position = currentTargetPos;
        referee.way.Show(null);
        Managers.messages.SendMessage(MessageCenter.PRMessageType.SwitchNode, true);
        referee.UpdateFinderState();
        foreach (PRPatrol patrol in Managers.levels.curLevel.GetComponentsInChildren<PRPatrol>()) patrol.Resume();
        referee.LookAhead();
    }

    public override void Update()
    {
        if (!isMoving) return;
        referee.way.Pass(place);
        swum += Clock.deltaTime;
        float haste = Math.Clamp(1 + (swum - Steady) * Gain, 1, Fastest);
        if (bossPosList is not null && bossPosList.Exists(boss => Vector2.Distance(boss, place) <= Corner))
        {
            referee.CallBoss();
            return;
        }
        perDistance = Vector2.Distance(place, currentTargetPos);
        bool isExit = currentTargetPos == referee.EndPos;
        if (perDistance <= currentDistance)
        {
            if (isExit)
            {
                referee.CallWin();
                return;
            }
            isMoving = false;
            MoveNext();
            return;
        }
        if (!isPlayPortal && isExit && perDistance <= Mouth)
        {
            transform.TweenScale(0, Shrinking);
            isPlayPortal = true;
            return;
        }
        lerpPos = new Vector3(currentTargetPos.x, currentTargetPos.y, transform.position.z);
        transform.position = Vector3.Lerp(transform.position, lerpPos, startDistance * Clock.deltaTime / (currentSpendTime * perDistance) * Pace * haste);
        if (MathF.Abs(transform.eulerAngles.z - currentEulrAngle.z) >= 2)
            transform.rotation = Rotation.Lerp(transform.rotation, Rotation.Euler(currentEulrAngle.x, currentEulrAngle.y, currentEulrAngle.z), Clock.deltaTime * Turning * haste);
    }

    /// <summary>Kept: true lets him swim on.</summary>
    public void PauseMoving(bool needPause)
    {
        isMoving = needPause;
        if (needPause) cachePos = place;
    }

    /// <summary>A meal may have led him past his corner: then he goes on to the next one.</summary>
    public void CheckOverToTarget()
    {
        while (Vector2.Distance(cachePos, currentTargetPos) < Vector2.Distance(cachePos, place) && pathQueue is { Count: > 0 }) MoveNext();
    }

    /// <summary>Kept for the tools.</summary>
    public void SyncPos() { if (place != currentTargetPos) transform.position = currentTargetPos; }
}
