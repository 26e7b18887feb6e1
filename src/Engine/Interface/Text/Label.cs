namespace Engine;

/// <summary>Shows a text in its rectangle.</summary>
public partial class Label : Graphic, ILayoutElement
{
    [Stored("text")] string _text = "";
    [Stored("font")] Font _font;
    [Stored("fontSize")] float _fontSize = 32;
    [Stored("style")] FontStyle _style;
    [Stored("lineSpacing")] float _lineSpacing = 1;
    [Stored("alignment")] Alignment _alignment;
    [Stored("wrap")] bool _wrap = true;
    [Stored("cut")] bool _cut;
    [Stored("marks")] bool _marks = true;

    static readonly HashSet<Label> shown = new();

    /// <summary>Never null; null becomes an empty text.</summary>
    public virtual string text { get => _text; set => Set(ref _text, value ?? ""); }

    /// <summary>Null takes <see cref="Font.standard"/>.</summary>
    public Font font
    {
        get => _font != null ? _font : Font.standard;
        set
        {
            if (_font == value) return;
            _font = value;
            SetAllDirty();
        }
    }

    /// <summary>The width of a Chinese character.</summary>
    public float fontSize { get => _fontSize; set => Set(ref _fontSize, value); }
    public FontStyle style { get => _style; set => Set(ref _style, value); }

    /// <summary>1 makes lines 1.2 times as high as the font size.</summary>
    public float lineSpacing { get => _lineSpacing; set => Set(ref _lineSpacing, value); }
    public Alignment alignment { get => _alignment; set => Set(ref _alignment, value); }

    /// <summary>Lines end at the rectangle's edge; otherwise they run on.</summary>
    public bool wrap { get => _wrap; set => Set(ref _wrap, value); }

    /// <summary>Lines below the rectangle are left out; otherwise they run on.</summary>
    public bool cut { get => _cut; set => Set(ref _cut, value); }

    /// <summary>Whether marks such as &lt;b&gt; and &lt;color=red&gt; are obeyed.</summary>
    public bool marks { get => _marks; set => Set(ref _marks, value); }

    /// <summary>Texts are as large as they say, whatever the canvas counts in.</summary>
    public float pixelsPerUnit => 1;

    /// <summary>The text that is laid out. Derived labels may show another one than they were given.</summary>
    protected virtual string shownText => _text;

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        SetVerticesDirty();
        SetLayoutDirty();
    }

    public override void OnEnable()
    {
        shown.Add(this);
        base.OnEnable();
    }

    public override void OnDisable()
    {
        shown.Remove(this);
        base.OnDisable();
    }

    /// <summary>Builds all labels with this font anew; null means all labels.</summary>
    public static void RebuildAll(Font font)
    {
        foreach (Label label in new List<Label>(shown))
            if (font == null || label.font == font) label.SetVerticesDirty();
    }

    internal static void ForgetAll()
    {
        shown.Clear();
        sharpness = 1;
    }
}
