/*
 * Gives the collider that came in to onTriggerEnter first, then keeps it in other for
 * onTriggerEnter2.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Something entered a trigger in space.</summary>
public class VorqFunc_OnTriggerEnter : Relay<Collider>
{
    public Action<Collider> onTriggerEnter;
    public Action onTriggerEnter2;
    [NotStored] public Collider other;

    public override void OnTriggerEnter(Collider e) => Pass(e, onTriggerEnter, onTriggerEnter2, ref other);
}
