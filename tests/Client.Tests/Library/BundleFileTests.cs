/*
 * Checks how the client opens asset bundles, at once or in steps, and how its file helpers behave.
 * A packaged bundle may be stored plain, changed by ResKey, or behind a run of filler bytes, and
 * the channel's values tell the loader which. The first test edits the live dictionary of these
 * values and rewrites the same file for each case. Stepwise loads go through Lua and answer with
 * asset, path and bundle, also when they fail.
 */
using System.Collections;
using System.IO;
using AssetLoadCfg;
using Client.Tests.Bundles;
using Ostrel.Base;
using Ostrel.Common;
using Ostrel.Script;

namespace Client.Tests.Library;

using Utility = Ostrel.Script.Utility;

public sealed class BundleFileTests : BundleTest
{
    const string Words = "words/hello.txt";

    sealed class Runner : Component;

    static string Open(string name)
    {
        EngineObject found = Utility.LoadAssetFile(name, "hello", typeof(TextAsset), out _, out Bundle bundle);
        // With false the loaded text stays usable, while the bundle is closed and can be opened
        // again in another form.
        if (bundle != null) bundle.Unload(false);
        return found is TextAsset words ? words.text : null;
    }

    [Fact]
    public void Packaged_bundles_open_however_they_are_stored()
    {
        Begin();
        Assert.Equal("Good morning", Open(Words));
        byte[] plain = File.ReadAllBytes(bundles + Words), turned = [.. plain];
        // Changes the copy in place with the number 3, the same that is stored under "worker"
        // below.
        ResKey.CalContent(turned, turned.Length, 3);
        File.WriteAllText(bundles + "update.json", "{}");
        Dictionary<string, object> values = null;
        // Keeps the dictionary itself, so later edits reach the loader without loading the
        // configuration again.
        LoadChannelCfg.LoadConfig(channel => values = channel.assetsUpdateInfo);
        Until(() => values is not null, "the channel's values");

        values["worker"] = 3L;
        File.WriteAllBytes(bundles + Words, turned);
        Assert.Equal("Good morning", Open(Words));
        // "words/hello.txt" has 15 letters: 16 + 15 % 7 bytes lie before it.
        (values["abBaseOffset"], values["abNameMod"]) = (16L, 7L);
        // 15 % 7 is 1, which makes 17 bytes of filler. The worker value is still set, yet the
        // bundle behind the filler is plain and must open.
        File.WriteAllBytes(bundles + Words, [.. new byte[17], .. plain]);
        Assert.Equal("Good morning", Open(Words));
        values.Clear();

        Assert.Null(Open("words/none.txt"));
        // One missing file is reported by two attempts at the package and then by the load as a
        // whole.
        Expect("LoadStreamingAssets bundle at path");
        Expect("LoadStreamingAssets2 bundle at path");
        Expect("Load File failed:");
    }

    [Fact]
    public void Stepwise_loads_always_answer()
    {
        Begin();
        var runner = new GameObject("Runner").AddComponent<Runner>();
        (object asset, string path, object bundle)? got = null;
        // No iterator itself: the reset and the script run at once, and the returned enumerator
        // does the loading when StartTask steps it.
        IEnumerator Ask(string name, bool all)
        {
            got = null;
            // Lua passes asset, path and bundle as arguments 1 to 3. The 0 tells Lua that nothing
            // is returned.
            LuaEnvironment.LuaEnv.SetGlobal("answer", s => { got = (s.Read<object>(1), s.Read<string>(2), s.Read<object>(3)); return 0; });
            return (IEnumerator)LuaEnvironment.LuaEnv.Run(all
                ? "return Native.Ostrel.Script.Utility.LoadAllAssetAsync('" + name + "', answer, Native.Engine.TextAsset)"
                : "return Native.Ostrel.Script.Utility.LoadAssetFileAsync('" + name + "', 'hello', answer)")[0];
        }

        runner.StartTask(Ask(Words, false));
        Until(() => got is not null);
        Assert.Equal(bundles + Words, got.Value.path);
        Assert.Equal("Good morning", ((TextAsset)got.Value.asset).text);
        ((Bundle)got.Value.bundle).Unload(true);

        // A downloaded copy goes before the package's.
        string copy = BgDownloadFileMgr.GetCurNewCachingDataPath(Words);
        Directory.CreateDirectory(Path.GetDirectoryName(copy));
        // The copy under this name holds another bundle, so finding "long" proves that it was read
        // and not the package's file.
        File.Copy(bundles + "words/long.txt", copy);
        runner.StartTask(Ask(Words, true));
        Until(() => got is not null);
        Assert.Equal("file:///" + copy, got.Value.path);
        Assert.Equal("long", ((EngineObject[])got.Value.asset).Single().name);

        File.WriteAllText(copy, "cut off");
        ((Bundle)got.Value.bundle).Unload(true);
        runner.StartTask(Ask(Words, false));
        Until(() => got is not null);
        // A damaged copy still gets its answer: the path that was tried, with null for asset and
        // bundle. A script that waits is therefore not left hanging.
        Assert.Equal((null, "file:///" + copy, null), got.Value);
        errors.Clear();
    }

    [Fact]
    public void Files()
    {
        string folder = Folders.persistent + "/notes";
        Directory.CreateDirectory(folder + "/old");
        Assert.True(Utility.WriteTextFile(folder + "/a.txt", "剑"));
        Assert.True(Utility.WriteTextFile(folder + "/old/b.txt", ""));
        Assert.Equal("剑", Utility.ReadTextFile(folder + "/a.txt"));
        Assert.False(Utility.WriteTextFile("", "x"));
        Assert.False(Utility.WriteTextFile(folder + "/none/a.txt", "x"));
        Expect("DirectoryNotFound");
        Assert.Equal([folder + "/a.txt"], Utility.GetFiles(folder));
        // The last part of the path is cut off and the search begins in the folder above it, so
        // "/x" need not exist.
        Assert.Equal(2, Utility.GetFiles(folder + "/x", "*.txt", SearchOption.AllDirectories).Length);
        Assert.Empty(Utility.GetFiles(folder + "/none/x", "*", SearchOption.TopDirectoryOnly));
        // Values under number keys count even across a gap, here 1 and 5, while the one under the
        // text key "c" is left out.
        Assert.Equal(true, LuaEnvironment.LuaEnv.Run("return Native.Ostrel.Script.Utility.IsLocalFile({ 'a', [5] = 'b', c = 'd' }):SetEquals({ 'a', 'b' })")[0]);
        Utility.SearchFiles("/StreamingAssets", "hello.txt", out string[] found);
        Assert.Equal([bundles + Words], found);
    }
}
