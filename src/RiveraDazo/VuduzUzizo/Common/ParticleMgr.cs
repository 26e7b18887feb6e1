/*
 * Fetches effects from the pool and remembers those in use by name, so that Stop can reach them
 * all. Both forms of Play come down to the first, which files the effect and gives it an
 * AutoRecover; its Callback leads to Remove, which takes the effect off the list. Init must run
 * first to load the camera, and OnDestroy ends everything.
 */
namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>Plays effects by name, before a camera of their own. Each goes back to the pool when it has ended.</summary>
public class ParticleMgr : BaseManager<ParticleMgr>
{
    /// <summary>
    /// Needs its closing slash, since names are appended directly.
    /// </summary>
    public static string Directory = "Particle/";

    Dictionary<string, List<ParticleSystem>> particles = new();
    /// <summary>
    /// Null until the template asked for in Init has arrived.
    /// </summary>
    Camera _particleCamera;
    GameObject cameraOwner;
    ParticleSystem particle;

    public Camera particleCamera => _particleCamera;

    public void Init()
    {
        particles = new();
        ResMgr.Instance.LoadAsync<GameObject>(Directory + "ParticleCamera", template =>
        {
            cameraOwner = Copy(template);
            _particleCamera = cameraOwner.GetComponent<Camera>();
            Persist(cameraOwner);
        });
    }

    public void Play(string name, Action<ParticleSystem> callBack) => Pool.Instance.Get(Directory, name, true, null, effect =>
    {
        particle = effect.GetComponent<ParticleSystem>();
        // An effect that comes back from the pool already has the component; adding it only once
        // keeps Remove from being registered twice.
        if (effect.GetComponent<AutoRecover>() == null) effect.AddComponent<AutoRecover>().Callback += Remove;
        // Remove finds the list by the object's name, so it must be exactly the name asked for.
        effect.name = name;
        if (!particles.TryGetValue(name, out List<ParticleSystem> all)) particles.Add(name, all = new());
        all.Add(particle);
        callBack?.Invoke(particle);
    });

    public void Play(string name, Vector3 pos, Action<ParticleSystem> callBack) => Play(name, effect =>
    {
        // The place is set before the effect starts, so that no particle is sent out at the old
        // one.
        effect.transform.position = pos;
        effect.Play();
        callBack?.Invoke(effect);
    });

    /// <summary>
    /// The upper end is excluded, so 0, 1 and 2 are equally likely.
    /// </summary>
    public void PlayRandomCaiDai() => Play(Chance.Range(0, 3) switch { 0 => "PS_PenCaidai1", 1 => "PS_PenCaidai2", _ => ParticleDefine.CaiDai }, null);

    /// <summary>No effect of this name sends out more; what flies comes to its end.</summary>
    public void Stop(string name)
    {
        if (name is null || !particles.TryGetValue(name, out List<ParticleSystem> all)) return;
        // Walks through a copy, because an effect that ends may take itself off the list through
        // Remove.
        foreach (ParticleSystem one in all.ToArray())
            if (one != null) one.Stop();
    }

    public void Remove(ParticleSystem ps)
    {
        // Effects may still report after OnDestroy has set particles to null.
        if (particles is not null && particles.TryGetValue(ps.gameObject.name, out List<ParticleSystem> all)) all.Remove(ps);
    }

    public void OnDestroy()
    {
        foreach ((string name, List<ParticleSystem> all) in particles)
        {
            Stop(name);
            // Those that rest in the pool go with it.
            foreach (ParticleSystem one in all.ToArray())
                if (one != null) DestroyNow(one.gameObject);
        }
        particles = null;
        if (cameraOwner != null) DestroyNow(cameraOwner);
        Instance = null;
    }
}
