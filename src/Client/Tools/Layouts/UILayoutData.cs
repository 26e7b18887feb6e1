/// <summary>The elements that one language and way of holding the screen places differently.</summary>
[Serializable]
public class UILayoutData
{
    public GameLanguageType languageType;
    public string languageKey = "";
    public LayoutType layoutType;
    public List<UILayoutItemData> listLayoutData = new();

    public string Key => (string.IsNullOrEmpty(languageKey) ? languageType.ToString() : languageKey).ToUpperInvariant();

    public void UpdateLanguageKey() => languageKey = languageType.ToString().ToUpperInvariant();
}
