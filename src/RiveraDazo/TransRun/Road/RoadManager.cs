/*
 * Turns a level's row into a chain of pooled pieces, each placed where the one before ends, and
 * answers where on it a racer is. CreateRoadByLevelData parses the entries, places pieces and
 * blocks, and stretches one collider under each level run of plain pieces. The lookups then try
 * the road triggers first and the distance along z second. Laying only appends to the lists, so
 * ClearAllRoads has to come before the next level, and progress can be asked only once a road
 * lies.
 */
using System.Text.RegularExpressions;
using RiveraDazo.Kits;
using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Lays a level's road, and knows which piece somebody is on.</summary>
public class RoadManager : Component
{
    /// <summary>
    /// Road numbers up to this one share a collider; higher ones keep their own.
    /// </summary>
    const int LastPlain = 3;
    const string mRoadRegex = @"([0-9]*)[\+\-\#]", mHeightRegex = @"([\+\-]+[0-9]*)", mBlockRegex = @"[\#]+([0-9]*)";

    /// <summary>Of the racers, in their order.</summary>
    public Transform[] mStartPointArr = [];

    readonly List<RoadItem> mRoadList = new(), mTmpList = new();
    readonly List<GameObject> mBlockList = new();
    /// <summary>
    /// Reused in each lookup to avoid allocating; its length limits how many overlaps one lookup
    /// sees.
    /// </summary>
    readonly Collider[] mColliderCacheArr = new Collider[10];
    float mTotalLength;

    public Vector3 GetPlayerPos(int controlType) => controlType >= 0 && controlType < mStartPointArr.Length ? mStartPointArr[controlType].position : Vector3.zero;

    /// <param name="roadStr">A number of <see cref="ROAD_DICT"/>, then "+2" or "-1" for a step behind it and "#0" for a block on it.</param>
    /// <param name="blockId">Below 0: no block.</param>
    public static void ParseRoadInfo(string roadStr, out int roadId, out int offsetHeight, out int blockId)
    {
        (offsetHeight, blockId) = (0, -1);
        // "2+3#0" gives road 2, step 3 and block 0. A bare "2" has no sign to match, so it is
        // parsed whole and keeps step 0 and block -1.
        Match road = Regex.Match(roadStr, mRoadRegex);
        // What is no number counts as 0.
        _ = int.TryParse(road.Success ? road.Groups[1].Value : roadStr, out roadId);
        if (!road.Success) return;
        // The match includes its sign, so "-1" parses as a step down.
        if (Regex.Match(roadStr, mHeightRegex) is { Success: true } height) _ = int.TryParse(height.Value, out offsetHeight);
        if (Regex.Match(roadStr, mBlockRegex) is { Success: true } block) _ = int.TryParse(block.Groups[1].Value, out blockId);
    }

    public void CreateRoadByLevelData(LevelStaticItem levelSI)
    {
        RoadItem start = Place(PREFAB_KEY_ROAD_START, transform.position);
        Vector3 next = start.NextPoint, runStart = start.transform.position;
        // One collider lies under all plain pieces of one height, so that nobody bumps into their joints.
        BoxCollider open = start.GetComponent<BoxCollider>();
        foreach (string entry in levelSI.RoadInfo.Length == 0 ? [] : levelSI.RoadInfo.Split(','))
        {
            ParseRoadInfo(entry, out int roadId, out int offsetHeight, out int blockId);
            // An unknown number is skipped without moving next, so the following piece closes the
            // gap.
            if (!ROAD_DICT.TryGetValue(roadId, out string path)) continue;
            Vector3 place = next;
            RoadItem piece = Place(path, place);
            if (piece == null) continue;
            // Planes read this to climb before the step comes; written for each piece, as a pooled
            // one may hold an older value.
            piece.NextOffsetHeight = offsetHeight;
            next = piece.NextPoint + Vector3.up * offsetHeight;
            if (roadId <= LastPlain)
            {
                var own = piece.GetComponent<BoxCollider>();
                // Set both ways, because a pooled piece may come back with its collider switched
                // off. Only the first piece of a run keeps its own; the rest lie on that one.
                own.enabled = open == null;
                if (open == null) (open, runStart) = (own, place);
                // A step ends the run behind this piece. With plain entries "1,1+2,1" the start's
                // collider reaches to the end of the second, and the third opens a new one.
                if (offsetHeight != 0) Close(next);
            }
            else Close(place);
            if (blockId >= 0 && piece.IsEnableBlock && BLOCK_DICT.TryGetValue(roadId, out string block)) PlaceBlock(block, piece.BlockPoint);
        }
        // The last run is still open if the row ended on a plain piece without a step.
        Close(next);
        RoadItem end = Place(PREFAB_KEY_ROAD_END, next);
        // Measured along z only; ConvertRoadProgress divides by it.
        mTotalLength = end.transform.position.z - start.transform.position.z;

        void Close(Vector3 at)
        {
            // Does nothing when no run is open, as after two special pieces in a row.
            if (open != null) UpdateCollider(open, runStart, at);
            open = null;
        }
    }

