namespace Engine;

/// <summary>A switch with a mark that shows when it is on.</summary>
public class Toggle : Selectable
{
    /// <summary>Real seconds in which the mark comes and goes.</summary>
    const float FadeTime = 0.1f;

    [Stored("isOn")] bool _isOn;
    [Stored("group")] ToggleGroup _group;

    /// <summary>Shows only while the toggle is on.</summary>
    public Graphic mark;

    /// <summary>Whether the mark fades, or comes at once.</summary>
    public bool fade = true;

    public BoundEvent<bool> onValueChanged = new();

    public new bool isOn { get => _isOn; set => Set(value, true); }

    /// <summary>Of the toggles in one group at most one is on.</summary>
    public ToggleGroup group
    {
        get => _group;
        set
        {
            if (_group != null) _group.Remove(this);
            _group = value;
            if (live) Join();
        }
    }

    /// <summary>Changes the value without raising the event.</summary>
    public void SetSilently(bool value) => Set(value, false);

    protected virtual void Set(bool value, bool tell)
    {
        if (_isOn == value) return;
        if (!value && live && _group != null && !_group.MayAllBeOff(this)) return;
        _isOn = value;
        if (value && live && _group != null) _group.SwitchOffOthers(this, tell);
        ShowMark(!fade);
        if (tell) onValueChanged.Invoke(value);
    }

    void ShowMark(bool instant)
    {
        if (mark != null) mark.CrossFadeAlpha(_isOn ? 1 : 0, instant ? 0 : FadeTime);
    }

    void Join()
    {
        if (_group == null) return;
        _group.Add(this);
        if (_isOn) _group.SwitchOffOthers(this, true);
    }

    public override void OnEnable()
    {
        base.OnEnable();
        Join();
        ShowMark(true);
    }

    public override void OnDisable()
    {
        if (_group != null) _group.Remove(this);
        base.OnDisable();
    }

    // The mark's own enabling may have reset what it shows.
    public override void Start() => ShowMark(true);

    public override void OnPointerClick(PointerEvent e)
    {
        if (e.button == PointerEvent.Button.Left) Flip();
    }

    public override void OnSubmit(InterfaceEvent e) => Flip();

    void Flip()
    {
        if (IsActive() && IsInteractable()) isOn = !_isOn;
    }
}
