/*
 * Draws the dice, ribbons and other pictures of the screens with Skia. Sprites lists each one as a
 * name, a size and a function that paints it; Dice adds six entries for each of its names. Shapes
 * use coordinates from 0 to 100 both ways, whatever the size of the picture, and what is painted
 * later covers what came before.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Dice, and the pictures of the screens.</summary>
sealed class RunScreenSprites : GameSprites
{
    const string Shield = "M50 8 C62 17 76 20 90 20 C92 56 80 80 50 94 C20 80 8 56 10 20 C24 20 38 17 50 8 Z";

    protected override string Game => "runandshoot/screens";

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. Dice("attack", "red"), .. Dice("hp", "green"), .. Dice("regen", "sky"),
        new("ribbon-win", 560, 168, c => Ribbon(c, "orange")),
        new("ribbon-loss", 560, 168, c => Ribbon(c, "blue")),
        new("cup", 256, 256, Cup),
        new("broken", 256, 256, Broken),
        new("laurel", 128, 128, Thing("yellow", "M50 12 L61 37 L88 40 L68 58 L74 85 L50 71 L26 85 L32 58 L12 40 L39 37 Z", "M30 44 L42 42")),
        new("cross", 128, 128, Thing("red", "M30 16 L50 36 L70 16 L84 30 L64 50 L84 70 L70 84 L50 64 L30 84 L16 70 L36 50 L16 30 Z", "M28 26 L34 32")),
        new("warning", 256, 256, Warning),
        new("bar", 284, 40, c => c.DrawRoundRect(0, 0, 100, 100, 7, 50, Plain(SKColors.White))),
        new("dodge", 128, 128, Lines("M24 22 L50 46 L76 22 M24 54 L50 78 L76 54", 15)),
    ];

    /// <summary>
    /// Names run from name1 to name6. Die asks for the hue plain, "-light" and "-dark", so a new
    /// hue needs all three.
    /// </summary>
    static IEnumerable<Drawn> Dice(string name, string hue) => Enumerable.Range(1, 6).Select(eyes => new Drawn(name + eyes, 192, 192, canvas => Die(canvas, hue, eyes)));

    static void Die(SKCanvas canvas, string hue, int eyes)
    {
        canvas.DrawRoundRect(6, 6, 88, 88, 20, 20, Plain(Hue(hue + "-dark")));
        canvas.DrawRoundRect(10, 8, 80, 78, 17, 17, Filled(Mix(hue + "-light", hue, 0.4f), Hue(hue)));
        canvas.DrawRoundRect(17, 14, 66, 8, 4, 4, Plain(SKColors.White.WithAlpha(90)));
        // Eyes lie on a grid with steps of 22: x is 28, 50 or 72, y is 25, 47 or 69. The middle is
        // 47 because the face reaches from 8 to 86.
        void Eye(int x, int y) => canvas.DrawCircle(50 + x * 22, 47 + y * 22, 8.5f, Plain(SKColors.White));
        // The tests add up: 5 gets the middle and both diagonals, 1 + 2 + 2; 6 gets both diagonals
        // and the two at the sides, 2 + 2 + 2.
        if (eyes % 2 == 1) Eye(0, 0);
        if (eyes > 1) { Eye(-1, -1); Eye(1, 1); }
        if (eyes > 3) { Eye(1, -1); Eye(-1, 1); }
        if (eyes == 6) { Eye(-1, 0); Eye(1, 0); }
    }

    static void Ribbon(SKCanvas canvas, string hue)
    {
        // The tails come first: they reach in to 20 and 80, and the band from 9 to 91 covers their
        // inner ends.
        foreach (string end in new[] { "M2 34 H20 V96 H2 L9 65 Z", "M98 34 H80 V96 H98 L91 65 Z" }) canvas.Path(end, Plain(Hue(hue + "-dark")));
        canvas.DrawRoundRect(9, 6, 82, 74, 3, 9, Plain(Hue(hue + "-dark")));
        canvas.DrawRoundRect(10, 9, 80, 66, 2.5f, 7, Filled(Mix(hue + "-light", hue, 0.5f), Hue(hue)));
    }

    static void Cup(SKCanvas canvas)
    {
        // The same handles twice, 13 wide and then 6, which leaves a dark rim of 3.5 on either
        // side. The cup then hides their ends.
        canvas.Path("M26 26 C6 22 8 54 32 54 M74 26 C94 22 92 54 68 54", Plain(Hue("yellow-dark")).Pen(13));
        canvas.Path("M26 26 C6 22 8 54 32 54 M74 26 C94 22 92 54 68 54", Plain(Hue("yellow")).Pen(6));
        Thing("yellow", "M24 14 H76 C78 44 70 62 56 66 V76 H66 V88 H34 V76 H44 V66 C30 62 22 44 24 14 Z", "M34 24 C34 38 37 48 42 54")(canvas);
        Thing("orange", "M50 24 L54.500 34 L65 35 L57 42 L59.500 53 L50 47 L40.500 53 L43 42 L35 35 L45.500 34 Z")(canvas);
    }

    static void Broken(SKCanvas canvas)
    {
        Thing("blue", Shield, "M22 32 C22 46 25 56 30 63")(canvas);
        // The crack must follow the shield to be seen; its two thinner branches start at corners
        // of this line.
        canvas.Path("M54 8 L42 32 L60 46 L40 66 L52 94", Plain(Hue("ink")).Pen(8));
        canvas.Path("M60 46 L78 52 M42 32 L24 30", Plain(Hue("ink")).Pen(4));
    }

    static void Warning(SKCanvas canvas)
    {
        Thing("yellow", "M50 12 L92 84 H8 Z", "M46 28 L26 62")(canvas);
        canvas.Path("M50 38 V60", Plain(Hue("ink")).Pen(11));
        canvas.DrawCircle(50, 75, 6, Plain(Hue("ink")));
    }
}
