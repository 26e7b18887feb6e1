/*
 * Runs the client against two local mirrors whose bundles are newer than the package's and checks
 * what is fetched, what stays on disk and what is thrown away. Tests start the client with the
 * inherited Begin, then either load assets, which pulls in missing bundles, or drive BgDownloadMgr
 * directly. The fault and cutAt hooks of the mirrors decide per request how an answer is spoiled.
 * Tests that use them give both mirrors the same hook, so a counter captured in it runs across the
 * two.
 */
using System.IO;
using Ostrel.Base;
using Server;

namespace Client.Tests.Bundles;

public sealed class RemoteBundleTests : ServedBundleTest
{
    [Fact]
    public void What_the_package_lacks_is_downloaded_once_and_kept()
    {
        Begin();
        Assert.Equal("Good morning", Load<TextAsset>("words/hello.txt").text);
        Assert.Equal("return 'first'", Load<TextAsset>("luascript").text);
        Assert.Equal("One", Load<GameObject>("rooms/one.prefab").name);
        // The requests come from two mirrors in no fixed order, so they are sorted first. A bundle
        // fetched twice would show up as a fourth entry.
        Assert.Equal(["luascript.zip", "rooms/one.prefab", "words/hello.txt"], Downloads.Order());

        // The next start finds all of it, though the client closes at once.
        AssetBundleManager.InitHashCachingCheck();
        // Without clearing both lists, Downloads would still hold the three requests of the first
        // start and the last assertion would fail.
        first.requests.Clear();
        second.requests.Clear();
        DestroyNow(GameObject.Find("AssetBundleManager"));
        DestroyNow(GameObject.Find("Loader"));
        // The checksum is read after both objects are gone, so the entry must have outlived them.
        Assert.NotEqual(0, AssetBundleManager.InitHashCachingCheck().GetCheckSum("rooms/one.prefab"));
        Begin();
        Assert.Equal("return 'first'", Load<TextAsset>("luascript").text);
        Assert.Equal("Good morning", Load<TextAsset>("words/hello.txt").text);
        Assert.Equal("Lamp", Load<GameObject>("rooms/one.prefab").GetComponent<Holder>().part.name);
        Assert.Empty(Downloads);
    }

    [Fact]
    public void An_unreadable_list_does_not_end_downloads_for_good()
    {
        // With the package's list gone, the client depends on the one that the mirrors serve.
        File.Delete(bundles + "files.txt");
        int lists = 0;
        // The name is tested before the counter is raised, so lists counts requests for files2.txt
        // alone. The first one, at either mirror, gets a wrong body and all later ones succeed.
        first.fault = second.fault = path => path.EndsWith("files2.txt") && lists++ == 0 ? MirrorFault.WrongBody : MirrorFault.None;
        Begin();
        Assert.Equal("Good morning", Load<TextAsset>("words/hello.txt").text);
        Assert.True(lists > 1 && !AssetBundleManager.isLocal);
        errors.Clear();
    }

    [Fact]
    public void A_download_that_is_cut_two_hundred_times_still_arrives()
    {
        const string Name = "words/long.txt";
        Begin();
        int cuts = 0;
        bool failed = false, finished = false;
        var random = new Random(7);
        // Requests 1 to 200 are cut and number 201 is whole, which is the count asserted below.
        first.fault = second.fault = _ => ++cuts <= 200 ? MirrorFault.Cut : MirrorFault.None;
        // The cut falls anywhere from 0 to 2999 bytes, so an answer may also end before its first
        // byte.
        first.cutAt = second.cutAt = length => random.Next(Math.Min(length, 3000));
        BgDownloadMgr downloads = BgDownloadMgr.Instance;
        downloads.RegisterDownloadErrorHandler((_, _, _, _) => failed = true);
        downloads.RegisterDownloadFinishHandler(_ => finished = true);
        downloads.Request(Name);
        // The error handler only sets a flag and the loop asks again. The flag is reset before the
        // new request, or the next pass would take the old failure for another one.
        Until(() =>
        {
            if (!failed) return finished;
            failed = false;
            host.Step(1);
            downloads.Request(Name);
            return false;
        }, "the end of the download");
        Assert.Equal(201, Downloads.Length);
        string path = BgDownloadFileMgr.GetNewCachingDataPath(Name);
        Assert.Equal(File.ReadAllBytes(bundles + Name), File.ReadAllBytes(path));
        Assert.True(AssetBundleManager.IsNewCaching(Name) && FSMgr.Instance.IsFree(path));
    }

