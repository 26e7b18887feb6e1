/*
 * Gives a test a temporary folder with content and installed side by side, which Write fills, Pack
 * turns into bundles and Dispose deletes.
 */
using System.IO;
using Packer;

namespace Tools.Tests;

/// <summary>A content root of a test's own, and the install folder it is packed into.</summary>
sealed class PackedFolder : IDisposable
{
    public readonly string root = Directory.CreateTempSubdirectory("content-").FullName;

    public string content => root + "/content";
    public string install => root + "/installed";

    public PackedFolder() => Directory.CreateDirectory(content);

    /// <summary>
    /// The path is relative to content; missing folders are made and an existing file is replaced.
    /// </summary>
    public void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(content + "/" + path));
        File.WriteAllText(content + "/" + path, text);
    }

    /// <summary>
    /// Makes a new packer for each call, so one run can build on another only through what lies on
    /// disk. Faults fail the test and are shown.
    /// </summary>
    public ContentPacker Pack()
    {
        var packer = new ContentPacker(content, install) { WithGenerated = false };
        Assert.True(packer.Pack(), string.Join("\n", packer.Faults));
        return packer;
    }

    public string BundleFile(string name) => install + "/Assets/StreamingAssets/AssetBundles/" + PackageFiles.platformFolder + "/" + name;

    public void Dispose() => Directory.Delete(root, true);
}
