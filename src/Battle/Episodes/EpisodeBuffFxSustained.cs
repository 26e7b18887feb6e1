/*
 * Adds or removes an effect that lasts as long as a buff, through the hub's fxManager, and tells
 * the listeners of buff changes. An addition needs its template: played too early, it leaves
 * playState at Play, and the callback in Load plays it again. A removal needs none and is not
 * collected for loading. Clear sets the operation back to Default, with which Play does nothing.
 */
namespace Ostrel.Battle;

/// <summary>An effect that stays on an actor while a buff lasts.</summary>
[ScriptSlots]
public class EpisodeBuffFxSustained : Episode
{
    public enum BuffOperation { Default, Add, Remove }

    public uint id;
    public int buffId;
    public int buffLevel;

    /// <summary>None for a removal.</summary>
    public string res;
    public LoadingState state;
    public GameObject prefab;
    public BuffOperation operation;
    public EpisodePlayState playState = EpisodePlayState.Stop;
    public bool isMain;
    readonly BundleHold bundle = new();

    bool isAwaited => !ShouldWaitResourceLoad() && state == LoadingState.Loading;

    public override void Play(bool main)
    {
        isMain = main;
        if (operation == BuffOperation.Default) return;
        // A removal sets Stop, so that a template arriving afterwards does not bring the effect
        // back.
        playState = operation == BuffOperation.Add ? EpisodePlayState.Play : EpisodePlayState.Stop;
        if (operation == BuffOperation.Add) AddBuff();
        else RemoveBuff();
    }

    void AddBuff()
    {
        // Without the template the listeners are not told either; they hear of the buff when the
        // load's callback plays this again.
        if (prefab == null || player.GetRole(id, true) is not { } role) return;
        if (role.node != null && role.node.card != null)
        {
            // The scale is set on the template itself, before the manager gets it: a size of 1.5
            // gives 1.5 on all three axes.
            prefab.transform.localScale = Vector3.one * role.node.card.thisOrderSize;
            if (player.hub != null && player.hub.fxManager != null) player.hub.fxManager.AddBuffFx(role.node, buffId, buffLevel, prefab);
        }
        // Outside the check above: listeners hear of the buff even when the actor has no node to
        // show it on.
        Guard.Each(BattleEvent.OnBattleBuffChangeCallback, tell => tell(role.id, buffId, buffLevel, true));
    }

    void RemoveBuff()
    {
        if (player.GetRole(id, true) is not { } role) return;
        if (player.hub != null && player.hub.fxManager != null) player.hub.fxManager.RemoveBuffFx(role.node, buffId, buffLevel);
        Guard.Each(BattleEvent.OnBattleBuffChangeCallback, tell => tell(role.id, buffId, buffLevel, false));
    }

    // Kept for scripts, which replace them.
    public void SetupBuffAnimation() { }
    public void RecoverBuffAnimtion() { }

    public override bool ShouldWait()
    {
        if (!isAwaited) return false;
        // Holds others up until the time-out, then reports it and lets them go on.
        if (!IsLoadResourceTimeOut()) return true;
        TimeOutCallback(this, res);
        return false;
    }

    public override void Load()
    {
        waitResourceLoad = false;
        // What an earlier load brought is dropped first, so a repeated Load does not keep the old
        // template.
        prefab = null;
        bundle.Release();
        if (string.IsNullOrEmpty(res)) return;
        // State and start time precede the request; an answer within the call would otherwise be
        // overwritten with Loading.
        state = LoadingState.Loading;
        loadStartTime = Clock.realtimeSinceStartup;
        bundle.Load(res, asset =>
        {
            // An asset of another type gives null, yet the state becomes Loaded, so the battle is
            // not held up by it.
            prefab = Wanted<GameObject>(res, asset);
            (state, loadStartTime) = (LoadingState.Loaded, 0);
            if (prefab != null && playState == EpisodePlayState.Play && !ShouldWaitResourceLoad()) Play(isMain);
        });
    }

    public override void Unload()
    {
        bundle.Release();
        (prefab, state, playState, loadStartTime) = (null, LoadingState.Unloaded, EpisodePlayState.Stop, 0);
    }

    public override void Clear()
    {
        // Releases the bundle and resets playState before the path and operation are forgotten.
        Unload();
        (res, operation) = (null, BuffOperation.Default);
        base.Clear();
    }

    public override bool IsLoaded() => state == LoadingState.Loaded || isAwaited;
    public override void CollectLoadingTask(List<LoadingTask> taskList) { if (operation == BuffOperation.Add && !string.IsNullOrEmpty(res)) taskList.Add(this); }
    public override string GetResourceName() => res;
}
