namespace RiveraDazo.Kits.Teleport;

/// <summary>Bursts at whatever it touches.</summary>
public abstract class ExplodingWeapon : BreakableWeapon
{
    /// <summary>How far it reaches, and how fast it flies, in metres a second.</summary>
    const float explodeRange = 1.2f, speed = 6;
    public ParticleSystem Explodeparticle;

    protected void Launch(Vector3 dir) => Fly(dir * speed);

    public override void OnCollidePlayer(Collision other)
    {
        base.OnCollidePlayer(other);
        DestroyWeapon();
    }

    public override void Explode()
    {
        Effects.Leave(Explodeparticle, transform);
        Effects.Blast(transform.position, explodeRange);
        if (GameManager.Instance.IsInView(transform.position)) AudioManager.Instance.PlaySound("05bang", false);
    }
}
