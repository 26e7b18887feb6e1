using ZizedOzoziru.UiKit;

namespace ZizedOzoziru.QoppCore;

/// <summary>
/// Loads packages of the interface with all that they need. One that nobody needs any more goes within five seconds, so that the next
/// window may still find it.
/// </summary>
public static class ExUIPackage
{
    const float CheckInterval = 5;
    const string RegularFont = "fonts/ninja", HeavyFont = "fonts/ninja-heavy";

    static readonly Dictionary<string, string> m_idsByName = new();
    static readonly Dictionary<string, ExPackageDataItem> m_datasById = new();

    /// <summary>What the present call is about. It is kept between calls to save memory.</summary>
    static readonly HashSet<string> m_needIds = new();

    /// <summary>Packages that can be used now.</summary>
    static readonly HashSet<string> m_loadersById = new();

    /// <summary>Nothing uses it.</summary>
    public static readonly Dictionary<string, EngineObject> ObjList = new();

    public static void LazyInitData()
    {
        if (m_idsByName.Count > 0 || !BundleLoader.LoadUIPackage().Exists(out TextAsset list)) return;
        ExPackageData packages = null;
        BundleLoader.Read(list, json => packages = RecordJson.Read<ExPackageData>(json));
        foreach (ExPackageDataItem item in packages.itemList)
        {
            m_idsByName.TryAdd(item.pkgName, item.pkgId);
            m_datasById.TryAdd(item.pkgId, item);
        }
        InitUiKit();
    }

    public static void InitUiKit()
    {
        ReloadUiKitFont();
        UiRoot.modalLayerColor = new Color(0, 0, 0, 0.5f);
        UiClasses.SetLoader<ExLoader>();
        UiClasses.SetItem<Ex3DHolder>(CreateExtensionUrl("Common", "3DHolder"));
    }

    /// <summary>For the present language. Texts that show already keep their font.</summary>
    public static void ReloadUiKitFont()
    {
        UiFonts.Clear();
        UiFonts.Register("H LT 57", UiFonts.standard = LoadFont(RegularFont));
        UiFonts.Register("H LT 57 c", LoadFont(HeavyFont));
    }

    /// <summary>A language may have a font of its own.</summary>
    static Font LoadFont(string family) =>
        Resources.Load<Font>(family + ResourceLoad.GetLanguageMark()).Exists(out Font font) ? font : Resources.Load<Font>(family);

    public static string CreateExtensionUrl(string pkgName, string itemName) => UiPackage.Scheme + pkgName + "/" + itemName;

    /// <summary>Each call wants an <see cref="UnloadPackage"/>. Unknown names are passed over.</summary>
    public static void LoadPackage(string pkgName)
    {
        foreach (string pkgId in WithNeeds(pkgName)) AddPackage(pkgId);
    }

    public static void UnloadPackage(string pkgName)
    {
        if (WithNeeds(pkgName) is not { Count: > 0 } pkgIds) return;
        foreach (string pkgId in pkgIds)
            if (m_loadersById.Contains(pkgId)) m_datasById[pkgId].refCount--;
        StartCheckUnused();
    }

    /// <summary>A package and all that it needs, also by others, each once.</summary>
    static HashSet<string> WithNeeds(string pkgName)
    {
        LazyInitData();
        m_needIds.Clear();
        if (m_idsByName.TryGetValue(pkgName, out string pkgId)) Collect(pkgId);
        return m_needIds;
    }

    static void Collect(string pkgId)
    {
        if (m_needIds.Add(pkgId) && m_datasById.TryGetValue(pkgId, out ExPackageDataItem data)) data.relations.ForEach(Collect);
    }

    static void AddPackage(string pkgId)
    {
        if (!m_datasById.TryGetValue(pkgId, out ExPackageDataItem data)) return;
        if (m_loadersById.Contains(pkgId))
        {
            data.refCount++;
            return;
        }
        if (!UiPackage.Add(data.publishName + "/" + data.publishName, LoadResource)) return;
        data.refCount = 1;
        m_loadersById.Add(pkgId);
    }

    /// <inheritdoc cref="UiPackage.LoadResource"/>
    public static EngineObject LoadResource(string name, string extension, Type type, out DestroyMethod destroyMethod)
    {
        destroyMethod = DestroyMethod.Unload;
        // Opacities in a picture of their own; here the picture itself has them.
        return (name + extension).Contains("!a", StringComparison.Ordinal) ? null : BundleLoader.LoadUI(name + extension);
    }

    public static void StartCheckUnused()
    {
        StopCheckUnused();
        TimerUtils.Add(CheckInterval, 0, OnCheckUnusedEvent);
    }

    public static void StopCheckUnused() => TimerUtils.Remove(OnCheckUnusedEvent);

    public static void OnCheckUnusedEvent(object param)
    {
        string[] unused = [.. m_loadersById.Where(pkgId => m_datasById[pkgId].refCount == 0)];
        if (unused.Length == 0) StopCheckUnused();
        foreach (string pkgId in unused)
        {
            UiPackage.Remove(pkgId);
            m_loadersById.Remove(pkgId);
        }
    }

    /// <summary>The next window reads the list of packages anew.</summary>
    public static void ClearAllData()
    {
        StopCheckUnused();
        m_idsByName.Clear();
        m_datasById.Clear();
        m_loadersById.Clear();
    }

    public static void LogLoadedPackage()
    {
        foreach (ExPackageDataItem data in m_datasById.Values)
            if (data.refCount > 0) Log.Info("包 " + data.pkgName + " 正在被引用。个数 " + data.refCount);
    }
}
