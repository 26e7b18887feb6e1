namespace Ostrel.Game;

/// <summary>Searches one shortest way through a grid, from edge to edge. Each search needs a maze of its own.</summary>
[ScriptSlots]
public class Maze
{
    public const int OBLIQUE = 14, STEP = 10;

    /// <summary>By x and y: 0 is open.</summary>
    public int[,] MazeArray { get; private set; }

    /// <summary>Found and not looked around from yet.</summary>
    readonly List<Point> OpenList = new();

    /// <summary>The same by x and y, and where the search is done: looking through lists takes seconds on a large grid.</summary>
    readonly Point[,] found;
    readonly bool[,] isClosed;

    public Maze(int[,] maze)
    {
        MazeArray = maze;
        (found, isClosed) = (new Point[maze.GetLength(0), maze.GetLength(1)], new bool[maze.GetLength(0), maze.GetLength(1)]);
    }

    bool IsInside(Point point) => point.X >= 0 && point.Y >= 0 && point.X < found.GetLength(0) && point.Y < found.GetLength(1);
    Point Found(Point point) => IsInside(point) ? found[point.X, point.Y] : null;

    /// <summary>The end, whose parents lead back to the start; null when there is no way, or when it begins at its end.</summary>
    /// <param name="IsIgnoreCorner">Kept: there are no slanting steps, so it changes nothing.</param>
    public Point FindPath(Point start, Point end, bool IsIgnoreCorner)
    {
        OpenList.Add(start);
        while (OpenList.Count != 0)
        {
            Point tempStart = OpenList.MinPoint();
            OpenList.Remove(tempStart);
            if (IsInside(tempStart)) (found[tempStart.X, tempStart.Y], isClosed[tempStart.X, tempStart.Y]) = (null, true);
            foreach (Point point in SurrroundPoints(tempStart, IsIgnoreCorner))
                if (Found(point) is not null) FoundPoint(tempStart, point);
                else NotFoundPoint(tempStart, end, point);
            if (Found(end) is { } last) return last;
        }
        return null;
    }

    // All steps cost the same, so the first way to a cell is as short as any later one, and only the fresh point changes.
    public void FoundPoint(Point tempStart, Point point)
    {
        int G = CalcG(tempStart, point);
        if (G >= point.G) return;
        point.ParentPoint = tempStart;
        point.G = G;
        point.CalcF();
    }

    public void NotFoundPoint(Point tempStart, Point end, Point point)
    {
        point.ParentPoint = tempStart;
        point.G = CalcG(tempStart, point);
        point.H = CalcH(end, point);
        point.CalcF();
        OpenList.Add(point);
        found[point.X, point.Y] = point;
    }

    public int CalcG(Point start, Point point)
    {
        int step = Math.Abs(point.X - start.X) + Math.Abs(point.Y - start.Y) == 2 ? OBLIQUE : STEP;
        return step + (point.ParentPoint?.G ?? 0);
    }

    public int CalcH(Point end, Point point) => (Math.Abs(point.X - end.X) + Math.Abs(point.Y - end.Y)) * STEP;

    /// <summary>The neighbours that can be stepped on. (The name is fixed: scripts put functions in its place.)</summary>
    public List<Point> SurrroundPoints(Point point, bool IsIgnoreCorner)
    {
        var around = new List<Point>(9);
        for (int x = point.X - 1; x <= point.X + 1; x++)
            for (int y = point.Y - 1; y <= point.Y + 1; y++)
                if (x >= 0 && y >= 0 && x < MazeArray.GetLength(0) && y < MazeArray.GetLength(1) && CanReach(point, x, y, IsIgnoreCorner))
                    around.Add(x, y);
        return around;
    }

    public bool CanReach(int x, int y) => MazeArray[x, y] == 0;

    public bool CanReach(Point start, int x, int y, bool IsIgnoreCorner) =>
        CanReach(x, y) && !isClosed[x, y] && Math.Abs(x - start.X) + Math.Abs(y - start.Y) == 1;
}
