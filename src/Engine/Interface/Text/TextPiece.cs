namespace Engine;

/// <summary>A character of a text with what the marks around it say, or a kept place.</summary>
struct TextPiece
{
    public int index, character, line, column;
    public float size, width, x;
    public FontStyle style;
    public Color color;
    public FontGlyph glyph;

    /// <summary>Kept free for a picture.</summary>
    public bool isPlace;

    public readonly bool endsLine => !isPlace && character == '\n';

    /// <summary>A blank at which a line may end, and which does not count there.</summary>
    public readonly bool isBlank => !isPlace && character is ' ' or '\t' or 0x3000;

    /// <summary>Chinese, Japanese and Korean characters, between which lines may end; pictures are treated alike.</summary>
    public readonly bool isWide => isPlace || character is >= 0x2e80 and <= 0xd7ff or >= 0xf900 and <= 0xfaff or >= 0xfe30 and <= 0xfe4f
        or >= 0xff00 and <= 0xff60 or >= 0x20000 and <= 0x3ffff;
}
