using System.IO;
using BrickRunnerEnter;
using Packer;

namespace Games.Tests;

public class BrickRunnerTests : ClientTest
{
    const string Name = "brickrunner";
    static readonly Vector2 middle = new(540, 960), start = new(498, 126), pause = new(1080 - 181, 1920 - 57);
    static readonly Vector2[] ways = [Vector2.left, Vector2.right, Vector2.up, Vector2.down];

    /// <summary>The drawn course of each level.</summary>
    static string[][] Maps() => [.. File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/brickrunner/levels.map")).ReplaceLineEndings("\n")
        .Split("\n\n", StringSplitOptions.RemoveEmptyEntries).Select(l => l.Split('\n', StringSplitOptions.RemoveEmptyEntries)[1..])];

    /// <summary>As quick as a thumb, and never quite straight.</summary>
    void Swipe(int way) => Drag(middle, middle + ways[way] * 260 + new Vector2(17, -23), frames: 7, after: 2);

    /// <summary>Presses start, and swipes whenever he stands.</summary>
    bool? Play(int level, IEnumerable<int> swipes, string record = null, int seconds = 60)
    {
        using IEnumerator<int> next = swipes.GetEnumerator();
        return Play(Name, level, () =>
        {
            PlayerControl he = PlayerControl.instance;
            if (MainLayer.isHome) Tap(start, after: 20);
            else if (he != null && he.gameStart && !he.moveBoolIng && !he.gameReadyOver && !he.gameOver && next.MoveNext()) Swipe(next.Current);
            else host.Step(5);
        }, record, seconds: seconds);
    }

    [Theory]
    [MemberData(nameof(Levels), 20)]
    public void The_way_that_was_proved_wins(int level)
    {
        List<int> way = new Way(Maps()[level - 1]).Solve(out _);
        Assert.True(Play(level, way, level == 3 ? Name + "-win" : null), "level " + level + ": " + string.Join(' ', way));
    }

    [Fact]
    public void Who_stops_before_a_danger_block_loses() => Assert.False(Play(3, [2, 1, 2, 1], Name + "-loss"));

    [Theory]
    [InlineData(1), InlineData(10), InlineData(18)]
    public void Neither_idle_hands_nor_one_repeated_swipe_win(int level)
    {
        Assert.NotEqual(true, Play(level, [], seconds: 10));
        for (int way = 0; way < 4; way++) Assert.NotEqual(true, Play(level, Enumerable.Repeat(way, 20), seconds: 12));
    }

    /// <summary>The pause leads home; what lay on the old course is gone, and the next run begins with nothing.</summary>
    [Fact]
    public void After_the_way_home_the_course_is_new()
    {
        Open(Name, 10);
        host.Step(40);
        int boards = FindObjects<DimianItem>().Length, lanes = FindObjects<LineStraight>().Length;
        Vector3 first = PlayerControl.instance.moveObj.position;
        Tap(new Vector2(1080 - 70, 1920 - 57), after: 2);
        Assert.Equal((false, true), (AppData.instance.isEffectOn, MainLayer.instance.soundType[1].activeSelf));
        Tap(start, after: 20);
        Swipe(1);
        host.Step(40);
        PlayerControl he = PlayerControl.instance;
        Assert.Equal(3, he.showCount);

        Tap(pause, after: 30);
        Swipe(2);
        host.Step(20);
        Assert.False(he.moveBoolIng, "he runs during the pause");
        Tap(middle - new Vector2(150, 0), after: 40);
        Assert.True(MainLayer.instance.gameObject.activeInHierarchy);
        Assert.Equal((0, boards, lanes, first), (he.showCount, FindObjects<DimianItem>().Length, FindObjects<LineStraight>().Length, he.moveObj.position));
        Swipe(1);
        host.Step(20);
        Assert.False(he.moveBoolIng, "he runs behind the home screen");

        Tap(start, after: 20);
        Swipe(1);
        host.Step(40);
        Assert.Equal(3, he.showCount);
    }

