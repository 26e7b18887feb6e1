namespace StackLadderEnter;

/// <summary>Stands at a distance along a spline, turned the way it runs.</summary>
public class SplineFollower : Component
{
    public Spline spline;

    /// <summary>Moves by itself; this game moves it by hand.</summary>
    public bool follow;

    public void SetDistance(float distance)
    {
        float share = spline.ShareAt(distance);
        transform.SetPose(spline.PositionAt(share), spline.RotationAt(share));
    }
}
