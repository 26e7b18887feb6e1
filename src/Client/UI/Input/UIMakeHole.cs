namespace Ostrel.UI;

/// <summary>Darkens its rectangle except over a target, and takes all touches that are not on the target.</summary>
[ScriptSlots]
public class UIMakeHole : Graphic, IRaycastFilter
{
    /// <summary>The target. It needs the overlay's own geometry: pivot in its middle, anchors on the overlay's pivot.</summary>
    public Rectangle arrow;

    // The hole, in the overlay's own space.
    Vector2 center, size;

    public void SetArrow(Rectangle target) => arrow = target;
    public void RemoveArrow() => arrow = null;

    public override void Update() => DoUpdate();

    public void DoUpdate()
    {
        if (arrow == null) center = size = Vector2.zero;
        else if (arrow.anchoredPosition != center || arrow.rect.size != size) (center, size) = (arrow.anchoredPosition, arrow.rect.size);
        SetAllDirty();
    }

    public override void OnPopulateMesh(MeshBuffer mesh)
    {
        Rect all = rectangle.rect;
        Vector2 low = center - size / 2, high = center + size / 2;
        mesh.Clear();
        AddBand(mesh, all.xMin, all.yMin, low.x, all.yMax);
        AddBand(mesh, low.x, high.y, high.x, all.yMax);
        AddBand(mesh, high.x, all.yMin, all.xMax, all.yMax);
        AddBand(mesh, low.x, all.yMin, high.x, low.y);
    }

    void AddBand(MeshBuffer mesh, float left, float bottom, float right, float top) =>
        mesh.AddQuad(Rect.MinMax(left, bottom, right, top), color, default);

    public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera) => arrow == null || !arrow.Contains(sp, eventCamera);
}
