using Engine.Testing;
using Ostrel.Script;

namespace Client.Tests.Lists;

/// <summary>A screen whose lists belong to a script.</summary>
public abstract class ListTest : ScreenTest
{
    protected readonly ScriptRuntime scripts = new();

    protected ListTest() => new GameObject("Scripts").AddComponent<LuaManager>().luaEnv = scripts;

    public override void Dispose()
    {
        base.Dispose();
        scripts.Dispose();
    }

    /// <summary>A view of 1000 × 1000 in the middle of the screen with a list that scripts know as "list". Its tiles measure 200 × 100.</summary>
    protected ScrollRectTable MakeList(ScrollRectTable.Direction direction = ScrollRectTable.Direction.Down, int columns = 1, int pageSize = 12)
    {
        var view = Add<ScrollView>("View", canvas, -500, 500, 1000, 1000);
        view.rectangle.pivot = new Vector2(0, direction == ScrollRectTable.Direction.Up ? 0 : 1);
        if (direction == ScrollRectTable.Direction.Up) view.rectangle.anchoredPosition = new Vector2(-500, -500);
        view.gameObject.AddComponent<Image>();
        view.inertia = false;
        var table = Add<ScrollRectTable>("Content", view);
        (table.direction, table.columns, table.pageSize, table.renderPerFrames) = (direction, columns, pageSize, 100);
        view.content = (Rectangle)table.transform;
        view.content.anchorMin = view.content.anchorMax = view.rectangle.pivot;
        table.tileItem = Add<ScrollRectItem>("Tile", table, 0, 0, 200, 100);
        scripts.globals.Set("list", table);
        return table;
    }

    /// <summary>The records that show now, each with the place of its tile's middle.</summary>
    protected static SortedDictionary<int, Vector2> Shown(ScrollRectTable table) => new(table.repositionTileList
        .Where(t => t.transform.localPosition.x > -9999).ToDictionary(t => (int)t.fdata, t => (Vector2)t.transform.localPosition));
}
