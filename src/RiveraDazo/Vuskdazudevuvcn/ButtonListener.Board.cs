namespace vuskdazudevuvcn;

public partial class ButtonListener
{
    public void CreatMap()
    {
        if (dikuaiList.Count > 0)
        {
            Log.Warning("已经有地图了,先删除");
            return;
        }
        if (int.TryParse(rowText.text, out int rows)) maxRow = Math.Clamp(rows, 1, CubeInfo.maxRow);
        if (int.TryParse(colText.text, out int cols)) maxCol = Math.Clamp(cols, 1, CubeInfo.maxCol);
        nowKongdiNum = maxRow * maxCol;
        for (int row = 0; row < CubeInfo.maxRow; row++)
            for (int col = 0; col < CubeInfo.maxCol; col++)
            {
                DiKuai tile = MakeTile(row, col);
                tile.isDikuai = row < maxRow && col < maxCol;
                level.gridBase[row, col] = tile.isDikuai ? 0 : CubeInfo.NoFloor;
                level.endPosDK[row, col] = 0;
                tile.ShowMarks();
            }
        level.SetBianYuanDikuai();
    }

    DiKuai MakeTile(int row, int col)
    {
        GameObject made = Copy(dikuai, new Vector3(row + 0.5f, 0, col + 0.5f), Rotation.identity, GameObject.Find("DiKuaiparent").transform);
        made.name = "D:" + row + "_" + col;
        dikuaiList.Add(made);
        DiKuai tile = made.GetComponent<DiKuai>();
        (tile.row, tile.col, tile.btl) = (row, col, this);
        tile.label.text = row + "_" + col;
        tile.label.gameObject.SetActive(isShowDKPos);
        level.mapDiKuai[row, col] = tile;
        return tile;
    }

    /// <summary>Clears the blocks and their steps, and takes what the board is from its tiles.</summary>
    /// <param name="isDelCube">Exits keep their colours, also those that may be marked anew.</param>
    public void reSetInfo(bool isDelCube)
    {
        StopWork();
        foreach (CubeClass block in cubeObjList)
            if (block != null) DestroyNow(block.gameObject);
        if (!isDelCube && !isEndPosColor)
            foreach (DiKuai tile in dikuaiList.Select(made => made.GetComponent<DiKuai>()))
            {
                tile.SetWallColor(baseWallMat, -1, -1, -1);
                // Marked ones must show, in case that no colour can be given now.
                foreach (int side in tile.endWallList.Where(side => side >= 0)) tile.SetWallColorNoScale(tile.WhiteMat, side);
            }
        level.grid = (int[,])level.gridBase.Clone();
        foreach (EndPosData exit in endPosDataList)
        {
            exit.cubeList.Clear();
            exit.LastCubeIndex = 0;
        }
        cubeObjList.Clear();
        CubeTypeList.Clear();
        level.ForgetSteps();
        undone = 0;
        level.ClearData();
        level.cubeNum = 1;
        level.yaoshiNum = 0;
        level.isCreatCube = false;
    }

    /// <summary>Clears the blocks only.</summary>
    public void DelCube()
    {
        isCreateCube = false;
        reSetInfo(true);
    }

    /// <summary>Clears everything.</summary>
    public void DelMapCube()
    {
        foreach (GameObject tile in dikuaiList) DestroyNow(tile);
        dikuaiList.Clear();
        isEndPosColor = isCreateCube = false;
        endPosIndex = 0;
        // A new list: the old one may be what a file gave.
        endPosDataList = new();
        reSetInfo(false);
        level.DkDataList = new();
    }
}
