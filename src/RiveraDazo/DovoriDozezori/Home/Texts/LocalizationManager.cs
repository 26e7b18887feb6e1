namespace DovoriDozezoriEnter;

/// <summary>Texts in the system's language. The game's own dialogs bring theirs along.</summary>
public class LocalizationManager : MonoSingleton<LocalizationManager>
{
    public LanguageConfig languageConfig;
    [NotStored] public Language language;

    public override void Awake()
    {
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
