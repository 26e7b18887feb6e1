namespace Engine;

/// <summary>A finger on the picture, in picture pixels.</summary>
public struct Touch
{
    public int fingerId;
    public TouchPhase phase;
    public Vector2 position;

    /// <summary>The movement since the last frame.</summary>
    public Vector2 deltaPosition;
    public int tapCount;
}
