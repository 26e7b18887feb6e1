/*
 * Paints the two battle backgrounds with SkiaSharp and returns them as PNG bytes. Meadow and
 * Moonlight each hand Paint a list of drawing steps that runs from the sky to the leaves in front,
 * and since later steps cover earlier ones, their order is the depth of the scene. The helpers
 * draw one kind of thing each and take colours, so both scenes share them. Random places come from
 * fixed seeds, so a picture comes out the same on each run as long as the number and order of
 * random draws stay the same.
 */
using SkiaSharp;
using static Art.Brush;

namespace Packer.Figures;

/// <summary>
/// The two grounds on which battles are fought, painted as an orthographic camera sees them that looks down by 38 degrees.
/// The round place in the middle is flat ground of 12 metres across.
/// </summary>
static class StagePictures
{
    /// <summary>
    /// In metres the picture is about 9.6 wide and 16 high. The place, with a rim of 6.2 metres
    /// radius, is therefore cut off at the left and right edges.
    /// </summary>
    public const int Width = 1300, Height = 2160, PixelsPerMetre = 135;

    /// <summary>What is left of a length on the ground that runs away from the viewer: the sine of 38 degrees.</summary>
    const float Flat = 0.616f;

    /// <summary>
    /// The centre of the round place, at 650 and 1150, and the height where the ground begins.
    /// Plaza, Star, Beside and Vignette share the centre, so moving it moves them together.
    /// </summary>
    const float MiddleX = Width / 2f, MiddleY = Height / 2f + 70, Horizon = 560;

    public static byte[] Meadow() => Paint(canvas =>
    {
        // Reaches 80 below the horizon although the colours end there, so no gap opens where the
        // ground, starting a little above the horizon, is laid over it.
        canvas.DrawRect(0, 0, Width, Horizon + 80, Filled(new SKColor(86, 178, 240), new SKColor(222, 246, 250), 0, Horizon));
        Glow(canvas, 930, 170, 420, new SKColor(255, 246, 190, 230));
        foreach ((float x, float y, float size) in new[] { (220f, 190f, 1.3f), (1060f, 330f, 1f), (560f, 300f, 0.7f) }) Cloud(canvas, x, y, size);
        Hills(canvas, 410, 110, 3, new SKColor(150, 205, 226), new SKColor(190, 228, 230), 11);
        Castle(canvas, 330, 455, 1.1f, new SKColor(172, 196, 222), new SKColor(120, 150, 205));
        Hills(canvas, 470, 70, 5, new SKColor(118, 196, 168), new SKColor(160, 220, 160), 23);
        Trees(canvas, 545, 26, 46, new SKColor(88, 178, 130), new SKColor(60, 146, 120), 5);

        // Covers the feet of the hills, the castle and the first row of trees. The second row is
        // drawn after it and stands on the grass.
        canvas.DrawRect(0, Horizon - 20, Width, Height, Filled(new SKColor(150, 216, 104), new SKColor(92, 178, 82), Horizon, Height));
        Trees(canvas, 610, 17, 72, new SKColor(98, 190, 92), new SKColor(44, 132, 84), 9);
        Mottle(canvas, 260, new SKColor(190, 236, 120, 70), new SKColor(60, 150, 80, 60), 31);
        // After the mottling, so that the blotches stay off the slabs, and before the star that
        // lies on them.
        Plaza(canvas, new SKColor(246, 226, 184), new SKColor(226, 196, 150), new SKColor(176, 138, 104), new SKColor(255, 244, 214), 3);
        Star(canvas, new SKColor(255, 205, 86, 170), new SKColor(240, 160, 60, 150));
        Flowers(canvas, 90, [new SKColor(255, 255, 255), new SKColor(255, 206, 84), new SKColor(250, 128, 170)], 7);
        Rocks(canvas, new SKColor(196, 198, 208), new SKColor(134, 138, 160), new SKColor(110, 190, 90), 2);
        Beams(canvas, new SKColor(255, 250, 210, 46));
        Leaves(canvas, new SKColor(38, 116, 78), new SKColor(66, 158, 88), 5);
        // Last, so that it darkens the leaves in front as well.
        Vignette(canvas, new SKColor(20, 70, 70, 70));
    });

