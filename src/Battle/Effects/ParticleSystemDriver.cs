using Ostrel.Base;
using Ostrel.Battle;

/// <summary>One pooled effect that a timeline's clip places and plays.</summary>
public class ParticleSystemDriver
{
    /// <summary>Seconds that are shown in even steps after a jump, so that what is seen looks as if it had been played.</summary>
    const float EvenEnd = 2 / 3f;

    /// <summary>Drives the effect when it has one.</summary>
    public TimelineDirector playable;

    /// <summary>Drives the effect when there is no <see cref="playable"/>.</summary>
    public ParticleSystem particleSystem;
    public GameObject instance;
    public AnimatorHub animatorHub;
    public SkillEffectConfig config_new;

    /// <summary>Wins over <see cref="config_new"/>.</summary>
    public ParticleConfig config;

    /// <param name="prefab">Without one the driver does nothing.</param>
    public ParticleSystemDriver(GameObject prefab)
    {
        if (prefab == null) return;
        instance = GameObjectPool.GetPrefabPoolGameObject(prefab, PoolType.ParticleSystemDriver, null, false);
        if (instance == null) return;
        TakeLayers(prefab.transform, instance.transform); // It may have served the interface before.
        playable = instance.GetComponent<TimelineDirector>();
        config_new = instance.GetComponent<SkillEffectConfig>();
        config = instance.GetComponent<ParticleConfig>();
        if (playable != null)
        {
            playable.Stop();
            ResetConfig();
            if (playable.timeline == null) Log.Error("Timeline is missing！Effect name :" + instance.name);
        }
        else
        {
            Log.Warning("'" + instance.name + "' has no timeline director; its particle system plays alone");
            particleSystem = instance.GetComponent<ParticleSystem>();
            if (particleSystem != null)
            {
                particleSystem.Stop();
                ResetConfig();
            }
        }
        animatorHub = instance.GetComponent<AnimatorHub>();
        if (animatorHub != null) animatorHub.SetSpeed(0);
    }

    static void TakeLayers(Transform from, Transform to)
    {
        to.gameObject.layer = from.gameObject.layer;
        for (int i = 0; i < from.childCount && i < to.childCount; i++) TakeLayers(from.GetChild(i), to.GetChild(i));
    }

    void ResetConfig()
    {
        if (config != null) config.Reset();
        else if (config_new != null) config_new.Reset();
    }

    /// <summary>Lets a bare particle system last as long as its clip. It is never made shorter again, in the pool neither.</summary>
    public void PrepareParticleSystem(float duration) { if (playable == null && particleSystem != null && duration > particleSystem.duration) particleSystem.duration = duration; }

    public void Attach(Transform transform, Vector3 offset)
    {
        if (transform == null || instance == null) return;
        if (playable != null)
        {
            Put(playable.transform, transform, offset);
            playable.Stop();
        }
        else if (particleSystem != null)
        {
            Put(particleSystem.transform, transform, offset);
            particleSystem.Stop();
        }
        else return;
        SetLayer(instance.transform, transform.gameObject.layer);
    }

    static void Put(Transform effect, Transform under, Vector3 offset)
    {
        effect.SetParent(under, false);
        effect.localPosition = offset;
        effect.localScale = Vector3.one;
    }

    static void SetLayer(Transform top, int layer)
    {
        foreach (Transform one in top.GetComponentsInChildren<Transform>(true)) one.gameObject.layer = layer;
    }

    /// <param name="index">Which of the targets <paramref name="dest"/> is; the first one's effect shows all parts.</param>
    public void Attach(BattleActorNode source, BattleActorNode dest, int index)
    {
        if (config != null)
        {
            config.Initialize(index == 0, null);
            config.Tweak(source, dest);
        }
        else if (config_new != null)
        {
            config_new.Initialize(index, source);
            config_new.Tweak(source, dest);
        }
    }

    public void Attach(BattleActorNode node)
    {
        if (instance == null || node == null) return;
        Put(instance.transform, node.transform, Vector3.zero);
        instance.transform.localRotation = Rotation.identity;
        ParticleUtility.ReplaceMeshForNode(instance, node);
    }

    public void Play()
    {
        if (playable != null) playable.Play();
        else if (particleSystem != null) particleSystem.Play();
        if (animatorHub != null) animatorHub.SetSpeed(1);
    }

    /// <summary>Shows a bare particle system as it is at a time, for tools that stand still. In a running game it plays by itself.</summary>
    public void Simulate(float time, float duration)
    {
        if (playable != null || particleSystem == null || Application.isPlaying) return;
        if (!particleSystem.isPlaying) PrepareParticleSystem(duration);
        Step(time);
    }

    internal void Step(float time)
    {
        const float jump = 0.2f, frame = 1 / 240f;
        float ahead = time - particleSystem.time, evenStep = MathF.Max(0.1f, 2 * Clock.fixedDeltaTime);
        if (ahead is < 0 or > jump) ResetSimulation(time);
        else if (ahead > frame) particleSystem.Simulate(ahead, true, restart: false, fixedSteps: ahead > evenStep);
    }

    public void ResetSimulation(float time)
    {
        if (playable != null || particleSystem == null) return;
        if (time < EvenEnd)
        {
            particleSystem.Simulate(time);
            return;
        }
        particleSystem.Simulate(time - EvenEnd, true, restart: true, fixedSteps: false);
        particleSystem.Simulate(EvenEnd, true, restart: false);
    }

    /// <summary>Gives the effect back.</summary>
    public virtual void Destroy()
    {
        if (instance == null) return;
        if (config_new != null && config_new.needDestroy) DestroyNow(instance);
        else GameObjectPool.ReleasePrefabPoolGameObject(PoolType.ParticleSystemDriver, instance);
        instance = null;
    }

    public virtual void Clear()
    {
        if (playable != null) playable.Stop();
        else if (particleSystem != null) particleSystem.Clear();
    }

    public double GetMaxTime() => playable == null ? 0 : playable.duration;
    public double GetCurrentTime() => playable == null ? 0 : playable.time;
}
