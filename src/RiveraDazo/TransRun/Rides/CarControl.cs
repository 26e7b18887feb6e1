/*
 * Supplies a car's own numbers to the shared physics step: a pull that depends on road and ground
 * contact, a wheel radius set at each change of road, and no drive while it lies on its back.
 */
using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Fast on roads, and slow wherever wheels are in the way.</summary>
public class CarControl : PlayerControl
{
    const float Radius = 0.4f, RadiusInWater = 0.55f;

    public override EPlayerType CurPlayerType => EPlayerType.Car;

    protected override void DealRoadChanged(ERoadType oldType, ERoadType newType)
    {
        base.DealRoadChanged(oldType, newType);
        // Cuts the speed once, on entry: 10 metres a second become 3.
        if (newType is ERoadType.SinglePlank or ERoadType.Elevator) mRigidbody.velocity *= 0.3f;
        // Set at each change, so leaving a pool restores the smaller radius.
        mCollider.radius = newType is ERoadType.Pool or ERoadType.PoolSteep ? RadiusInWater : Radius;
    }

    protected override void AddGravity(RoadItem roadItem) => Fall(roadItem.CurRoadType switch
    {
        ERoadType.PoolSteep => 0.5f,
        ERoadType.Slope => 0.7f,
        _ => IsGrounded(0.3f) ? 1 : 1.5f,
    });

    protected override void RunForward(RoadItem roadItem)
    {
        if (!LiesOnItsBack()) base.RunForward(roadItem);
    }
}
