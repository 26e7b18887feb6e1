namespace vuskdazudevuvcn;

public partial class ButtonListener
{
    public void GetColorNum() => NowCZList = Enumerable.Range(1, HaveMaterial.Count).Where(number => HaveMaterial[number - 1]).ToList();

    /// <summary>Gives each run of marked walls a colour of its own, until all chosen ones are dealt; then they begin anew.</summary>
    public bool AddEndPos()
    {
        GetColorNum();
        List<(List<int[]> run, int axis)> runs = [.. level.VerEndPosListNoColor().Select(run => (run, 1)), .. level.HorEndPosListNoColor().Select(run => (run, 0))];
        if (NowCZList.Count == 0)
        {
            Log.Error("色块颜色没有选择");
            return false;
        }
        if (runs.Count == 0)
        {
            Log.Error("没有选择重点");
            return false;
        }
        var pool = new List<int>(NowCZList);
        foreach ((List<int[]> run, int axis) in runs)
        {
            endPosIndex++;
            if (pool.Count == 0) pool.AddRange(NowCZList);
            int drawn = pool[Chance.Range(0, pool.Count)];
            pool.Remove(drawn);
            MakeExit(run, axis, drawn - 1);
        }
        return isEndPosColor = true;
    }

    void MakeExit(List<int[]> run, int axis, int color)
    {
        var exit = new EndPosData { endPosType = axis, colorId = color, endIndex = endPosIndex };
        endPosDataList.Add(exit);
        foreach (int[] cell in run)
        {
            DiKuai tile = level.mapDiKuai[cell[0], cell[1]];
            tile.SetWallColor(caiZhiList[color], color, axis, endPosIndex);
            if (axis == 1) tile.verNum = run.Count;
            else tile.horNum = run.Count;
            DiKuaiData record = tile.dkData;
            (record.posRow, record.posCol, record.verNum, record.horNum) = (tile.row, tile.col, tile.verNum, tile.horNum);
            exit.endDkList.Add(tile);
            tile.edposList[axis] = exit;
            level.DkDataList.Remove(record);
            level.DkDataList.Add(record);
        }
    }
}
