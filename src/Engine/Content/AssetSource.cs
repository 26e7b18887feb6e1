namespace Engine;

/// <summary>What a reader gets: the packed record or bytes of one file, and the way to the assets it names.</summary>
public sealed class AssetSource
{
    internal readonly List<(string name, EngineObject part)> parts = new();

    /// <summary>The file itself, where it lies in a bundle.</summary>
    internal PackedAsset packed { get; init; }

    /// <summary>In lower case, as scripts ask for it.</summary>
    public string path { get; init; }
    public ContentNode node { get; init; } = ContentNode.Missing;
    public byte[] bytes { get; init; } = [];

    /// <summary>Finds a referenced asset; null when it is missing, which was logged then.</summary>
    public Func<ContentNode, Type, EngineObject> find { get; init; }

    /// <summary>Makes a record of the class that the node names as "type", with its fields filled.</summary>
    public Func<ContentNode, Type, object> makeRecord { get; init; }

    /// <summary>Reads fields into records that a reader of the engine made itself.</summary>
    internal ValueReader values { get; init; }

    /// <summary>Tells a fault that leaves the asset usable; one that does not is thrown.</summary>
    public Action<string> fault { get; init; } = static text => Log.Error(text);

    /// <summary>The asset a node names; null when nothing is written there.</summary>
    public T Find<T>(ContentNode reference) where T : EngineObject => string.IsNullOrEmpty(reference.text) ? null : (T)find(reference, typeof(T));

    /// <summary>A copy of what the file was made into at its first reading, for assets whose copies share their contents.</summary>
    internal EngineObject Once(Func<EngineObject> make) => packed is null ? make() : (packed.built ??= make()).CopyAsset();

    /// <summary>
    /// Offers a second asset of the same file: others refer to it as "path$name". Where a field of this kind names the
    /// bare path, the first fitting part serves, so a picture can offer itself whole as a sprite.
    /// </summary>
    public void AddPart(string name, EngineObject part) => parts.Add((name, part));
}
