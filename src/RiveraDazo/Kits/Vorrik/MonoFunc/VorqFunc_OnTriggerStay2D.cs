namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Something is in a trigger in the plane.</summary>
public class VorqFunc_OnTriggerStay2D : Relay<Collider2D>
{
    public Action<Collider2D> onTriggerStay;
    public Action onTriggerStay2;
    [NotStored] public Collider2D other;

    public override void OnTriggerStay2D(Collider2D e) => Pass(e, onTriggerStay, onTriggerStay2, ref other);
}
