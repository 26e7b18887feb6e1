namespace Ostrel.Battle;

/// <summary>One step of a battle: the player plays its lists of episodes one after another, and episodes play the ones they hold.</summary>
[ScriptSlots]
public class Episode : LoadingTask
{
    /// <summary>May an episode start before what it loads has arrived?</summary>
    public static bool CanExecuteBeforeResLoad;

    /// <summary>Seconds that such an episode waits for it.</summary>
    public static float loadResourceTimeOut = 5;

    /// <summary>Told when one has waited in vain.</summary>
    public static Action<Episode, string> playEpisodeTimeOut;

    public BattlePlayer player;
    public Episode parent;

    /// <summary>Until the episode's own load was asked for.</summary>
    public bool waitResourceLoad = true;

    /// <summary>Real seconds since the program's start; 0 while nothing is on its way.</summary>
    public float loadStartTime;

    /// <summary>The entry of the battle report that this shows.</summary>
    public int reportIndex;

    /// <param name="main">Whether the player plays it from one of its lists, and not another episode.</param>
    public virtual void Play(bool main) { }
    public virtual bool IsPlaying() => false;
    public virtual double GetDuration() => 0;
    public virtual bool HasAnyEpisodePlaying() => IsPlaying();
    public virtual void Stop() { }

    /// <summary>Whether the episode that holds this one goes on while this one plays.</summary>
    public virtual bool ShouldWait() => false;

    /// <summary>Whether it plays ahead of what it loads, and has waited too long.</summary>
    public virtual bool IsLoadResourceTimeOut() =>
        CanExecuteBeforeResLoad && !waitResourceLoad && loadStartTime > 0 && Clock.realtimeSinceStartup - loadStartTime > loadResourceTimeOut;

    /// <summary>Whether it needs what it loads before it plays.</summary>
    public virtual bool ShouldWaitResourceLoad() => !CanExecuteBeforeResLoad || waitResourceLoad;
    public virtual void Bind(TimelineDirector director, Timeline timeline) { }
    public virtual void AppendSubEpisode(Episode subEpisode, int segment) { }
    public virtual void AppendViceEpisode(Episode vice) { }
    public virtual void AppendMultiSegmentEpisode(Episode episode) { }
    public virtual void AppendDimEpisode(Episode subEpisode, int segment) { }
    public virtual void AppendReviveEpisode(Episode episode, int segment) { }
    public virtual bool ValidateEarlyPlay(Episode next) => false;
    public virtual void PlayComplete() { }

    /// <summary>Makes it as new for another battle. The episodes that it holds go back to the factory.</summary>
    public virtual void Clear() => parent = null;
    public virtual void Load() { }
    public virtual void Unload() { }
    public virtual bool IsLoaded() => true;
    public virtual void CollectLoadingTask(List<LoadingTask> taskList) { }
    public virtual string GetResourceName() => null;

    public static void TimeOutCallback(Episode episode, string des) => Guard.Each(playEpisodeTimeOut, tell => tell(episode, des));

    /// <summary>
    /// Whether less than these seconds have gone since a moment of the game's time. That is rounded, and more so the later it
    /// is; whole frames must count alike all the same, or a second showing differs from the first.
    /// </summary>
    private protected static bool IsWithin(float seconds, float since) => Clock.time - since < seconds - 0.002f;

    /// <summary>The bars of an actor, or null.</summary>
    private protected BattleHud BarsOf(uint actor)
    {
        Role role = player.GetRole(actor, true);
        return role is null || role.node == null || role.node.Hud == null ? null : role.node.Hud;
    }

    /// <summary>What tells the player about buffs, or null.</summary>
    private protected BattleTalkingBubbleManager bubbles => player.hub == null || player.hub.bubbleManager == null ? null : player.hub.bubbleManager;

    /// <summary>What a bundle held, or null: the battle plays without what is something else.</summary>
    private protected static T Wanted<T>(string path, object asset) where T : EngineObject
    {
        var found = asset as T;
        if (found != null) return found;
        Log.Error("The battle plays without '" + path + "': it is no " + typeof(T).Name);
        return null;
    }

    private protected static void TellRemoval(uint actor, int buff) => Guard.Each(BattleEvent.OnBattleLuaCallBack, tell => tell("removeBuff#" + actor + "#" + buff, null));

    /// <summary>Clears episodes that this one holds, gives them back and empties the list, which may be null.</summary>
    private protected void ClearEpisodes(List<Episode> held)
    {
        if (held is null) return;
        foreach (Episode episode in held)
        {
            episode.Clear();
            player.factory.DestroyEpisode(episode);
        }
        held.Clear();
    }
}
