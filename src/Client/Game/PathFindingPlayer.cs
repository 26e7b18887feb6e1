namespace Ostrel.Game;

/// <summary>Finds ways over a grid map for a figure that scripts move.</summary>
[ScriptSlots]
public class PathFindingPlayer : Component
{
    public GameManager Game;

    /// <summary>
    /// Takes <see cref="iType"/>, the world places of all cells of the way, and the coordinates of those cells that the
    /// figure may walk before an event stops it. Both lists are empty when there is no way.
    /// </summary>
    public Action<int, List<Vector3>, List<Vector2>> pathHandle;

    int index;
    public int iType { get => index; set => index = value; }

    /// <param name="srcPos">In cells, as is the other.</param>
    public void GetPathRoute(Vector2 srcPos, Vector2 desPos)
    {
        var maze = new Maze(Game.mazeArray);
        Point start = new(Round(srcPos.x), Round(srcPos.y)), end = new(Round(desPos.x), Round(desPos.y));
        var positions = new List<Vector3>();
        var path = new List<Point>();
        for (Point at = maze.FindPath(start, end, true); at is not null; at = at.ParentPoint)
        {
            positions.Add(GridCells.Get(at.X, at.Y).transform.position);
            path.Add(at);
        }
        positions.Reverse();
        path.Reverse();
        pathHandle(index, positions, CheckEvents(path));
    }

    // Halves go to the even neighbour.
    int Round(float place) => (int)MathF.Round(place);

    List<Vector2> CheckEvents(List<Point> path)
    {
        var realPositions = new List<Vector2>();
        for (int i = 0; i < path.Count; i++)
        {
            MapGrid cell = GridCells.Get(path[i].X, path[i].Y);
            if (i > 0 && cell.eventSid != 0) break;
            realPositions.Add(new Vector2(path[i].X, path[i].Y));
            if (Array.Exists(cell.autoEventSid, sid => sid != 0)) break;
        }
        return realPositions;
    }
}
