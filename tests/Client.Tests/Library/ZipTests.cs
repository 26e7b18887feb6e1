/*
 * Checks packing and unpacking of zip archives by Utility, from plain round trips to damaged
 * archives, entries that point out of their folder, and bundles taken over into the download
 * cache. Archives come either from Utility itself or from Archive, which uses the .NET writer as
 * an independent source. Unpack covers the direct call; the asynchronous calls report to a Lua
 * function, which a test first sets as the global "answer" and then waits for with Until.
 * Everything lies below Folders.persistent.
 */
using System.IO;
using System.IO.Compression;
using System.Text;
using Client.Tests.Bundles;
using ICSharpCode.SharpZipLib.Zip;
using Ostrel.Base;
using Ostrel.Script;

namespace Client.Tests.Library;

using Utility = Ostrel.Script.Utility;

public sealed class ZipTests : BundleTest
{
    /// <summary>
    /// Makes missing parents too and accepts a folder that already exists, so a test can ask for
    /// the same name again.
    /// </summary>
    static string Folder(string name) => Directory.CreateDirectory(Folders.persistent + "/" + name).FullName;

    static string Archive(params (string name, string text)[] entries)
    {
        // One fixed name: a second call overwrites the first archive. The writer is disposed on
        // return, which writes the directory at the end of the zip, so the caller gets a finished
        // file.
        string path = Folders.persistent + "/made.zip";
        using var zip = new ZipArchive(File.Create(path), ZipArchiveMode.Create);
        foreach ((string name, string text) in entries)
            using (Stream entry = zip.CreateEntry(name).Open()) entry.Write(Encoding.UTF8.GetBytes(text));
        return path;
    }

    static bool Unpack(string archive, string folder)
    {
        // Disposing the stream also closes the file below it, so the archive can be changed or
        // deleted afterwards.
        using var zip = new ZipInputStream(File.OpenRead(archive));
        return Utility.DecompressFile(zip, archive, folder);
    }

