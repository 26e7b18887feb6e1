/// <summary>Shows a text of the start on the rich label beside it.</summary>
public class I18NTextMesh : Component
{
    [Stored] string _i18nKey = "";
    RichLabel textMesh;

    public string i18nKey
    {
        get => _i18nKey;
        set
        {
            _i18nKey = value;
            SetText(value);
        }
    }

    public override void Awake() => textMesh = GetComponent<RichLabel>();
    public override void Start() => SetText(_i18nKey);

    public void SetText(string key)
    {
        // The key of a panel that was never shown can be set too.
        if (textMesh == null) Awake();
        textMesh.text = string.IsNullOrEmpty(key) ? "" : PackLangManager.Instance.GetText(key);
        if (!string.IsNullOrEmpty(key)) textMesh.gameObject.SetActive(true);
    }
}
