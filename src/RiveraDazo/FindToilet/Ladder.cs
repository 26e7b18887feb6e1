/*
 * Sends the walker up or down when he touches the ladder and forward again when he leaves it.
 * While he climbs, isCollidered and the Ladder status are set; leaving clears both and disables
 * the collider. Restore brings back the full collider on a turn or portal event, or after a swap
 * of its room while he is in another. Start registers for those events and Exit has to take them
 * back.
 */
using vusk.MiniGameBase;
using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>A ladder through the ceiling: up from its own room, down from the one above.</summary>
public class Ladder : Component
{
    const float NarrowsAfter = 0.3f;

    [NotStored] public BoxCollider2D collider2d;

    /// <summary>He is on it.</summary>
    [NotStored] public bool isCollidered;

    static GameManager game => GameManager.Instance;
    GameObject room => transform.parent.gameObject;

    public override void Awake() => collider2d = GetComponent<BoxCollider2D>();

    public override void Start()
    {
        EventMessager.Instance.Register(Event_Collider, OnColliderEvent);
        EventMessager.Instance.Register(Switch_Wall, OnSwitchWall);
        Init();
    }

    public void Init()
    {
        isCollidered = false;
        Restore();
    }

    public void Exit()
    {
        EventMessager.Instance.UnRegister(Event_Collider, OnColliderEvent);
        EventMessager.Instance.UnRegister(Switch_Wall, OnSwitchWall);
    }

    void Restore()
    {
        if (collider2d == null) return;
        collider2d.enabled = true;
        (collider2d.offset, collider2d.size) = (new Vector2(-0.8f, 39), new Vector2(4, 207));
    }

    public void OnColliderEvent(int key, object param) => Restore();

    public void OnSwitchWall(int key, object param)
    {
        // The ladder of the room he is in keeps its present shape, whatever was swapped.
        if (collider2d == null || game.isContainPlayer(room)) return;
        if (((List<Rectangle>)param).Contains((Rectangle)transform.parent)) Restore();
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        // Ladder is not refused here, so a ladder he meets while still climbing another takes him
        // over.
        if (!Meeting.With(other, Meeting.Over) || game.levelStatus is LevelStatus.Stairs or LevelStatus.EmptyFloor) return;
        StartTask(Narrow());
        Player walker = game.csLevel.player;
        walker.SetEventObj(gameObject);
        // SetInWall puts him in this room, so the question must come first: asked afterwards, it
        // could no longer tell a climb from a descent.
        bool wasInRoom = game.isContainPlayer(room);
        walker.SetInWall(room);
        if (wasInRoom) walker.SetPlayerUp();
        else walker.SetPlayerDown();
        isCollidered = true;
        game.levelStatus = LevelStatus.Ladder;
    }

    /// <summary>Once he is on his way, the end of the shape is the floor that he shall reach.</summary>
    System.Collections.IEnumerator Narrow()
    {
        yield return Wait.Seconds(NarrowsAfter);
        // The full box, 39 plus or minus 103.5, spans -64.5 to 142.5; this one, 38 plus or minus
        // 82, spans -44 to 120. He therefore leaves it sooner at either end. In Prepare the game
        // was reset meanwhile, and the full box stays.
        if (game.gameStatus != GameStatus.Prepare) (collider2d.offset, collider2d.size) = (new Vector2(-0.8f, 38), new Vector2(4, 164));
    }

    public override void OnTriggerExit2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Over) || game.levelStatus is LevelStatus.Stairs or LevelStatus.EmptyFloor) return;
        // Only the ladder that took him may let him go, and not while the level says he was just
        // dropped with a room.
        if (!isCollidered || game.csLevel.hasJustDropped) return;
        game.csLevel.player.SetPlayerForward();
        isCollidered = false;
        game.levelStatus = LevelStatus.Idle;
        // Stays off until Restore, so he doesn't climb again on the spot.
        collider2d.enabled = false;
    }
}
