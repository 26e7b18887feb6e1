/*
 * Keeps one finger's state from frame to frame: BeginFrame clears down and up, Press and Release
 * set them, and Tell then makes the frame's Touch.
 */
namespace Engine;

/// <summary>What one finger did in this frame.</summary>
struct Finger
{
    public bool held, down, up;
    public Vector2 position, last;

    /// <summary>Whether there is anything to tell of it.</summary>
    public readonly bool isSeen => held || up;

    public void BeginFrame()
    {
        last = position;
        down = up = false;
    }

    public void Press(Vector2 at)
    {
        // Setting last as well keeps the jump from the finger's former place out of deltaPosition.
        position = last = at;
        held = down = true;
    }

    public void Release()
    {
        held = false;
        // Keeps isSeen true until the next BeginFrame, so the lift is still told.
        up = true;
    }

    public readonly Touch Tell(int id, bool canceled) => new()
    {
        fingerId = id,
        position = position,
        deltaPosition = position - last,
        tapCount = 1,
        phase = down ? TouchPhase.Began
            : up ? (canceled ? TouchPhase.Canceled : TouchPhase.Ended)
            : position != last ? TouchPhase.Moved : TouchPhase.Stationary,
    };
}
