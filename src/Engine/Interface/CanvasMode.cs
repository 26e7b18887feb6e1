namespace Engine;

/// <summary>Where a canvas stands.</summary>
public enum CanvasMode
{
    /// <summary>Over everything, one world unit a pixel.</summary>
    Overlay,
    /// <summary>Before a camera, filling its view. Without a camera it is an overlay.</summary>
    Camera,
    /// <summary>An ordinary object of the world.</summary>
    World,
}
