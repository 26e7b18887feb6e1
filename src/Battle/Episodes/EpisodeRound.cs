namespace Ostrel.Battle;

/// <summary>One end of a round: all that it holds starts at once.</summary>
[ScriptSlots]
public abstract class EpisodeRound : Episode
{
    /// <summary>Null until the first one came.</summary>
    public List<Episode> actions;

    /// <summary>The game's time at the last start.</summary>
    public float playedTime;

    /// <summary>What <see cref="GetDuration"/> worked out; 0 before.</summary>
    public double duration;

    public override void Play(bool main)
    {
        playedTime = Clock.time;
        for (int i = 0; i < actions?.Count; i++) actions[i].Play(false);
    }

    public override bool IsPlaying() => actions is not null && actions.Exists(static held => held.ShouldWait() && held.IsPlaying());

    public override double GetDuration()
    {
        if (duration <= 0 && actions is { Count: > 0 }) duration = actions.Max(static held => held.GetDuration());
        return duration;
    }

    public override void PlayComplete() => player.realTimeOfBattle += Clock.time - playedTime;

    public override void Stop()
    {
        for (int i = 0; i < actions?.Count; i++) actions[i].Stop();
    }

    public override void AppendSubEpisode(Episode subEpisode, int segment)
    {
        (actions ??= new()).Add(subEpisode);
        subEpisode.parent = this;
    }

    public override void Clear()
    {
        ClearEpisodes(actions);
        // Not only emptied: a round start that held anything lasts its least time, and the next one may hold nothing.
        (actions, duration) = (null, 0);
        base.Clear();
    }

    public override void CollectLoadingTask(List<LoadingTask> taskList)
    {
        if (actions is null) return;
        foreach (Episode held in actions) held.CollectLoadingTask(taskList);
    }
}
