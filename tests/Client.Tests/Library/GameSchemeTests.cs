/*
 * Packs tables written as YAML and CSV, loads them through GameSchemeMgr and checks what Lua
 * scripts get to read. The constructor builds the package, starts the client and waits until the
 * first script has run; after that Run and Equal can use the Lua state. An exported table holds
 * its indexes at 1 and its records at 2. Loading takes time, so each test waits for a callback or
 * an error before it exports.
 */
using System.IO;
using Ostrel.Base;
using Ostrel.Script;

namespace Client.Tests.Library;

/// <summary>Tables as people write them arrive in scripts.</summary>
public sealed class GameSchemeTests : ClientTest
{
    /// <summary>
    /// The order gives the numbers used in scripts: goods is 0 and words is 1. The index by name
    /// comes before the one by id.
    /// </summary>
    const string Dataset = "files:\n  - {table: goods, index: [name, id], bytes: big}\n  - {table: words, text: gbk}";

    public GameSchemeTests() : base(SmallPackage.Pack(
        ("settings.json", """{"bundle_pass_phrase": "Eighteen character", "res_script_key_word": "0000ffff"}"""),
        ("groups.yaml", "luascript: [scripts/]\ngamescp: [tables/game/]\nlang: [tables/lang/]"),
        ("scripts/init.lua", "started = true"),
        ("tables/game/GameScheme.yaml", "scrambled: true\n" + Dataset),
        ("tables/lang/Lang.yaml", "files: [{table: words}]"),
        ("tables/lang/words.csv", "id,text\nint64,string\n-5,\"one, \"\"two\"\"\""),
        ("tables/game/words.csv", "id,text\nuint64,string[2]\n9007199254740991,剑;盾\n0,"),
        ("tables/game/goods.csv", "id,name,small,price,wide,list,parts\nuint8,string,int8,float,double,uint32[],int16[3]\n200,b,-128,2.5,1e-300,4294967295;7,-1;2\n3,a,127,-0.5,,,\n")))
    {
        new GameObject("Client", typeof(AssetLoader), typeof(LuaEnvironment), typeof(LuaManager), typeof(GameSchemeMgr));
        Until(() => LuaManager.Instance.luaEnv?.Global<object>("started") is true, "the scripts");
    }

    public override void Dispose()
    {
        // Read before the base class cleans up, as the folder settings may not outlast that. The
        // files go last, when the client no longer uses them.
        string folder = Path.GetDirectoryName(Folders.install);
        base.Dispose();
        Directory.Delete(folder, true);
    }

    static object[] Run(string script) => LuaEnvironment.LuaEnv.Run(script);

    /// <summary>
    /// Puts the Lua values into one line of text. ipairs stops at the first nil, so a missing value
    /// shortens the line and the comparison fails.
    /// </summary>
    static void Equal(string wanted, string values) => Assert.Equal(wanted, Run("local all = {} for _, v in ipairs { " + values + " } do all[#all + 1] = tostring(v) end return table.concat(all, ' ')")[0]);

    [Fact]
    public void Records_and_indexes_arrive_as_they_were_written()
    {
        int loaded = 0;
        GameSchemeMgr.Instance.Init(() => loaded++);
        // Asked for while the first loading is under way. Its callback is not called, so the count
        // ends at 1 and not at 101.
        GameSchemeMgr.Instance.Init(() => loaded += 100);
        Until(() => loaded > 0, "the tables");
        // The number -1 exports all tables at once. goods and words are globals so that the later
        // scripts can reach them.
        Run("t = {} assert(ExportGameSchemeToLua(-1, t)) goods, words = t[0][2], t[1][2]");
        Equal("200 b -128 2.5 1e-300", "goods[1].id, goods[1].name, goods[1].small, goods[1].price, goods[1].wide");
        // An open list carries its count beside its data. A fixed array has none, and the places
        // that the row leaves out are 0.
        Equal("2 4294967295 7 -1 2 0", "goods[1].list.count, goods[1].list.data[0], goods[1].list.data[1], goods[1].parts[0], goods[1].parts[1], goods[1].parts[2]");
        // Empty cells arrive as an empty list and as 0.
        Equal("0 0 2 28", "goods[2].list.count, goods[2].wide, #goods, t[0].iRecordLen");
        // By name, then by number: key and record.
        Equal("a 2 b 1 3 2 200 1", "t[0][1][0][1].name, t[0][1][0][1].record, t[0][1][0][2].name, t[0][1][0][2].record, t[0][1][1][1].id, t[0][1][1][1].record, t[0][1][1][2].id, t[0][1][1][2].record");
        // 9007199254740991 is 2^53 - 1, which a double still holds exactly. The text ends in a
        // space because the last value is an empty string.
        Equal("true 剑 盾 ", "words[1].id == 9007199254740991, words[1].text[0], words[1].text[1], words[2].text[0]");

        // Arguments in the wrong order and a table number past the end both give false instead of
        // a script error.
        Equal("false false", "ExportGameSchemeToLua(t, 0), ExportGameSchemeToLua(2, t)");
        Expect("导出GameScheme失败 指定的数据文件不存在, id = 2");
        Assert.Equal(1, loaded);
    }

    [Fact]
    public void Languages_replace_each_other()
    {
        GameSchemeMgr manager = GameSchemeMgr.Instance;
        bool loaded = false;
        manager.InitLangScheme("lang", "Lang.dsr", () => loaded = true);
        Until(() => loaded, "the language");
        Run("t = {} assert(ExportGameSchemeToLua_Lang(0, t))");
        // The quoted cell keeps its comma, and its doubled quotes become single ones.
        Equal("-5 one, \"two\"", "t[0][2][1].id, t[0][2][1].text");

        manager.InitLangScheme("lang", "None.dsr", () => loaded = false);
        Until(() => errors.Count > 0, "the failure");
        Expect("打开None.dsr 失败，");
        // The failed load has also dropped the language from before, so there is nothing left to
        // export.
        Equal("false", "ExportGameSchemeToLua_Lang(0, t)");
        Expect("导出LangScheme失败");
        // The callback of the failed load would have set this to false.
        Assert.True(loaded);
    }
}
