namespace RiveraDazo.Kits.Vorrik;

/// <summary>
/// The texts of a game by language and key, from a table with commas: the first line says nothing, the second names the
/// languages, each other line holds a key and a text for each. A "^" stands for a comma in a text.
/// </summary>
static class LanguageLines
{
    public static void Fill(UDictionary<string, UDictionary<string, string>> languages, string table, Action<string> first)
    {
        static string Clean(string text) => text.Replace("\r", "").Replace('^', ',');
        string[] lines = table.Split('\n');
        if (lines.Length < 2) return;
        string[] header = lines[1].Split(',');
        for (int i = 1; i < header.Length; i++)
        {
            string language = Clean(header[i]);
            if (i == 1) first(language);
            if (!languages.TryAdd(language, new())) Log.Error("add exist language to dic：" + language);
        }
        for (int i = 2; i < lines.Length; i++)
        {
            string[] fields = lines[i].Split(',');
            if (fields.Length != header.Length) continue;
            int added = 0, place = 1;
            foreach ((string language, UDictionary<string, string> texts) in languages)
            {
                if (texts.TryAdd(fields[0], Clean(fields[place++]))) added++;
                else Log.Warning(language + " language exist key :" + fields[0]);
            }
            if (added < fields.Length - 1) Log.Warning("csv数据与字典不匹配,语言数据数量大于字典数量");
        }
    }
}
