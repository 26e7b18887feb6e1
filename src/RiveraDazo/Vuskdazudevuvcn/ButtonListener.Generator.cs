using System.Collections;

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

    /// <summary>Draws blocks for the free tiles, and lets them in one after the other.</summary>
    public void CreatCube()
    {
        if (dikuaiList.Count == 0)
        {
            Log.Error("先创建地图");
            return;
        }
        reSetInfo(false);
        if (!isEndPosColor && !AddEndPos())
        {
            Log.Error("终点创建失败,看具体红色log");
            return;
        }
        level.isCreatCube = true;
        if (needKongdiNum == 0)
        {
            Log.Error("需要的空地为0");
            return;
        }
        List<createCube> active = level.CubeTypeList.Where(type => type.randomWeightBase != 0).ToList();
        if (active.Count == 0)
        {
            Log.Error("所有方块权重都为0");
            return;
        }
        if (nowKongdiNum - active.Sum(type => type.needDikuaiNum) < needKongdiNum)
        {
            Log.Error("有权重的方块相加需要占地地块大于最低空值地块");
            return;
        }
        DrawTypes(active);
        isCreateCube = true;
        Work(CreatCubeIEn());
    }

    void DrawTypes(List<createCube> active)
    {
        CubeTypeList.Clear();
        for (int free = nowKongdiNum; free > needKongdiNum; free -= CubeTypeList[^1].needDikuaiNum)
        {
            int sum = 0;
            List<createCube> fitting = active.Where(type => free - type.needDikuaiNum > needKongdiNum).ToList();
            foreach (createCube type in fitting)
            {
                type.randomWeightMinNum = sum;
                type.randomWeightMaxNum = sum += type.randomWeightBase;
            }
            if (fitting.Count == 0)
            {
                Log.Info("没有空余地方,生成结束");
                return;
            }
            int drawn = Chance.Range(0, sum);
            CubeTypeList.Add(fitting.Find(type => drawn < type.randomWeightMaxNum));
        }
    }

    public IEnumerator CreatCubeIEn()
    {
        foreach (createCube type in CubeTypeList)
        {
            if (level.cubeNum >= CubeInfo.Wall) yield break;
            CubeClass block = MakeBlock(type, level.cubeNum, Chance.Range(0, 4));
            if (CreatCubeMovePath(block, block.name)) yield return LetIn(block);
            else
            {
                DestroyNow(block.gameObject);
                yield return null;
            }
        }
    }

    CubeClass MakeBlock(createCube type, int index, int turns)
    {
        CubeClass block = Copy(type.cubeObj, GameObject.Find("Cubeparent").transform).GetComponent<CubeClass>();
        (block.cubeType, block.index, block.roteType, block.TuoType) = (type.cubeType, index, turns, type.TuoType);
        block.name = "Cube:" + index;
        block.transform.eulerAngles = new Vector3(0, turns * 90, 0);
        block.SetBaseInfo(true);
        return block;
    }

    /// <summary>Takes a block that lies at its exit into the level, and shows it walking in.</summary>
    /// <returns>That walk; null when it stays where it is.</returns>
    Tween LetIn(CubeClass block)
    {
        level.cubeNum++;
        cubeObjList.Add(block);
        block.MovePosPath();
        Log.Warning(block.name + ",colorId:" + block.ColorId);
        block.Paint(caiZhiList[block.ColorId]);
        came?.Invoke(block);
        return block.movePath.Count == 0 ? null : block.transform.TweenPath(block.movePath.ToArray(), StepSeconds, smooth: false).Ease(Ease.Linear);
    }

    /// <summary>One more block, through the side of a tile that somebody clicked.</summary>
    public void AddCube(DiKuai dk, int type)
    {
        List<createCube> list0 = new(), list9 = new();
        List<int> from0 = new(), from9 = new();
        int num0Range = 0, num9Range = 0;
        bool isAcross = type < 2;
        foreach (createCube entry in level.CubeTypeList.Where(entry => entry.randomWeightBase != 0))
        {
            cubeSetting flat = level.cubeTypeInfo[entry.cubeType, 0];
            // A quarter turn swaps the two lengths.
            (int length0, int length9) = isAcross ? (flat.rows, flat.cols) : (flat.cols, flat.rows);
            int run = isAcross ? dk.horNum : dk.verNum;
            if (run >= length0) Take(list0, from0, ref num0Range, length0, "0", ",num0Range:");
            if (run >= length9) Take(list9, from9, ref num9Range, length9, "90", ",num9Range:");

            void Take(List<createCube> list, List<int> starts, ref int range, int length, string degrees, string label)
            {
                list.Add(entry);
                starts.Add(range);
                range += entry.randomWeightBase;
                Log.Warning(entry.cubeType + " 类型方块" + degrees + "度的时候," + (isAcross ? "竖直可以,Z:" : "水平可以,X:") + length + label + range);
            }
        }
        if (list0.Count > 0 && (list9.Count == 0 || Chance.Range(0, 2) == 1))
            CreatCubeZhiDin(list0[GetRangeCube(list0, from0, num0Range)], dk, type, 2 * Chance.Range(0, 2));
        else if (list9.Count > 0)
            CreatCubeZhiDin(list9[GetRangeCube(list9, from9, num9Range)], dk, type, 2 * Chance.Range(0, 2) + 1);
        else Log.Warning("单前终点无法满足选择的地块,请从新选择");
    }

    /// <param name="randList">Where each one's part of the range begins.</param>
    public int GetRangeCube(List<createCube> cubeList, List<int> randList, int maxRange)
    {
        int seed = Chance.Range(0, maxRange);
        int found = randList.FindLastIndex(start => start <= seed);
        Log.Warning("maxRange:" + maxRange + ",seed:" + seed + ",type:" + found);
        return found;
    }

    /// <param name="_roteType">-1 takes any.</param>
    public void CreatCubeZhiDin(createCube cubeType, DiKuai dk, int wallType, int _roteType)
    {
        // Blocks that are still coming in would take the same number; higher ones mean walls on the board.
        if (isBusy && undone == 0 || level.cubeNum >= CubeInfo.Wall) return;
        ShowAllBlocks();
        CubeClass block = MakeBlock(cubeType, level.cubeNum, _roteType == -1 ? Chance.Range(0, 4) : _roteType);
        if (!CreatCubeMovePathDinZhi(block, dk, wallType))
        {
            DestroyNow(block.gameObject);
            Log.Warning("无法加入,请空出地方");
            return;
        }
        Assign(block, dk, DiKuai.AxisOf(wallType));
        LetIn(block);
    }

    static void Assign(CubeClass block, DiKuai dk, int axis)
    {
        (block.ColorId, block.endPosIndex, block.endData) = (dk.colorIdList[axis], dk.endIndexList[axis], dk.edposList[axis]);
        block.endData.AddCube(block);
    }
}
