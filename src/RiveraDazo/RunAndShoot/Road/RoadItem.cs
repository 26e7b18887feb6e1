namespace RunAndShootEnter;

/// <summary>A segment of the road. When the hero comes to it, the next one is laid.</summary>
public class RoadItem : Component
{
    public RoadItemType roadItemType;

    /// <summary>Where the next one begins.</summary>
    public Transform createTransform;
    public bool isTrigger;

    public override void OnTriggerEnter(Collider other)
    {
        if (isTrigger || other.gameObject.layer != Layer.Player) return;
        isTrigger = true;
        EndLessRoadClip.Instance.CreateRoadItem(createTransform, true);
    }
}
