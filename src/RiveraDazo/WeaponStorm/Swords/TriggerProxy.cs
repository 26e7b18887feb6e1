namespace WeaponStormEnter;

/// <summary>Tells classes that are no components what its collider meets: the other one, and its own place.</summary>
public class TriggerProxy : Component
{
    public event Action<Collider, Transform> triggerEnter, triggerStay;

    public override void OnTriggerEnter(Collider other) => triggerEnter?.Invoke(other, transform);
    public override void OnTriggerStay(Collider other) => triggerStay?.Invoke(other, transform);
}
