/*
 * Drops balls with a simulated finger and checks which glasses break, when a level is lost and how
 * a cut rope behaves. The levels are taken from the same map file that names the drops meant to
 * win them, so a new map is tested without a change here. Drop does the aiming for the tests; they
 * then step the host and read the level and the flow of the game, which are looked up afresh each
 * time.
 */
using System.Globalization;
using System.IO;
using Packer;
using RiveraDazo.Kits;
using RiveraDazo.UlvikRezurEr;
using RiveraDazo.UlvikRezurEr.Vorrik;

namespace Games.Tests;

/// <summary>Balls that are dropped to smash every glass.</summary>
public class UlvikRezurErTests : ClientTest
{
    const float PixelsOfMetre = 120;

    /// <summary>
    /// The maps are parted by blank lines, so line endings are made equal before splitting. Level 1
    /// is at index 0.
    /// </summary>
    static readonly string[] maps = File.ReadAllText(Path.Combine(ProjectContent.Folder, "riveradazo/ulvikrezurer/levels.map")).ReplaceLineEndings("\n").Split("\n\n");

    /// <summary>
    /// Has to stay below maps: static fields are set in the order in which they are written.
    /// </summary>
    public static readonly TheoryData<int> all = [.. Enumerable.Range(1, maps.Length)];

    static ProgressMgr flow => VorqGame.GetMgr<ProgressMgr>();
    static RezurErVorqLevel level => VorqGame.GetMgr<VorqLevelMgr>().curLevel;

    void Open(int number) => Open("ulvikrezurer", number);

    void Drop(float x)
    {
        var finger = new Vector2(540, 900);
        hand.Press(finger, after: 1);
        // Moves by the difference, from where the ball is after the press: from 0 to 0.5 takes 60
        // pixels.
        finger.x += (x - level.curBall.transform.position.x) * PixelsOfMetre;
        hand.Move(finger, after: 1);
        Assert.Equal(x, level.curBall.transform.position.x, 0.01f);
        hand.Lift(finger, after: 1);
    }

    [Theory]
    [MemberData(nameof(all))]
    public void The_drops_that_the_map_names_win_also_when_they_miss_a_little(int number)
    {
        // Single throws when a map has no line of drops or more than one. The range leaves out the
        // word itself.
        string[] drops = maps[number - 1].Trim().Split('\n').Single(line => line.StartsWith("drops")).Split(' ')[1..];
        foreach (float miss in new[] { -0.06f, 0.06f })
        {
            Open(number);
            host.Step(20);
            foreach (string drop in drops)
            {
                // A level may be won before its last drop, and then no further ball is needed.
                if (level.gameWin) break;
                Drop(float.Parse(drop, CultureInfo.InvariantCulture) + miss);
                for (int frames = 0; frames < 300 && !level.gameWin; frames++) host.Step();
            }
            Assert.True(level.gameWin, "still whole after " + (drops.Length, miss) + ": " + level.listCup.Count(cup => !cup.isBreak));
            Leave();
            host.Step(2);
        }
    }

    [Fact]
    public void A_finger_between_two_balls_takes_none_and_the_loss_waits_for_what_may_still_fall()
    {
        Open(2);
        Drop(0);
        RezurErBall first = level.listBall[0];
        Assert.Equal(first.ballColor, first.sprite.color);
        hand.Press(new Vector2(300, 900));
        host.StepSeconds(1.5f);
        float x = first.transform.position.x;
        // These 400 pixels are more than three metres, so a ball that followed the finger would
        // leave the narrow range below.
        hand.Move(new Vector2(700, 900), after: 1);
        hand.Lift(new Vector2(700, 900), after: 1);
        Assert.InRange(first.transform.position.x, x - 0.2f, x + 0.2f);
        Assert.False(level.listBall[1].beUsed);

        Drop(0);
        // Whoever does not want to wait is shown the way out.
        Transform again = FindObject<AgainButton>().transform;
        float largest = 0;
        // The loss must come between about 6.3 and 6.7 seconds after the last drop: still running
        // here, failed after the next 0.4.
        for (int frames = 0; frames < 6.3f * 60; frames++)
        {
            host.Step();
            // The button swells and shrinks, so its largest size counts and not the one at the
            // end.
            largest = MathF.Max(largest, again.localScale.x);
        }
        Assert.Equal(("running", true), (flow.state, largest > 1.1f));
        host.StepSeconds(0.4f);
        Assert.Equal("fail", flow.state);
        flow.ResetLua();
        host.Step(20);
        Assert.Equal(("running", 0, true), (flow.state, level.ballIndex, Physics2D.running));
    }

    [Fact]
    public void A_cut_rope_lets_its_glass_fall()
    {
        Open(8);
        RezurErRope rope = level.GetComponentInChildren<RezurErRope>();
        Assert.Equal((20, 22), (rope.pointNum, rope._lineRenderer.points.Count));
        Assert.Equal(rope.B.gameObject, rope.points[^1]);
        host.StepSeconds(1);
        // The glass has to hang unbroken first, or its breaking below would prove nothing about
        // the cut.
        Assert.False(level.listCup[0].isBreak);
        rope.RopeBreak(rope.points[5].transform);
        host.StepSeconds(1.5f);
        Assert.True(rope.isBreak && !rope.points[5].activeSelf && level.listCup[0].isBreak);
    }
}
