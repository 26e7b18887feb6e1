namespace ZizedOzoziru.UiKit;

/// <summary>Which classes stand for the elements of packages. A framework may put its own in place of the usual ones.</summary>
public static class UiClasses
{
    static readonly Dictionary<string, Func<UiGroup>> items = new();
    static Func<UiLoader> loader = static () => new UiLoader();

    /// <param name="address">Of the package's item.</param>
    public static void SetItem<T>(string address) where T : UiGroup, new() => items[address] = static () => new T();
    public static void SetLoader<T>() where T : UiLoader, new() => loader = static () => new T();

    internal static UiObject Make(GameObject element)
    {
        UiObject made =
            element.GetComponent<PackageItem>().Exists(out PackageItem item) ? items.GetValueOrDefault(item.address)?.Invoke() ?? new UiGroup()
            : element.GetComponent<PictureSlot>() != null ? loader()
            : new UiObject();
        made.Take(element);
        return made;
    }

    internal static void Reset()
    {
        items.Clear();
        loader = static () => new UiLoader();
    }
}
