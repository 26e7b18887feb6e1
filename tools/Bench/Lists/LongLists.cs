/*
 * Compares scrolling through two script-fed tables of the same layout, one with 100,000 records
 * and one with 100. Make builds each table, and Ratio gets two calls of Scroll that step the same
 * number of frames. Both tables live in one host, so Scroll disables the other one first; else
 * each side would pay for both.
 */
using Ostrel.Script;

namespace Bench.Lists;

/// <summary>Frames in which a list of 100,000 records scrolls by a row each, against a list of 100.</summary>
sealed class LongLists : Row
{
    const int Frames = 400, RowHeight = 100;

    public override string name => "a frame of scrolling over 100,000 script records, against one over 100";
    public override double target => 1.2;

    public override double Measure()
    {
        using var host = new HeadlessHost();
        using var scripts = new ScriptRuntime();
        new GameObject("Scripts").AddComponent<LuaManager>().luaEnv = scripts;
        ScrollRectTable many = Make(scripts, 100_000), few = Make(scripts, 100);
        host.Step();
        return Ratio(() => Scroll(host, many, few, 50_000), () => Scroll(host, few, many, 50));
    }

    static ScrollRectTable Make(ScriptRuntime scripts, int count)
    {
        ScrollRectTable table = new GameObject("List", typeof(Rectangle)).AddComponent<ScrollRectTable>();
        var tile = new GameObject("Tile", typeof(Rectangle)).AddComponent<ScrollRectItem>();
        tile.transform.SetParent(table.transform, false);
        (table.columns, table.pageSize, table.renderPerFrames, table.tileItem) = (3, 30, 30, tile);
        // The next call of Make overwrites this global. The script below needs it only while it
        // runs.
        scripts.globals.Set("list", table);
        scripts.Run("""
            local records = {}
            for i = 1, COUNT do records[i] = { number = i } end
            list.onItemRender = function(item, index, record) item.fdata = record.number end
            list.data = records
            """.Replace("COUNT", count.ToString()));
        return table;
    }

    /// <summary>Around one record, some rows down and up again.</summary>
    static void Scroll(HeadlessHost host, ScrollRectTable table, ScrollRectTable other, int around)
    {
        (table.enabled, other.enabled) = (true, false);
        for (int i = 0; i < Frames; i++)
        {
            // Three records share a row, so record 50 is in row 16. The added rows go from 10 down
            // to 0 and up again every 20 frames: the offset is 2601 at i = 0 and 1601 at i = 10.
            table.moveContainer.anchoredPosition = new Vector2(0, (around / 3 + Math.Abs(i % 20 - 10)) * RowHeight + 1);
            host.Step();
        }
    }
}
