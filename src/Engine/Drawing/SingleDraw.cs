namespace Engine;

/// <summary>A mesh that is drawn in this frame only, without a scene object.</summary>
struct SingleDraw
{
    public DrawItem item;
    public int layer;

    /// <summary>Null: all cameras.</summary>
    public Camera camera;
}
