namespace ZorarEve;

/// <summary>Tells others what comes into its area or touches it.</summary>
public class OnCollisionEnterEvent : Component
{
    [NotStored] public Action<Collider> MyOnTriggerEnter;
    [NotStored] public Action<Collision> MyOnCollisionEnter;

    public override void OnTriggerEnter(Collider other) => MyOnTriggerEnter?.Invoke(other);
    public override void OnCollisionEnter(Collision touch) => MyOnCollisionEnter?.Invoke(touch);
}
