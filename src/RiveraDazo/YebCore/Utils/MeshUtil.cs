namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>Weighs closed shapes by their triangles.</summary>
public static class MeshUtil
{
    /// <summary>The enclosed volume, negative when the triangles look inwards.</summary>
    /// <param name="scale">Stretches the shape.</param>
    /// <param name="centerOfMass">In the shape's own measures, before it is stretched.</param>
    public static float CalculateSumVolume(Mesh mesh, Vector3 scale, out Vector3 centerOfMass)
    {
        Vector3 center = Vector3.zero;
        float sum = 0;
        Each(mesh, (a, b, c) =>
        {
            float volume = CalculateVolume(a, b, c, scale);
            center += GetTetrahedronCenter(a, b, c) * volume;
            sum += volume;
        });
        centerOfMass = center / sum;
        return sum;
    }

    public static float CalculateSumArea(Mesh mesh, Vector3 scale)
    {
        float sum = 0;
        Each(mesh, (a, b, c) => sum += CalculateArea(a, b, c, scale));
        return sum;
    }

    static void Each(Mesh mesh, Action<Vector3, Vector3, Vector3> call)
    {
        Vector3[] points = mesh.vertices;
        for (int part = 0; part < mesh.partCount; part++)
        {
            int[] corners = mesh.GetTriangles(part);
            for (int i = 0; i < corners.Length; i += 3) call(points[corners[i]], points[corners[i + 1]], points[corners[i + 2]]);
        }
    }

    /// <summary>Of the pyramid that the triangle makes with the mesh's origin.</summary>
    static float CalculateVolume(Vector3 pt0, Vector3 pt1, Vector3 pt2, Vector3 scale) =>
        Vector3.Dot(Vector3.Scale(pt0, scale), Vector3.Cross(Vector3.Scale(pt1, scale), Vector3.Scale(pt2, scale))) / 6;

    static Vector3 GetTetrahedronCenter(Vector3 v1, Vector3 v2, Vector3 v3) => (v1 + v2 + v3) / 4;

    static float CalculateArea(Vector3 pt0, Vector3 pt1, Vector3 pt2, Vector3 scale) =>
        Vector3.Cross(Vector3.Scale(pt1 - pt0, scale), Vector3.Scale(pt2 - pt0, scale)).magnitude / 2;
}
