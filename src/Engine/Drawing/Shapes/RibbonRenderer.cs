namespace Engine;

/// <summary>A band along a path that turns its flat side to the camera: what lines and trails have in common.</summary>
public abstract class RibbonRenderer : Renderer
{
    /// <summary>Metres at both ends, times <see cref="widthMultiplier"/>.</summary>
    public float startWidth = 0.1f, endWidth = 0.1f;
    public float widthMultiplier = 1;

    public Color startColor = Color.white, endColor = Color.white;

    /// <summary>Wins over the two colours when it has keys.</summary>
    public Gradient gradient = new();

    /// <summary>The picture is repeated, each as long as the band is wide, instead of stretched once over the whole.</summary>
    public bool repeated;

    readonly CameraMeshes meshes = new();
    LiveMesh band;

    protected override Material defaultMaterial => SpriteMaterials.Material(null);

    protected float largestWidth => MathF.Max(MathF.Abs(startWidth), MathF.Abs(endWidth)) * MathF.Abs(widthMultiplier);

    private protected void Begin(DrawCollector into, int points)
    {
        band = meshes.For(into.camera);
        band.Begin(points * 2, points * 2);
    }

    private protected void End(DrawCollector into, Bounds around) => into.Add(this, band.End(around), 0, drawnMaterial, Matrix.identity, block);

    /// <summary>Adds a band through these world points.</summary>
    private protected void Band(DrawCollector into, List<Vector3> path)
    {
        float whole = 0, gone = 0;
        for (int i = 1; i < path.Count; i++) whole += Vector3.Distance(path[i - 1], path[i]);
        if (whole <= 0) return;
        int left = -1, right = -1;
        Vector3 before = default;
        for (int i = 0; i < path.Count; i++)
        {
            Vector3 here = path[i], ahead = i + 1 < path.Count ? (path[i + 1] - here).normalized : before;
            if (i > 0) gone += Vector3.Distance(path[i - 1], here);
            // Points on top of each other have no direction of their own.
            if (i + 1 < path.Count && ahead == Vector3.zero) continue;
            if (before == Vector3.zero) before = ahead;
            float share = gone / whole, width = (startWidth + (endWidth - startWidth) * share) * widthMultiplier;
            Vector3 along = (before + ahead).normalized;
            if (along == Vector3.zero) along = ahead;
            // Wider where it bends, so that the band keeps its width; sharp bends would run away.
            float bend = MathF.Max(0.5f, Vector3.Dot(along, ahead));
            Vector3 side = Vector3.Cross(into.TowardsViewer(here), along).normalized * (width / 2 / bend);
            Color32 color = gradient.colorKeys.Count + gradient.alphaKeys.Count > 0 ? gradient.Evaluate(share) : Color.Lerp(startColor, endColor, share);
            float u = repeated ? gone / MathF.Max(1e-4f, largestWidth) : share;
            int newLeft = band.Point(here - side, u, 1, color), newRight = band.Point(here + side, u, 0, color);
            if (left >= 0) band.Quad(left, newLeft, newRight, right);
            (left, right, before) = (newLeft, newRight, ahead);
        }
    }
}
