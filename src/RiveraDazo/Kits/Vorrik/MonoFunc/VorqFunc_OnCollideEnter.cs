/*
 * Gives a new collision to onCollideEnter first, then keeps it in other for onCollideEnter2 to
 * read.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>A contact in space begins.</summary>
public class VorqFunc_OnCollideEnter : Relay<Collision>
{
    public Action<Collision> onCollideEnter;
    public Action onCollideEnter2;
    [NotStored] public Collision other;

    public override void OnCollisionEnter(Collision e) => Pass(e, onCollideEnter, onCollideEnter2, ref other);
}
