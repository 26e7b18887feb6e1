namespace RiveraDazo.Kits.Pursuit;

/// <summary>The thief, a grandma or a box.</summary>
public class AIController : BaseController
{
    /// <summary>The thief hides in this box, or behind this grandma.</summary>
    [NotStored] public bool isTheifHide;

    /// <summary>Turns until the thief may climb into this box again.</summary>
    [NotStored] public int intervalTime;

    /// <summary>Whether a grandma goes on after the next move of the police, and where to; another way when that one is closed by then.</summary>
    internal bool strolls;
    internal MovePoint next;

    /// <summary>The signs that the thief could come here next, that he cannot, and where a grandma goes.</summary>
    GameObject way, shut, stroll;

    public override void Awake()
    {
        base.Awake();
        (way, shut, stroll) = (Sign("way"), Sign("shut"), Sign("stroll"));
    }

    GameObject Sign(string name)
    {
        Transform sign = transform.Find(name);
        return sign == null ? null : sign.gameObject;
    }

    internal void Show(bool isWay, bool isShut, bool isGoing)
    {
        if (way != null) way.SetActive(isWay);
        if (shut != null) shut.SetActive(isShut);
        if (stroll == null) return;
        stroll.SetActive(isGoing);
        if (!isGoing) return;
        Vector3 to = next.transform.position - NowPoint.transform.position;
        stroll.transform.position = NowPoint.transform.position + to / 2;
        stroll.transform.localEulerAngles = new Vector3(0, 0, MathF.Atan2(to.y, to.x) * Maths.ToDegrees);
    }

    public override void move(MovePoint point) => Step(point);
}