    public static byte[] Moonlight() => Paint(canvas =>
    {
        canvas.DrawRect(0, 0, Width, Horizon + 80, Filled(new SKColor(26, 22, 74), new SKColor(150, 92, 176), 0, Horizon));
        var random = new Random(8);
        // Arguments are evaluated from left to right, so each star draws its place, its size and
        // its brightness in that order; another order would give another sky. Stars stay above
        // 420, behind the hills and trees.
        for (int i = 0; i < 120; i++) canvas.DrawCircle(random.Next(Width), random.Next(420), 1 + 2.2f * random.NextSingle(), Plain(SKColors.White.WithAlpha((byte)random.Next(90, 240))));
        Glow(canvas, 380, 210, 380, new SKColor(190, 190, 255, 200));
        // The colours run from 110 to 310, just about the moon's height of 114 to 306.
        canvas.DrawCircle(380, 210, 96, Filled(new SKColor(255, 252, 232), new SKColor(226, 214, 250), 110, 310));
        foreach ((float x, float y, float r) in new[] { (350f, 190f, 18f), (412f, 236f, 13f), (398f, 168f, 9f) }) canvas.DrawCircle(x, y, r, Plain(new SKColor(208, 196, 236)));
        Hills(canvas, 400, 130, 4, new SKColor(92, 70, 150), new SKColor(128, 92, 176), 17);
        Castle(canvas, 960, 470, 1.25f, new SKColor(70, 54, 128), new SKColor(52, 38, 104), new SKColor(255, 214, 120));
        Hills(canvas, 480, 60, 6, new SKColor(58, 50, 118), new SKColor(86, 70, 150), 29);
        Trees(canvas, 560, 24, 52, new SKColor(58, 66, 130), new SKColor(36, 38, 96), 15);

        canvas.DrawRect(0, Horizon - 10, Width, Height, Filled(new SKColor(74, 84, 158), new SKColor(38, 42, 100), Horizon, Height));
        Trees(canvas, 612, 19, 66, new SKColor(66, 78, 150), new SKColor(34, 36, 92), 19);
        Mottle(canvas, 240, new SKColor(96, 112, 190, 34), new SKColor(24, 26, 76, 60), 37);
        Plaza(canvas, new SKColor(122, 128, 190), new SKColor(92, 94, 160), new SKColor(48, 46, 104), new SKColor(160, 170, 226), 13);
        Star(canvas, new SKColor(110, 250, 236, 150), new SKColor(60, 190, 230, 130), shining: true);
        Flowers(canvas, 80, [new SKColor(126, 240, 232), new SKColor(190, 160, 255), new SKColor(255, 168, 226)], 17);
        foreach ((float x, float y, float size) in new[] { (205f, 745f, 1f), (1105f, 735f, 1.15f), (205f, 1800f, 1.3f), (1105f, 1770f, 1.1f), (330f, 675f, 0.6f), (960f, 668f, 0.55f) }) Crystals(canvas, x, y, size);
        Beams(canvas, new SKColor(190, 200, 255, 30));
        Leaves(canvas, new SKColor(22, 20, 62), new SKColor(50, 48, 116), 25);
        Vignette(canvas, new SKColor(8, 6, 40, 120));
    });

