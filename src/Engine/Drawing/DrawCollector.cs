namespace Engine;

/// <summary>Takes what a renderer shows to one camera.</summary>
public sealed class DrawCollector
{
    internal DrawItem[] items = new DrawItem[64];
    internal int count;

    // Of the camera, or of the screen for overlays.
    internal Vector3 eye, view;
    internal bool parallel;

    /// <summary>The camera that is being drawn; null for overlay canvases, whose world is the screen's pixels.</summary>
    public Camera camera { get; internal set; }

    /// <summary>The direction from a point to whoever looks at it, for things that turn towards the camera.</summary>
    public Vector3 TowardsViewer(Vector3 point) => parallel ? -view : (eye - point).normalized;

    /// <summary>A new line of the draw list, to be filled in place.</summary>
    internal ref DrawItem Next()
    {
        if (count == items.Length) System.Array.Resize(ref items, count * 2);
        return ref items[count++];
    }

    int filled;

    internal void Clear()
    {
        // What the last picture did not overwrite must not keep things alive.
        if (filled > count) System.Array.Clear(items, count, filled - count);
        filled = count;
        count = 0;
    }

    public void Add(in DrawItem item) => Next() = item;

    public void Add(Renderer renderer, Mesh mesh, int part, Material material, in Matrix placement, MaterialBlock block = null) =>
        Next() = new DrawItem { renderer = renderer, mesh = mesh, part = part, material = material, placement = placement, block = block, tint = Color.white };
}
