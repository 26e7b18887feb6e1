namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>Which resources the app has, and the player's language: <c>appinfo.json</c>.</summary>
[Serializable]
public class AppInfo
{
    public string appVersion = "1.0";

    /// <summary>Of all resources together; the update compares it with the server's.</summary>
    public string assetTotalHash = "";
    public int curLevel;
    public LanguageType curLanguage = LanguageType.zh_cn;
    public string updateNotice = "";

    /// <summary>The update folder holds a whole update.</summary>
    public bool isReleaseOk;
    public long assetFileSize = 2 << 20;

    public void CopyFrom(AppInfo other) =>
        (appVersion, assetTotalHash, curLevel, curLanguage) = (other.appVersion, other.assetTotalHash, other.curLevel, other.curLanguage);
}
