/*
 * Makes the title in two languages, the plain cards and the hint pictures, each as a PNG of its
 * own. Make lists them; Title, Card and Texture choose the folder and what is painted, and all end
 * in Picture, which alone creates a surface. Unlike the drop pictures, these get one pixel per
 * drawing unit.
 */
using SkiaSharp;

namespace Art;

/// <summary>The name of the collection, and pictures that code asks for one by one: grounds of cards, and hints for those who read no English.</summary>
sealed class MenuPictures : Generator
{
    /// <summary>What the magnifier of each picture hint looks at.</summary>
    static readonly (string number, string part)[] hints =
    [
        ("05", "egg"), ("17", "clock"), ("22", "lamp"), ("25", "window"), ("40", "key"), ("41", "umbrella"), ("42", "snowman"), ("43", "sun"), ("44", "gift"), ("50", "book"), ("53", "mouse"),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return Title("title-en", "Think again", false);
        yield return Title("title-zh", "再想一想", true);
        foreach ((string name, string hue) in new[] { ("blue", "sky"), ("yellow", "yellow"), ("gray", "grey") }) yield return Card("tex_" + name, 220, 220, Toon.Hue(hue));
        yield return Card("signinsleep", 290, 340, Toon.Hue("sky-light"));
        yield return Card("signinawake", 290, 340, Toon.Hue("yellow"));
        yield return Texture("img_q_02", 200, 200, c => c.Put("bulb", 100, 100, 1.2f));
        yield return Texture("img_q_03", 200, 200, c => c.Put("magnifier", 100, 100, 1.2f));
        yield return Texture("img_pow", 200, 200, c => c.Shape("M100 8 L122 52 L170 28 L156 76 L194 100 L152 122 L172 172 L122 152 L100 194 L80 150 L30 174 L48 124 L6 100 L46 78 L28 28 L78 50 Z", Toon.Hue("orange")));
        // The numbers are strings, so that 05 keeps its zero in the file name.
        foreach ((string number, string part) in hints)
            yield return Texture("help" + number, 260, 200, c =>
            {
                c.Put(part, 90, 100, 0.9f);
                c.Put("magnifier", 180, 110);
            });
    }

    static GeneratedFile Card(string name, int width, int height, SKColor color) => Texture(name, width, height, c =>
    {
        c.Box(6, 6, width - 12, height - 12, 40, color, 9);
        c.Shine(38, 34, 8, 14, 45);
    });

    static GeneratedFile Texture(string name, int width, int height, Action<SKCanvas> paint) => Picture("res/texture/" + name, width, height, paint);

    static GeneratedFile Title(string name, string text, bool isChinese) => Picture("parts/" + name, 860, 300, c =>
    {
        // Four Chinese characters at 180 take about 720 of the 860; the English text has more
        // letters and gets the smaller size.
        using var font = new SKFont(Brush.Letters(isChinese), isChinese ? 180 : 140) { Embolden = true };
        c.RotateDegrees(-3, 430, 150);
        // The order matters, as each pass covers the middle of the one before. A line spreads half
        // its width to each side, so white shows 10 round the letters and ink 22, moved down by 8
        // like a shadow.
        foreach ((SKPaint pen, int down) in new[] { (Brush.Plain(Toon.Ink).Pen(44), 8), (Brush.Plain(Toon.White).Pen(20), 0), (Brush.Plain(Toon.Hue("orange")), 0) })
            c.DrawText(text, 430, 200 + down, SKTextAlign.Center, font, pen);
    });

    static GeneratedFile Picture(string path, int width, int height, Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        paint(surface.Canvas);
        return new GeneratedFile("riveradazo/vuduzuzizo/" + path + ".png", Atlas.Png(surface, width, height), "pixelsPerUnit: 100");
    }
}
