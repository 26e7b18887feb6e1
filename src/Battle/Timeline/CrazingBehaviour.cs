/*
 * Runs a masked particle effect through a driver that lives from graph start to graph stop.
 * OnGraphStart builds and prepares it, OnPlay attaches it to the source and starts it, OnFrame
 * simulates it at the clip's time, and OnGraphStop destroys it. Without a source, a prefab or the
 * setting, no driver is added.
 */
using Ostrel.Base;
using Ostrel.Battle;

/// <summary>Plays a masked effect on the caster, where the game has such effects switched on. It stays until the skill stops.</summary>
[Serializable]
public class CrazingBehaviour : TimelineBehaviour
{
    public GameObject prefab;
    [NotStored] public BattleActorNode source;
    [NotStored] public List<ParticleSystemDriver> drivers = new();

    bool isOn => source != null && Config.EnableCrazingBehaviour;

    public override void OnGraphStart(Playable playable)
    {
        if (!isOn || prefab == null) return;
        var driver = new ParticleSystemStencilDriver(prefab);
        driver.PrepareParticleSystem((float)playable.duration);
        driver.InitStencilData();
        drivers.Add(driver);
    }

    public override void OnPlay(Playable playable)
    {
        // Asks isOn again, since the source or the setting may have changed after the graph
        // started.
        for (int i = 0; i < drivers.Count && isOn; i++)
        {
            drivers[i].Attach(source, source, i);
            drivers[i].Play();
        }
    }

    public override void OnFrame(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Simulate((float)playable.time, (float)playable.duration);
    }

    public override void OnGraphStop(Playable playable)
    {
        foreach (ParticleSystemDriver driver in drivers) driver.Destroy();
        drivers.Clear();
    }
}
