namespace Engine;

/// <summary>Rigs that move cameras, after everything else has moved.</summary>
sealed class CamerasModule : EngineModule
{
    public override void Start(Host host) => Loop.On(FramePhase.CameraRigs, CameraBrain.StepAll);

    public override void Stop()
    {
        CameraBrain.Forget();
        ImpulseSource.Forget();
        RigCamera.Forget();
        TargetGroup.Forget();
    }
}
