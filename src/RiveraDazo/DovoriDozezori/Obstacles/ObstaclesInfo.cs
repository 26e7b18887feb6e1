namespace DovoriDozezoriEnter;

[Serializable]
public class ObstaclesInfo
{
    public ObstaclesId obstaclesId;

    /// <summary>How far one stops from its face. Half a cell for what fills its own.</summary>
    public float des = 1;
}
