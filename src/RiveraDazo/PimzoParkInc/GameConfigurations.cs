namespace PimzoParkInc;

public class GameConfigurations : DataAsset
{
    /// <summary>Not read: each car has its own.</summary>
    public float maxSpeed, acceleration;

    /// <summary>How something sways that was hit.</summary>
    public CollisionData[] collisionData = [];
}
