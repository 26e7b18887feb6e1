/*
 * Takes the walker onto the stairs when he touches their polygon, and sets him walking forward
 * again when he leaves it. Entering marks both the stairs and the game's level status as Stairs;
 * leaving undoes both and switches the collider off, so he can't be caught twice. The collider
 * comes back on a turn or portal event, or when its room is swapped while he is elsewhere. Start
 * registers for these events, so Exit has to run before the stairs are dropped.
 */
using vusk.MiniGameBase;
using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>Stairs through the ceiling: up from their own room, down from the one above.</summary>
public class DownStairs : ObjectBase
{
    const float NarrowsAfter = 0.5f;

    [NotStored] public PolygonCollider2D collider2d;

    /// <summary>He is on them.</summary>
    [NotStored] public bool isCollidered;

    public override void Awake() => collider2d = GetComponent<PolygonCollider2D>();

    public override void Start()
    {
        EventMessager.Instance.Register(Event_Collider, OnColliderEvent);
        EventMessager.Instance.Register(Switch_Wall, OnSwitchWall);
        Init();
    }

    public void Init()
    {
        isCollidered = false;
        OnExitCollider();
    }

    public void Exit()
    {
        EventMessager.Instance.UnRegister(Event_Collider, OnColliderEvent);
        EventMessager.Instance.UnRegister(Switch_Wall, OnSwitchWall);
    }

    public void OnColliderEvent(int key, object param) => OnExitCollider();

    /// <summary>Can be stepped on again.</summary>
    public void OnExitCollider()
    {
        if (collider2d == null) return;
        collider2d.enabled = true;
        SetShape(new(75.5f, 207), new(-25, 5), new(65, 196));
    }

    /// <summary>The foot of the stairs stays as the template has it.</summary>
    void SetShape(Vector2 top, Vector2 foot, Vector2 back)
    {
        // Point 1 is the one left alone, so the path needs at least four points.
        Vector2[] path = collider2d.GetPath(0);
        (path[0], path[2], path[3]) = (top, foot, back);
        collider2d.SetPath(0, path);
    }

    public void OnSwitchWall(int key, object param)
    {
        if (collider2d == null || game.isContainPlayer(room)) return;
        if (((List<Rectangle>)param).Contains((Rectangle)transform.parent)) OnExitCollider();
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Over) || game.levelStatus is LevelStatus.Ladder or LevelStatus.Stairs or LevelStatus.EmptyFloor) return;
        // Scale x holds the side the stairs face. With scale 1, a walker with dir 1 inside the
        // room goes up, and one with dir -1 outside it goes down; the other two pairings pass by.
        // The room is asked before SetInWall below changes the answer.
        bool inRoom = game.isContainPlayer(room), leadsUp = transform.localScale.x == walker.dir;
        if (leadsUp != inRoom) return;
        if (leadsUp) walker.SetPlayerUpEdge();
        else walker.SetPlayerDownEdge();
        walker.SetEventObj(gameObject);
        walker.SetInWall(room);
        game.levelStatus = LevelStatus.Stairs;
        isCollidered = true;
        StartTask(Narrow());
    }

    /// <summary>Once he is on his way, the end of the shape is the floor that he shall reach.</summary>
    System.Collections.IEnumerator Narrow()
    {
        yield return Wait.Seconds(NarrowsAfter);
        // A reset during the wait leaves the game in Prepare, and then the full shape has to stay
        // for the next try.
        if (game.gameStatus != GameStatus.Prepare) SetShape(new(122, 197), new(-33, 31.5f), new(90, 197));
    }

    public override void OnTriggerExit2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Over) || game.levelStatus is LevelStatus.Ladder or LevelStatus.EmptyFloor) return;
        if (!isCollidered || game.csLevel.hasJustDropped) return;
        walker.SetPlayerForward();
        isCollidered = false;
        game.levelStatus = LevelStatus.Idle;
        collider2d.enabled = false;
    }
}
