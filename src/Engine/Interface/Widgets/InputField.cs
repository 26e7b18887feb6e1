namespace Engine;

/// <summary>A line or a page to type in. It takes characters, not keys, so that Chinese input works.</summary>
public partial class InputField : Selectable
{
    [Stored("text")] string _text = "";
    [Stored("label")] Label _label;
    [Stored("kind")] EditedText.Kind _kind;
    [Stored("limit")] int _limit;
    [Stored("multiLine")] bool _multiLine;

    /// <summary>Shows only while the field is empty.</summary>
    public Graphic placeholder;
    public Color caretColor = new(0.16f, 0.19f, 0.26f);
    public Color selectionColor = new(0.28f, 0.75f, 0.94f, 0.4f);

    public BoundEvent<string> onValueChanged = new();

    /// <summary>When the player is done, by Enter or by going elsewhere.</summary>
    public BoundEvent<string> onEndEdit = new();

    readonly EditedText edited = new();
    string before;

    public string text { get => _text; set => Set(value, true); }

    /// <summary>Shows what was typed.</summary>
    public Label label { get => _label; set { _label = value; Show(); } }

    /// <summary>What may be typed.</summary>
    public EditedText.Kind kind { get => _kind; set { _kind = value; Set(_text, true); } }

    /// <summary>The most characters it takes; 0 for any number.</summary>
    public int limit { get => _limit; set { _limit = value; Set(_text, true); } }

    /// <summary>Enter begins a new line instead of ending the edit.</summary>
    public bool multiLine { get => _multiLine; set { _multiLine = value; Set(_text, true); } }

    /// <summary>Whether it takes what is typed now.</summary>
    public bool isFocused { get; private set; }

    /// <summary>Changes the text without raising the event.</summary>
    public void SetSilently(string value) => Set(value, false);

    void Set(string wanted, bool tell)
    {
        Follow();
        edited.Set(wanted);
        Take(tell);
    }

    void Follow() => (edited.kind, edited.limit, edited.multiLine) = (_kind, _limit, _multiLine);

    /// <summary>Takes over what was edited.</summary>
    void Take(bool tell)
    {
        bool changed = _text != edited.text;
        _text = edited.text;
        Show();
        if (changed && tell) onValueChanged.Invoke(_text);
    }

    void Show()
    {
        if (_label != null)
        {
            _label.marks = false;
            _label.wrap = _multiLine;
            _label.text = _text;
        }
        if (placeholder != null) placeholder.enabled = _text.Length == 0;
        blink = 0;
    }

    public override void OnEnable()
    {
        base.OnEnable();
        _text ??= "";
        Set(_text, false);
    }

    public override void OnDisable()
    {
        EndEdit();
        base.OnDisable();
    }

    /// <summary>Begins to take what is typed, with all of the text selected.</summary>
    public void Activate() => Select();

    public override void OnSelect(InterfaceEvent e)
    {
        base.OnSelect(e);
        if (!IsInteractable() || isFocused) return;
        isFocused = true;
        before = _text;
        Input.textField = this;
        edited.SelectAll();
        MakeCaret();
    }

    public override void OnDeselect(InterfaceEvent e)
    {
        base.OnDeselect(e);
        EndEdit();
    }

    void EndEdit()
    {
        if (!isFocused) return;
        isFocused = false;
        if (ReferenceEquals(Input.textField, this)) Input.textField = null;
        if (caret != null) caret.enabled = false;
        ScrollToCaret();
        onEndEdit.Invoke(_text);
    }

    /// <summary>Gives the keys away and tells that the edit ended.</summary>
    public void Deactivate()
    {
        if (EventSystem.current is { } system && system.selected == gameObject) system.Select(null);
        else EndEdit();
    }
}
