namespace YebEscapeAscension;

/// <summary>The little rotor above the handle. No saw stops it, but sparks fly where it scrapes along one.</summary>
public class Rotor : Component
{
    const float Reach = 0.5f;

    public ParticleSystem sparks;
    public SoundSource scrape;
    bool scrapes;

    public override void FixedUpdate()
    {
        bool before = scrapes;
        scrapes = false;
        if (WorldManager.Instance.CurGameState != GameDefine.EGameState.Running) return;
        foreach (Collider thing in Physics.Overlap(Probe.Sphere(transform.position, Reach)))
        {
            if (thing.GetComponentInParent<DamageObstacle>() == null) continue;
            scrapes = true;
            sparks.transform.position = thing.ClosestPoint(transform.position);
            sparks.Emit(2);
        }
        if (scrapes && !before) scrape.Play();
    }
}
