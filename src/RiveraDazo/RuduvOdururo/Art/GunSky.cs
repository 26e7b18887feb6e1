/*
 * Paints five town backdrops, and from the same table the round badges and the clouds. A town's
 * index is also its seed, so a badge shows the very houses of its backdrop, and index 2 is the
 * night, with stars, a yellowish moon and warmer windows. Reordering the table therefore changes
 * both houses and lighting. Town does the painting, and Badge calls it through a clip.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What lies behind the roads: five towns, and their clouds.</summary>
sealed class GunSky : GameSprites
{
    protected override string Game => "ruduvodururo/sky";

    /// <summary>Above, below, and three rows of houses from far to near.</summary>
    static readonly (string name, string[] hues)[] towns =
    [
        ("morning", ["#7fd0f5", "#fff3d6", "#bfe0ee", "#94c6dd", "#6ba6c8"]),
        ("noon", ["#4fb0f0", "#d9f4ff", "#a9d9d0", "#79c0b0", "#4fa295"]),
        ("night", ["#1b1f4a", "#5a3f8f", "#3a3a7a", "#2b2b60", "#1f1f49"]),
        ("evening", ["#f58a5c", "#ffe2a0", "#e8a08a", "#c97a80", "#99587a"]),
        ("frost", ["#9fc4e8", "#f4f8ff", "#cfdff0", "#aac3de", "#86a4c8"]),
    ];

    protected override IEnumerable<Drawn> Pictures => towns.Select((t, i) => new Drawn(t.name, 540, 960, c => Town(c, t.hues, i)));

    /// <summary>
    /// Only the first four towns have a cloud, cloud0 to cloud3, the third in violet; all five have
    /// a badge.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. towns[..4].Select((t, i) => new Drawn("cloud" + i, 480, 200, c => Cloud(c, i == 2 ? "#6a62b0" : "#ffffff"))),
        .. towns.Select((t, i) => new Drawn("badge" + i, 160, 160, c => Badge(c, t.hues, i))),
    ];

    /// <summary>A town through a round window, for the strip of levels.</summary>
    static void Badge(SKCanvas c, string[] hues, int seed)
    {
        // Keeps clip, shift and scale to the town alone; the ring after Restore is drawn in the
        // plain square.
        c.Save();
        using var around = new SKPathBuilder();
        around.AddCircle(50, 50, 46);
        using SKPath window = around.Detach();
        c.ClipPath(window, SKClipOperation.Intersect, true);
        // A point lands at x * 2.2 - 60 and y * 1.5 - 60, so the window shows x from about 29 to
        // 71, and y from about 43 down.
        c.Translate(-60, -60);
        c.Scale(2.2f, 1.5f);
        Town(c, hues, seed);
        c.Restore();
        // Covers radius 41 to 49, and so hides the clip's edge at 46.
        c.DrawCircle(50, 50, 45, Plain(SKColors.White).Pen(8));
    }

    static void Town(SKCanvas c, string[] hues, int seed)
    {
        c.DrawRect(0, 0, 100, 100, Filled(SKColor.Parse(hues[0]), SKColor.Parse(hues[1])));
        // Stars are scattered by remainders, not by chance, so they leave the sequence of the
        // houses alone: star 3 lies at 111 % 100 = 11 and 159 % 60 = 39.
        if (seed == 2)
            for (int i = 0; i < 60; i++) c.DrawCircle(i * 37 % 100, i * 53 % 60, 0.16f + i % 3 * 0.08f, Plain(SKColors.White.WithAlpha(190)));
        // Round on a 540 by 960 picture: 8 * 5.4 and 4.5 * 9.6 are both 43.2 pixels.
        c.DrawOval(74, 20, 8, 4.5f, Plain((seed == 2 ? SKColor.Parse("#fff2c8") : SKColors.White).WithAlpha(seed == 2 ? (byte)255 : (byte)150)));
        // One sequence serves all rows, so an added, dropped or moved draw changes every house
        // after it.
        var chance = new Random(seed + 5);
        for (int row = 0; row < 3; row++)
        {
            SKColor hue = SKColor.Parse(hues[2 + row]);
            for (float x = -6 + row * 2; x < 104;)
            {
                // The far row has tops from 27 to 46, the near one from 53 to 72; nearer rows are
                // painted later and leave the farther roofs in sight.
                float wide = 9 + chance.Next(10) + row * 2, top = 46 + row * 13 - chance.Next(20);
                c.DrawRect(x, top, wide, 100 - top, Plain(hue));
                // A third of the houses get a mast, a third a low block, and the rest stay bare.
                if (chance.Next(3) == 0) c.DrawRect(x + wide / 2 - 0.4f, top - 6, 0.8f, 6, Plain(hue));
                else if (chance.Next(2) == 0) c.DrawRect(x + wide * 0.2f, top - 2.4f, wide * 0.4f, 2.6f, Plain(hue));
                SKPaint window = Plain((seed == 2 ? SKColor.Parse("#ffd97a") : SKColors.White).WithAlpha((byte)(seed == 2 ? 150 : 46)));
                for (float y = top + 2.4f; y < 98; y += 4.2f)
                    for (float w = x + 1.4f; w < x + wide - 2; w += 3.4f)
                        if (chance.Next(10) < (seed == 2 ? 4 : 7)) c.DrawRect(w, y, 1.6f, 1.6f, window);
                x += wide + 0.6f;
            }
        }
    }

    static void Cloud(SKCanvas c, string hue)
    {
        // The puffs are translucent, so they look denser where they overlap.
        foreach ((float x, float y, float r) in new[] { (24f, 62f, 15f), (42f, 46f, 22f), (62f, 52f, 19f), (80f, 66f, 12f) }) c.DrawOval(x, y, r, r * 1.7f, Plain(SKColor.Parse(hue).WithAlpha(205)));
        c.DrawRoundRect(10, 62, 80, 24, 10, 12, Plain(SKColor.Parse(hue).WithAlpha(205)));
    }
}
