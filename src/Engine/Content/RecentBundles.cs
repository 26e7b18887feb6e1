namespace Engine;

/// <summary>
/// Remembers for a while what small bundles held: a game that is opened again, or a client that starts anew, need not take
/// them apart and build their meshes a second time.
/// </summary>
static class RecentBundles
{
    /// <summary>Bytes of files. In memory their contents take thirty times as much and more.</summary>
    const int Room = 1 << 19;

    static readonly Dictionary<string, (byte[] bytes, PackedAsset[] assets)> known = new();
    static readonly Queue<string> oldestFirst = new();
    static int used;

    /// <summary>The assets of a bundle. May run on any thread.</summary>
    /// <param name="path">Where it was read.</param>
    /// <param name="bytes">What stands there now; only the same bytes hold the same assets.</param>
    public static List<PackedAsset> Read(string path, byte[] bytes)
    {
        lock (known)
            if (known.TryGetValue(path, out var kept) && kept.bytes.AsSpan().SequenceEqual(bytes)) return [.. kept.assets];
        List<PackedAsset> assets = BundleFormat.Read(bytes);
        // Plain bytes go to their users as they are, who may write into them.
        if (bytes.Length <= Room / 2 && assets.TrueForAll(static a => a.bytes.Length == 0)) Keep(path, bytes, [.. assets]);
        return assets;
    }

    static void Keep(string path, byte[] bytes, PackedAsset[] assets)
    {
        lock (known)
        {
            if (known.TryGetValue(path, out var old)) used -= old.bytes.Length;
            else oldestFirst.Enqueue(path);
            known[path] = (bytes, assets);
            used += bytes.Length;
            while (used > Room && known.Remove(oldestFirst.Dequeue(), out var gone)) used -= gone.bytes.Length;
        }
    }
}
