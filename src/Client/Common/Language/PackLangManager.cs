/*
 * Reads a tab-separated table into texts by key and language mark, and looks keys up in the
 * language in use. The first use of Instance creates the manager and runs Init, which settles the
 * mark from saved preferences or else the system's language, and then reads the table. GetText
 * depends on both steps: it gives back keys until IsInit is set, and falls back to the default
 * mark where a row lacks the one in use.
 */
using System.Text.RegularExpressions;
using Ostrel.Base;
using Ostrel.Common;

/// <summary>The texts of the start, before any script runs, in the player's language.</summary>
public class PackLangManager
{
    /// <summary>
    /// Texts are found by the code, which must equal a column title of the table; the index is only
    /// passed on in Ch_Res_Key_SystemLangIndex.
    /// </summary>
    public List<PackLangSettings> listPackLangSetting =
    [
        Row(Language.Chinese, "zh", 1), Row(Language.ChineseSimplified, "zh", 1), Row(Language.ChineseTraditional, "fa", 2), Row(Language.English, "en", 3),
        Row(Language.Indonesian, "ind", 4), Row(Language.Vietnamese, "vi", 6), Row(Language.Thai, "th", 7), Row(Language.Portuguese, "po", 8),
        Row(Language.Korean, "ko", 9), Row(Language.Spanish, "es", 14), Row(Language.Japanese, "ja", 16),
    ];

    public string Pack_Lang_Csv_Name = "packLang", Pack_KEY_2_MARK_JSON = "langkey2mark";
    /// <summary>
    /// Ch_Res_Key_PlayerPrefs holds the mark in use even when it came from the system;
    /// Ch_Res_Key_System is filled only in that case.
    /// </summary>
    public string Ch_Res_Key_Default = "en", Ch_Res_Key_PlayerPrefs = "", Ch_Res_Key_System = "";
    public int Ch_Res_Key_SystemLangIndex = -1;
    public bool IsInit;

    /// <summary>By the text's key, then by the language's mark.</summary>
    public Dictionary<string, Dictionary<string, string>> DicKeyLangText = new();
    static PackLangManager _instance;

    static PackLangSettings Row(Language language, string code, int index) => new() { systemLanguage = language, code = code, langIndex = index };

    public static PackLangManager Instance
    {
        get
        {
            if (_instance is not null) return _instance;
            // Set before Init runs, so a use of Instance from within Init gets this object instead
            // of starting another.
            _instance = new PackLangManager();
            // After the host ends, the next use reads preferences and table afresh.
            Host.ended += static () => _instance = null;
            _instance.Init();
            return _instance;
        }
    }

    public void Init()
    {
        // Broken JSON or a mark that is not text throws here; that is logged and counts as no
        // earlier choice.
        try { Ch_Res_Key_PlayerPrefs = Chosen() ?? ""; }
        catch (Exception e) { this.Print("error:" + e.Message); }
        if (Ch_Res_Key_PlayerPrefs.Length == 0)
            foreach (PackLangSettings row in listPackLangSetting.Where(r => r.systemLanguage == Application.systemLanguage))
            {
                Ch_Res_Key_PlayerPrefs = Ch_Res_Key_System = row.code;
                Ch_Res_Key_SystemLangIndex = row.langIndex;
                // Saves the system's language as if chosen. With Thai, "ch_res_th" becomes 1, and
                // if "allmarks" lists "th", the next start takes it from Chosen without asking the
                // system.
                Preferences.SetInt("ch_res_" + row.code, 1);
            }
        var table = Resources.Load<TextAsset>(Pack_Lang_Csv_Name);
        try
        {
            if (table != null) Read(table.text);
        }
        catch (Exception e)
        {
            Log.Error("解析首包excel出错，message:" + e.Message);
            // One broken escape in a cell makes Regex.Unescape throw. IsInit is then not set, so
            // GetText returns keys even for rows already read.
            return;
        }
        Log.Info("PackLangManager Success!");
        IsInit = true;
    }

    /// <summary>The mark that the player chose earlier.</summary>
    string Chosen()
    {
        var marks = Resources.Load<TextAsset>(Pack_KEY_2_MARK_JSON);
        if (marks == null || ((Dictionary<string, object>)Json.Read(marks.text)).GetValueOrDefault("allmarks") is not List<object> all) return null;
        // If several marks are flagged, the first in the list wins.
        return all.Cast<string>().FirstOrDefault(mark => Preferences.GetInt("ch_res_" + mark) == 1);
    }

    /// <summary>
    /// From the title line "key, zh, en" and a row "ok, 好, Yes", with tabs for the commas,
    /// DicKeyLangText["ok"]["en"] becomes "Yes".
    /// </summary>
    void Read(string text)
    {
        DicKeyLangText = new();
        string[] header = null;
        string[] lines = text.Split("\r\n");
        for (int i = 0; i < lines.Length; i++)
        {
            // The second line describes the columns.
            if (lines[i].Length == 0 || i == 1) continue;
            string[] cells = lines[i].Split('\t');
            if (i == 0)
            {
                header = cells;
                foreach (string _ in header.Where(c => c.Length == 0)) Log.Error("packLang标题有空数据，请使用wps excel打开编辑packLang.txt");
                if (header.Length < 2) Log.Error("packLang标题长度异常，请使用wps excel打开编辑packLang.txt");
                continue;
            }
            // With a blank first line there are no titles to file cells under, so the rows are
            // passed over.
            if (header is null) continue;
            if (cells.Length < 2 || cells.Length != header.Length)
                Log.Error("packLang内容长度异常，请使用wps excel打开编辑packLang.txt，且和标题长度保持一致，行数：" + (i + 1));
            // A repeated key adds to its earlier row, and later cells replace earlier ones of the
            // same mark.
            if (!DicKeyLangText.TryGetValue(cells[0], out Dictionary<string, string> row)) DicKeyLangText[cells[0]] = row = new();
            // A row of the wrong length is logged above but still used as far as titles and cells
            // both reach. An empty cell is stored as an empty text, which GetText returns without
            // falling back.
            for (int j = 1; j < Math.Min(header.Length, cells.Length); j++) row[header[j]] = Regex.Unescape(cells[j]);
        }
    }

    /// <summary>The key itself where there is no text.</summary>
    public string GetText(string key)
    {
        if (!IsInit || !DicKeyLangText.TryGetValue(key, out Dictionary<string, string> row)) return key;
        string mark = UpdateLangueType();
        if (string.IsNullOrEmpty(mark) || !row.ContainsKey(mark)) mark = Ch_Res_Key_Default;
        return row.GetValueOrDefault(mark, key);
    }

    /// <summary>
    /// Changes nothing, despite its name. The update configuration is asked on each call while no
    /// mark is settled, so one that arrives later still counts.
    /// </summary>
    public string UpdateLangueType()
    {
        if (!string.IsNullOrEmpty(Ch_Res_Key_PlayerPrefs)) return Ch_Res_Key_PlayerPrefs;
        return AssetsUpdator.ApkUpdateConfig?.GetValueOrDefault("ch_res_key") is string { Length: > 0 } mark ? mark : Ch_Res_Key_Default;
    }

    public void SetText(GameObject go, string key)
    {
        string text = GetText(key);
        Label label = go.GetComponent<Label>();
        // An empty text leaves the label as it was.
        if (!string.IsNullOrEmpty(text) && label != null) label.text = text;
    }

    public static T ToObj<T>(string o) => AssetBundleManager.ToObj<T>(o);
}
