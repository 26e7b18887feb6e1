using System.Collections;
using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>Shows an effect from the pools once; it goes back as soon as it has run.</summary>
[ScriptSlots]
public abstract class EpisodeParticle : Episode
{
    public GameObject prefab;

    /// <summary>What shows now.</summary>
    public ParticleSystem particle;
    public LoadingState state;

    /// <summary>The game's time at which it started.</summary>
    public float playedTime;

    /// <summary>Seconds; 0 until it is known.</summary>
    public float duration;
    RunningTask cleanUp;
    int requests;

    private protected virtual PoolType pool => PoolType.BuffFx;

    private protected void LoadEffect(string path)
    {
        if (state != LoadingState.Unloaded) return;
        if (string.IsNullOrEmpty(path))
        {
            Log.Error("An effect of the battle has no path");
            state = LoadingState.Loaded;
            return;
        }
        state = LoadingState.Loading;
        loadStartTime = Clock.realtimeSinceStartup;
        int request = ++requests;
        if (GameObjectPool.GetAssetPrefab(path) is GameObject cached && cached != null) Take(cached);
        else AssetLoader.LoadAssetAsync(path, null, asset =>
        {
            // Whoever asks next finds it without loading, also when this one does not need it any more.
            if (asset is GameObject template && template != null) GameObjectPool.AddAssetPrefab(path, template);
            else
            {
                Log.Error("The battle plays without '" + path + "': it is no template");
                AssetLoader.UnloadAssetBundle(path, false);
            }
            if (request == requests) Take(asset as GameObject);
        });
    }

    void Take(GameObject template)
    {
        (prefab, state, loadStartTime) = (template, LoadingState.Loaded, 0);
        EffectArrived();
    }

    private protected virtual void EffectArrived() { }

    public override void Unload()
    {
        requests++;
        (prefab, state, loadStartTime) = (null, LoadingState.Unloaded, 0);
    }

    public override bool IsLoaded() => state == LoadingState.Loaded;
    public override void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);

    /// <summary>Keeps an eye on an effect that has just started.</summary>
    private protected void Watch(ParticleSystem started)
    {
        (particle, playedTime, duration) = (started, Clock.time, started.duration);
        cleanUp = player.hub.StartTask(CheckDestroy());
    }

    private protected bool isRunning => particle != null && particle.isPlaying && IsWithin(duration, playedTime);

    /// <summary>Gives the effect back when it has run.</summary>
    public IEnumerator CheckDestroy()
    {
        while (isRunning) yield return null;
        GiveBack();
        cleanUp = null;
    }

    private protected void GiveBack()
    {
        if (particle == null) return;
        particle.Clear();
        GameObjectPool.ReleasePrefabPoolGameObject(pool, particle.gameObject);
        particle = null;
    }

    public override void Stop() { if (particle != null) particle.Stop(); }

    public override void Clear()
    {
        cleanUp?.Stop();
        cleanUp = null;
        GiveBack();
        Unload();
        duration = 0;
        base.Clear();
    }
}
