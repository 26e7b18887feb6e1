namespace RunAndShootEnter;

/// <summary>The layers of what collides, and masks of them. Several names share a number: they behave alike.</summary>
public static class Layer
{
    public static readonly int Player = 12, PlayerForward = 12, FireBall = 12, PlayerAttack = 12;
    public static readonly int Enemy = 14, Boss = 14, BLOCK = 14, Obstacle = 14, MonsterAI = 14, Wall = 14;
    public static readonly int ROAD = 9, SLOPE = 15;

    public static readonly int RoadLayer = 1 << ROAD, SlopeLayer = 1 << SLOPE, BlockLayer = 1 << BLOCK, WallLayer = 1 << Wall, MonsterAILayer = 1 << MonsterAI;
    public static readonly int RoadSlopeLayer = RoadLayer | SlopeLayer, StandLayer = RoadSlopeLayer | BlockLayer;
}
