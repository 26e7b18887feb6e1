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
    public virtual bool ShouldWait() => false;
    public virtual bool IsLoadResourceTimeOut() => false;
    public virtual bool ShouldWaitResourceLoad() => false;
    public virtual void Bind(TimelineDirector director, Timeline timeline) { }
    public virtual void AppendSubEpisode(Episode subEpisode, int segment) { }
    public virtual void AppendViceEpisode(Episode vice) { }
    public virtual void AppendMultiSegmentEpisode(Episode episode) { }
    public virtual void AppendDimEpisode(Episode subEpisode, int segment) { }
    public virtual void AppendReviveEpisode(Episode episode, int segment) { }
    public virtual bool ValidateEarlyPlay(Episode next) => false;
    public virtual void PlayComplete() { }
    public virtual void Clear() => parent = null;
    public virtual void Load() { }
    public virtual void Unload() { }
    public virtual bool IsLoaded() => true;
    public virtual void CollectLoadingTask(List<LoadingTask> taskList) { }
    public virtual string GetResourceName() => null;

    public static void TimeOutCallback(Episode episode, string des) { }
}
