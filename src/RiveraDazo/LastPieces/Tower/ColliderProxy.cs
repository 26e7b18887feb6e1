namespace LastPiecesEnter;

/// <summary>Tells others what its object begins to touch.</summary>
public class ColliderProxy : Component
{
    [NotStored] public Action<GameObject> OnEnterAction;

    public override void OnCollisionEnter(Collision collision) => OnEnterAction?.Invoke(collision.gameObject);
}
