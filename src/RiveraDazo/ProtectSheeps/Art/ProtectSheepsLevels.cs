/*
 * Turns each level map into a template and a row of one common table. Make checks the size of a
 * map, hands its rows to Level and yields the table last, when it has collected a row from every
 * map. Level sorts what stands on the meadow into groups of text lines and sets these as children
 * under AI, Target, Sheep and Things. Maps are read from the top row down, while heights count up
 * from the bottom row.
 */
using System.Text;

namespace Art;

/// <summary>
/// The table of levels and a template for each, from "levels.map": the number of stakes, then the meadow. W is a wolf, S a sheep, o a
/// stone, w a piece of fence, ~ water.
/// </summary>
sealed class ProtectSheepsLevels : Generator
{
    public const int Columns = 9, Rows = 14;

    const string Folder = "riveradazo/protectsheeps/";

    /// <summary>Metres of a cell, and where the lowest row has its middle.</summary>
    const float Cell = 0.36f, Lowest = -2.813f;

    /// <summary>After so many levels the meadow has another look.</summary>
    const int PerHour = 7;

    public override IEnumerable<GeneratedFile> Make()
    {
        var table = new StringBuilder("about,,id,preferb_name,obstacle\nfor people,,number,template,stakes\n,,int,string,int\n,,,,\n");
        foreach ((int i, string[] level) in LevelMaps(Folder).Index())
        {
            // Without the lines that start with # there must remain the stakes and 14 rows. The
            // title is taken from level[0], the first line before this filter.
            string[] lines = [.. level.Where(line => !line.StartsWith('#'))];
            if (lines.Length != Rows + 1 || lines.Skip(1).Any(line => line.Length != Columns)) throw new FormatException("Level " + (i + 1) + " is not " + Columns + " by " + Rows);
            table.Append($"\"{level[0].Trim('#', ' ')}\",,{i + 1},Level{i + 1},{lines[0]}\n");
            // Names count from 1, but i from 0: levels 1 to 7 get meadow0 and 8 to 14 meadow1.
            // ProtectSheepsSprites draws three meadows, enough for 21 levels.
            yield return Text("prefab/levelcomponents/level" + (i + 1) + ".prefab", Level(lines[1..], i / PerHour));
        }
        yield return Text("levels.csv", table.ToString());
    }

    static GeneratedFile Text(string name, string text) => new(Folder + name, text);

    static string Level(string[] rows, int hour)
    {
        var groups = new Dictionary<char, StringBuilder>();
        // Column 4 lies at (4 - 4.5) * 0.36 = -0.18, which the root's shift of half a cell brings
        // to 0. The third number is a tenth of the height and gives each row its own depth.
        string At(int row, int column) => FormattableString.Invariant($"at: [{(column - Columns / 2f) * Cell}, {(Rows - 1 - row) * Cell}, {(Rows - 1 - row) * Cell * 0.1f}]");
        void Add(char group, string line)
        {
            if (!groups.TryGetValue(group, out StringBuilder lines)) groups[group] = lines = new StringBuilder();
            lines.Append("      - {" + line + "}\n");
        }
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
            {
                char sign = rows[row][column];
                string template = sign switch { 'W' => "wolf", 'S' => "sheep", 'o' => "stone", 'w' => "post", '~' => "water", '.' => null, _ => throw new FormatException("No level has a '" + sign + "'") };
                if (template is null) continue;
                // Neighbours look at each other, and nobody breathes in step.
                string figure = sign is 'W' or 'S' ? FormattableString.Invariant($", set: {{$figure: {{scale: [{(column + row) % 2 * 2 - 1}, 1, 1]}}, $figure.ClipPlayer: {{speed: {0.8f + (column * 3 + row * 5) % 7 * 0.06f}}}}}") : "";
                Add(sign is 'W' or 'S' ? sign : 'o', $"from: {Folder}{template}.prefab, {At(row, column)}{figure}");
                // Each sheep also leaves a bare node at its place, so Target and Sheep have
                // equally many children in the same order.
                if (sign == 'S') Add('T', "name: sheep, " + At(row, column));
            }
        // Where four cells of water meet, their round corners leave a hole.
        for (int row = 1; row < Rows; row++)
            for (int column = 1; column < Columns; column++)
                if (rows[row][column] == '~' && rows[row - 1][column] == '~' && rows[row][column - 1] == '~' && rows[row - 1][column - 1] == '~')
                    Add('o', FormattableString.Invariant($"from: {Folder}wave.prefab, at: [{(column - Columns / 2f - 0.5f) * Cell}, {(Rows - 0.5f - row) * Cell}, 0]"));
        // Meadow is told only where water is; all other signs become a dot.
        string ground = string.Join(", ", rows.Select(row => "\"" + string.Concat(row.Select(sign => sign == '~' ? '~' : '.')) + "\""));
        // Each group ends with a line break, which is why the next name follows it directly. W, T
        // and S are read by index, so a map without a wolf or a sheep throws; only Things may be
        // missing.
        return FormattableString.Invariant($$"""
            name: Level
            at: [{{Cell / 2}}, {{Lowest}}, 0]
            components: [{type: ProtectSheeps.Meadow, rows: [{{ground}}]}]
            children:
              - {name: picture, at: [{{-Cell / 2}}, {{-Lowest}}, 5], components: [{type: SpriteRenderer, sprite: {{Folder}}meadow{{hour}}.png$meadow{{hour}}, drawing: Sliced, size: [3.84, 6.8267], sortingOrder: -100}]}
              - name: AI
                children:
            {{groups['W']}}  - name: Target
                children:
            {{groups['T']}}  - name: Sheep
                children:
            {{groups['S']}}
            """) + (groups.TryGetValue('o', out StringBuilder things) ? "  - name: Things\n    children:\n" + things : "");
    }
}
