using System.IO;
using System.Text;
using Packer;

namespace Client.Tests;

/// <summary>Content of a few files, packed for one test.</summary>
static class SmallPackage
{
    public static (string path, byte[] bytes)[] ToBytes(IEnumerable<(string path, string text)> files) =>
        [.. files.Select(file => (file.path, Encoding.UTF8.GetBytes(file.text)))];

    public static string Pack(params (string path, string text)[] files) => Pack(ToBytes(files));

    /// <returns>The install folder. The folder above it is the test's to delete.</returns>
    public static string Pack((string path, byte[] bytes)[] files)
    {
        string folder = Directory.CreateTempSubdirectory("client-").FullName;
        foreach ((string path, byte[] bytes) in files)
        {
            string file = folder + "/content/" + path;
            Directory.CreateDirectory(Path.GetDirectoryName(file));
            File.WriteAllBytes(file, bytes);
        }
        var packer = new ContentPacker(folder + "/content", folder + "/installed") { WithGenerated = false };
        Assert.True(packer.Pack(), string.Join("\n", packer.Faults));
        return folder + "/installed";
    }
}
