using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>What the walker can meet in a room.</summary>
public abstract class ObjectBase : Component
{
    protected static GameManager game => GameManager.Instance;
    protected static Player walker => game.csLevel.player;

    /// <summary>The room that it stands in.</summary>
    protected GameObject room => transform.parent.gameObject;

    public override void OnCollisionEnter2D(Collision2D collision) { }
    public override void OnCollisionExit2D(Collision2D collision) { }
    public override void OnTriggerEnter2D(Collider2D other) { }
    public override void OnTriggerExit2D(Collider2D other) { }

    /// <summary>He is caught: he stops, and the game is lost.</summary>
    protected static void Catch()
    {
        game.EndWalk();
        walker.StopPlay();
        game.csLevel.Fail();
    }
}
