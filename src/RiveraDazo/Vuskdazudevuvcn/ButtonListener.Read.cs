/*
 * Rebuilds the bench from a level file. ReadData has CubeInfo read and check the file, clears the
 * old board, hands the data over with Take, and lets CreatMapRead turn it into objects. There the
 * tiles come first, then ReadExits ties exits to them, and ReadCube adds the blocks. The grids,
 * the exit list and the block records are shared with CubeInfo, so Take has to fill them before
 * CreatMapRead runs.
 */
using System.IO;

namespace vuskdazudevuvcn;

public partial class ButtonListener
{
    /// <summary>A level that is missing or damaged leaves the bench as it is.</summary>
    public void ReadData()
    {
        CubeInfo.DataWrapper file;
        // Read also checks the contents, so a damaged level ends here, before DelMapCube touches
        // the board.
        try { file = CubeInfo.Read(level.levelID); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException)
        {
            Log.Error("Level " + level.levelID + " cannot be read: " + e.Message);
            return;
        }
        DelMapCube();
        level.Take(file);
        CreatMapRead();
        // ReadCube takes its blocks from cubeDataList, so the list may only be emptied after
        // CreatMapRead.
        level.ClearData();
    }

    void CreatMapRead()
    {
        // The size grows to the last row and column with floor or a standing wall: a furthest tile
        // at row 6, column 4 gives 7 x 5.
        maxRow = maxCol = nowKongdiNum = 0;
        for (int row = 0; row < CubeInfo.maxRow; row++)
            for (int col = 0; col < CubeInfo.maxCol; col++)
            {
                DiKuai tile = MakeTile(row, col);
                int code = level.gridBase[row, col];
                tile.isDikuai = code != CubeInfo.NoFloor;
                tile.isQiang = code == CubeInfo.Wall;
                tile.HideWalls();
                tile.ReSetDKRead();
                if (!tile.isDikuai) continue;
                (maxRow, maxCol) = (Math.Max(maxRow, row + 1), Math.Max(maxCol, col + 1));
                if (!tile.isQiang) nowKongdiNum++;
            }
        rowText.GetComponentInParent<InputField>().text = maxRow.ToString();
        colText.GetComponentInParent<InputField>().text = maxCol.ToString();
        foreach (DiKuaiData record in level.DkDataList) ReadExits(record);
        // Comes after the exits, because it colours the edge labels by endPosDK and unmarks
        // colourless exits that do not lead off the floor.
        level.SetBianYuanDikuai();
        // So that blocks can be generated anew for the same exits, and new exits get the next numbers.
        endPosIndex = endPosDataList.Count;
        isEndPosColor = level.DkDataList.Count > 0;
        level.cubeNum = 1;
        ReadCube();
        isCreateCube = true;
    }

    void ReadExits(DiKuaiData record)
    {
        DiKuai tile = level.mapDiKuai[record.posRow, record.posCol];
        level.endPosDK[tile.row, tile.col] = 1;
        (tile.idEndPos, tile.dkData, tile.verNum, tile.horNum) = (true, record, record.verNum, record.horNum);
        for (int axis = 0; axis < 2; axis++)
        {
            if (ExitOf(record.endIndexList[axis]) is { } exit)
            {
                tile.edposList[axis] = exit;
                exit.endDkList.Add(tile);
            }
            if (record.endWallList[axis] is < 0 or > 3) continue;
            int color = record.colorIdList[axis];
            tile.SetWallColor(color < 0 ? baseWallMat : caiZhiList[color], color, axis, record.endIndexList[axis]);
            if (record.iceNumList[axis] <= 0) continue;
            // Each axis has two sides, 0 and 1 or 2 and 3, and both get the same ice.
            tile.ShowIce(2 * axis, record.iceNumList[axis]);
            tile.ShowIce(2 * axis + 1, record.iceNumList[axis]);
        }
    }

    EndPosData ExitOf(int number) => number > 0 && number <= endPosDataList.Count ? endPosDataList[number - 1] : null;

    void ReadCube()
    {
        foreach (CubeData data in level.cubeDataList)
        {
            CubeClass block = MakeBlock(level.CubeTypeList[data.type], data.index, data.roteType);
            cubeObjList.Add(block);
            // Keeps the highest number in use; the increment after the loop makes it the next free
            // one, so blocks 1, 2 and 7 give 8.
            level.cubeNum = Math.Max(level.cubeNum, data.index);
            (block.ColorId, block.TuoType, block.SuoType, block.SuoNum, block.lastMoveIndex, block.endPosIndex) =
                (data.colorId, data.TuoType, data.SuoType, data.SuoNum, data.lastMoveIndex, data.endPosIndex);
            // The file stores no count of keys, so they are counted from the blocks that carry
            // one.
            if (data.SuoType == 1) level.yaoshiNum++;
            block.endData = ExitOf(data.endPosIndex);
            block.endData?.AddCube(block);
            block.Paint(caiZhiList[data.colorId]);
            block.ShowLabel();
            if (data.TuoType == CubeClass.Locked) block.Attach(block.suoObj, 180);
            if (data.SuoType == 1) block.Attach(block.yaoshiObj, 180);
            // Lie leaves the grid alone, which already has the block numbers from the file.
            block.Lie(data.posRow, data.posCol);
        }
        level.cubeNum++;
        FindPlaces();
    }
}
