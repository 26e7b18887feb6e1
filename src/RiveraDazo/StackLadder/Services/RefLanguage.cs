namespace StackLadderEnter;

/// <summary>Texts by their English wording. Kept: this game has no table of them. The client gives those of its language.</summary>
public class RefLanguage : RefBase
{
    public static readonly Dictionary<string, RefLanguage> cacheMap = new();
    public static Language curLang = Language.English;

    public string Key, CN;

    public static Language CurLang
    {
        get => curLang;
        set
        {
            curLang = value;
            Send.SendMsg(SendType.LangChange);
        }
    }

    public override string GetFirstKeyName() => nameof(Key);

    public override void LoadByLine(Dictionary<string, string> _value, int _line)
    {
        base.LoadByLine(_value, _line);
        (Key, CN) = (GetString(nameof(Key)), GetString(nameof(CN)));
    }

    /// <summary>What the client gives takes the place of a table.</summary>
    public static void Take(string words)
    {
        cacheMap.Clear();
        foreach (string[] pair in words.Split(';').Select(w => w.Split('=')).Where(p => p.Length == 2)) cacheMap[pair[0]] = new RefLanguage { Key = pair[1], CN = pair[1] };
    }

    public static string GetValue(string key)
    {
        if (string.IsNullOrEmpty(key)) return "";
        if (!cacheMap.TryGetValue(key, out RefLanguage row)) return key;
        string text = curLang is Language.Chinese or Language.ChineseSimplified ? row.CN : row.Key;
        return string.IsNullOrEmpty(text) ? key : text.Replace("\\n", "\n");
    }

    public static string GetValueParam(string key, params object[] args) => string.Format(GetValue(key), args);
}
