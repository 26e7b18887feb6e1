namespace Engine;

/// <summary>Keys, touches, mouse and the pointer on colliders.</summary>
sealed class InputModule : EngineModule
{
    public override void Start(Host host)
    {
        PlayScope.Setting("multi-touch", () => Input.multiTouchEnabled, v => Input.multiTouchEnabled = v);
        Loop.On(FramePhase.Input, Input.BeginFrame);
    }

    public override void Stop() => Input.Reset();
}
