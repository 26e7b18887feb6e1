using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>A slide through the floor: who comes against the room's direction slides down, others pass.</summary>
public class UpStairs : ObjectBase
{
    [NotStored] public GameObject parent;

    public override void Awake() => parent = room;

    public override void OnTriggerEnter2D(Collider2D other)
    {
        if (!Meeting.With(other, Meeting.Held)) return;
        if (parent.transform.localScale.x != walker.dir) walker.SetPlayerDownEdge();
        game.levelStatus = LevelStatus.Stairs;
    }

    public override void OnTriggerExit2D(Collider2D other)
    {
        if (game.levelStatus == LevelStatus.Stairs) game.levelStatus = LevelStatus.Idle;
    }
}
