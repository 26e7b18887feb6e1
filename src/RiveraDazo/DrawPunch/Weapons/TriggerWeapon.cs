/*
 * Reports a weapon form that enters the zone, provided its isBreak is set, which ColliderSize does
 * 0.75 seconds after it has broken off.
 */
namespace DrawPunchEnter;

/// <summary>Around the player's boxer: finds weapons that lie on the ground.</summary>
public class TriggerWeapon : Component
{
    /// <summary>Of his own body.</summary>
    public Transform rootTR;

    [NotStored] public Collider triggerCollider;
    [NotStored] public Action<GameObject> TriggerEnter;

    public override void Awake()
    {
        triggerCollider = GetComponent<Collider>();
        if (rootTR == null)
        {
            Log.Error("Root TR is null!");
            return;
        }
        // Takes in inactive parts too, so that those switched on later do not set off the zone
        // either.
        foreach (Collider part in rootTR.GetComponentsInChildren<Collider>(true))
            if (part != triggerCollider) Physics.Ignore(triggerCollider, part);
    }

    public override void OnTriggerEnter(Collider other)
    {
        var weapon = other.GetComponent<ColliderSize>();
        if (weapon != null && weapon.isBreak) TriggerEnter?.Invoke(other.gameObject);
    }
}
