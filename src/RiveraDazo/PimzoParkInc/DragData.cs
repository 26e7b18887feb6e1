namespace PimzoParkInc;

/// <summary>The car under the finger, and where the finger went down.</summary>
public struct DragData
{
    public MovableController Movable;
    public Vector2 PressPosition;
}
