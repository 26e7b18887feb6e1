namespace Games.Tests;

/// <summary>Where a hand touches the screen in one frame, in its pixels: nowhere, with one finger, or with two. A place alone is one finger, and null is none.</summary>
public readonly record struct Fingers(Vector2? first, Vector2? second = null)
{
    public static implicit operator Fingers(Vector2? first) => new(first);
}
