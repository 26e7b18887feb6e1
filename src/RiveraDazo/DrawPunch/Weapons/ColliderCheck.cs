namespace DrawPunchEnter;

/// <summary>Tells what its collider runs into.</summary>
public class ColliderCheck : Component
{
    [NotStored] public Action<Collision> colliderEvent;

    public override void OnCollisionEnter(Collision collision) => colliderEvent?.Invoke(collision);
}
