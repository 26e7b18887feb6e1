/// <summary>The mark and the column of a system's language.</summary>
[Serializable]
public class PackLangSettings
{
    public Language systemLanguage = Language.ChineseTraditional;
    public string code = "fa";
    public int langIndex = 2;
}
