namespace DovoriDozezoriEnter;

/// <summary>Marks the place of an obstacle in a board.</summary>
public class NoShowObstacles : Component
{
    public ObstaclesInfo obstaclesInfo = new();
}
