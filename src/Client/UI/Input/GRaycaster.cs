namespace Ostrel.UI;

/// <summary>Lets the pointer reach the graphics of its canvas, unless scripts block all such canvases at once.</summary>
[ScriptSlots]
public class GRaycaster : CanvasRaycaster
{
    public enum BlockingObjects { None, TwoD, ThreeD, All }

    static readonly List<Graphic> s_SortedGraphics = new();

    /// <summary>While it is set, no canvas with this raycaster hears the pointer.</summary>
    public static bool BlockAll;

    // Kept for templates and scripts: colliders never stand in the way of a canvas.
    [Stored] BlockingObjects m_BlockingObjects;
    [Stored] LayerMask m_BlockingMask = -1;

    /// <summary>Graphics that are seen from behind are not hit.</summary>
    public bool ignoreReversedGraphics { get => ignoreReversed; set => ignoreReversed = value; }
    public BlockingObjects blockingObjects { get => m_BlockingObjects; set => m_BlockingObjects = value; }

    // Repeated here so that scripts can replace them.
    public override Camera eventCamera => base.eventCamera;
    public override int sortOrderPriority => base.sortOrderPriority;
    public override int renderOrderPriority => base.renderOrderPriority;

    public override void Raycast(PointerEvent e, List<PointerHit> into)
    {
        if (!BlockAll) base.Raycast(e, into);
    }

    /// <summary>Appends those of the canvas's graphics that lie under a screen point, the top one first.</summary>
    public static void Raycast(Canvas canvas, Camera eventCamera, Vector2 pointerPosition, IReadOnlyList<Graphic> foundGraphics, List<Graphic> results)
    {
        Find(foundGraphics, eventCamera, pointerPosition, s_SortedGraphics);
        results.AddRange(s_SortedGraphics);
        s_SortedGraphics.Clear();
    }

    public void AddShaderChannel(ShaderChannels channels) => canvas.additionalShaderChannels |= channels;

    /// <summary>Kept: a channel that was not set is added.</summary>
    public void DeductShaderChannel(ShaderChannels channels) => canvas.additionalShaderChannels ^= channels;
}
