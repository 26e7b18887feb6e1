using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>The title has another picture in Chinese.</summary>
public class BgTitleScript : Component
{
    public Sprite Sprite;

    public override void Awake()
    {
        if (ResourceLoad.CurLang == LanguageType.zh_cn) GetComponent<Image>().sprite = Sprite;
    }
}
