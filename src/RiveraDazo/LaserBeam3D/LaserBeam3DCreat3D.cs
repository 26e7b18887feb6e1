namespace LaserBeam3D;

/// <summary>
/// A stone that can be cut: draws a wall along the outline of its collider, whatever that has become, and counts the stone out
/// once little is left of it or it lies where it can do nothing more.
/// </summary>
public class LaserBeam3DCreat3D : Component
{
    /// <summary>Diagonal of what counts as melted, in metres.</summary>
    const float Melted = 0.52f;

    const float RightEdge = 0.99f, Low = 0.2f, Lost = -1, Still = 9.9999994e-11f;

    /// <summary>Destroyed when the stone starts.</summary>
    public List<GameObject> ga = new();

    /// <summary>Never counted out.</summary>
    public bool IsNonCheck;

    /// <summary>Shows the front, which the wall has not.</summary>
    public StoneFace face;

    /// <summary>The frame in which the outline is read.</summary>
    [NotStored] public Transform colliders;
    [NotStored] public Transform parent;
    [NotStored] public MeshRenderer m_MeshRenderer;
    [NotStored] public PolygonCollider2D m_PolygonCollider2D;
    [NotStored] public Body2D m_Rigidbody2D;
    [NotStored] public Camera m_camera;
    [NotStored] public Mesh mesh;
    [NotStored] public GameObject theObj;
    [NotStored] public bool IsSub;

    readonly List<Vector3> corners = new();
    readonly List<int> triangles = new();
    Vector3[] shown = [];

    static LaserBeam3DGameManager manager => LaserBeam3DGameManager.Ins;

    public override void Start()
    {
        theObj = gameObject;
        GetComponent<MeshRenderer>().sharedMesh = mesh = new Mesh();
        parent = transform.parent;
        m_Rigidbody2D = parent.GetComponent<Body2D>();
        m_camera = manager.m_Camera;
        foreach (GameObject start in ga) Destroy(start);
        ga.Clear();
        m_PolygonCollider2D = parent.GetComponentInChildren<PolygonCollider2D>();
        if (m_PolygonCollider2D != null) colliders = m_PolygonCollider2D.transform;
        manager.AddMeltObjs(theObj);
        parent.SetParent(manager.transform);
    }

    public override void FixedUpdate()
    {
        Rebuild();
        if (parent == null)
        {
            gameObject.SetActive(false);
            return;
        }
        if (parent.position.y <= Lost) theObj.SetActive(false);
        if (m_MeshRenderer == null)
        {
            m_MeshRenderer = GetComponent<MeshRenderer>();
            return;
        }
        if (IsNonCheck || IsSub) return;
        Bounds box = m_MeshRenderer.bounds;
        float x = m_camera.WorldToViewportPoint(box.center).x;
        bool isAside = x < 0 || x > RightEdge || box.center.y < Low;
        if (box.size.magnitude < Melted || (isAside && m_Rigidbody2D.velocity.sqrMagnitude < Still)) CountOut();
    }

    /// <summary>Nothing can be done with it any more.</summary>
    internal void CountOut()
    {
        if (IsSub || IsNonCheck) return;
        IsSub = true;
        manager.SubMeltObjs(theObj);
    }

    void Rebuild()
    {
        corners.Clear();
        triangles.Clear();
        foreach (PolygonCollider2D outline in parent.GetComponentsInChildren<PolygonCollider2D>())
            for (int i = 0; i < outline.pathCount; i++) AddWall(outline.GetPath(i));
        if (corners.Count < 4)
        {
            parent.gameObject.SetActive(false);
            return;
        }
        if (shown.AsSpan().SequenceEqual(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(corners))) return;
        shown = [.. corners];
        mesh.Clear();
        mesh.vertices = shown;
        mesh.triangles = [.. triangles];
        if (face != null) face.Show(m_PolygonCollider2D);
    }

    /// <summary>A strip one metre deep, to be seen from both sides.</summary>
    void AddWall(Vector2[] path)
    {
        Matrix placing = Matrix.Pose(colliders.localPosition, colliders.localRotation, colliders.localScale);
        int first = corners.Count;
        foreach (Vector2 point in path)
        {
            Vector3 at = placing.MultiplyPoint3x4(point);
            corners.Add(new Vector3(at.x, at.y, 0));
            corners.Add(new Vector3(at.x, at.y, 1));
        }
        int count = corners.Count;
        int Next(int index) => index < count ? index : first + index % count;
        for (int j = first; j < count; j++)
        {
            int a = Next(j + 1), b = Next(j + 2), c = Next(j + 3);
            triangles.AddRange([j, a, b, a, c, b, b, a, j, b, c, a]);
        }
    }

    public override void OnDisable() => Log.Info(IsSub + " " + IsNonCheck + " " + manager);
}
