/*
 * Tests that the plane game can be won by steering with foresight and not by clumsy play, and that
 * its bar and health agree with what happens. Whole games run through Play, which asks a function
 * for the touch in each frame; the other tests open a level and change its state directly.
 */
using AirPlaneVaz;

namespace Games.Tests;

/// <summary>The plane that is dragged through bullets.</summary>
public class AirPlaneWarTests : ClientTest
{
    static AirVazEnter game => AirVazEnter.Instance;

    /// <summary>
    /// Runs for several levels, but only level 1 passes the name of a record on.
    /// </summary>
    bool? Play(int level, Func<int, Fingers> touch, string record = null) => Play("airplanewar", level, touch, level == 1 ? record : null);

    [Theory]
    [MemberData(nameof(Levels), 10)]
    public void Who_looks_ahead_wins(int level) => Assert.True(Play(level, new PlanePilot().Steer, record: "airplanewar-win"), "lost after " + game.reached + " %");

    [Theory]
    [MemberData(nameof(Levels), 10)]
    public void Neither_idle_hands_nor_a_corner_nor_a_blind_sweep_win(int level)
    {
        Assert.False(Play(level, _ => null, record: "airplanewar-loss"), "won by idle hands");
        foreach (float x in new[] { 0.6f, 5 }) Assert.False(Play(level, new PlanePilot(corner: new Vector2(x, 0.6f)).Steer), "won in the corner at " + x);
        Assert.False(Play(level, new PlanePilot(sweeps: 60).Steer), "won by sweeping");
    }

    [Fact]
    public void The_bar_counts_the_way_and_its_second_half_the_boss()
    {
        Open("airplanewar", 6);
        var level = FindObject<LevelEnter>();
        level._liveTime = level._levelTime;
        host.Step();
        // The way is done and the boss still whole: 1 on the bar is half of its range, or 50
        // percent.
        Assert.Equal((1f, 0.5f, 50), (level.gameProgress.value, level.gameProgress.normalizedValue, game.reached));
    }

    [Fact]
    public void The_plane_bursts_when_the_shown_health_ends_also_after_a_heart()
    {
        Open("airplanewar");
        var level = FindObject<LevelEnter>();
        Meet("heal");
        // Counts from the health after the heart. With 4 left, four hits must leave 3, 2, 1 and 0,
        // and the plane must still be there before each.
        for (int left = level._playerHP; left > 0; left--)
        {
            Assert.True(level._character != null);
            Meet("one");
            Assert.Equal(left - 1, level._playerHP);
        }
        Assert.True(level._character == null && !game.isWon);

        void Meet(string what)
        {
            // Placed right on the plane, so that they touch within the three frames that follow.
            game.loader("riveradazo/airplanewar/" + what + ".prefab", asset => Copy((GameObject)asset, level._character.transform.position, Rotation.identity, level.itemRoot));
            host.Step(3);
        }
    }
}
