namespace GoodMiner;

/// <summary>On the hook: it closes around the first thing that it touches on its way out.</summary>
public class HookMono : Component
{
    /// <summary>Touched last; null for the edge of the field.</summary>
    public OreView oreView;

    public override void OnTriggerEnter2D(Collider2D other)
    {
        MachineCtrl ctrl = MachineCtrl.instance;
        if (ctrl.CurState is not MachineState_Extend) return;
        oreView = other.GetComponent<OreView>();
        if (oreView != null) ctrl.SetState(typeof(MachineState_Shrink), oreView.oreCtrl);
        else ctrl.SetState(typeof(MachineState_Shrink));
    }
}
