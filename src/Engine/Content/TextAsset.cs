using System.Text;

namespace Engine;

/// <summary>A file that went into the content byte for byte. Its name is the file name without its last ending.</summary>
public sealed class TextAsset : EngineObject
{
    public TextAsset(string name, byte[] bytes) { this.name = name; this.bytes = bytes; }

    public byte[] bytes { get; }

    /// <summary>As UTF-8, without a leading mark.</summary>
    public string text => Encoding.UTF8.GetString(bytes).TrimStart('\ufeff');
}
