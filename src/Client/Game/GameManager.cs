namespace Ostrel.Game;

/// <summary>
/// A grid map that scripts build out of scene objects. The cell at x, y is the object named "x_y", with a
/// <see cref="MapGrid"/> on it.
/// </summary>
[ScriptSlots]
public class GameManager : Component
{
    /// <summary>By x and y: 0 is open, anything else blocks.</summary>
    public int[,] mazeArray;
    public int gridWidth, gridHeight;

    public void InitMazeArray() => mazeArray = new int[gridWidth, gridHeight];

    /// <summary>Closes or opens a cell.</summary>
    /// <param name="canReach">Kept: true blocks the cell.</param>
    public void SetReachable(int x, int y, bool canReach)
    {
        mazeArray[x, y] = canReach ? 1 : 0;
        GridCells.Get(x, y).isWall = canReach;
    }
}
