/*
 * Paints the game's background from back to front: sky, sun, clouds, two hills, firs, then soil
 * and grass. Paint is the way in and calls the other methods, and each of them covers the loose
 * lower ends of what came before, so their order matters. Surface is the common ground line, but
 * hills, firs, roots and grass blades have literal heights that fit 590 and must be moved with it.
 */
using SkiaSharp;
using static Art.Toon;

namespace Art;

/// <summary>The hill in the sun, and a cut through the ground below it. What is drawn in the ground is pale, so that nobody throws a claw at it.</summary>
static class GoodMinerGround
{
    /// <summary>Pixels from the top to the grass.</summary>
    public const float Surface = 590;

    static readonly SKColor[] layers = [new(0xd2, 0x8f, 0x58), new(0xc4, 0x7c, 0x4c), new(0xb2, 0x6b, 0x47), new(0x9c, 0x5a, 0x45)];

    public static void Paint(SKCanvas c)
    {
        // The canvas comes in as a field of 100 by 100 units; from here on all numbers are pixels
        // of a picture 1080 wide and 1920 high.
        c.Scale(100f / 1080, 100f / 1920);
        c.DrawRect(0, 0, 1080, Surface + 40, Brush.Filled(new(0x74, 0xcd, 0xf6), new(0xe2, 0xf7, 0xff), 0, Surface));
        c.DrawCircle(880, 250, 150, Brush.Plain(new SKColor(0xff, 0xf6, 0xc4, 90)));
        c.DrawCircle(880, 250, 92, Brush.Plain(new(0xff, 0xe8, 0x84)));
        foreach ((float x, float y, float size) in new[] { (190f, 330f, 1f), (620f, 250f, 0.7f), (1010f, 410f, 0.8f) }) Cloud(c, x, y, size);
        c.Path("M0 470 Q160 330 330 440 Q470 330 640 450 Q820 340 1080 460 V640 H0 Z", Brush.Plain(new(0xa5, 0xdc, 0xa0)));
        c.Path("M0 540 Q240 440 460 530 Q760 430 1080 540 V640 H0 Z", Brush.Plain(new(0x83, 0xcd, 0x78)));
        foreach ((float x, float y, float size) in new[] { (70f, 560f, 1.1f), (190f, 575f, 0.8f), (950f, 565f, 1.2f), (1040f, 580f, 0.8f) }) Fir(c, x, y, size);
        Soil(c);
        Grass(c);
    }

    static void Cloud(SKCanvas c, float x, float y, float size)
    {
        SKPaint white = Brush.Plain(SKColors.White.WithAlpha(225));
        c.DrawCircle(x - 52 * size, y, 34 * size, white);
        c.DrawCircle(x, y - 18 * size, 48 * size, white);
        c.DrawCircle(x + 56 * size, y, 36 * size, white);
        c.DrawRoundRect(x - 86 * size, y, 178 * size, 35 * size, 17 * size, 17 * size, white);
    }

    static void Fir(SKCanvas c, float x, float y, float size)
    {
        c.DrawRect(x - 8 * size, y, 16 * size, 44 * size, Brush.Plain(Hue("brown")));
        for (int i = 0; i < 3; i++)
        {
            // Tiers go from the lowest up, each over the tip of the last. At size 1 the first is
            // 52 to each side and runs from y - 44 to y + 18, the second 41 and from y - 84 to y -
            // 22, so they overlap by 22.
            float wide = (52 - i * 11) * size, top = y - (44 + i * 40) * size;
            // Sizes such as 1.1 give fractions, and a culture with a decimal comma would spoil the
            // path; hence Invariant.
            c.Path(FormattableString.Invariant($"M{x - wide} {top + 62 * size} L{x} {top} L{x + wide} {top + 62 * size} Z"), Brush.Plain(i % 2 == 0 ? new(0x3f, 0xa0, 0x68) : new(0x4a, 0xb0, 0x74)));
        }
    }

    static void Soil(SKCanvas c)
    {
        // One top for each entry of layers. Each layer is filled down to 1920 and the next one
        // covers its lower part, so they must run downwards.
        float[] tops = [Surface, 880, 1230, 1580];
        for (int i = 0; i < layers.Length; i++)
        {
            float y = tops[i];
            string wave = i == 0 ? $"M0 {y} H1080" : $"M0 {y} Q140 {y - 46} 300 {y} T620 {y - 8} T900 {y + 6} T1080 {y - 20}";
            c.Path(wave + " V1920 H0 Z", Brush.Plain(layers[i]));
            if (i > 0) c.Path(wave, Brush.Plain(SKColors.White.WithAlpha(28)).Pen(12));
        }
        // Crumbs, always the same.
        var random = new Random(4);
        for (int i = 0; i < 150; i++)
        {
            // Each crumb takes four draws in a fixed order: x, y, size, colour. One draw more or
            // less would move all crumbs after it. Heights run from 650 to 1879, below the grass
            // and inside the picture.
            float x = random.Next(1080), y = Surface + 60 + random.Next(1230), size = 4 + random.Next(9);
            c.DrawOval(x, y, size * 1.4f, size, Brush.Plain(random.Next(2) == 0 ? SKColors.White.WithAlpha(26) : new SKColor(0x5a, 0x2c, 0x28, 34)));
        }
        // Roots, and an old sea in the deep.
        SKPaint root = Brush.Plain(new SKColor(0x7a, 0x45, 0x2c, 80)).Pen(11);
        c.Path("M70 600 Q90 680 60 760 M84 690 Q120 720 118 770 M960 600 Q940 690 985 770 M950 700 Q910 730 915 780", root);
        SKPaint fossil = Brush.Plain(SKColors.White.WithAlpha(34)).Pen(9);
        c.Path("M170 1800 q46 -62 104 -20 q40 46 -8 78 q-48 20 -66 -22 q-4 -34 30 -36 q26 6 18 28", fossil);
        c.Path("M640 1830 q90 -46 190 -6 q40 16 84 -22 m-84 22 q40 10 80 40 M690 1790 v66 M730 1778 v80 M770 1778 v80 M808 1788 v62", fossil);
    }

    static void Grass(SKCanvas c)
    {
        c.DrawRect(0, Surface - 26, 1080, 52, Brush.Plain(new(0x6c, 0xc2, 0x4e)));
        // Tufts stand 60 apart and are 72 wide, so they leave no gap. i * 7 % 3 goes 0, 1, 2 and
        // round again, which makes heights of 16, 22 and 28 and a ragged lower edge.
        for (int i = 0; i < 19; i++) c.DrawOval(i * 60, Surface + 24, 36, 16 + i * 7 % 3 * 6, Brush.Plain(new(0x6c, 0xc2, 0x4e)));
        c.DrawRect(0, Surface - 26, 1080, 12, Brush.Plain(new(0x9a, 0xe0, 0x6c)));
        SKPaint blade = Brush.Plain(new(0x9a, 0xe0, 0x6c)).Pen(8);
        foreach (int x in new[] { 40, 150, 262, 812, 900, 1030 }) c.Path($"M{x} 566 l-12 -26 M{x + 6} 566 l2 -32 M{x + 12} 566 l14 -22", blade);
    }
}
