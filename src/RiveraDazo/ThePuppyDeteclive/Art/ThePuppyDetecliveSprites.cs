/*
 * Draws the game's sprites in code and adds the lists of PuppyPictures and PuppyParks. Each Piece
 * couples a name and a canvas size with a drawing method, whose coordinates are fixed to that
 * size. Shapes are painted from back to front, so the order of calls within a method decides what
 * covers what.
 */
using SkiaSharp;
using static Art.Brush;
using static Art.PuppyPictures;

namespace Art;

/// <summary>A crowd of dogs, a detective's things, and the parks in which they meet.</summary>
sealed class ThePuppyDetecliveSprites : GameSprites
{
    protected override string Game => "thepuppydeteclive";

    /// <summary>
    /// The names are what prefabs ask for, as the dog template does with frost. A new canvas size
    /// needs new coordinates in its drawing method.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. All,
        Piece("lens", 400, 400, Lens), Piece("frost", 200, 200, Frost),
        Piece("glint", 280, 280, c => c.Path("M30 108 Q44 54 92 30", Plain(SKColors.White.WithAlpha(220)).Pen(18))),
        Piece("right", 160, 160, c => Mark(c, "green", "M44 84 L70 112 L118 54")), Piece("wrong", 160, 160, c => Mark(c, "red", "M52 52 L108 108 M108 52 L52 108")),
        Piece("paw", 100, 100, c => Paw(c, Plain(SKColors.White))),
        Piece("brush", 160, 160, Rubber), Piece("shine", 400, 400, Shine),
    ];

    protected override IEnumerable<Drawn> Pictures => PuppyParks.All;

    /// <summary>
    /// The white disc is 10 larger in radius than the coloured one, which leaves a rim around the
    /// badge.
    /// </summary>
    static void Mark(SKCanvas c, string hue, string path)
    {
        c.DrawCircle(80, 80, 74, Plain(SKColors.White));
        c.DrawCircle(80, 80, 64, Filled(Mix(hue, hue + "-light", 0.4f), Hue(hue), 16, 144));
        c.Path(path, Plain(SKColors.White).Pen(20));
    }

    static void Paw(SKCanvas c, SKPaint paint)
    {
        c.Path("M50 46 Q78 56 76 80 Q64 94 50 86 Q36 94 24 80 Q22 56 50 46 Z", paint);
        // Each toe turns about its own centre, and restoring the canvas keeps one toe's turn from
        // adding to the next.
        foreach ((float x, float y, float turn) in new[] { (16f, 46f, -24f), (36f, 24f, -8f), (64f, 24f, 8f), (84f, 46f, 24f) })
        {
            c.Save();
            c.RotateDegrees(turn, x, y);
            c.DrawOval(x, y, 10, 14, paint);
            c.Restore();
        }
    }

    /// <summary>A magnifying glass; its handle lies behind.</summary>
    static void Lens(SKCanvas c)
    {
        // The handle starts about 170 from the centre of the glass, inside the rim's radius of
        // 184, so the circles drawn later hide its round end. The wider dark stroke leaves an edge
        // of 9 on both sides of the brown one.
        c.Path("M310 310 L366 366", Plain(Mix("brown-dark", "ink", 0.3f)).Pen(62));
        c.Path("M310 310 L366 366", Plain(Hue("brown")).Pen(44));
        c.DrawCircle(190, 190, 184, Plain(Mix("yellow-dark", "brown-dark", 0.5f)));
        c.DrawCircle(190, 190, 174, Filled(Mix("yellow", "yellow-light", 0.5f), Mix("yellow", "orange", 0.4f), 10, 370));
        c.DrawCircle(190, 190, 148, Plain(Mix("yellow-dark", "brown-dark", 0.4f)));
        c.DrawCircle(190, 190, 140, Filled(Mix("sky-light", "white", 0.75f), Mix("sky-light", "white", 0.3f), 50, 330));
    }

    static void Frost(SKCanvas c)
    {
        c.DrawRoundRect(4, 4, 192, 192, 60, 60, Filled(Mix("sky-light", "white", 0.5f), Mix("sky", "sky-light", 0.5f), 0, 200));
        SKPaint pen = Plain(SKColors.White).Pen(8);
        // The path runs right across the middle, so three turns of 60 degrees make six arms.
        foreach (int turn in new[] { 0, 60, 120 })
        {
            c.Save();
            c.RotateDegrees(turn, 100, 100);
            c.Path("M100 24 V176 M84 38 L100 54 L116 38 M84 162 L100 146 L116 162", pen);
            c.Restore();
        }
    }

    /// <summary>Behind a dog that everybody should look at.</summary>
    static void Shine(SKCanvas c)
    {
        // Twelve wedges stand 30 degrees apart. Each is 48 wide at a height of 196, about 14
        // degrees, so gaps stay between the rays; the discs drawn afterwards cover the point where
        // they meet.
        for (int i = 0; i < 12; i++)
        {
            c.Save();
            c.RotateDegrees(i * 30, 200, 200);
            c.Path("M200 200 L176 4 H224 Z", Plain(Mix("yellow", "yellow-light", 0.5f).WithAlpha(210)));
            c.Restore();
        }
        c.DrawCircle(200, 200, 132, Plain(SKColors.White));
        c.DrawCircle(200, 200, 120, Filled(Mix("yellow-light", "white", 0.5f), Mix("yellow", "yellow-light", 0.5f), 70, 330));
    }

    static void Rubber(SKCanvas c)
    {
        c.DrawRoundRect(16, 50, 128, 78, 22, 22, Plain(Hue("pink-dark")));
        c.DrawRoundRect(22, 56, 116, 66, 17, 17, Filled(Hue("pink-light"), Hue("pink"), 50, 128));
        // Painted last, to cover the lower left of the pink: 22 to 72 of its 22 to 138.
        c.DrawRect(22, 84, 50, 38, Plain(Hue("blue")));
    }
}
