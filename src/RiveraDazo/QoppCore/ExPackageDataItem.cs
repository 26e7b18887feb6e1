namespace ZizedOzoziru.QoppCore;

[Serializable]
public class ExPackageDataItem
{
    public string pkgId = "";

    /// <summary>By which windows ask for it.</summary>
    public string pkgName = "";

    /// <summary>The name of its folder and of its file there.</summary>
    public string publishName = "";

    /// <summary>The ids of the packages that it needs.</summary>
    public List<string> relations = new();

    /// <summary>How often it was loaded and not yet unloaded.</summary>
    [NotStored] public int refCount;
}
