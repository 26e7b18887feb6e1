using System.Collections;
using System.Text.RegularExpressions;

namespace Art;

/// <summary>The levels of a map, each as its rows; an empty line ends one. It knows where each row stands, so that a slip is told with its line.</summary>
public sealed class MapLevels : IReadOnlyList<string[]>
{
    readonly string file;
    readonly List<string[]> levels = [];

    /// <summary>Of each level's first row, counted from 1.</summary>
    readonly List<int> lines = [];

    /// <summary>The level that was asked for last, while its maker may still be at work on it.</summary>
    int current = -1;

    /// <param name="file">Below the content root.</param>
    /// <param name="text">With plain line ends.</param>
    internal MapLevels(string file, string text)
    {
        this.file = file;
        var rows = new List<string>();
        foreach ((int i, string row) in (text + "\n").Split('\n').Index())
        {
            if (row.Length > 0) rows.Add(row);
            else if (rows.Count > 0)
            {
                lines.Add(i + 1 - rows.Count);
                levels.Add([.. rows]);
                rows.Clear();
            }
        }
    }

    public int Length => levels.Count;
    int IReadOnlyCollection<string[]>.Count => Length;
    public string[] this[int level] => levels[current = level];

    public IEnumerator<string[]> GetEnumerator()
    {
        for (int i = 0; i < Length; i++) yield return this[i];
        current = -1;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>What is wrong in the map and where, or null when it is no slip in a map.</summary>
    /// <param name="failure">Names the level as "level 3", or the word that it did not understand in quotes, or neither.</param>
    internal string Slip(Exception failure)
    {
        string word = Regex.Match(failure.Message, "'([^']+)'").Groups[1].Value;
        int level = Regex.Match(failure.Message, "(?i)level ([0-9]+)") is { Success: true } named ? int.Parse(named.Groups[1].Value) - 1 : current;
        (int at, int row) = Find(word, level);
        if (at < 0) return null;
        string where = file + ":" + (lines[at] + row) + ": ", hint = Hint(word, levels[at][row]);
        return failure switch
        {
            // The platform's own words say nothing of what would be right.
            FormatException when failure.TargetSite?.DeclaringType?.Assembly == typeof(int).Assembly => where + "'" + word + "' is not a number; write it like 2 or 2.5",
            FormatException or InvalidOperationException => where + Regex.Replace(failure.Message, @"^\S+\.map: ", "").TrimEnd('?') + hint,
            IndexOutOfRangeException or ArgumentOutOfRangeException => where + "something is missing in level " + (at + 1) + ", which begins here; write each row like those of the other levels",
            KeyNotFoundException => where + "level " + (at + 1) + " names something that does not exist" + hint,
            _ => null,
        };
    }

    /// <summary>The row with a word, in one level if it is known; without such a row that level's first.</summary>
    (int level, int row) Find(string word, int wanted)
    {
        bool isKnown = wanted >= 0 && wanted < Length;
        for (int level = isKnown ? wanted : 0; word.Length > 0 && level < (isKnown ? wanted + 1 : Length); level++)
        {
            int row = Array.FindIndex(levels[level], r => r.Split(' ', ',').Contains(word));
            if (row < 0) row = Array.FindIndex(levels[level], r => r.Contains(word));
            if (row >= 0) return (level, row);
        }
        return (isKnown ? wanted : -1, 0);
    }

    /// <summary>A misspelt name at the beginning of a row: the others show what there is.</summary>
    string Hint(string word, string row) =>
        row.Split(' ')[0] == word ? Nearest.Hint(word, levels.SelectMany(level => level).Select(r => r.Split(' ')[0]).Where(name => name != word).Distinct()) : "";
}
