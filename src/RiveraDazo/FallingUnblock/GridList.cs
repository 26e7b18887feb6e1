namespace FallingUnblock;

/// <summary>A row of the board: for each cell the box that fills it, or null.</summary>
[Serializable]
public class GridList
{
    public List<GameObject> gridList = new();
}
