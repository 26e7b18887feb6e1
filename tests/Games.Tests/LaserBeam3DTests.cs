/*
 * Plays the laser game with drags on the screen and checks how rounds end. Cut turns two points of
 * the level into screen points and drags between them, and the strokes that solve a level come
 * from the same map file that holds the levels. Most tests open a level, make strokes, step the
 * host and then read the manager, the entry or the state. A round is over for the manager before
 * the state becomes FINISH, so the tests wait for the one they mean.
 */
using LaserBeam3D;
using Packer;
using Art;
using vusk;

namespace Games.Tests;

public class LaserBeam3DTests : ClientTest
{
    /// <summary>
    /// Level numbers start at 1 and this array at 0, so level 7 is levels[6]. Each entry of cuts
    /// holds a wait in seconds and the two ends of a stroke.
    /// </summary>
    static readonly LaserLevel[] levels = LaserBeam3DLevels.Read(System.IO.File.ReadAllText(System.IO.Path.Combine(ProjectContent.Folder, "riveradazo/laserbeam3d/levels.map")));

    static LaserBeam3DGameManager manager => LaserBeam3DGameManager.Ins;

    void Open(int level)
    {
        // This calls the overload that takes the game's name, not itself.
        Open("laserbeam3d", level);
        host.Step(30);
    }

    /// <summary>
    /// The levels' points lie in the plane z = 0, and the camera turns them into pixels for the
    /// drag.
    /// </summary>
    static Vector2 OnScreen(float x, float y) => manager.m_Camera.WorldToScreenPoint(new Vector3(x, y, 0));

    void Cut(float x1, float y1, float x2, float y2) => Drag(OnScreen(x1, y1), OnScreen(x2, y2), frames: 12);

    /// <summary>One for each thing that levels are made of.</summary>
    [Theory]
    [InlineData(1), InlineData(6), InlineData(7), InlineData(13), InlineData(18), InlineData(24), InlineData(27), InlineData(28), InlineData(40), InlineData(44), InlineData(60), InlineData(64)]
    public void A_hand_that_misses_a_little_wins(int level)
    {
        Open(level);
        var random = new Random(level);
        // Up to 0.07 units either way, drawn anew for each coordinate, so a stroke is both shifted
        // and tilted. The seed is the level, which makes a failure repeatable.
        float Shake() => random.NextSingle() * 0.14f - 0.07f;
        foreach ((float wait, float x1, float y1, float x2, float y2) in levels[level - 1].cuts)
        {
            // Half a second on top of the wait that the map gives: a wait of 1.5 makes 30 + 90 =
            // 120 frames.
            host.Step(30 + (int)(wait * 60));
            Cut(x1 + Shake(), y1 + Shake(), x2 + Shake(), y2 + Shake());
        }
        Until("the end", () => state == GAME_STATE.FINISH, 60 * 12);
        Assert.Equal(LaserBeam3DEnter.Instance.goal, LaserBeam3DEnter.Instance.reached);
        Assert.All(manager.HostagePC, girl => Assert.False(girl.isDead));
    }

    [Fact]
    public void A_stroke_begins_where_the_finger_comes_down_and_a_flattened_girl_loses()
    {
        Open(4);
        // On both sides of the girl's stone: only a line between the strokes would cut it.
        Cut(0.4f, 4, 0.4f, 4.2f);
        Cut(2.4f, 4.2f, 2.4f, 4);
        host.Step(60);
        // Still two stones, so neither stroke has split one, and the round goes on.
        Assert.Equal(2, manager.MeltObjs.Count);
        Assert.False(manager.m_IsGameEnd);

        (_, float x1, float y, float x2, _) = levels[3].cuts[0];
        // The stroke that solves the level, moved 2.6 units to the right and made level by using y
        // for both ends.
        Cut(x1 + 2.6f, y, x2 + 2.6f, y);
        host.Step(60 * 2);
        Assert.True(manager.m_IsGameEnd && manager.HostagePC[0].isDead);
        // Two seconds after the cut the manager has ended the round, but the state follows only
        // during the next three.
        Assert.Equal(GAME_STATE.PLAYING, state);
        host.Step(60 * 3);
        Assert.Equal(GAME_STATE.FINISH, state);
        Assert.Equal(0, LaserBeam3DEnter.Instance.reached);
    }

    /// <summary>It cuts the girl's stone, too, and that one falls first.</summary>
    [Theory, InlineData(4, 450), InlineData(12, 450), InlineData(47, 450), InlineData(61, 450), InlineData(62, 450), InlineData(23, 1430)]
    public void A_finger_that_only_goes_from_side_to_side_does_not_win(int level, int from)
    {
        Open(level);
        // Eight strokes at most, 130 pixels apart: from 450 up to 1360, or from 1430 down to 520.
        // The side changes each time, so the finger goes there and back, and it stops once the
        // round has ended.
        for (int y = from, side = 1; y is >= 450 and <= 1430 && !manager.m_IsGameEnd; y += from == 450 ? 130 : -130, side = -side)
            Drag(new Vector2(540 - side * 400, y), new Vector2(540 + side * 400, y + 60), frames: 22, after: 5);
        Until("the end", () => state == GAME_STATE.FINISH, 60 * 12);
        Assert.StartsWith("False", told[0]);
    }

    [Fact]
    public void The_hand_that_shows_a_cut_goes_with_the_round()
    {
        Open(1);
        GameObject hint = FindObject<LaserBeam3DShow>().gameObject;
        // With no time left the round must end within ten frames, without a single cut.
        manager.m_SetTime = 0;
        Until("the end", () => state == GAME_STATE.FINISH, 10);
        Assert.False(hint.activeSelf);
    }

    /// <summary>The picture runs to its own right.</summary>
    [Fact]
    public void Belts_carry_where_their_arrows_point()
    {
        Open(40);
        List<LaserBeam3DCSD> belts = [.. FindObjects<LaserBeam3DCSD>()];
        // Both directions must occur in this level, or the check below would prove only one of
        // them.
        Assert.Equal(2, belts.DistinctBy(belt => belt.isLeft).Count());
        Assert.All(belts, belt => Assert.Equal(belt.isLeft ? -1 : 1, belt.CSDTrs.right.x, 0.01f));
    }

    [Fact]
    public void A_trapdoor_hurts_nobody_but_the_spikes_below_do()
    {
        Open(7);
        (_, float x1, float y1, float x2, float y2) = levels[6].cuts[0];
        Cut(x1, y1, x2, y2);
        LaserBeam3DEnemy villain = FindObject<LaserBeam3DEnemy>();
        Until("the blow", () => villain.isDead, 120);
        // He dies down at the spikes; a death at the trapdoor would leave him higher than 0.7.
        Assert.InRange(villain.transform.position.y, 0, 0.7f);
    }

    /// <summary>It sets the bombs free, but both roofs hold.</summary>
    [Fact]
    public void A_swipe_through_the_air_does_not_win()
    {
        Open(60);
        Cut(0.5f, -0.8f, 1.5f, -0.8f);
        host.Step(60 * 4);
        // After four seconds one enemy is still counted and the round is still open.
        Assert.Equal((1, false), (manager.m_Enemys, manager.m_IsGameEnd));
    }
}
