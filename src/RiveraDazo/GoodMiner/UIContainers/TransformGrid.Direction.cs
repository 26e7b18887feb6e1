namespace GoodMiner;

public partial class TransformGrid
{
    /// <summary>Which way a line runs.</summary>
    public enum Direction { Horizontal = 0, Vertical = 1 }
}
