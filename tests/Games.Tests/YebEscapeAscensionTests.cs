/*
 * Draws lines with a simulated finger and checks how the figure fares on them. The winning ways
 * come from the level map file, one for each line that starts with "way" or "guide", and their
 * order in the file decides which level they belong to. A test opens a level, Draw traces a way at
 * a steady speed and lifts the finger at the set time, and Run waits for the end and reads the
 * outcome from the figure's mood. Positions are given in metres and turned into screen pixels by
 * Finger.
 */
using System.Globalization;
using System.IO;
using Packer;
using vusk;
using YebEscapeAscension;

namespace Games.Tests;

/// <summary>One line carries a hanging man past saws and spikes.</summary>
public class YebEscapeAscensionTests : ClientTest
{
    /// <summary>
    /// At 60 frames a second, 0.15 metres a frame makes the finger travel 9 metres a second.
    /// </summary>
    const float PixelsOfMetre = 137.4f, MetresOfFrame = 0.15f;

    /// <summary>A way for each level that wins it: the seconds until the finger lifts, then the points.</summary>
    static readonly float[][] ways = [.. File.ReadAllLines(Path.Combine(ProjectContent.Folder, "riveradazo/yebescapeascension/levels.map"))
        .Where(line => line.StartsWith("way ") || line.StartsWith("guide ")).Select(line => line.Split(' ')[1..].Select(n => float.Parse(n, CultureInfo.InvariantCulture)).ToArray())];

    /// <summary>
    /// Must stand below ways, since static fields are set in the order of the text and this one
    /// needs its length.
    /// </summary>
    public static readonly TheoryData<int> all = [.. Enumerable.Range(1, ways.Length)];

    protected void Open(int level)
    {
        Open("yebescapeascension", level);
        host.Step(5);
    }

    /// <summary>
    /// World (0, 0) lies at pixel (540, 960), so (-2, 2) becomes about (265, 1235).
    /// </summary>
    protected static Vector2 Finger(float x, float y) => new(540 + x * PixelsOfMetre, 960 + y * PixelsOfMetre);

    /// <param name="way">The seconds until the finger lifts, then the points.</param>
    protected void Draw(float[] way)
    {
        Vector2 at = new(way[1], way[2]);
        hand.Press(Finger(at.x, at.y), after: 1);
        // The press has already taken one frame, and each move below takes another.
        int frames = 1;
        for (int i = 3; i < way.Length; i += 2)
            for (Vector2 to = new(way[i], way[i + 1]); at != to; frames++)
            {
                // MoveTowards returns the target itself once it is within a step, so the loop's
                // exact comparison does come true. A stretch of 2.6 metres takes 18 moves.
                at = Vector2.MoveTowards(at, to, MetresOfFrame);
                hand.Move(Finger(at.x, at.y), after: 1);
            }
        // Waits out what is left until the lifting time, counted from the press. With 0.1 seconds
        // and no further points that is 6 - 1 = 5 frames; when drawing took longer than the time
        // given, the finger lifts at once.
        host.Step(Math.Max(0, (int)(way[0] * 60) - frames));
        hand.Lift(Finger(at.x, at.y), after: 2);
    }

    /// <returns>Whether the figure came alive.</returns>
    protected bool Run()
    {
        Until("the end", () => state == GAME_STATE.FINISH, 60 * 14);
        // A finished game may be won or lost, so the mood decides.
        return WorldManager.Instance.GetComponentInChildren<Mood>().glad.activeSelf;
    }

    [Theory]
    [MemberData(nameof(all))]
    public void A_shaky_hand_wins(int level)
    {
        Open(level);
        // Seeded with the level, so each run shakes the same way and a failure can be repeated.
        var random = new Random(level);
        // Each coordinate moves by up to 0.08 metres either way; the time at index 0 stays exact.
        Draw([.. ways[level - 1].Select((v, i) => i == 0 ? v : v + random.NextSingle() * 0.16f - 0.08f)]);
        Assert.True(Run());
        // By then he is on his feet.
        Transform role = WorldManager.Instance.GetComponentInChildren<RoleBehaviour>().transform, hips = role.GetComponentsInChildren<Body>()[0].transform;
        Assert.InRange(Vector3.Angle(hips.up, Vector3.up), 0, 3);
        Assert.InRange(hips.position.y - WorldManager.Instance.GetComponentInChildren<Destination>().transform.position.y, 0.8f, 2);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(7)]
    [InlineData(11)]
    public void A_straight_line_to_the_bed_never_wins(int level)
    {
        // Five waiting times and three heights make 15 fresh openings for each level.
        for (int seconds = 0; seconds < 5; seconds++)
            // On the bed, and so high above it that he passes over low walls, or flies level.
            foreach (float above in new[] { 0.5f, 2.5f, 4.5f })
            {
                Open(level);
                host.StepSeconds(seconds);
                Vector3 start = WorldManager.Instance.GetComponentInChildren<LevelBehaviour>().StartPos, bed = WorldManager.Instance.GetComponentInChildren<Destination>().transform.position;
                Draw([0, start.x, start.y, bed.x, bed.y + above]);
                Assert.False(Run(), $"won after {seconds} seconds, {above} above the bed");
            }
    }