    /// <summary>
    /// Sets up the surface, lets the given steps draw on it and encodes the result. The bytes are
    /// copied out at the end, so they outlive the Skia objects released here.
    /// </summary>
    static byte[] Paint(Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        paint(surface.Canvas);
        using SKImage image = surface.Snapshot();
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    /// <summary>
    /// Fades to a third of the colour's strength at 35 percent of the radius and to nothing at the
    /// rim, so the circle shows no edge: strength 230 falls to 76 and then to 0. Size and place are
    /// in the units of the canvas at the time, which are metres when Star calls it.
    /// </summary>
    static void Glow(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using SKShader shader = SKShader.CreateRadialGradient(new SKPoint(x, y), size, [color, color.WithAlpha((byte)(color.Alpha / 3)), color.WithAlpha(0)], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(x, y, size, new SKPaint { IsAntialias = true, Shader = shader });
    }

    static void Cloud(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        // One paint for all four shapes, with the gradient in the cloud's own coordinates. Where
        // the shapes overlap their colours agree, and they melt into one cloud.
        SKPaint paint = Filled(SKColors.White, new SKColor(206, 236, 250), -110, 50);
        canvas.DrawRoundRect(-150, -28, 300, 70, 35, 35, paint);
        canvas.DrawCircle(-60, -32, 58, paint);
        canvas.DrawCircle(34, -50, 76, paint);
        canvas.DrawCircle(100, -20, 44, paint);
        canvas.Restore();
    }

    /// <summary>
    /// A ridge of two sine waves over a filled area. The seed only shifts the waves and draws
    /// nothing at random.
    /// </summary>
    static void Hills(SKCanvas canvas, float foot, float height, int waves, SKColor low, SKColor high, int seed)
    {
        using var line = new SKPathBuilder();
        line.MoveTo(0, Horizon + 120);
        for (int x = 0; x <= Width; x += 10)
        {
            float t = x / (float)Width * MathF.Tau;
            // The bracket stays between 0 and 1, as 0.5 is varied by at most 0.32 + 0.18. A ridge
            // with foot 410 and height 110 therefore lies between 300 and 410.
            line.LineTo(x, foot - height * (0.5f + 0.32f * MathF.Sin(t * waves / 2 + seed) + 0.18f * MathF.Sin(t * waves + seed * 2)));
        }
        line.LineTo(Width, Horizon + 120);
        using SKPath path = line.Detach();
        canvas.DrawPath(path, Filled(high, low, foot - height, foot + 60));
    }

    static void Castle(SKCanvas canvas, float x, float foot, float size, SKColor wall, SKColor roof, SKColor? lamp = null)
    {
        canvas.Save();
        canvas.Translate(x, foot);
        canvas.Scale(size);
        foreach ((float at, float width, float height) in new[] { (-92f, 40f, 96f), (-44f, 54f, 150f), (8f, 66f, 112f), (58f, 40f, 176f), (100f, 36f, 84f) })
        {
            // The wall goes 40 below the foot, where the hills drawn afterwards hide its lower
            // end.
            canvas.DrawRect(at - width / 2, -height, width, height + 40, Plain(wall));
            // The numbers are cut to whole ones, which keeps decimal separators out of the path
            // text. The roof reaches 0.68 of the width to each side and so overhangs the wall.
            canvas.Path("M" + (int)(at - width * 0.68f) + " " + (int)-height + " L" + (int)at + " " + (int)(-height - width * 1.3f) + " L" + (int)(at + width * 0.68f) + " " + (int)-height + " Z", Plain(roof));
            // Windows are lit only when a lamp colour is given; the meadow's castle has none.
            if (lamp is { } light) canvas.DrawRoundRect(at - 5, -height + 18, 10, 17, 5, 5, Plain(light));
        }
        canvas.Restore();
    }

    static void Trees(SKCanvas canvas, float foot, int count, float size, SKColor light, SKColor dark, int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            // Each tree gets its own strip of the width and a random place within it, so the row
            // has no large holes: 26 trees have strips of 50 pixels. The radius runs from 0.7 to
            // 1.2 of the given size.
            float x = (i + random.NextSingle()) * Width / count, r = size * (0.7f + 0.5f * random.NextSingle()), y = foot - r * 0.4f + random.NextSingle() * 14;
            SKPaint paint = Filled(light, dark, y - r, y + r);
            canvas.DrawCircle(x, y, r, paint);
            canvas.DrawCircle(x - r * 0.6f, y + r * 0.4f, r * 0.7f, paint);
            canvas.DrawCircle(x + r * 0.6f, y + r * 0.4f, r * 0.7f, paint);
            canvas.DrawOval(x - r * 0.25f, y - r * 0.45f, r * 0.4f, r * 0.28f, Plain(SKColors.White.WithAlpha(36)));
        }
    }

    static void Mottle(SKCanvas canvas, int count, SKColor light, SKColor dark, int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            // Places may lie up to 60 pixels below the picture, where they are simply cut off. The
            // flat ovals fit ground seen at a slant.
            float y = Horizon + 60 + random.NextSingle() * (Height - Horizon), size = 14 + 60 * random.NextSingle();
            canvas.DrawOval(random.NextSingle() * Width, y, size, size * 0.4f, Plain(i % 2 == 0 ? light : dark));
        }
    }

