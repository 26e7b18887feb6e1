/// <summary>
/// Spawns one effect under each given transform and runs them by the clip's time. The drivers are
/// made when the graph starts and last until it stops; a pause just clears them, so the clip can
/// play again with the same ones.
/// </summary>
public class ParticleSpawnBehaviour : TimelineBehaviour
{
    public GameObject prefab;

    /// <summary>From the actor's place.</summary>
    public Vector3 offset;
    [NotStored] public Transform parent;

    /// <summary>Win over <see cref="parent"/> when there are any.</summary>
    [NotStored] public List<Transform> parents;
    [NotStored] public List<ParticleSystemDriver> drivers = new();

    public override void OnGraphStart(Playable playable)
    {
        // A list with entries rules out parent, even if those entries are all null and nothing is
        // spawned.
        if (parents is { Count: > 0 }) foreach (Transform one in parents) Spawn(one, playable);
        else if (parent != null) Spawn(parent, playable);
    }

    void Spawn(Transform under, Playable playable)
    {
        if (under == null) return;
        var driver = new ParticleSystemDriver(prefab);
        driver.Attach(under, offset);
        driver.PrepareParticleSystem((float)playable.duration);
        drivers.Add(driver);
    }

    public override void OnPlay(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Play();
    }

    public override void OnFrame(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Simulate((float)playable.time, (float)playable.duration);
    }

    public override void OnPause(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Clear();
    }

    public override void OnGraphStop(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Destroy();
        // Emptied so that another OnGraphStart begins anew and no destroyed driver is played
        // again.
        drivers.Clear();
    }
}
