/*
 * Paints the race's ruler, its icons, the dotted line and the crayon as vector shapes. Each entry
 * of Sprites pairs a name and a pixel size with a painter, and the painters draw in hundredths of
 * the sprite's width and height, whatever its size. The icons' names are the words that
 * DrawBreakLevel reads from the map, plus "flag", so renaming one here breaks the signs on the
 * ruler.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What lies on the way, drawn on a ruler, and the dots that lead the first stroke.</summary>
sealed class DrawBreakSprites : GameSprites
{
    protected override string Game => "drawbreak";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("ruler", 960, 130, Ruler),
        new("dots", 400, 140, Dots),
        new("crayon", 240, 80, Crayon),
        Icon("bumps", c => Form(c, "red", "M4 76 Q20 36 36 76 Q52 36 68 76 Q82 40 96 76 Z")),
        Icon("gap", c => { Form(c, "sky", "M28 60 H72 V88 H28 Z"); Form(c, "lime", "M6 40 H32 V88 H6 Z M68 40 H94 V88 H68 Z"); }),
        Icon("ball", Ball),
        Icon("wall", c => { Form(c, "red", "M22 14 H78 V88 H22 Z"); Form(c, "white", "M22 32 H78 V44 H22 Z M22 60 H78 V72 H22 Z"); }),
        Icon("crates", c => { Form(c, "orange", "M10 52 H48 V88 H10 Z M52 52 H90 V88 H52 Z M31 14 H69 V48 H31 Z"); }),
        Icon("step", c => Form(c, "lime", "M8 88 V62 H40 V20 H92 V88 Z")),
        Icon("ramp", c => Form(c, "lime", "M6 88 L86 26 V88 Z")),
        Icon("beam", c => Form(c, "violet", "M10 88 V20 H90 V88 H74 V40 H26 V88 Z")),
        Icon("coconuts", c => { Form(c, "lime", "M50 24 Q22 2 6 34 Q30 22 46 34 H54 Q70 22 94 34 Q78 2 50 24 Z"); foreach ((float x, float y) in new[] { (26f, 58f), (50f, 78f), (74f, 58f) }) Nut(c, x, y); }),
        Icon("flag", Flag),
    ];

    static Drawn Icon(string name, Action<SKCanvas> paint) => new(name, 120, 120, paint);

    /// <summary>
    /// The outline is drawn first and the fill covers its inner half, so about 5.5 of the 11 stays
    /// visible around the form.
    /// </summary>
    static void Form(SKCanvas canvas, string hue, string path)
    {
        canvas.Path(path, Plain(Hue("ink")).Pen(11));
        canvas.Path(path, Plain(Hue(hue)));
    }

    static void Ruler(SKCanvas canvas)
    {
        // The darker plate starts and ends lower than the one above it, and shows as a thick lower
        // edge. Radii of 2 and 15 are both about 19 pixels at 960 by 130, so the corners look
        // round.
        canvas.DrawRoundRect(0, 5, 100, 95, 2, 15, Plain(Hue("yellow-dark")));
        canvas.DrawRoundRect(0, 0, 100, 94, 2, 15, Filled(Mix("yellow-light", "yellow", 0.45f), Hue("yellow")));
        // Marks from 2 to 98, every fourth one longer; half the width is taken off to centre each
        // on its place.
        for (int i = 0; i <= 48; i++) canvas.DrawRect(2 + i * 2 - 0.1f, 0, 0.2f, i % 4 == 0 ? 22 : 12, Plain(Hue("brown", 0.7f)));
    }

    static void Dots(SKCanvas canvas)
    {
        const int Steps = 16;
        for (int i = 0; i <= Steps; i++)
        {
            // A roof of two straight lines: from 92 at the left up to 8 in the middle and down to
            // 92 again, as y grows downwards.
            float x = 3 + 94f * i / Steps, y = 8 + 84 * MathF.Abs(i * 2f / Steps - 1);
            // Unequal radii make round dots: 1.6 of 400 pixels and 4.6 of 140 are both about 6.4.
            canvas.DrawOval(x, y, 1.6f, 4.6f, Plain(Hue("sky-dark")));
        }
    }

    static void Crayon(SKCanvas canvas)
    {
        const string form = "M4 14 H66 L94 42 Q98 50 94 58 L66 86 H4 Z";
        canvas.Path(form, Plain(Hue("ink")).Pen(5));
        canvas.Path(form, Plain(new SKColor(0xff, 0x5a, 0x3c)));
        canvas.Path("M14 14 H56 V86 H14 Z", Plain(Hue("ink")));
        canvas.Path("M18 14 H52 V86 H18 Z", Plain(Hue("yellow-light")));
    }

    static void Ball(SKCanvas canvas)
    {
        canvas.Path("M50 2 V40", Plain(Hue("ink")).Pen(8));
        string points = "";
        for (int i = 0; i < 16; i++)
        {
            // Sixteen corners, 22.5 degrees apart and in turn far and near, make eight spikes.
            // Sine for x and minus cosine for y start at the top: corner 0 is at 50, 18 and corner
            // 4 at 89, 57.
            float angle = i * MathF.PI / 8, far = i % 2 == 0 ? 39 : 24;
            // Invariant, since a decimal comma would garble the path.
            points += FormattableString.Invariant($"{(i == 0 ? "M" : "L")}{50 + far * MathF.Sin(angle):0.#} {57 - far * MathF.Cos(angle):0.#} ");
        }
        Form(canvas, "red", points + "Z");
        canvas.DrawCircle(50, 57, 20, Plain(Hue("slate")));
    }

    static void Nut(SKCanvas canvas, float x, float y)
    {
        canvas.DrawCircle(x, y, 16, Plain(Hue("ink")));
        canvas.DrawCircle(x, y, 12, Plain(Hue("brown")));
    }

    static void Flag(SKCanvas canvas)
    {
        canvas.Path("M18 8 V94", Plain(Hue("ink")).Pen(10));
        Form(canvas, "white", "M22 12 H92 V60 H22 Z");
        // Four columns of 17.5 and three rows of 16 fill the white form exactly. Adding the row
        // shifts the pattern; with i alone, rows of four would line up into stripes.
        for (int i = 0; i < 12; i++)
            if ((i + i / 4) % 2 == 0) canvas.DrawRect(22 + i % 4 * 17.5f, 12 + i / 4 * 16, 17.5f, 16, Plain(Hue("ink")));
    }
}
