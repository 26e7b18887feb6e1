namespace AttackHole;

/// <summary>The hole: carries the opening of the ground about, for the eye and for all that lies on it.</summary>
public class BlackHole : Component
{
    public Ring ring;

    /// <summary>Shows the depths.</summary>
    public Transform transhole;
    public ParticleSystem sizeffect;

    /// <summary>How far the opening is spread.</summary>
    [NotStored] public float fscale = 1;

    /// <summary>Of the opening at first.</summary>
    [NotStored] public float detectRadius = 0.5f;

    [NotStored] public MeshRenderer filter;
    [NotStored] public MeshCollider meshCollider;
    [NotStored] public Mesh mesh;

    /// <summary>The corners of the opening among those of the ground, and where they are from the hole.</summary>
    [NotStored] public List<int> nListIndexes = new();
    [NotStored] public List<Vector3> offsets = new();
    [NotStored] public Vector3[] vertices = [];

    /// <summary>Three kinds of depths.</summary>
    public Material[] materials = [];
    [NotStored] public Transform _transform;

    /// <summary>The hole's own copy of its material.</summary>
    public Material shown => transhole.GetComponent<MeshRenderer>().material;

    public override void Awake()
    {
        GameManager.Getinstance.blackHole = this;
        _transform = transform;
        if (ring == null) return;
        (filter, meshCollider) = (ring.GetComponent<MeshRenderer>(), ring.GetComponent<MeshCollider>());
        detectRadius = ring.innerRadius;
        _transform.position = ring.transform.position;
    }

    public override void Start()
    {
        mesh = filter.sharedMesh;
        vertices = mesh.vertices;
        Vector3 here = ring.transform.InverseTransformPoint(_transform.position);
        for (int i = 0; i < vertices.Length; i++)
        {
            if (Vector3.Distance(vertices[i], here) > detectRadius + 0.5f) continue;
            nListIndexes.Add(i);
            offsets.Add(vertices[i] - here);
        }
        sizeffect.Pause();
    }

    /// <summary>Cuts the opening where the hole is now.</summary>
    public void CreateMesh()
    {
        Vector3 here = ring.transform.InverseTransformPoint(_transform.position);
        for (int i = 0; i < nListIndexes.Count; i++) vertices[nListIndexes[i]] = here + offsets[i] * fscale;
        mesh.vertices = vertices;
        filter.sharedMesh = meshCollider.mesh = mesh;
    }

    public override void LateUpdate()
    {
        if (GameManager.Getinstance.playerMove.StartMove) CreateMesh();
    }

    public void ChangeMaterial()
    {
        int level = GameManager.Getinstance.levelNum;
        transhole.GetComponent<MeshRenderer>().sharedMaterial = materials[level <= 2 ? level : level == 3 ? 0 : Chance.Range(0, 3)];
    }
}
