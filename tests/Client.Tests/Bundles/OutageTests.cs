/*
 * Puts faults into mirror servers, the disk, listeners and stored files, and checks that the
 * assets still arrive. A test usually sets the fault functions of first and second or blocks a
 * path, calls Begin, and then loads through the helpers of the base classes. Faults for the first
 * answers are set before Begin, because requests may start there; tests of later trouble set them
 * after it.
 */
using System.Collections.Concurrent;
using System.IO;
using System.Text.Json.Nodes;
using Ostrel.Base;
using Server;

namespace Client.Tests.Bundles;

/// <summary>Whatever goes wrong with servers, disks and listeners: what was asked for arrives once the trouble is over.</summary>
public sealed class OutageTests : ServedBundleTest
{
    const string Words = "words/hello.txt", Scripts = "luascript";
    /// <summary>
    /// The long comment line gives Damaged_scripts_never_run room to damage bytes without touching
    /// any code.
    /// </summary>
    static readonly string story = "-- " + new string('-', 60) + "\nreturn 'third'";

    public OutageTests() : base(("scripts/story.lua", story)) { }

    public override void Dispose()
    {
        // Each trouble is told; what counts is that it passes.
        errors.Clear();
        base.Dispose();
    }

    /// <summary>
    /// Covers a plain text, the encrypted scripts and a template that needs a second bundle.
    /// </summary>
    void AllArrives()
    {
        Assert.Equal("Good morning", Load<TextAsset>(Words).text);
        Assert.Equal("return 'first'", Load<TextAsset>(Scripts).text);
        Assert.Equal("One", Load<GameObject>("rooms/one.prefab").name);
    }

    /// <summary>
    /// Six faults, each with both ways of asking again, make twelve cases.
    /// </summary>
    public static IEnumerable<object[]> BadAnswers =>
        from fault in new[] { MirrorFault.Busy, MirrorFault.WrongBody, MirrorFault.Cut, MirrorFault.Longer, MirrorFault.Negative, MirrorFault.Endless }
        from direct in new[] { false, true }
        select new object[] { fault, direct };

