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
        scripts.Run("require('hub').play('drawbreak', " + level + ")");
        Until("the level", () => state == GAME_STATE.PLAYING);
        // Until one may draw.
        host.Step(62);
    }

    void Finger(InputEvent.Kind kind, double z, double y)
    {
        Input.Inject(new InputEvent(kind, CameraManager.instance.main.WorldToScreenPoint(new Vector3(race.charactor.carL.position.x, (float)y, (float)z))));
        host.Step();
    }

    /// <param name="points">How far along the way and how high each lies.</param>
    protected void Draw(params double[] points)
    {
        Finger(InputEvent.Kind.Press, points[0], points[1]);
        for (int i = 2; i < points.Length; i += 2)
        {
            (double z, double y, double toZ, double toY) = (points[i - 2], points[i - 1], points[i], points[i + 1]);
            int frames = 2 + (int)(Math.Sqrt((toZ - z) * (toZ - z) + (toY - y) * (toY - y)) * 14);
            for (int frame = 1; frame <= frames; frame++) Finger(InputEvent.Kind.Move, z + (toZ - z) * frame / frames, y + (toY - y) * frame / frames);
        }
        Finger(InputEvent.Kind.Release, points[^2], points[^1]);
        host.Step();
    }

    /// <summary>From one place to another between two frames.</summary>
    protected void Flick(double z, double y, double toZ, double toY)
    {
        Finger(InputEvent.Kind.Press, z, y);
        Finger(InputEvent.Kind.Move, toZ, toY);
        Finger(InputEvent.Kind.Release, toZ, toY);
        host.Step();
    }

    void Press(Vector2 at)
    {
        Input.Inject(new InputEvent(InputEvent.Kind.Press, at));
        host.Step();
    }

    protected void StartRace()
    {
        Vector2 button = DrawLine.Btn.transform.position;
        Press(button);
        Input.Inject(new InputEvent(InputEvent.Kind.Release, button));
        host.Step();
    }

    /// <summary>Holds the finger down until the race is decided.</summary>
    protected void Drive(int seconds = 40)
    {
        Press(new Vector2(540, 700));
        for (int frames = seconds * 60; frames > 0 && state == GAME_STATE.PLAYING; frames--) host.Step();
        Input.Inject(new InputEvent(InputEvent.Kind.Release, new Vector2(540, 700)));
        host.Step();
    }
}
