/*
 * Builds a level as two lists of template names: RandomRoad fills roadList, then AddItemList fills
 * itemList up to the road's length, so the road must come first. Subclasses choose the pieces and
 * groups through AddLine, AddTurn and GetItemIndex, and RandomLevel is their entry. Lengths are
 * measured on the templates and cached by name. All draws share one order, so adding or moving a
 * draw changes the levels that players get.
 */
namespace StackLadderEnter;

/// <summary>Draws a road and what stands on it. A level's number always gives the same ones.</summary>
public abstract class RandomLevelCtrl : SingletonMonoBehavior<RandomLevelCtrl>
{
    const float Step = 10;

    public GameType gameType;
    public int curLv = 1;

    public string lineRoad = "Road_1_line";
    public List<string> turnLeftRoadList = ["Road_2_left", "Road_4_left", "Road_6_left"], turnRightRoadList = ["Road_3_right", "Road_5_right", "Road_7_Right"];

    /// <summary>A number of three digits follows.</summary>
    public string itemName = "ItemGroup_";
    public int itemCount;
    public string checkPointName = "Item_point01";

    public List<string> roadList = new();
    public List<ItemData> itemList = new();

    public RoadTurnType lastTurn;

    /// <summary>Of the road so far, and as long as it shall be. (The name is fixed.)</summary>
    public float roadTotalLength, maxLenght;

    /// <summary>Where the next item goes.</summary>
    public float totalItemLength;

    /// <summary>The group chosen last; 0 is none.</summary>
    public int curSpawnItemID;
    public int checkPointCount, maxCheckPoint;
    public float checkDis = 100;

    public Dictionary<string, float> roadLengthDic = new();
    public Dictionary<string, RandomItemData> itemDataDic = new();
    public Dictionary<string, Spline> splineDic = new();

    // Roads come and go with their game, and each has its own.
    public override void Awake() { }

    /// <summary>
    /// The caches are keyed by name without the game type, so they must be emptied when gameType
    /// changes.
    /// </summary>
    public virtual void Init()
    {
        roadLengthDic.Clear();
        itemDataDic.Clear();
        splineDic.Clear();
    }

    public abstract void RandomLevel(GameType type, int lv);

    /// <summary>
    /// The road ends with the first piece that reaches maxLength, so it may be longer by part of a
    /// piece, and by the turns still left over.
    /// </summary>
    public virtual void RandomRoad(float maxLength, int allowTurnCount)
    {
        roadTotalLength = 0;
        AddLine(true);
        AddLine(true);
        // With lines of no length the loop below might never end.
        if (roadTotalLength <= 0) throw new InvalidOperationException(lineRoad + " has no length, so no road gets " + maxLength + " long");
        while (roadTotalLength < maxLength)
        {
            bool turns = ToolMgr.Instance.RangeWithMax(0, 1) == 1;
            if (turns && allowTurnCount > 0)
            {
                Turn();
                allowTurnCount--;
            }
            else AddLine(false);
        }
        // Turns the draws did not use go at the end, so the road gets its full number of them.
        for (; allowTurnCount > 0; allowTurnCount--) Turn();
    }

    /// <summary>Left and right by turns.</summary>
    void Turn()
    {
        // Only the first turn is drawn; later ones alternate.
        lastTurn = lastTurn switch
        {
            RoadTurnType.Left => RoadTurnType.Right,
            RoadTurnType.Right => RoadTurnType.Left,
            _ => ToolMgr.Instance.RangeWithMax(0, 1) == 1 ? RoadTurnType.Left : RoadTurnType.Right,
        };
        AddTurn(lastTurn);
    }

    public abstract void AddLine(bool start);
    public abstract void AddTurn(RoadTurnType type);

    protected void AddPiece(string name)
    {
        roadList.Add(name);
        roadTotalLength += GetRoadLength(name);
    }

    protected static string OneOf(List<string> names) => names[Chance.Range(0, names.Count)];

    public virtual void AddItemList(float startDis)
    {
        // itemList is added to, not emptied, here.
        totalItemLength = startDis;
        checkPointCount = 0;
        while (totalItemLength < roadTotalLength) AddItem();
        // The last item may reach past the road, so straight pieces are added to the nearest whole
        // number: 130 too far with pieces of 50 is 2.6, so 3 are added.
        int missing = (int)MathF.Round((totalItemLength - roadTotalLength) / GetRoadLength(lineRoad));
        for (int i = 0; i < missing; i++) AddLine(true);
    }

    public virtual void AddItem()
    {
        curSpawnItemID = GetItemIndex();
        // Whoever returns 0 must have moved totalItemLength on, as Skip does, or AddItemList would
        // not end.
        if (curSpawnItemID == 0) return;
        string name = itemName + GetItemIndexStr(curSpawnItemID);
        if (GetItemData(name) is not { } data) return;
        // A group of no length would leave the next one at the same place, and the loop could run
        // forever.
        if (data.length <= 0) throw new InvalidOperationException(name + " has no length; give it a child 'finalPoint'");
        itemList.Add(new ItemData { name = name, distance = totalItemLength });
        totalItemLength += data.length;
        // Check points fall after the first item to end at or beyond each multiple of checkDis:
        // with 100, an item ending at 130 brings the first, and the next waits for 200.
        if (checkPointCount >= maxCheckPoint || totalItemLength < checkDis * (checkPointCount + 1)) return;
        itemList.Add(new ItemData { name = checkPointName, distance = totalItemLength });
        checkPointCount++;
        totalItemLength += GetItemData(checkPointName)?.length ?? 0;
    }

    /// <summary>Nothing fits here: further on, perhaps.</summary>
    protected int Skip()
    {
        totalItemLength += Step;
        return 0;
    }

    public abstract int GetItemIndex();

    /// <summary>
    /// 7 becomes "007", so the template is "ItemGroup_007".
    /// </summary>
    public string GetItemIndexStr(int index) => index.ToString("000");

    Spline Template(string name)
    {
        GameObject template = ObjectPool.Instance.GetPrefab(gameType + "/Roads/" + name);
        return template == null ? null : template.GetComponent<Spline>();
    }

    public float GetRoadLength(string name)
    {
        if (roadLengthDic.TryGetValue(name, out float length)) return length;
        Spline spline = Template(name);
        // A missing template counts as 0 and is not cached, so it is looked up again next time.
        return spline == null ? 0 : roadLengthDic[name] = spline.length;
    }

    /// <returns>Null without a template.</returns>
    public RandomItemData GetItemData(string name)
    {
        if (itemDataDic.TryGetValue(name, out RandomItemData data)) return data;
        GameObject template = ObjectPool.Instance.GetPrefab(gameType + "/Item/" + name);
        if (template == null) return null;
        // The component is added to the template itself, and GetData must run before its lengths
        // are read.
        ItemProxy item = Util.AddMissingComponent<ItemProxy>(template);
        item.GetData();
        return itemDataDic[name] = new RandomItemData { length = item.length, addHeight = item.addHeight, reduceHeight = item.reduceHeight };
    }

    /// <summary>
    /// Names without a spline are left out, so the result can be shorter than names. A repeated
    /// name gives the same template's spline again, not a copy.
    /// </summary>
    public List<Spline> GetSplineList(List<string> names)
    {
        var splines = new List<Spline>();
        foreach (string name in names)
        {
            if (!splineDic.TryGetValue(name, out Spline spline))
            {
                spline = Template(name);
                if (spline != null) splineDic[name] = spline;
            }
            if (spline != null) splines.Add(spline);
        }
        return splines;
    }
}
