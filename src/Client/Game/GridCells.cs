namespace Ostrel.Game;

/// <summary>Finds the cells of a grid by their names, which is all that ties them to their places.</summary>
static class GridCells
{
    public static MapGrid Get(int x, int y)
    {
        string name = x + "_" + y;
        GameObject cell = GameObject.Find(name);
        if (cell == null) throw new InvalidOperationException("There is no cell '" + name + "' in the scene");
        return cell.TryGetComponent(out MapGrid grid) ? grid : throw new InvalidOperationException("The object '" + name + "' has no MapGrid");
    }
}
