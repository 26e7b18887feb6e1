namespace Engine;

/// <summary>Lays out a text that no label shows, for code that measures or takes the vertices.</summary>
public sealed class TextGenerator
{
    readonly List<MeshVertex> corners = new();

    /// <summary>The lines and quads behind the vertices.</summary>
    public TextLayout layout { get; } = new();

    /// <summary>Four a visible character, in its order of corners, and four more at the end, which callers leave out.</summary>
    public IReadOnlyList<MeshVertex> vertices => corners;

    /// <summary>Lays the text out anew. False without a font.</summary>
    public bool Populate(string text, in TextSettings settings)
    {
        layout.Lay(text, settings);
        corners.Clear();
        Span<MeshVertex> quad = stackalloc MeshVertex[4];
        foreach (TextQuad one in layout.quads)
        {
            one.Corners(quad);
            corners.AddRange(quad);
        }
        new TextQuad { color = settings.color }.Corners(quad);
        corners.AddRange(quad);
        return settings.font != null;
    }

    public float GetPreferredWidth(string text, TextSettings settings)
    {
        settings.wrap = false;
        return layout.Measure(text, settings).x;
    }

    /// <summary>At the width of the settings' area, when they wrap.</summary>
    public float GetPreferredHeight(string text, in TextSettings settings) => layout.Measure(text, settings).y;
}