    /// <summary>Rings of slabs with a raised edge, in metres on the ground.</summary>
    static void Plaza(SKCanvas canvas, SKColor light, SKColor dark, SKColor gap, SKColor edge, int seed)
    {
        var random = new Random(seed);
        canvas.Save();
        canvas.Translate(MiddleX, MiddleY);
        // From here on lengths are metres on the ground; the smaller vertical scale turns circles
        // into ellipses.
        canvas.Scale(PixelsPerMetre, PixelsPerMetre * Flat);
        // Drawn from below to above: a soft shadow, the side of the raised edge, its top, and the
        // dark bed that shows through between the slabs. The shift of 0.28 downwards is what makes
        // the place look raised.
        canvas.DrawCircle(0, 0.42f, 6.32f, Plain(new SKColor(0, 0, 0, 50)));
        canvas.DrawCircle(0, 0.28f, 6.2f, Plain(gap));
        canvas.DrawCircle(0, 0, 6.2f, Plain(edge));
        canvas.DrawCircle(0, 0, 6.02f, Plain(gap));
        float[] rings = [0.95f, 1.9f, 2.95f, 4.0f, 5.0f, 5.95f];
        // Six radii bound five rings, with 10, 15, 20, 25 and 30 slabs.
        for (int ring = 0; ring + 1 < rings.Length; ring++)
        {
            int slabs = 10 + ring * 5;
            // The joint is 0.03 on either side of a ring. Along the ring it has to be an angle, so
            // 0.035 metres are divided by the outer radius, which keeps joints about equally wide
            // in small and large rings.
            float inner = rings[ring] + 0.03f, outer = rings[ring + 1] - 0.03f, space = 0.035f / outer;
            for (int i = 0; i < slabs; i++)
            {
                // Odd rings are turned by half a slab, so that their joints do not line up with
                // those of the even rings.
                float from = (i + ring % 2 * 0.5f) * MathF.Tau / slabs + space, sweep = MathF.Tau / slabs - 2 * space;
                using var around = new SKPathBuilder();
                // The outer arc starts a new outline, and the inner one runs backwards and is
                // joined to it by a straight side; closing adds the other side. The factor turns
                // radians into degrees.
                around.ArcTo(new SKRect(-outer, -outer, outer, outer), from * 57.29578f, sweep * 57.29578f, true);
                around.ArcTo(new SKRect(-inner, -inner, inner, inner), (from + sweep) * 57.29578f, -sweep * 57.29578f, false);
                around.Close();
                using SKPath slab = around.Detach();
                float share = random.NextSingle() * 0.7f + (ring % 2 == 0 ? 0 : 0.3f);
                // Lit from the far side, a little darker towards the viewer.
                share = Math.Clamp(share + 0.25f * MathF.Sin(from + sweep / 2), 0, 1);
                canvas.DrawPath(slab, Plain(Between(light, dark, share)));
                canvas.DrawPath(slab, Plain(edge.WithAlpha(60)).Pen(0.025f));
            }
        }
        canvas.DrawCircle(0, 0, 0.92f, Plain(light));
        canvas.Restore();
    }

    /// <summary>
    /// A share of 0 gives the first colour and 1 the second. It must stay within that range, or the
    /// bytes could overflow; Plaza clamps it beforehand. Transparency is not carried over.
    /// </summary>
    static SKColor Between(SKColor a, SKColor b, float share) =>
        new((byte)(a.Red + (b.Red - a.Red) * share), (byte)(a.Green + (b.Green - a.Green) * share), (byte)(a.Blue + (b.Blue - a.Blue) * share));

