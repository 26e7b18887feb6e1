namespace RiveraDazo.Kits.Pursuit;

/// <summary>A corner of the streets, on which one piece can stand.</summary>
public abstract class MovePoint : Component
{
    [NotStored] public EventTrigger _eventTrigger;
    public E_PointType pointType;

    /// <summary>Links lead one way: where both are open, each point lists the other.</summary>
    public List<MovePoint> connectPointList = new();

    /// <summary>Where the police here may go, or what this point improved while the thief looks for his way.</summary>
    [NotStored] public List<MovePoint> canMovePointList = new();

    /// <summary>Steps from the thief; 0 where he cannot come.</summary>
    [NotStored] public int step;
    [NotStored] public int temp;

    /// <summary>Free: a piece may step here. (The name is fixed: templates use it.)</summary>
    [NotStored] public bool isEnpty = true;

    /// <summary>The point before this one on the thief's way.</summary>
    [NotStored] public MovePoint frontPoint;

    /// <summary>The signs that the thief could come here next, that he could after joining somebody, and that this exit is closed to him.</summary>
    GameObject way, behind, shut;

    protected abstract void Click();

    /// <summary>Shows that a police can come here, or hides it.</summary>
    protected abstract void Mark(bool isActive);

    /// <summary>Whether the thief can leave this point. He may also join a grandma or climb into a box.</summary>
    public abstract bool IsTheifCanMove();

    public override void Awake()
    {
        _eventTrigger = GetComponent<EventTrigger>();
        _eventTrigger.Add(Callback.OnPointerClick, _ => Click());
        way = transform.Find("way").gameObject;
        behind = transform.Find("behind").gameObject;
        if (pointType == E_PointType.Exit) shut = transform.Find("shut").gameObject;
    }

    /// <summary>Draws the eye to this point.</summary>
    internal void Pop()
    {
        transform.localScale = Vector3.one;
        transform.PunchScale(Vector3.one * 0.25f, 0.5f);
    }

    internal void Show(bool isWay, bool isBehind, bool isShut)
    {
        way.SetActive(isWay);
        behind.SetActive(isBehind);
        if (shut != null) shut.SetActive(isShut);
    }

    public bool IsCanMove() => connectPointList.Any(p => p.isEnpty);

    public void GetCanMovePoint()
    {
        foreach (MovePoint point in connectPointList)
            if (point.isEnpty && !canMovePointList.Contains(point)) canMovePointList.Add(point);
    }

    /// <summary>
    /// Counts the steps to every point that can be reached from here. Of ways of the same length the first one found stays,
    /// so the thief's choice depends on this order: in depth, and as the links stand.
    /// </summary>
    public virtual void GetAllMovePoint()
    {
        if (pointType == E_PointType.Exit) return;
        foreach (MovePoint point in connectPointList)
        {
            temp = step + 1;
            if (point.isEnpty && (point.step == 0 || point.step > temp))
            {
                point.step = temp;
                point.frontPoint = this;
                if (!canMovePointList.Contains(point)) canMovePointList.Add(point);
            }
            else canMovePointList.Remove(point);
        }
        // What lies deeper may come back here and change the list.
        foreach (MovePoint point in canMovePointList.ToArray()) point.GetAllMovePoint();
    }

    public void ChangeBKPoint(bool isActive)
    {
        foreach (MovePoint point in canMovePointList) point.Mark(isActive);
    }
}