    /// <summary>
    /// Lists files only, so an empty folder does not show. Ordinal order keeps the result the same
    /// under each culture.
    /// </summary>
    static IEnumerable<string> In(string folder) => Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(folder, f)).Order(StringComparer.Ordinal);

    [Fact]
    public void What_was_packed_comes_back()
    {
        string from = Folder("from/深"), root = Path.GetDirectoryName(from);
        Directory.CreateDirectory(root + "/empty");
        File.WriteAllText(root + "/a.txt", "first");
        File.WriteAllText(from + "/b.txt", new string('b', 10000));
        foreach (string password in new[] { "", "secret" })
            foreach (bool whole in new[] { true, false })
            {
                string archive = Folders.persistent + "/packed.zip";
                // The first form packs a whole folder, the second only the names listed. gone.txt
                // is never made, and must be left out without spoiling the archive.
                if (whole) Utility.CreateZip(archive, password, root + "/", 6, FileAccess.Read, FileShare.Read);
                else Utility.CreateZip(archive, password, root, ["a.txt", "gone.txt", "深/b.txt"], 0, FileAccess.Read, FileShare.Read);
                // Back to null in each round, or Until would take the answer of the round before.
                string answer = null, to = Folder("to");
                LuaEnvironment.LuaEnv.SetGlobal("answer", state => { answer = state.Read<string>(1); return 0; });
                Utility.DecompressFileAsync(archive, to, LuaEnvironment.LuaEnv.Global<ScriptFunction>("answer"), password);
                Until(() => answer is not null, "the answer");
                Assert.Equal(("true", "first"), (answer, File.ReadAllText(to + "/a.txt")));
                Assert.Equal(["a.txt", "深/b.txt"], In(to));
                // Without this, files left from one round could make the next one pass.
                Directory.Delete(to, true);
            }
    }

    /// <summary>
    /// Lengthens the packed file on each write to the archive, so the source grows in the middle of
    /// packing.
    /// </summary>
    sealed class Growing(string file) : MemoryStream
    {
        public override void Write(byte[] buffer, int offset, int count)
        {
            File.AppendAllText(file, "more");
            base.Write(buffer, offset, count);
        }
    }

    [Fact]
    public void A_file_that_grows_while_it_is_packed_comes_as_it_was()
    {
        string folder = Folder("logs"), to = Folder("to");
        File.WriteAllText(folder + "/now.log", "first");
        var archive = new Growing(folder + "/now.log");
        var zip = new ZipOutputStream(archive);
        // The buffer of 4 bytes is smaller than the 5 bytes of "first", so reading takes more than
        // one step and the file grows in between. Sharing for writing lets the append through
        // while the packer has the file open.
        Utility.CompressFile(folder, zip, new byte[4], "now.log", FileAccess.Read, FileShare.ReadWrite);
        // Finish completes the archive but leaves the stream open, so it can be rewound and read.
        zip.Finish();
        archive.Position = 0;
        Assert.True(Utility.DecompressFile(new ZipInputStream(archive), "", to));
        Assert.Equal("first", File.ReadAllText(to + "/now.log"));
    }

    [Fact]
    public void Entries_stay_in_their_folder()
    {
        string to = Folder("deep/to");
        // The third bad entry leads to deep/to2, whose path begins with the same letters as
        // deep/to; comparing bare prefixes would let it through. Bad entries are skipped and the
        // result is still true.
        Assert.True(Unpack(Archive(("folder/", ""), ("../x.txt", "bad"), ("/y.txt", "bad"), ("a/../../to2/z.txt", "bad"), ("a/b/c.txt", "good")), to));
        // Lists from the parent folder, so that files that escaped by one level would show.
        Assert.Equal(["to/a/b/c.txt"], In(Path.GetDirectoryName(to)));
        Assert.Contains("decompressPath fileName is empty:folder/", warnings);
        Assert.False(File.Exists("/y.txt"));
    }

    [Fact]
    public void Damage_is_told_and_always_answered()
    {
        string to = Folder("to"), damaged = Archive(("a.txt", "good"), ("b.txt", new string('b', 50) + Guid.NewGuid()), ("c.txt", "never"));
        byte[] bytes = File.ReadAllBytes(damaged);
        // The first "b.txt" is the name in the entry's own header. Its 5 bytes are followed by the
        // packed data, so 12 bytes on lies inside that data, and the flip breaks b.txt while a.txt
        // before it stays whole.
        bytes[bytes.AsSpan().IndexOf("b.txt"u8) + 12] ^= 0xff;
        File.WriteAllBytes(damaged, bytes);
        Assert.False(Unpack(damaged, to));
        Expect("DecompressFile read Exception:");
        Assert.False(File.Exists(to + "/c.txt"));

        var answers = new List<string>();
        LuaEnvironment.LuaEnv.SetGlobal("answer", state => { answers.Add(state.Read<string>(1)); return 0; });
        var callback = LuaEnvironment.LuaEnv.Global<ScriptFunction>("answer");
        Utility.DecompressFileAsync(Folders.persistent + "/gone.zip", to, callback, "");
        // A folder of that name cannot be opened as an archive.
        File.WriteAllText(Folders.persistent + "/page.zip", "<html>please log in</html>");
        Utility.DecompressFileAndUpdateNewCachingAsync(Folders.persistent + "/page.zip", to, callback, "address", true, true, true, "");
        Until(() => answers.Count == 2, "both answers");
        // After a failure the archive and the folder remain, whereas a successful run of the same
        // call clears both away.
        Assert.True(File.Exists(Folders.persistent + "/page.zip") && Directory.Exists(to));
        errors.Clear();
    }

    [Fact]
    public void Bundles_of_an_archive_count_as_downloaded_when_the_server_has_the_same()
    {
        Begin();
        const string Same = "words/hello.txt", Other = "words/long.txt", Missing = "rooms/one.prefab";
        hashCheck list = AssetBundleManager.hashRemote = AssetBundleManager.hashStreamingAssets;
        string Entry(string name, string sum) => "\"" + name + "\":[\"current\",\"" + list[name] + "\",\"1\",\"" + sum + "\",\"0\"]";
        // Three cases: Same matches the server's list and lies in the archive, Other carries a
        // checksum of 7 that differs from the server's, and Missing is listed but not packed. Only
        // Same may be taken over.
        string files = "{\"list\":{" + Entry(Same, list.GetCheckSumStr(Same)) + "," + Entry(Other, "7") + "," + Entry(Missing, list.GetCheckSumStr(Missing)) + "}}";
        string archive = Archive(("files.txt", files), (Same, File.ReadAllText(bundles + Same)), (Other, "older")), to = Folder("to"), got = null;
        LuaEnvironment.LuaEnv.SetGlobal("answer", state => { got = state.Read<string>(1) + state.Read<string>(2); return 0; });
        // Someone still reads what lay there before.
        string place = BgDownloadFileMgr.GetNewCachingDataPath(Same);
        AssetBundleManager.SaveFile(place, "half", Same);
        using FileStream reader = File.OpenRead(place);
        // The fourth argument is handed back to the callback after the result, which makes "true
        // for me".
        Utility.DecompressFileAndUpdateNewCachingAsync(archive, to, LuaEnvironment.LuaEnv.Global<ScriptFunction>("answer"), " for me", true, true, true, "");
        // Waits for the end of the clean-up, the last trace of the work, and not just for the
        // answer.
        Until(() => !File.Exists(archive) && !Directory.Exists(to), "the clean-up");
        Assert.Equal("true for me", got);
        Assert.Equal(list.GetListKeyContent(Same), AssetBundleManager.hashCaching.GetListKeyContent(Same));
        Assert.Equal([Same + "/" + list[Same] + "/__data"], In(AssetBundleManager.HttpDownloadingPath).Where(f => f.EndsWith("__data")));
        // The new content replaces "half" although a reader still holds the older file open.
        Assert.Equal(File.ReadAllText(bundles + Same), File.ReadAllText(place));
        // As many warnings as there are bundles that were not taken over.
        Assert.Equal(2, warnings.Count(w => w.StartsWith("==DecompressFileAsync")));
    }
}
