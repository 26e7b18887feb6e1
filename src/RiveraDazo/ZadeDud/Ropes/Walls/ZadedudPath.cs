namespace RiveraDazo.ZadeDud;

/// <summary>A straight piece of a channel. For the tools: in play it does nothing.</summary>
public class ZadedudPath : Component
{
    public const float gridSize = 0.5f;

    /// <summary>It runs up and down.</summary>
    public bool isXSame;

    /// <summary>The coordinate that all its points share.</summary>
    public float sameValue;
    public List<Vector2> pathPoints = new();

    /// <summary>Half a cell longer at both ends.</summary>
    public List<Vector2> fillPoints = new();
    public LineRenderer lineRenderer;

    static float Snap(float value) => MathF.Round(value * 2) / 2;

    /// <summary>Puts its points on the grid and in order.</summary>
    public void UpdateView()
    {
        transform.localPosition = Vector3.zero;
        Vector3 place = transform.position;
        transform.position = new Vector3(Snap(place.x), Snap(place.y), Snap(place.z));
        float before = sameValue;
        foreach (Vector2 p in pathPoints)
            if ((isXSame ? p.x : p.y) != before) sameValue = isXSame ? p.x : p.y;
        pathPoints = [.. pathPoints.Select(p => isXSame ? new Vector2(Snap(sameValue), Snap(p.y)) : new Vector2(Snap(p.x), Snap(sameValue))).OrderBy(p => isXSame ? p.y : p.x)];
        fillPoints = [.. pathPoints];
        if (fillPoints.Count > 1)
        {
            Vector2 more = isXSame ? new(0, gridSize) : new(gridSize, 0);
            fillPoints[0] -= more;
            fillPoints[^1] += more;
        }
        UpdateRender();
    }

    public void UpdateRender() { if (lineRenderer != null) lineRenderer.points = fillPoints.ConvertAll(p => (Vector3)p); }
}
