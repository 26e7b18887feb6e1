/*
 * Runs the whole update against a small local web server: asking for the address, reading the
 * app's version, fetching the list and the files, and then loading. The constructor starts the
 * server, writes its address into the game config and starts the app. A test publishes files,
 * starts a DownloadView with the test's Screen as listener, and answers each message through the
 * button action it received. Next waits in real time, since the traffic is real, and mirror.fault
 * lets chosen requests go wrong.
 */
using System.IO;
using System.Threading;
using Server;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

namespace YebCore.Tests.Update;

public class UpdateTests : AppTest
{
    /// <summary>Keeps what the player is told or asked, and the button below it.</summary>
    class Screen : IDownloadListener
    {
        /// <summary>
        /// A queue, so that messages arriving between two calls of Next are not lost.
        /// </summary>
        public readonly Queue<string> told = new();
        public readonly List<int> progress = new(), loaded = new();
        /// <summary>
        /// Action of the latest dialog; it stays set after use, so a test can press the same button
        /// twice.
        /// </summary>
        public Action press;
        public string details;
        /// <summary>
        /// Number of times that step 2 still says no before it is done.
        /// </summary>
        public int steps = 1, refusals;

        public int GetLoadCount() => steps;
        public void OnLoadDone() => told.Enqueue("done");
        public void ShowUpdateView() { }
        public void UpdateProgress(int nVal, string des) => progress.Add(nVal);
        /// <summary>
        /// The text goes into the queue for Next, while the error lines are put aside in details.
        /// </summary>
        public void ShowTipView(string tipStr, string btnStr, string errorStr, Action sureCall) => (details, press) = (Tell(tipStr, errorStr), sureCall);
        public void ShowConfirmView(string noticeStr, Action sureCall) => (details, press) = (Tell(noticeStr, null), sureCall);

        string Tell(string text, string more)
        {
            told.Enqueue(text);
            return more;
        }

        public bool DoLoad(int index)
        {
            loaded.Add(index);
            // Only step 2 touches the counter. With refusals at 2 it answers no, no, yes; every
            // other step succeeds at once.
            return index != 2 || refusals-- <= 0;
        }
    }

    readonly string served = Directory.CreateTempSubdirectory("served-").FullName;
    readonly Mirror mirror;
    readonly Screen screen = new();

    public UpdateTests()
    {
        mirror = new Mirror(served);
        string address = "http://127.0.0.1:" + mirror.port;
        // Has to be written before StartApp, which reads the address from it.
        Write(Folders.package + "/gameconfig.json", $$"""{"gameUrl": "{{address}}", "checkUpdate": true}""");
        // The mirror answers a POST to api/update from the file with the ending .post.
        Write(served + "/api/update.post", $$"""{"code": 200, "data": {"update_url": "{{address}}/res/", "update_url2": "{{address}}/res/", "force_update_url": "ftp://new.app"} }""");
        StartApp();
        string[] texts = ["server_error {0}", "connect_update_server_fail {0}", "update_content {0} {1}", "download_app_tips", "download_file_error", "download_success_tips"];
        // The key is the first word, and the text is the whole string, placeholders included. The
        // screen therefore shows the key with its values, and tests can compare that instead of
        // real wording.
        Localization.s_instance = new() { configs = [.. texts.Select(text => new LocalizationItem { key = text.Split(' ')[0], zh_cn = text })] };
        Localization.Load();
        DownloadView.EnableGM = true;
    }

    public override void Dispose()
    {
        DownloadView.EnableGM = false;
        Localization.ClearInstance();
        base.Dispose();
        // The server stops before its folder is deleted, so no request is still reading there.
        mirror.Dispose();
        Directory.Delete(served, true);
    }

    /// <summary>Puts files on the server, and lists them with a size that may be another one.</summary>
    void Publish(params (string name, string text, long size, int level)[] files)
    {
        AssetTotalInfo list = new();
        foreach ((string name, string text, long size, int level) in files)
        {
            // A null text lists a file that the server does not have.
            if (text is not null) Write(served + "/res/" + name, text);
            // The start of the name decides the list: Lua/, ResA, or else the files to release.
            List<AssetInfo> part = name.StartsWith("Lua/") ? list.allLuaAsset : name.StartsWith("ResA") ? list.allAssetBundles : list.needReleaseAsset;
            // The text itself serves as hash, so changing the text is enough to make a file count
            // as new.
            part.Add(new() { bundleName = name, hash = text, fileSize = size, level = level });
        }
        Write(served + "/res/assetinfo.json", RecordJson.Write(list));
        Write(served + "/res/appinfo.json", """{"appVersion": "1.0", "assetTotalHash": "new", "updateNotice": "Puzzles"}""");
    }

