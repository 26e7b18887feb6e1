using System.IO;

namespace Engine;

/// <summary>Reads ".font" files: <c>files</c>, a list of font files, first come first served; <c>bold</c>, one file; <c>size</c> (32).</summary>
sealed class FontReader : AssetReader
{
    public override string ending => ".font";

    public override EngineObject Read(AssetSource source)
    {
        var files = new List<byte[]>();
        foreach ((_, ContentNode file) in source.node["files"].items)
            if (source.Find<TextAsset>(file) is { } found) files.Add(found.bytes);
        if (files.Count == 0) throw source.node["files"].Wrong("a list of font files");
        return new Font(files, source.Find<TextAsset>(source.node["bold"])?.bytes)
        {
            name = Path.GetFileNameWithoutExtension(source.path), fontSize = source.node["size"].Float(32),
        };
    }
}
