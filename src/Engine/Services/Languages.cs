using SDL;

namespace Engine;

/// <summary>The language and region that the player's system is set to.</summary>
public static class Languages
{
    // In the order of the enumeration, up to Vietnamese. Bosnian and Serbian count as Croatian below.
    static readonly string[] codes =
    [
        "af", "ar", "eu", "be", "bg", "ca", "zh", "cs", "da", "nl", "en", "et", "fo", "fi", "fr", "de", "el", "he", "hu", "is",
        "id", "it", "ja", "ko", "lv", "lt", "no", "pl", "pt", "ro", "ru", "hr", "sk", "sl", "es", "sv", "th", "tr", "uk", "vi",
    ];

    /// <summary>Language and region as "zh-CN", or only "zh" when the system names no region. "en-US" when it says nothing.</summary>
    public static unsafe string systemCode
    {
        get
        {
            int count;
            SDL_Locale** found = SDL3.SDL_GetPreferredLocales(&count);
            if (found is null) return "en-US";
            try
            {
                if (count == 0) return "en-US";
                string language = found[0]->language is null ? "en" : new string((sbyte*)found[0]->language);
                return found[0]->country is null ? language : language + "-" + new string((sbyte*)found[0]->country);
            }
            finally { SDL3.SDL_free(found); }
        }
    }

    /// <summary>The two letters of the system's region; empty when it names none.</summary>
    public static string systemRegion => systemCode is var code && code.IndexOf('-') is >= 0 and var dash ? code[(dash + 1)..] : "";

    internal static Language OfSystem() => Of(systemCode);

    /// <summary>From a code like "pt-BR".</summary>
    public static Language Of(string code)
    {
        string[] parts = code.Replace('_', '-').Split('-');
        switch (parts[0])
        {
            case "zh": return Array.Exists(parts, static p => p is "TW" or "HK" or "MO" or "Hant") ? Language.ChineseTraditional : Language.ChineseSimplified;
            case "nb" or "nn": return Language.Norwegian;
            case "sr" or "bs" or "sh": return Language.SerboCroatian;
            case "iw": return Language.Hebrew;
            case "in": return Language.Indonesian;
        }
        int index = Array.IndexOf(codes, parts[0]);
        return index < 0 ? Language.Unknown : (Language)index;
    }
}
