using System.IO;

namespace Art;

/// <summary>
/// Makes content files when content is packed: drawn pictures, sounds, levels. Every class that derives from this runs, and
/// what it yields is packed like a file that somebody wrote. It runs again when its assembly or a map that it read has changed.
/// </summary>
public abstract class Generator
{
    /// <summary>The end of files that only generators read. They are not packed themselves.</summary>
    internal const string MapFile = ".map";

    /// <summary>The folder with the authored files.</summary>
    string content;

    /// <summary>Folders whose maps it read, below the content root.</summary>
    internal readonly SortedSet<string> read = new(StringComparer.Ordinal);

    internal static Generator Create(Type type, string content)
    {
        var generator = (Generator)Activator.CreateInstance(type);
        generator.content = content;
        return generator;
    }

    public abstract IEnumerable<GeneratedFile> Make();

    /// <summary>All maps of a folder, in the order of their names.</summary>
    /// <param name="folder">Below the content root.</param>
    protected string[] Maps(string folder)
    {
        read.Add(folder);
        return MapsIn(content, folder);
    }

    internal static string[] MapsIn(string content, string folder) =>
        Directory.Exists(Path.Combine(content, folder)) ? [.. Directory.GetFiles(Path.Combine(content, folder), "*" + MapFile).Order(StringComparer.Ordinal)] : [];

    /// <summary>What a game's "levels.map" says.</summary>
    /// <param name="folder">Of the game, below the content root.</param>
    protected string LevelMap(string folder)
    {
        read.Add(folder);
        return File.ReadAllText(Path.Combine(content, folder, "levels" + MapFile)).ReplaceLineEndings("\n");
    }

    /// <summary>The same as levels with their rows; an empty line ends each.</summary>
    protected string[][] LevelMaps(string folder) => LevelMap(folder).Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select(level => level.Trim('\n').Split('\n')).ToArray();
}
