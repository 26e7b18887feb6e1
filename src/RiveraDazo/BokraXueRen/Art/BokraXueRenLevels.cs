using System.Text;

namespace Art;

/// <summary>
/// Writes the grids of "levels.map" and the table of their numbers. There, lines come in pairs: who stands on a floor, and the
/// floor below them. The lowest floor, the ground, is the same everywhere and has no line.
/// </summary>
sealed class BokraXueRenLevels : Generator
{
    const string Folder = "riveradazo/bokraxueren/levels/";

    /// <summary>Of a grid; the ground's row, and how many rows lie between two floors.</summary>
    const int Rows = 20, Ground = 17, Storey = 3;

    /// <summary>Life, damage and speed of the five kinds. Those in armour hit harder once the player knows them.</summary>
    static string Kinds(int level) => "3,1,1.1,2,1,2.1,30," + (level < 6 ? 1 : 2) + ",0.8,3,1,1.6,60,2,0.9";

    public override IEnumerable<GeneratedFile> Make()
    {
        var table = new StringBuilder("level,life,damage,life1,damage1,speed1,life2,damage2,speed2,life3,damage3,speed3,life4,damage4,speed4,life5,damage5,speed5\n");
        foreach ((int i, string[] lines) in LevelMaps("riveradazo/bokraxueren/").Index())
        {
            table.Append(FormattableString.Invariant($"{i + 1},{Life(i + 1)},1,{Kinds(i + 1)}\n"));
            yield return Text("level" + (i + 1), Grid(lines));
        }
        yield return Text("cfg_blood", table.ToString());
    }

    /// <summary>Of the snowman: more where more wait for him.</summary>
    static int Life(int level) => level < 5 ? 4 : level < 11 ? 5 : 6;

    static GeneratedFile Text(string name, string text) => new(Folder + name + ".txt", text);

    static string Grid(string[] lines)
    {
        int wide = lines[0].Length;
        var cells = new string[Rows, wide];
        for (int column = 0; column < wide; column++) cells[Ground, column] = "w1";
        for (int line = lines.Length - 1, floor = Ground; line >= 0; line -= 2, floor -= Storey)
        {
            if (lines[line].Length != wide) throw new FormatException("'" + lines[line] + "' is not as long as the level's first line");
            for (int column = 0; column < wide; column++)
            {
                char one = lines[line][column];
                // Nobody here falls: he would hang in the air.
                if (one != '.' && line + 1 < lines.Length && lines[line + 1][column] == '.') throw new FormatException("'" + lines[line] + "' has somebody without a floor");
                if (char.IsDigit(one) && (column == 0 || column == wide - 1)) throw new FormatException("'" + lines[line] + "' has somebody in the cliff at its end");
                cells[floor - 1, column] = one switch
                {
                    '.' => "",
                    'H' => "he",
                    'x' => "w3",
                    >= '1' and <= '5' => "a" + one,
                    _ => throw new FormatException("'" + one + "' is nobody"),
                };
                if (line > 0 && lines[line - 1][column] != '.') cells[floor - Storey, column] = lines[line - 1][column] == '=' ? "w2" : throw new FormatException("'" + lines[line - 1] + "' is no floor");
            }
        }
        var text = new StringBuilder();
        for (int row = 0; row < Rows; row++) text.AppendJoin(',', Enumerable.Range(0, wide).Select(column => cells[row, column])).Append('\n');
        return text.ToString();
    }
}
