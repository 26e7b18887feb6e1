using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Gets over everything, but never fast.</summary>
public class PlaneControl : PlayerControl
{
    /// <summary>How it climbs, in metres a second a second, and how high above a piece it flies.</summary>
    public float mUpSpeed, mUpHeight;

    public override EPlayerType CurPlayerType => EPlayerType.Plane;

    /// <summary>It never sinks: what is lower later, it flies over.</summary>
    protected override void AddGravity(RoadItem roadItem)
    {
        float top = MathF.Max(MathF.Max(roadItem.NextOffsetHeight, roadItem.TopY), 0);
        if (transform.position.y < roadItem.transform.TransformPoint(new Vector3(0, top, 0)).y + mUpHeight) Push(new Vector3(0, mUpSpeed, 0));
        else StopFalling();
    }
}
