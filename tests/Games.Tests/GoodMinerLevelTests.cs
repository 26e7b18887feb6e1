/*
 * Checks the drawing of levels by LevelCreater and then plays the finished level files with
 * simulated players. The constructor loads the ore rules from the project's content and a
 * generated summary into the shared DataManager, which the drawing needs, and seeds Chance so that
 * the draws repeat. Each test gets a temporary install folder, which Dispose deletes.
 */
using System.IO;
using Engine.Testing;
using GoodMiner;
using Packer;
using Art;
using Toolbox = Quenmoor.Utility;

namespace Games.Tests;

/// <summary>The rules that draw levels of the claw miner, and the levels drawn by them.</summary>
public sealed class GoodMinerLevelTests : EngineTest
{
    /// <summary>
    /// Players of each kind simulated for one level; the limits on wins below are shares of this
    /// number.
    /// </summary>
    const int Players = 200;

    static readonly string folder = Path.Combine(ProjectContent.InstallFolder, "generated/riveradazo/goodminer/config");

    public GoodMinerLevelTests() : base(new HostOptions { installFolder = Directory.CreateTempSubdirectory("ostrel-").FullName })
    {
        DataManager.Instance.OreConfig = Read<OreConfig>(Path.Combine(folder, "oreconfig.json"));
        DataManager.Instance.SummaryLevelConfig = Toolbox.Serialization.Deserialize_Json_ContentOnly<SummaryLevelConfig>(SummaryLevelConfig.GenerateSummaryConfig());
        Chance.Seed(1);
    }

    public override void Dispose()
    {
        LevelCreater.ClearPool();
        // The path is read while the host still stands, and the folder deleted only after the host
        // has ended.
        string install = Folders.install;
        base.Dispose();
        Directory.Delete(install, true);
    }

    static T Read<T>(string path) => Toolbox.Serialization.Deserialize_Json_ContentOnly<T>(File.ReadAllText(path));

    [Fact]
    public void Ores_lie_whole_in_their_cells_and_apart()
    {
        for (int i = 0; i < 100; i++)
        {
            LevelCreater.Draw(15);
            Assert.InRange(LevelCreater.oreList.Count, 8, 15);
            Assert.Equal(LevelCreater.oreList.Count, LevelCreater.gridList.Sum(cell => cell.Count));
            foreach ((int index, List<OreData> cell) in LevelCreater.gridList.Index())
            {
                foreach (OreData ore in cell)
                {
                    // How far an ore's middle may lie from that of its cell. Cells are 360 wide,
                    // three to a row, so a radius of 0.5 leaves 180 - 50 = 130, with 0.01 for
                    // rounding.
                    float room = 180.01f - ore.Radius * 100;
                    Assert.InRange(ore.X - (index % 3 - 1) * 360, -room, room);
                    Assert.InRange(ore.Y - (1 - index / 3) * 360, -room, room);
                }
                // Two ores in a cell need a gap of more than 80 between their edges: radii of 0.3
                // and 0.5 put the middles over 160 apart. Otherwise a cell holds one ore, or none
                // if only eight were drawn.
                if (cell is [var one, var other]) Assert.True(Vector2.Distance(new(one.X, one.Y), new(other.X, other.Y)) > (one.Radius + other.Radius + 0.8f) * 100);
                else Assert.True(cell.Count == 1 || cell.Count == 0 && LevelCreater.oreList.Count == 8, "cell " + (index + 1) + " has " + cell.Count);
            }
        }
    }

    [Fact]
    public void Limits_hold_back_all_but_the_first()
    {
        // A limit of 1 lets one through, 2 also one and 3 two, while 0 sets no limit and a weight
        // of 0 is not drawn. So 1 + 1 + 2 leaves 36 of 40 to the fourth; below, limits 2 and 3
        // allow only 1 + 2 = 3.
        int[] counts = LevelCreater.RandomOreListByWeight(40, ([1, 1, 1, 1, 0], [1, 2, 3, 0, 0]));
        Assert.Equal([1, 1, 2, 36, 0], counts[..5]);
        Assert.Contains("only 3 of 4", Assert.Throws<InvalidOperationException>(() => LevelCreater.RandomOreListByWeight(4, ([1, 1], [2, 3]))).Message);

        // Barrels come from level 10 on, and never two.
        int Barrels(int level) => Enumerable.Range(0, 60).Max(_ => LevelCreater.RandomOreListByWeight(12, LevelCreater.SelectOreWeightAndLimitByLevel(level))[10]);
        Assert.Equal([0, 1, 1, 1], new[] { 9, 10, 20, 21 }.Select(Barrels));
    }

    [Fact]
    public void A_drawn_level_replaces_its_file()
    {
        // The second round finds the file of the first in its place and must overwrite it.
        for (int i = 0; i < 2; i++)
        {
            LevelCreater.CreateConfigByLevel(7);
            var written = Read<LevelConfig>(Folders.data + "/RiveraDazo/GoodMiner/Config/LevelConfig/7.json");
            Assert.Equal(LevelCreater.oreList.Select(ore => (ore.OreName, ore.Type, ore.X, ore.Y)), written.OreDataBases.Select(ore => (ore.OreName, ore.Type, ore.X, ore.Y)));
        }
    }

    [Fact]
    public void A_thinking_hand_wins_every_level_and_a_careless_one_loses_more_and_more()
    {
        const int SquirrelWorth = 600;
        int before = 0;
        // Level 1 is guided, and has no file.
        for (int level = 2; level <= 60; level++)
        {
            var ores = Read<LevelConfig>(Path.Combine(folder, "levelconfig", level + ".json")).OreDataBases;
            var field = new ClawField(ores.Select(ore => new OreData(ore) { X = ore.X, Y = ore.Y }));
            int thinking = field.ThinkingWins(new Random(1), Players), careless = field.CarelessWins(new Random(2), level, Players);
            // Of 200 players, at least 196 thinking ones must win, and at most 150 careless ones
            // before level 10 or 110 from there on.
            Assert.True(thinking >= Players * 0.98 && careless <= Players * (level < 10 ? 0.75 : 0.55), $"level {level}: of {Players}, {thinking} thinking and {careless} careless players win");
            // A target may drop, but by less than a quarter of the one before.
            Assert.True(field.target > before * 0.75, $"level {level} wants {field.target}, the one before it {before}");
            // From here on squirrels carry diamonds.
            if (level >= 26) Assert.True(field.target > SquirrelWorth * 1.6, $"level {level} wants {field.target}: a squirrel wins it");
            before = field.target;
        }
    }
}
