namespace Engine;

/// <summary>The phone's answers that take some time.</summary>
sealed class PhoneModule : EngineModule
{
    public override void Start(Host host)
    {
        Phone.recording = !host.hasWindow;
        Loop.On(FramePhase.Input, Phone.GiveDueAnswers);
    }

    public override void Stop() => Phone.Reset();
}