    /// <summary>
    /// A stream that runs the callback at a read and then closes itself, so the read fails just as
    /// it would if a cancellation closed the file under its reader.
    /// </summary>
    sealed class Interrupted(string path, Action interrupt) : FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite)
    {
        public override int Read(Span<byte> buffer)
        {
            interrupt();
            Dispose();
            return base.Read(buffer);
        }
    }

    [Fact]
    public void A_download_that_is_canceled_while_it_is_measured_stays_on_disk()
    {
        const string Name = "words/long.txt";
        Begin();
        string path = BgDownloadFileMgr.GetNewCachingDataPath(Name);
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        // The file on disk is already whole, so only the cancellation could cause its loss.
        File.Copy(bundles + Name, path);
        var told = new List<int>();
        BgDownloadMgr downloads = BgDownloadMgr.Instance;
        downloads.RegisterDownloadErrorHandler((_, _, code, _) => told.Add(code));
        BgDownloadMgr.DownloadData data = downloads.RequestObj(Name, true);
        // The stream must be swapped before OnFinished, whose measuring reads from it and so
        // triggers CancleTask halfway.
        data.DataFs = new Interrupted(path, () => downloads.CancleTask(Name));
        downloads.OnFinished(data.mTask);
        host.Step(2);
        Assert.Equal([-121], told);
        Assert.True(File.Exists(path));
    }

    [Fact]
    public void Pages_that_only_look_like_the_file_are_neither_kept_nor_run()
    {
        Begin();
        int answers = 0;
        // The first three answers are a wrong body, a wrong byte and a busy server, the fourth is
        // good. That makes four requests for one load.
        first.fault = second.fault = path => answers++ switch { 0 => MirrorFault.WrongBody, 1 => MirrorFault.WrongByte, 2 => MirrorFault.Busy, _ => MirrorFault.None };
        Assert.Equal("return 'first'", Load<TextAsset>("luascript").text);
        Assert.Equal(4, Downloads.Length);
        Assert.Equal(File.ReadAllBytes(bundles + "luascript.zip"), File.ReadAllBytes(AssetBundleManager.BaseDownloadingPath + "luascript.zip"));
        errors.Clear();
    }

    [Fact]
    public void Files_on_disk_are_measured_before_they_count()
    {
        const string Longer = "words/long.txt", Whole = "rooms/one.prefab", Half = "words/hello.txt";
        Begin();
        // Puts a changed copy of the served bytes where a download would have left its file.
        void Put(string name, Func<byte[], byte[]> change)
        {
            string path = BgDownloadFileMgr.GetNewCachingDataPath(name);
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            File.WriteAllBytes(path, change(File.ReadAllBytes(bundles + name)));
        }
        Put(Longer, bytes => [.. bytes, 1, 2, 3]);
        Put(Whole, bytes => bytes);
        Put(Half, bytes => bytes[..10]);

        // The server refuses a range behind its file's end, so the next request begins anew.
        string refusal = null;
        BgDownloadMgr.Instance.RegisterDownloadErrorHandler((_, _, _, text) => refusal = text);
        BgDownloadMgr.Instance.Request(Longer);
        Until(() => refusal is not null, "the refusal");
        Assert.EndsWith("416", refusal);
        Assert.False(File.Exists(BgDownloadFileMgr.GetNewCachingDataPath(Longer)));

        // Longer is not in the list, as the refusal has already removed its file. The check must
        // enter Whole as cached and delete Half, which has just its first 10 bytes.
        BgDownloadFileMgr.ThreadCheckSumInternal(AssetBundleManager.hashRemote, AssetBundleManager.hashCaching, [Whole, Half], "", false, null);
        Assert.True(AssetBundleManager.IsNewCaching(Whole) && !AssetBundleManager.IsNewCaching(Half));
        Assert.False(File.Exists(BgDownloadFileMgr.GetNewCachingDataPath(Half)));
    }
}
