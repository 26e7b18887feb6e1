namespace LaserBeam3D;

/// <summary>Fires at what is under the finger, and lays pieces of a cut along the finger's way.</summary>
public class LaserBeam3DPlayer : Component
{
    /// <summary>Metres between two pieces, and how far the beam reaches.</summary>
    const float Spacing = 0.01f, Reach = 999;

    public GameObject m_FireParticle;
    public Animator m_PlayerAnimator;
    public Camera m_camera;

    /// <summary>Of the hands, one for each of the surroundings.</summary>
    public Material[] m_Materials = [];
    public Renderer m_Hand01, m_Hand02;

    [NotStored] public Transform m_TheTrs;

    /// <summary>Where the beam hit in the last physics step; zero before the first hit.</summary>
    [NotStored] public Vector3 m_StartPos;

    /// <summary>The stroke has hit something. A press may fall between two physics steps, so a stroke begins with its first hit.</summary>
    bool isCutting;

    static LaserBeam3DGameManager manager => LaserBeam3DGameManager.Ins;

    public override void Start()
    {
        m_TheTrs = transform;
        m_FireParticle.SetActive(false);
        m_Hand01.sharedMaterial = m_Hand02.sharedMaterial = m_Materials[LaserBeam3DEnter.Instance.range];
    }

    public override void FixedUpdate()
    {
        if (manager.m_IsGameEnd)
        {
            m_FireParticle.SetActive(false);
            m_PlayerAnimator.SetBool("isFire", false);
            return;
        }
        bool over = manager.IsClickObj(Input.mousePosition, manager.GameUIBKImg);
        if (over && Input.GetMouseButton(0))
        {
            if (Physics.Raycast(m_camera.ScreenPointToRay(Input.mousePosition), out RayHit hit, Reach)) Burn(hit.point);
            m_FireParticle.SetActive(true);
            m_PlayerAnimator.SetBool("isFire", true);
            return;
        }
        LaserBeam3DAudioManager.Ins.StopRaySE(manager.m_AudioSource);
        m_FireParticle.SetActive(false);
        // Under a button the stroke only rests.
        if (!Input.GetMouseButton(0)) isCutting = false;
        if (over) m_PlayerAnimator.SetBool("isFire", false);
    }

    void Burn(Vector3 point)
    {
        if (!isCutting || Input.GetMouseButtonDown(0)) m_StartPos = point;
        isCutting = true;
        LaserBeam3DAudioManager.Ins.PlayRaySE(manager.m_AudioSource);
        manager.EventTrigger("HideHelpObj");
        manager.EventTrigger("RBFreezeNone");
        m_TheTrs.rotation = Rotation.LookRotation(point - m_TheTrs.position);
        int n = (int)(Vector3.Distance(m_StartPos, point) / Spacing);
        for (int i = 0; i < n && m_StartPos != Vector3.zero; i++)
            LaserBeam3DPoolManager.Ins.GetObj().transform.position = Vector3.Lerp(m_StartPos, point, (float)i / n);
        m_StartPos = point;
    }
}
