/*
 * Steers one rival by choosing rides for it. WorldManager calls FixedUpdate each physics step; a
 * countdown runs there, and when it falls below zero Sort splits the rides on offer into suitable
 * and unsuitable ones, Decide picks from them, and a new wait is drawn. Independently, the time
 * spent nearly in one place is measured, because a stuck rival decides by other rules. The actual
 * change is left to WorldManager, which swaps the ride object, so the rival is handed its current
 * ride with each call and keeps none.
 */
using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Decides what a rival rides next. It looks, waits, and sometimes errs.</summary>
public class AIControl(EAIType aiType)
{
    const float Reach = 0.5f, HighAbove = 2;

    /// <summary>Squared metres within which somebody counts as stuck, and seconds until then.</summary>
    const float StuckRange = 0.1f, StuckTime = 0.5f;

    readonly EAIType mAIType = aiType;
    /// <summary>
    /// Seconds left until the next thought, and seconds spent without leaving the spot at mLastPos.
    /// </summary>
    float mCheckSpace, mSeizingTime;
    Vector3 mLastPos;

    /// <summary>Wrong rides taken in a row.</summary>
    int mFailTimes;
    /// <summary>
    /// Refilled by Sort and read by Decide right after; their contents mean nothing between
    /// thoughts.
    /// </summary>
    readonly List<EPlayerType> mChangeSortList = new(), mInvalidSortList = new();
    /// <summary>
    /// Shared by both looks ahead. Only as many entries as the last cast reported are valid; later
    /// ones may be left from an earlier cast.
    /// </summary>
    readonly RayHit[] mHitCacheArr = new RayHit[10];

    public void StartRun() => UpdateCheckSpace();

    /// <summary>Draws how long it waits until it thinks again.</summary>
    public void UpdateCheckSpace()
    {
        // Better rivals wait less: about 3 to 4 seconds for Bad, 2 to 3 for Normal and at most 1
        // for Good.
        mCheckSpace = mAIType switch
        {
            EAIType.Bad => Chance.value + 3,
            EAIType.Normal => Chance.value + 2,
            EAIType.Good => Chance.value,
            _ => mCheckSpace,
        };
        // Each wrong ride in a row halves the wait, so the mistake is corrected sooner: 3.2
        // seconds become 1.6 after one and 0.8 after two.
        mCheckSpace *= MathF.Pow(0.5f, mFailTimes);
    }

    /// <summary>Once a physics step.</summary>
    public void FixedUpdate(PlayerControl player)
    {
        if (!player.IsRunning || player.IsComplete) return;
        mCheckSpace -= Clock.fixedDeltaTime;
        if (mCheckSpace < 0)
        {
            Sort(player);
            Decide(player);
            UpdateCheckSpace();
        }
        // The reference point moves only when the rival is more than about 0.32 metres from it
        // (the root of 0.1), so trembling on the spot still counts as stuck.
        if ((player.transform.position - mLastPos).sqrMagnitude < StuckRange) mSeizingTime += Clock.fixedDeltaTime;
        else (mSeizingTime, mLastPos) = (0, player.transform.position);
    }

    /// <summary>What suits the place where somebody is, or what he is about to run into; best first. None for roads that want nothing.</summary>
    public IReadOnlyList<EPlayerType> GetSuitable(PlayerControl player)
    {
        // A block counts before the road ahead, and that before the road underneath.
        if (GetFaceBlockType(player, out EBlockType block)) return BLOCK_MATCH_DICT[block];
        if (GetFaceTriggerRoad(player, out ERoadType ahead)) return PERFECT_MATCH_DICT.GetValueOrDefault(ahead, []);
        ERoadType road = player.CurRoadType is ERoadType.PoolSteep or ERoadType.ElevatorTop ? ERoadType.Normal : player.CurRoadType;
        EPlayerType[] suitable = PERFECT_MATCH_DICT.GetValueOrDefault(road, []);
        // Where flying is best, as over a cliff, the height below must not turn the choice into
        // gliding, so the list is returned before measuring.
        if (suitable.FirstOrDefault() == EPlayerType.Plane) return suitable;
        Bounds body = player.BodyBounds;
        // High in the air one had better glide.
        bool isHigh = FindGround(body.center with { y = body.min.y }, out RayHit hit) && hit.distance > HighAbove;
        return isHigh ? PERFECT_MATCH_DICT[ERoadType.Slope] : suitable;
    }

