/*
 * Steps the particles by hand with unscaled time and no restart, so that they keep moving at a
 * time scale of 0.
 */
namespace BallSmash;

/// <summary>Particles that move on while time stands.</summary>
public class RealParticleSystem : Component
{
    public ParticleSystem mParticle;

    public override void Awake()
    {
        if (mParticle == null) mParticle = GetComponent<ParticleSystem>();
    }

    public override void Update() => mParticle.Simulate(Clock.unscaledDeltaTime, withChildren: true, restart: false);
}
