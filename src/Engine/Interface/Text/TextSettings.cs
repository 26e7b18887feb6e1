namespace Engine;

/// <summary>Everything that decides how a text is laid out.</summary>
public record struct TextSettings
{
    public TextSettings(Font font, float size)
    {
        this.font = font;
        this.size = size;
        color = Color.white;
        lineSpacing = sharpness = 1;
    }

    public Font font;

    /// <summary>The width of a Chinese character.</summary>
    public float size;
    public FontStyle style;
    public Color color;

    /// <summary>1 makes lines 1.2 times as high as the font size.</summary>
    public float lineSpacing;
    public Alignment alignment;

    /// <summary>Where the text stands. Without a size it runs from that point as the alignment says.</summary>
    public Rect area;

    /// <summary>Lines end at the area's width; otherwise they run on.</summary>
    public bool wrap;

    /// <summary>Lines that do not fit the area's height are left out, except the first.</summary>
    public bool cut;

    /// <summary>Whether marks such as &lt;b&gt; are obeyed.</summary>
    public bool marks;

    /// <summary>How many real pixels a unit covers where the text shows.</summary>
    public float sharpness;

    /// <summary>The width of an outline around each character, from 0 to 1.</summary>
    public float outline;
}
