namespace Engine;

/// <summary>
/// Lays a text out: its lines, and a quad for each character that shows. Labels, texts in the world and
/// <see cref="TextGenerator"/> all use it. It can be used again and again, without garbage.
/// </summary>
public sealed partial class TextLayout
{
    /// <summary>The height of a line, and where the base line lies below its middle, as shares of the font size.</summary>
    const float LineHeight = 1.2f, BaseLine = 0.38f;

    // A Chinese character reaches this far below the base line.
    const float Depth = 0.12f;
    const float Lean = 0.2f;

    // Sizes that were just measured must fit again.
    const float Tolerance = 0.01f;

    readonly TextMarks marks = new();
    readonly List<TextPiece> pieces = new();
    readonly List<TextLine> lines = new();

    // The upper left corners of the lines.
    readonly List<Vector2> corners = new();
    TextSettings settings;
    int length;

    /// <summary>What shows, in the order of the text. None for blanks, marks and what was cut off.</summary>
    public List<TextQuad> quads { get; } = new();

    /// <summary>Thicker pictures of the same characters, to be drawn behind them; empty without an outline.</summary>
    public List<TextQuad> outlines { get; } = new();

    /// <summary>The widest line and all heights together.</summary>
    public Vector2 size { get; private set; }

    public int lineCount => lines.Count;

    /// <summary>Only measures.</summary>
    public Vector2 Measure(string text, in TextSettings with)
    {
        settings = with;
        quads.Clear();
        outlines.Clear();
        text ??= "";
        length = text.Length;
        marks.Read(text, settings, pieces);
        lines.Clear();
        if (settings.font != null) FindWidths();
        BreakLines();
        var whole = Vector2.zero;
        foreach (TextLine line in lines) whole = new Vector2(MathF.Max(whole.x, line.width), whole.y + line.height);
        return size = whole;
    }

    /// <summary>Measures, and makes the quads.</summary>
    public void Lay(string text, in TextSettings with)
    {
        Measure(text, with);
        if (settings.font == null) return;
        int generation;
        // When the font's texture starts anew on the way, what was fetched before is void.
        int tries = 0;
        do
        {
            generation = settings.font.generation;
            quads.Clear();
            outlines.Clear();
            PlaceLines();
        }
        while (settings.font.generation != generation && ++tries < 3);
    }

    void FindWidths()
    {
        foreach (ref TextPiece piece in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(pieces))
        {
            if (piece.isPlace) continue;
            (piece.glyph, float width) = settings.font.Find(piece.character, piece.style);
            piece.width = width * piece.size;
        }
    }

    void PlaceLines()
    {
        Rect area = settings.area;
        int shown = ShownLines(out float height);
        corners.Clear();
        int row = (int)settings.alignment / 3, column = (int)settings.alignment % 3;
        float top = area.yMax - (area.height - height) * row / 2;
        for (int i = 0; i < shown; i++)
        {
            TextLine line = lines[i];
            float x = area.xMin + (area.width - line.width) * column / 2;
            corners.Add(new Vector2(x, top));
            // On whole pixels, so that all characters of a line are equally sharp.
            float y = MathF.Round((top - line.height / 2 - line.size * BaseLine) * settings.sharpness) / settings.sharpness;
            for (int k = line.first; k < line.end; k++)
            {
                TextPiece piece = pieces[k];
                (piece.x, piece.line, piece.column) = (x, i, k - line.first);
                pieces[k] = piece;
                Show(piece, x, y);
                x += piece.width;
            }
            top -= line.height;
        }
    }

    int ShownLines(out float height)
    {
        height = size.y;
        if (!settings.cut) return lines.Count;
        int shown = lines.Count;
        while (shown > 1 && height > settings.area.height + Tolerance) height -= lines[--shown].height;
        return shown;
    }

    void Show(in TextPiece piece, float x, float y)
    {
        if (piece.isPlace)
        {
            quads.Add(new TextQuad { index = piece.index, line = piece.line, column = piece.column, color = piece.color, place = new Rect(x, y - piece.size * Depth, piece.width, piece.size) });
            return;
        }
        GlyphPicture picture = settings.font.Picture(piece.glyph, piece.size * settings.sharpness, 0);
        if (picture.isEmpty) return;
        quads.Add(Quad(piece, picture, x, y));
        if (settings.outline <= 0) return;
        // The full width reaches an eighth of the font size to each side.
        float stroke = piece.size * settings.sharpness * MathF.Min(1, settings.outline) / 4;
        outlines.Add(Quad(piece, settings.font.Picture(piece.glyph, piece.size * settings.sharpness, stroke), x, y));
    }

    TextQuad Quad(in TextPiece piece, in GlyphPicture picture, float x, float y)
    {
        Rect p = picture.place;
        float unit = 1 / settings.sharpness, lean = (piece.style & FontStyle.Italic) != 0 ? Lean * unit : 0;
        return new TextQuad
        {
            index = piece.index, line = piece.line, column = piece.column, color = piece.color, uv = picture.uv, upperLean = p.yMax * lean, lowerLean = p.yMin * lean,
            place = new Rect(x + p.x * unit, y + p.y * unit, p.width * unit, p.height * unit),
        };
    }
}
