/*
 * Turns a ".font" asset into a Font, leaving out listed files that are not found and failing when
 * none remains.
 */
using System.IO;

namespace Engine;

/// <summary>Reads ".font" files: <c>files</c>, a list of font files, first come first served; <c>bold</c>, one file; <c>size</c> (32).</summary>
sealed class FontReader : AssetReader
{
    public override string ending => ".font";

    public override EngineObject Read(AssetSource source)
    {
        FontFile[] files = [.. source.node["files"].items.Select(file => Open(source, file.value)).Where(file => file is not null)];
        if (files.Length == 0) throw source.node["files"].Wrong("a list of font files");
        return new Font(files, Open(source, source.node["bold"]))
        {
            name = Path.GetFileNameWithoutExtension(source.path), fontSize = source.node["size"].Float(32),
        };
    }

    static FontFile Open(AssetSource source, ContentNode file)
    {
        // A packaged file is shared under its version, its bytes read only while that version is
        // not yet open; any other gets a FontFile of its own, freed with the Font.
        return Bundles.PackagedVersion(file.Text()) is { } version ? FontFile.Shared(version, Read) : Read() is { } bytes ? new FontFile(bytes) : null;
        byte[] Read() => source.Find<TextAsset>(file) is { } found ? found.bytes : null;
    }
}
