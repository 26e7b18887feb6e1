/*
 * Follows bundles that come from the package alone through loading, release, failed reads and
 * callbacks. The tests start the client with Begin, ask through AssetLoader and wait for the
 * answers. Some look at AssetBundleManager to see what is still in memory. Errors that a test
 * provokes are taken back with Expect or by clearing the list.
 */
using System.IO;
using Ostrel.Base;

namespace Client.Tests.Bundles;

public sealed class PackagedBundleTests : BundleTest
{
    [Fact]
    public void The_package_alone_serves_texts_templates_scenes_and_encrypted_scripts()
    {
        Begin();
        Assert.Equal("Good morning", Load<TextAsset>("words/hello.txt").text);
        // An empty asset name gives the first asset of the bundle, here init; the call for all
        // assets below brings both scripts.
        Assert.Equal("return 'first'", Load<TextAsset>("luascript").text);
        object[] scripts = null;
        AssetLoader.LoadAssetBundleLoadAllAssetsAsync("luascript", all => scripts = (object[])all);
        Until(() => scripts is not null, "all scripts");
        Assert.Equal(["init", "more"], scripts.Cast<TextAsset>().Select(s => s.name));

        GameObject one = Copy(Load<GameObject>("rooms/one.prefab"));
        // The lamp lies in a bundle of its own, so a filled part shows that the dependency was
        // loaded and linked.
        Assert.Equal("Lamp", one.GetComponent<Holder>().part.name);
        bool arrived = false;
        AssetLoader.LoadLevelAsync("rooms/cellar.scene", "cellar", true, () => arrived = true);
        Until(() => arrived, "the scene");
        Assert.True(GameObject.Find("Cellar") != null);
    }

    [Fact]
    public void Released_bundles_go_once_nobody_needs_them()
    {
        Begin();
        Load<GameObject>("rooms/one.prefab");
        Load<GameObject>("rooms/two.prefab");
        // A bundle without any load state counts as not in memory.
        bool Has(string name) => AssetBundleManager.GetLoadState(name)?.IsMem() == true;
        AssetLoader.UnloadAssetBundle("rooms/one.prefab", false);
        AssetBundleManager.UnloadAllUnusedBundle(100);
        // The lamp stays although the first room is gone, because the second room still needs it;
        // it goes only after that one is released too.
        Assert.Equal((false, true, true), (Has("rooms/one.prefab"), Has("rooms/two.prefab"), Has("parts/lamp.prefab")));
        AssetLoader.UnloadAssetBundle("rooms/two.prefab", false);
        AssetBundleManager.UnloadAllUnusedBundle(100);
        Assert.Equal((false, false), (Has("rooms/two.prefab"), Has("parts/lamp.prefab")));
        // Loading again after everything went must bring back the dependency as well.
        Assert.Equal("Lamp", Load<GameObject>("rooms/two.prefab").GetComponent<Holder>().part.name);

        // A part that was asked for by itself too is the first to go. What was made with it must not come back without it.
        Load<GameObject>("parts/lamp.prefab");
        AssetLoader.UnloadAssetBundle("rooms/two.prefab", false);
        AssetLoader.UnloadAssetBundle("parts/lamp.prefab", false);
        AssetBundleManager.UnloadAllUnusedBundle(0);
        Assert.True(Load<GameObject>("rooms/two.prefab").GetComponent<Holder>().part != null);
    }

    [Fact]
    public void A_file_that_was_in_use_for_a_moment_is_read_again()
    {
        Begin();
        string file = bundles + "luascript.zip";
        File.Move(file, file + ".away");
        object found = null;
        AssetLoader.LoadAssetAsync("luascript", "", asset => found = asset);
        // The file returns only after a read has failed, or the test would not meet the failure at
        // all. The pending request must then be answered without being made again.
        Until(() => errors.Exists(e => e.StartsWith("Downloading luascript", StringComparison.Ordinal)), "the failure");
        File.Move(file + ".away", file);
        Until(() => found is not null, "the scripts");
        Assert.NotNull(AssetBundleManager.GetLoadedAssetBundle("luascript", out string error, true));
        // The earlier failure must not stick to the bundle once it has been loaded.
        Assert.Null(error);
        // The failure may have been logged more than once while the file was away, so the whole
        // list is cleared.
        errors.Clear();
    }

    [Fact]
    public void A_bundle_that_is_fetched_alone_must_have_its_sum()
    {
        // The same address is fetched twice, with the true sum and with 1, so the sum alone
        // decides between a bundle and null.
        string address = "file://" + bundles + "words/hello.txt";
        using WWW right = WWW.LoadFromCacheOrDownload(address, default, Crc32.Of(File.ReadAllBytes(bundles + "words/hello.txt")));
        Assert.Equal("Good morning", right.assetBundle.Load<TextAsset>("hello").text);
        using WWW wrong = WWW.LoadFromCacheOrDownload(address, default, 1);
        Assert.True(wrong.assetBundle == null);
        Expect("its checksum is");
    }

    [Fact]
    public void Callbacks_may_ask_again_and_fail()
    {
        Begin();
        const string Words = "words/hello.txt", Scripts = "luascript";
        var order = new List<string>();
        AssetLoader.LoadAssetAsync(Words, "", _ =>
        {
            order.Add("first");
            // A request made from within a callback lines up behind those already waiting, which
            // is why "again" comes after "second".
            AssetLoader.LoadAssetBundleLoadAllAssetsAsync(Words, _ => order.Add("again"));
            throw new InvalidOperationException("a fault of this callback");
        });
        AssetLoader.LoadAssetAsync(Words, "", _ => order.Add("second"));
        AssetLoader.LoadAssetAsync(Scripts, "", _ => order.Add("scripts"));
        Until(() => order.Count == 4, "all answers");
        // The scripts are another bundle whose moment of arrival is not fixed, so they are left
        // out of the comparison.
        Assert.Equal(["first", "second", "again"], order.Where(o => o != "scripts"));
        Expect("a fault of this callback");

        // Nor do those who only watch keep anything from the others.
        AssetLoader.assetLoaderAction = _ => throw new InvalidOperationException("a fault of this listener");
        GameObjectPool.PrintTraceBack = () => throw new InvalidOperationException("a fault of this getter");
        AssetLoader.LoadAssetAsync("parts/lamp.prefab", "", _ => throw new InvalidOperationException("a fault of this callback"));
        Load<GameObject>("parts/lamp.prefab");
        (AssetLoader.assetLoaderAction, GameObjectPool.PrintTraceBack) = (null, null);
        foreach (string fault in new[] { "listener", "listener", "getter", "callback" }) Expect("a fault of this " + fault);

        // Even the end of the manager.
        AssetLoader.LoadAssetAsync("words/long.txt", "", _ => DestroyNow(GameObject.Find("AssetBundleManager")));
        Until(() => GameObject.Find("AssetBundleManager") == null, "the end");
    }
}
