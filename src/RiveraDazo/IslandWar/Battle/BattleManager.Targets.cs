/*
 * Chooses whom a soldier attacks and whether he can get there. FindNearestAtkTarget gathers the
 * wanted opponents, sorts them by SortKey and asks Reach about one after another until a way is
 * found. Reach answers with the target, a wall to break first, or nothing, and IsTargetAvailable
 * asks it about a single target. The lists, paths and arrays are shared between calls to save
 * allocations, so a search must finish before the next begins.
 */
using static IslandVaz.GameDefine;

namespace IslandVaz;

public partial class BattleManager
{
    const int WalkableMask = 1 << (int)ENavMeshAreaType.Walkable;

    /// <summary>Walls are looked for from so far above a path.</summary>
    const float Above = 100;

    /// <summary>
    /// List and dictionary are filled and emptied within one search. The comparison looks its keys
    /// up in the dictionary, so a listed unit needs its entry before sorting.
    /// </summary>
    List<IBattleUnit> mTmpUnitList;
    Dictionary<int, float> mTmpUnitDict;
    Comparison<IBattleUnit> mByKey;
    NavigationPath mLocalCalcuPath, mGlobalCalcuPath;
    readonly RayHit[] mHitCacheArr = new RayHit[15];
    readonly Vector3[] mCornerCacheArr = new Vector3[100];

    /// <summary>The lower, the sooner it is attacked. Whoever stands out of reach above comes far behind.</summary>
    public static float SortKey(Vector3 atker, Vector3 target) => MathF.Max(0, target.y - atker.y - MostHeight) * 1000 + (target - atker).sqrMagnitude;

    /// <summary>Whether somebody looks for such targets at all.</summary>
    public static bool IsWanted(SoliderBehaviour atker, IBattleUnit target) =>
        !target.IsDead && target is not Barricade && !(target is SoliderBehaviour && atker.CampType == ECampType.Player && atker.SoliderType == ESoliderType.Bombman);

    /// <summary>
    /// Searches a little beyond the unit's own radius: for radius 5 it is 5.5. When it returns
    /// false, the ground must not be used.
    /// </summary>
    static bool FindGround(IBattleUnit unit, out Vector3 ground) => Navigation.Nearest(unit.Position, out ground, unit.Radius * 1.1f, WalkableMask);

    public bool GetAtkerMovePos(IBattleUnit atker, int defID, out Vector3 pos)
    {
        pos = default;
        return GetBattleUnitByID(defID) is { } unit && FindGround(unit, out pos);
    }

    /// <summary>The first wall on a path; none when it is free.</summary>
    public Barricade FindBarricadeInPath(Vector3[] corners, int cornerNum)
    {
        Barricade found = null;
        // Stretches are tested in walking order and the loop ends at the first that holds a wall.
        // Fewer than two corners give none.
        for (int i = 0; i + 1 < cornerNum && found == null; i++)
        {
            Vector3 from = corners[i], to = corners[i + 1];
            float height = MathF.Max(from.y, to.y) + Above;
            if (Navigation.Nearest(from, out Vector3 near, 0.1f)) from = near;
            if (Navigation.Nearest(to, out near, 0.1f)) to = near;
            // Both ends get one height, so the box lies level: ends at 2 and 6 give 106. Only x
            // and z of the points found above survive.
            from.y = to.y = height;
            Vector3 way = to - from;
            // Two corners above each other leave no direction to turn the box to.
            if (way == Vector3.zero) continue;
            // Half sizes: a stretch of 8 gives a box 1 wide, 1 high and 8 long, which is then
            // swept down onto the walls.
            Probe box = Probe.Box((from + to) / 2, new Vector3(0.5f, 0.5f, way.magnitude / 2), Rotation.LookRotation(way));
            int count = Physics.SweepAll(box, Vector3.down, mHitCacheArr);
            float least = float.PositiveInfinity;
            for (int k = 0; k < count; k++)
            {
                if (!mHitCacheArr[k].collider.TryGetComponent(out Barricade wall)) continue;
                float far = (wall.Position - from).sqrMagnitude;
                if (far < least) (least, found) = (far, wall);
            }
        }
        // Lets go of the colliders, which the field would otherwise keep in memory.
        Array.Clear(mHitCacheArr);
        return found;
    }

