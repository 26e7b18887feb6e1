/*
 * Gives the collider that went out to onTriggerExit first, then keeps it in other for
 * onTriggerExit2.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Something left a trigger in space.</summary>
public class VorqFunc_OnTriggerExit : Relay<Collider>
{
    public Action<Collider> onTriggerExit;
    public Action onTriggerExit2;
    [NotStored] public Collider other;

    public override void OnTriggerExit(Collider e) => Pass(e, onTriggerExit, onTriggerExit2, ref other);
}
