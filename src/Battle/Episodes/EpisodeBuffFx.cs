/*
 * Plays a particle effect on an actor, with a pooled copy of a loaded template. Play needs the
 * template; before that it just records playState and isMain, and EffectArrived uses them to call
 * it again. Stop and Unload reset playState, so an arrival after them starts nothing.
 */
using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>An effect that plays once on an actor.</summary>
[ScriptSlots]
public class EpisodeBuffFx : EpisodeParticle
{
    public string res;
    public uint id;
    public EpisodePlayState playState = EpisodePlayState.Stop;
    public bool isMain;

    /// <summary>It was started, or can be, ahead of its template.</summary>
    bool isAwaited => !ShouldWaitResourceLoad() && state == LoadingState.Loading;

    public override void Play(bool main)
    {
        (playState, isMain) = (EpisodePlayState.Play, main);
        if (prefab == null || player.GetRole(id, true) is not { } role || player.hub == null) return;
        GiveBack();
        GameObject shown = GameObjectPool.GetPrefabPoolGameObject(prefab, pool, null, false);
        if (shown == null) return;
        var system = shown.GetComponent<ParticleSystem>();
        // Without a particle system there is nothing to watch for its end, so the copy goes
        // straight back to the pool.
        if (system == null)
        {
            GameObjectPool.ReleasePrefabPoolGameObject(pool, shown);
            return;
        }
        if (shown.TryGetComponent(out ParticleBuff buff))
        {
            buff.Apply(role.node);
            buff.Play();
        }
        Watch(system);
    }

    public override bool IsPlaying()
    {
        if (!isAwaited) return isRunning;
        // While awaited it counts as playing. With a load started at second 100 and a limit of 5,
        // it still does at 105; just after that the time-out is reported, again with each further
        // call.
        if (!IsLoadResourceTimeOut()) return true;
        TimeOutCallback(this, res);
        return false;
    }

    public override double GetDuration()
    {
        // Read from the template, so no copy need be playing, and kept once above 0. Before the
        // template arrives the result stays 0 and is tried again next time.
        if (duration <= 0 && prefab != null && prefab.TryGetComponent(out ParticleSystem system)) duration = system.duration;
        return duration;
    }

    /// <summary>Skills go on while it plays; rounds wait for it.</summary>
    public override bool ShouldWait() => isAwaited || parent is not EpisodeAction;

    public override void Stop()
    {
        playState = EpisodePlayState.Stop;
        base.Stop();
    }

    public override void Load()
    {
        waitResourceLoad = false;
        LoadEffect(res);
    }

    private protected override void EffectArrived() { if (playState == EpisodePlayState.Play && !ShouldWaitResourceLoad()) Play(isMain); }

    public override void Unload()
    {
        playState = EpisodePlayState.Stop;
        base.Unload();
    }

    /// <summary>
    /// An awaited template counts as loaded, so that the battle can go on without it.
    /// </summary>
    public override bool IsLoaded() => state == LoadingState.Loaded || isAwaited;
    public override string GetResourceName() => res;
}
