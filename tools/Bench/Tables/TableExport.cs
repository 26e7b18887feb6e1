/*
 * Compares the data library's export into Lua with the same tables pushed field by field. Measure
 * makes 10,000 records, and Compile writes them as a CSV table into a temporary folder, packs them
 * and opens the result. Export and Build then fill tables through the same Lua instance, and each
 * pops its table, so the stack is level after every round. The folder is deleted even when packing
 * fails.
 */
using System.IO;
using basetools;
using basetools.DataCenterLite;
using Ostrel.Script;
using Packer;

namespace Bench.Tables;

/// <summary>A compiled table of 10,000 records becomes script tables, against the same tables from values that are at hand.</summary>
class TableExport : Row
{
    public override string name => "export of a data table into scripts, against building it from plain values";
    public override double target => 2.5;

    sealed record Good(int id, string title, double weight, int price, int[] ports);

    /// <summary>The packer's output, by the names that the client asks for.</summary>
    sealed class Compiled(string folder) : CDefaultFileSystem, IExternalFileSystem
    {
        /// <summary>
        /// Plain joining, so the folder must end with a slash, as the one passed by Compile does.
        /// </summary>
        byte[] IExternalFileSystem.ReadAllBytes(string name) => ReadAllBytes(folder + name + ".bytes");
        bool IExternalFileSystem.IsFileExist(string name) => IsFileExist(folder + name + ".bytes");
    }

    public override double Measure()
    {
        // Record 1 is "good number 1" with weight 0.25, price 3 and ports 1 and 2. The last id,
        // 10000, still fits the uint16 column.
        Good[] goods = Enumerable.Range(1, 10000).Select(i => new Good(i, "good number " + i, i / 4.0, i * 3, [i, i + 1])).ToArray();
        string root = Directory.CreateTempSubdirectory("bench-").FullName;
        try
        {
            IDataCenterLite center = Compile(root, goods);
            using var scripts = new ScriptRuntime();
            var lua = new GameSchemeMgr.LuaInstance(scripts.state);
            return Ratio(() => Export(center, lua), () => Build(goods, lua));
        }
        finally { Directory.Delete(root, true); }
    }

    static IDataCenterLite Compile(string root, Good[] goods)
    {
        Directory.CreateDirectory(root + "/content/tables/game");
        File.WriteAllText(root + "/content/tables/game/Game.yaml", "files: [{table: goods}]");
        File.WriteAllLines(root + "/content/tables/game/goods.csv",
            ["id,title,weight,price,ports", "uint16,string,double,int32,int32[]", .. goods.Select(g => FormattableString.Invariant($"{g.id},{g.title},{g.weight},{g.price},{g.ports[0]};{g.ports[1]}"))]);
        var packer = new ContentPacker(root + "/content", root + "/installed") { WithGenerated = false };
        IDataCenterLite center = CBaseToolsExporter.CreateBaseToolsLib().CreateDataCenter();
        // Packing comes first, since it writes the files that OpenDataSet reads. When it fails,
        // the data set is not opened and the packer's faults go into the exception.
        if (!packer.Pack() || !center.OpenDataSet("Game.dsr", "", new Compiled(root + "/installed/generated/tables/game/"))) throw new InvalidDataException(center.GetLastError() + string.Join("\n", packer.Faults));
        return center;
    }

    static void Export(IDataCenterLite center, ILuaInstance lua)
    {
        lua.lua_newtable();
        if (!center.ExportDataToLua(lua, -1, 0)) throw new InvalidDataException(center.GetLastError());
        lua.lua_pop(1);
    }

    static void Build(Good[] goods, ILuaInstance lua)
    {
        lua.lua_newtable();
        foreach (Good good in goods)
        {
            // The id stays on the stack as the key while the record's table is filled above it;
            // the last settable of the round uses both.
            lua.lua_pushnumber(good.id);
            lua.lua_newtable();
            Field(lua, "id", good.id);
            lua.lua_pushstring("title");
            lua.lua_pushstring(good.title);
            lua.lua_settable(-3);
            Field(lua, "weight", good.weight);
            Field(lua, "price", good.price);
            lua.lua_pushstring("ports");
            lua.lua_newtable();
            Field(lua, "count", good.ports.Length);
            lua.lua_pushstring("data");
            lua.lua_newtable();
            for (int i = 0; i < good.ports.Length; i++)
            {
                // Keys start at 0 here, not at Lua's usual 1.
                lua.lua_pushnumber(i);
                lua.lua_pushnumber(good.ports[i]);
                lua.lua_settable(-3);
            }
            // Closes three levels from the inside out: data into ports, ports into the record, the
            // record into the outer table under its id.
            lua.lua_settable(-3);
            lua.lua_settable(-3);
            lua.lua_settable(-3);
        }
        lua.lua_pop(1);
    }

    static void Field(ILuaInstance lua, string name, double value)
    {
        lua.lua_pushstring(name);
        lua.lua_pushnumber(value);
        // Key and value lie on top, so the table is third from the top; settable removes both and
        // leaves the table there.
        lua.lua_settable(-3);
    }
}
