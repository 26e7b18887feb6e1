namespace RunAndShootEnter;

/// <summary>A segment of the road. When the hero comes to it, the next one is laid.</summary>
public class RoadItem : OnceTrigger
{
    public RoadItemType roadItemType;

    /// <summary>Where the next one begins.</summary>
    public Transform createTransform;

    protected override void Reach() => EndLessRoadClip.Instance.CreateRoadItem(createTransform, true);
}
