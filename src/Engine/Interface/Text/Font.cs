namespace Engine;

/// <summary>
/// An ordered list of font files: a character comes from the first one that has it. So Latin letters can come from one
/// file and Chinese characters from the next.
/// </summary>
public sealed partial class Font : EngineObject
{
    const int Blank = ' ', NoBreakBlank = 0xa0, WideBlank = 0x3000;

    readonly FontFile[] files;
    readonly FontFile bold;
    readonly Dictionary<(int character, bool bold), (FontGlyph glyph, float width)> known = new();
    readonly GlyphAtlas atlas = new();

    /// <summary>After the texture started anew, for instance larger. Texts that show the font rebuild themselves.</summary>
    public static event Action<Font> textureRebuilt;

    /// <param name="files">The bytes of TrueType or OpenType files.</param>
    /// <param name="bold">Bold characters for as many as it has; those of the other files are drawn thicker.</param>
    public Font(IReadOnlyList<byte[]> files, byte[] bold = null) : this(files.Select(file => new FontFile(file)).ToArray(), bold is null ? null : new FontFile(bold)) { }

    internal Font(FontFile[] files, FontFile bold)
    {
        if (files.Length == 0) throw new ArgumentException("a font needs at least one file", nameof(files));
        this.files = files;
        this.bold = bold;
    }

    /// <summary>The size for texts that name none.</summary>
    public float fontSize { get; set; } = 32;

    /// <summary>All characters that were shown lately, as opacity.</summary>
    public Texture texture => atlas.texture;

    /// <summary>Whether any of the files has this character.</summary>
    public bool Has(int character) => Array.Exists(files, f => f.Glyph(character) != 0);

    /// <summary>How far a character moves the pen, in pixels at this size.</summary>
    public float Advance(int character, float size, FontStyle style = FontStyle.Normal) => Find(character, style).width * size;

    /// <summary>The same for one 16-bit unit of a text. False when the font cannot show it.</summary>
    public bool GetAdvance(char character, float size, FontStyle style, out float advance)
    {
        bool shown = character is '\t' or (char)NoBreakBlank or (char)WideBlank || Has(character);
        advance = shown ? Advance(character, size, style) : 0;
        return shown;
    }

    /// <summary>Draws characters into the texture ahead of time, so that showing them costs less.</summary>
    public void Prepare(string text, float size, FontStyle style = FontStyle.Normal)
    {
        foreach (System.Text.Rune rune in text.EnumerateRunes()) Picture(Find(rune.Value, style).glyph, size, 0);
    }

    internal (FontGlyph glyph, float width) Find(int character, FontStyle style)
    {
        var key = (character, (style & FontStyle.Bold) != 0);
        if (!known.TryGetValue(key, out var found)) known[key] = found = Search(character, key.Item2);
        return found;
    }

    (FontGlyph, float) Search(int character, bool wantsBold)
    {
        switch (character)
        {
            case '\t': return (default, Find(Blank, FontStyle.Normal).width * 4);
            case NoBreakBlank: return (default, Find(Blank, FontStyle.Normal).width);
            case WideBlank: return (default, 1);
            case < Blank: return default;
        }
        if (wantsBold && bold is not null && bold.Glyph(character) is var thick and not 0) return (new FontGlyph(bold, thick, false), bold.Width(thick));
        FontFile file = Array.Find(files, f => f.Glyph(character) != 0) ?? files[0];
        ushort glyph = file.Glyph(character);
        return (new FontGlyph(file, glyph, wantsBold), file.Width(glyph));
    }

    internal GlyphPicture Picture(in FontGlyph glyph, float pixels, float stroke)
    {
        if (glyph.file is null) return default;
        GlyphPicture picture = atlas.Get(glyph, pixels, stroke, out bool restarted);
        if (restarted) Rebuilt();
        return picture;
    }

    /// <summary>Changes when pictures fetched before are void.</summary>
    internal int generation => atlas.generation;

    void Rebuilt()
    {
        Label.RebuildAll(this);
        Guard.Each(textureRebuilt, one => one(this));
    }

    protected internal override void Release()
    {
        atlas.Free();
        foreach (FontFile file in files) file.Free();
        bold?.Free();
    }
}
