namespace Engine;

public sealed partial class Mesh
{
    /// <summary>
    /// Takes arrays over without a copy. The lender writes new values into them each frame and lends them again; what it
    /// does not use must be triangles without area.
    /// </summary>
    internal void Lend(Vector3[] points, Vector4[] coordinates, Color32[] tints, int[] triangles, Bounds around, Vector3[] directions = null)
    {
        _vertices = points;
        _colors = tints;
        if (directions is not null) _normals = directions;
        uvs[0] = coordinates;
        parts[0] = triangles;
        bounds = around;
        version++;
    }
}
