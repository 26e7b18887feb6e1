/*
 * Hands a lasting 2D collision to onCollideStay; other is written only when onCollideStay2 is set
 * to read it.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>A contact in the plane goes on.</summary>
public class VorqFunc_OnCollideStay2D : Relay<Collision2D>
{
    public Action<Collision2D> onCollideStay;
    public Action onCollideStay2;
    [NotStored] public Collision2D other;

    public override void OnCollisionStay2D(Collision2D e) => Pass(e, onCollideStay, onCollideStay2, ref other);
}
