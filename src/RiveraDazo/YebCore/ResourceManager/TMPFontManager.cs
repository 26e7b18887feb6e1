/*
 * Holds groups of font materials and turns each group's item array into a dictionary by language.
 * The first read of Instance goes through Load, which creates the one shared object and runs Init
 * over its groups.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>Font materials by group and language. Nothing asks for them yet.</summary>
public class TMPFontManager : DataAsset
{
    [Serializable]
    public class TMPLanguageItem
    {
        public LanguageType languageType;
        public Material[] fontMats;
    }

    [Serializable]
    public class TMPFontGroup
    {
        public string key;
        public TMPLanguageItem[] languageItems;
        Dictionary<LanguageType, TMPLanguageItem> languageItemDict;

        public void Init()
        {
            // A language may stand only once in a group, because ToDictionary throws on a repeated
            // key.
            if (languageItems is { Length: > 0 }) languageItemDict = languageItems.ToDictionary(item => item.languageType);
        }
    }

    static TMPFontManager s_instance;

    [Stored] TMPFontGroup[] _fontList;

    public static TMPFontManager Instance
    {
        get
        {
            if (s_instance == null) Load();
            return s_instance;
        }
    }

    public static void Load()
    {
        if (s_instance == null) s_instance = new TMPFontManager();
        // Runs on later calls too, so calling Load again rebuilds the dictionaries.
        s_instance.Init();
    }

    public void Init()
    {
        foreach (TMPFontGroup group in _fontList ?? []) group.Init();
    }
}