    /// <summary>The sign in the middle of the place, with rings around it.</summary>
    static void Star(SKCanvas canvas, SKColor color, SKColor ring, bool shining = false)
    {
        canvas.Save();
        canvas.Translate(MiddleX, MiddleY);
        canvas.Scale(PixelsPerMetre, PixelsPerMetre * Flat);
        if (shining) Glow(canvas, 0, 0, 3.4f, color.WithAlpha(110));
        using var around = new SKPathBuilder();
        for (int i = 0; i < 16; i++)
        {
            // Odd points are the notches at 0.5. Of the even ones, 0, 4, 8 and 12 are long tips at
            // 1.75 and the four between them short ones at 1.1. The quarter turn taken off makes
            // the first tip point away from the viewer.
            float r = i % 2 == 1 ? 0.5f : i % 4 == 0 ? 1.75f : 1.1f, turn = i * MathF.Tau / 16 - MathF.PI / 2;
            if (i == 0) around.MoveTo(r * MathF.Cos(turn), r * MathF.Sin(turn));
            else around.LineTo(r * MathF.Cos(turn), r * MathF.Sin(turn));
        }
        around.Close();
        using SKPath star = around.Detach();
        canvas.DrawPath(star, Plain(color));
        canvas.DrawCircle(0, 0, 1.92f, Plain(ring).Pen(0.09f));
        canvas.DrawCircle(0, 0, 4.0f, Plain(ring.WithAlpha((byte)(ring.Alpha / 2))).Pen(0.07f));
        canvas.Restore();
    }

    /// <summary>A random place beside the round one.</summary>
    static (float x, float y) Beside(Random random)
    {
        // Tries again until a place lies outside, so the number of random draws varies from call
        // to call.
        while (true)
        {
            float x = random.NextSingle() * Width, y = Horizon + 90 + random.NextSingle() * (Height - Horizon - 120);
            // Undoes the ground's scale to measure in metres. The limit of 6.5 keeps 0.3 clear of
            // the rim. Between heights of about 787 and 1513 even the picture's side edges are too
            // near, so nothing is placed there.
            float away = MathF.Pow((x - MiddleX) / PixelsPerMetre, 2) + MathF.Pow((y - MiddleY) / PixelsPerMetre / Flat, 2);
            if (away > 6.5f * 6.5f) return (x, y);
        }
    }

