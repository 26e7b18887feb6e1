namespace RiveraDazo.ZadeDud;

/// <summary>A cell of a wall.</summary>
[Serializable]
public class ZadedudMapTile
{
    /// <summary>Down, right, up, left: the order in which neighbours are asked.</summary>
    public static readonly Vector2[] directions = [new(0, -0.5f), new(0.5f, 0), new(0, 0.5f), new(-0.5f, 0)];

    /// <summary>Its middle.</summary>
    public Vector2 point;
    [NotStored] public List<ZadedudMapTile> allTiles;
    [NotStored] public bool isHorizontalSearched, isVerticalSearched;

    /// <summary>It is drawn as part of a longer piece.</summary>
    public bool isInContinous;
    public bool[] hasTileArr = new bool[4];

    /// <summary>Its neighbours, always in the order "dlur".</summary>
    public string type = "";

    public ZadedudMapTile Beside(Vector2 way) => allTiles.Find(tile => tile.point == point + way);

    public void FindNeighbours()
    {
        hasTileArr = [.. directions.Select(way => Beside(way) is not null)];
        type = (hasTileArr[0] ? "d" : "") + (hasTileArr[3] ? "l" : "") + (hasTileArr[2] ? "u" : "") + (hasTileArr[1] ? "r" : "");
    }
}
