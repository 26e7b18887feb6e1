/*
 * Draws the faces of a die and a set of signs, each as a named picture with its pixel size and a
 * drawing action. Coordinates lie in a square of 100 units, whether the picture is 128 or 200
 * pixels wide. Pips places the dots both for the six faces and for the die sign. Within an action,
 * later shapes cover earlier ones, so the order of the calls is part of the picture.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Signs of tasks, dice and rooms.</summary>
static class GunSigns
{
    static readonly SKColor red = SKColor.Parse("#e2403c"), gold = SKColor.Parse("#ffcd56"), wood = SKColor.Parse("#b9764a"), steel = SKColor.Parse("#c3cfe6");

    /// <summary>The sides of a die.</summary>
    public static IEnumerable<Drawn> Faces => Enumerable.Range(1, 6).Select(count => new Drawn("face" + count, 128, 128, c =>
    {
        // Colours the whole square, so the corners outside the rounded white side are filled too.
        c.Clear(SKColor.Parse("#d9deec"));
        c.DrawRoundRect(4, 4, 92, 92, 14, 14, Plain(SKColors.White));
        foreach ((float x, float y) in Pips(count)) c.DrawCircle(x, y, 10, Plain(red));
    }));

    static IEnumerable<(float x, float y)> Pips(int count)
    {
        // Takes 1 to 6 and adds up groups: 5 is the centre, one diagonal and the other, 1 + 2 + 2;
        // 6 is both diagonals and the middle pair, with no centre.
        if (count % 2 == 1) yield return (50, 50);
        if (count >= 2) foreach (float at in new[] { 26f, 74f }) yield return (at, at);
        if (count >= 4) foreach (float at in new[] { 26f, 74f }) yield return (at, 100 - at);
        if (count == 6) foreach (float x in new[] { 26f, 74f }) yield return (x, 50);
    }

    public static IEnumerable<Drawn> All =>
    [
        new("die", 200, 200, c =>
        {
            c.Box(12, 12, 76, 76, 18, SKColors.White);
            foreach ((float x, float y) in Pips(5)) c.DrawCircle(x, y, 8, Plain(red));
        }),
        new("hammer", 200, 200, c =>
        {
            // Turns the canvas before both parts, so handle and head stay joined.
            c.RotateDegrees(38, 50, 50);
            c.Box(43, 34, 14, 62, 6, wood);
            c.Shape("M22 10 H70 Q84 12 90 30 Q76 26 70 38 H22 Z", steel);
        }),
        new("tasks", 200, 200, c =>
        {
            c.Box(16, 14, 68, 80, 8, wood);
            c.Box(25, 24, 50, 62, 3, SKColors.White, 3);
            c.Box(34, 6, 32, 18, 6, steel, 5);
            c.Stroke("M32 40 L37 46 L46 34 M32 63 L37 69 L46 57", 5, SKColor.Parse("#2f9e50"));
            c.Stroke("M53 41 H68 M53 64 H68", 5);
        }),
        new("room", 200, 200, c =>
        {
            c.Box(18, 42, 64, 50, 4, SKColor.Parse("#ffe9c4"));
            // The eaves reach y 48 while the wall begins at 42, so the roof hides the wall's upper
            // edge.
            c.Shape("M50 8 L94 48 H6 Z", red);
            c.Box(40, 60, 20, 32, 2, wood, 5);
        }),
        new("eye", 200, 200, c =>
        {
            c.Shape("M4 50 Q50 4 96 50 Q50 96 4 50 Z", SKColors.White);
            c.Oval(50, 50, 20, 20, SKColor.Parse("#3d86e0"));
            c.DrawCircle(50, 50, 8, Plain(Toon.Ink));
        }),
        new("aim", 200, 200, c =>
        {
            // Must run from large to small: each disc leaves only a ring of the one before, such
            // as ink from 38 to 44.
            foreach ((float size, SKColor hue) in new[] { (44f, Toon.Ink), (38f, red), (27f, SKColors.White), (16f, red) }) c.DrawCircle(50, 50, size, Plain(hue));
            c.Stroke("M50 2 V26 M50 74 V98 M2 50 H26 M74 50 H98", 6);
        }),
        new("hostage", 200, 200, c =>
        {
            c.Shape("M16 96 Q16 62 50 62 Q84 62 84 96 Z", SKColor.Parse("#3d86e0"));
            c.Oval(50, 38, 26, 28, SKColor.Parse("#ffcf9e"));
            c.Shape("M24 34 Q24 8 50 8 Q76 8 76 34 Q60 30 56 20 Q46 32 24 34 Z", SKColor.Parse("#8a4f2c"), 5);
            c.Stroke("M40 40 V44 M60 40 V44 M42 54 Q50 60 58 54", 5);
        }),
    ];
}
