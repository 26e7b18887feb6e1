/// <summary>A curve from one level's node to the next.</summary>
public class levelData
{
    public Vector3 p0, p1, p2, p3;

    /// <summary>The sampled curve; empty until somebody asks for it.</summary>
    public List<Vector3> BezierPosDataList = new();

    public Vector3 At(float t) => SceneDrawLine.CalculateThreePowerBezierPoint(t, p0, p1, p2, p3);
}
