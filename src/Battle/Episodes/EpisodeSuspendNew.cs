namespace Ostrel.Battle;

/// <summary>Halts the battle over an actor until a script lets it go on.</summary>
[ScriptSlots]
public class EpisodeSuspendNew : EpisodeHalt
{
    /// <summary>The last one's answer counts.</summary>
    public Func<bool> SuspendHandler;

    public void RegisterSuspendEndHandler(Func<bool> function) => SuspendHandler += function;

    public override void Play(bool main)
    {
        base.Play(main);
        suspend = SuspendHandler is not null;
    }

    public override bool IsPlaying()
    {
        suspend = SuspendHandler is not null && Guard.Ask(SuspendHandler, false);
        // The battle goes on now, so it must be seen.
        if (!suspend) RemoveMask();
        return suspend;
    }

    public override void Clear()
    {
        SuspendHandler = null;
        base.Clear();
    }
}
