namespace vuskdazudevuvcn;

/// <summary>An exit: neighbouring walls of one colour.</summary>
[Serializable]
public class EndPosData
{
    /// <summary>Always empty.</summary>
    public List<int> endPosList;
    public int colorId = -1, iceNum;

    /// <summary>Its axis: 0 lies along a row, 1 along a column.</summary>
    public int endPosType;

    /// <summary>Its own number, from 1.</summary>
    public int endIndex;

    /// <summary>The highest number among its blocks.</summary>
    public int LastCubeIndex;

    [NotStored] public List<DiKuai> endDkList = new();
    [NotStored] public List<CubeClass> cubeList = new();

    public void AddCube(CubeClass block)
    {
        LastCubeIndex = Math.Max(LastCubeIndex, block.index);
        cubeList.Add(block);
    }

    public void DelCube(CubeClass block)
    {
        cubeList.Remove(block);
        if (LastCubeIndex == block.index && cubeList.Count > 0) LastCubeIndex = cubeList[^1].index;
    }
}
