namespace Engine;

/// <summary>
/// Makes an asset of one kind of file. Each module adds its readers when it starts; the packer uses the same ones to
/// check what people wrote.
/// </summary>
public abstract class AssetReader
{
    static readonly Dictionary<string, AssetReader> byEnding = new();

    /// <summary>With the dot: ".mat".</summary>
    public abstract string ending { get; }

    /// <summary>Whether the file is YAML text that arrives as a node. Otherwise it arrives byte for byte, and the node is its describing ".yaml" file.</summary>
    public virtual bool isRecord => true;

    /// <summary>
    /// Makes the asset; what else is in the file, such as the sprites of a picture, goes to <see cref="AssetSource.AddPart"/>.
    /// A <see cref="System.FormatException"/> tells what is wrong and where (<see cref="ContentNode.Wrong"/>).
    /// </summary>
    public abstract EngineObject Read(AssetSource source);

    public static void Add(AssetReader reader) => byEnding[reader.ending] = reader;
    public static AssetReader For(string ending) => byEnding.GetValueOrDefault(ending);

    internal static IEnumerable<string> endings => byEnding.Keys;
}
