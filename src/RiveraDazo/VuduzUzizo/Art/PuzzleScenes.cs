/*
 * Paints the backgrounds, each as a PNG of its own rather than as sprites on a sheet. Make walks
 * through the dictionary, scales a fresh surface from the 750 × 1337 drawing space to pixels and
 * runs the scene's closure on it. Most scenes begin with Ground, which fills the whole picture,
 * and then cover the seam at 860 with a skirting, a line or a hill. The scenes are not parts, so
 * Put cannot find them. Their scattered items come from fixed arithmetic, so each run places them
 * alike.
 */
using SkiaSharp;

namespace Art;

/// <summary>Whole backgrounds, 7.5 metres wide and 13.4 high. The upper fifth stays calm: the title stands there.</summary>
sealed class PuzzleScenes : Generator
{
    /// <summary>
    /// These belong together: 720 / 96 = 7.5 metres and 1284 / 96 is about 13.4. Changing one alone
    /// alters the size in the world.
    /// </summary>
    const int Width = 720, Height = 1284, PixelsPerUnit = 96;

    /// <summary>Painted on 750 × 1337, where the ground begins at 860.</summary>
    static readonly Dictionary<string, Action<SKCanvas>> scenes = new()
    {
        ["room"] = c =>
        {
            Ground(c, "orange-light", "brown-light");
            for (int x = 40; x < 750; x += 96) c.DrawRect(x, 0, 44, 852, Brush.Plain(new SKColor(255, 255, 255, 50)));
            // Hides the seam of wall and floor; its ends lie outside the picture.
            c.Box(-20, 840, 790, 36, 0, Toon.White);
            for (int y = 960; y < 1337; y += 92) c.Stroke($"M0 {y} H750", 4, Toon.Hue("brown").WithAlpha(110));
        },
        ["kitchen"] = c =>
        {
            Ground(c, "teal-light", "cream");
            for (int x = 0; x <= 750; x += 94) c.Stroke($"M{x} 300 V860", 4, new SKColor(255, 255, 255, 130));
            for (int y = 300; y <= 860; y += 94) c.Stroke($"M0 {y} H750", 4, new SKColor(255, 255, 255, 130));
            // Eight by six squares of 94 reach 752 and 1424, just enough to pass the right and
            // lower edges.
            for (int x = 0; x < 8; x++)
                for (int y = 0; y < 6; y++)
                    if ((x + y) % 2 == 0) c.DrawRect(x * 94, 860 + y * 94, 94, 94, Brush.Plain(Toon.Hue("orange-light").WithAlpha(150)));
            c.Stroke("M0 860 H750", 8);
        },
        ["meadow"] = c =>
        {
            Ground(c, "sky-light", "lime");
            Cloud(c, 150, 420, 1);
            Cloud(c, 600, 330, 0.8f);
            c.Shape("M-20 880 Q150 640 400 800 Q560 660 780 820 V900 H-20 Z", Toon.Hue("lime-light"));
            // The near hill comes after the far one and replaces the straight horizon with a
            // curve.
            c.Shape("M-20 850 Q300 790 770 862 V1400 H-20 Z", Toon.Hue("lime"));
            foreach ((int x, int y) in new[] { (80, 960), (650, 1010), (160, 1230), (560, 1250), (380, 1120) }) c.Stroke($"M{x - 14} {y - 16} L{x - 5} {y} M{x} {y - 24} V{y} M{x + 14} {y - 16} L{x + 5} {y}", 6, Toon.Hue("green"));
        },
        ["street"] = c =>
        {
            Ground(c, "sky-light", "grey");
            string[] walls = ["pink-light", "yellow-light", "teal-light", "orange-light"];
            for (int i = 0; i < 4; i++)
            {
                // The product is taken first, then the remainder: tops at 430, 497, 564 and 481.
                // The height of 900 - top puts every house on the same line, which the pavement
                // then covers.
                int top = 430 + i * 67 % 150;
                c.Box(-10 + i * 195, top, 190, 900 - top, 4, Toon.Hue(walls[i]));
                for (int y = top + 40; y < 720; y += 96)
                    foreach (int x in new[] { 26, 106 }) c.Box(i * 195 + x, y, 44, 56, 4, Toon.White, 5);
            }
            c.Box(-20, 850, 790, 60, 0, Toon.Hue("cream"));
            for (int x = 40; x < 750; x += 180) c.Box(x, 1110, 100, 24, 6, Toon.White, 0);
        },
        ["beach"] = c =>
        {
            Ground(c, "sky-light", "yellow-light");
            c.DrawRect(0, 640, 750, 240, Brush.Plain(Toon.Hue("sky")));
            c.Stroke("M60 720 Q90 700 120 720 T180 720 M480 760 Q510 740 540 760 T600 760 M280 690 Q310 670 340 690", 7, Toon.White);
            // The sand covers the lower edge of the sea, which ends at 880.
            c.Shape("M-20 880 Q180 820 380 872 T780 858 V1400 H-20 Z", Toon.Hue("yellow-light"));
            Cloud(c, 560, 400, 0.9f);
        },
        ["snow"] = c =>
        {
            Ground(c, "sky", "white");
            c.Shape("M-40 880 L150 560 L330 880 Z M260 880 L500 470 L800 900 Z", Toon.Hue("sky-light"));
            c.Shape("M-20 860 Q300 790 770 868 V1400 H-20 Z", Toon.White);
            // Multiplying and taking the remainder scatters the flakes without chance: i = 5 gives
            // x = 745 % 740 + 5 = 10 and y = 260 + 485 = 745.
            for (int i = 0; i < 26; i++) c.DrawCircle(i * 149 % 740 + 5, 260 + i * 97 % 560, 6, Brush.Plain(Toon.White));
        },
        ["night"] = c =>
        {
            Ground(c, "violet-dark", "blue-dark");
            // Scattered like the snowflakes, with radii of 3, 4 and 5 in turn. The hill follows,
            // so it covers the stars that fall low.
            for (int i = 0; i < 34; i++) c.DrawCircle(i * 193 % 740 + 5, i * 71 % 800, 3 + i % 3, Brush.Plain(Toon.Hue("yellow-light")));
            c.Shape("M-20 850 Q240 760 480 840 T780 830 V1400 H-20 Z", Toon.Hue("blue-dark"));
        },
        ["stage"] = c =>
        {
            Ground(c, "purple-dark", "orange");
            c.Path("M375 120 L90 900 H660 Z", Brush.Plain(new SKColor(255, 240, 180, 90)));
            for (int side = 0; side < 2; side++)
            {
                c.Save();
                // Mirrors about x = 375, so the left curtain from -20 to 190 appears again from
                // 560 to 770.
                if (side == 1) c.Scale(-1, 1, 375, 0);
                c.Shape("M-20 -20 H190 Q170 460 60 900 H-20 Z", Toon.Hue("red"));
                c.Stroke("M50 0 Q50 480 10 880 M120 0 Q110 460 40 880", 6, Toon.Hue("red-dark"));
                c.Restore();
            }
            // Boards spread towards the viewer: x = 0 ends at 375 - 600 = -225. With steps of 125
            // the products are whole (125 × 1.6 = 200), so no decimal separator, which would
            // follow the culture, gets into the path.
            for (int x = 0; x < 750; x += 125) c.Stroke($"M{x} 866 L{375 + (x - 375) * 1.6f} 1337", 5, Toon.Hue("brown"));
            c.Stroke("M0 862 H750", 8);
        },
        ["school"] = c =>
        {
            Ground(c, "lime-light", "brown-light");
            c.Box(70, 330, 610, 400, 14, Toon.Hue("brown"));
            c.Box(94, 354, 562, 352, 6, Toon.Hue("green-dark"), 5);
            c.Box(-20, 846, 790, 30, 0, Toon.White);
        },
        // These take any colour.
        ["rays"] = c =>
        {
            c.DrawRect(0, 0, 750, 1337, Brush.Plain(Toon.White));
            // Twelve faint wedges turn about (375, 700). They are 1100 long, while the farthest
            // corner is about 794 away, so they always leave the picture.
            for (int i = 0; i < 12; i++)
            {
                c.Save();
                c.RotateDegrees(i * 30, 375, 700);
                c.Path("M375 700 L275 -400 H475 Z", Brush.Plain(new SKColor(0, 0, 0, 14)));
                c.Restore();
            }
        },
        ["dots"] = c =>
        {
            c.DrawRect(0, 0, 750, 1337, Brush.Plain(Toon.White));
            for (int y = 0; y < 17; y++)
                for (int x = 0; x < 9; x++) c.DrawCircle(x * 94 + y % 2 * 47, y * 84, 13, Brush.Plain(new SKColor(0, 0, 0, 14)));
        },
    };

