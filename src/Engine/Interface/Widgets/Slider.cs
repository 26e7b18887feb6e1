/*
 * Keeps a number within a range and ties it to a knob and a fill. Every change of the number
 * through the properties or the pointer ends in Set, which limits, rounds and stores it, then
 * calls Show to move the parts and raises the event if asked. A press or drag goes through Follow,
 * which turns the pointer's place on the line into a share and hands it to normalizedValue.
 */
namespace Engine;

/// <summary>Sets a number by a knob on a line.</summary>
public class Slider : Selectable
{
    [Stored("fill")] Rectangle _fill;
    [Stored("handle")] Rectangle _handle;
    [Stored("direction")] Direction _direction;
    [Stored("minValue")] float _minValue;
    [Stored("maxValue")] float _maxValue = 1;
    [Stored("wholeNumbers")] bool _wholeNumbers;
    [Stored("value")] float _value;

    public BoundEvent<float> onValueChanged = new();

    /// <summary>From the pointer to the knob's middle while it is held.</summary>
    Vector2 grip;

    /// <summary>Reaches from the start of its parent to the value. A filled image is filled instead.</summary>
    public Rectangle fill { get => _fill; set { _fill = value; Show(); } }

    /// <summary>The knob; its parent is the line it moves on.</summary>
    public Rectangle handle { get => _handle; set { _handle = value; Show(); } }
    public Direction direction { get => _direction; set { _direction = value; Show(); } }
    /// <summary>
    /// Show is called as well because Set stops early when the number stays the same, though its
    /// share moves: 5 of 0 to 10 is 0.5, but of 0 to 20 only 0.25.
    /// </summary>
    public float minValue { get => _minValue; set { _minValue = value; Set(_value, true); Show(); } }
    public float maxValue { get => _maxValue; set { _maxValue = value; Set(_value, true); Show(); } }
    public bool wholeNumbers { get => _wholeNumbers; set { _wholeNumbers = value; Set(_value, true); } }

    public virtual float value { get => _wholeNumbers ? MathF.Round(_value) : _value; set => Set(value, true); }

    /// <summary>The value as a share of its range.</summary>
    public float normalizedValue
    {
        get => _maxValue == _minValue ? 0 : Maths.InverseLerp(_minValue, _maxValue, value);
        set => this.value = Maths.Lerp(_minValue, _maxValue, value);
    }

    /// <summary>Changes the value without raising the event.</summary>
    public void SetSilently(float value) => Set(value, false);

    protected virtual void Set(float wanted, bool tell)
    {
        // The limits may be given the wrong way round, and Math.Clamp throws when its lower one is
        // greater.
        float next = Math.Clamp(wanted, MathF.Min(_minValue, _maxValue), MathF.Max(_minValue, _maxValue));
        if (_wholeNumbers) next = MathF.Round(next);
        // NaN passes through the clamp, so it is refused here. An unchanged value raises no event.
        if (next.Equals(_value) || float.IsNaN(next)) return;
        _value = next;
        Show();
        if (tell) onValueChanged.Invoke(value);
    }

    int axis => _direction is Direction.LeftToRight or Direction.RightToLeft ? 0 : 1;
    bool reversed => _direction is Direction.RightToLeft or Direction.TopToBottom;

    void Show()
    {
        // From right to left a share of 0.25 puts the knob at 0.75 and the fill from 0.75 to 1. A
        // filled image gets the plain share.
        float share = normalizedValue, at = reversed ? 1 - share : share;
        if (_fill != null)
        {
            if (_fill.GetComponent<Image>() is { type: Image.Type.Filled } picture) picture.fillAmount = share;
            else SetAnchors(_fill, reversed ? at : 0, reversed ? 1 : at);
        }
        if (_handle != null) SetAnchors(_handle, at, at);
    }

    void SetAnchors(Rectangle part, float from, float to)
    {
        // Across the line the part keeps its full stretch from 0 to 1.
        Vector2 min = Vector2.zero, max = Vector2.one;
        min[axis] = from;
        max[axis] = to;
        part.anchorMin = min;
        part.anchorMax = max;
    }

    public override void OnEnable()
    {
        base.OnEnable();
        // Brings a stored value into range without an event; Show must follow, since Set skips it
        // for an unchanged value.
        Set(_value, false);
        Show();
    }

    public override void OnDidApplyAnimationProperties()
    {
        Show();
        base.OnDidApplyAnimationProperties();
    }

    Rectangle line => (_handle != null ? _handle.parent : _fill != null ? _fill.parent : transform) as Rectangle;

    bool Mine(PointerEvent e) => IsActive() && IsInteractable() && e.button == PointerEvent.Button.Left;

    public override void OnPointerDown(PointerEvent e)
    {
        // A press that is not for the slider ends before the base method, so it neither selects
        // nor marks it as down.
        if (!Mine(e)) return;
        base.OnPointerDown(e);
        // Stays zero when the press misses the knob, whose middle then goes to the pointer.
        grip = Vector2.zero;
        // Held at its edge, the knob must not jump under the pointer.
        if (_handle != null && _handle.Contains(e.position, e.pressCamera) && _handle.ScreenToLocal(e.position, e.pressCamera, out Vector2 held)) grip = held - _handle.rect.center;
        else Follow(e);
    }

    public override void OnInitializePotentialDrag(PointerEvent e) => e.useDragThreshold = false;

    public override void OnDrag(PointerEvent e)
    {
        if (Mine(e)) Follow(e);
    }

    void Follow(PointerEvent e)
    {
        // A line without length would mean dividing by zero.
        if (line is not { } on || on.rect.size[axis] <= 0 || !on.ScreenToLocal(e.position, e.pressCamera, out Vector2 point)) return;
        // On a line from -100 to 100, a pointer at 60 with a grip of 10 gives (60 - 10 + 100) /
        // 200 = 0.75.
        float share = Maths.Clamp01((point - grip - on.rect.min)[axis] / on.rect.size[axis]);
        normalizedValue = reversed ? 1 - share : share;
    }
}
