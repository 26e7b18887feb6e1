namespace RiveraDazo.Kits.Vorrik.MonoFunc;

/// <summary>Something is in a trigger in space.</summary>
public class VorqFunc_OnTriggerStay : Relay<Collider>
{
    public Action<Collider> onTriggerStay;
    public Action onTriggerStay2;
    [NotStored] public Collider other;

    public override void OnTriggerStay(Collider e) => Pass(e, onTriggerStay, onTriggerStay2, ref other);
}
