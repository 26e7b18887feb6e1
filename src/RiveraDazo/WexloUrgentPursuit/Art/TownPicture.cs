/*
 * Draws a level's town as PNG bytes with Skia, in canvas units counted from the middle of the
 * picture. Draw paints ground, streets and things in that order, and DrawGround gives the ground
 * alone for towns drawn without it. Places finds free spots by chance, with Distance keeping them
 * clear of the streets, and Paint draws what it yields. Map points have y going up and the canvas
 * has it going down, so y is negated wherever a point is read.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The town of one level: its streets, and houses and trees wherever there is room between them.</summary>
static class TownPicture
{
    /// <summary>Of the canvas. Pictures are drawn smaller than that, which nobody sees in soft shapes.</summary>
    public const int Width = 1080, Height = 1920;
    const float Scale = 0.75f;

    /// <summary>Half a street with its kerb, in units of the canvas.</summary>
    const float Kerb = 46;

    /// <param name="night">The second part of the town has other colours.</param>
    /// <param name="hasGround">Without it only what stands on the ground is drawn.</param>
    /// <param name="lowest">How far down there are houses, from the middle.</param>
    public static byte[] Draw(StreetMap map, int seed, bool night, bool hasGround, int lowest)
    {
        (int width, int height) = ((int)(Width * Scale), (int)(Height * Scale));
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        SKCanvas canvas = surface.Canvas;
        // Scaling comes before the shift, so the shift is in canvas units: (0, 0) lands on pixel
        // (405, 720) of a picture of 810 by 1440.
        canvas.Scale(Scale);
        canvas.Translate(Width / 2f, Height / 2f);
        var random = new Random(seed);
        if (hasGround) Ground(canvas, night);
        // Only the streets are drawn under the map's zoom. Places applies it to the map's
        // coordinates itself and yields spots in canvas units, so it must be undone before the
        // things are painted, or they would grow and drift onto the streets.
        canvas.Save();
        canvas.Scale(map.zoom);
        Streets(canvas, map, night);
        canvas.Restore();
        // Sorting by Y lets things further down cover those behind them. It also runs Places to
        // its end before the first thing is painted.
        foreach ((SKPoint at, Thing thing, int look) in Places(map, random, lowest).OrderBy(p => p.at.Y)) Paint(canvas, at, thing, look, night);
        return Atlas.Png(surface, width, height);
    }

    public static byte[] DrawGround(bool night)
    {
        (int width, int height) = (Width / 2, Height / 2);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        // Must match the halved width and height, or the ground would not fill the picture.
        surface.Canvas.Scale(0.5f);
        surface.Canvas.Translate(Width / 2f, Height / 2f);
        Ground(surface.Canvas, night);
        return Atlas.Png(surface, width, height);
    }

    static void Ground(SKCanvas canvas, bool night)
    {
        (SKColor grass, SKColor patch) = night ? (Mix("teal-light", "sky-light", 0.5f), Mix("teal-light", "teal", 0.25f)) : (Mix("lime-light", "green-light", 0.45f), Mix("green-light", "green", 0.16f));
        canvas.DrawRect(-Width, -Height, Width * 2, Height * 2, Plain(grass));
        // A fixed seed of its own puts the patches in the same places by day and by night, and
        // takes nothing from the numbers that place the houses.
        var random = new Random(5);
        for (int i = 0; i < 26; i++) canvas.DrawOval(random.Next(-560, 560), random.Next(-960, 960), random.Next(50, 150), random.Next(24, 60), Plain(patch));
    }

    /// <summary>
    /// Goes from wide strokes to narrow ones. Each layer is finished for all streets before the
    /// next begins, because a street drawn complete would lay its kerb across the roads it meets.
    /// </summary>
    static void Streets(SKCanvas canvas, StreetMap map, bool night)
    {
        void Lines(SKPaint pen)
        {
            foreach ((int from, int to) in map.streets) canvas.DrawLine(map.points[from].x, -map.points[from].y, map.points[to].x, -map.points[to].y, pen);
        }
        void Plates(float radius, SKColor color)
        {
            foreach (StreetMap.Point point in map.points) canvas.DrawCircle(point.x, -point.y, radius, Plain(color));
        }
        SKColor road = night ? Mix("slate", "violet", 0.25f) : Mix("grey", "slate", 0.55f);
        canvas.Save();
        canvas.Translate(0, 9);
        Lines(Plain(Hue("ink", 0.14f)).Pen(Kerb * 2));
        Plates(Kerb + 22, Hue("ink", 0.14f));
        canvas.Restore();
        Lines(Plain(Hue("cream")).Pen(Kerb * 2));
        Plates(Kerb + 22, Hue("cream"));
        // The kerb is 92 wide and the road 72, so 10 units of kerb stay visible on either side.
        Lines(Plain(road).Pen(Kerb * 2 - 20));
        SKPaint dashes = Plain(SKColors.White.WithAlpha(210)).Pen(6);
        dashes.PathEffect = SKPathEffect.CreateDash([20, 22], 0);
        Lines(dashes);
        // Comes after the dashes to cover them where streets meet. The plates' radii fall from 68
        // to 58 to 48, which leaves two rings 10 wide.
        Plates(Kerb + 12, road);
        Plates(Kerb + 2, Mix("white", "grey", 0.35f));
    }

    internal enum Thing { House, Tree, Pond, Bush, Flower }

    /// <summary>
    /// Large things come first, while there is still room for them. The radius is what a thing
    /// keeps free around its middle; the last number is a ceiling that a crowded map may not reach.
    /// Changing an entry can also move everything after it, as all kinds draw on one run of random
    /// numbers.
    /// </summary>
    static readonly (Thing thing, float radius, int most)[] sizes = [(Thing.House, 62, 17), (Thing.Pond, 56, 2), (Thing.Tree, 36, 32), (Thing.Bush, 22, 24), (Thing.Flower, 11, 44)];

    /// <summary>Where there is room for something beside the streets.</summary>
    /// <param name="size">Of the things, where they are drawn larger.</param>
    internal static IEnumerable<(SKPoint at, Thing thing, int look)> Places(StreetMap map, Random random, int lowest, float size = 1)
    {
        var taken = new List<(SKPoint at, float radius)>();
        float kerb = Kerb * map.zoom;
        foreach ((Thing thing, float usual, int most) in sizes)
        {
            float radius = usual * size;
            // The limit on tries ends the search on a map without room for more.
            for (int tries = 0, found = 0; tries < 1500 && found < most; tries++)
            {
                var at = new SKPoint(random.Next(-520, 520), random.Next(-650, lowest));
                // Passing p twice gives a way without length, so the distance is to the point
                // itself. Points ask for 20 more than streets because their plates are wider than
                // the kerb. At zoom 1 a house of radius 62 stays 132 from a point and 112 from the
                // middle of a street.
                if (map.points.Any(p => Distance(at, p, p, map.zoom) < radius + kerb + 24) || map.streets.Any(s => Distance(at, map.points[s.from], map.points[s.to], map.zoom) < radius + kerb + 4)
                    || taken.Any(t => SKPoint.Distance(t.at, at) < t.radius + radius + 4)) continue;
                taken.Add((at, radius));
                found++;
                yield return (at, thing, random.Next(100));
            }
        }
    }

    static float Distance(SKPoint at, StreetMap.Point a, StreetMap.Point b, float zoom)
    {
        var from = new SKPoint(a.x * zoom, -a.y * zoom);
        var way = new SKPoint((b.x - a.x) * zoom, (a.y - b.y) * zoom);
        float length = way.X * way.X + way.Y * way.Y;
        // The divisor is the squared length, so this is the share of the way at which the spot
        // lies. For a street from (0, 0) to (100, 0) and a spot at (150, 30) it is 1.5, held to 1,
        // and the distance is about 58 to the street's end, not 30 to the endless line.
        float share = length == 0 ? 0 : Math.Clamp(((at.X - from.X) * way.X + (at.Y - from.Y) * way.Y) / length, 0, 1);
        return SKPoint.Distance(at, new SKPoint(from.X + way.X * share, from.Y + way.Y * share));
    }

    static T Pick<T>(int look, params T[] all) => all[look % all.Length];

    static void Paint(SKCanvas canvas, SKPoint at, Thing thing, int look, bool night)
    {
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        switch (thing)
        {
            case Thing.House: House(canvas, look, night); break;
            case Thing.Tree:
                canvas.DrawOval(4, 26, 30, 9, Plain(Hue("ink", 0.14f)));
                canvas.DrawRoundRect(-5, 4, 10, 24, 4, 4, Plain(Hue("brown")));
                SKColor leaves = night ? Pick(look, Hue("teal"), Hue("violet"), Hue("pink")) : Pick(look, Hue("green"), Hue("lime-dark"), Hue("green-dark"));
                canvas.DrawCircle(0, -10, 27, Plain(leaves));
                canvas.DrawCircle(-7, -17, 13, Plain(SKColors.White.WithAlpha(50)));
                break;
            case Thing.Pond:
                canvas.DrawOval(0, 0, 58, 36, Plain(Hue("cream")));
                canvas.DrawOval(0, 0, 50, 29, Plain(Hue("sky")));
                canvas.Path("M-24 -6 H-4 M6 8 H26", Plain(SKColors.White.WithAlpha(160)).Pen(5));
                break;
            case Thing.Bush:
                canvas.DrawOval(2, 12, 22, 6, Plain(Hue("ink", 0.12f)));
                // The middle ball is drawn last and 7 units higher, so it lies over the other two.
                foreach (int x in new[] { -10, 10, 0 }) canvas.DrawCircle(x, x == 0 ? -4 : 3, 12, Plain(night ? Hue("teal") : Hue("green")));
                break;
            case Thing.Flower:
                // 1.257 is about a fifth of a full turn in radians, so five petals close the ring.
                foreach (int i in new[] { 0, 1, 2, 3, 4 }) canvas.DrawCircle(6 * MathF.Cos(i * 1.257f), 6 * MathF.Sin(i * 1.257f), 4, Plain(Pick(look, SKColors.White, Hue("pink"), Hue("yellow"))));
                canvas.DrawCircle(0, 0, 3, Plain(Hue("orange")));
                break;
        }
        canvas.Restore();
    }

    static void House(SKCanvas canvas, int look, bool night)
    {
        canvas.DrawOval(6, 46, 62, 13, Plain(Hue("ink", 0.16f)));
        // One number decides all: 47 gives the third wall (47 % 3 = 2), the first roof (15 % 3 =
        // 0) and, being odd, no chimney. Dividing by 3 first lets each wall colour meet each roof
        // colour.
        SKColor wall = Pick(look, Hue("white"), Hue("cream"), Mix("orange-light", "white", 0.4f)), roof = night ? Pick(look / 3, Hue("violet"), Hue("blue"), Hue("pink-dark")) : Pick(look / 3, Hue("red"), Hue("orange"), Hue("blue"));
        canvas.DrawRoundRect(-46, -14, 92, 62, 5, 5, Plain(wall));
        canvas.DrawRect(-46, 36, 92, 10, Plain(Hue("ink", 0.07f)));
        // Drawn before the roof, which hides its foot.
        if (look % 2 == 0) canvas.DrawRect(20, -52, 13, 30, Plain(Hue("brown-dark")));
        canvas.Path("M-58 -10 L-34 -50 H34 L58 -10 Z", Plain(roof).Pen(6));
        canvas.Path("M-58 -10 L-34 -50 H34 L58 -10 Z", Plain(roof));
        canvas.Path("M-54 -20 H54 M-46 -34 H46", Plain(SKColors.White.WithAlpha(60)).Pen(4));
        canvas.DrawRoundRect(-9, 14, 20, 32, 4, 4, Plain(Hue("brown")));
        foreach (int x in new[] { -36, 20 }) canvas.DrawRoundRect(x, 6, 18, 18, 3, 3, Plain(night ? Hue("yellow") : Hue("sky")));
    }
}
