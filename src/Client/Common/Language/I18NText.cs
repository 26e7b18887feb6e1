/// <summary>Shows a text of the start on a plain label, or on a rich one in its place.</summary>
public class I18NText : Component
{
    [Stored] string _i18nKey = "";
    Label _text;
    public RichLabel textMesh;

    public string i18nKey
    {
        get => _i18nKey;
        set
        {
            _i18nKey = value;
            SetText(value);
        }
    }

    public override void Awake() => _text = GetComponent<Label>();
    public override void Start() => SetText(_i18nKey);

    public void SetText(string key)
    {
        // The key of a panel that was never shown can be set too.
        if (_text == null) Awake();
        string text = string.IsNullOrEmpty(key) ? "" : PackLangManager.Instance.GetText(key);
        _text.text = text;
        if (textMesh == null) return;
        textMesh.text = text;
        if (string.IsNullOrEmpty(key)) return;
        _text.gameObject.SetActive(false);
        textMesh.gameObject.SetActive(true);
    }
}
