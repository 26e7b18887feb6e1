/*
 * Makes a grid with a fixed column count ask for only as much width as its children can fill,
 * replacing the width that the base class has just worked out. Grids with another constraint keep
 * the base result. The static helpers stand apart: one copies layout settings, the others throw.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>A grid that asks for no more columns than it has children.</summary>
public class GridLayoutGroupEx : GridLayout
{
    public override void CalculateLayoutInputHorizontal()
    {
        base.CalculateLayoutInputHorizontal();
        if (constraint != Constraint.FixedColumnCount) return;
        // Held between 1 and the limit, so an empty grid still asks for one cell. With limit 5, 3
        // children, cells 100 wide, spacing 10 and no padding the width is 110 * 3 - 10 = 320: no
        // gap follows the last column.
        int columns = Math.Max(1, Math.Min(constraintCount, laidOut.Count));
        float width = padding.horizontal + (cellSize.x + spacing.x) * columns - spacing.x;
        SetLayoutInput(width, width, -1, 0);
    }

    public static void copyArributes(GridLayout from, GridLayout to)
    {
        if (from == null || to == null) return;
        (to.padding, to.cellSize, to.spacing) = (from.padding, from.cellSize, from.spacing);
        (to.startCorner, to.startAxis, to.childAlignment) = (from.startCorner, from.startAxis, from.childAlignment);
        (to.constraint, to.constraintCount) = (from.constraint, from.constraintCount);
    }

    public static void ChangeTo_GridLayoutGroup() => throw OnlyInEditor();
    public static void ChangeTo_GridLayoutGroupEx() => throw OnlyInEditor();

    static InvalidOperationException OnlyInEditor() => new("This method may only be called in the editor");
}
