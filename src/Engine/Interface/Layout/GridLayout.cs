/*
 * Arranges children in rows or columns of equal cells. Layout calls the four overrides in a fixed
 * order: column measure, widths, row measure, places. The row measure relies on that order,
 * because a flexible grid derives its rows from the width it has been given by then. Lines, Span
 * and Fitting hold the arithmetic that measuring and placing share, so both agree on the counts.
 */
namespace Engine;

/// <summary>Places its children in cells of one size.</summary>
public class GridLayout : LayoutGroup
{
    public enum Corner { UpperLeft, UpperRight, LowerLeft, LowerRight }
    public enum Axis { Horizontal, Vertical }
    public enum Constraint { Flexible, FixedColumnCount, FixedRowCount }

    [Stored("cellSize")] Vector2 _cellSize = new(100, 100);
    [Stored("spacing")] Vector2 _spacing;
    [Stored("startCorner")] Corner _startCorner;
    [Stored("startAxis")] Axis _startAxis;
    [Stored("constraint")] Constraint _constraint;
    [Stored("constraintCount")] int _constraintCount = 2;

    public Vector2 cellSize { get => _cellSize; set { _cellSize = value; Changed(); } }
    public Vector2 spacing { get => _spacing; set { _spacing = value; Changed(); } }
    public Corner startCorner { get => _startCorner; set { _startCorner = value; Changed(); } }

    /// <summary>Whether rows or columns are filled first.</summary>
    public Axis startAxis { get => _startAxis; set { _startAxis = value; Changed(); } }
    public Constraint constraint { get => _constraint; set { _constraint = value; Changed(); } }
    /// <summary>
    /// At least 1, because Lines divides by it.
    /// </summary>
    public int constraintCount { get => _constraintCount; set { _constraintCount = Math.Max(1, value); Changed(); } }

    /// <summary>
    /// Division rounded up, so a partly filled line counts: 7 children at 3 per line give (7 + 2) /
    /// 3 = 3 lines.
    /// </summary>
    int Lines(int perLine) => (laidOut.Count + perLine - 1) / perLine;

    public override void CalculateLayoutInputHorizontal()
    {
        base.CalculateLayoutInputHorizontal();
        int min, preferred;
        switch (_constraint)
        {
            case Constraint.FixedColumnCount: min = preferred = _constraintCount; break;
            case Constraint.FixedRowCount: min = preferred = Lines(_constraintCount); break;
            default:
                min = 1;
                // Prefers a roughly square grid: 7 children have a root of about 2.65, so 3
                // columns. The minimum is a single column, since a flexible grid can always wrap.
                preferred = (int)MathF.Ceiling(MathF.Sqrt(laidOut.Count));
                break;
        }
        SetLayoutInput(Span(min, 0), Span(preferred, 0), -1, 0);
    }

    public override void CalculateLayoutInputVertical()
    {
        int rows = _constraint switch
        {
            Constraint.FixedColumnCount => Lines(_constraintCount),
            Constraint.FixedRowCount => _constraintCount,
            _ => Lines(Fitting(0)),
        };
        // Minimum and preferred height are the same, as the rows are settled once the width is
        // known; -1 means no opinion on flexible size.
        SetLayoutInput(Span(rows, 1), Span(rows, 1), -1, 1);
    }

    /// <summary>The length of some cells in a row, with the padding around them.</summary>
    float Span(int cells, int axis) => PaddingOf(axis) + (_cellSize[axis] + _spacing[axis]) * cells - _spacing[axis];

    /// <summary>How many cells fit into the present size, at least one.</summary>
    int Fitting(int axis)
    {
        // One spacing is added to the space because the last cell needs none after it: 350 wide
        // without padding, with cells of 100 and spacing of 10, gives 360 / 110, so 3 cells. The
        // small tolerance keeps an exact fit from losing a cell to rounding. A step of zero or
        // less would fit endlessly many; half of the largest int leaves Lines room to add the
        // child count without overflow.
        float step = _cellSize[axis] + _spacing[axis];
        return step <= 0 ? int.MaxValue / 2 : Math.Max(1, (int)MathF.Floor((rectangle.rect.size[axis] - PaddingOf(axis) + _spacing[axis] + 0.001f) / step));
    }

    // Widths come before heights: this step only sets sizes, and the vertical one places, when both are known.
    public override void SetLayoutHorizontal()
    {
        foreach (Rectangle child in laidOut)
        {
            Place(child, 0, 0, _cellSize.x);
            Place(child, 1, 0, _cellSize.y);
        }
    }

    public override void SetLayoutVertical()
    {
        int count = laidOut.Count;
        if (count == 0) return;
        int columns = _constraint switch
        {
            Constraint.FixedColumnCount => _constraintCount,
            Constraint.FixedRowCount => Lines(_constraintCount),
            _ => Fitting(0),
        };
        int rows = _constraint switch
        {
            Constraint.FixedColumnCount => Lines(_constraintCount),
            Constraint.FixedRowCount => _constraintCount,
            _ => Fitting(1),
        };
        bool byRow = _startAxis == Axis.Horizontal;
        // The number of cells before the order wraps to the next line.
        int perLine = byRow ? columns : rows;
        // The space that is really used; it is aligned as a whole.
        int lines = Lines(perLine), inLine = Math.Min(perLine, count);
        int usedColumns = byRow ? inLine : lines, usedRows = byRow ? lines : inLine;
        // Span includes the padding, which is taken off again so that StartOf gets the bare length
        // of the block. With 2 children and room for 5, the block is 2 cells long, not 5.
        float left = StartOf(0, Span(usedColumns, 0) - PaddingOf(0)), top = StartOf(1, Span(usedRows, 1) - PaddingOf(1));
        for (int i = 0; i < count; i++)
        {
            // Child 5 at 3 per line, filled by row, lands in column 2 of row 1.
            int column = byRow ? i % perLine : i / perLine, row = byRow ? i / perLine : i % perLine;
            // Mirroring within the used cells, not those that would fit, keeps the block where it
            // was aligned; with 3 used columns, column 2 becomes 0.
            if (_startCorner is Corner.UpperRight or Corner.LowerRight) column = usedColumns - 1 - column;
            if (_startCorner is Corner.LowerLeft or Corner.LowerRight) row = usedRows - 1 - row;
            Place(laidOut[i], 0, left + (_cellSize.x + _spacing.x) * column, _cellSize.x);
            Place(laidOut[i], 1, top + (_cellSize.y + _spacing.y) * row, _cellSize.y);
        }
    }
}
