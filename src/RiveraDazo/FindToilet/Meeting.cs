using static FindToilet.GameDefine;

namespace FindToilet;

/// <summary>When things in the house feel the walker: not while rooms or time stand still, and each kind has more exceptions.</summary>
static class Meeting
{
    public static readonly GameStatus[]
        Held = [GameStatus.Pause, GameStatus.Prepare, GameStatus.Drag],
        Over = [.. Held, GameStatus.End],
        Taught = [.. Held, GameStatus.Guild1, GameStatus.Guild2, GameStatus.Guild3],
        TaughtOrOver = [.. Taught, GameStatus.End];

    public static bool With(Collider2D other, GameStatus[] ignored) =>
        other.tag == "MainPlayer" && !ignored.Contains(GameManager.Instance.gameStatus);
}
