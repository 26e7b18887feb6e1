namespace Engine;

/// <summary>Reading in the client: faults are logged, and references lead to open bundles and the package.</summary>
sealed class BundleReading(string path) : ContentReading(path)
{
    public override void Fault(string text) => Log.Error(text);
    protected override LoadedAsset Load(string path) => Bundles.Find(path.ToLowerInvariant());
}
