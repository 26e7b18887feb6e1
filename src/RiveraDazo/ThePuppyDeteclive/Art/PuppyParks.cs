/*
 * Paints one park and one separate lawn for each season, from a table of colours. All turns each
 * row of the table into two named pieces, and their lambdas call Park or Lawn when the piece is
 * painted. Park works from back to front and calls Lawn for its middle part, so both pictures
 * share one way of painting grass. Nothing is random: places come from Scatter, and a repeated run
 * gives the same picture.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The park in four seasons: sky and trees behind the magnifying glass, a lawn for the dogs, and a path at the lower edge.</summary>
static class PuppyParks
{
    /// <summary>Pixels, 60 a metre. The lawn is also painted alone, wide enough to be pulled sideways.</summary>
    const int Width = 1080, Height = 1920, LawnTop = 612, LawnHeight = 1090, WideWidth = 1920;

    sealed record Season(string Name, SKColor Sky, SKColor Horizon, SKColor Far, SKColor Near, SKColor Lawn, SKColor Shade, SKColor Stripe, SKColor Path, SKColor[] Flowers);

    /// <summary>
    /// Each name goes into the picture names, such as park-summer and lawn-summer, so renaming a
    /// season renames its pictures.
    /// </summary>
    static readonly Season[] seasons =
    [
        new("summer", Mix("sky", "sky-light", 0.5f), Mix("sky-light", "white", 0.6f), Mix("green", "teal", 0.35f), Mix("green", "lime", 0.2f),
            Mix("lime", "green", 0.35f), Mix("green", "lime", 0.35f), Mix("lime", "lime-light", 0.4f), Mix("yellow-light", "orange-light", 0.5f), [Hue("white"), Hue("yellow")]),
        new("autumn", Mix("sky-light", "sky", 0.3f), Mix("cream", "yellow-light", 0.35f), Mix("red", "orange", 0.45f), Mix("orange", "yellow", 0.35f),
            Mix("lime", "yellow-light", 0.4f), Mix("green", "yellow", 0.45f), Mix("yellow-light", "lime-light", 0.5f), Mix("brown-light", "orange-light", 0.5f), [Hue("orange"), Mix("red", "orange", 0.3f)]),
        new("winter", Mix("blue-light", "violet-light", 0.35f), Mix("pink-light", "white", 0.5f), Mix("teal-dark", "sky", 0.4f), Mix("teal", "sky-light", 0.5f),
            Mix("sky-light", "white", 0.45f), Mix("sky-light", "blue-light", 0.5f), Mix("sky-light", "white", 0.8f), Mix("blue-light", "slate", 0.25f), [Hue("white"), Mix("sky-light", "white", 0.7f)]),
        new("spring", Mix("sky-light", "pink-light", 0.3f), Mix("white", "pink-light", 0.3f), Mix("pink", "pink-light", 0.45f), Mix("pink-light", "white", 0.25f),
            Mix("lime-light", "green", 0.4f), Mix("green", "teal-light", 0.35f), Mix("lime-light", "white", 0.2f), Mix("cream", "orange-light", 0.45f), [Hue("pink-light"), Hue("white"), Hue("violet-light")]),
    ];

    public static IEnumerable<Drawn> All => seasons.SelectMany(season => new Drawn[]
    {
        PuppyPictures.Piece("park-" + season.Name, Width, Height, c => Park(c, season)),
        PuppyPictures.Piece("lawn-" + season.Name, WideWidth, LawnHeight, c => Lawn(c, season, WideWidth)),
    });

    /// <summary>The same numbers each time, without an order that one could see.</summary>
    static float Scatter(int i, float step, float range) => i * step % range;

    /// <summary>
    /// Later layers hide the lower ends of earlier ones, so the order must stay. The lowest far
    /// tree reaches down to 569 + 105 = 674, well below the lawn's top at 612.
    /// </summary>
    static void Park(SKCanvas c, Season season)
    {
        c.DrawRect(0, 0, Width, LawnTop, Filled(season.Sky, season.Horizon, 0, 560));
        // Two clouds of three circles each. The white is translucent and each circle is painted
        // alone, so overlaps look denser.
        foreach ((float x, float y, float r) in new[] { (150f, 330f, 60f), (230f, 300f, 80f), (320f, 335f, 58f), (800f, 220f, 50f), (870f, 195f, 66f), (945f, 225f, 48f) })
            c.DrawCircle(x, y, r, Plain(SKColors.White.WithAlpha(170)));
        for (int i = 0; i < 9; i++) Tree(c, i * 140 - 20, 545 + i % 2 * 24, 105, season.Far);
        for (int i = 0; i < 9; i++) Tree(c, i * 140 + 40, 596 - i % 3 * 14, 84, season.Near);
        c.Save();
        // Lawn paints from its own zero point; the restore afterwards matters because the path is
        // placed in pixels of the whole picture.
        c.Translate(0, LawnTop);
        Lawn(c, season, Width);
        c.Restore();
        const int Path = LawnTop + LawnHeight;
        // The path begins at 612 + 1090 = 1702 and covers the lower 16 pixels of this strip, which
        // leaves a shaded edge of 10.
        c.DrawRect(0, Path - 10, Width, 26, Plain(season.Shade));
        c.DrawRect(0, Path, Width, Height - Path, Filled(season.Path, Darker(season.Path), Path, Height));
        for (int i = 0; i < 26; i++) c.DrawOval(Scatter(i, 397, Width), Path + 26 + Scatter(i, 83, 180), 14 + i % 3 * 5, 7 + i % 2 * 3, Plain(SKColors.White.WithAlpha(60)));
    }

    /// <summary>
    /// Red keeps slightly more than green and blue, so the shade turns warmer: 255, 255, 255
    /// becomes 224, 219, 219. The result is opaque, whatever alpha came in.
    /// </summary>
    static SKColor Darker(SKColor color) => new((byte)(color.Red * 0.88f), (byte)(color.Green * 0.86f), (byte)(color.Blue * 0.86f));

    static void Tree(SKCanvas c, float x, float y, float r, SKColor color) => c.DrawCircle(x, y, r, Plain(color));

    static void Lawn(SKCanvas c, Season season, int width)
    {
        c.DrawRect(0, 0, width, LawnHeight, Filled(season.Lawn, season.Shade, 0, LawnHeight));
        for (int x = -108; x < width; x += 432) c.DrawRect(x, 0, 216, LawnHeight, Plain(season.Stripe.WithAlpha(90)));
        // The count grows with the width: 49 plants on 1080 pixels, 87 on 1920. Number 1 stands at
        // 331, 647 and number 2 at 662, 234. From number 4 on the two widths wrap differently, so
        // the wide lawn doesn't continue the park's.
        for (int i = 0; i < width / 22; i++)
        {
            float x = Scatter(i, 331, width), y = 30 + Scatter(i, 617, LawnHeight - 60);
            if (i % 3 == 0) Tuft(c, x, y, Darker(season.Shade));
            else Flower(c, x, y, season.Flowers[i % season.Flowers.Length]);
        }
    }

    static void Tuft(SKCanvas c, float x, float y, SKColor color) =>
        c.Path(FormattableString.Invariant($"M{x - 12} {y} Q{x - 10} {y - 12} {x - 16} {y - 20} M{x} {y} V{y - 26} M{x + 12} {y} Q{x + 10} {y - 12} {x + 16} {y - 20}"), Plain(color.WithAlpha(150)).Pen(5));

    static void Flower(SKCanvas c, float x, float y, SKColor color)
    {
        // Petals sit 72 degrees apart and overlap; the middle comes last to close the gap between
        // them.
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.DrawCircle(x + cos * 6, y + sin * 6, 4.6f, Plain(color));
        }
        c.DrawCircle(x, y, 3.6f, Plain(Hue("orange-light")));
    }
}
