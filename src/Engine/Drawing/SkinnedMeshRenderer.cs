namespace Engine;

/// <summary>Shows a mesh that follows its bones, up to 250 of them, and takes on its morphs.</summary>
public sealed partial class SkinnedMeshRenderer : Renderer
{
    [Stored("mesh")] Mesh _mesh;

    /// <summary>In the order in which the mesh's weights count them.</summary>
    public Transform[] bones = [];

    /// <summary>The top of the bones; the renderer's own object when there is none.</summary>
    public Transform rootBone;

    readonly Mesh posed = new() { name = "pose" };
    readonly FigurePose pose = new();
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
            pose.Take(_mesh, Form(), bones, transform, Matrix.identity);
            posed.TakeLater(_mesh, pose);
        }
        AddMesh(into, posed, Matrix.identity);
    }

    /// <summary>The present pose as a plain mesh, in this renderer's position and rotation, with its scale already applied.</summary>
    public void BakeMesh(Mesh into)
    {
        if (_mesh == null) { into.Clear(); return; }
        Matrix back = Matrix.Pose(transform.position, transform.rotation, Vector3.one).inverse;
        if (!HasSkin) { into.CopyPlaced(Form(), back * transform.localToWorld); return; }
        var baked = new FigurePose();
        baked.Take(_mesh, Form(), bones, transform, back);
        baked.Write(into);
    }
}
