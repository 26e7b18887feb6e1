namespace RunAndShootEnter;

/// <summary>Particles that go on while time is slowed or stands.</summary>
public class RealParticleSystem : Component
{
    /// <summary>Its own unless set.</summary>
    public ParticleSystem mParticle;

    public override void Start()
    {
        if (mParticle == null) mParticle = GetComponent<ParticleSystem>();
    }

    public override void Update()
    {
        if (mParticle != null) mParticle.Simulate(Clock.unscaledDeltaTime, withChildren: true, restart: false);
    }
}
