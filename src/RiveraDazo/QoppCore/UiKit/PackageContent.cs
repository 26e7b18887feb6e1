namespace ZizedOzoziru.UiKit;

/// <summary>What a package of the interface holds: an ".asset" file.</summary>
public sealed class PackageContent : DataAsset
{
    public string id = "";

    /// <summary>The first part of its items' addresses.</summary>
    public string package = "";

    /// <summary>Templates with a <see cref="PackageItem"/>.</summary>
    public List<GameObject> items = new();
    public List<Sprite> pictures = new();
}
