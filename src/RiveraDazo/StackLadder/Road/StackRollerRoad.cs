/*
 * Builds the road of the current level and gives its final object back on Reset. CreateRoad gets
 * piece names and items, from a loaded level or from StackRollerRandom, lays the pieces, spawns
 * the items and ends with SpawnFinal. Init has to come first, because it provides the random
 * generator.
 */
namespace StackLadderEnter;

/// <summary>The ladder's road: a written level or a drawn one, and the stairs behind it.</summary>
public class StackRollerRoad : RoadProxy
{
    /// <summary>From this level on roads are drawn by chance.</summary>
    public const int FirstRandom = 22;

    const string First = "Road_0_start";

    public StackRollerRandom randomLevel;

    /// <summary>The stairs.</summary>
    public GameObject final;

    public override void Init()
    {
        base.Init();
        randomLevel = Util.AddMissingComponent<StackRollerRandom>(gameObject);
        randomLevel.Init();
    }

    public override void CreateRoad()
    {
        base.CreateRoad();
        string type = GameType.StackRoller.ToString();
        int level = GradeMgr.Instance.GetLv(GameType.StackRoller);
        List<string> pieces;
        List<ItemData> items;
        // Level 21 is still loaded by name, as "Level_21"; 22 is the first that is drawn.
        if (level < FirstRandom)
        {
            pieces = RoadLoadMgr.Instance.LoadLevel(type, "Level_" + level, ' ');
            items = RoadLoadMgr.Instance.LoadItem(type, "Level_" + level, ' ');
        }
        else
        {
            randomLevel.RandomLevel(GameType.StackRoller, level);
            (pieces, items) = (randomLevel.roadList, randomLevel.itemList);
        }
        // Checked before the first piece is laid below, so missing data stops the level here.
        if (pieces is null || items is null) throw new InvalidOperationException("Level " + level + " has no road");
        foreach (string piece in pieces.Prepend(First)) AddRoadLine(type + "/Roads/" + piece);
        // The length of the first piece is added to each item's distance: 10 and 25 give 35.
        float start = roadList[0].length;
        foreach (ItemData item in items) SpawnItem(item.name, start + item.distance);
        SpawnFinal();
        foreach (ItemProxy item in itemList) item.RefreshSpline();
    }

    public override void Reset()
    {
        base.Reset();
        // Null when no final object was spawned or its template was missing; then there is nothing
        // to give back.
        if (final != null) ObjectPool.Instance.Reclaim(final, false);
        final = null;
    }

    public void SpawnFinal()
    {
        final = ObjectPool.Instance.GetObj("final");
        if (final == null) return;
        PlaceAtEnd(final.transform, roadList);
        final.SetActive(true);
    }
}
