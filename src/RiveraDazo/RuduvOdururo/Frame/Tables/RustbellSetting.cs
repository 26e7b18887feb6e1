/*
 * Three switches for talk, kept as an asset that Instance fetches from ConfigManager.
 */
namespace RuduvOdururoEnter;

/// <summary>Who talks on the roads.</summary>
public class RustbellSetting : DataAsset
{
    public bool isCreateNormalUITalk, isCreateBossUITalk, isCreateHostageUITalk;

    public static RustbellSetting Instance => ConfigManager.Instance.RustbellSetting;
}
