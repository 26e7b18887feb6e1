namespace RiveraDazo.Kits;

/// <summary>Texts by key and language. Where a key or a language stands twice, the first one holds.</summary>
public abstract class LanguageTable : SheetTable
{
    /// <summary>One text in its languages.</summary>
    [Serializable]
    public class KeyUnit
    {
        public string Key = "";
        public List<ValueUnit> values = new();
    }

    [Serializable]
    public class ValueUnit
    {
        public Language language;
        public string value = "";
    }

    public List<KeyUnit> list = new();
    [NotStored] public Dictionary<string, Dictionary<Language, string>> keyDic = new();

    public override void OnEnable() => InitDic();

    public void InitDic()
    {
        keyDic = new();
        foreach (KeyUnit unit in list)
        {
            var texts = new Dictionary<Language, string>();
            if (!keyDic.TryAdd(unit.Key, texts)) continue;
            foreach (ValueUnit one in unit.values) texts.TryAdd(one.language, one.value);
        }
    }

    /// <param name="headContents">The names of the languages, from the second cell on.</param>
    public override void ReSet(List<string> headContents, List<List<string>> data)
    {
        list = new();
        foreach (List<string> row in data)
            list.Add(new KeyUnit { Key = row[0], values = row.Skip(1).Select((text, i) => new ValueUnit { language = Enum.Parse<Language>(headContents[i + 1]), value = text }).ToList() });
    }

    public string GetString(string key, Language language) => keyDic.GetValueOrDefault(key)?.GetValueOrDefault(language);
}
