namespace LaserBeam3D;

/// <summary>Fires a ball along its path, again and again. Who stands behind a stone is safe as long as there is one.</summary>
public class LaserBeam3DFort : Component
{
    const float Pause = 2.5f;

    public GameObject m_CannonBall;
    public Transform[] m_Transforms = [];

    /// <summary>At the muzzle, and where the ball ends.</summary>
    public ParticleSystem m_FortParticle, m_BallParticle;

    /// <summary>Seconds of a flight.</summary>
    public float m_ExplodeTime = 1;

    /// <summary>Since the last shot.</summary>
    [NotStored] public float m_Time;

    /// <summary>The ball in flight.</summary>
    [NotStored] public GameObject CloneBall;

    public override void Start() => LaserBeam3DGameManager.Ins.IsMeltFail = true;

    public override void Update()
    {
        m_Time += Clock.deltaTime;
        if (m_Time < Pause) return;
        m_Time = 0;
        Fire();
    }

    void Fire()
    {
        if (CloneBall == null)
        {
            CloneBall = Copy(m_CannonBall, transform);
            CloneBall.GetComponent<LaserBeam3DCannonBall>().GetParticleSystem(m_BallParticle);
        }
        CloneBall.SetActive(true);
        CloneBall.transform.position = m_CannonBall.transform.position;
        m_FortParticle.Play();
        CloneBall.transform.TweenPath(Array.ConvertAll(m_Transforms, point => point.position), m_ExplodeTime, smooth: false).OnEnd(Land);
    }

    void Land()
    {
        if (!CloneBall.activeSelf) return;
        CloneBall.SetActive(false);
        m_BallParticle.transform.position = m_Transforms[^1].position;
        m_BallParticle.Play();
    }
}
