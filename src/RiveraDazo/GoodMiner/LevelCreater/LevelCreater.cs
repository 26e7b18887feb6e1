namespace GoodMiner;

/// <summary>
/// Draws levels from the tables of <see cref="SummaryLevelConfig"/>, for their authors: how many ores, of which kinds, and where they lie in a field
/// of 3 × 3 cells. (The misspelt name is fixed.) It needs no scene; ores are plain data.
/// </summary>
public static class LevelCreater
{
    /// <summary>The side of a cell, in canvas units.</summary>
    public const int unit = 360;

    const int NoPlace = -5, Tries = 100_000, Cells = 9;

    /// <summary>The ores of the level that is being made.</summary>
    public static List<OreData> oreList;

    /// <summary>The same by cell: the first is cell 1, at the upper left, the second lies on its right.</summary>
    public static List<List<OreData>> gridList;

    /// <summary>Each call makes another level, and writes it over the file that was there.</summary>
    public static void CreateConfigByLevel(int level)
    {
        Chance.Seed(unchecked((int)Clock.localNow.Ticks));
        Draw(level);
        Log.Warning(oreList.Count + " ores found a place");
        BuildData(level);
    }

    /// <summary>The same without a file; the shared generator decides, as it stands.</summary>
    public static void Draw(int level)
    {
        CreateOreObject(RandomOreListByWeight(SelectOreNum(), SelectOreWeightAndLimitByLevel(level)));
        TryPlaceOrePos();
    }

    public static void BuildData(int level) => Records().WriteToDirectory(level);

    /// <summary>The ores as a level file keeps them.</summary>
    public static LevelConfig Records() => new([.. oreList.Select(ore => new OreDataBase { OreName = ore.OreName, Type = ore.Type, X = ore.X, Y = ore.Y })]);

    public static (int[] weights, int[] limits) SelectOreWeightAndLimitByLevel(int level)
    {
        OreWeight[] kinds = DataManager.Instance.SummaryLevelConfig.OreWeightConfigs[level < 10 ? 0 : level < 21 ? 1 : 2];
        return ([.. kinds.Select(kind => kind.Weight)], [.. kinds.Select(kind => kind.MaxLimit)]);
    }

    public static int SelectOreNum()
    {
        OreCountConfig counts = DataManager.Instance.SummaryLevelConfig.OreCountConfigs;
        return counts.OreCount[Utils.RandomIndex(counts.OreCountWeight)];
    }

    /// <returns>How many of each type, from type 1 on.</returns>
    public static int[] RandomOreListByWeight(int num, (int[] weights, int[] limits) weightAndLimit)
    {
        (int[] weights, int[] limits) = weightAndLimit;
        var counts = new int[DataManager.Instance.OreConfig.OreDatas.Length - 1];
        for (int made = 0; made < num; made++)
        {
            if (!weights.Where((weight, i) => weight > 0 && IsFree(i)).Any())
                throw new InvalidOperationException($"only {made} of {num} ores may come: give one kind with a weight no limit");
            int drawn;
            do drawn = Utils.RandomIndex(weights);
            while (!IsFree(drawn));
            counts[drawn]++;
        }
        return counts;

        // Kept: the first always comes, and a limit of 3 lets two come. The tables reckon with it.
        bool IsFree(int i) => counts[i] == 0 || limits[i] <= 0 || counts[i] + 1 < limits[i];
    }

    public static void CreateOreObject(int[] counts)
    {
        gridList = [.. Enumerable.Range(0, Cells).Select(_ => new List<OreData>())];
        oreList = [.. counts.SelectMany((count, i) => Enumerable.Range(0, count).Select(_ => DataManager.Instance.OreConfig.OreDatas[i].Clone()))];
    }

    /// <summary>The largest take a cell each; the others squeeze in beside them, or leave the level.</summary>
    public static void TryPlaceOrePos()
    {
        List<OreData> bySize = [.. oreList.OrderByDescending(ore => ore.Radius)];
        List<int> free = AllCells();
        for (int i = 0; i < bySize.Count; i++)
            if (InsertInGrid(i < Cells ? free : AllCells(), bySize, i, canRepeat: i >= Cells) == NoPlace) oreList.Remove(bySize[i]);

        static List<int> AllCells() => [.. Enumerable.Range(1, Cells)];
    }

    /// <returns>1, or -5 when the ore finds no place.</returns>
    public static int InsertInGrid(List<int> gridIDs, List<OreData> list, int insertIndex, bool canRepeat)
    {
        OreData ore = list[insertIndex];
        int cell = GetInsertIndex(ore, gridIDs, canRepeat, out Vector2 position);
        if (cell == NoPlace) return NoPlace;
        (ore.X, ore.Y) = (position.x, position.y);
        gridList[cell - 1].Add(ore);
        return 1;
    }

    /// <returns>The cell, which is then taken off the list, or -5.</returns>
    public static int GetInsertIndex(OreData ore, List<int> gridIDs, bool canRepeat, out Vector2 position)
    {
        for (int tries = 0; ; tries++)
        {
            int drawn = Chance.Range(0, gridIDs.Count), cell = gridIDs[drawn];
            position = GetInsertPos(cell, ore);
            if (CheckIsCanInsert(ore, cell, canRepeat, position))
            {
                gridIDs.RemoveAt(drawn);
                return cell;
            }
            // A large ore seldom fits beside another, and gives up sooner.
            if (ore.Radius >= 1 && gridList[cell - 1].Count > 0) tries++;
            if (tries > Tries) return NoPlace;
        }
    }

    /// <summary>Anywhere in the cell where the whole ore is inside.</summary>
    public static Vector2 GetInsertPos(int gridId, OreData ore)
    {
        float room = unit / 2 - ore.Radius * 100, x = GetCenterRectPosXByIndex(gridId), y = GetCenterRectPosYByIndex(gridId);
        return new Vector2(Chance.Range(x - room, x + room), Chance.Range(y - room, y + room));
    }

    public static bool CheckIsCanInsert(OreData ore, int gridID, bool canRepeat, Vector2 position)
    {
        List<OreData> there = gridList[gridID - 1];
        return there.Count == 0
            || canRepeat && there.Count == 1 && Vector2.Distance(position, new Vector2(there[0].X, there[0].Y)) > (ore.Radius + there[0].Radius + 0.8f) * 100;
    }

    public static int GetCenterRectPosXByIndex(int gridId) => (gridId - 1) % 3 * unit - unit;
    public static int GetCenterRectPosYByIndex(int gridId) => unit - (gridId - 1) / 3 * unit;

    public static void ClearPool() => (oreList, gridList) = (null, null);
}
