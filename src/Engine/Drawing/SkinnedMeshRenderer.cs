namespace Engine;

/// <summary>Shows a mesh that follows its bones, up to 250 of them, and takes on its morphs.</summary>
public sealed partial class SkinnedMeshRenderer : Renderer
{
    [Stored("mesh")] Mesh _mesh;

    /// <summary>In the order in which the mesh's weights count them.</summary>
    public Transform[] bones = [];

    /// <summary>The top of the bones; the renderer's own object when there is none.</summary>
    public Transform rootBone;

    /// <summary>Kept for callers that set it.</summary>
    public bool updateWhenOffscreen;

    readonly Mesh posed = new() { name = "pose" };
    Vector3[] points = [], normals = [];
    Matrix[] moves = [];
    int posedIn = -1;

    public Mesh sharedMesh { get => _mesh; set { _mesh = value; posedIn = -1; } }

    /// <summary>Around the bones, with the room that the mesh has around its own.</summary>
    public override Bounds bounds
    {
        get
        {
            if (_mesh == null) return new Bounds(transform.position, default);
            Transform root = rootBone != null ? rootBone : transform;
            Mesh form = Form();
            if (!HasSkin) return form.bounds.Transformed(transform.localToWorld);
            var box = new Bounds(root.position, default);
            foreach (Transform bone in bones)
                if (bone != null) box.Encapsulate(bone.position);
            // Morphs may lead away from the bones.
            Vector3 scale = root.lossyScale, half = form.bounds.extents + 2 * Vector3.Max(_mesh.bounds.min - form.bounds.min, Vector3.Max(form.bounds.max - _mesh.bounds.max, default));
            // The longest side may point anywhere in a pose.
            box.Expand(MathF.Max(half.x, MathF.Max(half.y, half.z)) * MathF.Max(MathF.Abs(scale.x), MathF.Max(MathF.Abs(scale.y), MathF.Abs(scale.z))));
            return box;
        }
    }

    bool HasSkin => bones.Length > 0 && _mesh.rawWeights.Length == _mesh.vertexCount;

    protected internal override void Draw(DrawCollector into)
    {
        if (_mesh == null) return;
        if (!HasSkin) { AddMesh(into, Form(), transform.localToWorld); return; }
        if (posedIn != Clock.frameCount)
        {
            posedIn = Clock.frameCount;
            Pose(posed, Matrix.identity);
        }
        AddMesh(into, posed, Matrix.identity);
    }

    /// <summary>The present pose as a plain mesh, in this renderer's position and rotation, with its scale already applied.</summary>
    public void BakeMesh(Mesh into)
    {
        if (_mesh == null) { into.Clear(); return; }
        Matrix back = Matrix.Pose(transform.position, transform.rotation, Vector3.one).inverse;
        if (HasSkin) Pose(into, back);
        else into.CopyPlaced(Form(), back * transform.localToWorld);
    }

    void Pose(Mesh into, Matrix after)
    {
        ReadOnlySpan<Matrix> binds = _mesh.rawBindPoses;
        if (moves.Length < bones.Length) moves = new Matrix[bones.Length];
        for (int i = 0; i < bones.Length; i++)
        {
            Matrix bone = after * (bones[i] != null ? bones[i] : transform).localToWorld;
            moves[i] = i < binds.Length ? bone * binds[i] : bone;
        }
        Mesh form = Form();
        ReadOnlySpan<Vector3> from = form.rawVertices, fromNormals = form.rawNormals;
        ReadOnlySpan<BoneWeight> weights = _mesh.rawWeights;
        if (points.Length != from.Length) points = new Vector3[from.Length];
        if (normals.Length != fromNormals.Length) normals = new Vector3[fromNormals.Length];
        for (int i = 0; i < from.Length; i++)
        {
            Vector3 p = default, n = default;
            for (int k = 0; k < 4; k++)
            {
                float share = weights[i].Share(k);
                int bone = weights[i].Bone(k);
                if (share <= 0 || (uint)bone >= (uint)bones.Length) continue;
                p += moves[bone].MultiplyPoint3x4(from[i]) * share;
                if (i < normals.Length) n += moves[bone].MultiplyVector(fromNormals[i]) * share;
            }
            points[i] = p;
            if (i < normals.Length) normals[i] = n.normalized;
        }
        into.TakePose(_mesh, points, normals);
    }
}
