namespace Engine;

public sealed partial class Mesh
{
    BoneWeight[] _weights = [];
    Matrix[] _bindPoses = [];

    /// <summary>One for each point.</summary>
    public BoneWeight[] boneWeights { get => (BoneWeight[])_weights.Clone(); set { _weights = (BoneWeight[])value.Clone(); version++; } }

    /// <summary>For each bone the way from the mesh into it, as it was when the mesh was bound.</summary>
    public Matrix[] bindPoses { get => (Matrix[])_bindPoses.Clone(); set { _bindPoses = (Matrix[])value.Clone(); version++; } }

    internal ReadOnlySpan<BoneWeight> rawWeights => _weights;
    internal ReadOnlySpan<Matrix> rawBindPoses => _bindPoses;

    internal static (Vector3[] points, Vector3[] normals, BoneWeight[] weights) Points(Mesh form, Mesh bound) => (form._vertices, form._normals, bound._weights);

    FigurePose awaited;

    /// <summary>Shows a figure's pose from now on, which costs little until somebody reads its points.</summary>
    internal void TakeLater(Mesh of, FigurePose pose)
    {
        Share(of);
        awaited = pose;
    }

    void Settle()
    {
        if (awaited is not null) WorkOut();
    }

    void WorkOut()
    {
        FigurePose pose = awaited;
        awaited = null;
        pose.Write(this);
    }

    /// <summary>Becomes another mesh with moved points, whose arrays it keeps; the rest is shared with it.</summary>
    internal void TakePose(Mesh of, Vector3[] points, Vector3[] normals)
    {
        Share(of);
        (_vertices, _normals) = (points, normals);
        RecalculateBounds();
        version++;
    }

    void Share(Mesh of)
    {
        of.uvs.CopyTo(uvs, 0);
        (_colors, _tangents) = (of._colors, []);
        parts = (int[][])of.parts.Clone();
    }

    /// <summary>Becomes another mesh as it stands at a placement.</summary>
    internal void CopyPlaced(Mesh of, Matrix placement) =>
        TakePose(of, Array.ConvertAll(of._vertices, placement.MultiplyPoint3x4), Array.ConvertAll(of._normals, n => placement.MultiplyVector(n).normalized));

    /// <summary>Puts meshes together, each at its placement.</summary>
    /// <param name="pieces">The part of a mesh and where it goes.</param>
    /// <param name="onePart">False keeps a part for each piece, so that each can have its own material.</param>
    public void CombineMeshes((Mesh mesh, int part, Matrix placement)[] pieces, bool onePart = true)
    {
        var builder = new MeshSum();
        foreach ((Mesh mesh, int part, Matrix placement) in pieces)
            if (mesh != null) builder.Add(mesh, part, placement);
        builder.Write(this, onePart);
    }
}
