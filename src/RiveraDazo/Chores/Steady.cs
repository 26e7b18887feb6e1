namespace Chores;

/// <summary>Follows its parent and never turns with it: a hose that swung with every bump would hit the player's eye.</summary>
public class Steady : Component
{
    Vector3 offset;
    Rotation rotation;

    public override void Awake() => (offset, rotation) = (transform.localPosition, transform.localRotation);

    public override void LateUpdate() => transform.SetPose(transform.parent.position + offset, rotation);
}
