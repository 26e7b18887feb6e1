using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A beach ball, things that burst it, and a calm sea with islands.</summary>
sealed class DrawBallWayPictures : GameSprites
{
    protected override string Game => "drawballway";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("ball", 200, 200, Ball),
        new("warn", 200, 200, Warn),
        new("flag", 200, 200, Flag),
        new("wave", 1000, 64, c => { for (int i = 0; i < 16; i++) c.Path($"M{i * 6.25f} 100 Q{i * 6.25f + 3.125f} -60 {i * 6.25f + 6.25f} 100 Z", Plain(Hue("blue"))); }),
        new("hill", 1000, 400, c => Island(c, Mix("teal-light", "sky-light", 0.45f), Mix("teal-light", "white", 0.2f))),
        new("island", 1000, 400, c => Island(c, Mix("green", "teal-light", 0.5f), Mix("green-light", "teal-light", 0.5f))),
        new("cloud", 400, 200, c => c.Path("M14 88 A18 28 0 0 1 16 44 A20 36 0 0 1 46 24 A18 30 0 0 1 74 42 A15 24 0 0 1 86 88 Z", Plain(SKColors.White.WithAlpha(225)))),
    ];

    /// <summary>Strips, tiles, and what the spot shader shows whole.</summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("mine", 256, 256, Mine),
        new("storm", 256, 256, Storm),
        new("saw", 256, 256, Saw),
        new("finish", 200, 200, Checks),
        new("road", 1440, 220, Road),
        new("sky", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Hue("sky"), Mix("sky-light", "cream", 0.6f)))),
        new("haze", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Hue("cream", 0), Hue("cream", 0.8f)))),
        new("sea", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Hue("blue"), Hue("blue-dark"), 0, 45))),
        new("spot1", 128, 128, c => Splash(c, 7)),
        new("spot2", 128, 128, c => Splash(c, 9)),
        new("spot3", 128, 128, c => Splash(c, 11)),
    ];

    static void Ball(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 49, Plain(Hue("red-dark")));
        for (int i = 0; i < 6; i++)
            canvas.DrawArc(new SKRect(5, 5, 95, 95), i * 60, 60, true, Plain(i % 2 == 0 ? Hue("white") : i == 1 ? Hue("red") : i == 3 ? Hue("yellow") : Hue("orange")));
        canvas.DrawCircle(50, 50, 11, Plain(Hue("white")));
        canvas.DrawCircle(50, 50, 11, Plain(Hue("red-dark")).Pen(3));
    }

    static void Eyes(SKCanvas canvas, float y)
    {
        foreach (int side in new[] { -1, 1 })
        {
            canvas.DrawCircle(50 + side * 11, y, 8, Plain(SKColors.White));
            canvas.DrawCircle(50 + side * 9, y + 1, 4, Plain(Hue("ink")));
            canvas.DrawLine(50 + side * 3, y - 5, 50 + side * 20, y - 13, Plain(Hue("ink")).Pen(5));
        }
    }

    static void Around(SKCanvas canvas, int count, string path, SKPaint paint)
    {
        for (int i = 0; i < count; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 360f / count, 50, 50);
            canvas.Path(path, paint);
            canvas.Restore();
        }
    }

    static void Mine(SKCanvas canvas)
    {
        Around(canvas, 10, "M40 22 L50 2 L60 22 Z", Plain(Hue("purple-dark")).Pen(2));
        Around(canvas, 10, "M40 22 L50 2 L60 22 Z", Plain(Hue("purple-dark")));
        canvas.DrawCircle(50, 50, 36, Plain(Hue("purple-dark")));
        canvas.DrawCircle(50, 49, 32, Filled(Hue("purple"), Mix("purple", "purple-dark", 0.6f)));
        Eyes(canvas, 46);
        canvas.Path("M38 66 Q50 56 62 66", Plain(Hue("ink")).Pen(4));
    }

    static void Storm(SKCanvas canvas)
    {
        // The cloud's cheeks reach beyond its corners.
        canvas.Scale(0.92f, 0.92f, 48, 52);
        canvas.Path("M46 60 L34 82 L46 80 L40 98 L64 74 L52 75 L60 60 Z", Plain(Hue("yellow")));
        const string cloud = "M18 68 A18 18 0 0 1 18 34 A22 22 0 0 1 50 14 A20 20 0 0 1 80 32 A18 18 0 0 1 82 68 Z";
        canvas.Path(cloud, Plain(Hue("ink")).Pen(7));
        canvas.Path(cloud, Filled(Hue("slate"), Mix("slate", "ink", 0.6f)));
        Eyes(canvas, 45);
    }

    static void Saw(SKCanvas canvas)
    {
        Around(canvas, 12, "M38 20 L52 3 L62 20 Z", Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 50, 37, Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 50, 32, Filled(Hue("red"), Mix("red", "red-dark", 0.5f)));
        Eyes(canvas, 47);
        canvas.Path("M40 64 L60 64", Plain(Hue("ink")).Pen(5));
    }

    static void Warn(SKCanvas canvas)
    {
        const string sign = "M50 14 L90 84 L10 84 Z";
        canvas.Path(sign, Plain(Hue("red-dark")).Pen(18));
        canvas.Path(sign, Plain(Hue("yellow")).Pen(6));
        canvas.Path(sign, Plain(Hue("yellow")));
        canvas.Path("M50 38 L50 58", Plain(Hue("ink")).Pen(10));
        canvas.DrawCircle(50, 74, 5.5f, Plain(Hue("ink")));
    }

    /// <summary>With the finish line's pattern.</summary>
    static void Flag(SKCanvas canvas)
    {
        canvas.DrawLine(18, 8, 18, 96, Plain(Hue("ink")).Pen(9));
        canvas.DrawRect(22, 10, 72, 54, Plain(Hue("white")));
        for (int i = 0; i < 12; i++)
            if ((i % 4 + i / 4) % 2 == 0) canvas.DrawRect(22 + i % 4 * 18, 10 + i / 4 * 18, 18, 18, Plain(Hue("ink")));
        canvas.DrawRect(22, 10, 72, 54, Plain(Hue("ink")).Pen(4));
    }

    static void Checks(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, 100, 100, Plain(Hue("white")));
        canvas.DrawRect(0, 0, 50, 50, Plain(Hue("ink")));
        canvas.DrawRect(50, 50, 50, 50, Plain(Hue("ink")));
    }

    static void Island(SKCanvas canvas, SKColor below, SKColor above)
    {
        canvas.Path("M0 100 C10 96 12 40 26 38 C36 36 38 62 46 62 C56 62 58 8 70 8 C84 8 88 96 100 100 Z", Filled(above, below));
    }

    /// <summary>Three waves, for the hint.</summary>
    static void Road(SKCanvas canvas)
    {
        static string Point(int i, float side) => $"{i / 1.2f} {50 - 36.4f * MathF.Cos(i * MathF.Tau / 40) + side}";
        IEnumerable<int> steps = Enumerable.Range(0, 121);
        canvas.Path("M" + string.Join(" L", steps.Select(i => Point(i, -6)).Concat(steps.Reverse().Select(i => Point(i, 6)))) + " Z", Plain(Hue("purple")));
    }

    static void Splash(SKCanvas canvas, int drops)
    {
        canvas.DrawCircle(50, 50, 26, Plain(Hue("orange")));
        for (int i = 0; i < drops; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / drops);
            float reach = 30 + i * 5 % 13;
            canvas.DrawLine(50, 50, 50 + cos * reach, 50 + sin * reach, Plain(Hue("orange")).Pen(9));
        }
    }
}
