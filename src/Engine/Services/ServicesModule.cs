namespace Engine;

/// <summary>Folders, preferences and facts about the machine.</summary>
sealed class ServicesModule : EngineModule
{
    public override void Start(Host host)
    {
        Folders.Begin(host.options);
        Loop.On(FramePhase.Draw, Preferences.SaveWhenDue);
    }

    public override void Stop()
    {
        WebRequest.AbortAll();
        Preferences.Reset();
        Device.Reset();
        Settings.Reset();
        Location.Reset();
        Folders.End();
    }
}
