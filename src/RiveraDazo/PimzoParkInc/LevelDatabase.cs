namespace PimzoParkInc;

/// <summary>All levels, and all that stands in them.</summary>
public class LevelDatabase : DataAsset
{
    public Level[] levels = [];
    public Obstacle[] obstacles = [];
    public MovableObject[] movableObjects = [];

    /// <summary>For a level editor.</summary>
    public Texture placeholderTexture, greenTexture, redTexture, itemBackgroundTexture;

    public int LevelsCount => levels.Length;
    public int ObstaclesCount => obstacles.Length;
    public int MovableObjectsCount => movableObjects.Length;

    /// <returns>Null for an index beyond the list; so do the others.</returns>
    public Level GetLevel(int i) => levels.ElementAtOrDefault(i);
    public Obstacle GetObstacle(int i) => obstacles.ElementAtOrDefault(i);
    public MovableObject GetMovableObject(int i) => movableObjects.ElementAtOrDefault(i);
}
