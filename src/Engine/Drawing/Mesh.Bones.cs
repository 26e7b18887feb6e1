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

    /// <summary>Becomes another mesh with moved points; the rest is shared with it.</summary>
    internal void TakePose(Mesh of, Vector3[] points, Vector3[] normals)
    {
        of.uvs.CopyTo(uvs, 0);
        (_colors, _tangents) = (of._colors, []);
        parts = (int[][])of.parts.Clone();
        // Copied: the pose is computed into the same arrays again.
        _vertices = (Vector3[])points.Clone();
        _normals = (Vector3[])normals.Clone();
        RecalculateBounds();
        version++;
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
