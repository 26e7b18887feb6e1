/*
 * Plays the archery game through the whole client with strokes and taps, and checks how shots,
 * hostages and results behave. Turn converts degrees into sideways drags and Shoot taps the middle
 * of the screen, so a test aims first and shoots second. The level test takes its angles from
 * BoardMaker, while the others open a level themselves, wait a few frames and then read or set the
 * state of judge.
 */
using Art;
using WanMeiSheJi;

namespace Games.Tests;

public class WanMeiSheJiTests : ClientTest
{
    const string Name = "wanmeisheji";
    const float PixelsADegree = 3;
    static readonly Vector2 middle = new(270, 480);

    static GameManager judge => GameManager.Getinstance;

    void Shoot() => Tap(middle, held: 3, after: 110);

    /// <summary>Turns the player's archer; a far turn takes several strokes.</summary>
    void Turn(float degrees)
    {
        // Strokes stay centred on x 270, so the longest runs from 510 to 30. Turn(200) is 600
        // pixels: one stroke of 480, then one of 120. Less than a sixth of a degree rounds to 0
        // and drags nothing.
        for (float left = MathF.Round(degrees * PixelsADegree), stroke; left != 0; left -= stroke)
        {
            stroke = Math.Clamp(left, -480, 480);
            var from = new Vector2(270 + stroke / 2, 480);
            Drag(from, from - new Vector2(stroke, 0), frames: 12, held: 2, after: 2);
        }
    }

    [Theory, MemberData(nameof(Levels), 48)]
    public void A_hand_that_misses_a_little_wins_and_taps_alone_do_not(int level)
    {
        // A level that ends undecided passes here too, since only a win is refused.
        Assert.NotEqual(true, Play(Name, level, Shoot, record: level == 1 ? Name + "-loss" : null, seconds: 12));

        var random = new Random(level);
        var shots = new Queue<float>(BoardMaker.Make(LevelData.dataList[level - 1]).shots);
        float at = 0;
        Assert.True(Play(Name, level, () =>
        {
            if (shots.TryDequeue(out float to))
            {
                // Up to 1.2 degrees to either side; the level is the seed, so a failing level
                // misses the same way again.
                float missed = to + random.NextSingle() * 2.4f - 1.2f;
                // The shots are absolute angles but Turn is relative. With 30.5 reached and 49.2
                // wanted it turns 18.7, so misses do not add up.
                Turn(missed - at);
                at = missed;
                Shoot();
            }
            else host.Step();
        }, record: level == 1 ? Name + "-win" : null, seconds: 20), "level " + level + ": " + judge.Playerscr.Count(p => !p.isdie) + " stand, " + judge.jiannum + " arrows left");
    }

    [Fact]
    public void An_arrow_that_will_win_is_waited_for()
    {
        Open(Name);
        host.Step(5);
        judge.jiannum = 1;
        Turn(BoardMaker.Make(LevelData.dataList[0]).shots[0]);
        Tap(middle, held: 3, after: 2);
        // As an earlier shot would call for it.
        judge.JudgeEnd2();
        Assert.Empty(told);
        host.Step(120);
        Assert.Equal(["True 51"], told);
    }

    [Fact]
    public void A_second_tap_takes_back_no_arrow()
    {
        Open(Name, 9);
        host.Step(5);
        Tap(middle, held: 3, after: 0);
        Until("the first to fall", () => judge.Playerscr.Exists(p => p.isdie), 60);
        // The level is judged by then.
        host.Step(8);
        int left = judge.jiannum;
        // Without an arrow that is still going to fell somebody, the second tap would prove
        // nothing.
        Assert.Contains(judge.Playerscr.SelectMany(p => p.jiantou), arrow => arrow.willFell);
        Tap(middle, held: 2);
        Assert.Equal(left, judge.jiannum);
    }

    [Fact]
    public void A_line_ends_at_the_shield_that_its_arrow_will_meet()
    {
        Open(Name, 24);
        host.Step(5);
        Turn(-80 / PixelsADegree);
        ZhuScr line = judge.Playerscr.Single(p => p.isplayer).zhuacrarr[0];
        // Measured before the shot, because the line must already end where the arrow will.
        float seen = line.transform.localScale.z;
        Tap(middle, held: 3, after: 1);
        Assert.Equal("shield", line.MingZhong().name);
        Assert.Equal(line.transform.localScale.z, seen, 0.01f);
    }

    [Fact]
    public void A_hostage_walks_her_round_and_whoever_hits_her_loses()
    {
        Open(Name);
        host.Step(5);
        var start = new GameObject("start");
        start.transform.position = new Vector3(-2, 0, 3);
        var end = new GameObject("end");
        end.transform.position = new Vector3(-1, 0, 3);
        start.AddComponent<ChanRenZhi>().dianobgs.Add(end);
        host.Step(80);
        RenZhiScr hostage = Assert.Single(judge.Renzhiscr);
        // One way takes about 80 frames: she is near x -1 now and near -2 after as many again.
        Assert.InRange(hostage.transform.position.x, -1.2f, -1);
        host.Step(80);
        Assert.InRange(hostage.transform.position.x, -2, -1.7f);
        Assert.True(hostage.transform.Find("hearts").gameObject.activeSelf);
        hostage.Beattack();
        Assert.False(hostage.transform.Find("hearts").gameObject.activeSelf);
        host.Step(10);
        Assert.Equal(["False 51"], told);
        Destroy(start);
        Destroy(end);
    }

    [Fact]
    public void All_turn_by_their_own_factor_and_a_slow_press_does_not_shoot()
    {
        Open(Name, 8);
        host.Step(5);
        float[] before = [.. judge.Playerscr.Select(p => p.transform.eulerAngles.y)];
        Turn(10);
        // DeltaAngle keeps a turn across 360 degrees small. The second and third turn 1.23 times
        // as far as the first.
        Assert.Equal([10, 12.3f, 12.3f], judge.Playerscr.Select((p, i) => MathF.Round(Maths.DeltaAngle(before[i], p.transform.eulerAngles.y), 2)));
        // 70 frames are too slow and leave 3 arrows; 50 still count as a tap.
        Tap(middle, held: 70);
        Assert.Equal(3, judge.jiannum);
        Tap(middle, held: 50);
        Assert.Equal(2, judge.jiannum);
    }
}
