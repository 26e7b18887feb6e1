namespace RiveraDazo.Kits.Tweening;

/// <summary>Switches the parts of an effect together, and at set times.</summary>
public class FXUtils : Component
{
    public List<GameObject> sceneObjects = new();
    public List<ParticleSystem> particleSystems = new();
    [Stored] bool isPlaying = true;

    /// <summary>After so many seconds it stops, and after so many more it is gone.</summary>
    public bool enableAutoDestroy;
    public float autoDestroyTime, autoDestroyDelay;

    /// <summary>After so many seconds it starts.</summary>
    public bool enableAutoEnable;
    public float autoEnableTime;

    float autoDestroyTimer, autoEnableTimer;

    /// <summary>Off, the living particles go on.</summary>
    public bool IsPlaying
    {
        get => isPlaying;
        set
        {
            if (value == isPlaying) return;
            isPlaying = value;
            foreach (GameObject part in sceneObjects ?? []) part.SetActive(value);
            foreach (ParticleSystem system in particleSystems ?? []) system.emits = value;
        }
    }

    public override void Update()
    {
        if (IsDue(ref enableAutoDestroy, ref autoDestroyTimer, autoDestroyTime)) Destroy();
        if (IsDue(ref enableAutoEnable, ref autoEnableTimer, autoEnableTime)) IsPlaying = true;
    }

    static bool IsDue(ref bool enabled, ref float timer, float time)
    {
        if (!enabled || time <= 0) return false;
        timer += Clock.deltaTime;
        if (timer < time) return false;
        enabled = false;
        return true;
    }

    public void Destroy()
    {
        IsPlaying = false;
        Objects.Destroy(gameObject, autoDestroyDelay);
    }

    public void PlayOnce()
    {
        foreach (ParticleSystem system in particleSystems ?? []) system.Play();
    }
}
