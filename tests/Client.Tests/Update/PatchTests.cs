/*
 * Applies patches, which are zip archives with a list for each version, on top of a client whose
 * normal update has ended. Patch writes a version's folder to the servers, Updated brings an
 * updater to the end of its run, and Patcher.Apply starts the patching between two versions. The
 * tests then read the unpacked files and the merged files.txt, and see whether the client starts
 * anew.
 */
using System.Collections;
using System.IO;
using System.IO.Compression;
using Ostrel.Base;
using Ostrel.Common;
using Server;

namespace Client.Tests.Update;

public class PatchTests : UpdateTest
{
    /// <summary>
    /// Deriving from the updater gives access to its patch coroutine; isDone lets a test wait for
    /// the end of it.
    /// </summary>
    class Patcher : AssetsUpdator
    {
        public bool isDone;

        public IEnumerator Apply(string url, long from, long to)
        {
            yield return HandlePatchsFromServer(url, from, to);
            isDone = true;
        }
    }

    Patcher Updated()
    {
        AssetBundleManager.s_IsLocalReviewing = true;
        Patcher patcher = new GameObject("Updator").AddComponent<Patcher>();
        Until(() => completed > 0, "completion");
        host.Step(2);
        // Patches belong before the end of an update.
        AssetsUpdator.Forget();
        return patcher;
    }

    /// <summary>
    /// Each archive holds one entry whose text is its name and version, such as "a8", so a file
    /// shows which patch wrote it last. Bundle names are given apart from entry names: bundle c
    /// lies in the archive as deep/c. The addresses keep $version for the updater to fill in.
    /// </summary>
    void Patch(int version, string[] bundles, params (string archive, string file)[] archives)
    {
        string folder = served + "/" + version + "/";
        Directory.CreateDirectory(folder);
        foreach ((string archive, string file) in archives)
        {
            using ZipArchive zip = ZipFile.Open(folder + archive, ZipArchiveMode.Create);
            // Declared after the archive, the writer is closed first, so the entry is complete
            // when the archive writes its directory.
            using var writer = new StreamWriter(zip.CreateEntry(file).Open());
            writer.Write(file + version);
        }
        File.WriteAllText(folder + "list.json", Json.Write(new Dictionary<string, object>
        {
            ["list"] = bundles.ToDictionary(b => b, b => new[] { "v" + version, "1", "2", "3", "4" }), ["total_size"] = null,
            ["patch_list"] = archives.Select(a => On(first, "$version/" + a.archive)).ToArray(),
        }));
    }

    [Fact]
    public void Versions_are_applied_in_order_and_merged_when_all_is_unpacked()
    {
        Patcher patcher = Updated();
        // Version 8 brings b again, so nothing of version 6 is needed and its archive must not be
        // requested.
        Patch(6, ["b"], ("only-old.zip", "b"));
        Patch(7, ["a", "c"], ("one.zip", "a"), ("two.zip", "deep/c"));
        Patch(8, ["a", "b"], ("three.zip", "a"), ("four.zip", "b"));
        var told = new List<string>();
        AssetsUpdator.StartDownloadApk = told.Add;
        int failures = 0;
        // The counter moves only for two.zip: its first two requests are refused and the third is
        // served.
        first.fault = path => path.EndsWith("two.zip") && failures++ < 2 ? MirrorFault.Busy : MirrorFault.None;
        // A desktop would start anew here.
        bool restarted = false;
        // Stands in for starting a process, so that the test does not launch a second client.
        Ostrel.Sdk.Restart.start = _ => { restarted = true; return null; };
        patcher.StartTask(patcher.Apply(On(first, "$version/list.json"), 5, 8));
        // A quit may be asked for before the coroutine reaches its end, so either one ends the
        // wait.
        Until(() => patcher.isDone || Application.quitAsked, "the end", speed: 8);
        Assert.Equal(4, told.Count);
        Assert.Equal("a8", File.ReadAllText(Persistent + "a"));
        Assert.Equal("deep/c7", File.ReadAllText(Persistent + "deep/c"));
        hashCheck list = hashCheck.Parse(File.ReadAllText(Persistent + "files.txt"), "", "", "");
        // Bundle a is in versions 7 and 8 and the later one wins; c is only in 7 and keeps v7.
        Assert.Equal("v8 v8 v7", list.GetVer("a") + " " + list.GetVer("b") + " " + list.GetVer("c"));
        Assert.DoesNotContain(first.requests, r => r.Contains("only-old"));
        Assert.True(Application.quitAsked || restarted);
        AssetsUpdator.StartDownloadApk = null;
    }

    [Fact]
    public void A_broken_archive_changes_no_list_and_starts_nothing_anew()
    {
        Patcher patcher = Updated();
        Patch(7, ["a", "b"], ("one.zip", "a"), ("two.zip", "b"));
        byte[] archive = File.ReadAllBytes(served + "/7/two.zip");
        // The first 20 bytes still look like an archive, but the directory at its end is gone. As
        // one.zip stays whole, this also shows that one good archive is not enough to write the
        // list.
        File.WriteAllBytes(served + "/7/two.zip", [.. archive[..20], .. new byte[40]]);
        patcher.StartTask(patcher.Apply(On(first, "$version/list.json"), 6, 7));
        Until(() => patcher.isDone, "the end");
        Assert.False(File.Exists(Persistent + "files.txt"));
        Assert.False(Application.quitAsked);
        Expect("cannot be unpacked");
        errors.Clear();
    }
}
