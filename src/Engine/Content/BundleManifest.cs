/*
 * Answers which bundle holds an asset and which other bundles a bundle needs. Add fills one table
 * by bundle and one by asset, and the lookups read them; unknown names give empty or default
 * results instead of exceptions. Copies share these tables.
 */
using System.IO;

namespace Engine;

/// <summary>Lists the bundles of one version with their hashes and dependencies.</summary>
public sealed class BundleManifest : EngineObject
{
    internal sealed class Entry
    {
        public Hash128 hash;
        public string[] assets = [], needs = [];
    }

    internal readonly Dictionary<string, Entry> bundles = new();
    readonly Dictionary<string, string> byAsset = new();
    readonly Lazy<ILookup<string, string>> byStem;

    /// <summary>
    /// Built at the first WithStem and kept, so each Add has to come before that. "ui/icon.png" is
    /// then found under "ui/icon".
    /// </summary>
    internal BundleManifest() => byStem = new(() => byAsset.Keys.ToLookup(a => Path.ChangeExtension(a, null)));

    BundleManifest(BundleManifest of) => (name, bundles, byAsset, byStem) = (of.name, of.bundles, of.byAsset, of.byStem);

    protected internal override EngineObject CopyAsset() => new BundleManifest(this);

    /// <summary>That of the content which came with the client, or null.</summary>
    public static BundleManifest package { get; internal set; }

    public string[] GetAllAssetBundles() => bundles.Keys.ToArray();

    /// <summary>Content has no variants so far.</summary>
    public string[] GetAllAssetBundlesWithVariant() => [];

    public Hash128 GetAssetBundleHash(string bundle) => bundles.TryGetValue(bundle, out Entry entry) ? entry.hash : default;

    /// <summary>
    /// A copy, so that callers cannot change the entry.
    /// </summary>
    public string[] GetDirectDependencies(string bundle) => bundles.TryGetValue(bundle, out Entry entry) ? entry.needs.ToArray() : [];

    /// <summary>Of all levels, without the bundle itself.</summary>
    public string[] GetAllDependencies(string bundle)
    {
        // Goes level by level, nearest first. If a needs b and c, and b needs c and a, the result
        // for a is b, c: "seen" drops repeats and ends circles.
        var found = new List<string>();
        var seen = new HashSet<string> { bundle };
        var waiting = new Queue<string>([bundle]);
        while (waiting.TryDequeue(out string next))
            foreach (string needed in GetDirectDependencies(next))
                if (seen.Add(needed))
                {
                    found.Add(needed);
                    waiting.Enqueue(needed);
                }
        return found.ToArray();
    }

    internal IEnumerable<string> assets => byAsset.Keys;

    /// <summary>The assets of a path without its ending.</summary>
    internal IEnumerable<string> WithStem(string stem) => byStem.Value[stem];

    internal string BundleOf(string asset) => byAsset.GetValueOrDefault(asset);

    /// <summary>
    /// An asset that two bundles list belongs to the one added last.
    /// </summary>
    internal void Add(string name, Entry entry)
    {
        bundles[name] = entry;
        foreach (string asset in entry.assets) byAsset[asset] = name;
    }
}
