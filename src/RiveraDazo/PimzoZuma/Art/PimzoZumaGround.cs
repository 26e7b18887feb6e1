/*
 * Paints the background picture of a level and returns it as PNG data. Paint lays grass and
 * patches, scatters flowers and blades, cuts a groove for each path, sets the cannon's place, and
 * ends with leaves, bushes and stones. Later layers cover earlier ones, so the order of the steps
 * matters. IsFree keeps the scattered things away from paths and cannon, and a single random
 * source runs through all the steps.
 */
using Engine;
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A clearing, seen from above, with a groove of sand for each path. Its pixels are those of the screen.</summary>
static class PimzoZumaGround
{
    const int Width = 1080, Height = 1920;

    /// <summary>Grass, lighter patches, blades and leaves, the earth around the groove, its edge and its sand.</summary>
    sealed record Look(uint Grass, uint Patch, uint Blade, uint Leaf, uint OtherLeaf, uint Earth, uint Edge, uint Sand, uint Bright, string Flower);

    static readonly Look[] looks =
    [
        new(0x86cf5a, 0x98dc66, 0x5fae45, 0x3f9b52, 0x5cb85c, 0x5f9f3f, 0xb9814a, 0xf3d79b, 0xfbe8bd, "pink"),
        new(0x63c9b4, 0x78d8c2, 0x3fa897, 0x2b8f8d, 0x46b09a, 0x3f9f90, 0x9a7bc0, 0xe6d6f7, 0xf5ecff, "yellow"),
        new(0xf0b65a, 0xf7c873, 0xd18e3c, 0xd9683c, 0xe98c45, 0xc98a3e, 0xa85a3a, 0xffe6b8, 0xfff3d8, "red"),
        new(0x8f86e0, 0xa198ee, 0x6f64c4, 0x5547ad, 0x7a5fd0, 0x6c60c0, 0x3f7fb8, 0xbfe9f7, 0xe0f7ff, "yellow"),
    ];

    /// <summary>
    /// The table holds colours without alpha; this makes them opaque.
    /// </summary>
    static SKColor Of(uint color) => new(0xff000000 | color);

    /// <summary>
    /// A metre is 100 pixels, the origin is the middle, and y is flipped because pixels count
    /// downwards: (0, -1) becomes (540, 1060).
    /// </summary>
    static SKPoint Pixel(Vector3 place) => new(Width / 2f + place.x * 100, Height / 2f - place.y * 100);

    public static byte[] Paint(PimzoZumaLevel level, int number)
    {
        // Look numbers wrap round: with four looks, 5 gives the second. A negative number would
        // fall outside the table.
        Look look = looks[level.look % looks.Length];
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        SKCanvas c = surface.Canvas;
        // Seeded by the level's number, so a level gets the same picture each time. One more or
        // one fewer random draw changes what is scattered after it.
        var random = new Random(number * 31);
        c.Clear(Of(look.Grass));
        for (int i = 0; i < 26; i++) c.DrawOval(random.Next(Width), random.Next(Height), 90 + random.Next(130), 60 + random.Next(90), Plain(Of(look.Patch).WithAlpha(120)));

        var lines = Enumerable.Range(0, level.paths.Count).Select(level.Line).ToArray();
        // Measures to the points of the smoothed lines, not to the stretches between them, so it
        // relies on points lying close together. The cannon gets 80 more: a room of 58 keeps 138
        // pixels from its centre, outside the ring of stones, which ends at 118.
        bool IsFree(float x, float y, float room) =>
            !lines.Any(line => line.Any(point => SKPoint.Distance(Pixel(point), new SKPoint(x, y)) < room)) && SKPoint.Distance(Pixel(level.cannon), new SKPoint(x, y)) > room + 80;

        for (int i = 0; i < 420; i++)
        {
            float x = random.Next(Width), y = random.Next(Height);
            if (!IsFree(x, y, 58)) continue;
            // Flowers at 0, 14, 28 have the look's colour, those at 7, 21, 35 are white.
            if (i % 7 == 0) Flower(c, x, y, 6 + random.Next(4), Hue(i % 2 == 0 ? look.Flower : "white"));
            else c.Path(FormattableString.Invariant($"M{x - 8} {y} q-1 -8 -5 -12 M{x} {y} v-17 M{x + 8} {y} q1 -8 5 -12"), Plain(Of(look.Blade).WithAlpha(170)).Pen(5));
        }

        foreach (List<Vector3> line in lines) Groove(c, line, look, random);
        Place(c, Pixel(level.cannon), look);

        // A wreath of leaves around the picture.
        for (int i = 0; i < 90; i++)
        {
            // Walks clockwise round the edge from the top left, 6000 pixels in 90 steps. Step 45
            // is at 3000, the bottom right corner.
            float along = i / 90f * 2 * (Width + Height);
            (float x, float y) = along < Width ? (along, 0f) : along < Width + Height ? (Width, along - Width) : along < 2 * Width + Height ? (2 * Width + Height - along, Height) : (0f, 2 * (Width + Height) - along);
            float size = 44 + random.Next(34);
            if (IsFree(x, y, size + 44)) Leaf(c, x, y, size, random.Next(360), Of(i % 2 == 0 ? look.Leaf : look.OtherLeaf));
        }
        // Bushes and stones where there is room.
        for (int i = 0, made = 0; i < 400 && made < 7; i++)
        {
            float x = 60 + random.Next(Width - 120), y = 180 + random.Next(Height - 420);
            if (!IsFree(x, y, 116)) continue;
            made++;
            // The third and sixth become stones, the others bushes of seven leaves, set about a
            // seventh of a turn apart.
            if (made % 3 == 0) Stone(c, x, y, 34 + random.Next(14));
            else for (int leaf = 0; leaf < 7; leaf++) Leaf(c, x + 20 * MathF.Cos(leaf * 0.9f), y + 20 * MathF.Sin(leaf * 0.9f), 36, leaf * 51, Of(leaf % 2 == 0 ? look.Leaf : look.OtherLeaf));
        }
        return Atlas.Png(surface, Width, Height);
    }

