/*
 * Puts the assigned sprite on its own object's Image in Awake if the current language is Chinese;
 * otherwise the picture stays.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts.UI;

/// <summary>The title has another picture in Chinese.</summary>
public class BgTitleScript : Component
{
    public Sprite Sprite;

    Image _image;

    public override void Awake()
    {
        _image = GetComponent<Image>();
        if (ResourceLoad.CurLang == LanguageType.zh_cn) _image.sprite = Sprite;
    }
}