    /// <param name="fault">What the first two answers for each bundle are.</param>
    /// <param name="direct">Failed bundles are asked for directly, and not in the background.</param>
    [Theory]
    [MemberData(nameof(BadAnswers))]
    public void Bundles_arrive_after_bad_answers(MirrorFault fault, bool direct)
    {
        // With one address nobody else can help out.
        AssetBundleManager.serverUpdateJson = Version(first).ToJsonString();
        AssetBundleManager.s_IsEnableHttpsocket2Rewww = direct;
        var asked = new ConcurrentDictionary<string, int>();
        // The list files2.txt is answered properly at once. Any other path is counted from 1, so
        // answers 1 and 2 carry the fault and the third is good. The concurrent dictionary keeps
        // the counts right when requests overlap.
        first.fault = path => path.EndsWith("files2.txt") || asked.AddOrUpdate(path, 1, (_, before) => before + 1) > 2 ? MirrorFault.None : fault;
        Begin();
        AllArrives();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_file_that_cannot_be_written_keeps_no_bundle_back(bool direct)
    {
        AssetBundleManager.s_IsEnableHttpsocket2Rewww = direct;
        Begin();
        // A folder that already has the name of the file to be written makes the write fail,
        // without any need for file permissions.
        foreach (string name in new[] { "luascript.zip", Words, "files.txt" }) Directory.CreateDirectory(AssetBundleManager.BaseDownloadingPath + name + ".new");
        // The same obstacle for the path that the background download writes to.
        Directory.CreateDirectory(BgDownloadFileMgr.GetNewCachingDataPath(Words));
        AllArrives();
    }

    [Fact]
    public void A_listener_that_fails_takes_nothing_from_the_others()
    {
        BgDownloadMgr downloads = BgDownloadMgr.Instance;
        downloads.RegisterDownloadErrorHandler((_, _, _, _) => throw new InvalidOperationException("a fault of this listener"));
        downloads.RegisterDownloadFinishHandler(_ => throw new InvalidOperationException("a fault of this listener"));
        int answers = 0;
        // One counter serves both servers: the first three requests, not counting the list, find
        // them busy, and later ones succeed.
        first.fault = second.fault = path => path.EndsWith("files2.txt") || answers++ > 2 ? MirrorFault.None : MirrorFault.Busy;
        Begin();
        AllArrives();
        // Despite the failing listeners no task may be left behind for the finished bundle.
        Assert.Equal(0u, downloads.GetTask(Words));
    }

    [Fact]
    public void An_unknown_name_does_not_end_the_repair_of_others()
    {
        Begin();
        // Its download cannot begin, so only the repair brings it.
        Directory.CreateDirectory(BgDownloadFileMgr.GetNewCachingDataPath(Words));
        // One name ends like a real bundle and the other points out of the folder. Neither can be
        // found, and the valid request that follows must still be answered.
        AssetLoader.LoadAssetAsync("nobody/knows/luascript", "", _ => { });
        AssetLoader.LoadAssetAsync("../../outside", "", _ => { });
        Assert.Equal("Good morning", Load<TextAsset>(Words).text);
    }

    [Fact]
    public void A_bad_name_in_the_servers_list_does_not_end_the_saving_of_others()
    {
        string path = Served("current/files2.txt");
        JsonNode list = JsonNode.Parse(File.ReadAllText(path));
        // The added path would lead out of the download folder. It cannot be saved like the
        // others, but the list must still reach the disk.
        list["list"]["../../../../outside"] = new JsonArray("current", "ab", "3", "77", "0");
        File.WriteAllText(path, list.ToJsonString());
        Begin();
        Load<TextAsset>(Words);
        Until(() => !AssetBundleManager.hashCaching.isDirty, "the saved list");
    }

    [Theory]
    [InlineData("<html>Please log in</html>")]
    [InlineData("""{"error": "log in first"}""")]
    public void A_page_in_place_of_the_version_file_is_not_taken_for_it(string page)
    {
        // Without a version set in memory, the client has to read one from files and servers.
        AssetBundleManager.serverUpdateJson = null;
        JsonObject version = Version(first, second);
        // The package's copy is written before the version value is changed below, so it stays a
        // proper one.
        File.WriteAllText(bundles + "update.json", version.ToJsonString());
        string own = BaseLoader.GetBasePersistentUrl().Replace("file://", "");
        Directory.CreateDirectory(own);
        File.WriteAllText(own + "update.json", page);
        // With a mark in front, and a value of another kind.
        version["version"] = "soon";
        File.WriteAllText(Served("update.json"), page);
        first.fault = _ =>
        {
            // The server sends the page until the first mirror has had more than two requests, and
            // only then a real version file. The client therefore has to reject the page and ask
            // again.
            if (first.requests.Count > 2) File.WriteAllText(Served("update.json"), "\ufeff" + version.ToJsonString());
            return MirrorFault.None;
        };
        second.fault = first.fault;
        Begin();
        Assert.Equal("Good morning", Load<TextAsset>(Words).text);
    }

    [Fact]
    public void Scripts_that_came_damaged_are_repaired_also_in_small_steps()
    {
        Begin();
        Config.userData["p_CheckFakeBundle"] = true;
        int answers = 0;
        // Just the very first answer is wrong, so one repeated download is enough to repair the
        // scripts.
        first.fault = second.fault = _ => answers++ == 0 ? MirrorFault.WrongBody : MirrorFault.None;
        Assert.Equal("return 'first'", Load<TextAsset>(Scripts).text);
    }

    [Fact]
    public void Damaged_scripts_never_run()
    {
        Begin();
        Load<TextAsset>(Scripts);
        // The list has to be on disk before the manager goes, so that the second start finds both
        // the kept file and its entry.
        Until(() => !AssetBundleManager.hashPersistent.isDirty, "the saved list");
        // Destroying manager and loader stands for closing the client; the Begin further down is
        // the next start.
        DestroyNow(GameObject.Find("AssetBundleManager"));
        DestroyNow(GameObject.Find("Loader"));

        // Within a comment, so that the bundle would still open and its scripts run.
        string kept = AssetBundleManager.BaseDownloadingPath + "luascript.zip";
        byte[] bytes = File.ReadAllBytes(kept), open = Decrypted(bytes);
        int line = open.AsSpan().IndexOf("-----"u8);
        // Picks the start of the next 16-byte block after the first dashes: found at 35, they give
        // 35 / 16 * 16 + 16 = 48. The 60 dashes then reach to 94, so that block and the one behind
        // it both lie within the comment.
        bytes[line / 16 * 16 + 16] ^= 1;
        File.WriteAllBytes(kept, bytes);
        Begin();
        object[] scripts = null;
        AssetLoader.LoadAssetBundleLoadAllAssetsAsync(Scripts, all => scripts = (object[])all);
        Until(() => scripts is not null, "the scripts");
        // The original texts in full show that the damaged file was replaced and not merely
        // opened.
        Assert.Equal(["return 'first'", "return 'second'", story], scripts.Cast<TextAsset>().Select(s => s.text));
    }

    static byte[] Decrypted(byte[] bytes) => Ostrel.Common.Aes.Decryptor(bytes, AssetBundleManager.UpdateConfigEncryptKey, AssetBundleManager.VectorOf(Scripts));

    [Fact]
    public void A_bundle_that_a_closed_game_asked_for_still_comes_for_others()
    {
        Begin();
        var game = new PlayScope("balls");
        game.Begin();
        // The game ends right after asking, while the bundle is still on its way. The later
        // request from outside must not wait on the one that was dropped.
        game.Run(() => AssetLoader.LoadAssetAsync("rooms/two.prefab", "", _ => { }));
        game.End();
        Assert.Equal("Two", Load<GameObject>("rooms/two.prefab").name);
    }

    [Fact]
    public void After_all_assets_were_asked_for_pools_and_others_still_get_the_template()
    {
        Begin();
        GameObjectPool.Initialize();
        object[] all = null;
        // All assets are fetched first, so that the pool and the plain load afterwards meet a
        // bundle that is already open.
        AssetLoader.LoadAssetBundleLoadAllAssetsAsync("rooms/one.prefab", found => all = (object[])found);
        Until(() => all is not null, "all assets");
        EngineObject copy = null;
        GameObjectPool.GetAsync("rooms/one.prefab", "", (made, _) => copy = made, false);
        Until(() => copy != null, "a copy");
        Assert.Equal("One", Load<GameObject>("rooms/one.prefab").name);
    }
}
