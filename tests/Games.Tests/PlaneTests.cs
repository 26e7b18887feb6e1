/*
 * Flies the plane through the real game, opened by the hub's script, and checks who wins and how
 * health runs out. Open waits until the level is playing and seeds chance; PlayOn then drags a
 * finger frame by frame until the game leaves that state. The outcome is read from the game
 * afterwards, so PlayOn has to come first.
 */
using AirPlaneVaz;
using vusk;

namespace Games.Tests;

public class PlaneTests : ClientTest
{
    public static readonly TheoryData<int> levels = [.. Enumerable.Range(1, 10)];

    static AirVazEnter game => AirVazEnter.Instance;

    LevelEnter Open(int level)
    {
        scripts.Run("require('hub').play('airplanewar', " + level + ")");
        Until("the level", () => game.State() == GAME_STATE.PLAYING, frameSeconds: 0);
        // Seeded once the level is playing, so that what chance brings from here on repeats for
        // each level.
        Chance.Seed(level);
        return FindObject<LevelEnter>();
    }

    /// <param name="goal">Where the plane shall go from where it is; null for idle hands.</param>
    void PlayOn(Func<Vector2, Vector2> goal)
    {
        // Looked up on each call, since a test may have reset the game in between.
        LevelEnter level = FindObject<LevelEnter>();
        Vector2 finger = new(540, 460);
        if (goal is not null) Input.Inject(new InputEvent(InputEvent.Kind.Press, finger));
        // At most 7200 frames; a game still running then fails at the check for FINISH below.
        for (int frames = 0; frames < 120 * 60 && game.State() == GAME_STATE.PLAYING; frames++)
        {
            host.Step();
            if (goal is null || level._character == null) continue;
            Vector2 plane = level._character.transform.position;
            // The finger moves by the plane's wanted step, turned from world units into pixels: a
            // hundredth of LevelEnter.Height becomes a hundredth of the screen's height.
            finger += (Vector2.MoveTowards(plane, goal(plane), PlanePilot.FingerSpeed) - plane) * Screen.height / LevelEnter.Height;
            Input.Inject(new InputEvent(InputEvent.Kind.Move, finger));
        }
        Assert.Equal(GAME_STATE.FINISH, game.State());
    }

    [Theory]
    [MemberData(nameof(levels))]
    public void Who_looks_ahead_wins(int level)
    {
        Open(level);
        PlayOn(new PlanePilot().Goal);
        Assert.True(game.isWon, "lost after " + game.reached + " %");
    }

    [Theory]
    [MemberData(nameof(levels))]
    public void Neither_idle_hands_nor_a_corner_win(int level)
    {
        Open(level);
        PlayOn(null);
        Assert.False(game.isWon, "won by idle hands");

        foreach (float x in new[] { 0.6f, 5 })
        {
            // The game begins again in the same opening, so chance is not seeded anew for the
            // corners.
            game.Reset();
            PlayOn(_ => new Vector2(x, 0.6f));
            Assert.False(game.isWon, "won in the corner at " + x);
        }
    }

    [Fact]
    public void The_plane_bursts_when_the_shown_health_ends_also_after_a_heart()
    {
        LevelEnter level = Open(1);
        Meet("heal");
        // Starts from the health after the heart. With 4 left, four hits must each take exactly
        // one, and the plane must be there before each of them and gone after the last.
        for (int left = level._playerHP; left > 0; left--)
        {
            Assert.True(level._character != null);
            Meet("one");
            Assert.Equal(left - 1, level._playerHP);
        }
        Assert.True(level._character == null && !game.isWon);

        void Meet(string what)
        {
            // Puts a copy right on the plane, so that they touch within the next three frames.
            game.loader("riveradazo/airplanewar/" + what + ".prefab", asset => Copy((GameObject)asset, level._character.transform.position, Rotation.identity, level.itemRoot));
            host.Step(3);
        }
    }
}
