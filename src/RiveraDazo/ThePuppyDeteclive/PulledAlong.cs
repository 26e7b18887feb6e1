namespace ThePuppyDeteclive;

/// <summary>Ground that moves sideways with the field on it.</summary>
public class PulledAlong : Component
{
    public Transform field;

    public override void LateUpdate() => transform.position = transform.position with { x = field.position.x };
}
