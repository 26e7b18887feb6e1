/*
 * Draws a canvas as one renderer by replaying the steps and clips that Collect gathered.
 * CanvasUpdate.Now calls ClipAll last, after layout, ordering and mesh building, and the culled
 * flag it sets makes Graphic.Draw skip a graphic.
 */
namespace Engine;

public sealed partial class Canvas
{
    protected internal override bool drawnAsOne => true;

    public override Bounds bounds
    {
        get
        {
            Bounds all = BoundsOf(rectangle);
            if (_mode != CanvasMode.World) return all;
            // Elements of a world canvas, such as name plates, often stand outside its own rectangle.
            foreach (Step step in steps)
                if (step.graphic != null) all.Encapsulate(BoundsOf(step.graphic.rectangle));
            return all;
        }
    }

    static Bounds BoundsOf(Rectangle r)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        r.GetWorldCorners(corners);
        // Starting from a corner instead of zero keeps the world origin out of the box.
        Vector3 min = corners[0], max = min;
        foreach (Vector3 corner in corners) { min = Vector3.Min(min, corner); max = Vector3.Max(max, corner); }
        return Bounds.MinMax(min, max);
    }

    /// <summary>
    /// A null camera stands for the overlay pass, which takes only overlay canvases. Nested
    /// canvases that do not sort alone are refused, as their graphics are among the steps of a
    /// canvas above.
    /// </summary>
    protected internal override bool ShownBy(Camera camera) => sortsAlone && isOverlay == camera is null;

    protected internal override void Draw(DrawCollector into)
    {
        foreach (RectangleMask clip in clips) clip.Project(this, into.camera);
        foreach (Step step in steps)
        {
            if (step.graphic == null) continue;
            step.graphic.Draw(into, this, step.group, step.clip, step.endsMask);
        }
    }

    /// <summary>Marks the graphics that lie wholly outside the rectangle masks above them.</summary>
    internal static void ClipAll()
    {
        foreach (Canvas canvas in all)
            if (canvas.clips.Count > 0) canvas.Clip();
    }

    void Clip()
    {
        Matrix toCanvas = transform.worldToLocal;
        foreach (RectangleMask clip in clips) clip.Measure(toCanvas);
        foreach (Step step in steps)
            if (step.clip is not null && step.graphic != null) step.graphic.culled = !step.clip.Shows(step.graphic, toCanvas);
    }
}
