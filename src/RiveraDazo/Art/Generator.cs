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

    /// <summary>To say where a slip stands.</summary>
    readonly List<MapLevels> maps = [];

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
        string file = folder + "levels" + MapFile, text = File.ReadAllText(Path.Combine(content, file)).ReplaceLineEndings("\n");
        maps.Add(new MapLevels(file, text));
        return text;
    }

    /// <summary>The same as levels with their rows; an empty line ends each.</summary>
    protected MapLevels LevelMaps(string folder)
    {
        LevelMap(folder);
        return maps[^1];
    }

    /// <summary>What went wrong: a slip in a map with its place, anything else with all that a developer needs.</summary>
    internal string Fault(Exception failure) =>
        maps.Select(map => map.Slip(failure)).FirstOrDefault(slip => slip is not null) ?? GetType().Name + ":1: the generator failed: " + failure;
}
