namespace vuskdazudevuvcn;

/// <summary>A tile with exits in a level file. The lists have an entry for each axis.</summary>
[Serializable]
public class DiKuaiData
{
    public int posRow, posCol;

    /// <summary>Always 0; games read the lists.</summary>
    public int colorId, endWall, iceNum, endPosIndex;

    /// <summary>How many tiles the exits of axis 1 and axis 0 take up.</summary>
    public int verNum, horNum;

    /// <summary>The side on which the exit lies, its colour, its ice and its number from 1.</summary>
    public List<int> endWallList = [-1, -1], colorIdList = [-1, -1], iceNumList = [0, 0], endIndexList = [-1, -1];
}
