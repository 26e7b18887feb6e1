/*
 * Answers text look-ups from a language table in the language that the system reports on waking,
 * so languageConfig must be set before GetString is called.
 */
namespace RiveraDazo.Kits;

/// <summary>Texts in the system's language.</summary>
public abstract class SystemTexts<TSelf, TTable> : NewestSingleton<TSelf> where TSelf : Component where TTable : LanguageTable
{
    public TTable languageConfig;
    [NotStored] public Language language;

    public override void Awake()
    {
        // Set ahead of the base call, so the language is known before the singleton's own waking
        // runs.
        language = Application.systemLanguage;
        base.Awake();
    }

    public string GetString(string key)
    {
        Log.Info(key);
        Log.Info(language);
        return languageConfig.GetString(key, language);
    }

    public void ChangeLanguage(Language language) { }
}
