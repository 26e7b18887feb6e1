/// <summary>Gives a screen the layout of a language and of a way of holding it, on top of the layout that always holds.</summary>
public class UILayoutTool : Component
{
    static readonly Dictionary<string, string> langTpe2Str = new()
    {
        ["NORMAL"] = "(通用)", ["ZH"] = "(简体)", ["FA"] = "(繁体)", ["EN"] = "(英文)", ["IND"] = "(印尼)", ["PI"] = "(菲律宾)", ["VI"] = "(越南)", ["TH"] = "(泰语)", ["PO"] = "(葡萄牙)",
        ["KO"] = "(韩语)", ["FR"] = "(法语)", ["DE"] = "(德语)", ["MA"] = "(马来西亚)", ["RU"] = "(俄语)", ["ES"] = "(西班牙)", ["HI"] = "(印度)", ["JA"] = "(日语)",
    };

    public UILayoutData uiLayoutDataNormal = new();
    public UILayoutData[] arrUiLayoutData = [];

    /// <summary>The last request found no layout of its own.</summary>
    [NotStored] public bool _isUseNormal;

    public void ShowLayoutByKey(string langKey, int layoutType) => ShowLayoutByKey(langKey.ToUpperInvariant(), (LayoutType)layoutType);

    public void ShowLayoutByKey(string languagekey, LayoutType layoutType)
    {
        string key = languagekey.ToUpperInvariant();
        UILayoutData found = key == "NORMAL" && layoutType == LayoutType.Normal ? null : Array.Find(arrUiLayoutData, l => l.Key == key && l.layoutType == layoutType);
        _isUseNormal = found is null;
        _ShowSelectLayout((found ?? uiLayoutDataNormal).listLayoutData);
    }

    public void ShowLayout(GameLanguageType languageType, LayoutType layoutType) => ShowLayoutByKey(languageType.ToString(), layoutType);

    public void _ShowSelectLayout(List<UILayoutItemData> listItem)
    {
        if (listItem is null) return;
        _SetLayout(uiLayoutDataNormal.listLayoutData);
        if (!_isUseNormal) _SetLayout(listItem);
    }

    public void _SetLayout(List<UILayoutItemData> listItem)
    {
        foreach (UILayoutItemData item in listItem)
        {
            Transform element = transform.Find(item.strGameObjectPath);
            if (element != null) item.Apply(element);
        }
    }

    int IndexOf(string key) => Array.FindIndex(arrUiLayoutData, l => l.Key.Equals(key, StringComparison.OrdinalIgnoreCase));

    public bool AddLayout(GameLanguageType gameLanguageType)
    {
        if (IndexOf(gameLanguageType.ToString()) >= 0) return false;
        var added = new UILayoutData { languageType = gameLanguageType };
        added.UpdateLanguageKey();
        arrUiLayoutData = [.. arrUiLayoutData, added];
        return true;
    }

    public bool DeleteLayout(string langkey)
    {
        int index = IndexOf(langkey);
        if (index < 0) return false;
        arrUiLayoutData = RemoveAt(arrUiLayoutData, index);
        return true;
    }

    public bool DeleteItem(string langkey, string path)
    {
        UILayoutData layout = langkey.Equals("Normal", StringComparison.OrdinalIgnoreCase) ? uiLayoutDataNormal : arrUiLayoutData.ElementAtOrDefault(IndexOf(langkey));
        return layout?.listLayoutData.Find(i => i.strGameObjectPath == path) is { } item && layout.listLayoutData.Remove(item);
    }

    public static UILayoutData[] RemoveAt(UILayoutData[] array, int index) =>
        index < 0 || index >= array.Length ? throw new ArgumentOutOfRangeException(nameof(index), "Index is out of range.") : [.. array[..index], .. array[(index + 1)..]];

    public void UpdateLanguageKey() { foreach (UILayoutData layout in arrUiLayoutData.Append(uiLayoutDataNormal)) layout.UpdateLanguageKey(); }

    public static string GetLangStr(string str) => string.IsNullOrEmpty(str) ? "" : langTpe2Str.GetValueOrDefault(str, "");

    public static string[] GetEditorLangPopChoose() => Enum.GetNames<GameLanguageType>().Where(langTpe2Str.ContainsKey).Select(name => name + langTpe2Str[name]).ToArray();
}
