namespace Packer;

/// <summary>A file after reading and checking.</summary>
sealed class CheckedFile
{
    public SourceFile source;
    public PackedAsset packed;
    public CheckReading reading;
    public LoadedAsset loaded = new();

    /// <summary>The objects of a template or a scene.</summary>
    public List<GameObject> roots = new();

    /// <summary>Paths of the files it refers to.</summary>
    public SortedSet<string> needs = new(System.StringComparer.Ordinal);

    /// <summary>Paths of the templates whose copies are inside.</summary>
    public HashSet<string> madeFrom = new();
}
