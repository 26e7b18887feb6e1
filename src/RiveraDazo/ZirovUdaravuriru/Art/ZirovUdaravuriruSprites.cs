/*
 * Draws the game's sprites and pictures in code. Each entry pairs a name and pixel size with a
 * drawing action, which works in a space of 100 by 100 units whatever that size is, so 50, 50 is
 * the middle.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The signs of the three helpers, and a patterned ground.</summary>
sealed class ZirovUdaravuriruSprites : GameSprites
{
    protected override string Game => "zirovudaravuriru";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("shuffle", 200, 200, c =>
        {
            // One arrow is drawn twice, the second time half a turn round the middle; Restore
            // undoes each turn before the next.
            foreach (int turn in new[] { 0, 180 })
            {
                c.Save();
                c.RotateDegrees(turn, 50, 50);
                c.Path("M18 44 A33 33 0 0 1 76 32", Plain(SKColors.White).Pen(13));
                c.Path("M84 14 L82 44 L56 30 Z", Plain(SKColors.White));
                c.Restore();
            }
        }),
        new("freeze", 200, 200, c =>
        {
            for (int i = 0; i < 6; i++)
            {
                c.Save();
                c.RotateDegrees(i * 60, 50, 50);
                c.Path("M50 50 V10 M50 24 L38 14 M50 24 L62 14", Plain(SKColors.White).Pen(9));
                c.Restore();
            }
        }),
        new("magnet", 200, 200, c =>
        {
            c.Path("M24 82 V46 A26 26 0 0 1 76 46 V82", Plain(SKColors.White).Pen(20));
            // Drawn after the white bow, so the red covers its legs from 72 down.
            c.Path("M24 90 V72 M76 90 V72", Plain(Hue("red")).Pen(20));
        }),
    ];

    /// <summary>Ice at the edges, and a clear view between them.</summary>
    static readonly SKPaint frost = new()
    {
        Shader = SKShader.CreateRadialGradient(new SKPoint(50, 50), 71, [new SKColor(226, 246, 255, 0), new SKColor(226, 246, 255, 0), new SKColor(226, 246, 255, 240)],
            [0, 0.58f, 1], SKShaderTileMode.Clamp),
    };

    /// <summary>
    /// The radius of 71 for frost just reaches the corners (50 × √2 ≈ 70.7), and the view stays
    /// clear up to 0.58 × 71 ≈ 41 units from the middle.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures =>
    [
        new("frost", 256, 256, c => c.DrawRect(0, 0, 100, 100, frost)),
        new("ground", 256, 256, c =>
        {
            c.DrawRect(0, 0, 100, 100, Plain(SKColors.White));
            foreach ((int x, int y) in new[] { (25, 25), (75, 75) }) c.DrawCircle(x, y, 9, Plain(new SKColor(238, 242, 248)));
        }),
    ];
}
