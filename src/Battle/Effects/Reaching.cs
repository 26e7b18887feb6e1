namespace Ostrel.Battle;

/// <summary>Lays a part that was drawn along one way over another: what flying effects of both kinds have in common.</summary>
/// <param name="from">The way's start in the world.</param>
/// <param name="way">Its length and direction.</param>
/// <param name="sourcePoint">Where the part was drawn from, in its template.</param>
/// <param name="destPoint">Where it was drawn to.</param>
readonly struct Reaching(Vector3 from, Vector3 way, Vector3 sourcePoint, Vector3 destPoint)
{
    readonly Vector3 drawn = destPoint - sourcePoint;

    /// <summary>By how much the part has to grow to reach the end.</summary>
    public float Ratio(string owner)
    {
        if (drawn.magnitude > 0) return way.magnitude / drawn.magnitude;
        Log.Error("StretchFlyingEffect:" + owner + ",请检查 sourcePoint, destPoint. 未正确初始化");
        return 1;
    }

    /// <param name="turned">Turns the part before it is aimed; it then hangs at its far end.</param>
    /// <returns>The rotation that it got.</returns>
    public Rotation Lay(Transform part, Vector3 scale, Rotation authored, Matrix authoredToLocal, Rotation? turned)
    {
        Rotation aimed = Rotation.FromToRotation(drawn.normalized, way.normalized);
        if (turned is { } turn) aimed *= turn;
        aimed *= authored;
        Vector3 anchor = authoredToLocal.MultiplyPoint(turned is null ? sourcePoint : destPoint);
        part.position = from - Matrix.Pose(Vector3.zero, aimed, scale).MultiplyPoint(anchor);
        part.rotation = aimed;
        part.localScale = scale;
        return aimed;
    }
}
