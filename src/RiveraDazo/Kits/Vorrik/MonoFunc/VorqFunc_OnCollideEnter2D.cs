/*
 * Hands a new 2D collision to onCollideEnter; other is written only when onCollideEnter2 is set to
 * read it.
 */
namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>A contact in the plane begins.</summary>
public class VorqFunc_OnCollideEnter2D : Relay<Collision2D>
{
    public Action<Collision2D> onCollideEnter;
    public Action onCollideEnter2;
    [NotStored] public Collision2D other;

    public override void OnCollisionEnter2D(Collision2D e) => Pass(e, onCollideEnter, onCollideEnter2, ref other);
}
