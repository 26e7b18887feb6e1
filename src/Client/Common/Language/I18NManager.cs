/*
 * Gives out texts by key and turns a failed lookup into a warning. GetText is static and asks
 * PackLangManager, so it does not depend on Awake having run.
 */
using Ostrel.Common;

public class I18NManager : Component
{
    const string DefaultTexts = "i18n/default";

    public static I18NManager Instance;
    Dictionary<string, object> _default;

    public override void Awake()
    {
        Instance = this;
        var texts = Resources.Load<TextAsset>(DefaultTexts);
        _default = texts == null ? null : Json.ReadMap(texts.text);
        // Null stands for a missing asset, an empty text, broken JSON or JSON that is no map; the
        // log does not tell which.
        if (_default is not null) return;
        Log.Error("解析国际化文本文件失败 " + DefaultTexts);
        _default = new();
    }

    /// <summary>Never fails: at worst the text is the key.</summary>
    public static string GetText(string key)
    {
        try { return PackLangManager.Instance.GetText(key); }
        catch (Exception e)
        {
            Log.Warning(string.Format("国际化化异常 {0} - {1}", key, e.Message));
            return key;
        }
    }
}
