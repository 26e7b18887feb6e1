/*
 * Gives a lasting collision to onCollideStay first, then keeps it in other for onCollideStay2 to
 * read.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>A contact in space goes on.</summary>
public class VorqFunc_OnCollideStay : Relay<Collision>
{
    public Action<Collision> onCollideStay;
    public Action onCollideStay2;
    [NotStored] public Collision other;

    public override void OnCollisionStay(Collision e) => Pass(e, onCollideStay, onCollideStay2, ref other);
}
