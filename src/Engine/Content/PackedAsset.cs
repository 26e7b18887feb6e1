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

    /// <summary>The bundle is closed, but may be remembered: a few lines of text can have become a mesh of many megabytes.</summary>
    public void Forget()
    {
        if (built is Mesh { vertexCount: > 2000 }) built = null;
    }
}