    void StartGame()
    {
        var view = new GameObject("Start").AddComponent<DownloadView>();
        view.SetDownloadListener(screen);
        view.StartGame();
    }

    string Next()
    {
        // Gives the update up to 60 seconds; on failure the collected warnings show where it
        // stopped.
        Assert.True(host.RunReal(() => screen.told.Count > 0, 60), "The screen was told nothing more; warnings: " + string.Join("\n", warnings));
        return screen.told.Dequeue();
    }

    static string Updated(string name) => ResourceLoad.GetUpdateResPath() + "/" + name;

    [Fact]
    public void An_update_comes_once_and_then_the_app_loads()
    {
        Publish(("Lua/a.lua", "aaa", 3, 0), ("ResAssetbundle/b.ab", "bb", 2, 0), ("Release/c/d.txt", "", 0, 0));
        StartGame();
        // Five bytes in all round down to 0.00.
        Assert.Equal("update_content Puzzles 0.00", Next());
        screen.press();
        // The second press must not start another download, which the count of requests below
        // would show.
        screen.press();
        Assert.Equal("done", Next());
        Assert.Equal(("aaa", "bb", ""), (File.ReadAllText(Updated("Lua/a.lua")), File.ReadAllText(Updated("ResAssetbundle/b.ab")), File.ReadAllText(Updated("Release/c/d.txt"))));
        // The address, the app info, the list and three files.
        Assert.Equal(6, mirror.requests.Count);

        // The next start of the app.
        DestroyNow(GameManager.Instance.gameObject);
        StartApp();
        mirror.requests.Clear();
        screen.progress.Clear();
        screen.loaded.Clear();
        (screen.steps, screen.refusals) = (4, 2);
        StartGame();
        Assert.Equal("done", Next());
        // The total hash is the one stored last time, so neither the list nor any file is fetched.
        Assert.Equal(["api/update", "res/appinfo.json"], mirror.requests);
        // Step 2 is asked three times, because it refuses twice, and the later steps wait for it.
        Assert.Equal([1, 2, 2, 2, 3, 4], screen.loaded);
        // Both refusals repeat 49, so the bar stands still while step 2 is tried again.
        Assert.Equal([49, 49, 49, 74, 99, 123, 100], screen.progress[^7..]);
    }

    [Fact]
    public void What_came_whole_stays_and_the_rest_is_fetched_again()
    {
        Write(served + "/evil.txt", "evil");
        // Each file but the first tests one trouble: a broken transfer, a listed size of 10485760
        // against 5 real bytes, an endless answer, a missing file, a path out of the folder, and a
        // name without a folder.
        Publish(("Lua/good.lua", "good", 4, 0), ("ResAssetbundle/part.ab", "part", 4, 0), ("Release/short.txt", "short", 10 << 20, 0), ("Release/endless.txt", "endless", 5000, 0),
            ("Release/none.txt", null, 4, 0), ("Release/../../evil.txt", null, 4, 0), ("odd.txt", "odd", 3, 0));
        mirror.fault = path => path.EndsWith("part.ab") ? MirrorFault.Partial : path.EndsWith("endless.txt") ? MirrorFault.Endless : MirrorFault.None;
        StartGame();
        Assert.Equal("update_content Puzzles 8.00", Next());
        screen.press();
        Assert.Equal("download_file_error", Next());
        // The byte count for the endless file is left out, since it depends on when the download
        // is cut off.
        string[] parts = ["short.txt size is error : down is 5   server is 10485760\n", "endless.txt size is error : down is ", "none.txt response is error : httpResponse.StatusCode  NotFound\n",
            "evil.txt save is error\n", ", save file is error : odd.txt\n"];
        foreach (string part in parts) Assert.Contains(part, screen.details);
        // A file of the wrong size is removed again, and nothing is written beside the update
        // folder.
        Assert.False(File.Exists(Updated("Release/short.txt")) || File.Exists(Updated("../evil.txt")));

        mirror.fault = _ => MirrorFault.None;
        Publish(("Lua/good.lua", "good", 4, 0), ("ResAssetbundle/part.ab", "part", 4, 0), ("Release/short.txt", "short", 5, 0));
        mirror.requests.Clear();
        // After a failed download the button starts again at the app info; the address from the
        // first request is kept.
        screen.press();
        Next();
        screen.press();
        Assert.Equal("done", Next());
        // good.lua and part.ab are not asked for again, so the partial transfer had been completed
        // in the first round.
        Assert.Equal(["res/appinfo.json", "res/assetinfo.json", "res/Release/short.txt"], mirror.requests);
    }

