using GoodMiner;

namespace Art;

using Utility = Quenmoor.Utility;

/// <summary>
/// The ores of the claw miner, the tables from which its levels are drawn, and the levels. For each, "levels.map" names a thought, the least target, how
/// many of a hundred careless players may win, and a number from which draws are counted: the level is the first that is so and that a thinking hand
/// always wins. The numbers there are lucky ones, whose first draw is a close level.
/// </summary>
sealed class GoodMinerLevels : Generator
{
    const string Folder = "riveradazo/goodminer/config/";
    const int Draws = 10_000, Players = 100;

    /// <summary>By how much a target may miss its mark, so that they grow from level to level.</summary>
    const float TargetRoom = 1.2f;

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
        // Gold is enough, piece by piece, but a barrel lies among it.
        ["nuggets"] = field => field.IsGoldEnough,
        // A barrel lies beside the gold, and whoever catches it has lost.
        ["barrel"] = field => field.BarrelLoses && field.WorthBelow(0) >= field.target,
        // The same, and the gold lies behind stones.
        ["guard"] = field => field.BarrelLoses && field.WorthBelow(0) < field.target,
        // A diamond behind the barrel goes up with it.
        ["fuse"] = field => field.BarrelGuardsDiamond,
        // One side is rich, the other is rubble.
        ["hoard"] = field => field.HasRichCorner,
        // The barrel is a friend.
        ["blast"] = field => field.BarrelHelps,
    };

    /// <summary>Here riches lie where they fell; elsewhere they hide.</summary>
    static readonly string[] inTheOpen = ["gold", "open", "barrel"];

    static readonly string[] withBarrel = ["barrel", "guard", "fuse", "blast", "nuggets"];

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
            yield return File("levelconfig/" + words[0], Level(int.Parse(words[0]), words[1], int.Parse(words[2]), int.Parse(words[3]), int.Parse(words[4])));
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
        OreCountConfigs = new() { OreCount = [7, 8, 9, 10, 11, 12, 13], OreCountWeight = [100, 100, 100, 80, 60, 40, 20] },
        OreWeightConfigs =
        [
            Kinds([50, 30, 30, 35, 50, 50, 40, 20, 20, 20, 0], [4, 4, 4, 3, -1, -1, 4, 2, 2, 2, 1]),
            Kinds([80, 30, 40, 45, 60, 60, 50, 20, 20, 20, 40], [5, 4, 4, 4, -1, -1, 4, 2, 2, 2, 1]),
            Kinds([400, 50, 100, 120, 70, 70, 70, 15, 15, 15, 80], [7, 4, 5, 4, -1, -1, 4, 2, 2, 2, 1]),
        ],
    };

    /// <param name="limits">One more than may come, since the rules count so; below 1 any number.</param>
    static OreWeight[] Kinds(int[] weights, int[] limits) => [.. weights.Zip(limits, Ores().OreDatas).Select(kind => new OreWeight { OreName = kind.Third.OreName, Weight = kind.First, MaxLimit = kind.Second })];

    static GeneratedFile File(string name, object content) => new(Folder + name + ".json", Utility.Serialization.Serialize_Json_ContentOnly(content));

    static LevelConfig Level(int level, string thought, int target, int careless, int number)
    {
        for (int i = 0; i < Draws; i++)
            if (Draw(level, thought, target, number + i) is { } field && IsFair(field, level, careless)) return LevelCreater.Records();
        throw new InvalidOperationException($"{Folder}levels.map: {Draws} draws gave no level {level} like that; let more careless players win");
    }

    /// <returns>Null when the level is not as it was wanted.</returns>
    static ClawField Draw(int level, string thought, int target, int number)
    {
        Chance.Seed(number);
        LevelCreater.CreateOreObject(LevelCreater.RandomOreListByWeight(LevelCreater.SelectOreNum(), LevelCreater.SelectOreWeightAndLimitByLevel(level)));
        // Placing takes longest, so what can't fit is not placed.
        if (!IsWorth()) return null;
        LevelCreater.TryPlaceOrePos();
        if (!IsWorth()) return null;
        if (!inTheOpen.Contains(thought)) Bury(LevelCreater.oreList);
        var field = new ClawField(LevelCreater.oreList);
        return thoughts[thought](field) ? field : null;

        bool IsWorth() => LevelCreater.oreList.Sum(ore => ore.Value) / 2 is int worth && worth >= target && worth <= target * TargetRoom
            && LevelCreater.oreList.Exists(ore => ore.Type == ClawField.Barrel) == withBarrel.Contains(thought);
    }

    static bool IsFair(ClawField field, int level, int careless)
    {
        var random = new Random(level);
        return field.CarelessWins(random, level, Players) <= careless && field.ThinkingWins(random, Players) == Players;
    }

    /// <summary>Among ores of one size, the richest go where most lies before them.</summary>
    static void Bury(List<OreData> ores)
    {
        var field = new ClawField(ores);
        foreach (IGrouping<float, OreData> alike in ores.GroupBy(ore => ore.Radius))
        {
            (float, float)[] places = [.. alike.OrderByDescending(field.Cover).Select(ore => (ore.X, ore.Y))];
            foreach ((int i, OreData ore) in alike.OrderByDescending(ore => ore.Value).Index()) (ore.X, ore.Y) = places[i];
        }
    }
}
