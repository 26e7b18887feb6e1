/*
 * Holds a value and a size, both from 0 to 1, and shows them by placing the handle's anchors on
 * its parent. A press or drag goes through Follow, which turns the pointer's place into a value.
 * Set limits it, and only if the value seen from outside changed does it move the handle and raise
 * the event. The stored value stays unrounded; rounding to steps happens when it is read.
 */
namespace Engine;

/// <summary>A bar whose handle shows which part of something longer is in view.</summary>
public class Scrollbar : Selectable
{
    [Stored("handle")] Rectangle _handle;
    [Stored("direction")] Direction _direction;
    [Stored("value")] float _value;
    [Stored("size")] float _size = 0.2f;
    [Stored("steps")] int _steps;

    public BoundEvent<float> onValueChanged = new();

    /// <summary>
    /// Distance along the axis from the handle's middle to the pointer, taken at the press and kept
    /// for the drag, so that the handle does not jump.
    /// </summary>
    float grip;

    /// <summary>Its parent is the line it moves on.</summary>
    public Rectangle handle { get => _handle; set { _handle = value; Show(); } }
    public Direction direction { get => _direction; set { _direction = value; Show(); } }

    /// <summary>The handle's share of the line.</summary>
    public float size { get => _size; set { value = Maths.Clamp01(value); if (_size == value) return; _size = value; Show(); } }

    /// <summary>Values that it stops at; 0 for all.</summary>
    public int steps { get => _steps; set { _steps = value; Set(_value, true); } }

    /// <summary>From 0 to 1.</summary>
    public float value
    {
        // With 5 steps the stops are 0, 0.25, 0.5, 0.75 and 1: a stored 0.6 gives 2.4, rounds to 2
        // and reads as 0.5. With 1 step or fewer nothing is rounded, which also avoids dividing by
        // zero.
        get => _steps > 1 ? MathF.Round(_value * (_steps - 1)) / (_steps - 1) : _value;
        set => Set(value, true);
    }

    /// <summary>Changes the value without raising the event.</summary>
    public void SetSilently(float value) => Set(value, false);

    /// <summary>
    /// Compares rounded values: with 5 steps, going from 0.5 to 0.6 stores the new number but moves
    /// nothing and raises no event.
    /// </summary>
    protected virtual void Set(float wanted, bool tell)
    {
        float before = value;
        _value = Maths.Clamp01(wanted);
        if (before == value) return;
        Show();
        if (tell) onValueChanged.Invoke(value);
    }

    int axis => _direction is Direction.LeftToRight or Direction.RightToLeft ? 0 : 1;
    /// <summary>
    /// True when value 0 lies at the right or upper end, against the direction of the coordinates.
    /// </summary>
    bool reversed => _direction is Direction.RightToLeft or Direction.TopToBottom;

    void Show()
    {
        if (_handle == null) return;
        // The handle travels over what its own size leaves free. Size 0.2 and value 0.5 give
        // anchors 0.4 to 0.6; reversed with value 0 they are 0.8 to 1.
        float from = (reversed ? 1 - value : value) * (1 - _size);
        // Across the axis the anchors stay at 0 and 1, so the handle spans the whole width of the
        // line.
        Vector2 min = Vector2.zero, max = Vector2.one;
        min[axis] = from;
        max[axis] = from + _size;
        _handle.anchorMin = min;
        _handle.anchorMax = max;
    }

    public override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    public override void OnDidApplyAnimationProperties()
    {
        // Places the handle from the fields as they are now, without raising the event.
        Show();
        base.OnDidApplyAnimationProperties();
    }

    bool Mine(PointerEvent e) => IsActive() && IsInteractable() && e.button == PointerEvent.Button.Left;

    public override void OnPointerDown(PointerEvent e)
    {
        if (!Mine(e)) return;
        base.OnPointerDown(e);
        if (_handle == null || !_handle.ScreenToLocal(e.position, e.pressCamera, out Vector2 held)) return;
        // Beside the handle, its middle comes to the pointer.
        grip = _handle.Contains(e.position, e.pressCamera) ? (held - _handle.rect.center)[axis] : 0;
        Follow(e);
    }

    /// <summary>
    /// The handle follows from the first movement, without waiting for the usual drag distance.
    /// </summary>
    public override void OnInitializePotentialDrag(PointerEvent e) => e.useDragThreshold = false;

    public override void OnDrag(PointerEvent e)
    {
        if (Mine(e)) Follow(e);
    }

    void Follow(PointerEvent e)
    {
        if (_handle == null || _handle.parent is not Rectangle line || !line.ScreenToLocal(e.position, e.pressCamera, out Vector2 point)) return;
        // The length that the handle's middle can travel. On a line of 200 with size 0.2 it is
        // 160, and a pointer at 100 with no grip gives (100 - 20) / 160 = 0.5.
        float room = line.rect.size[axis] * (1 - _size);
        // A handle that fills the line has nowhere to go, and the division below needs a positive
        // length.
        if (room <= 0) return;
        float share = Maths.Clamp01((point[axis] - grip - line.rect.min[axis] - line.rect.size[axis] * _size / 2) / room);
        value = reversed ? 1 - share : share;
    }
}
