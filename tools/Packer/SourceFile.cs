using System.IO;

namespace Packer;

/// <summary>A file that people wrote, or that a generator made.</summary>
sealed class SourceFile
{
    /// <summary>Below the content root, as it is written on disk.</summary>
    public string written;
    public string onDisk;

    /// <summary>The ".yaml" beside it that describes it, or null.</summary>
    public string description;

    /// <summary>How the client asks for it.</summary>
    public string path => written.ToLowerInvariant();

    /// <summary>Changes when the file or its description does.</summary>
    public string Stamp() => Of(onDisk) + (description is null ? "" : " " + Of(description));

    static string Of(string file) => new FileInfo(file) is var info ? info.Length + "@" + info.LastWriteTimeUtc.Ticks : null;
}
