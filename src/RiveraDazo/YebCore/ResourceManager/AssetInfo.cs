namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

[Serializable]
public class AssetInfo
{
    /// <summary>The file's name below its folder.</summary>
    public string bundleName = "";
    public List<AssetResource> resources = new();
    public string hash = "";

    /// <summary>All bundles that this one needs, also those that its needs need.</summary>
    public List<string> depends = new();
    public long fileSize;

    /// <summary>It is downloaded once the player's resources have reached this level.</summary>
    public int level;
}
