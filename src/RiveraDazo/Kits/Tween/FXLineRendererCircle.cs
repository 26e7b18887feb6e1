namespace RiveraDazo.Kits.Tweening;

/// <summary>Makes the line of its object a circle that lies flat.</summary>
public class FXLineRendererCircle : Component
{
    [Stored] int vertexCount = 40;
    [Stored] float lineWidth = 0.2f, radius = 2;

    public LineRenderer LineRenderer => GetComponent<LineRenderer>();

    public int VertexCount { get => vertexCount; set { vertexCount = value; UpdateLineRenderer(); } }

    /// <summary>Times the width that the line itself has. (The name is fixed.)</summary>
    public float LineWitdh { get => lineWidth; set { lineWidth = value; UpdateLineRenderer(); } }
    public float Radius { get => radius; set { radius = value; UpdateLineRenderer(); } }

    public override void OnEnable()
    {
        (LineRenderer.closed, LineRenderer.inWorld) = (true, false);
        UpdateLineRenderer();
    }

    public void UpdateLineRenderer()
    {
        LineRenderer line = LineRenderer;
        line.widthMultiplier = lineWidth;
        line.points.Clear();
        for (int i = 0; i < vertexCount; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / vertexCount);
            line.points.Add(new Vector3(cos, 0, sin) * radius);
        }
    }
}
