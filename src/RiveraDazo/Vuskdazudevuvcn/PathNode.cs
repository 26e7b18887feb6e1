namespace vuskdazudevuvcn;

/// <summary>A cell of the search. Its costs stay after one, and the next overwrites them.</summary>
public class PathNode
{
    public int x, y;
    public bool isWalkable = true;

    /// <summary>From the start, and at least to the target.</summary>
    public int gCost, hCost;

    /// <summary>The cell before it on the best way so far.</summary>
    public PathNode parent;

    public int FCost => gCost + hCost;
}
