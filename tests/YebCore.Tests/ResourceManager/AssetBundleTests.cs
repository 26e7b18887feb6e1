/*
 * Loads resources from real bundles in the update folder and checks when those bundles open and
 * close. The constructor starts the app, turns bundles on, copies the two bundles, writes their
 * list and only then resets the manager, so that it works from this list. Tests load by short
 * name, release, and let time pass with host.Step, while Open shows which bundles are in memory.
 * The switch and the manager are static, so Dispose puts both back.
 */
using System.IO;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace YebCore.Tests.ResourceManager;

public class AssetBundleTests : AppTest
{
    const string Folder = "assets/riveradazo/vuduzuzizo/resource/resources/";

    /// <summary>
    /// The ui bundle depends on shared, so opening one must open the other. The entry ui/gone is
    /// listed here, but no such file is packed, which gives the case of a list that promises too
    /// much.
    /// </summary>
    const string List = $$"""
        {"allAssetBundles": [
          {"bundleName": "ui", "depends": ["shared"], "resources": [
            {"ResourceName": "{{Folder}}ui/main", "ResourcePath": "ui/main.prefab"},
            {"ResourceName": "{{Folder}}ui/words", "ResourcePath": "ui/words.txt"},
            {"ResourceName": "{{Folder}}ui/gone", "ResourcePath": "ui/gone.txt"}]},
          {"bundleName": "shared", "resources": [{"ResourceName": "init.lua", "ResourcePath": "shared/init.txt"}]}]}
        """;

    /// <summary>
    /// The groups sort files into bundles by the start of their path: ui/ goes into one, shared/
    /// into the other.
    /// </summary>
    public AssetBundleTests() : base(("groups.yaml", "ui: [ui/]\nshared: [shared/]"), ("ui/main.prefab", "name: Main"), ("ui/words.txt", "hello"), ("shared/init.txt", ""))
    {
        StartApp();
        ResourceLoad.EnableAssetBundle = true;
        foreach (string bundle in new[] { "ui", "shared" })
            ResourceLoad.SaveFile(PackageFiles.Read("AssetBundles/" + PackageFiles.platformFolder + "/" + bundle), ResourceLoad.GetUpdateResPath() + "/" + bundle);
        Write(ResourceLoad.GetUpdateResPath() + "/assetinfo.json", List);
        AssetBundleManager.ResetAll();
    }

    public override void Dispose()
    {
        AssetBundleManager.ResetAll();
        ResourceLoad.EnableAssetBundle = false;
        base.Dispose();
    }

    /// <summary>
    /// Names of the bundles now in memory, in the order of Bundles.all; empty when none is open.
    /// </summary>
    static string Open => string.Join(" ", Bundles.all.Select(bundle => bundle.name));

    [Fact]
    public void Short_names_lead_to_bundles_that_stay_open_while_somebody_needs_them()
    {
        // Capitals and the backslash are accepted: this is the same resource as "ui/words" below.
        var words = ResourceLoad.LoadResource<TextAsset>("UI\\Words");
        Assert.Equal(("hello", "ui shared"), (words.text, Open));
        // The second load returns the same object but counts as another user, so two releases are
        // needed.
        Assert.Same(words, ResourceLoad.LoadResource<TextAsset>("ui/words"));
        ResourceLoad.UnloadResource(words);
        host.Step(70);
        Assert.Equal("ui shared", Open);
        ResourceLoad.UnloadResource(words);
        // One release more than there were loads; it must do no harm.
        ResourceLoad.UnloadResource(words);
        // With no user left the bundles still stay open for a while, and only the steps that
        // follow close them.
        Assert.Equal("ui shared", Open);
        host.Step(70);
        Assert.Equal("", Open);

        GameObject main = ResourceLoad.LoadPrefab("ui/main");
        host.Step(70);
        Assert.Equal("ui shared", Open);
        // A prefab's instance is its user: destroying it releases the bundles without a call to
        // UnloadResource.
        Destroy(main);
        host.Step(70);
        Assert.Equal("", Open);
    }

    [Fact]
    public void What_is_not_there_comes_as_null()
    {
        Assert.Null(ResourceLoad.LoadResource<TextAsset>("ui/none"));
        Assert.Null(ResourceLoad.LoadTextAsset("assets/none"));
        Assert.Null(ResourceLoad.LoadTextAsset("ui/gone"));
        // Just the listed but missing file leaves a warning; the unlisted names before it return
        // null silently.
        Assert.Equal("不存在的资源 :ui/gone.txt", Assert.Single(warnings));
        Assert.True(AssetBundleManager.IsExistResource("init"));
        Assert.Null(ResourceLoad.LoadPrefab("ui/none"));
        Assert.Empty(AssetBundleManager.GetAllFileInDir("none"));
    }

    [Fact]
    public void What_is_loaded_ahead_calls_back_and_who_cannot_wait_gets_it_at_once()
    {
        var told = new List<string>();
        // The unknown ui/none is in the list on purpose: it must not hold back the callback.
        void Ahead(string name) => ResourceLoad.PreloadResource(["ui/words", "ui/none"], false, name, () => told.Add(name));
        Ahead("first");
        Ahead("stopped");
        ResourceLoad.StopPreloadByName("stopped");
        // The pair is evaluated from left to right. Nothing is open yet, so the preload has not
        // begun, and the direct load then has to open the bundle itself.
        Assert.Equal(("", "hello"), (Open, ResourceLoad.LoadTextAsset("ui/words", false).text));
        host.Step(20);
        Assert.Equal(["first"], told);
        Assert.Equal("ui shared", Open);

        // The game was closed, and its timers with it: the next one waits for nothing old.
        DestroyNow(GameObject.Find("GameManager"));
        Ahead("again");
        host.Step(20);
        Assert.Equal(["first", "again"], told);
    }

    [Fact]
    public void After_an_update_the_new_list_counts()
    {
        Assert.NotNull(ResourceLoad.LoadTextAsset("ui/words"));
        File.Delete(ResourceLoad.GetUpdateResPath() + "/assetinfo.json");
        ResourceLoad.UnloadAllResource();
        // Unloading everything closes the bundles at once, with no steps in between, though the
        // text was not released.
        Assert.Equal("", Open);
        Assert.Null(ResourceLoad.LoadTextAsset("ui/words"));
    }
}
