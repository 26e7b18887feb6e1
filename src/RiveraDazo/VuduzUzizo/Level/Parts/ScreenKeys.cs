using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Scripts;

/// <summary>Keys below a field, for whoever has only a finger.</summary>
public class ScreenKeys : Component
{
    public InputField field;

    /// <summary>Keys for who plays in Chinese, if it has any.</summary>
    public GameObject chinese;

    public override void Start() { if (chinese != null) chinese.SetActive(ResourceLoad.CurLang == LanguageType.zh_cn); }

    public void Type(string characters) => field.text += characters;
    public void Erase() => field.text = field.text[..Math.Max(0, field.text.Length - 1)];
}
