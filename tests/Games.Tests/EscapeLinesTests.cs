/*
 * Draws the stored way of each level from 1 to 20 with the finger and notes how the level ended.
 * Open waits until a level is playing, and Draw sends the stroke point by point, a frame apart.
 */
using DrawLinesToEscape;
using vusk;

namespace Games.Tests;

public class EscapeLinesTests : ClientTest
{
    static GAME_STATE state => DrawLinesToEscapeEnter.Instance.State();

    void Open(int level)
    {
        scripts.Run("require('hub').play('drawlinestoescape', " + level + ")");
        // The frames of this wait take no game time.
        Until("the level", () => state == GAME_STATE.PLAYING, frameSeconds: 0);
    }

    /// <summary>The finger glides from point to point, and the star flies.</summary>
    void Draw(IEnumerable<Vector3> way, Vector3 miss = default)
    {
        static void Point(InputEvent.Kind kind, Vector3 at) => Input.Inject(new InputEvent(kind, Camera.main.WorldToScreenPoint(at)));
        // Each point is moved by the same miss, so the stroke keeps its shape.
        var line = new SplineLine(way.Select(p => p + miss).ToArray(), closed: false, smooth: false);
        Point(InputEvent.Kind.Press, line.PointAt(0));
        // Counts units along the line, while PointAt wants a share: a length of 2 gives 0, 0.2,
        // 0.4 and so on, and the release adds 1.
        for (float gone = 0; gone < line.length; gone += 0.4f)
        {
            host.Step();
            Point(InputEvent.Kind.Move, line.PointAt(gone / line.length));
        }
        host.Step();
        Point(InputEvent.Kind.Release, line.PointAt(1));
        host.Step();
    }

    /// <summary>By a hand that misses a little.</summary>
    [Fact]
    public void The_stroke_of_the_hint_wins_each_level()
    {
        var lost = new List<string>();
        for (int level = 1; level <= 20; level++)
        {
            Open(level);
            // By then those that swing are on their way from the thorns.
            host.Step(75);
            Draw(FindObject<guid>(inactiveToo: true).posList, new Vector3(0.08f, -0.08f, 0));
            int frames = 0;
            // A level that does not end is given up after 600 frames.
            while (state == GAME_STATE.PLAYING && frames < 600) { host.Step(); frames++; }
            var game = DrawLinesToEscapeEnter.Instance;
            lost.Add(level + ": " + state + " " + game.reached + "/" + game.goal + " after " + frames);
            // Open waits for PLAYING, which a level still running would already report.
            scripts.Run("require('hub').back()");
            host.Step(2);
        }
        Assert.Fail(string.Join("\n", lost));
    }
}
