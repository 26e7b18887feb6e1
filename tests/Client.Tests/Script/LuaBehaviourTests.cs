/*
 * Tests how a LuaBehaviour gets its script, either from its own text, from a bundle, or from a
 * named slot of a prefab database. The Shop script notes each event in the global list told, which
 * Told reads and empties. A test makes a sleeping object, sets the fields and then activates it,
 * because activation starts the loading. Shop fails in Awake on purpose, so every successful load
 * also leaves an error to expect.
 */
using System.IO;
using Client.Tests.Bundles;
using Ostrel.Base;
using Ostrel.Script;

namespace Client.Tests.Script;

/// <summary>
/// In parts.prefab, names and monos pair up by position, so the slot "script" leads to
/// panels/shop.txt.
/// </summary>
public sealed class LuaBehaviourTests() : BundleTest(
    ("panels/shop.txt", Shop),
    ("panels/parts.prefab", "name: Parts\ncomponents:\n  - {type: ScrollRectItem, names: [script, picture], monos: [panels/shop.txt, words/hello.txt]}"),
    ("panels/bare.prefab", "name: Bare"))
{
    /// <summary>
    /// Awake writes its note before it fails, so the error proves that the note is there. The first
    /// line keeps an existing list when the script is loaded again.
    /// </summary>
    const string Shop = """
        told = told or {}
        local Shop = {}
        Shop.__index = Shop
        function Shop:New() return setmetatable({ name = 'shop' }, self) end
        function Shop:Awake(object) self.object = object told[#told + 1] = 'awake ' .. object.name error('a fault in Awake') end
        function Shop:Open(...) told[#told + 1] = 'open ' .. table.concat({ ... }, '+') end
        function Shop:Start() told[#told + 1] = 'start ' .. self.object.name end
        function Shop:OnDestroy() told[#told + 1] = 'end ' .. self.name end
        return Shop
        """;

    static string Told() => (string)LuaEnvironment.LuaEnv.Run("local all = table.concat(told or {}, ', ') told = {} return all")[0];

    /// <summary>
    /// The object sleeps before the component is added, so that Awake does not run before the test
    /// has set the fields.
    /// </summary>
    static LuaBehaviour Make(string name)
    {
        var o = new GameObject(name);
        o.SetActive(false);
        return o.AddComponent<LuaBehaviour>();
    }

    [Fact]
    public void A_text_of_its_own_makes_the_object_before_the_start()
    {
        LuaBehaviour part = Make("panel");
        part.luaScript = new TextAsset("shop", System.Text.Encoding.UTF8.GetBytes(Shop));
        (part.luaInitFncName, part.strParams) = ("Open", ["a", "b"]);
        part.gameObject.SetActive(true);
        // The fault in Awake must not keep Open, Start and OnDestroy from being called.
        Expect("a fault in Awake");
        host.Step(1);
        DestroyNow(part);
        Assert.Equal("awake panel, open a+b, start panel, end shop", Told());
    }

    [Fact]
    public void Texts_come_from_bundles_too()
    {
        Begin();
        LuaBehaviour alone = Make("alone"), named = Make("named");
        alone.luaScriptAssetBundleName = "panels/shop.txt";
        (named.prefabDatabase, named.doTextAssetName) = ("panels/parts.prefab", "script");
        foreach (LuaBehaviour part in new List<LuaBehaviour> { alone, named })
        {
            part.gameObject.SetActive(true);
            // Loading may take several frames, and the fault is the sign that Awake has run.
            Until(() => errors.Count > 0, "the script's fault");
            Expect("a fault in Awake");
            Assert.StartsWith("awake " + part.name, Told());
        }
        Assert.Equal("Parts", named.Database.name);
    }

    [Fact]
    public void A_panel_hidden_while_its_text_is_read_gets_it_all_the_same()
    {
        Begin();
        // Only downloaded bundles take a while.
        string copy = BgDownloadFileMgr.GetCurNewCachingDataPath("panels/shop.txt");
        Directory.CreateDirectory(Path.GetDirectoryName(copy));
        File.Copy(bundles + "panels/shop.txt", copy);
        LuaBehaviour part = Make("panel");
        part.luaScriptAssetBundleName = "panels/shop.txt";
        part.gameObject.SetActive(true);
        part.gameObject.SetActive(false);
        // Nothing has been read yet, so the panel is already hidden when its text arrives.
        Assert.Equal("", Told());
        host.Step(3);
        Expect("a fault in Awake");
        Assert.Equal("awake panel", Told());
    }

    [Theory]
    [InlineData("panels/none.prefab", "script", "OnDatabaseLoadComplete failed:")]
    [InlineData("panels/bare.prefab", "script", "OnDatabaseLoadComplete 未找到资源配置")]
    [InlineData("panels/parts.prefab", "nothing", "OnDatabaseLoadComplete 初始化接口需要为TextAsset")]
    [InlineData(null, null, "Can not load asset bundle:panels/none.txt, asset path:")]
    public void What_is_missing_is_told(string database, string slot, string error)
    {
        Begin();
        LuaBehaviour part = Make("panel");
        (part.prefabDatabase, part.doTextAssetName, part.luaScriptAssetBundleName) = (database, slot, "panels/none.txt");
        part.gameObject.SetActive(true);
        Until(() => errors.Count > 0, "an error");
        host.Step(2);
        Expect(error);
        // Other errors that name the missing bundle are dropped here, under the lock on the list.
        lock (errors) errors.RemoveAll(e => e.Contains("panels/none"));
    }
}
