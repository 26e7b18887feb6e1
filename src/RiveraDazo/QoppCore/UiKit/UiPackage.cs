namespace ZizedOzoziru.UiKit;

/// <summary>The packages that are loaded: their elements and pictures can be asked for.</summary>
public static class UiPackage
{
    /// <param name="name">The file's path without its ending.</param>
    /// <returns>Null when there is none.</returns>
    public delegate EngineObject LoadResource(string name, string extension, Type type, out DestroyMethod destroyMethod);

    public const string Scheme = "ui://";
    const string Ending = ".asset";

    static readonly Dictionary<string, (PackageContent content, DestroyMethod end)> all = new();

    /// <param name="path">Of its <see cref="PackageContent"/>, without the ending.</param>
    /// <returns>False, with an error in the log, when there is none.</returns>
    public static bool Add(string path, LoadResource load)
    {
        if (load(path, Ending, typeof(PackageContent), out DestroyMethod end) is PackageContent content)
        {
            all[content.id] = (content, end);
            return true;
        }
        Log.Error("There is no interface package " + path + Ending);
        return false;
    }

    public static bool Has(string id) => all.ContainsKey(id);

    public static void Remove(string id)
    {
        if (all.Remove(id, out var package) && package.end == DestroyMethod.Destroy) Destroy(package.content);
    }

    public static void RemoveAll()
    {
        foreach (string id in all.Keys.ToArray()) Remove(id);
    }

    /// <summary>A new element. Null, with an error in the log, when no package that was added has the item.</summary>
    public static UiObject CreateObject(string pkgName, string itemName)
    {
        string address = Scheme + pkgName + "/" + itemName;
        GameObject template = Find(pkgName).Exists(out PackageContent content) ? content.items.Find(item => item.GetComponent<PackageItem>().address == address) : null;
        if (template != null) return UiClasses.Make(Copy(template));
        Log.Error("No interface package has " + address);
        return null;
    }

    /// <returns>Null when no package that was added has such a picture.</returns>
    internal static Sprite GetPicture(string address)
    {
        string[] parts = address.Replace(Scheme, "").Split('/');
        return parts.Length == 2 && Find(parts[0]).Exists(out PackageContent content) ? content.pictures.Find(picture => picture.name == parts[1]) : null;
    }

    static PackageContent Find(string pkgName) => all.Values.FirstOrDefault(package => package.content.package == pkgName).content;
}
