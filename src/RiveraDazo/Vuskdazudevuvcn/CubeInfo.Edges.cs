namespace vuskdazudevuvcn;

public sealed partial class CubeInfo
{
    /// <summary>Finds the edge of the floor anew, and shows the walls around it.</summary>
    public void SetBianYuanDikuai()
    {
        for (int row = 0; row < maxRow; row++)
            for (int col = 0; col < maxCol; col++)
            {
                DiKuai tile = mapDiKuai[row, col];
                bool isEdge = gridBase[row, col] == 0 && sides.Any(side => IsOutside(row + side.row, col + side.col));
                bianYuanDK[row, col] = isEdge ? 1 : 0;
                tile.isBianYuan = isEdge;
                tile.HideWalls();
                for (int axis = 0; axis < 2; axis++)
                    // An exit that leads onto floor now, or from none, is no exit any more.
                    if (tile.endWallList[axis] is >= 0 and var side && tile.colorIdList[axis] == -1 && !(isEdge && IsOutside(row + sides[side].row, col + sides[side].col)))
                        tile.Unmark(axis);
                if (isEdge)
                {
                    tile.label.color = endPosDK[row, col] == 1 ? DiKuai.green : DiKuai.red;
                    ShowWall(row, col);
                }
                else
                {
                    endPosDK[row, col] = 0;
                    tile.label.color = Color.white;
                }
            }
    }

    /// <summary>A standing wall is inside: it makes no edge.</summary>
    bool IsOutside(int row, int col) => !IsOnBoard(row, col) || gridBase[row, col] == NoFloor;

    public void ShowWall(int row, int col)
    {
        for (int side = 0; side < sides.Length; side++)
            if (IsOutside(row + sides[side].row, col + sides[side].col)) mapDiKuai[row, col].wallList[side].SetActive(true);
    }

    public void EndPosChange(DiKuai dk)
    {
        endPosDK[dk.row, dk.col] = dk.idEndPos ? 1 : 0;
        dk.ColorLabel();
    }

    /// <summary>Neighbouring exits without a colour, as lists of [row, column]: down the rows, or along the columns.</summary>
    public List<List<int[]>> VerEndPosListNoColor() => Runs(1, false);
    public List<List<int[]>> HorEndPosListNoColor() => Runs(0, false);

    /// <summary>The same from any exit. A coloured one does not go on, so each is alone.</summary>
    public List<List<int[]>> VerEndPosList() => Runs(1, true);
    public List<List<int[]>> HorEndPosList() => Runs(0, true);

    List<List<int[]>> Runs(int axis, bool colored)
    {
        var runs = new List<List<int[]>>();
        var left = (int[,])endPosDK.Clone();
        for (int row = 0; row < maxRow; row++)
            for (int col = 0; col < maxCol; col++)
            {
                DiKuai first = mapDiKuai[row, col];
                if (left[row, col] != 1 || first.endWallList[axis] < 0 || (!colored && first.colorIdList[axis] != -1)) continue;
                var run = new List<int[]>();
                int r = row, c = col;
                do
                {
                    run.Add([r, c]);
                    left[r, c] = 0;
                    if (axis == 1) r++;
                    else c++;
                }
                while (IsOnBoard(r, c) && mapDiKuai[r, c] is var next && next.endWallList[axis] == first.endWallList[axis] && next.colorIdList[axis] == -1
                       && (axis == 0 || left[r, c] == 1));
                runs.Add(run);
            }
        return runs;
    }
}
