/*
 * Draws the game's sprites with vector shapes. The list in Sprites gives each a name, its size in
 * pixels and the method that paints it; the methods work in a space of 100 by 100 units whatever
 * that size is. Signs feeds the list twice, once for the bare signs and once for those in a
 * bubble. Within a method later shapes cover earlier ones, so shadows and edges come first and
 * highlights last. Edged and Bomb are shared by several pictures.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>An elephant that shoots, beetles that push, the burrow, and what there is to catch. All are seen from above.</summary>
sealed class PimzoZumaSprites : GameSprites
{
    static readonly SKColor ink = new(0x2f, 0x2a, 0x4a), skin = new(0x8f, 0xb4, 0xe6), dark = new(0x5c, 0x7f, 0xbd), light = new(0xb5, 0xd2, 0xf6), blush = new(0xff, 0xa9, 0xbf);

    protected override string Game => "pimzozuma";

    /// <summary>
    /// The seven signs give fourteen sprites, "bomb" and "itembomb" for instance. The number after
    /// "praise" is the type that Praise receives.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("elephant", 440, 440, Elephant), new("beetle", 130, 130, Beetle), new("legs", 130, 130, Legs), new("burrow", 320, 320, Burrow),
        new("shadow", 110, 110, c => c.DrawCircle(50, 50, 46, new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new SKPoint(50, 50), 46, [ink.WithAlpha(120), ink.WithAlpha(90), ink.WithAlpha(0)], [0, 0.6f, 1], SKShaderTileMode.Clamp) })),
        new("shade", 20, 20, c => c.DrawRect(0, 0, 100, 100, Plain(new SKColor(0x1f, 0x18, 0x40, 150)))),
        new("ice1", 120, 120, c => Ice(c, 1)), new("ice2", 120, 120, c => Ice(c, 2)), new("ice3", 120, 120, c => Ice(c, 3)),
        new("unknown", 90, 90, c => c.Path("M34 36 Q36 18 52 18 Q70 20 68 38 Q66 50 52 56 L52 64 M52 80 L52 81", Plain(SKColors.White).Pen(13))),
        .. Signs.Select(sign => new Drawn(sign.name, 150, 150, sign.paint)),
        .. Signs.Select(sign => new Drawn("item" + sign.name, 190, 190, c => Bubble(c, sign.paint))),
        .. Enumerable.Range(0, 7).Select(i => new Drawn("praise" + i, 460, 230, c => Praise(c, i))),
    ];

    /// <summary>
    /// An entry here is enough for both the sign and its bubble. Bomb needs a wrapper because it
    /// also takes a place and a radius.
    /// </summary>
    static readonly (string name, Action<SKCanvas> paint)[] Signs =
        [("rain", Rain), ("bomb", c => Bomb(c, 50, 56, 32)), ("all", All), ("paint", Paint), ("back", Back), ("pause", Pause), ("coins", Coins)];

    /// <summary>Several shapes with one edge around all of them.</summary>
    static void Edged(SKCanvas c, SKColor edge, SKPaint fill, float pen, params string[] shapes)
    {
        // All edges are drawn before any filling, so where shapes overlap the line between them
        // vanishes and they look like one body. In a single loop the second shape's edge would cut
        // through the first. Half of the pen's width stays visible: 1.5 units for a pen of 3.
        foreach (string shape in shapes) c.Path(shape, Plain(edge).Pen(pen));
        foreach (string shape in shapes) c.Path(shape, fill);
    }

    /// <summary>Looks up. The ball lies before its trunk, the next one on its back.</summary>
    static void Elephant(SKCanvas c)
    {
        // Built from the ground up: shadow, tail, feet, body, ears, head and tusks. Moving a step
        // changes what hides what.
        c.DrawOval(52, 60, 30, 29, Plain(ink.WithAlpha(50)));
        Edged(c, ink, Plain(dark), 3, "M47 88 Q44 96 50 99 Q55 95 53 88 Z");
        // Feet, body, ears.
        foreach ((float x, float y) in new[] { (28f, 74f), (72f, 74f), (31f, 52f), (69f, 52f) })
        {
            // A circle 1.5 larger underneath gives the feet the same edge as the parts drawn by
            // Edged with a pen of 3.
            c.DrawCircle(x, y, 9.5f, Plain(ink));
            c.DrawCircle(x, y, 8, Plain(dark));
        }
        Edged(c, ink, Filled(skin, dark, 40, 95), 3, "M50 44 Q76 46 76 68 Q74 90 50 91 Q26 90 24 68 Q24 46 50 44 Z");
        // Three ovals make a bowl on the back, where the next ball lies. Its middle is at (50,
        // 67), which the place of that ball has to match.
        c.DrawOval(50, 68, 17, 16, Plain(ink.WithAlpha(60)));
        c.DrawOval(50, 67, 16, 15, Plain(new SKColor(0xff, 0xc8, 0x4d)));
        c.DrawOval(50, 67, 12.5f, 11.5f, Plain(new SKColor(0xe0, 0x8f, 0x2e)));
        Edged(c, ink, Filled(skin, dark, 20, 70), 3, "M42 40 Q24 20 8 34 Q2 50 14 60 Q30 62 42 50 Z", "M58 40 Q76 20 92 34 Q98 50 86 60 Q70 62 58 50 Z");
        c.Path("M36 42 Q22 30 13 38 Q9 48 17 55 Q28 56 36 48 Z M64 42 Q78 30 87 38 Q91 48 83 55 Q72 56 64 48 Z", Plain(blush));
        // Head and trunk.
        Edged(c, ink, Filled(light, skin, 14, 56), 3, "M50 26 Q69 28 68 43 Q66 56 50 56 Q34 56 32 43 Q31 28 50 26 Z", "M43 30 Q43 20 40 15 Q50 9 60 15 Q57 20 57 30 Z");
        // Creases across the trunk, then its dark opening at the tip, which follows the upper
        // curve of the trunk's outline.
        c.Path("M44 24 Q50 27 56 24 M44 19 Q50 22 56 19", Plain(dark).Pen(1.6f));
        c.Path("M40 15 Q50 9 60 15 Q50 21 40 15 Z", Plain(ink));
        foreach (float x in new[] { 40.5f, 59.5f })
        {
            c.DrawOval(x, 37, 5.2f, 6, Plain(SKColors.White));
            // The pupils sit 1.6 units above the middle of the whites, so the elephant looks up,
            // the way its trunk points.
            c.DrawOval(x, 35.4f, 3.3f, 3.9f, Plain(ink));
            c.DrawCircle(x - 1, 34, 1.2f, Plain(SKColors.White));
        }
        c.DrawOval(35.5f, 45, 4, 2.6f, Plain(blush));
        c.DrawOval(64.5f, 45, 4, 2.6f, Plain(blush));
        // Last, so that the tusks lie over the edges of head and trunk.
        Edged(c, ink, Plain(SKColors.White), 2, "M40 27 Q35 22 36 15 Q41 19 43 25 Z", "M60 27 Q65 22 64 15 Q59 19 57 25 Z");
    }

    /// <summary>
    /// A picture of its own, in the same size and space as the beetle. The legs start at 28 to 30
    /// and 70 to 72, inside a shell that reaches from 20 to 80, so the shell hides their inner ends
    /// when it lies on top.
    /// </summary>
    static void Legs(SKCanvas c) => c.Path("M30 36 L10 24 M28 54 L6 54 M30 70 L12 84 M70 36 L90 24 M72 54 L94 54 M70 70 L88 84", Plain(ink).Pen(8));

    static void Beetle(SKCanvas c)
    {
        Edged(c, ink, Filled(new SKColor(0xff, 0x9d, 0x4a), new SKColor(0xe4, 0x5b, 0x3d)), 7, "M50 22 Q80 26 80 58 Q76 92 50 93 Q24 92 20 58 Q20 26 50 22 Z");
        c.Path("M50 36 L50 90", Plain(ink).Pen(5));
        foreach ((float x, float y) in new[] { (35f, 52f), (65f, 52f), (38f, 73f), (62f, 73f) }) c.DrawCircle(x, y, 6.5f, Plain(ink));
        // The head covers the upper end of the line between the wings, which therefore has to come
        // before it.
        c.Path("M28 34 Q50 4 72 34 Q50 44 28 34 Z", Plain(ink));
        foreach (float x in new[] { 39f, 61f })
        {
            c.DrawCircle(x, 23, 8.5f, Plain(SKColors.White));
            // Pupils 3 units above the middle of the whites: the beetle faces the top of the
            // picture.
            c.DrawCircle(x, 20, 4.5f, Plain(ink));
        }
    }

    /// <summary>Balls come from below and vanish under its roof.</summary>
    static void Burrow(SKCanvas c)
    {
        SKColor edge = new(0x6b, 0x3f, 0x2a);
        c.DrawOval(52, 52, 40, 38, Plain(ink.WithAlpha(60)));
        // The mouth is at the bottom of this dome, which is what the turn worked out in
        // PimzoZumaLevels counts on.
        Edged(c, edge, Filled(new SKColor(0xc9, 0x85, 0x55), new SKColor(0x9a, 0x5d, 0x3d), 10, 80), 4, "M14 62 Q6 34 26 20 Q50 4 74 20 Q94 34 86 62 Q88 78 76 80 L24 80 Q12 78 14 62 Z");
        c.Path("M24 34 Q32 22 46 19 M78 40 Q82 48 81 56", Plain(SKColors.White.WithAlpha(70)).Pen(5));
        c.Path("M27 84 Q22 42 50 40 Q78 42 73 84 Z", Plain(edge));
        // The darkness fades to the same colour without alpha, so the brown of the mouth shows
        // through towards the opening. It lies inside the brown shape, which remains as a rim.
        c.Path("M31 86 Q27 48 50 46 Q73 48 69 86 Z", Filled(new SKColor(0x17, 0x10, 0x24), new SKColor(0x17, 0x10, 0x24, 0), 60, 86));
        foreach (float x in new[] { 42f, 58f })
        {
            c.DrawOval(x, 58, 5.5f, 6.5f, Plain(new SKColor(0xff, 0xe0, 0x6a)));
            // Here the pupils are 2 units lower than the whites, so the eyes look down at the
            // balls that arrive.
            c.DrawOval(x, 60, 2.6f, 3.4f, Plain(new SKColor(0x17, 0x10, 0x24)));
        }
        foreach ((float x, float y) in new[] { (20f, 78f), (80f, 78f), (12f, 66f), (88f, 66f) })
        {
            c.DrawCircle(x, y, 8, Plain(new SKColor(0x6e, 0x78, 0x92)));
            c.DrawCircle(x - 1, y - 1.5f, 6, Plain(new SKColor(0xb9, 0xc3, 0xd8)));
        }
    }

    static void Ice(SKCanvas c, int layers)
    {
        // More layers make denser ice: 1, 2 and 3 give an alpha of 110, 150 and 190 and a rim of
        // 5, 7 and 9. The cast to a byte holds up to 4 layers; 5 would make 270 and wrap round to
        // 14.
        c.DrawCircle(50, 50, 45, Plain(new SKColor(0xbf, 0xee, 0xff, (byte)(70 + layers * 40))));
        c.DrawCircle(50, 50, 44, Plain(SKColors.White.WithAlpha(230)).Pen(3 + layers * 2));
        string[] cracks = ["M50 10 L50 90 M15 30 L85 70 M85 30 L15 70", "M50 24 L42 16 M50 24 L58 16 M50 76 L42 84 M50 76 L58 84", "M27 37 L26 26 M27 37 L16 40 M73 63 L74 74 M73 63 L84 60"];
        // Each layer adds a set of cracks to those before it, and there are three sets.
        foreach (string crack in cracks.Take(layers)) c.Path(crack, Plain(SKColors.White.WithAlpha(220)).Pen(5));
        c.Path("M24 34 Q32 20 46 18", Plain(SKColors.White).Pen(7));
    }

    static void Bubble(SKCanvas c, Action<SKCanvas> paint)
    {
        c.DrawCircle(50, 50, 47, new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new SKPoint(42, 38), 60, [new SKColor(0xff, 0xff, 0xff, 120), new SKColor(0xa6, 0xe4, 0xff, 190)], SKShaderTileMode.Clamp) });
        c.Save();
        // Shrinks the sign to 66 units and moves it by 17, so it fills 17 to 83 and stays in the
        // middle. Rim and glint come after Restore, so they keep their full size and lie over the
        // sign.
        c.Translate(17, 17);
        c.Scale(0.66f);
        paint(c);
        c.Restore();
        c.DrawCircle(50, 50, 46, Plain(SKColors.White).Pen(5));
        c.Path("M20 38 Q27 20 44 15", Plain(SKColors.White).Pen(6));
    }

    static void Bomb(SKCanvas c, float x, float y, float r)
    {
        // The path is text, so its numbers need the invariant culture; a decimal comma would be
        // read as a separator. All measures are shares of r, and the fuse ends where the spark is
        // drawn.
        c.Path(FormattableString.Invariant($"M{x + r * 0.5f} {y - r * 0.8f} Q{x + r * 0.9f} {y - r * 1.5f} {x + r * 1.2f} {y - r * 1.15f}"), Plain(new SKColor(0xb3, 0x7a, 0x46)).Pen(r * 0.2f));
        c.DrawCircle(x, y, r, Plain(ink));
        c.DrawCircle(x - r * 0.1f, y - r * 0.1f, r * 0.8f, Plain(new SKColor(0x4a, 0x46, 0x6e)));
        c.DrawOval(x - r * 0.35f, y - r * 0.4f, r * 0.24f, r * 0.17f, Plain(SKColors.White.WithAlpha(210)));
        // The spark reaches furthest out: with a radius of 32 at (50, 56) it ends near 98.6 on the
        // right and 10.6 at the top, just inside the picture. A larger bomb there would be cut
        // off.
        c.DrawCircle(x + r * 1.22f, y - r * 1.12f, r * 0.3f, Plain(Hue("orange")));
        c.DrawCircle(x + r * 1.22f, y - r * 1.12f, r * 0.15f, Plain(Hue("yellow-light")));
    }

    static void Rain(SKCanvas c)
    {
        c.Path("M58 16 L52 4 M30 34 L24 20 M80 40 L75 28", Plain(Hue("orange")).Pen(6));
        Bomb(c, 28, 54, 15);
        Bomb(c, 66, 34, 15);
        Bomb(c, 66, 76, 17);
    }

    static void All(SKCanvas c)
    {
        string[] hues = ["red", "yellow", "green", "sky", "purple"];
        // The slices have a radius of 39, so 3 units of this disc remain as a rim.
        c.DrawCircle(50, 50, 42, Plain(ink));
        for (int i = 0; i < 5; i++)
        {
            using var slice = new SKPathBuilder();
            slice.MoveTo(50, 50);
            // Starts at the top and goes clockwise in steps of 72 degrees. The extra half degree
            // lets each slice run under the next, so no dark seam shows between them. As the arc
            // does not begin a new figure, a line joins it to the centre.
            slice.ArcTo(new SKRect(11, 11, 89, 89), i * 72 - 90, 72.5f, false);
            slice.Close();
            using SKPath shape = slice.Detach();
            c.DrawPath(shape, Plain(Hue(hues[i])));
        }
        c.DrawCircle(50, 50, 11, Plain(SKColors.White));
        c.Path("M24 36 Q31 22 46 19", Plain(SKColors.White.WithAlpha(200)).Pen(6));
    }

    static void Paint(SKCanvas c)
    {
        // Not done with Edged, since here the line between handle and bristles should stay: the
        // handle is finished before the edge of the bristles is drawn across it.
        c.Path("M70 12 L88 30 L56 60 L42 46 Z", Plain(ink).Pen(6));
        c.Path("M70 12 L88 30 L56 60 L42 46 Z", Plain(Hue("orange")));
        c.Path("M40 44 L58 62 Q56 84 14 88 Q26 78 24 66 Q26 48 40 44 Z", Plain(ink).Pen(6));
        c.Path("M40 44 L58 62 Q56 84 14 88 Q26 78 24 66 Q26 48 40 44 Z", Filled(Hue("pink"), Hue("purple")));
    }

    static void Back(SKCanvas c)
    {
        // One outline for edge and filling, so the two cannot drift apart.
        const string Arrow = "M46 14 L12 50 L46 86 L46 66 Q74 62 88 82 Q88 38 46 34 Z";
        c.Path(Arrow, Plain(ink).Pen(8));
        c.Path(Arrow, Filled(Hue("lime"), Hue("green")));
    }

    static void Pause(SKCanvas c)
    {
        c.DrawCircle(50, 50, 40, Plain(ink));
        c.DrawCircle(50, 50, 35, Filled(Hue("sky-light"), Hue("sky")));
        c.Path("M40 34 V66 M60 34 V66", Plain(SKColors.White).Pen(12));
    }

    static void Coins(SKCanvas c)
    {
        // The coins overlap, their centres being closer than two radii, so the order of this list
        // puts the upper one in front.
        foreach ((float x, float y) in new[] { (34f, 64f), (66f, 64f), (50f, 36f) })
        {
            c.DrawCircle(x, y, 24, Plain(new SKColor(0xb5, 0x6a, 0x1c)));
            c.DrawCircle(x, y, 20, Plain(Hue("yellow")));
            c.DrawCircle(x, y, 12, Plain(Hue("orange")).Pen(3.5f));
        }
    }

    /// <summary>Combos are counted, then there are medals with more and more stars.</summary>
    static void Praise(SKCanvas c, int type)
    {
        // The picture is twice as wide as high. Halving x gives a space of 200 by 100 units in
        // which circles stay round, so the middle is at (100, 50) from here on.
        c.Scale(0.5f, 1);
        string[] hues = ["orange", "red", "green", "sky", "blue", "purple", "pink"];
        using var burst = new SKPathBuilder();
        for (int i = 0; i < 48; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 48);
            // Every second point is drawn in to 0.88, which makes a badge with 24 points.
            float r = i % 2 == 0 ? 1 : 0.88f;
            if (i == 0) burst.MoveTo(100 + cos * 96 * r, 50 + sin * 46 * r);
            else burst.LineTo(100 + cos * 96 * r, 50 + sin * 46 * r);
        }
        burst.Close();
        using SKPath edge = burst.Detach();
        c.DrawPath(edge, Plain(SKColors.White).Pen(5));
        // Each name in hues also needs a "-dark" partner, or the lower colour cannot be mixed.
        c.DrawPath(edge, Filled(Hue(hues[type]), Mix(hues[type], hues[type] + "-dark", 0.5f)));
        if (type < 2)
        {
            // Type 0 shows three balls and type 1 four, without stars.
            int count = type + 3;
            for (int i = 0; i < count; i++)
            {
                // Centres the row whatever the count: three balls stand at 66, 100 and 134, four
                // at 49, 83, 117 and 151.
                float x = 100 + (i - (count - 1) / 2f) * 34;
                c.DrawCircle(x, 52, 16, Plain(SKColors.White));
                c.DrawCircle(x, 52, 12.5f, Plain(Hue(i % 2 == 0 ? "yellow" : "sky")));
                c.DrawOval(x - 4, 47, 4, 3, Plain(SKColors.White.WithAlpha(220)));
            }
            return;
        }
        // Good, well done, great, excellent, awesome: the list of types has the second and third the other way round.
        int stars = type switch { 2 => 1, 4 => 2, 3 => 3, 5 => 4, _ => 5 };
        for (int i = 0; i < stars; i++)
        {
            // Centred in the same way, a little closer: five stars stand from 38 to 162 in steps
            // of 31.
            float x = 100 + (i - (stars - 1) / 2f) * 31, size = 17;
            using var star = new SKPathBuilder();
            for (int k = 0; k < 10; k++)
            {
                (float sin, float cos) = MathF.SinCos(k * MathF.Tau / 10 - MathF.PI / 2);
                // Ten corners, alternately 17 and 8.5 from the middle, make five points. The
                // quarter turn taken off the angle puts the first one at the top.
                float r = size * (k % 2 == 0 ? 1 : 0.5f);
                if (k == 0) star.MoveTo(x + cos * r, 52 + sin * r);
                else star.LineTo(x + cos * r, 52 + sin * r);
            }
            star.Close();
            using SKPath shape = star.Detach();
            c.DrawPath(shape, Plain(new SKColor(0xb5, 0x6a, 0x1c)).Pen(6));
            c.DrawPath(shape, Filled(Hue("yellow-light"), Hue("yellow"), 35, 68));
        }
    }
}
