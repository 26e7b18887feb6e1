namespace BrickRunnerEnter;

/// <summary>The game's tables.</summary>
public class ConfigManager : MonoSingleton<ConfigManager>
{
    public LanguageConfig LanguageConfig;

    /// <summary>"Level 3", in the player's language.</summary>
    public static string LevelText() => instance.LanguageConfig.GetString("Level", AppData.instance.systemLanguage) + " " + AppData.instance.lv_Id;
}
