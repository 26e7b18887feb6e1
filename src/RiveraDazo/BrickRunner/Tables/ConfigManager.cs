namespace BrickRunnerEnter;

/// <summary>The game's tables.</summary>
public class ConfigManager : MonoSingleton<ConfigManager>
{
    public SignInConfig SignInConfig;

    /// <summary>Of the runner, of his boards, and of trails, which nobody sells.</summary>
    public SkinConfig SkinConfig, FloorConfig, TrialConfig;
    public SkillConfig skillConfig;
    public SkillDetailedConfig skillDetailedConfig;
    public LanguageConfig LanguageConfig;

    /// <summary>"Level 3", in the player's language.</summary>
    public static string LevelText() => instance.LanguageConfig.GetString("Level", AppData.instance.systemLanguage) + " " + AppData.instance.lv_Id;
}
