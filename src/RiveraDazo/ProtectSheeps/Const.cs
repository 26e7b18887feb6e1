namespace ProtectSheeps;

public static class Const
{
    /// <summary>A tap counts for a cell when it lies closer than this to its middle, along both axes.</summary>
    public const float NodeR = 0.18f;

    /// <summary>Cells in a row of the meadow: so much further in the count lies the cell behind somebody's head.</summary>
    public const int RowGridNum = 16;

    /// <summary>The template of stakes.</summary>
    public const string O_Wood = "ToolsWood";
}
