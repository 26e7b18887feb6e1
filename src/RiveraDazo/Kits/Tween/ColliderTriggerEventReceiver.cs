/*
 * Passes colliders that enter or leave on to two separate events, after one layer check that both
 * share.
 */
namespace RiveraDazo.Kits.Tweening;

/// <summary>Tells its template's calls what enters and leaves its trigger.</summary>
public class ColliderTriggerEventReceiver : Component
{
    [Serializable] public class TriggerEvent : BoundEvent<Collider>;

    /// <summary>Whose objects count.</summary>
    public LayerMask layerMask;
    public TriggerEvent onTriggerEnter = new(), onTriggerExit = new();

    public override void OnTriggerEnter(Collider other) => Tell(onTriggerEnter, other);
    public override void OnTriggerExit(Collider other) => Tell(onTriggerExit, other);

    void Tell(TriggerEvent listeners, Collider other)
    {
        // The mask is read as bits: layer 8 passes when 256 is set in it. A mask of 0 lets nothing
        // through.
        if (LayerMaskUtils.Includes(layerMask, other.gameObject.layer)) listeners.Invoke(other);
    }
}
