namespace RiveraDazo.Kits.Pursuit;

/// <summary>The thief, a grandma or a box.</summary>
public class AIController : BaseController
{
    /// <summary>The pivot that shows a grandma to the left of her point.</summary>
    const float Aside = 1.05f;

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

    /// <param name="isDeadEnd">He could come, but that is no way out.</param>
    internal void Show(bool isWay, bool isDeadEnd, bool isShut)
    {
        way.SetActive(isWay);
        way.GetComponent<Image>().color = new Color(1, 1, 1, isDeadEnd ? 0.4f : 1);
        shut.SetActive(isShut);
    }

    /// <param name="isJoined">The thief stands here too: she makes room, so that both are seen.</param>
    internal void ShowStroll(bool isGoing, bool isJoined)
    {
        var picture = (Rectangle)transform;
        float x = Maths.MoveTowards(picture.pivot.x, isJoined ? Aside : 0.5f, 2 * Clock.deltaTime);
        if (x != picture.pivot.x) picture.pivot = new Vector2(x, picture.pivot.y);
        stroll.SetActive(isGoing && next != null);
        if (!stroll.activeSelf) return;
        Vector3 to = transform.parent.InverseTransformPoint(next.transform.position) - place;
        // Up and down it would lie on her face, or on the word over a door.
        Vector3 at = MathF.Abs(to.y) > 2 * MathF.Abs(to.x) ? new Vector3(84, 45 + 25 * MathF.Sign(to.y), 0) : to / 2;
        stroll.transform.position = transform.parent.TransformPoint(place + at);
        stroll.transform.localEulerAngles = new Vector3(0, 0, MathF.Atan2(to.y, to.x) * Maths.ToDegrees);
    }

    public override void move(MovePoint point) => Step(point);
}
