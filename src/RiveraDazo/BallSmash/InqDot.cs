/*
 * Fades a blot to nothing over a random 15 to 25 seconds of game time, its alpha falling evenly:
 * 0.5 at half its life.
 */
namespace BallSmash;

/// <summary>A blot of ink that fades.</summary>
public class InqDot : Component
{
    [NotStored] public float m_lifeTime = 3, m_time;
    public MeshRenderer mr;
    public Decal m_decal;
    [NotStored] public Color m_color;

    public override void Awake()
    {
        m_lifeTime = Chance.Range(15f, 25f);
        // The extra 0.1 seconds let Update reach alpha 0 first.
        Destroy(gameObject, m_lifeTime + 0.1f);
    }

    public void Build(Color c)
    {
        m_color = c;
        mr.material.SetColor("_Color", c);
        m_decal.Build();
    }

    public override void Update()
    {
        m_time += Clock.deltaTime;
        mr.material.SetColor("_Color", new Color(m_color.r, m_color.g, m_color.b, 1 - Maths.Clamp01(m_time / m_lifeTime)));
    }
}
