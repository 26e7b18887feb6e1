/*
 * Covers the file side of the resource code: looking up names in the update and data folders,
 * choosing between package and update at start, reading the package, and zip archives. Most tests
 * write files first and then start the app or call the helper, since the start is what reads the
 * version files. Expect names a warning that the step before must have caused. The archive tests
 * share a callback that refuses chosen entries and notes every result.
 */
using System.IO;
using ICSharpCode.SharpZipLib.Zip;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace YebCore.Tests.ResourceManager;

public class FileTests : AppTest
{
    static string Update => ResourceLoad.GetUpdateResPath();

    [Fact]
    public void What_an_update_brought_is_found_first_and_nothing_outside_the_folders()
    {
        StartApp();
        string old = Folders.data + "/RiveraDazo/VuduzUzizo/RunResource/a/b.txt", updated = Update + "/a/b.txt";
        FileUtils files = FileUtils.Instance;
        // A name found nowhere gives an empty text rather than null.
        Assert.Equal("", files.FullPathForFilename("a/b.txt"));
        Write(old, "old");
        Assert.Equal(old, files.FullPathForFilename("a\\b.txt"));
        Write(updated, "new");
        // The path found before is remembered, so the newer file is seen only after the purge.
        Assert.Equal(old, files.FullPathForFilename("a/b.txt"));
        files.PurgeCachedEntries();
        Assert.Equal(updated, files.FullPathForFilename("a/b.txt"));
        File.Delete(updated);
        // A remembered path is not trusted once its file is gone: the search runs again and falls
        // back to the old file, without a purge.
        Assert.Equal(old, files.FullPathForFilename("a/b.txt"));
        Assert.Equal(old, files.FullPathForFilename(old));

        // Lies directly beside the update folder, so the name with ../ would reach an existing
        // file if it were followed.
        Write(Path.GetDirectoryName(Update) + "/secret.txt", "");
        Assert.False(files.IsFileExit("../secret.txt"));
        Assert.Null(files.GetDataFromFile(""));
    }

    /// <summary>
    /// The update stays if its version equals the package's and it was marked whole, or if the
    /// package names no version. In the second row 2.0 meets 1.0, so brought.txt goes and the level
    /// falls back from 3 to the package's 1, yet language 2 still gives en_us.
    /// </summary>
    [Theory]
    [InlineData("2.0", "2.0", true, true)]
    [InlineData("2.0", "1.0", true, false)]
    [InlineData("2.0", "2.0", false, false)]
    [InlineData(null, "1.0", false, true)]
    public void An_update_for_another_version_is_thrown_away_and_the_language_stays(string package, string updated, bool isWhole, bool stays)
    {
        if (package is not null) Write(ResourceLoad.GetPackageResPath() + "/appinfo.json", $$"""{"appVersion": "{{package}}", "curLevel": 1}""");
        Write(Update + "/appinfo.json", $$"""{"appVersion": "{{updated}}", "curLevel": 3, "curLanguage": 2, "isReleaseOk": {{(isWhole ? "true" : "false")}}}""");
        Write(Update + "/brought.txt", "");
        StartApp();
        Assert.Equal((stays, stays ? 3 : 1, "en_us"), (File.Exists(Update + "/brought.txt"), ResourceLoad.GetResourceLevel(), ResourceLoad.GetLanguageMark()));
    }

    [Fact]
    public void An_app_starts_with_damaged_files()
    {
        // The text breaks off within a key, so it cannot be parsed; the start must go on with
        // level 10 and zh_cn.
        Write(Update + "/appinfo.json", "{\"curLev");
        StartApp();
        Assert.Equal((10, "zh_cn"), (ResourceLoad.GetResourceLevel(), ResourceLoad.GetLanguageMark()));
        Assert.True(ResourceLoad.UpdateResourceLevel(11));
        // The second start shows that the new level was written to disk over the damaged file.
        StartApp();
        Assert.Equal(11, ResourceLoad.GetResourceLevel());
    }

