namespace RunAndShootEnter;

/// <summary>A segment of the road.</summary>
public class RoadItem : Component
{
    public RoadItemType roadItemType;

    /// <summary>Where the next one begins.</summary>
    public Transform createTransform;
    public bool isTrigger;
}
