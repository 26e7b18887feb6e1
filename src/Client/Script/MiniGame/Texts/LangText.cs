namespace vusk.Lang;

/// <summary>Shows the text of a key as soon as <see cref="LanguageMgr"/> has read its table.</summary>
public class LangText : Component
{
    public static Action<LangText> regist_action;
    public string key;

    public bool IsValid() => GetComponent<Label>() != null;

    public override void Awake()
    {
        if (IsValid()) regist_action?.Invoke(this);
        else Log.Error("LangText: '" + name + "' has no text component that could show '" + key + "'", this);
    }
}
