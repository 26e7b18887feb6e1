/*
 * Checks a scrolling list that shows many records with a fixed number of tiles, driven both from
 * C# and from Lua scripts. MakeNumbers builds the table and gives the script's list a renderer
 * that stores a record's number in its tile; Shown then tells which records are visible and where.
 * Changes take effect as frames pass, so a test steps the host between a change and its check.
 * Positions given to the table count from 0, while the index handed to a renderer counts from 1.
 */
using Direction = ScrollRectTable.Direction;

namespace Client.Tests.Lists;

public class ScrollRectTableTests : ListTest
{
    /// <summary>
    /// The assert in the renderer ties number to index, so a tile given the wrong record raises a
    /// script error. A test that removes records has to replace this renderer, because the numbers
    /// then no longer match the places.
    /// </summary>
    const string Fill = """
        list.onItemRender = function(item, index, record)
          assert(record.number == index)
          item.fdata = index
        end
        function fill(count)
          local all = {}
          for i = 1, count do all[i] = { number = i } end
          return all
        end
        """;

    ScrollRectTable MakeNumbers(Direction direction = Direction.Down, int columns = 1, int pageSize = 12)
    {
        ScrollRectTable table = MakeList(direction, columns, pageSize);
        scripts.Run(Fill);
        return table;
    }

    [Fact]
    public void ADragHandsTheTilesToOtherRecords()
    {
        ScrollRectTable table = MakeNumbers();
        scripts.Run("list.data = fill(1000)");
        host.Step(2);
        Assert.Equal(Enumerable.Range(1, 12), Shown(table).Keys);

        Press(0, -400);
        Point(0, -300);
        Point(0, 150);
        Release(0, 150);
        host.Step(2);
        // 450 units up after the drag was recognised: four rows have left.
        Assert.Equal(Enumerable.Range(5, 12), Shown(table).Keys);
        // Rows are 100 units high here, so the middle of the fifth row lies at 4 * 100 + 50 below
        // the top.
        Assert.Equal(new Vector2(100, -450), Shown(table)[5]);
        // Scrolling hands the same twelve tiles to other records and makes no new ones.
        Assert.Equal(12, table.repositionTileList.Count);
    }

    /// <param name="x">The middle of the sixth record's tile, and y.</param>
    /// <param name="width">Of the content, and its height.</param>
    /// <param name="first">The window's first record after scrolling to the record 40.</param>
    [Theory]
    [InlineData(Direction.Down, 0, 1130, -60, 20505, 120, 40)]
    [InlineData(Direction.Up, 0, 1130, -60, 20505, 120, 40)]
    [InlineData(Direction.Right, 0, 105, -610, 210, 11010, 40)]
    [InlineData(Direction.Down, 3, 515, -170, 620, 3750, 39)]
    [InlineData(Direction.Up, 3, 515, 170, 620, -3750, 42)]
    [InlineData(Direction.Right, 3, 310, -260, 6975, 340, 39)]
    public void EachDirectionPlacesAndScrolls(Direction direction, int columns, float x, float y, float width, float height, int first)
    {
        ScrollRectTable table = MakeNumbers(direction, columns);
        // A tile takes 200 by 100 units plus this padding. With three columns downwards, the sixth
        // record is in the third column of the second row: x = 2 * 205 + 105 = 515 and y = -(110 +
        // 60) = -170. A hundred records need 34 rows, so the content is 34 * 110 + 10 = 3750 high.
        table.padding = new Vector2(5, 10);
        scripts.Run("list.data = fill(100)");
        host.Step(2);
        Assert.Equal((new Vector2(x, y), new Vector2(width, height)), (Shown(table)[6], table.moveContainer.rect.size));
        // Counted from 0, so record 40 carries the number 41. With three columns downwards the
        // window starts at the beginning of its row, which is 39.
        table.ScrollTo(40);
        host.Step(2);
        Assert.Equal(Enumerable.Range(first + 1, 12), Shown(table).Keys);
        // With -1 as the first argument the list goes back to its beginning.
        scripts.Run("list:Refresh(-1, -1)");
        host.Step(2);
        Assert.Equal(Enumerable.Range(1, 12), Shown(table).Keys);
    }

