/*
 * Turns the node under "bundles" into a BundleManifest with one entry per bundle name; the private
 * Read does the building and is handed to source.Once.
 */
namespace Engine;

/// <summary>Reads the list that the packer writes: hash, assets and dependencies of each bundle.</summary>
sealed class ManifestReader : AssetReader
{
    public override string ending => ".manifest";

    public override EngineObject Read(AssetSource source) => source.Once(() => Read(source.node));

    static BundleManifest Read(ContentNode file)
    {
        var manifest = new BundleManifest();
        // A hash that is not 32 hexadecimal digits becomes zero and raises no fault.
        foreach ((string name, ContentNode node) in file["bundles"].items)
            manifest.Add(name, new BundleManifest.Entry { hash = Hash128.Parse(node["hash"].text), assets = Texts(node["assets"]), needs = Texts(node["needs"]) });
        return manifest;
    }

    static string[] Texts(ContentNode list) => list.items.Select(i => i.value.text).ToArray();
}