    static void Groove(SKCanvas c, List<Vector3> line, Look look, Random random)
    {
        using var course = new SKPathBuilder();
        // Starts one step before the first point, mirrored from the second, so the groove runs in
        // from further out. The line needs at least two points.
        course.MoveTo(Pixel(line[0] * 2 - line[1]));
        foreach (Vector3 point in line) course.LineTo(Pixel(point));
        using SKPath path = course.Detach();
        // Only the earth is shifted, as a shadow; the narrower strokes above it leave rims, such
        // as 7 pixels of edge on each side of the sand.
        c.Save();
        c.Translate(5, 8);
        c.DrawPath(path, Plain(Of(look.Earth)).Pen(92));
        c.Restore();
        c.DrawPath(path, Plain(Of(look.Edge)).Pen(84));
        c.DrawPath(path, Plain(Of(look.Sand)).Pen(70));
        c.DrawPath(path, Plain(Of(look.Bright).WithAlpha(150)).Pen(34));
        foreach (Vector3 point in line)
            if (random.Next(3) == 0)
            {
                SKPoint at = Pixel(point);
                c.DrawCircle(at.X + random.Next(-26, 27), at.Y + random.Next(-26, 27), 2 + random.Next(3), Plain(Of(look.Edge).WithAlpha(90)));
            }
    }

    /// <summary>Where the cannon stands: a ring of stones.</summary>
    static void Place(SKCanvas c, SKPoint at, Look look)
    {
        c.DrawCircle(at.X + 4, at.Y + 8, 112, Plain(Of(look.Earth)));
        c.DrawCircle(at.X, at.Y, 108, Plain(Of(look.Edge)));
        c.DrawCircle(at.X, at.Y, 98, Plain(Of(look.Sand)));
        for (int i = 0; i < 16; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 16);
            c.DrawCircle(at.X + cos * 104, at.Y + sin * 104, 14, Plain(Of(look.Edge)));
            c.DrawCircle(at.X + cos * 104 - 2, at.Y + sin * 104 - 3, 11, Plain(Of(look.Bright)));
        }
    }

    static void Flower(SKCanvas c, float x, float y, float size, SKColor color)
    {
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
            c.DrawCircle(x + cos * size, y + sin * size, size * 0.72f, Plain(color));
        }
        c.DrawCircle(x, y, size * 0.6f, Plain(Hue("orange")));
    }

    static void Leaf(SKCanvas c, float x, float y, float size, float turn, SKColor color)
    {
        // The shape is 100 units long around its own centre, so size is half the leaf's length,
        // and it turns on the spot. Restore keeps the shift and the turn from the next drawing.
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(turn);
        c.Scale(size / 50);
        c.Path("M0 50 Q-34 10 0 -50 Q34 10 0 50 Z", Plain(new SKColor(0x1d, 0x3a, 0x3a, 60)).Pen(6));
        c.Path("M0 50 Q-34 10 0 -50 Q34 10 0 50 Z", Plain(color));
        c.Path("M0 40 L0 -30", Plain(SKColors.White.WithAlpha(70)).Pen(4));
        c.Restore();
    }

    static void Stone(SKCanvas c, float x, float y, float size)
    {
        c.DrawOval(x + 4, y + 8, size, size * 0.8f, Plain(new SKColor(0x1d, 0x3a, 0x3a, 70)));
        c.DrawOval(x, y, size, size * 0.8f, Plain(new SKColor(0x8f, 0x9b, 0xb3)));
        c.DrawOval(x - size * 0.1f, y - size * 0.14f, size * 0.78f, size * 0.56f, Plain(new SKColor(0xc3, 0xcd, 0xdf)));
    }
}
