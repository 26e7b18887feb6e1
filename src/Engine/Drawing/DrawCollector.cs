using System.Collections.Generic;

namespace Engine;

/// <summary>Takes what a renderer shows to one camera.</summary>
public sealed class DrawCollector
{
    internal readonly List<DrawItem> items = new();

    /// <summary>The camera that is being drawn; null for overlay canvases, whose world is the screen's pixels.</summary>
    public Camera camera { get; internal set; }

    public void Add(in DrawItem item) => items.Add(item);

    public void Add(Renderer renderer, Mesh mesh, int part, Material material, in Matrix placement, MaterialBlock block = null) =>
        items.Add(new DrawItem { renderer = renderer, mesh = mesh, part = part, material = material, placement = placement, block = block, tint = Color.white });
}
