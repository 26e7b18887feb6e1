namespace GoodMiner;

/// <summary>What the claw does now.</summary>
public class MachineStateBase(MachineCtrl ctrl)
{
    protected readonly MachineCtrl ctrl = ctrl;

    public virtual void Init() { }

    /// <summary>Another state follows. (The name is fixed.)</summary>
    public virtual void OnDestory() { }

    /// <summary>The player touched the field.</summary>
    public virtual void OnPointerClick(PointerEvent eventData) { }
}
