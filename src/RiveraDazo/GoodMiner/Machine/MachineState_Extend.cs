namespace GoodMiner;

/// <summary>The claw shoots out until it touches something, or the rope ends.</summary>
public class MachineState_Extend(MachineCtrl ctrl) : MachineStateBase(ctrl)
{
    const float Longest = -1450, Seconds = 0.9f;

    Tween tween;

    public override void Init() => tween = ctrl.line.TweenAnchoredPositionAxis(1, Longest, Seconds).Ease(Ease.Linear)
        .OnEnd(() => ctrl.SetState(typeof(MachineState_Shrink)));

    public override void OnDestory() => tween.Stop();
}
