using System.IO;

namespace Packer;

/// <summary>The content of this checkout, for tests that run on it.</summary>
public static class ProjectContent
{
    static readonly Lazy<string> packed = new(Pack);

    /// <summary>For <see cref="HostOptions.installFolder"/>; the first call of a process packs what changed.</summary>
    public static string InstallFolder => packed.Value;

    static string Pack()
    {
        // The processes of one test run need not look one after another.
        if (Environment.GetEnvironmentVariable("OSTREL_PACKED") is { Length: > 0 } packed) return packed;
        string root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Ostrel.slnx"))) root = Path.GetDirectoryName(root) ?? throw new InvalidOperationException("This runs outside the checkout");
        string install = Path.Combine(root, ".packed");
        var packer = new ContentPacker(Path.Combine(root, "content"), install);
        return packer.Pack() ? install : throw new InvalidDataException("The content has faults:\n" + string.Join("\n", packer.Faults));
    }
}
