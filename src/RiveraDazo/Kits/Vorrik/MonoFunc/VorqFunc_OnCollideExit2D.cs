/*
 * Hands the ending 2D collision to onCollideExit; other is written only when onCollideExit2 is set
 * to read it.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>A contact in the plane ends.</summary>
public class VorqFunc_OnCollideExit2D : Relay<Collision2D>
{
    public Action<Collision2D> onCollideExit;
    public Action onCollideExit2;
    [NotStored] public Collision2D other;

    public override void OnCollisionExit2D(Collision2D e) => Pass(e, onCollideExit, onCollideExit2, ref other);
}
