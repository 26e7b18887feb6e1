namespace ParticleAttractor;

/// <summary>Draws the particles of its effect to a target.</summary>
[ScriptSlots]
public class particleAttractorLinear : Component
{
    public Transform target;

    /// <summary>The share of the way that is left which a particle covers in a second.</summary>
    public float speed;

    ParticleSystem ps;
    Particle[] m_Particles;
    int numParticlesAlive;

    public override void Start()
    {
        ps = GetComponent<ParticleSystem>();
        m_Particles = new Particle[ps.maxParticles];
    }

    public override void Update()
    {
        if (target == null) return;
        numParticlesAlive = ps.GetParticles(m_Particles);
        for (int i = 0; i < numParticlesAlive; i++)
        {
            ref Vector3 position = ref m_Particles[i].position;
            position += (target.position - position) * (speed * Clock.deltaTime);
        }
        ps.SetParticles(m_Particles, numParticlesAlive);
    }
}
