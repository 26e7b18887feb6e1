namespace PimzoParkInc;

/// <summary>One obstacle of a level, placed like a car.</summary>
[Serializable]
public class ObstacleData
{
    public Obstacle obstacle;
    public DuoInt position;
    public int angle;
}
