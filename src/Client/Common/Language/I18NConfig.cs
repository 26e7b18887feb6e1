/// <summary>Where the texts of each language lie.</summary>
public static class I18NConfig
{
    /// <summary>
    /// Empty until the first GetLanguageResPath call, which puts a new table in its place: entries
    /// added before that are lost, later ones count.
    /// </summary>
    public static Dictionary<Language, string> SupportedLanguages = new();
    static bool _init;

    /// <summary>Null for a language without texts.</summary>
    public static string GetLanguageResPath(Language language)
    {
        if (!_init)
        {
            // Chinese without a stated script shares the simplified texts.
            SupportedLanguages = new()
            {
                [Language.ChineseSimplified] = "i18n/zh_CN", [Language.Chinese] = "i18n/zh_CN", [Language.ChineseTraditional] = "i18n/zh_HK",
                [Language.English] = "i18n/en_US", [Language.Indonesian] = "i18n/id_ID", [Language.Vietnamese] = "i18n/vn_VN", [Language.Thai] = "i18n/th_TH",
            };
            _init = true;
        }
        return SupportedLanguages.GetValueOrDefault(language);
    }
}
