namespace Engine;

/// <summary>
/// Lines and discs for one frame, drawn by code. They go to the camera that <see cref="Begin"/> names, which is called before
/// that camera looks: in <see cref="Camera.preCull"/>.
/// </summary>
public static class Sketch
{
    static readonly MaterialBlock values = new();
    static readonly int colorName = PropertyName.Id("_Color");
    static Camera on;
    static Material paint;

    /// <summary>Ends with <c>using</c>.</summary>
    public static Session Begin(Camera camera)
    {
        var session = new Session(on);
        on = camera;
        return session;
    }

    public readonly struct Session : IDisposable
    {
        readonly Camera before;

        internal Session(Camera before) => this.before = before;

        public void Dispose() => on = before;
    }

    internal static void Reset() => paint = null;

    static void Draw(ShapeKind shape, in Matrix placement, Color color)
    {
        if (on == null) throw new InvalidOperationException("Nothing is drawn outside of Sketch.Begin(camera)");
        if (paint == null) paint = new Material("Unlit");
        values.SetColor(colorName, color);
        Drawing.DrawMesh(Shapes.Get(shape), placement, paint, camera: on, block: values);
    }

    public static void Line(Vector3 from, Vector3 to, float width, Color color)
    {
        Vector3 way = to - from;
        if (way != Vector3.zero) Draw(ShapeKind.Cube, Matrix.Pose((from + to) / 2, Rotation.LookRotation(way), new Vector3(width, width, way.magnitude)), color);
    }

    /// <summary>Flat, seen from where the normal points.</summary>
    public static void Disc(Vector3 center, Vector3 normal, float radius, Color color) =>
        Draw(ShapeKind.Disc, Matrix.Pose(center, Rotation.FromToRotation(Vector3.up, normal), new Vector3(radius * 2, 1, radius * 2)), color);
}
