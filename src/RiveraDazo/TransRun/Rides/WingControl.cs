using static TransRun.GameDefine;

namespace TransRun;

/// <summary>A glider: slow on flat roads, and the fastest of all once the ground falls away.</summary>
public class WingControl : PlayerControl, PrefabPoolManager.IPoolItem
{
    /// <summary>So far above the ground it takes off.</summary>
    const float TakeOff = 2;
    const float Weight = 0.2f, Lift = 4, OverWater = 0.3f, Band = 0.05f;

    /// <summary>In the air.</summary>
    public float mWingSpeed;

    /// <summary>Once in the air it sails on until its rider changes.</summary>
    bool mIsFlying;

    public override EPlayerType CurPlayerType => EPlayerType.Wing;

    protected override float GetMaxSpeed(RoadItem roadItem)
    {
        Vector3 from = BodyBounds.center + Vector3.up * 0.1f;
        if (!FindGround(from, out RayHit hit)) return base.GetMaxSpeed(roadItem);
        float height = from.y - hit.point.y;
        if (mIsFlying) return height > Hover(roadItem.CurRoadType) ? mWingSpeed : base.GetMaxSpeed(roadItem);
        mIsFlying = height > TakeOff;
        return mIsFlying ? mWingSpeed : base.GetMaxSpeed(roadItem);
    }

    /// <summary>Above this it flies, below it only hovers.</summary>
    static float Hover(ERoadType type) => type switch
    {
        ERoadType.Elevator or ERoadType.Pool => 1.1f,
        ERoadType.PoolSteep => 0.8f,
        _ => 0.3f,
    };

    protected override void AddGravity(RoadItem roadItem)
    {
        Bounds body = BodyBounds;
        float gap = FindGround(new Vector3(body.center.x, body.min.y + 0.1f, body.max.z), out RayHit hit) ? body.min.y - hit.point.y : float.PositiveInfinity;
        if (mIsFlying)
        {
            // It only sinks: the speed at which it came up the stairs would carry it over the next wall.
            if (gap > Band && mRigidbody.velocity.y > 0) StopFalling();
            Fall(Weight);
            return;
        }
        float clearance = roadItem.CurRoadType is ERoadType.Pool or ERoadType.PoolSteep ? OverWater : 0;
        if (gap < clearance) Push(new Vector3(0, Lift, 0));
        else if (gap < clearance + Band) StopFalling();
        else Fall(Weight);
    }

    // Each ride begins anew, or one that flew once would never hover over water again.
    public void OnSpawnFromPool() => mIsFlying = false;
    public void OnRecoverToPool() { }
}
