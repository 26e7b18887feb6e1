/*
 * Draws two pictures in code: a pale rug with a printed pattern, hem and dashed seam, and a floor
 * of wooden planks. Each method first scales the canvas, so that the rest can count in the
 * picture's own units. Later strokes cover earlier ones, so the order of drawing matters.
 */
using SkiaSharp;

namespace Art;

/// <summary>The rug, to be tinted, and the floor it lies on.</summary>
sealed class PimzoParkingMasterPictures : GameSprites
{
    protected override string Game => "pimzoparkingmaster";

    protected override IEnumerable<Drawn> Pictures => [new("rug", 790, 1170, Rug), new("floor", 1024, 1408, Floor)];

    static void Rug(SKCanvas c)
    {
        // 7.9 metres wide and 11.7 high, a hundred units each.
        c.Scale(100f / 790, 100f / 1170);
        c.DrawRect(0, 0, 790, 1170, Brush.Plain(SKColors.White));
        // The prints run from 25 to 765 across and from 30 to 1140 down. One column on adds 2 to
        // the kind and one row adds 1, so direct neighbours always differ.
        for (int row = 0; row < 13; row++)
            for (int column = 0; column < 9; column++) Print(c, 25 + column * 92.5f, 30 + row * 92.5f, row + column * 2);
        // A pen 24 wide, centred 12 from the edge, fills just the outer 24 units.
        SKPaint hem = Brush.Plain(new SKColor(0, 0, 0, 26)).Pen(24);
        c.DrawRect(12, 12, 766, 1146, hem);
        SKPaint seam = Brush.Plain(SKColors.White).Pen(5);
        seam.PathEffect = SKPathEffect.CreateDash([16, 12], 0);
        c.DrawRect(13, 13, 764, 1144, seam);
    }

    /// <summary>Small stars, rings and crosses, hardly darker than the cloth.</summary>
    static void Print(SKCanvas c, float x, float y, int kind)
    {
        SKPaint pen = Brush.Plain(new SKColor(0, 0, 0, 15)).Pen(6);
        switch (kind % 3)
        {
            case 0: c.DrawCircle(x, y, 11, pen); break;
            case 1: c.DrawLine(x - 10, y, x + 10, y, pen); c.DrawLine(x, y - 10, x, y + 10, pen); break;
            default: c.DrawCircle(x, y, 6, Brush.Plain(new SKColor(0, 0, 0, 17))); break;
        }
    }

    static void Floor(SKCanvas c)
    {
        c.Scale(100f / 1024, 100f / 1408);
        // The fixed seed repeats the same floor on each run; another call to random in between
        // would change all planks after it.
        var random = new Random(5);
        const int High = 88;
        for (int row = 0; row * High < 1408; row++)
            for (float x = -random.Next(200); x < 1024;)
            {
                float wide = 220 + random.Next(160);
                // Runs from 0.92 to 1, so the colour parts below stay within a byte.
                float light = 0.92f + random.Next(9) / 100f;
                var wood = new SKColor((byte)(240 * light), (byte)(190 * light), (byte)(128 * light));
                c.DrawRect(x, row * High, wide, High, Brush.Plain(wood));
                for (int i = 0; i < 2; i++)
                {
                    // Starts 20 to 67 below the plank's top and drifts by at most 6, so the grain
                    // stays inside its 88.
                    float y = row * High + 20 + random.Next(High - 40);
                    c.DrawLine(x + 20, y, x + wide - 20, y + random.Next(-6, 7), Brush.Plain(new SKColor(150, 90, 40, 26)).Pen(3));
                }
                c.DrawRect(x, row * High, wide, High, Brush.Plain(new SKColor(176, 116, 62)).Pen(3));
                x += wide;
            }
    }
}
