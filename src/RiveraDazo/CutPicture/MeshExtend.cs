namespace CutPicture;

public static class MeshExtend
{
    /// <summary>The surface of an object's mesh in the size in which it stands in the world, or -1 without one.</summary>
    public static float GetArea(Transform node, Action onMissing = null)
    {
        Mesh mesh = node.TryGetComponent(out MeshRenderer shown) ? shown.sharedMesh : null;
        if (mesh == null)
        {
            Log.Warning("There is no 'MeshFilter' component!");
            onMissing?.Invoke();
            return -1;
        }
        Vector3 scale = node.lossyScale;
        Vector3[] points = Array.ConvertAll(mesh.vertices, p => Vector3.Scale(p, scale));
        int[] corners = mesh.triangles;
        double area = 0;
        for (int i = 0; i + 2 < corners.Length; i += 3) area += Area(points[corners[i]], points[corners[i + 1]], points[corners[i + 2]]);
        return (float)area;
    }

    static double Area(Vector3 p, Vector3 q, Vector3 r)
    {
        double a = Vector3.Distance(p, q), b = Vector3.Distance(q, r), c = Vector3.Distance(r, p), half = (a + b + c) / 2;
        // Of a triangle without width, rounding can leave less than nothing.
        return Math.Sqrt(Math.Max(0, half * (half - a) * (half - b) * (half - c)));
    }
}