    /// <summary>
    /// The upper colour runs 10 past the horizon and the lower one is painted over it, so scaling
    /// leaves no gap. The lower reaches 1340, past the edge at 1337.
    /// </summary>
    static void Ground(SKCanvas c, string above, string below)
    {
        c.DrawRect(0, 0, 750, 870, Brush.Plain(Toon.Hue(above)));
        c.DrawRect(0, 860, 750, 480, Brush.Plain(Toon.Hue(below)));
    }

    static void Cloud(SKCanvas c, float x, float y, float scale)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(scale);
        c.Path("M-70 40 Q-112 38 -108 4 Q-100 -20 -74 -16 Q-60 -58 -14 -54 Q30 -52 38 -18 Q78 -22 80 10 Q78 40 40 40 Z", Brush.Plain(Toon.White));
        c.Restore();
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        // Runs lazily: each picture is encoded before it is yielded, and its surface is disposed
        // when the caller asks for the next.
        foreach ((string name, Action<SKCanvas> paint) in scenes)
        {
            using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            // Both factors are about 0.96, so circles stay practically round.
            surface.Canvas.Scale(Width / 750f, Height / 1337f);
            paint(surface.Canvas);
            yield return new GeneratedFile("riveradazo/vuduzuzizo/parts/scene-" + name + ".png", Atlas.Png(surface, Width, Height), "pixelsPerUnit: " + PixelsPerUnit);
        }
    }
}
