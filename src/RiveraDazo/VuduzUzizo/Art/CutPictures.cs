/*
 * Paints a fixed table of pictures, each on a surface of its own, and hands them out one by one as
 * PNG files. The table gives path, size and painting action; Make adds folder and extension. A new
 * surface is transparent, so an action that does not clear it leaves everything unpainted
 * see-through. Pictures that are laid on each other must keep equal sizes.
 */
using SkiaSharp;

namespace Art;

/// <summary>Layers to rub away, a hint, and the heart that fills. Code reads and replaces whole pictures, so each has a file of its own.</summary>
sealed class CutPictures : Generator
{
    /// <summary>
    /// Outline, filling, ground and the finished heart share this path and the size 200 by 184, so
    /// they cover each other exactly.
    /// </summary>
    const string Heart = "M100 172 Q12 108 12 60 Q14 14 56 14 Q86 14 100 44 Q114 14 144 14 Q186 14 188 60 Q188 108 100 172 Z";

    static readonly (string path, int width, int height, Action<SKCanvas> paint)[] pictures =
    [
        ("parts/cut-steam", 420, 388, c =>
        {
            // The clear leaves no transparent spot: the whole pane is covered until something is
            // rubbed away.
            c.Clear(new SKColor(0xe4, 0xee, 0xf4));
            foreach ((int x, int y, int r) in new[] { (80, 90, 70), (300, 70, 90), (200, 230, 100), (60, 310, 60), (360, 300, 70) }) c.DrawCircle(x, y, r, Brush.Plain(Toon.White));
            // The lower-case v is relative, so each drop runs down from its point. Its length
            // comes from x: 50 gives 24 + 20 = 44, and 150 gives 24.
            foreach ((int x, int y) in new[] { (50, 180), (150, 60), (270, 160), (330, 200), (130, 330), (390, 100) }) c.Stroke($"M{x} {y} v{24 + x % 30}", 5, Toon.Hue("sky-light"));
        }),
        ("parts/cut-night", 375, 500, c =>
        {
            c.Shape("M-10 40 Q30 0 80 26 Q130 -4 180 24 Q230 0 280 26 Q330 2 385 34 V510 H-10 Z", new SKColor(0x2c, 0x2f, 0x5e), 0);
            foreach ((int x, int y) in new[] { (40, 90), (120, 60), (200, 130), (300, 80), (340, 190), (70, 220), (250, 240), (150, 300), (320, 340) }) c.DrawCircle(x, y, 3, Brush.Plain(Toon.Hue("yellow-light")));
            c.DrawCircle(290, 130, 30, Brush.Plain(Toon.Hue("yellow-light")));
            // A disc in the colour of the sky cuts the moon to a crescent, so it must keep the
            // same colour as the shape above. It reaches past the moon's edge, which opens the
            // crescent to the upper right.
            c.DrawCircle(302, 122, 26, Brush.Plain(new SKColor(0x2c, 0x2f, 0x5e)));
        }),
        ("parts/late-silver", 380, 200, c =>
        {
            c.Clear(Toon.Hue("grey"));
            foreach (int x in new[] { 65, 190, 315 }) c.Put("star", x, 100, 0.9f);
        }),
        ("parts/late-dust", 280, 180, c =>
        {
            c.Path("M40 150 Q2 140 14 96 Q20 60 62 66 Q70 18 128 22 Q180 10 204 52 Q264 50 266 104 Q262 156 206 154 Q120 176 40 150 Z", Brush.Plain(new SKColor(0xa8, 0x9c, 0x92)));
            c.Stroke("M60 100 Q90 80 120 100 T180 100 M100 130 Q130 114 160 130 T220 126 M110 60 Q130 48 150 60", 6, new SKColor(0x8a, 0x7e, 0x76));
        }),
        // All that is dark on a panda, and the mud.
        ("parts/late-dirt", 360, 440, c =>
        {
            // Each pair lies evenly about the middle at 180: 84 and 276, 78 and 282, 110 and 250.
            foreach ((int x, int y, int rx, int ry) in new[] { (84, 58, 38, 36), (276, 58, 38, 36), (78, 312, 38, 70), (282, 312, 38, 70), (110, 410, 52, 22), (250, 410, 52, 22) }) c.DrawOval(x, y, rx, ry, Brush.Plain(Toon.Hue("ink")));
            foreach ((int x, int turn) in new[] { (116, 20), (244, -20) })
            {
                // Each patch is turned about its own middle. Without save and restore the second
                // turn would be added to the first.
                c.Save();
                c.RotateDegrees(turn, x, 140);
                c.DrawOval(x, 140, 36, 46, Brush.Plain(Toon.Hue("ink")));
                c.Restore();
            }
            c.Path("M140 300 Q160 270 196 290 Q236 284 226 322 Q236 356 192 350 Q148 360 140 300 Z M60 200 Q84 184 96 206 Q92 226 70 222 Z", Brush.Plain(Toon.Hue("brown")));
        }),
        // A hint: one roof for each.
        ("res/texture/help60", 400, 220, c =>
        {
            foreach ((string who, string mood, int x) in new[] { ("cat", "love", 100), ("dog", "love", 300) })
            {
                c.Box(x - 74, 90, 148, 122, 6, Toon.Hue("yellow-light"));
                c.Shape($"M{x - 94} 100 L{x} 14 L{x + 94} 100 Z", Toon.Hue("red"));
                c.Put(who, x, 158, 0.6f);
                // The animals have no faces of their own, so the face must be put on after them.
                c.Put("face-" + mood, x, 151, 0.6f);
            }
        }),
        ("parts/cut-heart", 200, 184, c => c.Stroke(Heart, 10)),
        ("parts/cut-heart-fill", 200, 184, c => c.Shape(Heart, Toon.Hue("pink"), 0)),
        ("parts/cut-heart-ground", 200, 184, c => c.Shape(Heart, Toon.White, 0)),
        ("res/texture/heart", 200, 184, c =>
        {
            c.Shape(Heart, Toon.Hue("red"), 10);
            c.Shine(54, 52, 10, 20, 30);
        }),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        // The bytes are made before the yield, and the surface is released when the caller asks
        // for the next picture or ends the loop. Only one surface is alive at a time within a run.
        foreach ((string path, int width, int height, Action<SKCanvas> paint) in pictures)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
            paint(surface.Canvas);
            yield return new GeneratedFile("riveradazo/vuduzuzizo/" + path + ".png", Atlas.Png(surface, width, height), "pixelsPerUnit: 100");
        }
    }
}
