/*
 * Connects packed content to the engine: Start registers the readers and, if the package has a
 * manifest bundle, publishes its manifest and names; Stop clears that static state.
 */
using System.IO;

namespace Engine;

/// <summary>Packed content: bundles, scenes, resources.</summary>
sealed class ContentModule : EngineModule
{
    public override void Start(Host host)
    {
        AssetReader.Add(new ManifestReader());
        Scenes.reader = Bundles.ReadScene;
        string file = PackageFiles.Bundle(PackageFiles.platformFolder);
        if (!File.Exists(file)) return;
        Bundle manifest = Bundle.Open(file);
        if (manifest is null) return;
        BundleManifest.package = (BundleManifest)manifest.mainAsset;
        NamesTable.Use(manifest.Packed(manifest.assetNames[0]).node["names"], BundleManifest.package.assets);
        // Comes last, since an unloaded bundle gives out neither its main asset nor its packed
        // nodes.
        manifest.Unload(false);
    }

    public override void Stop()
    {
        Bundles.Reset();
        BundleManifest.package = null;
        SceneSettings.Reset();
        ContentTypes.Reset();
        NamesTable.Reset();
    }
}
