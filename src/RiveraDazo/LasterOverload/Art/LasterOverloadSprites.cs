/*
 * Paints the sprites and the two backdrops of the game with Skia, each entry joining a name and a
 * pixel size to a drawing routine. The routines share no state and write their coordinates from 0
 * to 100 on both axes, whatever the pixel size. Within each routine later shapes cover earlier
 * ones, so the order of the calls is part of the picture.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A dark house at night, and what stands in its rooms: round plates can be turned, all else cannot. A room has 200 pixels.</summary>
sealed class LasterOverloadSprites : GameSprites
{
    protected override string Game => "lasteroverload";

    /// <summary>
    /// On a sprite that isn't square a unit differs across and down. The charge, 88 by 120,
    /// therefore has radii 14 and 10, about 12 pixels each way, which keeps its corners round.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("cell", 200, 200, c => Room(c, Mix("blue-dark", "ink", 0.62f), Mix("blue-dark", "ink", 0.4f), Mix("blue-dark", "ink", 0.8f))),
        new("lit", 200, 200, c => Room(c, Mix("yellow-light", "orange", 0.3f), Hue("yellow-light"), Mix("orange", "brown", 0.5f))),
        new("wall", 200, 200, Wall, 60),
        new("roof", 1000, 200, Roof),
        new("asleep", 120, 100, c => c.Path("M22 44 Q32 54 42 44 M58 44 Q68 54 78 44 M44 72 Q50 66 56 72", Plain(SKColors.White).Pen(7))),
        new("awake", 120, 100, Awake),
        new("plate", 184, 184, Plate),
        new("laser", 184, 184, Laser),
        new("nozzle", 184, 184, Nozzle),
        new("mirror", 184, 184, c => Mirror(c, false)),
        new("mirror2", 184, 184, c => Mirror(c, true)),
        new("tubes", 184, 184, Tubes),
        new("prism", 184, 184, Prism),
        new("battery", 184, 184, Battery),
        new("charge", 88, 120, c => c.DrawRoundRect(0, 0, 100, 100, 14, 10, Filled(Mix("lime", "white", 0.3f), Hue("lime")))),
        new("block", 184, 184, Block),
    ];

    /// <summary>
    /// The proportions match the sizes that LasterOverloadLevels writes, 3 by 3 and 4 by 2 times
    /// the camera's size. Others would distort the stars and bushes.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [new("night", 1080, 1080, Night), new("ground", 1080, 540, Ground)];

    /// <summary>Stars and a moon, over the colour that the chapter's sky has.</summary>
    static void Night(SKCanvas canvas)
    {
        // The fixed seed gives the same sky at each run. Every star draws x, y, radius and opacity
        // in that order, so one more call in between would move the stars after it.
        var random = new Random(7);
        for (int i = 0; i < 110; i++)
            canvas.DrawCircle(random.NextSingle() * 100, random.NextSingle() * 100, 0.12f + random.NextSingle() * 0.22f, Plain(SKColors.White.WithAlpha((byte)random.Next(70, 220))));
    }

    /// <summary>The hill that the house stands on. Its bushes look over the wall's foot.</summary>
    static void Ground(SKCanvas canvas)
    {
        // Painted before the hill, which hides their feet: the bush at 80 spans y 2.4 to 21.6, and
        // the hill's edge there is at about 14.
        foreach ((float x, float size) in new[] { (20f, 7f), (26f, 5f), (73f, 5f), (80f, 8f) })
            canvas.DrawOval(x, 12, size, size * 1.2f, Plain(Mix("green-dark", "ink", 0.62f)));
        // The curve does not reach its control point at y 2; the hilltop is at y 11.
        canvas.Path("M0 20 Q50 2 100 20 L100 100 L0 100 Z", Filled(Mix("green-dark", "ink", 0.45f), Mix("green-dark", "ink", 0.8f), 5, 60));
    }

    static void Room(SKCanvas canvas, SKColor wall, SKColor above, SKColor floor)
    {
        canvas.DrawRoundRect(3, 3, 94, 94, 7, 7, Plain(floor));
        canvas.DrawRoundRect(3, 3, 94, 82, 7, 7, Filled(above, wall));
        // The wall panel's lower corners curve from y 78 to 85. This strip squares them off and
        // leaves the floor visible from 86 to 97.
        canvas.DrawRect(3, 78, 94, 8, Plain(wall));
    }

    static void Wall(SKCanvas canvas)
    {
        canvas.DrawRoundRect(0, 0, 100, 100, 8, 8, Plain(Mix("brown-dark", "ink", 0.35f)));
        // Inset by 3 on each side, so that the darker shape beneath remains as a rim.
        canvas.DrawRoundRect(3, 3, 94, 94, 6, 6, Plain(Mix("brown", "ink", 0.35f)));
    }

    static void Roof(SKCanvas canvas)
    {
        // The chimney reaches down to y 68 and comes first, so that the roof, whose top is at 32,
        // covers its foot. A unit here is 10 pixels across but 2 down, which makes it 60 by 120
        // pixels.
        canvas.DrawRect(76, 8, 6, 60, Plain(Mix("brown-dark", "ink", 0.3f)));
        canvas.DrawRect(75, 0, 8, 10, Plain(Mix("brown", "ink", 0.3f)));
        canvas.Path("M0 96 L11 36 Q11.6 32 13 32 L87 32 Q88.4 32 89 36 L100 96 Z", Filled(Mix("red-dark", "ink", 0.35f), Mix("red-dark", "ink", 0.55f), 10, 96));
        canvas.DrawRect(0, 90, 100, 10, Plain(Mix("red-dark", "ink", 0.7f)));
    }

    static void Awake(SKCanvas canvas)
    {
        // The same centres as the closed eyes of "asleep", so the face does not shift when one
        // replaces the other.
        foreach (float x in new[] { 32f, 68f })
        {
            canvas.DrawOval(x, 40, 9, 14, Plain(Hue("ink")));
            canvas.DrawOval(x + 2, 34, 3, 5, Plain(SKColors.White));
        }
        canvas.Path("M32 64 Q50 94 68 64 Z", Plain(Hue("ink")));
    }

    static void Plate(SKCanvas canvas)
    {
        // The darker disc lies 5 lower and shows as an edge below the upper one. Together they
        // span y 2 to 99, which leaves hardly any room to move or enlarge them.
        canvas.DrawCircle(50, 53, 46, Plain(Hue("blue-dark")));
        canvas.DrawCircle(50, 48, 46, Filled(Mix("sky", "blue", 0.35f), Hue("blue")));
        canvas.DrawCircle(50, 48, 40, Plain(Hue("white", 0.28f)).Pen(2.5f));
    }

    static void Nozzle(SKCanvas canvas)
    {
        // Points up when not turned. Its lower end at y 45 lies well inside the laser's disc,
        // which starts at y 21, so the two leave no gap when laid over each other.
        canvas.DrawRoundRect(36, 5, 28, 40, 7, 7, Plain(Hue("red-dark")));
        canvas.DrawRoundRect(36, 5, 28, 12, 6, 6, Plain(Hue("yellow")));
    }

    static void Laser(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 52, 28, Plain(Hue("red-dark")));
        canvas.DrawCircle(50, 49, 28, Filled(Mix("red", "orange", 0.4f), Hue("red"), 20, 80));
        canvas.DrawCircle(50, 49, 13, Plain(Hue("yellow")));
        canvas.DrawCircle(46, 45, 4, Plain(SKColors.White));
    }

    /// <summary>Red stops the light, here as on the prism.</summary>
    static void Mirror(SKCanvas canvas, bool twoSided)
    {
        // The back goes under the slate core, which hides its inner part: of the red line's 13
        // units about 10 remain visible. With two sides, the back is the front line mirrored
        // across the core.
        if (!twoSided) canvas.Path("M19 31 L69 81", Plain(Hue("red")).Pen(13));
        else canvas.Path("M20 30 L70 80", Plain(Hue("white")).Pen(9));
        canvas.Path("M25 25 L75 75", Plain(Hue("slate")).Pen(10));
        canvas.Path("M30 20 L80 70", Plain(Hue("white")).Pen(9));
    }

    /// <summary>Three ways in and out, and one that is shut.</summary>
    static void Tubes(SKCanvas canvas)
    {
        // One path for all three arms, so that the translucent white does not add up where they
        // meet. The left side stays without an arm and gets the red cap.
        canvas.Path("M50 50 V6 M50 50 H94 M50 50 V94", Plain(Hue("white", 0.85f)).Pen(20));
        canvas.DrawRoundRect(7, 24, 17, 52, 7, 7, Plain(Hue("red-dark")));
        canvas.DrawRoundRect(7, 24, 17, 47, 7, 7, Plain(Hue("red")));
    }

    static void Prism(SKCanvas canvas)
    {
        // The outline is centred on the edge and the filling then covers its inner half, so 4 of
        // its 8 units show.
        canvas.Path("M50 22 L78 50 L50 78 L22 50 Z", Plain(Hue("teal-dark")).Pen(8));
        canvas.Path("M50 22 L78 50 L50 78 L22 50 Z", Filled(Hue("teal-light"), Hue("teal"), 20, 80));
        canvas.Path("M50 32 L66 48", Plain(SKColors.White).Pen(5));
    }

    static void Battery(SKCanvas canvas)
    {
        canvas.DrawRoundRect(38, 3, 24, 14, 5, 5, Plain(Hue("grey")));
        canvas.DrawRoundRect(18, 11, 64, 86, 14, 14, Plain(Hue("white")));
        // The dark window is 50 by 72 units, about 92 by 132 pixels, so the "charge" sprite of 88
        // by 120 fits inside with a small margin.
        canvas.DrawRoundRect(25, 18, 50, 72, 8, 8, Plain(Hue("ink")));
    }

    static void Block(SKCanvas canvas)
    {
        canvas.DrawRoundRect(6, 9, 88, 86, 16, 16, Plain(Hue("brown-dark")));
        // Ends 8 above the darker shape, which shows below it as the front edge. The four studs
        // are centred on this upper face, around y 46, not on the whole sprite.
        canvas.DrawRoundRect(6, 5, 88, 82, 16, 16, Filled(Hue("brown-light"), Hue("brown")));
        foreach ((float x, float y) in new[] { (20f, 18f), (80f, 18f), (20f, 74f), (80f, 74f) }) canvas.DrawCircle(x, y, 4, Plain(Hue("brown-dark")));
    }
}
