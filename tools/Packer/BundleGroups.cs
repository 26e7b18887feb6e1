using System.IO;

namespace Packer;

/// <summary>
/// Which bundle a file lies in: one of its own that is named by its path, unless groups.yaml collects it. There a bundle has
/// a list of files and of folders, which end with "/"; its assets keep that order.
/// </summary>
sealed class BundleGroups
{
    readonly List<(string bundle, string member)> members = new();

    public BundleGroups(string file)
    {
        if (!File.Exists(file)) return;
        foreach ((string bundle, ContentNode list) in YamlText.Read(File.ReadAllText(file), SourceFolder.Groups).items)
            foreach (ContentNode member in list.text is { Length: > 0 } ? [list] : list.items.Select(i => i.value))
                members.Add((bundle.ToLowerInvariant(), member.Text().ToLowerInvariant()));
    }

    /// <summary>All bundles with their files.</summary>
    public Dictionary<string, List<string>> Of(IEnumerable<string> paths)
    {
        var placed = new List<(int order, string bundle, string path)>();
        foreach (string path in paths)
        {
            int order = members.FindIndex(m => m.member == path || (m.member.EndsWith('/') && path.StartsWith(m.member, StringComparison.Ordinal)));
            placed.Add((order, order < 0 ? path : members[order].bundle, path));
        }
        return placed.OrderBy(p => p.order).ThenBy(p => p.path, StringComparer.Ordinal).GroupBy(p => p.bundle).ToDictionary(g => g.Key, g => g.Select(p => p.path).ToList());
    }
}