    /// <summary>
    /// A row gives the request, the answer put in place of the good one, and the start of the
    /// message. A null answer makes the server report that it is busy instead of changing the file.
    /// </summary>
    [Theory]
    [InlineData("api/update", "{\"code\": 500}", "server_error 500")]
    [InlineData("api/update", "", "null")]
    [InlineData("api/update", "<html>Please log in</html>", "connect_update_server_fail ")]
    [InlineData("api/update", null, "connect_update_server_fail error: StatusCode : ServiceUnavailable")]
    [InlineData("res/appinfo.json", "<html>Please log in</html>", "connect_update_server_fail ")]
    [InlineData("res/assetinfo.json", null, "connect_update_server_fail error: StatusCode : ServiceUnavailable")]
    public void Each_bad_answer_can_be_asked_for_again(string path, string answer, string tip)
    {
        Publish();
        // Keeps the proper answer so that it can be put back before the second try.
        string file = served + "/" + (path == "api/update" ? path + ".post" : path), good = File.ReadAllText(file);
        if (answer is null) mirror.fault = asked => asked == path ? MirrorFault.Busy : MirrorFault.None;
        else Write(file, answer);
        StartGame();
        Assert.StartsWith(tip, Next());

        mirror.fault = _ => MirrorFault.None;
        Write(file, good);
        // The same button repeats the request that failed, and the update then runs to its end.
        screen.press();
        Assert.StartsWith("update_content", Next());
        screen.press();
        Assert.Equal("done", Next());
    }

    [Fact]
    public void A_newer_app_is_for_the_browser()
    {
        Write(served + "/res/appinfo.json", """{"appVersion": "2.0"}""");
        StartGame();
        Assert.Equal("download_app_tips", Next());
        screen.press();
        // The address from the constructor is no web address, so pressing the button warns instead
        // of opening it.
        Expect("not 'ftp://new.app'");
    }

    [Fact]
    public void Later_downloads_bring_what_the_player_has_come_to()
    {
        // The player has reached level 3: the file of level 3 is due, the one of level 4 is not.
        ResourceLoad.UpdateResourceLevel(3);
        Publish(("Lua/now.lua", "now", 3, 3), ("Lua/later.lua", "later", 5, 4));
        // No start has asked the server here, so the address is handed over directly.
        UrlManager.Instance.ParseServerJson(new() { ["update_url"] = "http://127.0.0.1:" + mirror.port + "/res/" });
        // Fetches the due file by itself, without a listener or a question to the player.
        new GameObject("More").AddComponent<DownloadByStepManager>();
        Assert.True(host.RunReal(() => File.Exists(Updated("Lua/now.lua")), 60));

        var view = new GameObject("Again").AddComponent<DownloadView>();
        view.SetDownloadListener(screen);
        view.DownloadByStep();
        Assert.StartsWith("update_content", Next());
        screen.press();
        Assert.Equal("download_success_tips", Next());
        Assert.False(File.Exists(Updated("Lua/later.lua")));
        // A download by steps does not store the server's total hash, as a full update does.
        Assert.Equal("", ResourceLoad.GetLocalAppInfo().assetTotalHash);
    }

    [Fact]
    public void A_file_that_stops_coming_is_given_up()
    {
        Publish(("Lua/a.lua", "aaa", 3, 0));
        mirror.fault = _ => MirrorFault.Silent;
        // The caller's token cannot be cancelled, so the exception must come from the time limits
        // passed to Get.
        Assert.ThrowsAny<OperationCanceledException>(() => WebConnections.Get("http://127.0.0.1:" + mirror.port + "/res/Lua/a.lua", 50, 100, 3, CancellationToken.None));
    }
}
