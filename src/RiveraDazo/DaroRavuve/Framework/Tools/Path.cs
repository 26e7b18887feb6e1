namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>A way from point to point.</summary>
public class Path(IEnumerable<Transform> points)
{
    public List<Vector3> posKeys = [.. points.Select(p => p.position)];

    /// <summary>Kept: nothing measures the way.</summary>
    public float maxLength;

    /// <param name="scale">1.25 lies a quarter of the way from the second point to the third.</param>
    public Vector3 GetPos2(float scale)
    {
        int from = Math.Clamp((int)scale, 0, posKeys.Count - 2);
        return Vector3.Lerp(posKeys[from], posKeys[from + 1], scale - from);
    }
}
