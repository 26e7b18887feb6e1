/*
 * Holds minimum, preferred and flexible sizes, a priority and an opt-out flag for the object it
 * sits on. Setters store the value and mark the rectangle dirty, as do switching on or off and
 * moving to another parent. The two input steps are empty because the sizes are given, not
 * measured.
 */
namespace Engine;

/// <summary>Says by hand how much space an object wants from the group above. -1 leaves a size to the others.</summary>
[Requires(typeof(Rectangle))]
public class LayoutElement : Component, ILayoutElement, ILayoutIgnorer
{
    /// <summary>
    /// While this is true and the component is live, LayoutGroup leaves the object out of the
    /// children it collects.
    /// </summary>
    [Stored("ignoreLayout")] bool _ignoreLayout;
    [Stored("minWidth")] float _minWidth = -1;
    [Stored("minHeight")] float _minHeight = -1;
    [Stored("preferredWidth")] float _preferredWidth = -1;
    [Stored("preferredHeight")] float _preferredHeight = -1;
    [Stored("flexibleWidth")] float _flexibleWidth = -1;
    [Stored("flexibleHeight")] float _flexibleHeight = -1;
    /// <summary>
    /// Starts above the 0 that LayoutGroup gives by default.
    /// </summary>
    [Stored("priority")] int _priority = 1;

    public virtual bool ignoreLayout { get => _ignoreLayout; set { _ignoreLayout = value; Changed(); } }
    public virtual float minWidth { get => _minWidth; set { _minWidth = value; Changed(); } }
    public virtual float minHeight { get => _minHeight; set { _minHeight = value; Changed(); } }
    public virtual float preferredWidth { get => _preferredWidth; set { _preferredWidth = value; Changed(); } }
    public virtual float preferredHeight { get => _preferredHeight; set { _preferredHeight = value; Changed(); } }
    public virtual float flexibleWidth { get => _flexibleWidth; set { _flexibleWidth = value; Changed(); } }
    public virtual float flexibleHeight { get => _flexibleHeight; set { _flexibleHeight = value; Changed(); } }
    public virtual int layoutPriority { get => _priority; set { _priority = value; Changed(); } }

    public virtual void CalculateLayoutInputHorizontal() { }
    public virtual void CalculateLayoutInputVertical() { }

    public override void OnEnable() => Changed();
    public override void OnDisable() => Changed();
    public override void OnTransformParentChanged() => Changed();

    /// <summary>
    /// Setters call this without comparing values, so assigning the same number again also marks
    /// the layout dirty.
    /// </summary>
    void Changed() => Layout.MarkDirty((Rectangle)transform);
}
