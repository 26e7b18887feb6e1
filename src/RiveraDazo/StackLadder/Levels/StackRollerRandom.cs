/*
 * Draws a level's road pieces and items after seeding Chance with the level's number. RandomLevel
 * finishes the road and turns its names into splines before it places items, since GetItemIndex
 * must keep them clear of the pieces with rails. The overrides for lines, turns and items put this
 * game's choices into the base class's steps. They share trackCount, which limits the rail pieces,
 * and coolDownItemDic, which keeps a chosen item away for a while.
 */
namespace StackLadderEnter;

/// <summary>Draws the ladder's roads. The order of the draws belongs to the levels: another one gives other roads.</summary>
public class StackRollerRandom : RandomLevelCtrl
{
    public int coolDownCount = 5;
    public Dictionary<int, ItemCoolDown> coolDownItemDic = new();

    /// <summary>These groups may come again at once.</summary>
    public List<int> notCoolDownItemList = [26, 27, 28];

    /// <summary>These never come first.</summary>
    public List<int> limitItemList = [];

    /// <summary>Pieces with rails that the road may still get.</summary>
    public int trackCount;

    public List<string> trackLineList =
    [
        "Road_8_track", "Road_11_track_updown", "Road_12_track_updown", "Road_13_track", "Road_14_track", "Road_15_track", "Road_18_track", "Road_21_track", "Road_22_track",
        "Road_23_trackUp", "Road_24_trackDown",
    ];

    // Kept: 17 turns left and 16 right, whatever their names say.
    public List<string> trackLeftList = ["Road_9_trackLeft", "Road_17_trackRight", "Road_19_trackLeft"], trackRightList = ["Road_10_trackRight", "Road_16_trackLeft", "Road_20_trackRight"];

    public List<Spline> splineList = new();

    /// <summary>More room after the first items.</summary>
    public float itemOffsetZ;

    public override void Init()
    {
        base.Init();
        gameType = GameType.StackRoller;
        // Set after base.Init, so that these values stand whatever it does.
        turnLeftRoadList = ["Road_2_left", "Road_4_left", "Road_6_left"];
        turnRightRoadList = ["Road_3_right", "Road_5_right", "Road_7_Right"];
        itemCount = 40;
    }

    static int Draw(int from, int to) => ToolMgr.Instance.RangeWithMax(from, to);

    public override void RandomLevel(GameType type, int lv)
    {
        gameType = type;
        if (type == GameType.None) return;
        curLv = lv;
        lastTurn = RoadTurnType.Line;
        // New lists: the old ones may still be somebody's road.
        (roadList, itemList) = (new(), new());
        coolDownItemDic.Clear();
        // Comes before the first draw: one made earlier would not depend on the level's number.
        Chance.Seed(lv);
        maxLenght = 400;
        int more = Draw(0, 100), turns = Draw(2, 4);
        // Equal ends leave only 3, but the call has its place among the draws, and a constant
        // instead could shift those that follow.
        trackCount = Draw(3, 3);
        // Asks for a road of 400 plus the drawn extra; maxLenght itself stays 400.
        RandomRoad(maxLenght + more, turns);
        splineList = GetSplineList(roadList);
        itemOffsetZ = Draw(15, 20);
        AddItemList(20);
    }

    bool TakeTrack()
    {
        // Once trackCount is 0 the first test ends it and nothing is drawn. Swapping the two tests
        // would change the number of draws, and with it the level.
        if (trackCount < 1 || Draw(0, 2) != 1) return false;
        trackCount--;
        return true;
    }

    /// <summary>
    /// The starting piece is plain and makes no draw for rails.
    /// </summary>
    public override void AddLine(bool start) => AddPiece(!start && TakeTrack() ? OneOf(trackLineList) : lineRoad);

    public override void AddTurn(RoadTurnType type)
    {
        bool hasTrack = TakeTrack();
        // Whatever is not Right takes a left piece.
        AddPiece(OneOf(type == RoadTurnType.Right ? hasTrack ? trackRightList : turnRightRoadList : hasTrack ? trackLeftList : turnLeftRoadList));
    }

    public override void AddItem()
    {
        base.AddItem();
        // Each gap is 5 shorter than the last. From 17 the items get 17, 12, 7 and 2 more, 38 in
        // all; then the value is -3 and this stops.
        if (itemOffsetZ > 0)
        {
            totalItemLength += itemOffsetZ;
            itemOffsetZ -= 5;
        }
        if (curSpawnItemID != 0) CoolDown(curSpawnItemID);
    }

    public override int GetItemIndex()
    {
        Spline next = RoadCtrl.Instance.GetNextTrack(splineList, totalItemLength / roadTotalLength, out float start, out _);
        var fitting = new List<int>();
        for (int i = 1; i <= itemCount; i++)
        {
            // Resting items are out at any time, those in limitItemList only while no item has
            // been placed.
            if (coolDownItemDic.ContainsKey(i) || itemList.Count == 0 && limitItemList.Contains(i)) continue;
            if (GetItemData(itemName + GetItemIndexStr(i)) is not { } data) continue;
            // An item must end before the next rails start, or just there. At 100 with rails from
            // 130, a length of 30 fits and 31 does not. Without further rails all lengths fit.
            if (next == null || start >= totalItemLength + data.length) fitting.Add(i);
        }
        if (fitting.Count == 0) return Skip();
        int chosen = fitting[Chance.Range(0, fitting.Count)];
        if (!notCoolDownItemList.Contains(chosen)) coolDownItemDic[chosen] = new ItemCoolDown { count = coolDownCount };
        return chosen;
    }

    /// <summary>
    /// Counts down the resting items except itemID, the one just placed. A count of 5 goes to 0
    /// over five calls for other items; then the entry is removed and the item may be drawn again.
    /// The loop runs over a copy, as entries go on the way.
    /// </summary>
    public void CoolDown(int itemID)
    {
        foreach ((int id, ItemCoolDown rest) in coolDownItemDic.ToArray())
            if (id != itemID && --rest.count < 1) coolDownItemDic.Remove(id);
    }
}
