/*
 * Lists the pictures of the pursuit games by name and pixel size, each with an action that draws
 * it. The drawings count from 0 to 100 across and down whatever the size, so in a picture that is
 * not square a round shape needs two different radii. Many go through Sticker, which runs a
 * drawing twice to put an edge around it; others, such as the cage and the lights, draw their own
 * white edge. The people are built from shared measures of head and body, so that caps, hair and
 * glasses fit.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Police, thief, grandmas, boxes and lights: cut out like stickers, so that they stand out from the town.</summary>
sealed class WexloUrgentPursuitSprites : GameSprites
{
    /// <summary>
    /// With one size for all pieces their coordinates agree: the cage has its outer bars at 12 and
    /// 88 and so stands around a body that reaches from 24 to 76.
    /// </summary>
    const int Figure = 240;

    static readonly SKColor skin = new(255, 214, 178);

    protected override string Game => "common/pursuit";

    /// <summary>
    /// The level templates refer to some of these pictures by name, such as boxfull1 and lightred1,
    /// so renaming one means changing it there too. The police differ in the colour and width of
    /// their edge, and only the fooled one is drawn differently.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("police", Figure, Figure, Sticker(c => Police(c), SKColors.White, 3)),
        new("policechosen", Figure, Figure, Sticker(c => Police(c), Hue("yellow"), 5)),
        new("policestopped", Figure, Figure, Sticker(c => Police(c), Hue("red"), 5)),
        new("policefooled", Figure, Figure, Sticker(c => Police(c, isFooled: true), SKColors.White, 3)),
        new("thief", Figure, Figure, Sticker(c => Thief(c, "M42 59 Q54 65 59 56"), SKColors.White, 3)),
        new("thiefcaught", Figure, Figure, Sticker(c => Thief(c, "M42 62 Q50 54 58 62", hasSack: false), SKColors.White, 3)),
        new("thieftaunt", Figure, Figure, Sticker(c =>
        {
            // The tongue follows the face because it hangs over the lowest part of the mouth. Both
            // belong to one sticker drawing, so a single edge runs around them.
            Thief(c, "M39 57 Q50 64 61 57");
            c.Path("M46 60 H56 V67 Q51 73 46 67 Z", Plain(Hue("pink")));
        }, SKColors.White, 3)),
        new("balloons", Figure, Figure, Balloons),
        new("cage", Figure, Figure, Cage),
        new("grandma1", Figure, Figure, Sticker(c => Grandma(c, "pink"), SKColors.White, 3)),
        new("grandma2", Figure, Figure, Sticker(c => Grandma(c, "teal"), SKColors.White, 3)),
        new("box1", Figure, Figure, Sticker(c => Box(c, "orange", false), SKColors.White, 3)),
        new("box2", Figure, Figure, Sticker(c => Box(c, "violet", false), SKColors.White, 3)),
        new("boxfull1", Figure, Figure, Sticker(c => Box(c, "orange", true), SKColors.White, 3)),
        new("boxfull2", Figure, Figure, Sticker(c => Box(c, "violet", true), SKColors.White, 3)),
        Light("lightoff1", "ink", null), Light("lightgreen1", "ink", 2), Light("lightred1", "ink", 0), Light("lightyellow1", "ink", 1),
        Light("lightoff2", "purple-dark", null), Light("lightgreen2", "purple-dark", 2), Light("lightred2", "purple-dark", 0), Light("lightyellow2", "purple-dark", 1),
        new("mark", 200, 200, c =>
        {
            c.DrawCircle(50, 50, 40, Plain(Hue("green", 0.45f)));
            // The ring covers radii 38 to 46 and so overlaps the rim of the disc at 40, leaving no
            // gap between them.
            c.DrawCircle(50, 50, 42, Plain(SKColors.White).Pen(8));
        }),
        // Where the thief can go next, and where he wants to go in the end.
        new("way", 200, 200, c =>
        {
            // On doors and boxes, too, it must be seen.
            c.DrawCircle(50, 50, 43, Plain(SKColors.White));
            SKPaint edge = Plain(Hue("orange")).Pen(6);
            // Dash and gap add up to 19.9, and the circle of radius 38 is about 238.8 around, so
            // 12 dashes close it without a stump. Another radius needs another gap.
            edge.PathEffect = SKPathEffect.CreateDash([10, 9.9f], 0);
            c.DrawCircle(50, 50, 38, edge);
            Shoe(c, 38, 60, -14);
            Shoe(c, 61, 40, 10);
        }),
        new("wayout", 240, 240, c =>
        {
            // This ring is 10 wide and the red one on it 6.5, so white shows on both sides and
            // between the dashes. The middle stays empty and lets the exit show through.
            c.DrawCircle(50, 50, 44, Plain(SKColors.White).Pen(10));
            SKPaint edge = Plain(Hue("red")).Pen(6.5f);
            // Twelve dashes again: the way around at radius 44 is about 276.5, and 12 times 23.04
            // is the same.
            edge.PathEffect = SKPathEffect.CreateDash([11, 12.04f], 0);
            c.DrawCircle(50, 50, 44, edge);
        }),
        new("stroll", 160, 100, Sticker(c => c.Path("M22 26 L42 50 L22 74 M54 26 L74 50 L54 74", Plain(Hue("violet")).Pen(13)), SKColors.White, 4, hasShadow: false)),
        new("exit", 240, 240, Exit),
        new("no", 160, 160, c =>
        {
            c.DrawCircle(50, 50, 44, Plain(SKColors.White));
            c.DrawCircle(50, 50, 34, Plain(Hue("red")).Pen(11));
            // The stroke ends about 32.5 from the middle, inside the red ring that covers 28.5 to
            // 39.5, so its ends do not stick out.
            c.Path("M27 27 L73 73", Plain(Hue("red")).Pen(11));
        }),
        new("arrow", 120, 120, Sticker(c => c.Path("M38 10 H62 V46 H84 L50 88 L16 46 H38 Z", Plain(Hue("green"))), SKColors.White, 4)),
        new("car", 400, 200, Sticker(Car, SKColors.White, 2)),
        new("shop", 300, 300, Sticker(c => Shop(c, "red", "M40 62 A10 10 0 0 1 60 62 Z"), SKColors.White, 2)),
        new("kiosk", 300, 300, Sticker(c => Shop(c, "violet", "M43 60 L50 74 L57 60 Z"), SKColors.White, 2)),
        new("bench", 300, 240, Bench),
        new("fountain", 300, 300, Sticker(Fountain, SKColors.White, 2)),
        new("balloon", 300, 300, Sticker(Balloon, SKColors.White, 2)),
    ];

    /// <summary>The drawing with an edge around all of it, and a shadow under its feet.</summary>
    static Action<SKCanvas> Sticker(Action<SKCanvas> draw, SKColor edge, float width, bool hasShadow = true) => canvas =>
    {
        // Painted outside the layer, so the shadow gets no edge of its own.
        if (hasShadow) canvas.DrawOval(50, 92, 30, 6, Plain(Hue("ink", 0.22f)));
        using var grown = SKImageFilter.CreateDilate(width, width);
        // SrcIn keeps the shape of the widened drawing and replaces its colours with the edge's,
        // so the layer becomes a plain silhouette.
        using var outline = SKImageFilter.CreateColorFilter(SKColorFilter.CreateBlendMode(edge, SKBlendMode.SrcIn), grown);
        // The filter works on the layer as a whole when it is restored, so the parts of a figure
        // get one common outline instead of one each.
        canvas.SaveLayer(new SKPaint { ImageFilter = outline });
        draw(canvas);
        canvas.Restore();
        // The second run puts the real colours on the silhouette, which now shows only around
        // them. A drawing must therefore give the same result each time it is called.
        draw(canvas);
    };

    static void Shoe(SKCanvas canvas, float x, float y, float turn)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Turning after the shift turns the shoe about its own middle. Sole and heel reach from
        // -15 to 15 there, with the toe up; a negative angle leans it to the left.
        canvas.RotateDegrees(turn);
        canvas.DrawOval(0, -5, 7, 10, Plain(Hue("orange-dark")));
        canvas.DrawOval(0, 10, 5, 5, Plain(Hue("orange-dark")));
        canvas.Restore();
    }

    /// <summary>An open door, and somebody on the run to it.</summary>
    static void Exit(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 50, 47, Plain(Hue("yellow")));
        canvas.DrawCircle(50, 50, 41, Filled(Hue("orange"), Hue("orange-dark"), 10, 90));
        canvas.DrawRect(54, 22, 25, 54, Plain(Hue("ink")));
        canvas.Path("M54 22 H79 V76", Plain(SKColors.White).Pen(5));
        canvas.Path("M79 22 L90 30 V82 L79 76 Z", Plain(SKColors.White));
        canvas.DrawCircle(84, 56, 2, Plain(Hue("orange-dark")));
        canvas.DrawCircle(43, 30, 7.5f, Plain(SKColors.White));
        // The runner is one stroke for body, legs and arms. He comes after the door because his
        // front arm reaches to x 60, across its edge at 54.
        canvas.Path("M40 41 L34 58 L46 66 L42 80 M34 58 L28 70 L16 71 M39 43 L26 46 L20 55 M40 43 L50 53 L60 50", Plain(SKColors.White).Pen(7));
    }

    /// <summary>
    /// A head without a mouth, since that is where the figures differ: the caller adds Smile or a
    /// mouth of its own afterwards.
    /// </summary>
    static void Face(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 44, 23, Plain(skin));
        foreach (int side in new[] { -1, 1 })
        {
            canvas.DrawCircle(50 + side * 9, 47, 3.2f, Plain(Hue("ink")));
            canvas.DrawCircle(50 + side * 15, 54, 3.6f, Plain(Hue("pink", 0.5f)));
        }
    }

    static void Smile(SKCanvas canvas) => canvas.Path("M43 56 Q50 62 57 56", Plain(Hue("ink")).Pen(2.6f));

    /// <summary>
    /// The Thief clips his stripes to a copy of this outline, so both must be changed together to
    /// keep the bodies alike.
    /// </summary>
    static void Torso(SKCanvas canvas, SKPaint paint) => canvas.Path("M24 92 Q22 62 50 62 Q78 62 76 92 Q50 98 24 92 Z", paint);

    static void Police(SKCanvas canvas, bool isFooled = false)
    {
        Torso(canvas, Filled(Hue("blue"), Hue("blue-dark"), 60, 95));
        canvas.Path("M44 66 L50 74 L56 66 Z", Plain(SKColors.White));
        canvas.Path("M50 74 L46 86 L50 90 L54 86 Z", Plain(Hue("ink")));
        canvas.DrawCircle(64, 77, 4.5f, Plain(Hue("yellow")));
        // The head reaches from 21 to 67 and covers the top of the body and collar. The cap has to
        // follow it, or the forehead would lie over the cap.
        Face(canvas);
        if (isFooled) canvas.DrawOval(50, 59, 4.5f, 5.5f, Plain(Hue("ink")));
        else Smile(canvas);
        canvas.Path("M24 35 Q20 10 50 10 Q80 10 76 35 Q50 27 24 35 Z", Filled(Hue("blue"), Hue("blue-dark"), 10, 36));
        canvas.Path("M25 35 Q50 26 75 35 Q66 43 50 41 Q34 43 25 35 Z", Plain(Hue("ink")));
        canvas.DrawCircle(50, 21, 5.5f, Plain(Hue("yellow")));
    }

    /// <summary>
    /// The mouth is SVG path data in the figure's coordinates. It is stroked after the head and
    /// mask, so it should stay above the chin at 67.
    /// </summary>
    static void Thief(SKCanvas canvas, string mouth, bool hasSack = true)
    {
        if (hasSack)
        {
            // First of all, so that the sack hangs behind body and head.
            canvas.DrawCircle(78, 62, 15, Filled(Hue("brown-light"), Hue("brown"), 46, 78));
            canvas.Path("M68 50 L60 44", Plain(Hue("brown")).Pen(5));
        }
        // The clip cuts the shirt and its stripes, plain rectangles wider than the body, to the
        // body's outline. Without the matching Restore, the head and cap would be cut off as well.
        canvas.Save();
        using (SKPath shape = SKPath.ParseSvgPathData("M24 92 Q22 62 50 62 Q78 62 76 92 Q50 98 24 92 Z")) canvas.ClipPath(shape, antialias: true);
        canvas.DrawRect(20, 58, 60, 42, Plain(SKColors.White));
        // The stripes start at 64, 73, 82 and 91, each 4.6 high, with white between them.
        for (int i = 0; i < 4; i++) canvas.DrawRect(20, 64 + i * 9, 60, 4.6f, Plain(Hue("ink")));
        canvas.Restore();
        // The same circle as in Face, but without its eyes and cheeks, because the mask brings
        // eyes of its own.
        canvas.DrawCircle(50, 44, 23, Plain(skin));
        canvas.Path("M27 42 Q50 36 73 42 Q74 54 62 54 Q54 54 50 49 Q46 54 38 54 Q26 54 27 42 Z", Plain(Hue("ink")));
        foreach (int side in new[] { -1, 1 })
        {
            canvas.DrawCircle(50 + side * 10, 46.5f, 4.4f, Plain(SKColors.White));
            // Counted from 52 and not 50, so both pupils sit 2 to the right and he looks sideways.
            canvas.DrawCircle(52 + side * 10, 47, 2.2f, Plain(Hue("ink")));
        }
        canvas.Path(mouth, Plain(Hue("ink")).Pen(2.6f));
        canvas.Path("M26 36 Q24 12 50 12 Q76 12 74 36 Q50 28 26 36 Z", Filled(Hue("slate"), Hue("ink"), 8, 38));
    }

    static void Cage(SKCanvas canvas)
    {
        // Called with shrinking widths, so that each colour leaves a rim of the one before. The
        // whole cage is drawn in one colour at a time; otherwise the white of one bar would cut
        // through its neighbours. The width must stay above 1 because of the ring on top.
        void Bars(SKColor color, float width)
        {
            // The upper end moves halfway to the middle, from 69 to 59.5 for instance. Path data
            // needs a point in such numbers, and a culture with decimal commas would break it
            // without Invariant.
            foreach (float x in new[] { 12f, 31, 69, 88 }) canvas.Path(FormattableString.Invariant($"M{x} 90 V38 Q{x} 24 {50 + (x - 50) * 0.5f} 17"), Plain(color).Pen(width));
            canvas.Path("M12 91 H88 M30 18 H70", Plain(color).Pen(width + 1));
            canvas.DrawCircle(50, 9, 5, Plain(color).Pen(width - 1));
        }
        Bars(SKColors.White, 10);
        Bars(Hue("ink"), 5.5f);
        Bars(Hue("slate"), 3);
    }

    static void Grandma(SKCanvas canvas, string dress)
    {
        // The dress must be a colour that also has a "-dark" shade.
        Torso(canvas, Filled(Hue(dress), Hue(dress + "-dark"), 60, 95));
        canvas.DrawCircle(50, 14, 10, Plain(Hue("grey")));
        // Larger than the head by 4 and painted before it, so the hair frames the face; the fringe
        // comes after the face to lie on the forehead.
        canvas.DrawCircle(50, 39, 27, Plain(Hue("grey")));
        Face(canvas);
        canvas.Path("M27 40 Q34 22 50 24 Q66 22 73 40 Q62 30 50 30 Q38 30 27 40 Z", Plain(Hue("grey")));
        // Centred on the eyes that Face draws. With radius 7 the glasses end at 48 and 52, just
        // where the bridge between them begins and ends.
        foreach (int side in new[] { -1, 1 }) canvas.DrawCircle(50 + side * 9, 47, 7, Plain(Hue("violet-dark")).Pen(2));
        canvas.Path("M48 46 H52", Plain(Hue("violet-dark")).Pen(2));
        Smile(canvas);
        canvas.Path("M84 92 V68 Q84 60 76 62", Plain(Hue("brown")).Pen(4.5f));
    }

    /// <summary>
    /// Needs a colour with both a "-dark" and a "-light" shade. Either kind has the same body; an
    /// empty box gets open flaps, a full one a dark slot with eyes looking out.
    /// </summary>
    static void Box(SKCanvas canvas, string hue, bool isFull)
    {
        canvas.Path("M14 42 L30 28 H70 L86 42 Z", Plain(Hue(hue + "-dark")));
        canvas.DrawRoundRect(16, 42, 68, 50, 5, 5, Filled(Hue(hue + "-light"), Hue(hue), 42, 92));
        canvas.DrawRect(44, 42, 12, 18, Plain(SKColors.White.WithAlpha(130)));
        if (!isFull)
        {
            canvas.Path("M14 42 L4 54 H22 L30 42 Z M86 42 L96 54 H78 L70 42 Z", Plain(Hue(hue)));
            return;
        }
        canvas.DrawRoundRect(26, 58, 48, 18, 9, 9, Plain(Hue("ink")));
        foreach (int side in new[] { -1, 1 })
        {
            canvas.DrawCircle(50 + side * 11, 67, 6, Plain(SKColors.White));
            canvas.DrawCircle(52 + side * 11, 67, 2.8f, Plain(Hue("ink")));
        }
    }

    /// <summary>
    /// lit is an index into the colours from top to bottom, 0 for red and 2 for green. With null no
    /// comparison holds, so all three lamps stay dark.
    /// </summary>
    static Drawn Light(string name, string hue, int? lit) => new(name, 120, 240, c =>
    {
        string[] hues = ["red", "yellow", "green"];
        c.DrawRect(42, 66, 16, 30, Plain(Hue("slate")));
        c.DrawRoundRect(14, 2, 72, 70, 22, 11, Plain(SKColors.White));
        // Leaves a rim of 6 across and 3 down, which is 7.2 pixels each way in a picture of 120 by
        // 240.
        c.DrawRoundRect(20, 5, 60, 64, 18, 9, Plain(Hue(hue)));
        // Radii of 18 and 9 both come to 21.6 pixels, so the lamps are round.
        for (int i = 0; i < hues.Length; i++) c.DrawOval(50, 16 + i * 21, 18, 9, Plain(i == lit ? Hue(hues[i]) : Hue("slate", 0.6f)));
    });

    static void Car(SKCanvas canvas)
    {
        canvas.Path("M6 70 Q4 46 20 44 L30 20 Q32 14 38 14 H62 Q67 14 70 20 L80 43 Q96 46 95 70 Z", Filled(Hue("red"), Hue("red-dark"), 10, 80));
        canvas.Path("M27 42 L35 22 H48 V42 Z M53 42 V22 H63 L72 42 Z", Plain(Hue("sky-light")));
        canvas.DrawOval(92, 52, 3, 6, Plain(Hue("yellow")));
        foreach (int x in new[] { 25, 75 })
        {
            // Round as well, since the car's picture is twice as wide as high: 9 across and 18
            // down are both 36 pixels.
            canvas.DrawOval(x, 72, 9, 18, Plain(Hue("ink")));
            canvas.DrawOval(x, 72, 4, 8, Plain(Hue("grey")));
        }
    }

    static void Shop(SKCanvas canvas, string hue, string ware)
    {
        canvas.DrawRoundRect(16, 36, 68, 56, 4, 4, Plain(Hue("cream")));
        canvas.DrawRoundRect(26, 50, 48, 26, 3, 3, Plain(Hue("sky-light")));
        canvas.Path(ware, Plain(Hue("orange")));
        canvas.DrawRect(16, 78, 68, 8, Plain(Hue("brown")));
        // Six stripes of 13 run from 11 to 89 and overhang the wall by 5 on each side. The arc's
        // radius is half a stripe, so each ends in a half circle. Only whole numbers go into the
        // path, so no decimal sign can spoil it.
        for (int i = 0; i < 6; i++) canvas.Path($"M{11 + i * 13} 20 H{24 + i * 13} V38 A6.5 6.5 0 0 1 {11 + i * 13} 38 Z", Plain(i % 2 == 0 ? Hue(hue) : SKColors.White));
    }

    /// <summary>With a cat on it.</summary>
    static void Bench(SKCanvas canvas)
    {
        canvas.DrawOval(50, 92, 44, 6, Plain(Hue("ink", 0.18f)));
        canvas.Path("M16 62 V92 M84 62 V92", Plain(Hue("slate")).Pen(6));
        foreach (int y in new[] { 34, 48 }) canvas.DrawRoundRect(8, y, 84, 9, 3, 3, Plain(Hue("brown")));
        canvas.Path("M58 60 Q54 34 66 32 L64 18 L71 24 H77 L84 18 L82 34 Q90 48 84 60 Z", Plain(Hue("orange")));
        canvas.Path("M84 58 Q96 58 94 44", Plain(Hue("orange")).Pen(5));
        foreach (int x in new[] { 70, 78 }) canvas.DrawCircle(x, 31, 1.8f, Plain(Hue("ink")));
        // The seat comes last and begins at 60, where the cat's outline ends, so the cat sits
        // behind its front edge.
        canvas.DrawRoundRect(4, 60, 92, 11, 4, 4, Plain(Hue("brown-light")));
    }

    static void Fountain(SKCanvas canvas)
    {
        // Two jets to each side, the wider one starting lower in number and so higher up: 27 / 3 =
        // 9 gives 25, and 14 / 3 = 4 gives 30. They end at 66, below the rim at 64, where the
        // basin drawn later hides them.
        foreach (int side in new[] { -1, 1 })
            foreach (int reach in new[] { 14, 27 }) canvas.Path($"M50 {34 - reach / 3} Q{50 + side * reach} {12 + reach / 2} {50 + side * (reach + 5)} 66", Plain(Hue("sky")).Pen(5));
        canvas.DrawRoundRect(45, 30, 10, 46, 4, 4, Plain(Hue("grey")));
        canvas.Path("M10 64 H90 Q88 92 66 92 H34 Q12 92 10 64 Z", Filled(Hue("white"), Hue("grey"), 60, 92));
        canvas.DrawOval(50, 65, 38, 7, Plain(Hue("blue")));
    }

    /// <summary>Three on strings that end at the lower edge.</summary>
    static void Balloons(SKCanvas canvas)
    {
        // The red one in the middle comes last because it overlaps both others.
        foreach ((int x, int y, string hue) in new[] { (25, 36, "yellow"), (75, 36, "sky"), (50, 25, "red") })
        {
            canvas.Path($"M{x} {y + 20} Q{x} 80 50 99", Plain(Hue("ink")).Pen(2));
            // The white oval is 2.5 larger all round than the coloured one on it and serves as the
            // edge, so the strings stay thin and get none.
            canvas.DrawOval(x, y, 21, 24, Plain(SKColors.White));
            canvas.DrawOval(x, y, 18.5f, 21.5f, Filled(Hue(hue), Hue(hue + "-dark"), y - 22, y + 30));
            canvas.DrawOval(x - 7, y - 9, 4, 6, Plain(SKColors.White.WithAlpha(150)));
        }
    }

    static void Balloon(SKCanvas canvas)
    {
        // The ropes begin at 62 and end at 80, a little inside the balloon and the basket, which
        // are painted over their ends.
        canvas.Path("M36 62 L42 80 M64 62 L58 80", Plain(Hue("brown")).Pen(2));
        canvas.Path("M50 4 C84 4 88 40 62 66 H38 C12 40 16 4 50 4 Z", Plain(Hue("pink")));
        canvas.Path("M50 4 C66 4 68 40 56 66 H44 C32 40 34 4 50 4 Z", Plain(Hue("yellow")));
        canvas.DrawRoundRect(39, 78, 22, 15, 4, 4, Plain(Hue("brown")));
    }
}
