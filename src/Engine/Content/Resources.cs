namespace Engine;

/// <summary>Assets below <c>content/resources/</c>: always there, found by path without ending, whatever the case.</summary>
public static class Resources
{
    const string Folder = "resources/";

    /// <summary>Null when there is none of this type.</summary>
    public static T Load<T>(string path) where T : EngineObject => (T)Load(path, typeof(T));

    public static EngineObject Load(string path, Type type = null)
    {
        MainThread.Check();
        if (string.IsNullOrEmpty(path) || BundleManifest.package is not { } package) return null;
        string wanted = (Folder + path).ToLowerInvariant();
        foreach (string asset in package.WithStem(wanted))
            if (Bundles.Find(asset)?.Find("", type ?? typeof(EngineObject), asset) is { } found) return found;
        return null;
    }

    /// <summary>The same as a request, which is done in a later frame.</summary>
    public static AssetRequest LoadLater(string path, Type type = null) => new(() => [Load(path, type)]);
}
