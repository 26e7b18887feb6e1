/*
 * Paints the game's pictures in code and hands them to the base class in two lists, where an entry
 * joins a name and a size in pixels to a function that draws on a canvas. The painters count from
 * 0 to 100 across and down whatever the size, so shapes stretch in a picture that is not square.
 * Layers go from back to front, often a dark edge and then a lighter fill, so the order of the
 * calls matters. Both animals come from the same painters and differ in hue, ears and nose.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A dog and a cat as long as worms, and the hills that they crawl over. A cell has 200 pixels.</summary>
sealed class UlvikVadoDiraSprites : GameSprites
{
    protected override string Game => "ulvikvadodira";

    /// <summary>
    /// Both exceed the cell of 200 pixels. The body's oval is 92 units wide, 220.8 pixels of 240,
    /// so parts side by side overlap and the worm shows no gaps.
    /// </summary>
    const int Part = 240, Head = 280;

    /// <summary>Where the eyes are on a head, from its middle.</summary>
    const float EyeX = 14, EyeY = 45;

    /// <summary>
    /// Radii make up for the stretching: the bone's knobs are 11 by 24 units, which in 180 by 80
    /// pixels gives 19.8 by 19.2, nearly round. Changing a picture's proportions means changing its
    /// radii too.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. Animal("dog", "orange"),
        .. Animal("cat", "violet"),
        new("dogear", 96, 150, c => Ear(c, "M30 8 C70 0 96 40 84 78 C78 98 44 100 30 78 C16 58 12 20 30 8 Z", "orange-dark", "brown-dark")),
        new("catear", 110, 110, c => { Ear(c, "M12 92 L48 12 L92 84 Z", "violet", "violet-dark"); c.Path("M34 76 L49 38 L70 72 Z", Plain(Hue("pink"))); }),
        new("eye", 56, 68, Eye),
        new("dogmouth", 140, 100, c => Mouth(c, "ink", false)),
        new("dogmouthopen", 140, 130, c => Mouth(c, "ink", true)),
        new("catmouth", 140, 100, c => Mouth(c, "pink", false)),
        new("catmouthopen", 140, 130, c => Mouth(c, "pink", true)),
        new("shade", Part, Part, c => Shade(c, "M6 48 A44 38 0 0 1 94 48 A44 38 0 0 1 6 48 Z M20 80 H40 V92 H20 Z M60 80 H80 V92 H60 Z")),
        new("meat", 180, 180, Meat),
        new("fish", 180, 180, Fish),
        new("spikes", 200, 200, Spikes),
        new("gear", 200, 200, Gear),
        new("exit", 280, 300, Home),
        new("tuft", 100, 60, c => c.Path("M16 100 Q16 50 4 34 Q32 48 36 100 Z M40 100 Q42 40 50 6 Q62 44 60 100 Z M64 100 Q70 52 96 36 Q82 60 84 100 Z", Plain(Mix("green", "lime", 0.3f)))),
        new("flower", 90, 110, Flower),
        new("bone", 180, 80, c => { foreach ((int x, int y) in new[] { (12, 32), (12, 68), (88, 32), (88, 68) }) c.DrawOval(x, y, 11, 24, Plain(Hue("brown-light", 0.5f))); c.DrawRect(14, 32, 72, 36, Plain(Hue("brown-light", 0.5f))); }),
        new("stone", 160, 110, c =>
        {
            c.Path("M10 70 Q6 34 36 22 Q66 8 86 36 Q100 66 80 84 Q40 98 10 70 Z", Plain(Hue("brown-dark", 0.55f)));
            c.Path("M22 56 Q24 36 44 32", Plain(Hue("brown-light", 0.4f)).Pen(7));
        }),
        new("pad", 220, 220, c => Pad(c, "blue")),
        new("undo", 220, 220, c => Pad(c, "orange")),
        new("stepback", 128, 128, Lines("M30 40 H62 Q84 40 84 60 Q84 80 62 80 H36 M46 22 L28 40 L46 58", 12)),
        new("cloud", 400, 200, c => c.Path("M14 88 A18 28 0 0 1 16 44 A20 36 0 0 1 46 24 A18 30 0 0 1 74 42 A15 24 0 0 1 86 88 Z", Plain(SKColors.White.WithAlpha(215)))),
    ];

    /// <summary>Tiles, which must not show the edge of a neighbour, and wide grounds.</summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("earth", 200, 200, Earth),
        new("grass", 200, 200, c => { Earth(c); Grass(c); }),
        new("line", 8, 8, c => c.DrawRect(0, 0, 100, 100, Plain(SKColors.White))),
        new("crate", 200, 200, Crate),
        new("sky", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(Mix("sky", "sky-light", 0.35f), Mix("sky-light", "cream", 0.75f)))),
        new("deep", 16, 256, c => c.DrawRect(0, 0, 100, 100, Filled(EarthColor, Mix("brown-dark", "ink", 0.35f), 4, 70))),
        new("hills", 1024, 1024, c => Hills(c, Mix("teal-light", "sky-light", 0.3f), 0)),
        new("nearhills", 1024, 1024, c => Hills(c, Mix("green-light", "teal-light", 0.35f), 0.5f)),
    ];

    /// <summary>
    /// Shared by the earth tile and the start of the gradient in "deep", so that the ground runs on
    /// below the tiles without a change of colour.
    /// </summary>
    static SKColor EarthColor => Mix("brown", "orange-dark", 0.25f);

    /// <summary>
    /// The hue must also exist with "-dark" and "-light" added, because Ball asks for both. The
    /// name starts each picture's name and tells AtHome which ears and nose to draw.
    /// </summary>
    static IEnumerable<Drawn> Animal(string name, string hue) =>
    [
        new(name + "body", Part, Part, c => Body(c, hue)),
        new(name + "tail", Part, Part, c => Tail(c, hue)),
        new(name + "face", Head, Head, c => Face(c, hue)),
        new(name + "win", Head, Head, c => { Face(c, hue); Eyes(c, "M-8 4 Q0 -9 8 4", 4.5f); }),
        new(name + "eat", Head, Head, c => { Face(c, hue); Eyes(c, "M-7 0 Q0 6 7 0", 4.5f); }),
        new(name + "athome", Head, Head, c => AtHome(c, name, hue)),
        new(name + "lose", Head, Head, c => { Face(c, hue); Eyes(c, "M-6 -6 L6 6 M6 -6 L-6 6", 4.5f); }),
    ];

    static void Ball(SKCanvas canvas, string hue, float x, float y, float wide, float high)
    {
        // The dark oval is 3 units larger each way, and what stays uncovered is the rim.
        canvas.DrawOval(x, y, wide, high, Plain(Hue(hue + "-dark")));
        canvas.DrawOval(x, y, wide - 3, high - 3, Filled(Mix(hue + "-light", hue, 0.35f), Hue(hue), y - high, y + high));
    }

    static void Body(SKCanvas canvas, string hue)
    {
        foreach (int side in new[] { -1, 1 }) Ball(canvas, hue, 50 + side * 20, 83, 11, 9);
        Ball(canvas, hue, 50, 48, 46, 38);
        canvas.DrawOval(50, 70, 26, 11, Plain(Hue("cream", 0.75f)));
        canvas.DrawOval(38, 25, 13, 5, Plain(Hue("white", 0.45f)));
    }

    static void Tail(SKCanvas canvas, string hue)
    {
        const string tail = "M50 30 C40 14 52 2 64 9";
        // The tail starts at y 30, inside the body, whose top is at 10; painting the body last
        // hides the root. Pens of 15 and 9 leave an edge of 3 units, like the rim in Ball.
        canvas.Path(tail, Plain(Hue(hue + "-dark")).Pen(15));
        canvas.Path(tail, Plain(Hue(hue)).Pen(9));
        Body(canvas, hue);
    }

    /// <summary>
    /// Leaves the eyes out, since "eye" is a picture of its own; the variants with a fixed
    /// expression add theirs through Eyes.
    /// </summary>
    static void Face(SKCanvas canvas, string hue)
    {
        Ball(canvas, hue, 50, 50, 43, 40);
        canvas.DrawOval(36, 20, 12, 4.5f, Plain(Hue("white", 0.5f)));
        foreach (int side in new[] { -1, 1 }) canvas.DrawOval(50 + side * 29, 61, 7, 5, Plain(Hue("pink", 0.7f)));
    }

    /// <summary>The whole head in one picture, and glad.</summary>
    static void AtHome(SKCanvas canvas, string name, string hue)
    {
        bool isDog = name == "dog";
        foreach (int side in new[] { -1, 1 })
        {
            canvas.Save();
            // Puts the middle of the ear's own 0 to 100 space at the given x, and the negative
            // scale mirrors it on the left. The dog's right ear has its middle at 88, the left one
            // at 12. The ears come before the face, which covers their inner parts.
            canvas.Translate(50 + side * (isDog ? 38 : 28), isDog ? 26 : 0);
            canvas.Scale(side * 0.32f, isDog ? 0.5f : 0.34f);
            canvas.Translate(-50, 0);
            if (isDog) Ear(canvas, "M30 8 C70 0 96 40 84 78 C78 98 44 100 30 78 C16 58 12 20 30 8 Z", "orange-dark", "brown-dark");
            else Ear(canvas, "M12 92 L48 12 L92 84 Z", "violet", "violet-dark");
            canvas.Restore();
        }
        Face(canvas, hue);
        Eyes(canvas, "M-8 4 Q0 -9 8 4", 4.5f);
        // Squeezes the mouth's space into x 25 to 75 and y 50 to 92 of the head. It is the last
        // thing drawn here, so the canvas is not restored.
        canvas.Translate(25, 50);
        canvas.Scale(0.5f, 0.42f);
        Mouth(canvas, isDog ? "ink" : "pink", true);
    }

    /// <summary>
    /// The line is given around its own origin and drawn at x 36 and 64. EyeY counts from the top
    /// of the head, not from its middle. Without the restore the second eye would be shifted from
    /// the first.
    /// </summary>
    static void Eyes(SKCanvas canvas, string line, float width)
    {
        foreach (int side in new[] { -1, 1 })
        {
            canvas.Save();
            canvas.Translate(50 + side * EyeX, EyeY);
            canvas.Path(line, Plain(Hue("ink")).Pen(width));
            canvas.Restore();
        }
    }

    static void Eye(SKCanvas canvas)
    {
        canvas.DrawOval(50, 50, 48, 48, Plain(Hue("ink")));
        canvas.DrawOval(38, 32, 17, 15, Plain(SKColors.White));
        canvas.DrawOval(62, 68, 8, 7, Plain(SKColors.White.WithAlpha(170)));
    }

    /// <summary>White: the ghost gives it its colour.</summary>
    static void Shade(SKCanvas canvas, string path) => canvas.Path(path, Plain(SKColors.White));

    static void Ear(SKCanvas canvas, string path, string fill, string edge)
    {
        // Half of the pen lies inside the path and is covered by the fill, which leaves an edge of
        // 7 units.
        canvas.Path(path, Plain(Hue(edge)).Pen(14));
        canvas.Path(path, Plain(Hue(fill)));
    }

    /// <summary>A muzzle with a nose; open, a tongue waits in it.</summary>
    static void Mouth(SKCanvas canvas, string nose, bool isOpen)
    {
        // The open picture is 130 pixels high and the closed one 100, so 38 units there are 49.4
        // pixels against 50 here: the muzzle keeps its distance from the top when the pictures are
        // exchanged.
        float high = isOpen ? 38 : 50;
        if (isOpen)
        {
            canvas.DrawOval(50, 58, 27, 38, Plain(Hue("ink")));
            canvas.DrawOval(50, 78, 17, 15, Plain(Hue("red")));
        }
        // Drawn over the dark opening, the open lips reach from y 14 to 62, so only the lower part
        // of the mouth shows, with the tongue beginning at 63.
        foreach (int side in new[] { -1, 1 }) canvas.DrawOval(50 + side * 18, high, 28, isOpen ? 24 : 34, Plain(Hue("cream")));
        canvas.DrawOval(50, high - (isOpen ? 18 : 24), 15, isOpen ? 12 : 16, Plain(Hue(nose)));
        if (!isOpen) canvas.Path("M30 62 Q40 78 50 62 Q60 78 70 62", Plain(Hue("ink")).Pen(5));
    }

    static void Meat(SKCanvas canvas)
    {
        // The whole bone is laid down in slate before any white, so that no outline crosses the
        // place where shaft and knobs join. The meat then covers the upper end.
        canvas.Path("M24 76 L62 38", Plain(Hue("slate")).Pen(21));
        foreach ((int x, int y) in new[] { (14, 74), (26, 86) }) canvas.DrawCircle(x, y, 11, Plain(Hue("slate")));
        canvas.Path("M24 76 L62 38", Plain(Hue("white")).Pen(13));
        foreach ((int x, int y) in new[] { (14, 74), (26, 86) }) canvas.DrawCircle(x, y, 8, Plain(Hue("white")));
        canvas.DrawCircle(62, 38, 32, Plain(Hue("red-dark")));
        canvas.DrawCircle(62, 38, 28, Filled(Mix("red", "pink", 0.4f), Hue("red"), 10, 66));
        canvas.DrawOval(53, 26, 10, 6, Plain(Hue("white", 0.6f)));
    }

    static void Fish(SKCanvas canvas)
    {
        const string fish = "M10 52 Q36 16 70 46 L92 26 L88 52 L92 78 L70 58 Q36 88 10 52 Z";
        canvas.Path(fish, Plain(Hue("blue-dark")).Pen(9));
        canvas.Path(fish, Filled(Hue("sky-light"), Hue("blue"), 20, 80));
        canvas.DrawCircle(28, 47, 5, Plain(Hue("ink")));
        canvas.Path("M42 40 Q48 52 42 64 M54 42 Q60 52 54 62", Plain(Hue("blue-dark")).Pen(4));
    }

    static void Spikes(SKCanvas canvas)
    {
        for (int i = 0; i < 3; i++)
        {
            float x = i * 33.3f;
            // The invariant culture keeps a decimal comma out of the path, which could not be read
            // otherwise. The third spike runs from x 69.6 over its tip at 83.2 to 96.9.
            string spike = FormattableString.Invariant($"M{x + 3} 98 L{x + 16.6f} 38 L{x + 30.3f} 98 Z");
            canvas.Path(spike, Plain(Hue("red-dark")).Pen(5));
            canvas.Path(spike, Filled(Hue("white"), Hue("red"), 36, 92));
        }
    }

    static void Gear(SKCanvas canvas)
    {
        for (int i = 0; i < 10; i++)
        {
            canvas.Save();
            // Ten teeth at 36 degrees fill the circle; restoring each time keeps the angles from
            // adding up. The corners of a tooth's base are 31.6 from the middle, so the disc of
            // radius 36 hides them.
            canvas.RotateDegrees(i * 36, 50, 50);
            canvas.Path("M40 20 L50 3 L60 20 Z", Plain(Hue("red-dark")).Pen(3));
            canvas.Restore();
        }
        canvas.DrawCircle(50, 50, 36, Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 50, 31, Filled(Hue("white"), Hue("slate"), 10, 110));
        canvas.DrawCircle(50, 50, 10, Plain(Hue("red-dark")));
    }

    /// <summary>A kennel with a heart over its door.</summary>
    static void Home(SKCanvas canvas)
    {
        canvas.Path("M17 44 L83 44 L83 97 L17 97 Z", Plain(Hue("yellow-dark")).Pen(5));
        canvas.Path("M17 44 L83 44 L83 97 L17 97 Z", Filled(Hue("yellow-light"), Hue("yellow"), 40, 100));
        // Reaches 2 units below the wall to cut through its lower edge. The roof comes later and
        // covers the top of the wall, which begins at 44, above the eaves at 46.
        canvas.Path("M30 99 L30 72 A20 18 0 0 1 70 72 L70 99 Z", Plain(Hue("ink")));
        canvas.Path("M50 8 L94 46 L6 46 Z", Plain(Hue("red-dark")).Pen(10));
        canvas.Path("M50 8 L94 46 L6 46 Z", Filled(Mix("red", "pink", 0.3f), Hue("red"), 8, 46));
        canvas.Path("M50 40 C36 30 42 20 50 27 C58 20 64 30 50 40 Z", Plain(Hue("white")));
    }

    static void Earth(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, 100, 100, Plain(EarthColor));
        // The spots stay between x 15 and 76 and clear of top and bottom, so none is cut off where
        // tiles meet.
        foreach ((int x, int y, int wide) in new[] { (24, 60, 9), (70, 38, 6), (62, 80, 11) }) canvas.DrawOval(x, y, wide, wide * 0.6f, Plain(Hue("brown-light", 0.35f)));
    }

    static void Grass(SKCanvas canvas)
    {
        // Both bands have the same height at x 0 and 100, 24 for the dark and 16 for the light, so
        // the fringe runs on into the next tile. The light one is 8 units higher throughout, which
        // leaves a dark hem.
        canvas.Path("M0 0 H100 V24 Q91.7 42 83.3 26 Q75 40 66.7 26 Q58.3 46 50 26 Q41.7 38 33.3 26 Q25 44 16.7 26 Q8.3 40 0 24 Z", Plain(Hue("green-dark")));
        canvas.Path("M0 0 H100 V16 Q91.7 34 83.3 18 Q75 32 66.7 18 Q58.3 38 50 18 Q41.7 30 33.3 18 Q25 36 16.7 18 Q8.3 32 0 16 Z", Filled(Mix("green", "lime", 0.5f), Hue("green"), 0, 30));
    }

    static void Flower(SKCanvas canvas)
    {
        canvas.Path("M50 98 Q44 70 50 44", Plain(Hue("green-dark")).Pen(7));
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            // The petals stand 72 degrees apart. In 90 by 110 pixels the radii 21 and 17 become
            // 18.9 and 18.7, so the ring looks round.
            canvas.DrawOval(50 + cos * 21, 30 + sin * 17, 15, 12, Plain(Hue("white")));
        }
        canvas.DrawOval(50, 30, 12, 10, Plain(Hue("yellow")));
    }

    static void Crate(SKCanvas canvas)
    {
        canvas.DrawRoundRect(2, 2, 96, 96, 10, 10, Plain(Hue("yellow-dark")));
        canvas.DrawRoundRect(7, 7, 86, 86, 6, 6, Filled(Hue("yellow"), Mix("yellow", "yellow-dark", 0.45f)));
        canvas.Path("M18 82 L82 18", Plain(Hue("yellow-dark")).Pen(17));
        canvas.Path("M18 82 L82 18", Plain(Hue("yellow-light")).Pen(9));
        // The frame comes last to cover the ends of the diagonal plank.
        canvas.DrawRoundRect(11, 11, 78, 78, 5, 5, Plain(Hue("yellow-dark")).Pen(7));
    }

    static void Pad(SKCanvas canvas, string hue)
    {
        // The dark disc lies 6 units lower, and the crescent left below the light one gives the
        // button its thickness.
        canvas.DrawCircle(50, 54, 45, Plain(Hue(hue + "-dark")));
        canvas.DrawCircle(50, 48, 45, Filled(Mix(hue, hue + "-light", 0.35f), Hue(hue)));
    }

    /// <summary>Whole waves, so that the picture can stand beside itself.</summary>
    static void Hills(SKCanvas canvas, SKColor color, float shift)
    {
        var path = new StringBuilder("M0 100 ");
        for (int x = 0; x <= 100; x++)
        {
            // A turn is one full circle across the picture, and the factors 2 and 3 below are
            // whole, so both ends have the same height for any shift; a broken factor would leave
            // a step. A shift of 0.5 keeps the first wave and turns the second upside down, which
            // sets the near hills apart from the far ones.
            float turn = (x / 100f + shift) * MathF.Tau;
            // Heights stay between 1.5 and 18.5, since the waves add up to 8.5 at most around 10.
            path.Append(CultureInfo.InvariantCulture, $"L{x} {10 - 5 * MathF.Sin(turn * 2) - 3.5f * MathF.Sin(turn * 3 + 1)} ");
        }
        canvas.Path(path + "L100 100 Z", Plain(color));
    }
}
