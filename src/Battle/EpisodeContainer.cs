namespace Ostrel.Battle;

/// <summary>Plays other episodes together, and may run something once when it starts.</summary>
[ScriptSlots]
public class EpisodeContainer : Episode
{
    /// <summary>Null until the first one came.</summary>
    public List<Episode> viceAction;

    /// <summary>Runs on the first play only.</summary>
    public Action action;

    public override void Play(bool main)
    {
        // By index: scripts that hear of it may append, or clear the battle.
        for (int i = 0; i < viceAction?.Count; i++) viceAction[i].Play(false);
        Action once = action;
        action = null;
        if (once is not null) Guard.Run(once);
    }

    public override bool IsPlaying() => viceAction is not null && viceAction.Exists(static vice => vice.IsPlaying());

    public override void Stop()
    {
        if (viceAction is not null)
            foreach (Episode vice in viceAction) vice.Stop();
        if (player.eventDirector != null) player.eventDirector.Stop();
    }

    public override void AppendSubEpisode(Episode vice, int segment)
    {
        (viceAction ??= new()).Add(vice);
        vice.parent = this;
    }

    public override void Clear()
    {
        ClearEpisodes(viceAction);
        action = null;
        Unload();
        base.Clear();
    }

    public override void CollectLoadingTask(List<LoadingTask> taskList)
    {
        if (viceAction is null) return;
        foreach (Episode vice in viceAction) vice.CollectLoadingTask(taskList);
    }
}
