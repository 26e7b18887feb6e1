namespace Engine;

/// <summary>One file as it lies in a bundle.</summary>
sealed class PackedAsset
{
    /// <summary>In lower case.</summary>
    public string path;

    /// <summary>The file name without its last ending, as it was written.</summary>
    public string name;

    /// <summary>The record, or what the describing file said.</summary>
    public ContentNode node = ContentNode.Missing;
    public byte[] bytes = [];

    /// <summary>What was built from it, never shown itself: see <see cref="AssetSource.Once"/>.</summary>
    public EngineObject built;
}
