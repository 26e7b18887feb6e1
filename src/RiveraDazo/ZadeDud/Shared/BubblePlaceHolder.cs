namespace RiveraDazo.ZadeDud;

/// <summary>Where a fish begins, in the games of the sea and of the ropes.</summary>
public class BubblePlaceHolder : MoveByGrid
{
    /// <summary>Shows the place to who makes the level.</summary>
    public SpriteRenderer point;
    public FishType Type = FishType.Enemy;

    /// <summary>In the game's table of fish.</summary>
    public int id;

    // Kept for the tools.
    public bool ShowFish, OpenSnap;

    /// <summary>How far a lunging fish looks.</summary>
    public PRPlace detectEnd;

    public Vector2 Pos => transform.position;
}
