namespace CutPicture;

/// <summary>A piece of the picture. A cut puts its two halves in its place.</summary>
public class SplitObject : Component
{
    /// <summary>Seconds for which the halves slide apart after a cut.</summary>
    const float Push = 0.2f;

    /// <summary>Whether a cut is closed, for pictures that have depth.</summary>
    public bool fill = true;

    /// <summary>The part of the texture that is laid on such a cut.</summary>
    public Rect uvRange = new(0, 0, 1, 1);

    public float area;

    /// <summary>Its share of the whole picture, in percent.</summary>
    public int perCount;

    public bool isMove;
    public float deltTime;
    public Vector3 dir;

    /// <summary>Nothing reads it.</summary>
    public int index;

    public MeshInfo MeshInfo { get; private set; }

    public override void Awake()
    {
        if (TryGetComponent(out MeshRenderer shown) && shown.sharedMesh != null) MeshInfo = new MeshInfo(shown.sharedMesh);
        Log.Info(name + ":" + typeof(MeshInfo).Name);
        area = MeshExtend.GetArea(transform);
    }

    public override void Update()
    {
        if (!isMove) return;
        deltTime += Clock.deltaTime;
        if (deltTime < Push) transform.Translate(dir * Clock.deltaTime);
        else (isMove, deltTime) = (false, 0);
    }

    /// <param name="plane">In the world.</param>
    public void Split(Plane plane)
    {
        Vector3 point = transform.InverseTransformPoint(plane.normal * -plane.distance);
        Vector3 normal = Vector3.Scale(transform.InverseTransformDirection(plane.normal), transform.localScale).normalized;
        var split = new MeshSplit(MeshInfo, point, normal);
        if (fill && split.edges.Count > 2)
        {
            MeshInfo cap = FastFillCutEdges(split.edges, normal);
            AddHalf("_1", split.negative, cap);
            cap.Reverse();
            AddHalf("_2", split.positive, cap);
        }
        else
        {
            Log.Error("另外一边");
            // In this order the halves slide apart; the other way round they would slide into each other.
            AddHalf("_1", split.negative);
            AddHalf("_2", split.positive);
        }
        Destroy(gameObject);
    }

    void AddHalf(string suffix, params MeshInfo[] parts)
    {
        GameObject half = Copy(gameObject);
        half.name = name + suffix;
        half.transform.SetParent(SpiltManager.instance.meshObjParent, false);
        var piece = half.GetComponent<SplitObject>();
        piece.UpdateMesh(parts);
        piece.RefreshArea();
        SpiltManager.instance.splitList.Add(piece);
    }

    public void UpdateMesh(MeshInfo[] parts)
    {
        var mesh = new Mesh();
        mesh.CombineMeshes(Array.ConvertAll(parts, part => (part.GetMesh(), 0, Matrix.identity)));
        mesh.RecalculateBounds();
        GetComponent<MeshRenderer>().sharedMesh = mesh;
        GetComponent<MeshCollider>().mesh = mesh;
        MeshInfo = new MeshInfo(mesh) { center = parts[0].center, size = parts[0].size };
    }

    public void RefreshArea()
    {
        area = MeshExtend.GetArea(transform);
        Log.Info(name + "面积为 " + area);
    }

    /// <summary>Closes a cut: chains its pairs of points into one outline and fills that with a fan.</summary>
    MeshInfo FastFillCutEdges(List<Vector3> edges, Vector3 normal)
    {
        const float Same = 1e-6f;
        if (edges.Count < 3) throw new ArgumentException("edges point less 3!");
        for (int i = 0; i < edges.Count - 3; i++)
        {
            // The pair that goes on from here comes next, and its near end falls away.
            for (int j = i + 2; j + 1 < edges.Count; j += 2)
            {
                (Vector3 first, Vector3 second) = (edges[j], edges[j + 1]);
                bool isForward = (first - edges[i + 1]).sqrMagnitude < Same;
                if (!isForward && (second - edges[i + 1]).sqrMagnitude >= Same) continue;
                (edges[j], edges[j + 1]) = isForward ? (edges[i + 2], edges[i + 3]) : (edges[i + 3], edges[i + 2]);
                edges[i + 3] = isForward ? second : first;
                break;
            }
            edges.RemoveAt(i + 2);
        }
        edges.RemoveAt(edges.Count - 1);

        var cap = new MeshInfo { center = MeshInfo.center, size = MeshInfo.size };
        Vector4 tangent = MeshInfo.CalculateTangent(normal);
        foreach (Vector3 edge in edges) cap.Add(edge, Vector2.zero, normal, tangent);
        for (int k = 1; k + 1 < edges.Count; k++) cap.triangles.AddRange([0, k, k + 1]);
        cap.MapperCube(uvRange);
        return cap;
    }
}
