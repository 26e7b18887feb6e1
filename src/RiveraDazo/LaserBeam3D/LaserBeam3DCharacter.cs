using vusk.MiniGameBase;

namespace LaserBeam3D;

/// <summary>What villains and hostages have in common: large things that fall on them flatten them.</summary>
public abstract class LaserBeam3DCharacter : Component
{
    /// <summary>On this tag everything kills at once.</summary>
    const string Deadly = "tag3";

    static readonly int[] harmful = [Layers.Number("L13"), Layers.Number("L14")];

    /// <summary>Shown where it was hit.</summary>
    public ParticleSystem m_ParticleSystem;

    /// <summary>0 alive, 1 dead, 2 happy.</summary>
    public GameObject[] m_Faces = [];
    public SkinnedMeshRenderer[] m_SkinnedMeshRenderers = [];

    /// <summary>The one of the living, and the flat one of the dead.</summary>
    [NotStored] public PolygonCollider2D m_PolygonCollider2D;
    [NotStored] public BoxCollider2D m_BoxCollider2D;
    [NotStored] public Body2D m_Rigidbody2D;
    [NotStored] public Animator m_Animator;
    [NotStored] public SoundSource m_AudioSource;
    [NotStored] public bool isDead;

    protected static LaserBeam3DGameManager manager => LaserBeam3DGameManager.Ins;
    protected static LaserBeam3DAudioManager sounds => LaserBeam3DAudioManager.Ins;

    public override void Start()
    {
        m_PolygonCollider2D = GetComponent<PolygonCollider2D>();
        m_BoxCollider2D = GetComponent<BoxCollider2D>();
        m_Rigidbody2D = GetComponent<Body2D>();
        m_Animator = GetComponent<Animator>();
        m_AudioSource = GetComponent<SoundSource>();
        m_AudioSource.volume = LaserBeam3DEnter.SEVolume;
        m_BoxCollider2D.enabled = false;
    }

    /// <param name="height">Of the hit above the feet.</param>
    /// <param name="size">Diagonal of what hits.</param>
    protected abstract bool IsFatal(float height, float size);
    protected abstract void Hit(Vector3 point);

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        GameObject other = collision.collider.gameObject;
        if (isDead || !harmful.Contains(other.layer) || collision.contacts.Length == 0) return;
        Vector3 point = collision.contacts[0].point;
        float size = other.GetComponentInChildren<MeshRenderer>().Exists(out MeshRenderer drawn) ? drawn.bounds.size.magnitude : 0;
        if (other.tag == Deadly || IsFatal(transform.InverseTransformPoint(point).y, size)) Hit(point);
    }

    /// <summary>Flat, grey, and with another face.</summary>
    protected void Flatten(Vector3 hitPoint)
    {
        isDead = true;
        if (!m_BoxCollider2D.enabled) (m_BoxCollider2D.enabled, m_PolygonCollider2D.enabled) = (true, false);
        m_ParticleSystem.transform.position = hitPoint;
        m_ParticleSystem.Play();
        MiniVibration.PlayPreset(MiniVibration.PresetType.Selection);
        m_Animator.SetTrigger("Dead");
        ShowFace(1);
        foreach (SkinnedMeshRenderer skin in m_SkinnedMeshRenderers) skin.sharedMaterial = manager.m_GrayMaterial;
    }

    protected void ShowFace(int face)
    {
        m_Faces[0].SetActive(false);
        m_Faces[face].SetActive(true);
    }
}
