namespace Ostrel.Game;

/// <summary>A place for path searches of the scripts.</summary>
[ScriptSlots]
public class MyPathNode
{
    public int X, Y;
    public bool IsWall;

    /// <param name="unused">Kept: whoever walks, only walls count.</param>
    public bool IsWalkable(object unused) => !IsWall;
}
