/// <summary>
/// The way that lies before somebody on the march, drawn on the ground. Its mesh is built when the way changes; everything that
/// moves on it is the shader's work.
/// </summary>
public class RouteLine : Component
{
    // In a sharp bend the outer edge would run away.
    const float LeastBend = 0.5f;

    static readonly int passedName = PropertyName.Id("_Passed"), widthName = PropertyName.Id("_Width");

    /// <summary>From the start to the end. Call <see cref="Build"/> after changing them.</summary>
    [NotStored] public List<Vector3> points = new();

    readonly List<float> lengths = new();
    readonly Mesh mesh = new() { name = "route" };
    MeshRenderer shown;

    public override void Awake()
    {
        shown = gameObject.AddComponent<MeshRenderer>();
        (shown.sharedMesh, shown.shadowCasting) = (mesh, ShadowCasting.Off);
        shown.sharedMaterial = new Material(Resources.Load<Shader>("effects/route"));
    }

    public override void OnDestroy() => Destroy(mesh);

    public void Build()
    {
        lengths.Clear();
        var (places, sides, marks) = (new Vector3[points.Count * 2], new Vector3[points.Count * 2], new Vector4[points.Count * 2]);
        var corners = new List<int>();
        Vector3 before = default;
        for (int i = 0; i < points.Count; i++)
        {
            lengths.Add(i == 0 ? 0 : lengths[i - 1] + Vector3.Distance(points[i - 1], points[i]));
            Vector3 ahead = i + 1 < points.Count ? (points[i + 1] - points[i]).normalized : before;
            if (ahead == Vector3.zero) ahead = before;
            Vector3 along = (before + ahead).normalized, side = Vector3.Cross(Vector3.up, along) / MathF.Max(Vector3.Dot(along, ahead), LeastBend);
            before = ahead;
            for (int edge = 0; edge < 2; edge++)
                (places[2 * i + edge], sides[2 * i + edge], marks[2 * i + edge]) = (points[i], edge == 0 ? -side : side, new Vector4(lengths[i], edge * 2 - 1, 0, 0));
            if (i > 0) corners.AddRange([2 * i - 2, 2 * i, 2 * i + 1, 2 * i - 2, 2 * i + 1, 2 * i - 1]);
        }
        mesh.Clear();
        (mesh.vertices, mesh.normals, mesh.triangles) = (places, sides, [.. corners]);
        mesh.SetUVs(0, marks);
    }

    /// <summary>Leaves out what lies behind a place on the way.</summary>
    /// <param name="x">Where the traveller is.</param>
    /// <param name="z">The same.</param>
    /// <param name="next">The point that he heads for, from 0.</param>
    public void Follow(float x, float z, int next)
    {
        Vector3 point = points[next];
        shown.sharedMaterial.SetFloat(passedName, lengths[next] - new Vector2(point.x - x, point.z - z).magnitude);
    }

    /// <param name="color">Of the whole way.</param>
    /// <param name="width">As a share of the distance that it is seen from.</param>
    /// <param name="order">Higher ones lie over others.</param>
    public void Paint(Color color, float width, int order)
    {
        shown.sharedMaterial.color = color;
        shown.sharedMaterial.SetFloat(widthName, width);
        shown.sortingOrder = order;
    }
}
