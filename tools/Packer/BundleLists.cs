/*
 * Turns the state of the packed bundles into two outputs. Manifest builds a tree of names, assets
 * and needs and packs it as a bundle of its own, while Hashes writes JSON with versions and
 * checksums.
 */
using System.IO;
using System.Text.Json;

namespace Packer;

/// <summary>Writes the manifest bundle and the lists that the update service compares.</summary>
static class BundleLists
{
    /// <summary>
    /// The given names are hung into the tree as they are. The bundles follow in the order in which
    /// the state lists them.
    /// </summary>
    public static byte[] Manifest(PackState state, ContentNode names)
    {
        var node = new ContentNode();
        node.Add("names", names);
        var bundles = new ContentNode();
        foreach ((string name, PackState.Bundle bundle) in state.bundles)
        {
            var entry = new ContentNode();
            entry.Add("hash", new ContentNode { text = bundle.hash });
            entry.Add("assets", List(bundle.assets));
            entry.Add("needs", List(bundle.needs));
            bundles.Add(name, entry);
        }
        node.Add("bundles", bundles);
        return BundleFormat.Write([new PackedAsset { path = "bundles.manifest", name = "bundles", node = node }]);
    }

    /// <summary>
    /// Items are added without a key and keep their order. No texts give an empty node.
    /// </summary>
    static ContentNode List(IEnumerable<string> texts)
    {
        var list = new ContentNode();
        foreach (string text in texts) list.Add(null, new ContentNode { text = text });
        return list;
    }

    /// <summary>For each bundle: version folder, hash, size, checksum of the file, checksum that the loader compares.</summary>
    public static byte[] Hashes(IEnumerable<(string name, PackState.Bundle bundle)> bundles)
    {
        using var stream = new MemoryStream();
        // Disposing the writer flushes it, so this block must end before the stream is turned into
        // bytes.
        using (var json = new Utf8JsonWriter(stream))
        {
            json.WriteStartObject();
            json.WriteBoolean("isDirty", false);
            json.WriteStartObject("list");
            foreach ((string name, PackState.Bundle bundle) in bundles)
            {
                json.WriteStartArray(name);
                // Readers can tell the values apart by position alone, and the numbers are written
                // as strings too.
                foreach (string value in new[] { "current", bundle.hash, bundle.size.ToString(), bundle.crc.ToString(), bundle.openCrc.ToString() }) json.WriteStringValue(value);
                json.WriteEndArray();
            }
            json.WriteEndObject();
            foreach (string table in new[] { "key2mark", "mark2list", "langkey2mark", "langmark2list", "audiokey2mark", "audiomark2list", "acc" }) json.WriteNull(table);
            json.WriteEndObject();
        }
        return stream.ToArray();
    }
}