    /// <returns>None when the pool has no such template.</returns>
    RoadItem Place(string path, Vector3 at)
    {
        GameObject piece = PrefabPoolManager.Instance.Get(path);
        if (piece == null) return null;
        piece.transform.SetParent(transform);
        piece.transform.SetPose(at, Rotation.identity);
        var item = piece.AddCompIfNull<RoadItem>();
        mRoadList.Add(item);
        return item;
    }

    void PlaceBlock(string path, Vector3 at)
    {
        GameObject block = PrefabPoolManager.Instance.Get(path);
        block.transform.SetParent(transform);
        block.transform.SetPose(at, Rotation.identity);
        mBlockList.Add(block);
        // Some were broken in an earlier race.
        foreach (Transform part in block.transform) part.gameObject.SetActive(true);
    }

    /// <summary>
    /// Only z counts. The centre is relative to the collider's own object, so startPos must be
    /// where that object stands: from 10 to 34 gives size 24 and centre 12.
    /// </summary>
    public static void UpdateCollider(BoxCollider boxCollider, Vector3 startPos, Vector3 endPos)
    {
        float length = endPos.z - startPos.z;
        boxCollider.size = boxCollider.size with { z = length };
        boxCollider.center = boxCollider.center with { z = length * 0.5f };
    }

    public void ClearAllRoads()
    {
        // Blocks and pieces go back to the pool before the lists forget them, or nothing here
        // could return them later.
        foreach (GameObject block in mBlockList) PrefabPoolManager.Instance.Recycle(block);
        foreach (RoadItem piece in mRoadList) PrefabPoolManager.Instance.Recycle(piece.gameObject);
        mBlockList.Clear();
        mRoadList.Clear();
        mTmpList.Clear();
    }

    /// <returns>The piece below somebody, or null.</returns>
    public RoadItem GetRoadItemByCollider(Collider collider)
    {
        Bounds bounds = collider.bounds;
        int count = Physics.Overlap(Probe.Box(bounds.center, bounds.extents, collider.transform.rotation), mColliderCacheArr, 1 << LAYER_ROAD_TRIGGER);
        RoadItem found = null;
        // Stops at the first trigger that carries a RoadItem itself.
        for (int i = 0; i < count && found == null; i++)
            if (mColliderCacheArr[i].isTrigger) found = mColliderCacheArr[i].GetComponent<RoadItem>();
        // Drops the references, so the buffer does not hold on to colliders of recycled pieces.
        Array.Clear(mColliderCacheArr);
        return found != null ? found : GetRoadItemByZ(bounds.center.z);
    }

    /// <returns>The piece so far along the road, or null.</returns>
    public RoadItem GetRoadItemByZ(float z)
    {
        // Pieces are listed in road order and both ends count as inside, so at a shared joint the
        // earlier piece wins.
        foreach (RoadItem piece in mRoadList)
        {
            // The search also returns the piece itself, hence the check below. Parts go first, so
            // a pool's shore is found before the pool around it.
            piece.GetComponentsInChildren(true, mTmpList);
            foreach (RoadItem part in mTmpList)
                if (part != piece && Holds(part, z)) return part;
            if (Holds(piece, z)) return piece;
        }
        return null;
    }

    // A wall to climb counts only where one touches it.
    static bool Holds(RoadItem item, float z) => item.CurRoadType != ERoadType.RockClimb && item.transform.position.z <= z && z <= item.NextPoint.z;

    /// <returns>From 0 at the start to 1 at the end.</returns>
    public float ConvertRoadProgress(float posZ) => Maths.Clamp01((posZ - mRoadList[0].transform.position.z) / mTotalLength);
}
