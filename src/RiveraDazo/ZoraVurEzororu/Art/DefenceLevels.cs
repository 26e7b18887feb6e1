/*
 * Turns each level map into a table of waves, and gathers the first lines of the maps into one
 * table of levels. Make walks the maps once, then writes the levels and a template that points the
 * game at the tables. Wave translates one line and Squad checks each squad in it, so a misspelt
 * one stops the making instead of reaching the game.
 */
using System.Text;
using ZoraVurEzororu;

namespace Art;

/// <summary>
/// The tables of the game. A level of "levels.map" begins with money, strength of the wall and how often powers of each quality
/// come: "2000 1000 6_3_1". Its waves follow, like "Infantry_2 Infantry_1 boss Boss1_1 opens up pays -500".
/// </summary>
sealed class DefenceLevels : Generator
{
    const string Folder = DefenceBoard.Folder;

    public override IEnumerable<GeneratedFile> Make()
    {
        var levels = new StringBuilder("levels\n\n,LevelID,InitialMoneyNumber,WallHp,PrizeQuality\n");
        var waves = new List<string>();
        foreach ((int i, string[] rows) in LevelMaps(Folder).Index())
        {
            // The first line must have its three values in the order of the header, parted by
            // single spaces, as this split keeps empty words. "2000 1000 6_3_1" in the first map
            // gives ",1,2000,1000,6_3_1".
            levels.Append($",{i + 1},{string.Join(',', rows[0].Split(' '))}\n");
            yield return DefenceBoard.File($"tables/waves{i + 1}.csv", "waves\n\n,Wave,Profession_Number,BossProfession_Number,UnlockArea,GetMoneyNumber\n" + string.Concat(rows.Skip(1).Select((row, wave) => Wave(wave + 1, row))));
            waves.Add($"{Folder}tables/waves{i + 1}.csv");
        }
        yield return DefenceBoard.File("tables/levels.csv", levels.ToString());
        yield return DefenceBoard.File("tables/tables.prefab", $$"""
            name: tables
            components:
              - type: ZoraVurEzororu.CSVManager
                characterAttributesCSV: {{Folder}}units.csv
                levelEnemyConfig: [{{string.Join(", ", waves)}}]
                SkillEnemyConfig: {{Folder}}tables/skills.csv
                barracksConfig: {{Folder}}barracks.csv
                levelConfigCSV: {{Folder}}tables/levels.csv
                langCSV: {{Folder}}lang.csv

            """);
    }

    /// <summary>
    /// The example above as wave 3 gives ",3,Infantry_2;Infantry_1,Boss1_1,1,-500". Without "opens"
    /// or "pays" their columns hold 0.
    /// </summary>
    static string Wave(int number, string row)
    {
        List<string> squads = [], bosses = [];
        int opens = 0, pays = 0;
        string[] words = row.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < words.Length; i++)
            switch (words[i])
            {
                // A keyword takes the next word with it, so one must follow. Bosses add up when
                // repeated; of "opens" and "pays" the last counts.
                case "boss": bosses.Add(Squad(words[++i])); break;
                case "opens": opens = words[++i] switch { "up" => 1, "down" => 2, _ => throw new FormatException("'" + words[i] + "' cannot open; write up or down") }; break;
                case "pays": pays = int.Parse(words[++i]); break;
                default: squads.Add(Squad(words[i])); break;
            }
        return $",{number},{string.Join(';', squads)},{string.Join(';', bosses)},{opens},{pays}\n";
    }

    /// <summary>
    /// Passes the word on unchanged if it has two parts, a known profession and a count from 1 to
    /// 5. "Infantry_6" throws.
    /// </summary>
    static string Squad(string word) => word.Split('_') is [var name, var count] && Enum.TryParse<Profession>(name, out _) && int.TryParse(count, out int number) && number is > 0 and <= DefenceBoard.Levels
        ? word
        : throw new FormatException("'" + word + "' is no squad; write it like Infantry_3");
}
