using System.Collections;
using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>An effect over an actor that wins again and again. Nobody waits for it.</summary>
[ScriptSlots]
public class EpisodeWinningStreak : EpisodeParticle
{
    /// <summary>Canvas units above the actor.</summary>
    const float Above = 80;

    public string assetPath;
    public uint caster;
    public uint targetId;

    /// <summary>Seconds.</summary>
    public float delayTime;

    /// <summary>Kept for scripts; the effect does not read it.</summary>
    public Vector3 offset;
    public Transform winningStreakRootTrans;
    RunningTask waiting;

    private protected override PoolType pool => PoolType.WinningStreak;

    public override void Play(bool main)
    {
        if (prefab == null || player.GetRole(caster, true) is null || player.hub == null) return;
        waiting?.Stop();
        waiting = player.hub.StartTask(DelayPlay());
    }

    public IEnumerator DelayPlay()
    {
        yield return Wait.Seconds(delayTime);
        if (prefab != null && player.GetRole(caster, true) is { } role && role.node != null) Show(role.node.transform);
        waiting = null;
    }

    void Show(Transform node)
    {
        if (winningStreakRootTrans == null)
        {
            GameObject layer = GameObject.Find("UIRoot/CanvasBelowHUD");
            if (layer != null) winningStreakRootTrans = layer.transform;
        }
        GiveBack();
        GameObject shown = GameObjectPool.GetPrefabPoolGameObject(prefab, pool, winningStreakRootTrans, false);
        if (shown == null) return;
        // The pool keeps the size that it had in the world, and a canvas is scaled.
        (shown.transform.localScale, shown.transform.localRotation) = (prefab.transform.localScale, prefab.transform.localRotation);
        Vector3 anchor = (node.childCount > 0 ? node.GetChild(0) : node).position;
        Camera camera = player.hub.battleCamera;
        if (camera != null && winningStreakRootTrans is Rectangle root && root.ScreenToLocal(camera.WorldToScreenPoint(anchor), camera, out Vector2 at))
            shown.transform.localPosition = new Vector3(at.x, at.y + Above, 0);
        ParticleSystem[] systems = shown.GetComponentsInChildren<ParticleSystem>();
        foreach (ParticleSystem system in systems) system.Play();
        foreach (Renderer renderer in shown.GetComponentsInChildren<Renderer>())
            if (renderer.sortingLayerName == "Hud") renderer.sortingLayerName = "HudLayer1";
        if (shown.TryGetComponent(out ParticleSystem first)) Watch(first);
        else if (systems.Length > 0) Watch(systems[0]);
        else GameObjectPool.ReleasePrefabPoolGameObject(pool, shown);
    }

    /// <summary>One that still waits never shows: it would come after the battle's end, or into a replay.</summary>
    public override void Stop()
    {
        waiting?.Stop();
        waiting = null;
        base.Stop();
    }

    public override void Clear()
    {
        Stop();
        winningStreakRootTrans = null;
        base.Clear();
    }

    public override void Load() => LoadEffect(assetPath);
    public override string GetResourceName() => assetPath;
}
