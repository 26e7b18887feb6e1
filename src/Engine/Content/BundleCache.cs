using System.IO;

namespace Engine;

/// <summary>
/// A folder for downloaded bundles, as callers of a cache expect one. It only keeps its settings: bundles are kept by
/// those who download them.
/// </summary>
public sealed class BundleCache(string path)
{
    public string path { get; } = path;
    public bool valid => Directory.Exists(path);

    /// <summary>Bytes.</summary>
    public long maximumAvailableStorageSpace { get; set; } = long.MaxValue;

    /// <summary>Seconds.</summary>
    public int expirationDelay { get; set; } = 12960000;
}
