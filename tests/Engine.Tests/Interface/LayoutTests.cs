/*
 * Checks how layout groups place and size their children, and how a fitted group takes its own
 * size from them. The tests build a small tree under the canvas, change it, let host.Step or
 * Layout.Rebuild run the layout and then read the rectangles. Places turns the active children
 * into one string in child order, so a single comparison covers order, position and size.
 */
namespace Engine.Tests;

public class LayoutTests : InterfaceTest
{
    /// <summary>
    /// Local positions count from the parent's pivot, so taking off parent.rect.min measures from
    /// the parent's lower left corner instead.
    /// </summary>
    static string Places(Rectangle parent) => string.Join(" ", Enumerable.Range(0, parent.childCount)
        .Select(i => (Rectangle)parent.GetChild(i)).Where(r => r.gameObject.activeSelf)
        .Select(r => { Vector2 corner = (Vector2)r.localPosition + r.rect.min - parent.rect.min; return corner.x + "," + corner.y + "+" + r.rect.width + "x" + r.rect.height; }));

    [Fact]
    public void AColumnFitsItselfAndFollowsItsChildren()
    {
        var column = Add<VerticalLayout>("column", canvas);
        column.padding = new Padding(5, 5, 10, 10);
        column.spacing = 4;
        column.gameObject.AddComponent<SizeFitter>().height = SizeFitter.Fit.Preferred;
        Rectangle a = Add<Rectangle>("a", column, 0, 0, 50, 20), b = Add<Rectangle>("b", column, 0, 0, 60, 30);
        // No layout has run yet, so the column still has the height that it was made with.
        Assert.Equal(100, column.rectangle.rect.height);
        host.Step();
        // From the bottom: padding 10, b with 30, spacing 4, so a starts at 44. With a's 20 and
        // the top padding the column is 74 high.
        Assert.Equal("5,44+50x20 5,10+60x30", Places(column.rectangle));

        // An empty child says nothing when it is switched off; the group sees it.
        a.gameObject.SetActive(false);
        host.Step();
        Assert.Equal("5,10+60x30", Places(column.rectangle));
        Assert.Equal(50, column.rectangle.rect.height);

        b.sizeDelta = new Vector2(60, 100);
        // Rebuild works at once, without a step: 10 + 100 + 10 = 120.
        Layout.Rebuild(column.rectangle);
        Assert.Equal(120, column.rectangle.rect.height);

        // A copy in place of a child that goes: their number stays the same.
        Copy(b.gameObject, column.transform).transform.localPosition = Vector3.zero;
        Destroy(b.gameObject);
        host.Step();
        Assert.Equal("5,10+60x100", Places(column.rectangle));
    }

    [Fact]
    public void ARowSharesFreeSpaceByFlexibleSizes()
    {
        var row = Add<HorizontalLayout>("row", canvas, 0, 0, 300, 50);
        row.controlWidth = row.controlHeight = row.expandHeight = true;
        LayoutElement fixedOne = Add<LayoutElement>("fixed", row), one = Add<LayoutElement>("one", row), three = Add<LayoutElement>("three", row);
        fixedOne.preferredWidth = 100;
        one.flexibleWidth = 1;
        three.flexibleWidth = 3;
        host.Step();
        // The fixed element takes 100 of the 300; the remaining 200 are shared 1 to 3, as 50 and
        // 150.
        Assert.Equal("0,0+100x50 100,0+50x50 150,0+150x50", Places(row.rectangle));
        one.ignoreLayout = true;
        host.Step();
        Assert.Equal(200, ((Rectangle)three.transform).rect.width);
    }

    /// <summary>
    /// A side of n cells measures n * 110 - 10. Four fixed columns ask for 430 even with two
    /// children; seven children in three rows need three columns; five in a flexible grid make
    /// three columns and two rows.
    /// </summary>
    [Theory]
    [InlineData(GridLayout.Constraint.FixedColumnCount, 4, 2, 430, 100)]
    [InlineData(GridLayout.Constraint.FixedRowCount, 3, 7, 320, 320)]
    [InlineData(GridLayout.Constraint.Flexible, 0, 5, 320, 210)]
    public void GridsAskForWholeCells(GridLayout.Constraint constraint, int count, int children, float width, float height)
    {
        var grid = Add<GridLayout>("grid", canvas);
        (grid.constraint, grid.constraintCount, grid.spacing) = (constraint, count, new Vector2(10, 10));
        var fitter = grid.gameObject.AddComponent<SizeFitter>();
        fitter.width = fitter.height = SizeFitter.Fit.Preferred;
        for (int i = 0; i < children; i++) Add<Rectangle>("cell", grid);
        host.Step();
        Assert.Equal(new Vector2(width, height), grid.rectangle.rect.size);
    }

    [Fact]
    public void GridsFillFromAnyCorner()
    {
        var grid = Add<GridLayout>("grid", canvas, 0, 0, 200, 200);
        for (int i = 0; i < 3; i++) Add<Rectangle>("cell", grid);
        host.Step();
        Assert.Equal("0,100+100x100 100,100+100x100 0,0+100x100", Places(grid.rectangle));
        grid.startCorner = GridLayout.Corner.LowerRight;
        grid.startAxis = GridLayout.Axis.Vertical;
        host.Step();
        // Filling starts at the lower right and goes up first, so the third cell opens the column
        // to the left.
        Assert.Equal("100,0+100x100 100,100+100x100 0,0+100x100", Places(grid.rectangle));
    }
}
