/*
 * Keeps the episodes of a skill in lists by hit, loads its timeline and resets it for another use.
 * The Append methods fill the lists before anything plays or loads; CollectLoadingTask then hands
 * this skill and held episodes to the loader, which runs Load. The bundle answers through Arrive,
 * which also starts a skill that was told to play too early. Clear undoes all this and needs
 * player to be set still, because held episodes go back through its factory.
 */
namespace Ostrel.Battle;

// What a skill holds and loads.
public partial class EpisodeAction
{
    /// <summary>Makes lists up to that hit.</summary>
    public void AppendHitActions(int segment) => Extend(onHitAction, segment);

    /// <summary>
    /// Fills gaps with empty lists: with one list present, segment 3 adds three, so that indices 0
    /// to 3 exist. Lists that reach far enough stay as they are.
    /// </summary>
    static void Extend(List<List<Episode>> lists, int segment)
    {
        while (lists.Count <= segment) lists.Add(new());
    }

    public override void AppendSubEpisode(Episode subEpisode, int segment) => Append(onHitAction, subEpisode, segment);
    public override void AppendReviveEpisode(Episode episode, int segment) => Append(onReviveAction, episode, segment);

    void Append(List<List<Episode>> lists, Episode episode, int segment)
    {
        Extend(lists, segment);
        lists[segment].Add(episode);
        // EpisodeBuffFx reads this: held by a skill, it does not make the skill wait once its
        // template is there.
        episode.parent = this;
    }

    /// <summary>
    /// Unlike Append, this leaves parent alone, so EpisodeBuffFx.ShouldWait does not see a skill as
    /// its holder here.
    /// </summary>
    public override void AppendViceEpisode(Episode vice) => (viceAction ??= new()).Add(vice);
    public override void AppendMultiSegmentEpisode(Episode episode) => multiSegmentAction.Add(episode);

    /// <summary>
    /// The episode goes into both lists: viceAction plays and clears it, episodeDimList lets
    /// PlayComplete find it. The segment plays no part.
    /// </summary>
    public override void AppendDimEpisode(Episode subEpisode, int segment)
    {
        AppendViceEpisode(subEpisode);
        episodeDimList.Add(subEpisode);
    }

    public override void Clear()
    {
        role = null;
        caster = 0;
        ClearEpisodes(forwardPlayedFloatText);
        foreach (List<Episode> hit in onHitAction) ClearEpisodes(hit);
        onHitAction.Clear();
        foreach (List<Episode> revive in onReviveAction) ClearEpisodes(revive);
        onReviveAction.Clear();
        targets.Clear();
        rootSourceIds.Clear();
        rootSourceIds = new(); // That one may be a script's, who fills it again.
        ClearEpisodes(viceAction);
        ClearEpisodes(multiSegmentAction);
        episodeDimList.Clear(); // They were among viceAction.
        skillPropertySet.Clear();
        Unload();
        (res, isMain, playTime, measured) = (null, false, 0, default);
        base.Clear();
    }

    public override void CollectLoadingTask(List<LoadingTask> taskList)
    {
        // Added even without a path; IsLoaded is true for a null or empty res, so it holds nobody
        // up.
        taskList.Add(this);
        foreach (List<Episode> hit in onHitAction) Collect(hit);
        Collect(viceAction);
        Collect(multiSegmentAction);

        void Collect(List<Episode> held)
        {
            if (held is null) return;
            foreach (Episode episode in held) episode.CollectLoadingTask(taskList);
        }
    }

    public override void Load()
    {
        // Comes before the early returns: from here on ShouldWaitResourceLoad depends on
        // CanExecuteBeforeResLoad alone.
        waitResourceLoad = false;
        if (res is null) return;
        if (res.Length == 0)
        {
            Log.Error("A skill of actor " + caster + " has no path to a timeline");
            return;
        }
        // Set before the bundle is asked, so that an answer within that very call is not
        // overwritten with Loading.
        loadState = LoadingState.Loading;
        loadStartTime = Clock.realtimeSinceStartup;
        bundle.Load(res, Arrive);
    }

    void Arrive(object asset)
    {
        loadState = LoadingState.Loaded;
        // A timeline that was already set wins over the loaded one.
        if (skill == null) skill = asset as Timeline;
        if (skill == null)
        {
            Log.Error("skill null :" + res);
            bundle.Release();
        }
        // It was started ahead of its timeline.
        if (playState == EpisodePlayState.Play && !ShouldWaitResourceLoad()) Play(isMain);
    }

    /// <summary>A bundle without a timeline counts too: the battle plays without it.</summary>
    public override bool IsLoaded() =>
        string.IsNullOrEmpty(res) || skill != null || loadState == LoadingState.Loaded || !ShouldWaitResourceLoad() && loadState == LoadingState.Loading;

    public override void Unload()
    {
        skill = null;
        bundle.Release();
        loadStartTime = 0;
        loadState = LoadingState.Unloaded;
        // With Stop, a later load that arrives does not start the skill until Play is called
        // again.
        playState = EpisodePlayState.Stop;
    }

    public override string GetResourceName() => res;
}
