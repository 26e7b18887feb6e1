using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>One file of a font: which characters it has, how wide they are, and their outlines.</summary>
sealed class FontFile
{
    static readonly Dictionary<string, FontFile> shared = new();

    // Widths are exact at any size when they are measured large and without fitting them to pixels.
    const float MeasuredSize = 1024;

    readonly SKTypeface typeface;
    readonly SKFont measuring;
    readonly Dictionary<int, ushort> glyphs = new();
    readonly Dictionary<ushort, float> widths = new();
    bool isShared;

    public FontFile(byte[] bytes)
    {
        // Fonts are large, so the library reads them where they are.
        GCHandle pin = GCHandle.Alloc(bytes, GCHandleType.Pinned);
        using SKData data = SKData.Create(pin.AddrOfPinnedObject(), bytes.Length, (_, _) => pin.Free());
        typeface = SKTypeface.FromData(data) ?? throw new FormatException("this is no font file, or it is damaged");
        measuring = Sized(MeasuredSize);
    }

    /// <summary>
    /// A file of the package or the system. Such files are large, and a client that starts anew in the same process shows the
    /// same ones, so they stay open.
    /// </summary>
    /// <param name="version">Tells it from all others.</param>
    /// <param name="read">Gives its bytes; null when it is missing.</param>
    public static FontFile Shared(string version, Func<byte[]> read)
    {
        if (shared.TryGetValue(version, out FontFile file)) return file;
        return read() is { } bytes ? shared[version] = new FontFile(bytes) { isShared = true } : null;
    }

    SKFont Sized(float size) => new(typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None };

    /// <summary>The number of the character's picture in this file; 0 when it has none.</summary>
    public ushort Glyph(int character)
    {
        if (!glyphs.TryGetValue(character, out ushort glyph)) glyphs[character] = glyph = measuring.GetGlyph(character);
        return glyph;
    }

    /// <summary>As a share of the font size.</summary>
    public float Width(ushort glyph)
    {
        if (!widths.TryGetValue(glyph, out float width)) widths[glyph] = width = measuring.GetGlyphWidths([glyph])[0] / MeasuredSize;
        return width;
    }

    /// <summary>The outline around the origin of the base line, with y downwards; null for characters that show nothing.</summary>
    public SKPath Outline(ushort glyph, float size)
    {
        using SKFont font = Sized(size);
        SKPath path = font.GetGlyphPath(glyph);
        if (path is not { IsEmpty: true }) return path;
        path.Dispose();
        return null;
    }

    public void Free()
    {
        if (isShared) return;
        measuring.Dispose();
        typeface.Dispose();
    }
}
