namespace vuskdazudevuvcn;

/// <summary>A block in a level file.</summary>
[Serializable]
public class CubeData
{
    public int index, colorId, type;

    /// <summary>Quarter turns clockwise.</summary>
    public int roteType;
    public int posRow, posCol;

    /// <summary>0 moves freely, 1 along the columns, 2 along the rows, 3 is locked.</summary>
    public int TuoType;

    /// <summary>1 carries a key.</summary>
    public int SuoType;

    /// <summary>How many keys there were when it was locked.</summary>
    public int SuoNum;

    /// <summary>How many steps are its own.</summary>
    public int lastMoveIndex;

    /// <summary>The number of its exit, from 1.</summary>
    public int endPosIndex;
}
