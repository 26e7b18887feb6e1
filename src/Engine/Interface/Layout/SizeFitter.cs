/*
 * Resizes its own rectangle, each axis by its own setting, in the two layout set steps. Setters,
 * switching on or off and outside size changes only mark the rectangle dirty, so the size follows
 * in a later layout pass.
 */
namespace Engine;

/// <summary>Makes its rectangle as big as the layout elements on the same object ask for.</summary>
[Requires(typeof(Rectangle))]
public class SizeFitter : Component, ILayoutSelfController
{
    public enum Fit { Free, Min, Preferred }

    [Stored("width")] Fit _width;
    [Stored("height")] Fit _height;

    public Fit width { get => _width; set { _width = value; Changed(); } }
    public Fit height { get => _height; set { _height = value; Changed(); } }

    public virtual void SetLayoutHorizontal() => Set(0, _width);
    public virtual void SetLayoutVertical() => Set(1, _height);

    void Set(int axis, Fit fit)
    {
        if (fit == Fit.Free) return;
        var own = (Rectangle)transform;
        own.SetSize(axis, fit == Fit.Min ? Layout.MinSize(own, axis) : Layout.PreferredSize(own, axis));
    }

    public override void OnEnable() => Changed();
    public override void OnDisable() => Changed();
    /// <summary>
    /// Changes made while layout runs are passed over, so this component's own resizing does not
    /// ask for another pass.
    /// </summary>
    public override void OnRectangleChanged() { if (!CanvasUpdate.isLayingOut) Changed(); }

    void Changed() => Layout.MarkDirty((Rectangle)transform);
}
