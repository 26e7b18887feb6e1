namespace Games.Tests;

/// <summary>A player's hand. The game sees what it does in the next frame.</summary>
public sealed class Hand(HeadlessHost host)
{
    Fingers now;

    /// <summary>Where the first finger is, or was last.</summary>
    public Vector2 place { get; private set; }

    static Vector2? Whole(Vector2? at) => at is { } place ? new Vector2(MathF.Round(place.x), MathF.Round(place.y)) : null;

    /// <param name="at">On the screen, in its pixels.</param>
    /// <param name="after">Frames that pass then.</param>
    public void Press(Vector2 at, int after = 0) => Do(InputEvent.Kind.Press, at, at, after);

    public void Move(Vector2 to, int after = 0) => Do(InputEvent.Kind.Move, to, to, after);

    /// <summary>Lets go where the finger is.</summary>
    public void Lift(int after = 0) => Lift(place, after);

    public void Lift(Vector2 at, int after = 0) => Do(InputEvent.Kind.Release, at, default, after);

    void Do(InputEvent.Kind kind, Vector2 at, Fingers then, int after)
    {
        now = then;
        Input.Inject(new InputEvent(kind, place = at));
        host.Step(after);
    }

    /// <summary>Presses, moves and lifts, so that the fingers are there, on whole pixels.</summary>
    public void Touch(Fingers at)
    {
        Fingers before = now;
        at = new Fingers(Whole(at.first), Whole(at.second));
        if (at.first is not { } first)
        {
            if (before.first is not null) Lift();
        }
        else if (before.first is null) Press(first);
        else if (first != before.first) Move(first);

        if (at.second is { } second)
        {
            if (second != before.second) Input.Inject(new InputEvent(before.second is null ? InputEvent.Kind.FingerDown : InputEvent.Kind.FingerMove, second, 1));
        }
        else if (before.second is { } last) Input.Inject(new InputEvent(InputEvent.Kind.FingerUp, last, 1));
        now = at;
    }

    /// <param name="at">On the screen, in its pixels.</param>
    /// <param name="held">Frames from the touch to the lift.</param>
    /// <param name="after">Frames that pass then.</param>
    public void Tap(Vector2 at, int held = 1, int after = 1)
    {
        Press(at, held);
        Lift(after);
    }

    /// <summary>Takes hold, glides, and lets go.</summary>
    /// <param name="frames">How long it glides.</param>
    /// <param name="held">Frames before it sets out.</param>
    /// <param name="after">Frames that pass in the end.</param>
    public void Drag(Vector2 from, Vector2 to, int frames = 8, int held = 1, int after = 1)
    {
        Press(from, held);
        for (int i = 1; i <= frames; i++) Move(Vector2.Lerp(from, to, i / (float)frames), 1);
        Lift(after);
    }
}
