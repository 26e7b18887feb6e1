using System.IO;
using System.Text;
using System.Text.RegularExpressions;

namespace Art;

/// <summary>
/// Joins what the files "*.map" of the puzzles say into the two tables that the collection reads. A puzzle begins with the number of its template:
/// <code>
/// puzzle 12
/// title: Which one is the heaviest?
/// title zh: 哪个最重？
/// hint: Heavy things press hard
/// hint zh: 重的东西压得低
/// end: Never trust a smile
/// end zh: 别相信笑脸
/// </code>
/// "place" is its place in the list, which is otherwise its number, and "effect" the effect of its ending. The hint "other" is one that the level
/// shows itself.
/// </summary>
sealed partial class PuzzleTables : Generator
{
    const string Folder = "riveradazo/vuduzuzizo/";
    const int Places = 90;

    sealed record Puzzle(int number, string file, Dictionary<string, string> texts)
    {
        public int place => texts.TryGetValue("place", out string place) ? int.Parse(place) : number;
        public string effect => texts.GetValueOrDefault("effect", "PS_BaoZa02");
    }

    [GeneratedRegex("^([a-z ]+): *(.+)$")]
    private static partial Regex Field();

    public override IEnumerable<GeneratedFile> Make()
    {
        List<Puzzle> puzzles = Maps(Folder + "puzzles").SelectMany(Read).OrderBy(p => p.place).ToList();
        foreach (IGrouping<int, Puzzle> same in puzzles.GroupBy(p => p.place).Concat(puzzles.GroupBy(p => p.number)).Where(same => same.Count() > 1))
            throw new FormatException(same.Last().file + ": puzzle " + same.Last().number + " has the number or the place of another one, in " + same.First().file);

        var levels = new StringBuilder("Id,Level,Tips,EndEffect,EndTips,Title\r\n");
        for (int place = 1; place <= Places; place++)
        {
            Puzzle puzzle = puzzles.Find(p => p.place == place) ?? throw new FormatException($"{Folder}puzzles: no puzzle has place {place}; each from 1 to {Places} needs one");
            levels.Append($"{place},{puzzle.number},{Key("tips", puzzle)},{puzzle.effect},{Key("endtips", puzzle)},{Key("title", puzzle)}\r\n");
        }

        var texts = new StringBuilder("Id,Key,ZhCn,EnUs,ZhTw,HiIn,EsEs,JaJp,KoKr,PtPt\r\n");
        int id = 0;
        foreach (Puzzle puzzle in puzzles)
            foreach ((string kind, string field) in new[] { ("tips", "hint"), ("endtips", "end"), ("title", "title") })
                texts.Append($"{++id},{Key(kind, puzzle)},{Cell(Text(puzzle, field + " zh"))},{Cell(Text(puzzle, field))},,,,,,\r\n");
        // The last line of this table is not read.
        texts.Append($"{++id},end,,,,,,,,\r\n");

        yield return new GeneratedFile(Folder + "runresource/release/db/level.csv", levels.ToString());
        yield return new GeneratedFile(Folder + "runresource/release/db/i18n.csv", texts.ToString());
    }

    static string Key(string kind, Puzzle puzzle) => "level$" + kind + "_i18n$" + puzzle.number;

    static IEnumerable<Puzzle> Read(string path)
    {
        string file = Path.GetFileName(path);
        Puzzle puzzle = null;
        int number = 0;
        foreach (string line in File.ReadAllLines(path))
        {
            number++;
            if (line.Trim().Length == 0 || line[0] == '#') continue;
            if (line.StartsWith("puzzle "))
            {
                if (puzzle is not null) yield return puzzle;
                puzzle = new Puzzle(int.Parse(line[7..]), file, new());
                continue;
            }
            Match field = Field().Match(line);
            if (puzzle is null || !field.Success) throw new FormatException($"{file}:{number}: '{line}' is neither 'puzzle NUMBER' nor 'name: text'");
            puzzle.texts[field.Groups[1].Value] = field.Groups[2].Value.Trim();
        }
        if (puzzle is not null) yield return puzzle;
    }

    static string Text(Puzzle puzzle, string field)
    {
        if (!puzzle.texts.TryGetValue(field, out string text)) throw new FormatException($"{puzzle.file}: puzzle {puzzle.number} has no '{field}'");
        // The collection takes a hint with these letters for something else than a text.
        if (field == "hint" && text != "other" && (text.Contains("other") || text.Contains("help")))
            throw new FormatException($"{puzzle.file}: the hint of puzzle {puzzle.number} contains 'other' or 'help', also within a word, and would not show");
        return text;
    }

    static string Cell(string text) => text.Contains(',') || text[0] == '"' ? '"' + text.Replace("\"", "\"\"") + '"' : text;
}
