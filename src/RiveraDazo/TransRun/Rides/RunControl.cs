using static TransRun.GameDefine;

namespace TransRun;

/// <summary>On foot: slow, but it climbs walls and takes stairs.</summary>
public class RunControl : PlayerControl, PrefabPoolManager.IPoolItem
{
    /// <summary>A wall that ends no higher above him is a step.</summary>
    const float Step = 0.2f;
    const float ClimbForward = 10;

    /// <summary>How he climbs, in metres a second a second.</summary>
    public float mClimbSpeed;

    bool mIsClimbing;

    public override EPlayerType CurPlayerType => EPlayerType.Run;

    protected override void AddGravity(RoadItem roadItem)
    {
        if (roadItem.CurRoadType is ERoadType.Elevator or ERoadType.PoolSteep or ERoadType.Slope) Fall(0.15f);
        else if (!mIsClimbing)
        {
            if (mRigidbody.velocity.y > 0) StopFalling();
            Fall(1);
        }
    }

    protected override void RunForward(RoadItem roadItem)
    {
        bool isWall = roadItem.CurRoadType == ERoadType.RockClimb;
        if (mIsClimbing)
        {
            if (isWall) Push(new Vector3(0, mClimbSpeed, ClimbForward));
            else Climb(false);
        }
        else if (isWall && roadItem.NextPoint.y - transform.position.y > Step) Climb(true);
        else base.RunForward(roadItem);
    }

    void Climb(bool climbs)
    {
        mIsClimbing = climbs;
        if (climbs) mAniHelper.PlayClimbAni();
        else mAniHelper.StopClimbAni();
        mRigidbody.velocity = Vector3.zero;
    }

    protected override float GetMaxSpeed(RoadItem roadItem) => mIsClimbing ? mClimbSpeed : base.GetMaxSpeed(roadItem);

    // Whoever changed on the wall comes back on foot.
    public void OnSpawnFromPool() => mIsClimbing = false;
    public void OnRecoverToPool() { }
}
