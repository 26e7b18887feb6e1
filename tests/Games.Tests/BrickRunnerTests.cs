using System.IO;
using BrickRunnerEnter;
using Packer;

namespace Games.Tests;

public class BrickRunnerTests : ClientTest
{
    const string Name = "brickrunner";
    static readonly Vector2 middle = new(540, 960), start = new(540, 420);
    static readonly Vector2[] ways = [Vector2.left, Vector2.right, Vector2.up, Vector2.down];

    /// <summary>The drawn course of each level.</summary>
    static string[][] Maps() => [.. File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/brickrunner/levels.map")).ReplaceLineEndings("\n")
        .Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select(l => l.Split('\n', StringSplitOptions.RemoveEmptyEntries)[1..])];

    /// <summary>As quick as a thumb, and never quite straight.</summary>
    void Swipe(int way) => Drag(middle, middle + ways[way] * 260 + new Vector2(17, -23), frames: 7, after: 2);

    /// <summary>Presses start, and swipes whenever he stands.</summary>
    bool? Play(int level, IEnumerable<int> swipes, string record = null, int seconds = 40)
    {
        using IEnumerator<int> next = swipes.GetEnumerator();
        return Play(Name, level, () =>
        {
            PlayerControl he = PlayerControl.instance;
            if (MainLayer.instance != null && MainLayer.instance.gameObject.activeInHierarchy && RunDlg.instance == null) Tap(start, after: 10);
            else if (he != null && he.gameStart && !he.moveBoolIng && !he.gameReadyOver && !he.gameOver && next.MoveNext()) Swipe(next.Current);
            else host.Step(5);
        }, record, seconds: seconds);
    }

    [Theory]
    [MemberData(nameof(Levels), 8)]
    public void The_way_that_was_proved_wins(int level)
    {
        List<int> way = new Way(Maps()[level - 1]).Solve(out _);
        Assert.True(Play(level, way, level == 3 ? Name + "-win" : null), "level " + level + ": " + string.Join(' ', way));
    }

    [Fact]
    public void Who_stops_before_a_danger_block_loses() => Assert.False(Play(3, [2, 1, 2, 1], Name + "-loss"));

    [Theory]
    [InlineData(1), InlineData(5), InlineData(7)]
    public void Neither_idle_hands_nor_one_repeated_swipe_win(int level)
    {
        Assert.NotEqual(true, Play(level, [], seconds: 10));
        for (int way = 0; way < 4; way++) Assert.NotEqual(true, Play(level, Enumerable.Repeat(way, 20), seconds: 12));
    }
}
