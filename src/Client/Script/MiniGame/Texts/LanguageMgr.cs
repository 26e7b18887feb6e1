namespace vusk.Lang;

/// <summary>Texts in eleven languages, read from a table with a column for each.</summary>
public class LanguageMgr
{
    static LanguageMgr _instance;

    string currentArea = "";

    public readonly Dictionary<string, string>
        LangEnglishDic = new(), LangPortugueseDic = new(), LangJapaneseDic = new(), LangRussianDic = new(), LangFinnishDic = new(), LangGermanDic = new(),
        LangFrenchDic = new(), LangThaiDic = new(), LangIndonesianDic = new(), LangSpanishDic = new(), LangKoreanDic = new();

    readonly List<Action> cbList = new();

    public static LanguageMgr Instance => _instance ??= new LanguageMgr();

    public bool IsDone { get; private set; }

    public void Init() => LangText.regist_action = text => RegisterCB(() =>
    {
        // Another table may be read after the text has gone.
        if (text != null) SetText(text);
    });

    /// <summary>Calls back when a table has been read, and again after each further one.</summary>
    public void RegisterCB(Action callback)
    {
        if (IsDone) callback();
        else cbList.Add(callback);
    }

    /// <summary>Reads a table: the languages in the first line, then a key and its texts in each.</summary>
    /// <remarks>Kept: the last line and the last cell of each line are not read. Tables end with an empty one.</remarks>
    public void Parsing(string text, string language)
    {
        currentArea = language;
        string[] lines = text.Split("\r\n", StringSplitOptions.RemoveEmptyEntries);
        string[] languages = lines[0].Split(',');
        for (int i = 1; i < lines.Length - 1; i++)
        {
            string[] cells = lines[i].Split(',');
            for (int column = 1; column < cells.Length - 1 && column < languages.Length; column++) TextsOf(languages[column])?.TryAdd(cells[0], cells[column]);
        }
        IsDone = true;
        foreach (Action callback in cbList.ToArray())
        {
            try { callback(); }
            catch (Exception e) { Engine.Log.Exception(e); }
        }
    }

    public string Lang(string key) => TextsOf(currentArea)?[key] ?? "";

    public void SetText(LangText component) => component.GetComponent<Label>().text = Lang(component.key);

    Dictionary<string, string> TextsOf(string language) => language switch
    {
        "English" => LangEnglishDic,
        "Portuguese" => LangPortugueseDic,
        "Japanese" => LangJapaneseDic,
        "Russian" => LangRussianDic,
        "Finnish" => LangFinnishDic,
        "German" => LangGermanDic,
        "French" => LangFrenchDic,
        "Thai" => LangThaiDic,
        "Indonesian" => LangIndonesianDic,
        "Spanish" => LangSpanishDic,
        "Korean" => LangKoreanDic,
        _ => null,
    };
}