    void Sort(PlayerControl player)
    {
        IReadOnlyList<EPlayerType> offered = InGameUI.Instance.ChangeTypeArr;
        mChangeSortList.Clear();
        // The current ride is kept only if it ranks first, which tells Decide to stay. On a normal
        // road with Run, Car and Boat offered, a Car yields Car, Run, while a Run yields Car
        // alone.
        foreach (EPlayerType type in GetSuitable(player))
            if (offered.Contains(type) && (type != player.CurPlayerType || mChangeSortList.Count == 0)) mChangeSortList.Add(type);
        mInvalidSortList.Clear();
        foreach (EPlayerType type in offered)
            if (type != player.CurPlayerType && !mChangeSortList.Contains(type)) mInvalidSortList.Add(type);
    }

    void Decide(PlayerControl player)
    {
        if (mSeizingTime > StuckTime)
        {
            // One time in ten a stuck rival errs on purpose, but at most twice in a row.
            if (mFailTimes <= 1 && Chance.value < 0.1f && mInvalidSortList.Count > 0)
            {
                mFailTimes++;
                Change(player, AnyOf(mInvalidSortList, 0));
                return;
            }
            mFailTimes = 0;
            // This may be the ride he already has; WorldManager then ignores the request.
            if (mChangeSortList.Count > 0) Change(player, mChangeSortList[0]);
            else if (mInvalidSortList.Count > 0) Change(player, AnyOf(mInvalidSortList, 0));
            return;
        }
        if (mChangeSortList.Count == 0 || mChangeSortList[0] == player.CurPlayerType) return;
        mFailTimes = 0;
        // Nine times in ten the best is taken, otherwise a lesser suitable one. If there is no
        // second, he lets this chance pass and thinks again later.
        if (Chance.value < 0.9f) Change(player, mChangeSortList[0]);
        else if (mChangeSortList.Count > 1) Change(player, AnyOf(mChangeSortList, 1));
    }

    /// <summary>
    /// The list must be longer than first, which the callers check beforehand.
    /// </summary>
    static EPlayerType AnyOf(List<EPlayerType> list, int first) => list[Chance.Range(first, list.Count)];

    static void Change(PlayerControl player, EPlayerType type) => WorldManager.Instance.ChangePlayerToOtherType(player.CurControlType, type);

    /// <summary>The block right before somebody.</summary>
    public bool GetFaceBlockType(PlayerControl player, out EBlockType blockType)
    {
        int count = LookAhead(player, Physics.DefaultLayers);
        for (int i = 0; i < count; i++)
            if (mHitCacheArr[i].collider.TryGetComponent(out BlockItem block))
            {
                blockType = block.CurBlockType;
                return true;
            }
        // Only fills the out parameter; it carries no meaning when the answer is false.
        blockType = EBlockType.Rock;
        return false;
    }

    /// <summary>The special piece of road right before somebody.</summary>
    public bool GetFaceTriggerRoad(PlayerControl player, out ERoadType roadType)
    {
        int count = LookAhead(player, 1 << LAYER_ROAD_TRIGGER);
        for (int i = 0; i < count; i++)
            if (mHitCacheArr[i].collider.isTrigger && mHitCacheArr[i].collider.TryGetComponent(out RoadItem road))
            {
                roadType = road.CurRoadType;
                return true;
            }
        roadType = ERoadType.Normal;
        return false;
    }

    int LookAhead(PlayerControl player, int layers)
    {
        // The ray starts at the body's centre, so half its length is added to reach half a metre
        // beyond the front.
        Bounds body = player.BodyBounds;
        return Physics.RaycastAll(new Ray(body.center, player.transform.forward), mHitCacheArr, body.extents.z + Reach, layers);
    }
}
