using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Fast on water, and nearly stranded on land.</summary>
public class BoatControl : PlayerControl
{
    /// <summary>Between these heights it lies in the water, measured from the road.</summary>
    const float Deep = -0.4f, Shallow = -0.36f;
    const float Lift = 4;

    GameObject mCanoeingFx;

    public override EPlayerType CurPlayerType => EPlayerType.Boat;

    static bool IsWater(ERoadType type) => type is ERoadType.Pool or ERoadType.PoolSteep;

    protected override void DealRoadChanged(ERoadType oldType, ERoadType newType)
    {
        base.DealRoadChanged(oldType, newType);
        if (IsWater(oldType) != IsWater(newType))
        {
            if (mCanoeingFx != null) PrefabPoolManager.Instance.Recycle(mCanoeingFx);
            mCanoeingFx = null;
            if (IsWater(newType))
            {
                mCanoeingFx = PrefabPoolManager.Instance.Get(PREFAB_KEY_FX_BOAT_IN_WATER);
                mCanoeingFx.transform.SetParent(transform);
                mCanoeingFx.transform.localPosition = new Vector3(0, -0.5f, 0);
            }
        }
        if (oldType == ERoadType.Pool) mRigidbody.velocity = Vector3.zero;
    }

    protected override void AddGravity(RoadItem roadItem)
    {
        if (!IsWater(roadItem.CurRoadType))
        {
            Fall(1);
            return;
        }
        // The shore is a part of its pool and may lie at another height.
        Transform pool = roadItem.CurRoadType == ERoadType.PoolSteep ? roadItem.transform.parent : roadItem.transform;
        float y = transform.position.y;
        if (y <= pool.TransformPoint(new Vector3(0, Deep, 0)).y) Push(new Vector3(0, Lift, 0));
        else if (y <= pool.TransformPoint(new Vector3(0, Shallow, 0)).y) StopFalling();
        else Fall(1);
    }
}
