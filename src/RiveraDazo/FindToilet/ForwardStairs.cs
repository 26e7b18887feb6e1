using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>Steps that give way: he drops straight down, and belongs to their room until he is through.</summary>
public class ForwardStairs : ObjectBase
{
    [NotStored] public GameObject parent;

    public override void Awake() => parent = room;

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Held)) return;
        walker.SetPlayerSpecialDown();
        walker.SetEventObj(gameObject);
        walker.SetInWall(parent);
        game.levelStatus = LevelStatus.Stairs;
    }

    public override void OnTriggerExit2D(Collider2D other)
    {
        if (game.gameStatus is GameStatus.Pause or GameStatus.Prepare) return;
        if (game.levelStatus == LevelStatus.Stairs) game.levelStatus = LevelStatus.Idle;
    }
}
