namespace Engine;

/// <summary>Decides whether the pointer may hit the graphics on its object and below.</summary>
public interface IRaycastFilter
{
    /// <param name="sp">The screen point.</param>
    /// <param name="eventCamera">The camera that the canvas is seen through, or null for an overlay.</param>
    bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera);
}
