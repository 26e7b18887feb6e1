/*
 * Hands the 2D collider that went out to onTriggerExit; other is written only when onTriggerExit2
 * is set.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Something left a trigger in the plane.</summary>
public class VorqFunc_OnTriggerExit2D : Relay<Collider2D>
{
    public Action<Collider2D> onTriggerExit;
    public Action onTriggerExit2;
    [NotStored] public Collider2D other;

    public override void OnTriggerExit2D(Collider2D e) => Pass(e, onTriggerExit, onTriggerExit2, ref other);
}