    /// <summary>The way home is open at the worst moment, too: while a pad carries him, and for a finger that touches twice.</summary>
    [Fact]
    public void Nobody_is_carried_off_after_the_way_home()
    {
        Open(Name, 5);
        host.Step(40);
        int boards = FindObjects<DimianItem>().Length;
        Vector3 first = PlayerControl.instance.moveObj.position;
        Tap(start, after: 20);
        foreach (int way in new[] { 2, 1 })
        {
            Swipe(way);
            host.Step(30);
        }
        Swipe(2);
        Until("the pad", () => PlayerControl.instance.dieBool, frames: 60);
        Tap(pause, after: 2);
        Tap(middle - new Vector2(150, 0), after: 2);
        Tap(middle - new Vector2(150, 0), after: 80);
        Assert.Equal((true, first, boards), (MainLayer.isHome, PlayerControl.instance.moveObj.position, FindObjects<DimianItem>().Length));
    }

    /// <summary>Before he has laid a board, an open gap sends him back to where the course began; later to his last board. There the hand shows the way to more.</summary>
    [Fact]
    public void Without_boards_a_gap_sends_him_back()
    {
        Open(Name, 10);
        host.Step(40);
        Tap(start, after: 20);
        PlayerControl he = PlayerControl.instance;
        Assert.Equal(he.moveObj.position, he.startPoint);
        Swipe(2);
        host.Step(60);
        Swipe(2);
        host.Step(90);
        Assert.Equal((0, false, false), (he.showCount, he.moveBoolIng, he.gameOver));
        Assert.True(Vector3.Distance(he.startPoint, he.moveObj.position) < 0.2f, "he stands at " + he.moveObj.position);
        Assert.True(he.startPoint.z > 7, "he has laid his boards up to " + he.startPoint);
        Assert.Equal((true, 3), (UIManager.instance.moveTips.activeSelf, he.FreeWay()));
        // The bridge of seven has taken three; he is told what it still needs, until he sets off again.
        Assert.Equal(4, he.missing);
        Assert.StartsWith("4 ", FindObjects<MissingBoards>()[0].text.text);
        Swipe(3);
        host.Step(2);
        Assert.Equal(0, he.missing);
    }

    /// <summary>It lies in the floor until then, and again when the course is new.</summary>
    [Fact]
    public void A_wall_rises_before_who_comes_up_against_it()
    {
        Open(Name, 8);
        host.Step(40);
        float High() => FindObjects<CubeWall>()[0].transform.Find("sign").localPosition.y;
        Tap(start, after: 20);
        Swipe(3);
        host.Step(40);
        Assert.Equal(-0.34f, High(), 0.01f);
        Swipe(1);
        host.Step(60);
        Assert.Equal(0, High(), 0.01f);
        // Up it stays, also for who comes by again.
        foreach (int way in new[] { 0, 1, 2 })
        {
            Swipe(way);
            host.Step(50);
        }
        Swipe(3);
        host.Step(1);
        Assert.Equal(0, High(), 0.01f);
        Tap(pause, after: 30);
        Tap(middle - new Vector2(150, 0), after: 40);
        Assert.Equal(-0.34f, High(), 0.01f);
    }

    /// <summary>The same level, with the nearest way out and with nearly all boards.</summary>
    [Fact]
    public void Who_brings_more_boards_gets_farther_and_more_coins()
    {
        (int, int) Prize(params int[] way)
        {
            double had = AppData.instance.moneyNum;
            Assert.True(Play(2, way));
            return ((int)(AppData.instance.moneyNum - had), BrickRunnerEnter.BrickRunnerEnter.Instance.stars);
        }
        Assert.Equal((280, 1), Prize(3, 1, 2));
        Assert.Equal((560, 3), Prize(1, 0, 2, 1, 2, 3, 1, 2));
        // Both bonus lanes have celebrated him.
        Assert.Equal([true, true], FindObjects<ConfettiTrigger>().Select(one => one.ConfettiWithSticks[0].activeSelf));
    }

    [Fact]
    public void Levels_come_again_after_the_last()
    {
        var table = new LevelInfoConfig();
        table.ReSet([], [.. Enumerable.Range(1, 40).Select(i => new List<string> { i.ToString(), "2,1_1,0;1,1_2,1", "3", "4", "0", "0" })]);
        Assert.Equal((1, 5, 40), (table.GetInfo(41).id, table.GetInfo(85).id, table.GetInfo(40).id));
        MapCell bridge = table.infos[0].mapStrs[1];
        Assert.Equal((MapCellType.Bridge, "1_2", true), (bridge.type, bridge.str, bridge.isRot));
    }
}
