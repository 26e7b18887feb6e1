/*
 * The fort reuses one ball for its shots, so a hit only hides it; the fort's Land then finds it
 * inactive and skips its own effect.
 */
namespace LaserBeam3D;

public class LaserBeam3DCannonBall : Component
{
    /// <summary>What stops it.</summary>
    public LayerMask m_LayerMask;

    [NotStored] public ParticleSystem m_ParticleSystem;

    /// <summary>Gives it what is shown where it ends.</summary>
    public void GetParticleSystem(ParticleSystem effect) => m_ParticleSystem = effect;

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (!m_LayerMask.Holds(collision.collider)) return;
        if (m_ParticleSystem != null)
        {
            // This is the nearest point of the bounding box, which can lie off a slanted outline.
            m_ParticleSystem.transform.position = collision.collider.bounds.ClosestPoint(transform.position);
            m_ParticleSystem.Play();
        }
        gameObject.SetActive(false);
    }
}