    static void Flowers(SKCanvas canvas, int count, SKColor[] colors, int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            (float x, float y) = Beside(random);
            // Nearer flowers are larger: about 7.4 at a height of 650 and 12.9 at 2130.
            float size = 5 + 8 * y / Height;
            canvas.DrawOval(x, y + size, size * 1.6f, size * 0.6f, Plain(new SKColor(10, 60, 60, 70)));
            // Five petals a fifth of a turn apart, 1.2566 radians, on a slightly flattened circle.
            // Colours are taken in turn, so the list must not be empty.
            for (int k = 0; k < 5; k++) canvas.DrawCircle(x + size * 0.7f * MathF.Cos(k * 1.2566f), y + size * 0.55f * MathF.Sin(k * 1.2566f), size * 0.48f, Plain(colors[i % colors.Length]));
            canvas.DrawCircle(x, y, size * 0.36f, Plain(new SKColor(250, 176, 50)));
        }
    }

    static void Rocks(SKCanvas canvas, SKColor light, SKColor dark, SKColor moss, int seed)
    {
        foreach ((float x, float y, float size) in new[] { (196f, 735f, 50f), (1112f, 725f, 60f), (262f, 705f, 28f), (214f, 1745f, 66f), (1100f, 1765f, 78f), (1000f, 1840f, 38f) })
        {
            // The shadow goes first, then the stone, its moss and a highlight, all measured by the
            // size of the stone.
            canvas.DrawOval(x + size * 0.2f, y + size * 0.55f, size * 1.25f, size * 0.42f, Plain(new SKColor(20, 80, 60, 80)));
            canvas.DrawRoundRect(x - size, y - size * 0.75f, size * 2, size * 1.4f, size * 0.6f, size * 0.6f, Filled(light, dark, y - size * 0.7f, y + size * 0.7f));
            canvas.DrawRoundRect(x - size * 0.95f, y - size * 0.8f, size * 1.6f, size * 0.5f, size * 0.25f, size * 0.25f, Plain(moss));
            canvas.DrawOval(x - size * 0.35f, y - size * 0.66f, size * 0.4f, size * 0.1f, Plain(SKColors.White.WithAlpha(80)));
        }
    }

    static void Crystals(SKCanvas canvas, float x, float y, float size)
    {
        // Drawn before the canvas is moved and scaled, so place and radius are in picture pixels
        // and need the size multiplied in.
        Glow(canvas, x, y - 40 * size, 190 * size, new SKColor(90, 240, 236, 120));
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        foreach ((float at, float height, float lean) in new[] { (-38f, 90f, -16f), (40f, 76f, 18f), (0f, 138f, 3f), (-16f, 58f, -28f), (22f, 50f, 30f) })
        {
            canvas.Save();
            canvas.Translate(at, 0);
            canvas.RotateDegrees(lean);
            // Whole numbers for the path text. A height of 138 gives a half width of 27 + 4 = 31,
            // and the shoulders, at three quarters, come out at 103.
            int h = (int)height, w = (int)(height * 0.2f) + 4;
            canvas.Path($"M{-w} 0 L{-w} {-h * 3 / 4} L0 {-h} L{w} {-h * 3 / 4} L{w} 0 L0 10 Z", Filled(new SKColor(206, 255, 246), new SKColor(44, 160, 208), -h, 0));
            // A translucent dark layer over the right half makes it look like a face turned from
            // the light.
            canvas.Path($"M0 {-h} L{w} {-h * 3 / 4} L{w} 0 L0 10 Z", Plain(new SKColor(30, 90, 190, 90)));
            canvas.Restore();
        }
        canvas.Restore();
    }

    static void Beams(SKCanvas canvas, SKColor color)
    {
        using SKImageFilter blur = SKImageFilter.CreateBlur(14, 14);
        foreach ((int x, int width) in new[] { (1180, 150), (940, 90), (1420, 190) })
        {
            SKPaint paint = Filled(color, color.WithAlpha(0), 0, 1500);
            paint.ImageFilter = blur;
            // The beams slant to the left and widen on the way down, each by 140: a beam of 150 at
            // the top is 290 wide at the lower end, where it has faded out. One starts beyond the
            // right edge and enters further down.
            canvas.Path($"M{x} -40 L{x + width} -40 L{x + width - 760} 1500 L{x - 900} 1500 Z", paint);
        }
    }

    /// <summary>Large leaves right before the viewer, out of focus, which make the place look far.</summary>
    static void Leaves(SKCanvas canvas, SKColor dark, SKColor light, int seed)
    {
        var random = new Random(seed);
        using SKImageFilter blur = SKImageFilter.CreateBlur(5, 5);
        for (int i = 0; i < 26; i++)
        {
            bool left = i % 2 == 0;
            float out_ = random.NextSingle();
            canvas.Save();
            // Even leaves grow from the left and odd ones from the right. With out_ at 0 a leaf is
            // rooted 70 from the side at 2070; with 1 it is 400 from the side at 2200, below the
            // picture. The bank of leaves thus sinks towards the middle and leaves the view open.
            canvas.Translate(left ? 70 + out_ * 330 : Width - 70 - out_ * 330, Height + 40 - (1 - out_) * 130);
            // Mirrored on the right, so that both sides fan in the same manner.
            canvas.RotateDegrees((left ? 1 : -1) * (-38 + out_ * 66 + 14 * random.NextSingle()));
            SKPaint paint = Filled(light, dark, -300, 0);
            paint.ImageFilter = blur;
            canvas.Path("M0 60 C-74 -60 -58 -210 0 -310 C58 -210 74 -60 0 60 Z", paint);
            canvas.Restore();
        }
    }

    static void Vignette(SKCanvas canvas, SKColor color)
    {
        using SKShader shader = SKShader.CreateRadialGradient(new SKPoint(MiddleX, MiddleY), 1250, [color.WithAlpha(0), color.WithAlpha(0), color], [0, 0.6f, 1], SKShaderTileMode.Clamp);
        // Clear up to 60 percent of 1250, so within 750 pixels of the centre nothing is tinted,
        // including the side edges level with it. The upper corners, some 1320 away, get the full
        // colour.
        canvas.DrawRect(0, 0, Width, Height, new SKPaint { Shader = shader });
    }
}
