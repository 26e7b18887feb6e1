using System.IO;
using System.Text.Json;

namespace Packer;

/// <summary>What the last packing knew, so that the next one packs only what changed.</summary>
sealed class PackState
{
    public sealed class File
    {
        public string stamp { get; set; }

        /// <summary>The files it refers to. When one of them changes, this one is checked and packed again.</summary>
        public List<string> needs { get; set; } = [];

        /// <summary>The templates that are already inside; a change of theirs counts in the same way.</summary>
        public List<string> madeFrom { get; set; } = [];
    }

    public sealed class Bundle
    {
        /// <summary>In order; the first is the main one.</summary>
        public List<string> assets { get; set; } = [];
        public List<string> needs { get; set; } = [];
        public string hash { get; set; }
        public long size { get; set; }
        public uint crc { get; set; }

        /// <summary>Of the bundle before it was encrypted.</summary>
        public uint openCrc { get; set; }
    }

    /// <summary>Of the compiled classes and the shared tables: content must be checked anew when they change.</summary>
    public string around { get; set; }
    public Dictionary<string, File> files { get; set; } = [];
    public Dictionary<string, Bundle> bundles { get; set; } = [];

    public static PackState Load(string path)
    {
        // Without it, or with one that another version wrote, everything is packed.
        try { return JsonSerializer.Deserialize<PackState>(System.IO.File.ReadAllText(path)) ?? new(); }
        catch (System.Exception e) when (e is IOException or JsonException) { return new(); }
    }

    public void Save(string path) => SafeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(this));
}
