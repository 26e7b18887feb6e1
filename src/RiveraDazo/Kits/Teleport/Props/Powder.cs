/*
 * Blows up when the weapon's touch calls TakeEffect, kills the enemies in range and then switches
 * itself off, which makes later calls to Explode return at once.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>A keg: the hero's weapon sets it off, and it takes all enemies around with it.</summary>
public class Powder : PropBase
{
    public ParticleSystem explodeparticle;
    public float explodeRange = 4;

    public override void TakeEffect() => Explode();

    public void Explode()
    {
        if (!gameObject.activeSelf) return;
        AudioManager.Instance.PlaySound("05bang", false);
        Effects.Leave(explodeparticle, transform);
        Vector3 here = transform.position;
        // An enemy with several colliders in the sphere is found once for each, so Distinct keeps
        // it from being killed twice.
        foreach (EnemyBase enemy in Physics.Overlap(Probe.Sphere(here, explodeRange), 1 << Layer.Enemy).Select(part => part.GetComponentInParent<EnemyBase>()).Where(e => e != null).Distinct().ToArray())
        {
            Vector3 away = (enemy.transform.position - here).normalized;
            enemy.EnemyDead(away, away, 15);
        }
        gameObject.SetActive(false);
    }
}
