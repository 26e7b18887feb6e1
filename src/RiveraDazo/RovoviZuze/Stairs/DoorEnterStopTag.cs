/// <summary>The barrier behind a door, with two wings.</summary>
public class DoorEnterStopTag : Component
{
    const float Opening = 0.2f, Narrow = 0.01f;

    public Transform LeftDoor, RightDoor;

    /// <summary>
    /// Set by the door itself in its Awake.
    /// </summary>
    [NotStored] internal DoorEnterTag door;
    Collider _boxCollider;

    public override void Awake() => _boxCollider = GetComponent<Collider>();

    public void OpenDoor()
    {
        // Lets heroes through at once, while the wings still take 0.2 seconds to narrow.
        _boxCollider.isTrigger = true;
        foreach (Transform wing in new[] { LeftDoor, RightDoor }) wing.TweenScale(new Vector3(Narrow, wing.localScale.y, wing.localScale.z), Opening);
    }

    public void Close()
    {
        _boxCollider.isTrigger = false;
        if (door != null) door.Shut();
        foreach (Transform wing in new[] { LeftDoor, RightDoor })
        {
            // An opening still under way would go on narrowing the wing after its scale is
            // restored.
            Tweens.Stop(wing);
            wing.localScale = Vector3.one;
        }
    }
}
