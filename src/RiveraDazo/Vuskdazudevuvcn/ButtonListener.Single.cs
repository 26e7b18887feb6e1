/*
 * Adds a single block to the board through a clicked exit. AddCube sorts the kinds that fit the
 * exit's width by rotation, and GetRangeCube draws one by weight. CreatCubeZhiDin then makes the
 * block and looks for its path; without one the block is destroyed, otherwise Assign gives it the
 * exit's colour and LetIn takes over.
 */
namespace vuskdazudevuvcn;

public partial class ButtonListener
{
    /// <summary>One more block, through the side of a tile that somebody clicked.</summary>
    public void AddCube(DiKuai dk, int type)
    {
        // Names with 0 belong to rotations 0 and 2, names with 9 to rotations 1 and 3; a kind can
        // be in both lists.
        List<createCube> list0 = new(), list9 = new();
        List<int> from0 = new(), from9 = new();
        int num0Range = 0, num9Range = 0;
        bool isAcross = type < 2;
        foreach (createCube entry in level.CubeTypeList.Where(entry => entry.randomWeightBase != 0))
        {
            cubeSetting flat = level.cubeTypeInfo[entry.cubeType, 0];
            // A quarter turn swaps the two lengths.
            (int length0, int length9) = isAcross ? (flat.rows, flat.cols) : (flat.cols, flat.rows);
            // For a shape of 2 rows and 3 columns and type 0, the lengths are 2 and 3, so a horNum
            // of 2 admits only the even rotations.
            int run = isAcross ? dk.horNum : dk.verNum;
            if (run >= length0) Take(list0, from0, ref num0Range, length0, "0", ",num0Range:");
            if (run >= length9) Take(list9, from9, ref num9Range, length9, "90", ",num9Range:");

            void Take(List<createCube> list, List<int> starts, ref int range, int length, string degrees, string label)
            {
                list.Add(entry);
                // Noted before the range grows: weights 3, 1 and 2 give starts 0, 3 and 4 and a
                // range of 6.
                starts.Add(range);
                range += entry.randomWeightBase;
                Log.Warning(entry.cubeType + " 类型方块" + degrees + "度的时候," + (isAcross ? "竖直可以,Z:" : "水平可以,X:") + length + label + range);
            }
        }
        // When both lists have entries, an even draw picks the list, whatever the weights in it.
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
        // With starts 0, 3 and 4, seed 3 finds entry 1 and seed 5 entry 2. The first start must be
        // 0, or a low seed would give -1.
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
        // Only a block that has found its path joins the exit, so a failed one need not be taken
        // off it.
        Assign(block, dk, DiKuai.AxisOf(wallType));
        LetIn(block);
    }

    /// <summary>
    /// The tile must have an exit on this axis, as endData is used at once.
    /// </summary>
    static void Assign(CubeClass block, DiKuai dk, int axis)
    {
        (block.ColorId, block.endPosIndex, block.endData) = (dk.colorIdList[axis], dk.endIndexList[axis], dk.edposList[axis]);
        block.endData.AddCube(block);
    }
}
