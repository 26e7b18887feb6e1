namespace RiveraDazo.Kits.Pursuit;

/// <summary>
/// The thief's turn. He takes the shortest way to the nearest exit, joins grandmas and climbs into boxes, and is caught when
/// no neighbouring point is free.
/// </summary>
public abstract class TheifTurns<T> : SingletonMono<T> where T : TheifTurns<T>
{
    protected enum Outcome { Runs, Escaped, Caught }

    /// <summary>Above the picture, in units of the canvas.</summary>
    protected const float Sky = 1000;

    public Camera UICamera;
    public AIController theif;

    /// <summary>Shows where he wants to go.</summary>
    public Dream dream;

    /// <summary>What the thief and the grandmas want to do next is known.</summary>
    bool isPlanned;

    /// <summary>Steps to the exit that he makes for.</summary>
    [NotStored] public int temp;

    /// <summary>Of the last random choice.</summary>
    [NotStored] public int index;

    /// <summary>A police has moved, and the thief has not answered.</summary>
    [NotStored] public bool isPlayerMove;

    protected abstract IEnumerable<AIController> allGrandmas { get; }
    protected abstract IEnumerable<AIController> allBoxs { get; }

    /// <summary>The thief climbs into a box, or out of it.</summary>
    protected abstract void ShowHiding(AIController box, bool hides);

    /// <summary>Whether a light keeps the piece where it is.</summary>
    public virtual bool isInLight(BaseController piece) => false;
    public virtual void CheckInLight(BaseController piece) { }
    public virtual void CheckLeaveLight(BaseController piece) { }

    static bool IsOpen(AIController box) => !box.isTheifHide && box.intervalTime == 0;

    /// <summary>Opens what the thief may enter, for him alone; <see cref="ReSetPoint"/> closes it again.</summary>
    public virtual void OpenForTheif()
    {
        foreach (AIController grandma in allGrandmas) if (!grandma.isTheifHide) grandma.NowPoint.isEnpty = true;
        foreach (AIController box in allBoxs) if (IsOpen(box)) box.NowPoint.isEnpty = true;
    }

    /// <summary>The same for the question whether he is caught: whoever stands in a dead end is no way out.</summary>
    public virtual void OpenWaysOut()
    {
        foreach (AIController grandma in allGrandmas) if (grandma.NowPoint.IsCanMove() && !grandma.isTheifHide) grandma.NowPoint.isEnpty = true;
        foreach (AIController box in allBoxs) if (box.NowPoint.IsCanMove() && IsOpen(box)) box.NowPoint.isEnpty = true;
    }

    /// <summary>He may join whoever stands there.</summary>
    bool IsJoined(MovePoint point) => allGrandmas.Any(g => g.NowPoint == point && !g.isTheifHide) || allBoxs.Any(b => b.NowPoint == point && IsOpen(b));

    /// <summary>Whether the thief can step there and joins nobody.</summary>
    protected virtual bool IsFree(MovePoint point) => point.isEnpty;

    /// <summary>Whom he can join and get on from there: those that <see cref="OpenWaysOut"/> opens, one after the other.</summary>
    List<MovePoint> FindPassages()
    {
        var open = new List<MovePoint>();
        foreach (MovePoint point in allGrandmas.Concat(allBoxs).Select(p => p.NowPoint))
            if (IsJoined(point) && point.connectPointList.Any(p => IsFree(p) || open.Contains(p))) open.Add(point);
        return open;
    }

    public override void LateUpdate()
    {
        List<MovePoint> near = theif.NowPoint.connectPointList, passages = FindPassages();
        bool isCaught = !near.Any(p => IsFree(p) || passages.Contains(p));
        if (isCaught) dream.gameObject.SetActive(false);
        else if (!isPlanned) PlanAhead();
        bool isWaiting = !isCaught && !isPlayerMove && theif.isThere && theif.NowPoint.pointType != E_PointType.Exit;
        // Where he can only join somebody, it counts what is free behind them.
        List<MovePoint> behind = near.Any(IsFree) ? [] : near.FindAll(passages.Contains).SelectMany(p => p.connectPointList).Where(IsFree).ToList();
        foreach (MovePoint point in PointManager.Instance.allPoint)
        {
            bool isFree = IsFree(point), isShut = !isFree && (isCaught || !IsJoined(point)) && point != theif.NowPoint;
            point.Show(isWaiting && isFree && near.Contains(point), isWaiting && behind.Contains(point), isShut);
        }
        foreach (AIController piece in allGrandmas.Concat(allBoxs))
        {
            // With another way left he also goes into a dead end.
            MovePoint point = piece.NowPoint;
            bool isNear = near.Contains(point), isOpen = !isCaught && IsJoined(point), isDeadEnd = !passages.Contains(point) && point.pointType != E_PointType.Exit;
            piece.Show(isWaiting && isNear && isOpen, isDeadEnd, isNear && !isOpen);
        }
        foreach (AIController grandma in allGrandmas) grandma.ShowStroll(isWaiting && grandma.strolls && grandma.isThere && !isInLight(grandma), grandma.NowPoint == theif.NowPoint);
    }

    /// <summary>Before the police move, so that they can count on it.</summary>
    void PlanAhead()
    {
        isPlanned = true;
        List<MovePoint> way = FindWay();
        dream.gameObject.SetActive(false);
        if (way.Count > 0) dream.Begin(theif.NowPoint, way);
        foreach (AIController grandma in allGrandmas) Plan(grandma, way.FirstOrDefault());
    }

