namespace Engine;

/// <summary>What a window, a recorded file or a test tells the input. Positions are picture pixels.</summary>
public readonly record struct InputEvent(InputEvent.Kind kind, Vector2 position = default, int code = 0, string text = null)
{
    public enum Kind
    {
        /// <summary>The pointer stands at the position.</summary>
        Move,
        /// <summary>Button <c>code</c> (0 left, 1 right, 2 middle) goes down at the position.</summary>
        Press,
        Release,
        /// <summary>Notches in <c>position.y</c>; away from the user is positive.</summary>
        Wheel,
        /// <summary><c>code</c> is a <see cref="Key"/>. Sent again while a held key repeats.</summary>
        KeyDown,
        KeyUp,
        /// <summary>Typed characters.</summary>
        Text,
        FocusLost,
        FocusGained,
        Minimized,
        Restored,
        /// <summary>A file wants the frame's picture, under the name <c>text</c>.</summary>
        Shot,
        /// <summary>The player leaves.</summary>
        Quit,
        /// <summary>A further finger, <c>code</c> from 1, goes down at the position. The first finger is the left button.</summary>
        FingerDown,
        FingerMove,
        FingerUp,
        /// <summary>The phone is shaken, <c>position.x</c> times as strongly as its own weight, and comes to rest again.</summary>
        Shake,
    }
}
