using System.IO;
using DrawBreak;
using Packer;
using Packer.Kit;
using vusk;

namespace Games.Tests;

public class DrawBreakTests : ScribbleRacer
{
    static readonly DrawBreakLevel[] levels = DrawBreakLevels.Read(File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/drawbreak/levels.map")));

    /// <summary>The rival shows a cart that gets through.</summary>
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    [InlineData(9), InlineData(10), InlineData(11), InlineData(12), InlineData(13), InlineData(14), InlineData(15)]
    public void A_hand_that_misses_a_little_wins_with_the_rivals_cart(int level)
    {
        Open(level);
        var random = new Random(level);
        foreach (double[] stroke in levels[level - 1].Strokes) Draw([.. stroke.Select(at => at + random.NextDouble() * 0.12 - 0.06)]);
        Assert.InRange(race.CarCount, 0, race.MaxCount);
        StartRace();
        Drive();
        Assert.True(isWon, "The cart got to " + race.charactor.chairPlayer.position.z + ", the rival to " + race.enemy.chairPlayer.position.z);
    }
}
