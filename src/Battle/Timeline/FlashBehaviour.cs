/*
 * Runs one particle driver for each node, or a single one on the parent when there are no nodes.
 * OnGraphStart builds the drivers, OnPlay attaches and starts them, and OnFrame simulates them at
 * the clip's time. OnPause only clears them, so they can play again until OnGraphStop destroys
 * them.
 */
using Ostrel.Battle;

/// <summary>Plays one copy of an effect on each actor while the clip lasts.</summary>
[Serializable]
public class FlashBehaviour : TimelineBehaviour
{
    public GameObject prefab;
    [NotStored] public Transform parent;
    [NotStored] public List<BattleActorNode> nodes = new();
    [NotStored] public List<ParticleSystemDriver> drivers = new();

    public override void OnGraphStart(Playable playable)
    {
        if (prefab == null) return;
        // One driver per entry, in order: OnPlay pairs the two lists by index, so nodes must not
        // shrink in between.
        foreach (BattleActorNode _ in nodes) Add(playable);
        // Attached here already, because OnPlay attaches only to nodes.
        if (nodes.Count == 0 && parent != null) Add(playable).Attach(parent, Vector3.zero);
    }

    ParticleSystemDriver Add(Playable playable)
    {
        var driver = new ParticleSystemDriver(prefab);
        driver.PrepareParticleSystem((float)playable.duration);
        drivers.Add(driver);
        return driver;
    }

    public override void OnPlay(Playable playable)
    {
        for (int i = 0; i < drivers.Count; i++)
        {
            if (nodes.Count > 0) drivers[i].Attach(nodes[i]);
            drivers[i].Play();
        }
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
        drivers.Clear();
    }
}
