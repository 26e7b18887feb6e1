using System.IO;

namespace Packer;

/// <summary>
/// Makes content files when content is packed: drawn pictures, sounds, fonts of the system. Every class that derives from
/// this runs, and what it yields is packed like a file that somebody wrote.
/// </summary>
public abstract class Generator
{
    /// <summary>The end of files that only generators read. They are not packed themselves.</summary>
    internal const string MapFile = ".map";

    /// <summary>The folder with the authored files.</summary>
    internal string content { get; private set; }

    internal static Generator Create(Type type, string content)
    {
        var generator = (Generator)Activator.CreateInstance(type);
        generator.content = content;
        return generator;
    }

    public abstract IEnumerable<GeneratedFile> Make();

    /// <summary>What a game's "levels.map" says.</summary>
    /// <param name="folder">Of the game, below the content root.</param>
    protected string LevelMap(string folder) => File.ReadAllText(Path.Combine(content, folder, "levels" + MapFile)).ReplaceLineEndings("\n");

    /// <summary>The same as levels with their rows; an empty line ends each.</summary>
    protected string[][] LevelMaps(string folder) => LevelMap(folder).Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select(level => level.Trim('\n').Split('\n')).ToArray();
}
