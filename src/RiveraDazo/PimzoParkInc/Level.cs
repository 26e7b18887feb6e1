namespace PimzoParkInc;

/// <summary>One puzzle. Columns count along x; row 0 is the far one.</summary>
public class Level : DataAsset
{
    public DuoInt size = new(15, 15);
    public ObstacleData[] obstacles = [];
    public MovableObjectData[] movableObjects = [];
}