    [Fact]
    public void A_reset_right_after_the_landing_takes_the_win_back()
    {
        const int swimming = 7;
        Open(swimming);
        Draw(ways[swimming - 1]);
        // Stops at the very frame in which the game leaves Running, or after 600 frames, so that
        // the reset can follow closely on the landing.
        for (int frames = 600; frames > 0 && WorldManager.Instance.CurGameState == GameDefine.EGameState.Running; frames--) host.Step();
        Assert.Equal(GameDefine.EGameState.Over, WorldManager.Instance.CurGameState);
        host.Step(5);
        YebEscapeAscensionEnter.Instance.Reset();
        // Three seconds give a finish set off by the landing time to show; the state must still be
        // PLAYING after them.
        host.Step(180);
        Assert.Equal((GAME_STATE.PLAYING, GameDefine.EGameState.Drawing), (state, WorldManager.Instance.CurGameState));
        Draw(ways[swimming - 1]);
        Assert.True(WorldManager.Instance.GetComponentInChildren<Destination>().GetComponent<MoveYoyo>().enabled);
    }

    [Fact]
    public void A_tap_drops_the_figure_even_after_a_longer_way()
    {
        Open(1);
        var handle = WorldManager.Instance.GetComponentInChildren<HandleBehaviour>();
        Vector3 start = handle.transform.position;
        // Leaves a longer way behind before the reset, so that remains of it would show in the tap
        // below.
        Draw([0, -2.3f, 1.4f, -2.3f, 4]);
        host.Step(10);
        YebEscapeAscensionEnter.Instance.Reset();
        host.Step(40);
        Assert.Equal(start, handle.transform.position);

        // The count of 1 says that only the first point belongs to the way. The handle must break
        // at the start and not travel to the second point, which is just left over in the array.
        WorldManager.Instance.OnDrawComplete([start, Vector3.zero], 1);
        host.Step(4);
        Assert.True(handle.IsBroken);
        Assert.Equal(start, handle.transform.position);
    }

    [Fact]
    public void A_tap_is_no_way_and_one_who_fell_short_soon_gives_up()
    {
        Open(1);
        // No points follow the first, so the finger presses and lifts in one place, and the game
        // must go on waiting for a line.
        Draw([0.1f, -2.3f, 1.4f]);
        host.Step(10);
        Assert.Equal(GameDefine.EGameState.Drawing, WorldManager.Instance.CurGameState);

        // Only 0.6 metres long, so the figure is let go far from the bed.
        Draw([0, -2.3f, 1.4f, -2.3f, 2]);
        host.StepSeconds(4);
        Assert.True(WorldManager.Instance.GetComponentInChildren<Mood>().hurt.activeSelf);
        host.StepSeconds(3);
        Assert.Equal(GameDefine.EGameState.Over, WorldManager.Instance.CurGameState);
    }

    [Fact]
    public void A_loss_during_a_pause_is_told_after_it()
    {
        Open(1);
        Draw([0, -2.3f, 1.4f, -2.3f, 4]);
        WorldManager.Instance.OnFail();
        YebEscapeAscensionEnter.Instance.Pause();
        // Time enough for the loss to be told if the pause did not hold it back.
        host.StepSeconds(2.2f);
        Assert.Equal(GAME_STATE.PAUSE, state);
        YebEscapeAscensionEnter.Instance.Resume();
        // No step lies between Resume and this check, so the end has to show at once.
        Assert.Equal(GAME_STATE.FINISH, state);
    }

    [Fact]
    public void A_long_line_keeps_its_end()
    {
        Open(1);
        Vector3[] way = [];
        // The range makes a copy of just the counted points, so the last element of way is the
        // true end of the line.
        WorldManager.Instance.GetComponentInChildren<DrawController>().SetDrawInfo(new Vector3(-2.3f, 1.4f, 0), (points, count) => way = points[..count]);
        // The last move alone brings more points than there was room for.
        hand.Press(Finger(-2, 2), after: 1);
        // Jumps of about 4.5, 5.1 and 6.3 metres in one frame each, so nearly all points have to
        // be filled in between.
        foreach ((float x, float y) in new[] { (2, 4), (-3, 3), (3, 5) }) hand.Move(Finger(x, y), after: 1);
        hand.Lift(after: 1);
        Assert.InRange(way.Length, 101, 150);
        Assert.Equal(5, way[^1].y, 0.02f);
    }

    [Fact]
    public void A_line_stops_at_a_wall_and_goes_on_from_there()
    {
        Open(1);
        LineRenderer line = WorldManager.Instance.GetComponentInChildren<DrawController>().GetComponentInChildren<LineRenderer>();

        // Inside the wall nothing begins.
        Drag(Finger(0, -2), Finger(-2, 0), frames: 1);
        Assert.Single(line.points);

        hand.Press(Finger(-2, -1), after: 1);
        hand.Move(Finger(-0.7f, -1), after: 1);
        // This move crosses the wall and the next one goes on behind it; the line must still end
        // at x -0.7.
        hand.Move(Finger(2, -1), after: 1);
        hand.Move(Finger(2, 3), after: 1);
        Assert.Equal(-0.7f, line.points[^1].x, 0.02f);
        // Back within about 0.14 metres of the line's end, from where it can be continued.
        hand.Move(Finger(-0.6f, -0.9f), after: 1);
        hand.Move(Finger(-0.7f, 2), after: 1);
        Assert.Equal(2, line.points[^1].y, 0.02f);
    }
}
