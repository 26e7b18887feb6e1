using DrawBreak;
using vusk;

namespace Games.Tests;

/// <summary>Draws a cart for the scribble race, and drives it.</summary>
public abstract class ScribbleRacer : ClientTest
{
    protected static GameManager race => GameManager.instance;
    protected static bool isWon => race.isVictory1;

    protected void Open(int level)
    {
        Open("drawbreak", level);
        // Until one may draw.
        host.Step(62);
    }

    static Vector2 OnScreen(double z, double y) => CameraManager.instance.main.WorldToScreenPoint(new Vector3(race.charactor.carL.position.x, (float)y, (float)z));

    /// <param name="points">How far along the way and how high each lies.</param>
    protected void Draw(params double[] points)
    {
        hand.Press(OnScreen(points[0], points[1]), after: 1);
        for (int i = 2; i < points.Length; i += 2)
        {
            (double z, double y, double toZ, double toY) = (points[i - 2], points[i - 1], points[i], points[i + 1]);
            int frames = 2 + (int)(Math.Sqrt((toZ - z) * (toZ - z) + (toY - y) * (toY - y)) * 14);
            for (int frame = 1; frame <= frames; frame++) hand.Move(OnScreen(z + (toZ - z) * frame / frames, y + (toY - y) * frame / frames), after: 1);
        }
        hand.Lift(after: 2);
    }

    /// <summary>From one place to another between two frames.</summary>
    protected void Flick(double z, double y, double toZ, double toY) => Drag(OnScreen(z, y), OnScreen(toZ, toY), frames: 1, after: 2);

    protected void StartRace() => Tap(DrawLine.Btn.transform.position);

    /// <summary>Holds the finger down until the race is decided.</summary>
    protected void Drive(int seconds = 40)
    {
        hand.Press(new Vector2(540, 700), after: 1);
        for (int frames = seconds * 60; frames > 0 && state == GAME_STATE.PLAYING; frames--) host.Step();
        hand.Lift(after: 1);
    }
}