    /// <param name="targetID">Whom to attack then: a wall that stands in the way, or the target; -1 when neither can be reached.</param>
    public bool IsTargetAvailable(IBattleUnit atker, IBattleUnit target, out int targetID)
    {
        // Reach may be true and still give nobody, when one's own wall closes the way; that counts
        // as unavailable here.
        bool found = Reach(atker, target, out IBattleUnit reached) && reached is not null;
        targetID = found ? reached.InstanceID : -1;
        return found;
    }

    /// <param name="reached">The target, or the enemy's wall before it; none when the way is closed by a wall of one's own.</param>
    /// <returns>Whether there is any way, walls or not.</returns>
    bool Reach(IBattleUnit atker, IBattleUnit target, out IBattleUnit reached)
    {
        reached = target;
        if (IsInAtkRange(atker, target)) return true;
        if (!FindGround(target, out Vector3 ground)) return false;
        NavigationAgent agent = atker.MoveAgent;
        mLocalCalcuPath ??= new NavigationPath();
        if (agent.CalculatePath(ground, mLocalCalcuPath) && mLocalCalcuPath.state == PathState.Complete) return true;

        mGlobalCalcuPath ??= new NavigationPath();
        int own = agent.areaMask;
        // With all areas open the path may cross what the agent itself may not enter. The old mask
        // must be back before any return, or the agent would really walk there.
        agent.areaMask = Navigation.AllAreas;
        agent.CalculatePath(ground, mGlobalCalcuPath);
        agent.areaMask = own;
        if (mGlobalCalcuPath.state == PathState.None) return false;
        int corners = mGlobalCalcuPath.GetCorners(mCornerCacheArr);
        // A path that ends short will do if the target can be hit from its last corner.
        if (mGlobalCalcuPath.state == PathState.Partial && !IsInAtkRange(atker, mCornerCacheArr[corners - 1], target, target.Position)) return false;
        Barricade wall = FindBarricadeInPath(mCornerCacheArr, corners);
        if (wall != null) reached = wall.CampType == atker.CampType ? null : wall;
        return true;
    }

    public IBattleUnit FindNearestAtkTarget(SoliderBehaviour atker)
    {
        if (GetCampList(atker.CampType.Opponent()) is not { } camp) return null;
        mTmpUnitList ??= new List<IBattleUnit>();
        mTmpUnitDict ??= new Dictionary<int, float>();
        mByKey ??= (a, b) => mTmpUnitDict[a.InstanceID].CompareTo(mTmpUnitDict[b.InstanceID]);
        foreach (IBattleUnit unit in camp)
        {
            if (!IsWanted(atker, unit)) continue;
            mTmpUnitList.Add(unit);
            // A target 10 away on level ground gets 100. One 30 straight above gets (30 - 25) *
            // 1000 + 900 = 5900 and comes later.
            mTmpUnitDict[unit.InstanceID] = SortKey(atker.Position, unit.Position);
        }
        mTmpUnitList.Sort(mByKey);
        IBattleUnit found = null;
        foreach (IBattleUnit unit in mTmpUnitList)
        {
            found = unit;
            // Without an agent the first in order is taken, reachable or not. A way closed by
            // one's own wall also ends the search, with no target.
            if (atker.MoveAgent == null || Reach(atker, unit, out found)) break;
            // Reach may leave the target in found although it returns false.
            found = null;
        }
        mTmpUnitList.Clear();
        mTmpUnitDict.Clear();
        return found;
    }
}
