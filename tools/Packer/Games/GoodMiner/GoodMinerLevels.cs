using System.Text;
using GoodMiner;

namespace Packer.Kit;

using Utility = Quenmoor.Utility;

/// <summary>
/// The ores of the claw miner, the tables from which its levels are drawn, and the levels. For each, "levels.map" names a thought and how many of
/// a hundred careless players may win; the level is the first that is drawn so and that a thinking hand always wins.
/// </summary>
sealed class GoodMinerLevels : Generator
{
    const string Folder = "riveradazo/goodminer/config/";
    const int Draws = 3000, Players = 100;

    /// <summary>Who digs wants to find a treasure, not stones alone.</summary>
    const int LeastTarget = 250;

    static readonly Dictionary<string, Func<ClawField, bool>> thoughts = new()
    {
        // Gold lies in the open, and is enough.
        ["gold"] = field => field.IsGolden,
        // Enough lies in the open, gold or diamonds.
        ["open"] = field => field.WorthBelow(0) >= field.target,
        // Something must be lifted first.
        ["stone"] = field => field.WorthBelow(0) < field.target && field.WorthBelow(1) >= field.target,
        // Two must.
        ["deep"] = field => field.WorthBelow(1) < field.target,
        // What counts lies far out, where the claw points for a moment only.
        ["corner"] = field => field.NeedsCorners,
        // It takes three treasures or more.
        ["several"] = field => field.NeedsSeveral,
        // A barrel lies beside the gold, and whoever catches it has lost.
        ["barrel"] = field => field.BarrelLoses && field.WorthBelow(0) >= field.target,
        // The same, and the gold lies behind stones.
        ["guard"] = field => field.BarrelLoses && field.WorthBelow(0) < field.target,
        // The barrel is a friend.
        ["blast"] = field => field.BarrelHelps,
    };

    public override IEnumerable<GeneratedFile> Make()
    {
        DataManager data = DataManager.Instance;
        data.OreConfig = Ores();
        data.SummaryLevelConfig = Tables();
        yield return File("oreconfig", data.OreConfig);
        yield return File("summaryconfig", data.SummaryLevelConfig);
        Chance.State before = Chance.state;
        foreach (string row in LevelMap(Folder).Split('\n', StringSplitOptions.RemoveEmptyEntries).Where(row => !row.StartsWith('#')))
        {
            string[] words = row.Split(' ');
            yield return File("levelconfig/" + words[0], Level(int.Parse(words[0]), thoughts[words[1]], int.Parse(words[2])));
        }
        Chance.state = before;
    }

    /// <summary>Nothing would feel heavy if all weighed 1: a diamond flies up, a big stone creaks.</summary>
    static OreConfig Ores()
    {
        float[] masses = [0.5f, 0.7f, 1.1f, 2, 0.9f, 1.5f, 2.5f, 0.5f, 0.6f, 0.8f, 1, 0.7f, 0.9f];
        var ores = Utility.Serialization.Deserialize_Json_ContentOnly<OreConfig>(OreConfig.GenerateOreConfig());
        foreach ((int i, float mass) in masses.Index()) ores.OreDatas[i].Mass = mass;
        return ores;
    }

    /// <summary>Half of all worth wins, and there are more throws than ores: so few ores are worth much, and many lie before them.</summary>
    static SummaryLevelConfig Tables() => new()
    {
        OreCountConfigs = new() { OreCount = [7, 8, 9, 10, 11, 12, 13], OreCountWeight = [60, 80, 100, 100, 80, 60, 40] },
        OreWeightConfigs =
        [
            Kinds([40, 20, 15, 25, 60, 60, 60, 20, 20, 20, 0], [3, 3, 2, 2, -1, -1, 4, 2, 2, 2, 1]),
            Kinds([40, 10, 10, 25, 40, 60, 80, 20, 20, 20, 25], [3, 2, 2, 3, -1, -1, 5, 2, 2, 2, 1]),
            Kinds([140, 10, 10, 50, 40, 60, 80, 20, 20, 20, 25], [6, 2, 2, 3, -1, -1, 5, 2, 2, 2, 1]),
        ],
    };

    /// <param name="limits">One more than may come, since the rules count so; below 1 any number.</param>
    static OreWeight[] Kinds(int[] weights, int[] limits) => [.. weights.Zip(limits, Ores().OreDatas).Select(kind => new OreWeight { OreName = kind.Third.OreName, Weight = kind.First, MaxLimit = kind.Second })];

    static GeneratedFile File(string name, object content) => new(Folder + name + ".json", Encoding.UTF8.GetBytes(Utility.Serialization.Serialize_Json_ContentOnly(content)));

    static LevelConfig Level(int level, Func<ClawField, bool> thought, int careless)
    {
        Chance.Seed(level);
        for (int i = 0; i < Draws; i++)
        {
            LevelCreater.Draw(level);
            var field = new ClawField(LevelCreater.oreList);
            if (field.target < LeastTarget || !thought(field)) continue;
            var random = new Random(level);
            if (field.CarelessWins(random, level, Players) <= careless && field.ThinkingWins(random, Players) == Players) return LevelCreater.Records();
        }
        throw new InvalidOperationException($"{Folder}levels{MapFile}: {Draws} draws gave no level {level} like that; let more careless players win");
    }
}
