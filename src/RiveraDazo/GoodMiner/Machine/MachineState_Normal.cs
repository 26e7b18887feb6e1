namespace GoodMiner;

/// <summary>The claw swings, and a touch throws it.</summary>
public class MachineState_Normal(MachineCtrl ctrl) : MachineStateBase(ctrl)
{
    public override void Init()
    {
        ctrl.line.anchoredPosition = new Vector2(0, MachineCtrl.Rest);
        if (ctrl.AnimIsPlaying) return;
        // The lesson's swing has an end, and no other follows by itself.
        if (GI.Data.level == 1) ctrl.InitSequence(-1, null);
        else ctrl.PlayForwardSwingAnim();
    }

    public override void OnPointerClick(PointerEvent eventData)
    {
        if (!ctrl.AnimIsPlaying || GI.Data.CurState != CurState.Play)
        {
            ctrl.PlayForwardSwingAnim();
            return;
        }
        ctrl.PauseSwingAnim();
        ctrl.SetState(typeof(MachineState_Extend));
        GI.Data.HookCount--;
    }
}
