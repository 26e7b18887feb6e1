/*
 * Hands the 2D collider that came in to onTriggerEnter; other is written only when onTriggerEnter2
 * is set.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Something entered a trigger in the plane.</summary>
public class VorqFunc_OnTriggerEnter2D : Relay<Collider2D>
{
    public Action<Collider2D> onTriggerEnter;
    public Action onTriggerEnter2;
    [NotStored] public Collider2D other;

    public override void OnTriggerEnter2D(Collider2D e) => Pass(e, onTriggerEnter, onTriggerEnter2, ref other);
}
