namespace RiveraDazo.UlvikVadoDira;

/// <summary>A solid block. Only the edges of a group of walls are drawn.</summary>
public class Wall : FixedMono
{
    const float Width = 0.04f;

    // By direction: the edge, and the line from its corner into the depth.
    static readonly (Vector3 from, Vector3 to, Vector3 depthFrom, Vector3 depthTo)[] edges =
    [
        (new(0, 0, 0), new(1, 0, 0), new(-0.01f, 0, -3.06f), new(-0.01f, 0.001f, 7.01f)),
        (new(0, 0, 0), new(0, 1, 0), new(-0.01f, 1, -3.06f), new(-0.01f, 1.001f, 7.01f)),
        (new(0, 1, 0), new(1, 1, 0), new(1.01f, 1, -3.06f), new(1.01f, 1.001f, 7.01f)),
        (new(1, 1, 0), new(1, 0, 0), new(1.01f, 0, -3.06f), new(1.01f, 0.001f, 7.01f)),
    ];

    public LineRenderer lineRendererPrefab;

    /// <summary>By direction: whether no wall stands there.</summary>
    [NotStored] public bool[] nearbyStateArr = new bool[4];
    bool isDrawn;

    public void UpdateNearbyState()
    {
        for (int i = 0; i < directions.Length; i++) nearbyStateArr[i] = !GridMgr.TryGet(gridIndex + directions[i], out GridMono other) || other is not Wall;
    }

    public void DrawLine()
    {
        // A level that starts again keeps its walls.
        if (lineRendererPrefab == null || isDrawn) return;
        isDrawn = true;
        for (int i = 0; i < edges.Length; i++)
        {
            if (!nearbyStateArr[i]) continue;
            var edge = edges[i];
            Outline.Draw(lineRendererPrefab, transform, new Vector3(-0.5f, -0.48f, -3.01f), Width, edge.from, edge.to);
            Outline.Draw(lineRendererPrefab, transform, new Vector3(-0.52f, -0.48f, 7.01f), Width, edge.from, edge.to);
            if (nearbyStateArr[(i + 1) % 4]) Outline.Draw(lineRendererPrefab, transform, new Vector3(-0.52f, -0.48f, 0), Width, edge.depthFrom, edge.depthTo);
        }
    }
}
