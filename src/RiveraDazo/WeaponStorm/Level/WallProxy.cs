/*
 * Sinks a wall when a WallDown message carries its index. LevelInfo numbers the walls and sends
 * the message; the matching wall moves, then reports ToNextPart and switches itself off.
 */
namespace WeaponStormEnter;

/// <summary>Closes a part of the road until its hunters are down.</summary>
public class WallProxy : Component
{
    /// <summary>
    /// LevelInfo shows the next part 1.02 seconds after the message, so a longer move would reveal
    /// it behind a wall still sinking.
    /// </summary>
    const float WALL_MOVE_TIME = 1, Sunk = -2;

    /// <summary>That of its part, from 1.</summary>
    public int WallIndex;

    public override void Start()
    {
        tag = "Wall";
        gameObject.layer = Layers.Number("L12");
    }

    public override void OnEnable() => Send.RegisterMsg(SendType.WallDown, OnWallDown);
    public override void OnDisable() => Send.UnregisterMsg(SendType.WallDown, OnWallDown);

    public void OnWallDown(object[] args)
    {
        if ((int)args[0] == WallIndex) WallDown();
    }

    public void WallDown()
    {
        Effects.Gate(transform.position);
        transform.TweenPositionAxis(1, Sunk, WALL_MOVE_TIME).Ease(Ease.Linear).OnEnd(() =>
        {
            Send.SendMsg(SendType.ToNextPart);
            gameObject.SetActive(false);
        });
    }
}
