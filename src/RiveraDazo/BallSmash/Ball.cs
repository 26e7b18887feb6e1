/*
 * Switches the ball between whole, burning and broken by showing and hiding its parts; when and
 * why is decided by the callers. The pieces themselves mark the broken state: Kill makes them and
 * Reset removes them. SetColor should come before Kill and RunParticles, as pieces and splashes
 * take the colour set last.
 */
namespace BallSmash;

/// <summary>How the ball looks: its colour, the fire, the splash where it lands, and its pieces.</summary>
public class Ball : Component
{
    public GameObject m_prefBallParts;
    public GameObject m_coreSphere;

    /// <summary>The splash of a landing.</summary>
    public ParticleSystem m_particles;

    public ParticleSystem m_partsFire, m_partsFireStart;
    public TrailRenderer m_trail;

    /// <summary>There while the ball is broken.</summary>
    [NotStored] public GameObject m_ballParts;

    [NotStored] public Color m_color;
    [NotStored] public bool m_fireMode;

    /// <summary>Layers broken during this press.</summary>
    public int KillCounter { get; set; }

    public bool IsKilled => m_ballParts != null;
    public bool IsFireMode => m_fireMode;

    public void Reset()
    {
        if (m_ballParts != null) Destroy(m_ballParts);
        // Cleared by hand, so that IsKilled is false at once and the next Kill makes new pieces.
        m_ballParts = null;
        m_coreSphere.SetActive(true);
        m_trail.gameObject.SetActive(true);
        KillCounter = 0;
        m_fireMode = false;
    }

    public void SetFireMode(bool on)
    {
        m_fireMode = on;
        m_trail.gameObject.SetActive(!on);
        // So it passes through walls.
        GetComponent<Collider>().isTrigger = on;
        if (on)
        {
            SoundsMan.Play("fire_start", 0);
            SoundsMan.Play("fire_loop", 0.2f);
            m_partsFire.Play();
            m_partsFireStart.Play();
        }
        else
        {
            // Only the loop needs stopping; the opening sound ends by itself.
            SoundsMan.Stop("fire_loop");
            m_partsFire.Stop();
            m_partsFireStart.Stop();
        }
    }

    public void SetColor(Color c)
    {
        m_color = c;
        m_coreSphere.GetComponent<MeshRenderer>().material.color = c;
        m_particles.startColor = c;
        m_trail.startColor = new Color(c.r, c.g, c.b, 0.8f);
    }

    public Color GetColor() => m_color;

    public void RunParticles()
    {
        // The copy hangs on the ball's parent, so it stays where the ball landed while the ball
        // moves on, and several splashes can overlap.
        ParticleSystem splash = Copy(m_particles, transform.parent);
        splash.gameObject.SetActive(true);
        splash.transform.position = transform.position + Vector3.down * 0.1f;
        splash.Play();
        // Emission time plus a particle's life, so that the last drops are not cut off.
        Destroy(splash.gameObject, splash.duration + splash.lifetime.y);
    }

    public void Kill()
    {
        RunParticles();
        RunParticles();
        // A repeated call still splashes twice, but must not add a second set of pieces, since
        // Reset destroys only the one it knows.
        if (IsKilled) return;
        m_trail.gameObject.SetActive(false);
        m_coreSphere.SetActive(false);
        m_ballParts = Copy(m_prefBallParts, transform);
        m_ballParts.transform.localPosition = Vector3.zero;
        foreach (Body piece in m_ballParts.GetComponentsInChildren<Body>())
        {
            piece.GetComponent<MeshRenderer>().material.color = m_color;
            // Upwards a little, at random to either side, and always 1 along the negative z axis.
            piece.velocity = Vector3.up * Chance.Range(0.2f, 0.6f) + Vector3.right * Chance.Range(-0.6f, 0.6f) + Vector3.back;
        }
    }
}
