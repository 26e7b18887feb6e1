namespace StackLadderEnter;

public partial class ToolMgr
{
    public Color HtmlToColor(string hex) => HexToColor(hex);

    /// <summary>Turns a point about a centre, on the ground or on an upright plane.</summary>
    public Vector3 GetRotPos(Vector3 point, Vector3 centre, float angle, bool inXZ)
    {
        Vector3 way = point - centre;
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(angle));
        float up = inXZ ? way.z : way.y, x = way.x * cos - up * sin, other = up * cos + way.x * sin;
        return centre + (inXZ ? new Vector3(x, 0, other) : new Vector3(x, other, 0));
    }

    /// <summary>Above 0, and up to 360 for two equal vectors.</summary>
    public float SignedAngleBetween(Vector3 a, Vector3 b, Vector3 axis)
    {
        float angle = Vector3.Angle(a, b);
        if (Vector3.Dot(axis, Vector3.Cross(a, b)) < 0) angle = -angle;
        return angle > 0 ? angle : angle + 360;
    }
}
