namespace GoodMiner;

/// <summary>Lays objects out in rows and columns.</summary>
public partial class TransformGrid : Component
{
    /// <summary>Before what lies behind the grid.</summary>
    const float Depth = -0.1f;

    public Direction direction;

    /// <summary>From column to column, and from row to row.</summary>
    public Vector2 spacing;

    /// <summary>Of the first cell, from the grid's own place.</summary>
    public Vector3 startPos;

    /// <summary>Cells in a line.</summary>
    public int lineNum = 1;
    public List<GameObject> itemList = new();

    public override void Awake() => lineNum = Math.Max(lineNum, 1);

    public void AddItem(GameObject obj)
    {
        itemList.Add(obj);
        Arrange();
    }

    public void RemoveItemByRef(GameObject obj)
    {
        if (itemList.Remove(obj)) Destroy(obj);
        Arrange();
    }

    public void RemoveItemByIndex(int index)
    {
        if (index >= itemList.Count || itemList[index] == null) return;
        Destroy(itemList[index]);
        itemList.RemoveAt(index);
        Arrange();
    }

    void Arrange()
    {
        for (int i = 0; i < itemList.Count; i++)
            if (itemList[i] != null) itemList[i].transform.position = GetPos(i + 1);
    }

    /// <param name="n">From 1.</param>
    public Vector3 GetPos(int n)
    {
        (int row, int col) = Math.DivRem(n - 1, lineNum);
        if (direction == Direction.Vertical) (row, col) = (col, row);
        Vector3 grid = transform.position;
        return new Vector3(grid.x + startPos.x + spacing.x * col, grid.y + startPos.y + spacing.y * row, Depth);
    }
}