    [Fact]
    public void The_package_is_read_by_whole_and_short_names()
    {
        Write(Folders.package + "/pkg/a.txt", "abc");
        ApkReader package = ApkReader.Instance;
        Assert.Equal("abc"u8, package.ReadAll("pkg/a.txt"));
        Assert.Equal("abc"u8, package.ReadAll(Folders.package + "/pkg/a.txt"));
        Assert.Equal(3, package.GetEntry("pkg/a.txt").Size);
        // A folder does not count as an entry, and a path leading out of the package is not found.
        Assert.Equal((false, false, false), (package.Contains("../../secret"), package.Contains("pkg"), package.CopyDirectory("none", "x")));
        // The folder keeps its own name below the target, hence copied/pkg/a.txt in the next line.
        Assert.True(package.CopyDirectory("pkg", "copied"));
        // A target without a folder lands in the persistent folder.
        FileUtils.Copy(Folders.persistent + "/copied/pkg/a.txt", "again.txt");
        Assert.Equal("abc", File.ReadAllText(Folders.persistent + "/again.txt"));
    }

    /// <summary>
    /// Turns away skip.txt while packing and later.txt while unpacking, so both hooks are seen to
    /// work separately.
    /// </summary>
    class Refuses : ZipHelper.ZipCallback, ZipHelper.UnzipCallback
    {
        public readonly List<bool> finished = new();
        public bool OnPreZip(ZipEntry entry) => !entry.Name.EndsWith("skip.txt", StringComparison.Ordinal);
        public void OnPostZip(ZipEntry entry) { }
        public bool OnPreUnzip(ZipEntry entry) => !entry.Name.EndsWith("later.txt", StringComparison.Ordinal);
        public void OnPostUnzip(ZipEntry entry) { }
        public void OnFinished(bool result) => finished.Add(result);
    }

    [Fact]
    public void An_archive_gives_back_what_was_packed()
    {
        string from = Folders.local + "/from", to = Folders.local + "/to", archive = Folders.local + "/all.zip";
        foreach (string name in new[] { "a.txt", "sub/b.txt", "sub/skip.txt", "sub/later.txt" }) Write(from + "/" + name, name);
        Directory.CreateDirectory(from + "/empty");
        var callback = new Refuses();
        // A folder is packed under its own name and a single file under its bare name, so a.txt is
        // in the archive twice, as from/a.txt and as a.txt.
        Assert.True(ZipHelper.Zip([from, from + "/a.txt"], archive, "secret", callback));
        Assert.True(ZipHelper.UnzipFile(archive, to, "secret", callback));
        Assert.Equal(["a.txt", "from/a.txt", "from/sub/b.txt"], Directory.GetFiles(to, "*", SearchOption.AllDirectories).Select(f => Path.GetRelativePath(to, f)).Order(StringComparer.Ordinal));
        Assert.Equal("sub/b.txt", File.ReadAllText(to + "/from/sub/b.txt"));
        Assert.True(Directory.Exists(to + "/from/empty"));

        Assert.False(ZipHelper.UnzipFile(archive, to, "wrong", callback));
        Expect("[UnzipFile]: ");
        Assert.False(ZipHelper.Zip([from, from + "/none"], archive, pCB: callback));
        Assert.False(ZipHelper.UnzipFile((byte[])null, to, pCB: callback));
        // One result for each of the five calls in order: packed, unpacked, wrong password,
        // missing source, null archive. The failures report too.
        Assert.Equal([true, true, false, false, false], callback.finished);

        FileUtils.Instance.ClearFolder(to);
        Assert.Empty(Directory.GetFileSystemEntries(to));
    }

    [Theory]
    [InlineData("../outside.txt")]
    [InlineData("/tmp/outside.txt")]
    public void An_entry_never_leaves_the_folder(string name)
    {
        using var bytes = new MemoryStream();
        using (var zip = new ZipOutputStream(bytes))
        {
            zip.PutNextEntry(new ZipEntry("xxxxxxxxxxxxxxxxx"[..name.Length]));
            // Writes the closing directory of the archive, without which the bytes copied next
            // would be incomplete.
            zip.Finish();
            // The library itself writes no such names.
            byte[] forged = System.Text.Encoding.Latin1.GetBytes(System.Text.Encoding.Latin1.GetString(bytes.ToArray()).Replace("xxxxxxxxxxxxxxxxx"[..name.Length], name));
            Assert.False(ZipHelper.UnzipFile(forged, Folders.local + "/to"));
        }
        Expect("leads out of its folder");
    }
}
