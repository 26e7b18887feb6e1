using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.Vusk;

/// <summary>Each opening begins in Chinese; this then takes the client's language, as the settings would.</summary>
[ClassOrder(-1)]
public class ClientLanguage : Component
{
    public override void Start()
    {
        LanguageType language = Application.systemLanguage is Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional ? LanguageType.zh_cn : LanguageType.en_us;
        if (language == ResourceLoad.CurLang) return;
        ResourceLoad.CurLang = language;
        EventManager.Instance.TriggerEvent(EventDefine.CHANGE_LANGUAGE, language);
    }
}
