/*
 * Checks that names from outside cannot escape a folder and that package files are listed by
 * folder, using a temporary install folder.
 */
using System.IO;
using Engine.Testing;

namespace Engine.Tests;

public class FoldersTests() : EngineTest(new HostOptions { installFolder = Directory.CreateTempSubdirectory("folders-").FullName })
{
    public override void Dispose()
    {
        // The path is read while the host still runs, and the folder deleted after it has shut
        // down.
        string folder = Folders.install;
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData("a/b.txt", "/data/in/a/b.txt")]
    [InlineData("a\\..\\b.txt", "/data/in/b.txt")]
    [InlineData("../in2/b.txt", null)]
    [InlineData("a\\..\\..\\b.txt", null)]
    [InlineData("/etc/b.txt", null)]
    public void A_name_from_outside_never_leads_out_of_its_folder(string name, string path) =>
        Assert.Equal(path, Folders.Below("/data/in/", name)?[(Path.GetPathRoot(Folders.install).Length - 1)..]);

    [Fact]
    public void The_package_lists_what_lies_below_a_folder()
    {
        foreach (string name in new[] { "pkg/b.txt", "pkg/a/c.txt", "pkg2/d.txt" })
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Folders.package + "/" + name));
            File.WriteAllText(Folders.package + "/" + name, "");
        }
        // The result is sorted, and pkg2 is left out although it begins with "pkg".
        Assert.Equal(["pkg/a/c.txt", "pkg/b.txt"], PackageFiles.Below("pkg"));
        Assert.Empty(PackageFiles.Below("none"));
    }
}
