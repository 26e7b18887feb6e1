/*
 * Paints a street map as a museum floor and returns it as PNG bytes. Draw sets up the canvas and
 * then paints from back to front: the chequered floor, the carpets along the streets, and the
 * exhibits at the places TownPicture picks. Later layers cover earlier ones, so the order of the
 * calls matters. The helpers draw around the current origin and rely on Draw to move and scale the
 * canvas for them.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>One level's floor in a museum at closing time: carpets lead from door to door, between what is on show.</summary>
static class MuseumPicture
{
    /// <summary>
    /// Scale turns picture units into pixels, Carpet is half the width of a carpet, and Large
    /// enlarges the exhibits and is also passed to Places.
    /// </summary>
    const float Scale = 0.75f, Carpet = 42, Large = 1.4f;
    const int Tile = 135;

    public static byte[] Draw(StreetMap map, int seed)
    {
        (int width, int height) = ((int)(TownPicture.Width * Scale), (int)(TownPicture.Height * Scale));
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        SKCanvas canvas = surface.Canvas;
        canvas.Scale(Scale);
        // Comes after the scaling, so the shift is in picture units. A width of 1000 would give
        // 750 pixels, with the origin at 500 units, which is pixel 375.
        canvas.Translate(TownPicture.Width / 2f, TownPicture.Height / 2f);
        Floor(canvas);
        canvas.Save();
        // The zoom holds for the carpets only; Restore drops it before the exhibits are placed.
        canvas.Scale(map.zoom);
        Carpets(canvas, map);
        canvas.Restore();
        // Sorted by y, so that things lower in the picture are drawn later and stand in front of
        // those behind them. The seed feeds the Random that picks the places.
        foreach ((SKPoint at, TownPicture.Thing thing, int look) in TownPicture.Places(map, new Random(seed), 960, Large).OrderBy(p => p.at.Y))
        {
            canvas.Save();
            canvas.Translate(at.X, at.Y);
            canvas.Scale(Large);
            Exhibit(canvas, thing, look);
            canvas.Restore();
        }
        return Atlas.Png(surface, width, height);
    }

    static void Floor(SKCanvas canvas)
    {
        // Reaches a full width and height to each side of the centred origin, twice what is needed
        // to cover the picture.
        canvas.DrawRect(-TownPicture.Width, -TownPicture.Height, TownPicture.Width * 2, TownPicture.Height * 2, Plain(Mix("cream", "orange-light", 0.22f)));
        for (int x = -5; x < 5; x++)
            for (int y = -8; y < 8; y++)
                if ((x + y) % 2 == 0) canvas.DrawRect(x * Tile, y * Tile, Tile, Tile, Plain(Mix("cream", "orange-light", 0.42f)));
    }

    static void Carpets(SKCanvas canvas, StreetMap map)
    {
        void Lines(SKPaint pen)
        {
            // Streets hold indices into the points. Map y grows upward and canvas y downward,
            // hence the minus, which Plates needs as well to stay on the ends of the lines.
            foreach ((int from, int to) in map.streets) canvas.DrawLine(map.points[from].x, -map.points[from].y, map.points[to].x, -map.points[to].y, pen);
        }
        void Plates(float radius, SKColor color)
        {
            foreach (StreetMap.Point point in map.points) canvas.DrawCircle(point.x, -point.y, radius, Plain(color));
        }
        canvas.Save();
        // The shadow is the same carpet in faint brown, 7 lower. It has to be painted first, and
        // Restore takes the shift back for the carpet itself.
        canvas.Translate(0, 7);
        Lines(Plain(Hue("brown", 0.2f)).Pen(Carpet * 2));
        Plates(Carpet + 26, Hue("brown", 0.2f));
        canvas.Restore();
        // Each narrower layer leaves a border of the one below. The widths 84, 70, 50 and 42 give
        // a yellow edge of 7, a red band of 10, a pale stripe of 4 and a red middle. Each colour
        // is laid along the whole net before the next, so crossing carpets join without an edge
        // between them.
        Lines(Plain(Hue("yellow")).Pen(Carpet * 2));
        Plates(Carpet + 26, Hue("yellow"));
        SKColor red = Mix("red", "red-dark", 0.5f);
        Lines(Plain(red).Pen(Carpet * 2 - 14));
        Lines(Plain(Hue("yellow", 0.45f)).Pen(Carpet * 2 - 34));
        Lines(Plain(red).Pen(Carpet * 2 - 42));
        // These plates come last to cover the line ends and stripes. The radii 68, 61 and 48 leave
        // a yellow ring of 7 and a red one of 13.
        Plates(Carpet + 19, red);
        Plates(Carpet + 6, Hue("cream"));
    }

    static void Exhibit(SKCanvas canvas, TownPicture.Thing thing, int look)
    {
        // The town's things become exhibits: houses turn into showcases, ponds into skeletons,
        // trees into palms or vases, and bushes into potted plants. Another kind would draw
        // nothing.
        switch (thing)
        {
            case TownPicture.Thing.House: Showcase(canvas, look); break;
            case TownPicture.Thing.Pond: Skeleton(canvas); break;
            case TownPicture.Thing.Tree:
                if (look % 3 == 0) Palm(canvas);
                else Vase(canvas, look);
                break;
            case TownPicture.Thing.Bush:
                canvas.DrawOval(2, 17, 14, 4, Plain(Hue("brown", 0.2f)));
                canvas.DrawRoundRect(-9, 2, 18, 15, 3, 3, Plain(Hue("white")));
                canvas.DrawCircle(0, -7, 13, Plain(Hue("green")));
                canvas.DrawCircle(-4, -11, 5, Plain(SKColors.White.WithAlpha(60)));
                break;
        }
    }

    /// <summary>Something precious under glass.</summary>
    static void Showcase(SKCanvas canvas, int look)
    {
        canvas.DrawOval(4, 52, 58, 11, Plain(Hue("brown", 0.2f)));
        canvas.DrawRoundRect(-46, 10, 92, 42, 5, 5, Filled(Hue("violet"), Hue("violet-dark"), 10, 52));
        canvas.DrawRoundRect(-12, 24, 24, 12, 3, 3, Plain(Hue("yellow")));
        // The pane goes behind the treasure, while the gleam and the frame are drawn after it, so
        // that it seems to be inside. The pane ends at 12 and so overlaps the base, which starts
        // at 10.
        canvas.DrawRoundRect(-42, -54, 84, 66, 6, 6, Plain(Mix("sky-light", "white", 0.5f)));
        // The rest of 3 goes to default. Look must not be negative, or its rest would end up there
        // as well.
        switch (look % 4)
        {
            case 0:
                canvas.Path("M-22 -22 L-11 -38 H11 L22 -22 L0 4 Z", Plain(Hue("sky")));
                canvas.Path("M-22 -22 H22 M-8 -22 L0 4 L8 -22", Plain(SKColors.White).Pen(3));
                break;
            case 1: canvas.Path("M-24 2 L-28 -30 L-12 -14 L0 -38 L12 -14 L28 -30 L24 2 Z", Filled(Hue("yellow"), Hue("orange"), -38, 2)); break;
            case 2:
                canvas.DrawOval(0, -18, 17, 21, Filled(Hue("pink"), Hue("pink-dark"), -40, 4));
                canvas.Path("M-16 -20 Q0 -10 16 -20", Plain(Hue("yellow")).Pen(4));
                break;
            default:
                canvas.Path("M-14 4 H14 L10 -8 Q22 -24 14 -38 H-14 Q-22 -24 -10 -8 Z", Filled(Hue("teal"), Hue("teal-dark"), -38, 4));
                break;
        }
        canvas.Path("M-34 -18 L-16 -46 M-34 -2 L-26 -14", Plain(SKColors.White.WithAlpha(190)).Pen(5));
        canvas.DrawRoundRect(-42, -54, 84, 66, 6, 6, Plain(SKColors.White).Pen(5));
    }

    /// <summary>An old bone head, larger than the visitors.</summary>
    static void Skeleton(SKCanvas canvas)
    {
        canvas.DrawOval(2, 34, 54, 10, Plain(Hue("brown", 0.2f)));
        canvas.DrawRoundRect(-50, 14, 100, 20, 5, 5, Plain(Hue("brown")));
        canvas.Path("M-44 12 Q-52 -34 -10 -40 Q14 -42 22 -26 L50 -18 V-4 H14 L16 4 H48 L44 14 H-30 Z", Plain(Hue("white")));
        // Repeats the outline of the fill above, so a change of shape must be made in both.
        canvas.Path("M-44 12 Q-52 -34 -10 -40 Q14 -42 22 -26 L50 -18 V-4 H14 L16 4 H48 L44 14 H-30 Z", Plain(Hue("grey")).Pen(3));
        canvas.DrawOval(-10, -20, 9, 8, Plain(Hue("brown-dark")));
        canvas.DrawOval(36, -14, 3, 3, Plain(Hue("brown-dark")));
    }

    static void Palm(SKCanvas canvas)
    {
        canvas.DrawOval(3, 30, 24, 7, Plain(Hue("brown", 0.2f)));
        // Mirrors three leaves to the left and right. The invariant format keeps a point in
        // fractions where the culture writes a comma, which would break the path. Side -1 with
        // (30, -8) gives M0 8 Q-15 -20 -30 -8.
        foreach (int side in new[] { -1, 1 })
            foreach ((int x, int y) in new[] { (30, -8), (24, -26), (10, -36) })
                canvas.Path(FormattableString.Invariant($"M0 8 Q{side * x * 0.5f} {y - 12} {side * x} {y}"), Plain(Hue(y < -30 ? "green" : "green-dark")).Pen(8));
        // Drawn last, so that the pot hides the foot of the leaves at 0, 8.
        canvas.Path("M-15 8 H15 L10 30 H-10 Z", Plain(Hue("orange-dark")));
    }

    static void Vase(SKCanvas canvas, int look)
    {
        // Multiples of 3 are palms, so dividing by 3 gives neighbours one colour: 1 and 2 are
        // blue, 4 and 5 pink, 7 and 8 teal, 10 and 11 orange, and 13 is blue again.
        string hue = new[] { "blue", "pink", "teal", "orange" }[look / 3 % 4];
        canvas.DrawOval(3, 30, 22, 6, Plain(Hue("brown", 0.2f)));
        canvas.DrawRoundRect(-17, 8, 34, 22, 3, 3, Plain(Hue("white")));
        canvas.DrawRoundRect(-20, 4, 40, 7, 3, 3, Plain(Hue("grey")));
        // A hue added to the list also needs a colour of that name with -dark.
        canvas.Path("M-8 4 Q-24 -14 -8 -26 L-11 -34 H11 L8 -26 Q24 -14 8 4 Z", Filled(Hue(hue), Hue(hue + "-dark"), -34, 4));
        canvas.Path("M-14 -12 Q0 -6 14 -12", Plain(SKColors.White.WithAlpha(200)).Pen(4));
    }
}
