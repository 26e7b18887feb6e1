using System.IO;

namespace Packer;

/// <summary>The content of this checkout, for tests that run on it.</summary>
public static class ProjectContent
{
    static readonly Lazy<string> packed = new(Pack);

    /// <summary>For <see cref="HostOptions.installFolder"/>; the first call of a process packs what changed.</summary>
    public static string InstallFolder => packed.Value;

    /// <summary>What people write.</summary>
    public static string Folder => Path.Combine(Root(), "content");

    static string Root()
    {
        string root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Ostrel.slnx"))) root = Path.GetDirectoryName(root) ?? throw new InvalidOperationException("This runs outside the checkout");
        return root;
    }

    static string Pack()
    {
        // The processes of one test run need not look one after another.
        if (Environment.GetEnvironmentVariable("OSTREL_PACKED") is { Length: > 0 } packed) return packed;
        string install = Path.Combine(Root(), ".packed");
        var packer = new ContentPacker(Folder, install);
        return packer.Pack() ? install : throw new InvalidDataException("The content has faults:\n" + string.Join("\n", packer.Faults));
    }
}