    [Fact]
    public void ScriptsChangeTheRecords()
    {
        ScrollRectTable table = MakeNumbers(pageSize: 5);
        table.emptyItem = new GameObject("Nothing here");
        scripts.Run("list.data = fill(0)");
        host.Step(2);
        scripts.Run("list:Refresh(-1, -1)");
        Assert.True(table.emptyItem.activeSelf);

        // A place beyond the end is cut to the end, so 99 gives 3, the new record's place counted
        // from 0. Removing at 4 from four records finds nothing and gives -1. The new record needs
        // the number 4 to satisfy the renderer's assert.
        scripts.Run("""
            list.data = fill(3)
            assert(list:InsertData({ number = 4 }, 99) == 3)
            assert(list:RemoveDataAt(4) == -1)
            list:Refresh(-1, -1)
            """);
        host.Step();
        Assert.False(table.emptyItem.activeSelf);
        Assert.Equal([1, 2, 3, 4], Shown(table).Keys);
        // Four records leave the fifth tile waiting unused; it isn't destroyed.
        Assert.Equal(5, table.repositionTileList.Count);

        // After the removal below, number and index differ, so the script's renderer gives way to
        // one that only reads the number.
        table.onItemRenderCS = (tile, index, record) => tile.fdata = record.Get<int>("number");
        scripts.Run("list.onItemRender = nil");
        Assert.Equal(1, table.RemoveChild(table.repositionTileList[1]));
        scripts.Run("list:Refresh(0, -1)");
        host.Step();
        Assert.Equal([1, 3, 4], Shown(table).Keys);
        // Record 3 has moved up into the second row.
        Assert.Equal(new Vector2(100, -150), Shown(table)[3]);
    }

    [Fact]
    public void RemovedRecordsLeaveNoTile()
    {
        ScrollRectTable table = MakeNumbers(pageSize: 5);
        table.onItemRenderCS = (tile, _, record) => tile.fdata = record.Get<int>("number");
        scripts.Run("list.onItemRender = nil list.data = fill(5)");
        host.Step();
        // The second removal at 0 takes what was record 2, since the others have moved up by then.
        scripts.Run("list:RemoveDataAt(0) list:RemoveDataAt(0) list:Refresh(0, -1)");
        host.Step();
        Assert.Equal([3, 4, 5], Shown(table).Keys);
    }

    /// <param name="expected">What shows after each of four frames, and how often a frame's end was told.</param>
    [Theory]
    [InlineData(0.5f, ".1.1.12.4")]
    [InlineData(2.5f, "123.12345.12345.12345.2")]
    public void TilesAreFilledByAndBy(float perFrame, string expected)
    {
        ScrollRectTable table = MakeNumbers(pageSize: 5);
        // At 0.5 a tile is filled in every second frame, so the first frame shows none. At 2.5 the
        // first frame fills three tiles and the second the other two; after that no further
        // frame's end is told.
        table.renderPerFrames = perFrame;
        scripts.Run("frames = 0  list.onItemRenderComplete = function() frames = frames + 1 end  list.data = fill(5)");
        string found = "";
        for (int i = 0; i < 4; i++)
        {
            host.Step();
            found += string.Concat(Shown(table).Keys) + ".";
        }
        Assert.Equal(expected, found + scripts.Global<int>("frames"));
    }

    [Fact]
    public void TilesThatWereScrolledPastAreNotFilled()
    {
        ScrollRectTable table = MakeNumbers();
        scripts.Run("list.data = fill(1000)");
        host.Step(2);
        // One tile a frame: the thirteen frames from the last jump on are just enough for its
        // twelve tiles. Fillings still queued for the records around 100 and 200 would use up
        // those frames and leave gaps.
        table.renderPerFrames = 1;
        foreach (int record in new[] { 100, 200, 300 })
        {
            table.ScrollTo(record);
            host.Step();
        }
        host.Step(12);
        Assert.Equal(Enumerable.Range(301, 12), Shown(table).Keys);
    }

