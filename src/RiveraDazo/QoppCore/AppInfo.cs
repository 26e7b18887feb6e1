namespace ZizedOzoziru.QoppCore;

/// <inheritdoc/>
[Serializable]
public class AppInfo : vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.AppInfo
{
    // The first two languages have the same numbers in both copies.
    public new LanguageType curLanguage
    {
        get => (LanguageType)base.curLanguage;
        set => base.curLanguage = (vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager.LanguageType)value;
    }
}
