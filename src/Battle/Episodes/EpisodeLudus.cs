/*
 * Plays a timeline on the player's director and starts the sub-episodes in the same call, so both
 * run side by side. It goes on while the director or one of the sub-episodes plays. Load fills the
 * timeline from a bundle; without it only the sub-episodes run. Clear takes the timeline off the
 * director before Unload releases the bundle.
 */
namespace Ostrel.Battle;

/// <summary>A timeline of the stage itself, before or after the battle.</summary>
[ScriptSlots]
public class EpisodeLudus : Episode
{
    public string res;
    public Timeline timeline;
    public List<Episode> subAction = new();

    /// <summary>The game's time at the last start.</summary>
    public float playTime;
    readonly BundleHold bundle = new();

    public override void Play(bool main)
    {
        playTime = Clock.time;
        if (timeline != null && player.eventDirector != null)
        {
            player.eventDirector.timeline = timeline;
            // Bound before the director starts, so that the tracks have their targets from the
            // first frame.
            BindDirector(player.eventDirector, timeline);
            player.eventDirector.Play();
        }
        for (int i = 0; i < subAction.Count; i++) subAction[i].Play(false);
    }

    /// <summary>Animators are the stage's, places the player's.</summary>
    public void BindDirector(TimelineDirector director, Timeline timeline)
    {
        foreach (TrackOutput output in timeline.outputs)
        {
            // The types must match exactly; outputs of other types are not bound here.
            if (output.targetType == typeof(Animator)) director.SetBinding(output.track, player.hub == null ? null : player.hub.GetComponent<Animator>());
            else if (output.targetType == typeof(Transform)) director.SetBinding(output.track, player.transform);
        }
    }

    public override bool IsPlaying() => player.eventDirector != null && player.eventDirector.isPlaying || subAction.Exists(static held => held.IsPlaying());
    /// <summary>
    /// Leaves out the sub-episodes, so IsPlaying may stay true for longer than this.
    /// </summary>
    public override double GetDuration() => timeline == null ? 0 : timeline.duration;
    /// <summary>
    /// Only an episode of the prelude adds its time: started at 10 and completed at 14, it adds 4
    /// seconds.
    /// </summary>
    public override void PlayComplete() { if (player.prelude.Contains(this)) player.realTimeOfBattle += Clock.time - playTime; }

    public override void Stop()
    {
        if (player.eventDirector != null) player.eventDirector.Stop();
        foreach (Episode held in subAction) held.Stop();
    }

    public override void AppendSubEpisode(Episode subEpisode, int segment) => subAction.Add(subEpisode);

    public override void Clear()
    {
        if (player.eventDirector != null) player.eventDirector.timeline = null;
        ClearEpisodes(subAction);
        Unload();
        res = null;
        base.Clear();
    }

    public override void Load()
    {
        if (!string.IsNullOrEmpty(res)) bundle.Load(res, asset => timeline = Wanted<Timeline>(res, asset));
    }

    public override void Unload()
    {
        bundle.Release();
        timeline = null;
    }

    /// <summary>
    /// Asks for the bundle, not for the timeline, so an asset of the wrong kind does not hold up
    /// the loading.
    /// </summary>
    public override bool IsLoaded() => string.IsNullOrEmpty(res) || bundle.arrived;

    public override void CollectLoadingTask(List<LoadingTask> taskList)
    {
        taskList.Add(this);
        foreach (Episode held in subAction) held.CollectLoadingTask(taskList);
    }

    public override string GetResourceName() => res;
}
