using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Art;

/// <summary>
/// Writes the template of all levels from "levels.map". There, "coins 40" says what the player begins with, "wait 3" begins a wave
/// after so many seconds, and "4 x 3 grunt every 2.5 after 1" sends four groups of three.
/// </summary>
sealed partial class PimzoDTZLevels : Generator
{
    const string Folder = "riveradazo/pimzodtz/";

    public override IEnumerable<GeneratedFile> Make()
    {
        var text = new StringBuilder("name: Levels\ncomponents: [{type: vuskPimzoDTZEnter.GameLevelSetup}]\nchildren:\n");
        foreach (string[] lines in LevelMaps(Folder)) text.Append(Level(lines));
        yield return new(Folder + "levels.prefab", text.ToString());
    }

    static string Level(string[] lines)
    {
        string coins = "0";
        var waves = new List<(string wait, List<string> spawns)>();
        foreach (string line in lines.Where(l => l[0] != '#'))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words is ["coins", _]) coins = Number(words[1], line);
            else if (words is ["wait", _]) waves.Add((Number(words[1], line), []));
            else if (waves.Count > 0 && Group().Match(line) is { Success: true } g) waves[^1].spawns.Add(Spawn(g));
            else throw new FormatException("'" + line + "' is none of 'coins 40', 'wait 3' and, after that, '4 x 3 grunt every 2.5 after 1'");
        }
        string all = string.Join(", ", waves.Select(w => "{wait: " + w.wait + ", enemySpawns: [" + string.Join(", ", w.spawns) + "]}"));
        return "  - {name: Level, components: [{type: vuskPimzoDTZEnter.LevelWave, defaultCoin: " + coins + ", Waves: [" + all + "]}]}\n";
    }

    static string Number(string word, string line) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out _) ? word : throw new FormatException("'" + line + "' needs a number");

    static string Spawn(Match g)
    {
        string enemies = string.Join(", ", g.Groups["who"].Value.Split('|').Select(name => Folder + "enemies/" + name + ".prefab"));
        return $"{{delayOnBegin: {(g.Groups["after"].Success ? g.Groups["after"].Value : "0")}, enemy: [{enemies}], numberWaves: {g.Groups["groups"].Value}, spawmAmountEnemyTogether: {g.Groups["size"].Value}, waveRate: {g.Groups["every"].Value}}}";
    }

    [GeneratedRegex(@"^\s*(?<groups>\d+) x (?<size>[1-6]) (?<who>[a-z|]+) every (?<every>[\d.]+)( after (?<after>[\d.]+))?\s*$")]
    private static partial Regex Group();
}
