/*
 * Gives the ending collision to onCollideExit first, then keeps it in other for onCollideExit2 to
 * read.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>A contact in space ends.</summary>
public class VorqFunc_OnCollideExit : Relay<Collision>
{
    public Action<Collision> onCollideExit;
    public Action onCollideExit2;
    [NotStored] public Collision other;

    public override void OnCollisionExit(Collision e) => Pass(e, onCollideExit, onCollideExit2, ref other);
}
