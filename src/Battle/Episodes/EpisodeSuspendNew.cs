namespace Ostrel.Battle;

/// <summary>Halts the battle over an actor until a script lets it go on.</summary>
[ScriptSlots]
public class EpisodeSuspendNew : EpisodeHalt
{
    /// <summary>The last one's answer counts; who fails gives none.</summary>
    public Func<bool> SuspendHandler;

    public void RegisterSuspendEndHandler(Func<bool> function) => SuspendHandler += function;

    public override void Play(bool main)
    {
        base.Play(main);
        suspend = SuspendHandler is not null;
    }

    public override bool IsPlaying()
    {
        bool waits = false;
        Guard.Each(SuspendHandler, ask => waits = ask());
        suspend = waits;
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