    [Fact]
    public void TilesThatFillTheListStayAsWideWithNewRecords()
    {
        ScrollRectTable table = MakeNumbers();
        table.padding = new Vector2(10, 10);
        // The tile is stretched over its parent, so its sizeDelta is added to the parent's width.
        // A measured width written back there would make the tile wider with each new set of
        // records, hence the three rounds.
        Rectangle tile = (Rectangle)table.tileItem.transform;
        (tile.anchorMin, tile.anchorMax) = (Vector2.zero, Vector2.one);
        table.moveContainer = (Rectangle)table.transform;
        table.moveContainer.SetSize(0, 900);
        for (int i = 0; i < 3; i++)
        {
            scripts.Run("list.data = fill(5)");
            host.Step();
            Assert.Equal(900, table.itemRect.width);
        }
    }

    [Fact]
    public void TilesWithoutASizeStayWhereTheyAre()
    {
        // A tile without extent gives no row length to divide the scrolled distance by, so the
        // window has to stay at the first records.
        ScrollRectTable table = MakeNumbers(columns: 0);
        ((Rectangle)table.tileItem.transform).sizeDelta = Vector2.zero;
        scripts.Run("list.data = fill(20)");
        host.Step(2);
        table.moveContainer.anchoredPosition += new Vector2(-300, 0);
        host.Step(2);
        Assert.Equal(Enumerable.Range(1, 12), Shown(table).Keys);
        Assert.All(Shown(table).Values, place => Assert.Equal(Vector2.zero, place));
    }

    [Fact]
    public void FunctionsThatFailLeaveTheListWhole()
    {
        ScrollRectTable table = MakeNumbers(pageSize: 5);
        // Each callback fails at another moment of a tile's life. The renderer sets fdata before
        // its error, so Shown still sees the tile.
        scripts.Run("""
            frames, reached = 0, false
            list.onPreRender = function() error('while it waits') end
            list.onItemRender = function(item, index)
              item.fdata = index
              error('in its cell')
            end
            list.onItemRenderComplete = function() frames = frames + 1 end
            list.onItemDispose = function() error('at its end') end
            Native.ScrollRectTable.onScrollToComplete = function() error('where it came') end
            list.data = fill(5)
            """);
        host.Step();
        Assert.Equal([1, 2, 3, 4, 5], Shown(table).Keys);
        // Setting the data and refreshing in one frame fill the three tiles only once, hence 5 + 3
        // = 8 errors from the renderer and two frame ends. The variable reached proves that the
        // errors did not break off the script that called the list.
        scripts.Run("list.data = fill(3)  list:Refresh(-1, -1)  list:ScrollTo(0)  reached = true");
        host.Step();
        Assert.Equal([1, 2, 3], Shown(table).Keys);
        Assert.Equal([2.0, true], scripts.Run("return frames, reached"));
        scripts.Run("list:ItemsDispose()");
        Assert.Empty(table.repositionTileList);

        // The template and five tiles wait at first, then five tiles twice.
        foreach ((string where, int count) in new[] { ("while it waits", 16), ("in its cell", 8), ("where it came", 1), ("at its end", 5) })
            Assert.Equal(count, errors.RemoveAll(e => e.Contains(where)));
    }

    [Fact]
    public void ManyTablesComeAndGo()
    {
        ScrollRectTable table = MakeNumbers();
        scripts.Run("""
            gone = 0
            list.onItemDispose = function(item, place) gone = gone + place end
            list.data = fill(30)
            """);
        host.Step(2);
        // From here on the script's list is the second table, while the first keeps its own
        // callbacks.
        ScrollRectTable other = MakeNumbers();
        scripts.Run("list:InsertData('one', 0)");
        DestroyNow(table.gameObject);
        // Each of the first table's twelve tiles is disposed of once, with places counted from 1:
        // 1 + 2 + ... + 12 = 78.
        Assert.Equal(78, scripts.Global<int>("gone"));
        // These records are plain strings without a number, so the renderer must be gone before
        // the next frame fills their tiles. The list had no data before the first insertion.
        scripts.Run("list:InsertData('two', 0)  assert(#list.data == 2)  list.onItemRender = nil  list.onItemDispose = function() end");
        Assert.Equal(2, other.recordCount);
        // The client's end.
        host.Step();
        // The interpreter closes before the table does, and destroying the table must still not
        // throw although it holds a script function.
        scripts.Dispose();
        DestroyNow(other.gameObject);
    }
}
