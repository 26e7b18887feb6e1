/*
 * Draws the game's pictures as vector shapes. Sprites pairs each name and pixel size with a method
 * that paints it, and all of them work in coordinates up to about 100, whatever size is listed.
 * Later strokes cover earlier ones, so the order of calls within a method decides what lies in
 * front. Wheel and Eye are shared by several rides, and Plate makes both button faces.
 */
using Engine;
using SkiaSharp;

namespace Art;

/// <summary>The buttons: what one may become, seen from the side and running to the right.</summary>
sealed class TransRunSprites : GameSprites
{
    static readonly SKColor red = new(0xff, 0x5a, 0x5f), steel = new(0xc9, 0xcf, 0xdf), glass = new(0xa9, 0xe4, 0xff), yellow = new(0xff, 0xd2, 0x3f);

    protected override string Game => "transrun";

    /// <summary>
    /// The two plates differ in colour alone, so lambdas pass the colours to Plate, while the other
    /// entries name their method directly.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("run", 200, 200, Run), new("plane", 200, 200, Plane), new("boat", 200, 200, Boat), new("wing", 200, 200, Wing),
        new("drill", 200, 200, Drill), new("car", 200, 200, Car), new("bike", 200, 200, Bike),
        new("goal", 140, 140, Goal), new("sad", 160, 160, Sad),
        new("normal", 200, 200, c => Plate(c, new(0xff, 0xff, 0xff), new(0xd5, 0xde, 0xf0))), new("selected", 200, 200, c => Plate(c, yellow, new(0xff, 0x9a, 0x2e))),
    ];

    /// <summary>A button with a foot.</summary>
    static void Plate(SKCanvas canvas, SKColor face, SKColor foot)
    {
        // The foot must come first: it reaches down to 98 and the face to 90, so a rim of 8 stays
        // visible below.
        canvas.DrawRoundRect(3, 7, 94, 91, 24, 24, Brush.Plain(foot));
        canvas.DrawRoundRect(3, 3, 94, 87, 24, 24, Brush.Plain(face));
    }

    static void Goal(SKCanvas canvas)
    {
        canvas.Stroke("M22 8 L22 94", 9, Toon.Ink);
        canvas.Shape("M24 10 L90 10 L90 56 L24 56 Z", Toon.White, 5);
        // Twelve cells in three rows of four: i / 4 is the row and i % 4 the column. Adding the
        // row shifts the pattern, so row 0 fills columns 0 and 2, and row 1 fills 1 and 3 (i = 5
        // gives 1 + 5 = 6, even).
        for (int i = 0; i < 12; i++)
            if ((i / 4 + i) % 2 == 0) canvas.DrawRect(26 + i % 4 * 15.5f, 12 + i / 4 * 14, 15.5f, 14, Brush.Plain(Toon.Ink));
    }

    /// <summary>In the wrong place.</summary>
    static void Sad(SKCanvas canvas)
    {
        canvas.Oval(48, 50, 42, 42, yellow, 6);
        foreach (int x in new[] { 33, 63 }) canvas.Oval(x, 46, 6, 8, Toon.Ink, 0);
        canvas.Stroke("M24 32 L39 27 M72 32 L57 27", 5, Toon.Ink);
        canvas.Stroke("M31 74 Q48 56 65 74", 6, Toon.Ink);
        canvas.Shape("M86 12 Q98 32 86 36 Q74 32 86 12 Z", new(0x5f, 0xc8, 0xff), 4);
    }

    static void Wheel(SKCanvas canvas, float x, float y, float size)
    {
        // The dark tyre goes first, then a steel hub of half its size on top.
        canvas.Oval(x, y, size, size, Toon.Ink, 0);
        canvas.Oval(x, y, size * 0.5f, size * 0.5f, steel, 0);
    }

    static void Eye(SKCanvas canvas, float x, float y, float size = 7)
    {
        canvas.Oval(x, y, size, size, Toon.White, 3);
        // The pupil sits to the right of the centre, so that the ride looks where it goes. At size
        // 7 it is shifted by 2.1.
        canvas.Oval(x + size * 0.3f, y, size * 0.5f, size * 0.5f, Toon.Ink, 0);
    }

    static void Run(SKCanvas canvas)
    {
        // Legs and the far arm come before the body, which hides where they begin; the near arm,
        // head and hair follow on top.
        canvas.Limb("M46 58 L36 74 L20 76", 13, new(0x3a, 0x7b, 0xe8));
        canvas.Limb("M50 58 L66 66 L64 84", 13, new(0x3a, 0x7b, 0xe8));
        canvas.Limb("M50 38 L34 46 L26 36", 11, Toon.Skin);
        canvas.Limb("M55 34 L48 58", 21, red);
        canvas.Limb("M56 38 L68 52 L80 44", 11, Toon.Skin);
        canvas.Oval(62, 20, 13, 13, Toon.Skin, 5);
        canvas.Shape("M48 18 Q52 4 66 7 Q74 9 74 15 Q60 14 56 24 Z", new(0x8a, 0x55, 0x33), 4);
    }

    static void Plane(SKCanvas canvas)
    {
        canvas.Shape("M10 30 L24 30 L32 46 L14 50 Z", red, 5);
        canvas.Shape("M14 50 Q40 36 70 38 Q90 42 88 54 Q82 68 56 68 Q30 66 14 50 Z", red, 5);
        canvas.Shape("M46 40 Q50 28 62 30 Q70 32 70 40 Z", glass, 4);
        // The near wing is painted after the hull and so crosses it.
        canvas.Shape("M40 54 L64 54 L50 76 L34 76 Z", Toon.White, 5);
        canvas.Stroke("M91 34 L91 72", 6, Toon.Ink);
        Eye(canvas, 74, 50);
    }

    static void Boat(SKCanvas canvas)
    {
        // Waves first, so that the hull painted later sits in them.
        canvas.Stroke("M8 82 Q18 74 28 82 Q38 90 48 82 Q58 74 68 82 Q78 90 92 82", 7, new(0x3a, 0xa7, 0xe8));
        canvas.Shape("M34 22 L46 22 L46 40 L34 40 Z", yellow, 5);
        canvas.Shape("M26 38 L62 38 L66 54 L26 54 Z", Toon.White, 5);
        canvas.Shape("M8 52 L94 52 Q88 76 72 78 L24 78 Q12 72 8 52 Z", red, 5);
        Eye(canvas, 74, 62);
    }

    static void Wing(SKCanvas canvas)
    {
        // The cords end where body and head are painted later, which hides their lower ends.
        canvas.Stroke("M50 30 L36 68 M50 30 L66 66", 4, Toon.Ink);
        canvas.Shape("M6 44 Q30 10 60 16 Q84 20 96 40 Q74 34 52 38 Q28 36 6 44 Z", red, 5);
        canvas.Shape("M34 22 Q46 14 58 16 L56 37 Q46 36 34 38 Z", Toon.White, 0);
        canvas.Limb("M18 72 L56 68", 15, new(0x3a, 0x7b, 0xe8));
        canvas.Oval(68, 66, 11, 11, Toon.Skin, 5);
        canvas.Limb("M52 72 L66 82", 8, Toon.Skin);
    }

    static void Drill(SKCanvas canvas)
    {
        // The bit starts at x = 62, where the red body ends, and the body painted later covers the
        // seam.
        canvas.Shape("M62 36 L96 54 L62 72 Z", steel, 5);
        canvas.Stroke("M70 42 L66 68 M80 47 L77 63", 4, Toon.Ink);
        canvas.Shape("M18 24 L46 24 L52 42 L18 42 Z", glass, 5);
        canvas.Shape("M8 40 L62 36 L62 70 L8 70 Z", red, 5);
        canvas.Box(6, 64, 58, 22, 11, Toon.Ink, 0);
        foreach (int x in new[] { 18, 35, 52 }) canvas.Oval(x, 75, 6, 6, yellow, 0);
        Eye(canvas, 48, 50);
    }

    static void Car(SKCanvas canvas)
    {
        canvas.Shape("M26 46 Q32 24 50 24 Q68 24 74 46 Z", glass, 5);
        canvas.Shape("M6 62 Q6 46 24 45 L74 45 Q94 48 94 64 L94 72 L6 72 Z", red, 5);
        canvas.Stroke("M10 44 L6 34 L20 34", 6, Toon.Ink);
        // Wheels come after the body here and overlap it; on the bike they come before it.
        Wheel(canvas, 26, 73, 12);
        Wheel(canvas, 74, 73, 12);
        Eye(canvas, 78, 56);
    }

    static void Bike(SKCanvas canvas)
    {
        Wheel(canvas, 22, 74, 15);
        Wheel(canvas, 78, 74, 15);
        canvas.Stroke("M78 74 L66 42 L58 42", 6, steel);
        canvas.Shape("M14 54 Q30 48 44 54 L66 50 L62 70 L36 72 Z", red, 5);
        canvas.Limb("M40 50 L48 30", 17, new(0x3a, 0x7b, 0xe8));
        canvas.Limb("M48 34 L62 44", 8, Toon.Skin);
        canvas.Oval(54, 17, 12, 12, red, 5);
        canvas.Shape("M56 12 L67 14 L66 21 L57 21 Z", glass, 3);
    }
}
