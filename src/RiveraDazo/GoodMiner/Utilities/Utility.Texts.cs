namespace Quenmoor;

public static partial class Utility
{
    /// <summary>Like "[1|2|3]".</summary>
    public static string BuildVector(int[] values) => "[" + string.Join('|', values) + "]";

    public static int[] ParseVector(string text)
    {
        text = text.Trim();
        if (text.Length < 3 || text[0] != '[' || text[^1] != ']') throw new System.Exception("ParseVector Error");
        return text[1..^1].Split('|').Select(int.Parse).ToArray();
    }

    /// <returns>The parts that hold something; null without any.</returns>
    public static string[] Split_Trim(string text, char separator)
    {
        string[] parts = text.Split(separator, StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        return parts is [] ? null : parts;
    }

    /// <summary>What stands between two such characters; the whole text where nothing does.</summary>
    public static string[] SplitSubStringsAround(char left, char right, string content)
    {
        var found = new List<string>();
        int start = -1;
        for (int i = 0; i < content.Length; i++)
            if (content[i] == left && start < 0) start = i + 1;
            else if (content[i] == right && start >= 0)
            {
                found.Add(content[start..i]);
                start = -1;
            }
        return found is [] ? [content] : [.. found];
    }

    /// <summary>The fields of one line. Kept: doubled quotes within a field stay doubled.</summary>
    public static string[] SplitOfCsv(string line)
    {
        var fields = new List<string>();
        int start = 0;
        bool quoted = false;
        for (int i = 0; i <= line.Length; i++)
        {
            if (i < line.Length && line[i] == '"') quoted = !quoted;
            if (i < line.Length && (line[i] != ',' || quoted)) continue;
            fields.Add(line[start..i].Trim('"'));
            start = i + 1;
        }
        return [.. fields];
    }

    /// <summary>"12.5%" is 0.125; the sign may be missing.</summary>
    public static decimal ConvertPercent(string text)
    {
        text = text.Trim();
        if (text == "") return 0;
        int sign = text.LastIndexOf('%');
        return decimal.Parse(sign < 0 ? text : text[..sign]) / 100;
    }
}
