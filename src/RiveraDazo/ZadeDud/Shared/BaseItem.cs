namespace RiveraDazo.ZadeDud;

/// <summary>A pickup, or what it does to the fish that has it.</summary>
public class BaseItem : Component
{
    [NotStored] public bool itemEffectDone;

    public override void Awake() => itemEffectDone = false;
    public virtual void SendEndItem() => itemEffectDone = true;
    public void EndItem() => Destroy(this);
}
