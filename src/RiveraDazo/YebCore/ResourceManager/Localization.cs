namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>The texts of the framework's own screens.</summary>
public class Localization : DataAsset
{
    /// <summary>An app puts its own here, and calls <see cref="Load"/>; otherwise it is empty.</summary>
    public static Localization s_instance;

    public LocalizationItem[] configs;
    readonly Dictionary<string, LocalizationItem> _localizationMap = new();

    public static void LazyInit()
    {
        if (s_instance == null) Load();
    }

    public static void Load()
    {
        if (s_instance == null) s_instance = new Localization();
        s_instance.configs ??= [];
        s_instance._localizationMap.Clear();
        for (int i = 0; i < s_instance.configs.Length; i++)
            if (!s_instance._localizationMap.TryAdd(s_instance.configs[i].key, s_instance.configs[i]))
                Log.Error(string.Format("already has key: {0} at line {1}", s_instance.configs[i].key, i));
    }

    public static int GetCount()
    {
        LazyInit();
        return s_instance.configs.Length;
    }

    public static LocalizationItem GetByIndex(int index)
    {
        LazyInit();
        return s_instance.configs[index];
    }

    /// <returns>The text in the player's language; empty when there is none.</returns>
    public static string GetByKey(string key)
    {
        LazyInit();
        if (!s_instance._localizationMap.TryGetValue(key, out LocalizationItem item)) return "";
        return ResourceLoad.CurLang switch
        {
            LanguageType.None => string.IsNullOrEmpty(item.zh_cn) ? item.en_us : item.zh_cn,
            LanguageType.zh_cn => item.zh_cn,
            LanguageType.en_us => item.en_us,
            LanguageType.es_es => item.es_es,
            LanguageType.pt_pt => item.pt_pt,
            LanguageType.ja_jp => item.ja_jp,
            // Kept: the other two have columns, and no texts.
            _ => "",
        };
    }

    /// <returns>The same with its places filled.</returns>
    public static string GetByKey(string key, params object[] args) => string.Format(GetByKey(key), args);

    public static void ClearInstance() => s_instance = null;
}
