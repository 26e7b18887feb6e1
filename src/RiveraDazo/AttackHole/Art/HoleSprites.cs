/*
 * Lists the game's pictures, each a name, a size and a method that paints it. The painters draw
 * within 0 to 100 on both axes, whatever size is listed, and Turned rotates about the middle of
 * that square. Later strokes cover earlier ones, so the order of calls inside a painter decides
 * what lies in front.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The weapons as they stand on their buttons, and the signs.</summary>
sealed class HoleSprites : GameSprites
{
    protected override string Game => "attackhole";

    protected override IEnumerable<Drawn> Sprites =>
    [
        Icon("bullet", Bullet), Icon("grapeshot", Shell), Icon("darts", Dart), Icon("spikyball", Spikes), Icon("grenade", Grenade), Icon("bomb", Bomb), Icon("gun", Gun), Icon("gasoline", Can), Icon("way", Arrow),
        // White, for who shows it gives the colour.
        new("far", 120, 120, c => Glass(c, false)), new("near", 120, 120, c => Glass(c, true)),
    ];

    static Drawn Icon(string name, Action<SKCanvas> paint) => new(name, 200, 200, paint);

    /// <summary>
    /// Save and Restore keep the turn from leaking into what is painted next; Spikes relies on
    /// that, as each of its turns counts from upright.
    /// </summary>
    static void Turned(SKCanvas c, float degrees, Action paint)
    {
        c.Save();
        c.RotateDegrees(degrees, 50, 50);
        paint();
        c.Restore();
    }

    /// <summary>
    /// Drawn upright and then leaned to the right as a whole. The shine gets a turn of 0 to stay
    /// parallel to the case.
    /// </summary>
    static void Bullet(SKCanvas c) => Turned(c, 35, () =>
    {
        c.Shape("M35 42 Q37 14 50 8 Q63 14 65 42 Z", Toon.Hue("orange"));
        c.Box(35, 42, 30, 40, 3, Toon.Hue("yellow"));
        c.Box(31, 80, 38, 11, 3, Toon.Hue("yellow-dark"));
        c.Shine(43, 56, 3, 11, 0);
    });

    static void Shell(SKCanvas c) => Turned(c, 30, () =>
    {
        c.Box(30, 10, 40, 56, 8, Toon.Hue("red"));
        c.Box(27, 64, 46, 25, 4, Toon.Hue("yellow"));
        c.Shine(41, 34, 4, 15, 0);
    });

    static void Dart(SKCanvas c)
    {
        c.Shape("M50 6 L62 38 L94 50 L62 62 L50 94 L38 62 L6 50 L38 38 Z", Toon.Hue("sky"));
        // A line of 0 drops the outline and also the darker edge, whose offset is a share of the
        // line.
        c.Oval(50, 50, 9, 9, Toon.Ink, 0);
        c.Shine(42, 34, 3, 9, 15);
    }

    static void Spikes(SKCanvas c)
    {
        // Ten steps of 36 degrees close the circle. The spikes' feet lie 24 from the middle, so
        // the ball of radius 29 painted afterwards hides them.
        for (int i = 0; i < 10; i++)
            Turned(c, i * 36, () => c.Shape("M42 26 L50 5 L58 26 Z", Toon.White));
        c.Oval(50, 50, 29, 29, Toon.Hue("purple"));
        c.Shine(39, 38, 9, 5);
    }

    static void Grenade(SKCanvas c)
    {
        c.Box(42, 12, 20, 18, 3, Toon.Hue("slate"));
        c.Shape("M58 12 L78 22 L84 50 L76 52 L70 29 L56 22 Z", Toon.Hue("grey"));
        c.Stroke("M40 18 Q26 10 24 22 Q26 32 38 26", 5, Toon.Hue("yellow-dark"));
        c.Oval(50, 61, 29, 32, Toon.Hue("green"));
        // The ends stop just inside the oval: at y 50 it spans about 22.8 to 77.2, and the line
        // runs from 24 to 76.
        c.Stroke("M24 50 H76 M22 66 H78 M40 33 V89 M60 33 V89", 4, Toon.Hue("green-dark"));
    }

    static void Bomb(SKCanvas c)
    {
        // The same path twice, 9 wide in ink and 4 in cream, leaves 2.5 of outline on each side.
        // Both copies must keep the same path.
        c.Stroke("M60 26 Q66 10 80 16", 9);
        c.Stroke("M60 26 Q66 10 80 16", 4, Toon.Hue("cream"));
        c.Shape("M84 4 L87 13 L96 14 L89 20 L92 29 L84 24 L76 29 L79 20 L72 14 L81 13 Z", Toon.Hue("orange"), 4);
        c.Box(44, 22, 24, 14, 4, Toon.Hue("slate"));
        c.Oval(48, 60, 33, 33, new SKColor(0x4a, 0x52, 0x68));
        c.Shine(36, 46, 10, 6);
    }

    static void Gun(SKCanvas c) => Turned(c, -12, () =>
    {
        c.Shape("M18 48 L40 48 L34 86 L14 84 Z", Toon.Hue("brown"));
        c.Stroke("M40 54 Q56 70 60 52", 6);
        c.Box(12, 26, 72, 27, 6, Toon.Hue("sky"));
        c.Box(80, 30, 13, 19, 3, Toon.Hue("orange"));
        c.Shine(40, 34, 18, 2.5f, 0);
    });

    static void Can(SKCanvas c)
    {
        // Handle and spout come before the can, whose top at y 25 then covers their lower ends.
        c.Stroke("M30 26 V12 H58 V26", 14);
        c.Stroke("M30 26 V12 H58 V26", 5, Toon.Hue("red-dark"));
        c.Limb("M70 28 L84 14", 14, Toon.Hue("yellow"));
        c.Box(17, 25, 62, 66, 9, Toon.Hue("red"));
        c.Stroke("M33 42 L63 74 M63 42 L33 74", 7, Toon.Hue("yellow"));
    }

    static void Arrow(SKCanvas c) => c.Shape("M8 36 L46 36 L46 12 L92 50 L46 88 L46 64 L8 64 Z", Toon.Hue("orange"));

    static void Glass(SKCanvas c, bool isNear)
    {
        c.DrawCircle(43, 43, 27, Plain(SKColors.White).Pen(11));
        // Starts about 30 from the lens's centre, within the ring that reaches to 32.5, so no gap
        // shows.
        c.Path("M64 64 L86 86", Plain(SKColors.White).Pen(14));
        // Near gets a plus and far a minus.
        c.Path(isNear ? "M32 43 H54 M43 32 V54" : "M32 43 H54", Plain(SKColors.White).Pen(8));
    }
}