    List<MovePoint> FindWay()
    {
        OpenForTheif();
        theif.NowPoint.GetAllMovePoint();
        var way = new List<MovePoint>();
        for (MovePoint point = PointManager.Instance.GetNextPoint(); point != null && point != theif.NowPoint; point = point.frontPoint) way.Insert(0, point);
        PointManager.Instance.ClearAllPoint();
        ReSetPoint();
        return way;
    }

    /// <param name="taken">Where the thief goes, if nobody stops him.</param>
    void Plan(AIController grandma, MovePoint taken)
    {
        List<MovePoint> links = grandma.NowPoint.connectPointList.FindAll(p => allBoxs.All(b => b.NowPoint != p));
        // The thief never stays where he is.
        List<MovePoint> free = links.FindAll(p => p != taken && (p.isEnpty || p == theif.NowPoint));
        // Shut in, she waits for somebody to go.
        if (free.Count == 0) free = links;
        grandma.strolls = Chance.Range(0, 3) != 1;
        grandma.next = free.Count == 0 ? null : free[Chance.Range(0, free.Count)];
    }

    public virtual void ReSetPoint()
    {
        ResetGrandma();
        ResetBoxs();
    }

    public void ResetGrandma() { foreach (AIController grandma in allGrandmas) grandma.NowPoint.isEnpty = false; }
    public void ResetBoxs() { foreach (AIController box in allBoxs) box.NowPoint.isEnpty = false; }

    /// <summary>Where he goes when no exit can be reached.</summary>
    protected virtual MovePoint Wander(List<MovePoint> free) => free[index = Chance.Range(0, free.Count)];

    MovePoint ChooseNext()
    {
        theif.NowPoint.GetAllMovePoint();
        MovePoint next = PointManager.Instance.GetNextPoint();
        if (next == null) return Wander(theif.NowPoint.canMovePointList);
        temp = next.step;
        for (int i = 1; i < temp; i++) next = next.frontPoint;
        return next;
    }

    protected virtual void HasMoved() { }

    protected Outcome Run()
    {
        isPlanned = false;
        MovePoint next = ChooseNext();
        foreach (AIController box in allBoxs.Where(b => b.NowPoint == theif.NowPoint))
        {
            box.isTheifHide = false;
            ShowHiding(box, false);
        }
        CheckLeaveLight(theif);
        theif.move(next);
        HasMoved();
        ReSetPoint();
        foreach (AIController box in allBoxs)
        {
            if (box.NowPoint == next)
            {
                box.isTheifHide = true;
                ShowHiding(box, true);
                box.intervalTime = 3;
            }
            if (box.intervalTime > 0) box.intervalTime--;
        }
        if (next.pointType == E_PointType.Exit) return Outcome.Escaped;

        PointManager.Instance.ClearAllPoint();
        foreach (AIController grandma in allGrandmas) if (grandma.NowPoint != next) grandma.isTheifHide = false;
        if (!next.IsTheifCanMove()) return Outcome.Caught;
        ReSetPoint();
        return Outcome.Runs;
    }

    public void GrandMaMove()
    {
        foreach (AIController grandma in allGrandmas)
        {
            if (grandma.NowPoint == theif.NowPoint) grandma.isTheifHide = true;
            else if (!isInLight(grandma)) Stroll(grandma);
            PointManager.Instance.ClearAllPoint();
        }
    }

    void Stroll(AIController grandma)
    {
        if (!grandma.strolls)
        {
            Log.Info("不动");
            CheckInLight(grandma);
            return;
        }
        grandma.NowPoint.GetCanMovePoint();
        List<MovePoint> free = grandma.NowPoint.canMovePointList;
        if (free.Count == 0) return;
        index = free.IndexOf(grandma.next);
        if (index < 0) index = Chance.Range(0, free.Count);
        CheckLeaveLight(grandma);
        grandma.move(free[index]);
        CheckInLight(grandma);
    }

    /// <summary>First the police arrive, then the cage, then the stars.</summary>
    protected void Catch(Action cheer)
    {
        HideRules();
        Tweens.Sequence().Wait(BaseController.StepTime).Call(ShowCatch).Wait(Cage.FallTime).Call(cheer).TiedTo(gameObject);
    }

    void HideRules() { foreach (Rule rule in GetComponentsInChildren<Rule>()) rule.Hide(); }

    void ShowCatch()
    {
        Cage cage = theif.GetComponentInChildren<Cage>(true);
        if (cage != null) cage.Fall(theif);
    }

    /// <summary>On his balloons, before all that stands in the town.</summary>
    void TakeOff()
    {
        theif.transform.SetAsLastSibling();
        theif.transform.Find("balloons").gameObject.SetActive(true);
        theif.GetComponent<Image>().sprite = Refusal.Instance.taunt;
    }

    /// <summary>He hops, and flies off.</summary>
    protected Tween FlyOff(Action done = null)
    {
        HideRules();
        Transform thief = theif.transform;
        float y = thief.parent.InverseTransformPoint(theif.NowPoint.transform.position).y;
        return Tweens.Sequence().Wait(0.5f).Call(TakeOff).Append(thief.TweenLocalPositionAxis(1, y + 60, 0.5f)).Append(thief.TweenLocalPositionAxis(1, y, 0.5f))
            .Append(thief.TweenLocalPositionAxis(1, Sky, 1.5f)).OnEnd(done);
    }
}
