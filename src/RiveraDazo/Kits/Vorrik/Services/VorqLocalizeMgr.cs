/*
 * Keeps a game's texts by language and answers lookups from currentLanguageDic, the texts of the
 * language in use. Start loads the table once the game is ready and settles the language, unless a
 * script has called InitFromLua before and so set fromLua. ChangeLanguage switches the texts and
 * raises onLanguageCsvLoaded, on which listeners refresh what they show.
 */
namespace RiveraDazo.Kits.Vorrik;

/// <summary>A game's texts in the language in use.</summary>
[ClassOrder(-53)]
public abstract class VorqLocalizeMgr<C> : VorqMonoSingleton<C, VorqLocalizeMgr<C>> where C : ICopy
{
    [NotStored] public UDictionary<string, UDictionary<string, string>> languageDic = new();
    public TextAsset LanguageCsv;

    /// <summary>The texts changed.</summary>
    public Action onLanguageCsvLoaded;
    Dictionary<string, string> currentLanguageDic;

    /// <summary>A script has loaded the table, so the start does not.</summary>
    [NotStored] public bool fromLua;

    /// <summary>The table's code for the system's language.</summary>
    protected virtual string CodeOf(Language language) => language is Engine.Language.Chinese or Engine.Language.ChineseSimplified ? "zh" : "en";

    public override void Start() => VorqGame<C>.RegisterOnAsyncInited(() =>
    {
        if (!fromLua)
        {
            Load();
            VorqGame<C> game = VorqGame<C>.Instance;
            // A language already set on the game wins over the system's.
            if (string.IsNullOrEmpty(game.Language)) game.Language = CodeOf(Application.systemLanguage);
            // If the table lacks that language, currentLanguageDic is left as it was, and while it
            // is null every lookup gives "Error".
            if (languageDic.TryGetValue(game.Language, out UDictionary<string, string> texts)) currentLanguageDic = texts;
            onLanguageCsvLoaded?.Invoke();
        }
        // Set on both paths, so that those who wait for this manager go on even when a script
        // loaded the texts.
        SetAysncInitBool(true);
    });

    /// <summary>
    /// Returns the first language of the table, or null if there is no table or it names none.
    /// </summary>
    string Load()
    {
        string first = null;
        languageDic = new();
        if (LanguageCsv != null) LanguageLines.Fill(languageDic, LanguageCsv.text, language => first = language);
        return first;
    }

    /// <summary>Loads the table again, in its first language; texts can then be replaced without changing it.</summary>
    public void InitFromLua()
    {
        Log.Info(" self.csLocalizeMgr:InitFromLua()");
        fromLua = true;
        string first = Load();
        currentLanguageDic = new(languageDic[first]);
    }

    /// <summary>
    /// Replaces only keys that exist, and does not raise onLanguageCsvLoaded, so texts already
    /// shown stay until they are set again.
    /// </summary>
    public void RewriteFromLua(string key, string text)
    {
        if (currentLanguageDic?.ContainsKey(key) == true) currentLanguageDic[key] = text;
        else Log.Error("no such key to rewrite : " + key);
    }

    public void ChangeLanguage(string str)
    {
        // An empty or unknown language changes nothing and tells no listener.
        if (string.IsNullOrEmpty(str) || !languageDic.TryGetValue(str, out UDictionary<string, string> texts)) return;
        currentLanguageDic = texts;
        VorqGame<C>.Instance.Language = str;
        onLanguageCsvLoaded?.Invoke();
    }

    public string GetTranslate(string key) => Find(key) ?? "Error";

    /// <summary>
    /// A text "Level {0}" with the values ["3"] gives "Level 3"; a missing key gives "Error"
    /// without formatting.
    /// </summary>
    public string GetTranslateFormat(string key, string[] obj) => Find(key) is { } text ? string.Format(text, obj) : "Error";

    string Find(string key)
    {
        if (currentLanguageDic is null) Log.Error("current dic is null :");
        else if (currentLanguageDic.TryGetValue(key, out string text)) return text;
        else Log.Error("get not exist key :" + key);
        return null;
    }
}
