namespace Engine;

/// <summary>Folders, preferences and facts about the machine.</summary>
sealed class ServicesModule : EngineModule
{
    public override void Start(Host host)
    {
        Folders.Begin(host.options);
        // What was read before a host ran came from another folder.
        Settings.Reset();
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
