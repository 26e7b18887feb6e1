/*
 * Draws the game's sprites in code, each entry of Sprites pairing a name and a size with the
 * method or lambda that paints it. Coordinates run from 0 to 100 both ways whatever the size, so a
 * shape meant to look round needs unequal radii on a wide sprite. The shapes are layered from back
 * to front: wide outlines first, the fill last. The four faces other than the sleeping one and the
 * calm mouth share Eyes and Mouth. No state is kept between drawings.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The doors, one colour for each factor of a table, the faces of the cannons, and what marks the goal lines: a star to win, a skull to fear.</summary>
sealed class PinBallSprites : GameSprites
{
    protected override string Game => "pinball";

    /// <summary>
    /// The index is counted from 0 and the names from 1, so green becomes door1 and teal door4.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. new[] { "green", "orange", "pink", "teal" }.Select((hue, i) => new Drawn("door" + (i + 1), 240, 100, c => Door(c, hue))),
        new("flash", 240, 100, c => c.DrawRoundRect(5, 10, 90, 80, 9, 22, Plain(SKColors.White).Pen(9))),
        new("own", 130, 170, c => Flag(c, "blue")),
        new("rival", 130, 170, c => Flag(c, "red")),
        new("star", 260, 260, Star),
        new("skull", 260, 260, Skull),
        new("push", 200, 200, Push),
        new("calm", 280, 240, c => { Eyes(c, 0); c.Path("M38 72 Q50 80 62 72", Plain(SKColors.White).Pen(7)); }),
        new("asleep", 280, 240, c => { c.Path("M16 38 Q29 54 42 38 M58 38 Q71 54 84 38", Plain(SKColors.White).Pen(7)); c.DrawOval(50, 74, 8, 10, Plain(SKColors.White)); c.Path("M76 4 H90 L76 20 H90", Plain(SKColors.White).Pen(5)); }),
        new("glad", 280, 240, c => { Eyes(c, -2); Mouth(c, "M30 64 Q50 104 70 64 Z"); }),
        new("sad", 280, 240, c => { Eyes(c, 3); Mouth(c, "M34 90 Q50 56 66 90 Z"); c.Path("M14 24 L36 12 M86 24 L64 12", Plain(SKColors.White).Pen(7)); }),
    ];

    /// <summary>
    /// A positive look lowers pupils and glints, a negative one lifts them: the sad face passes 3,
    /// the glad one -2.
    /// </summary>
    static void Eyes(SKCanvas canvas, float look)
    {
        foreach (int side in new[] { -1, 1 })
        {
            canvas.DrawOval(50 + side * 21, 38, 15, 20, Plain(SKColors.White));
            // Pupils sit 18 from the middle and the whites 21, so both eyes squint a little
            // inwards, at 32 and 68.
            canvas.DrawOval(50 + side * 18, 38 + look, 8, 12, Plain(Hue("ink")));
            canvas.DrawOval(50 + side * 18 + 2, 33 + look, 3, 4, Plain(SKColors.White));
        }
    }

    /// <summary>
    /// The ink goes over the inner half of the white line, leaving a rim 3 wide.
    /// </summary>
    static void Mouth(SKCanvas canvas, string path)
    {
        canvas.Path(path, Plain(SKColors.White).Pen(6));
        canvas.Path(path, Plain(Hue("ink")));
    }

    /// <summary>
    /// Each pen straddles the path, so half its width shows outside: orange reaches 5.5 and white
    /// 10, a white rim of 4.5.
    /// </summary>
    static void Star(SKCanvas canvas)
    {
        const string star = "M50 12 L61 36 L87 39 L68 57 L73 83 L50 70 L27 83 L32 57 L13 39 L39 36 Z";
        canvas.Path(star, Plain(SKColors.White).Pen(20));
        canvas.Path(star, Plain(Hue("orange")).Pen(11));
        canvas.Path(star, Filled(Hue("yellow-light"), Hue("yellow")));
    }

    static void Skull(SKCanvas canvas)
    {
        const string bone = "M50 12 C78 12 88 30 86 48 C85 60 76 64 72 66 L71 84 L29 84 L28 66 C24 64 15 60 14 48 C12 30 22 12 50 12 Z";
        canvas.Path(bone, Plain(Hue("red-dark")).Pen(14));
        canvas.Path(bone, Filled(SKColors.White, Hue("red-light")));
        foreach (int side in new[] { -1, 1 }) canvas.DrawOval(50 + side * 17, 46, 10, 12, Plain(Hue("red-dark")));
        // Stroked only: the nose stays an outline, and three short lines part the teeth.
        canvas.Path("M50 58 L45 67 L55 67 Z M42 75 V84 M50 75 V84 M58 75 V84", Plain(Hue("red-dark")).Pen(4));
    }

    /// <summary>
    /// The white pen widens the arrow by 2 and covers that much of the blue, which keeps 6 of its 8
    /// outside.
    /// </summary>
    static void Push(SKCanvas canvas)
    {
        const string arrow = "M50 14 L86 50 L66 50 L66 86 L34 86 L34 50 L14 50 Z";
        canvas.Path(arrow, Plain(Hue("blue-dark")).Pen(16));
        canvas.Path(arrow, Plain(SKColors.White).Pen(4));
        canvas.Path(arrow, Plain(SKColors.White));
    }

    /// <summary>
    /// The hue needs a partner named with "-dark" for the lower end of the fill. The pole comes
    /// first so that the cloth covers it.
    /// </summary>
    static void Flag(SKCanvas canvas, string hue)
    {
        const string cloth = "M22 8 Q45 -4 62 10 Q78 20 94 10 L94 56 Q78 66 62 56 Q45 44 22 56 Z";
        canvas.Path("M16 6 V96", Plain(Hue("white")).Pen(11));
        canvas.Path(cloth, Plain(Hue("white")).Pen(8));
        canvas.Path(cloth, Filled(Hue(hue), Hue(hue + "-dark")));
    }

    static void Door(SKCanvas canvas, string hue)
    {
        // The radii 9 and 22 make round corners on 240 by 100, as 9 * 2.4 is about 22.
        canvas.DrawRoundRect(1, 2, 98, 96, 9, 22, Plain(Hue("white")));
        canvas.DrawRoundRect(4, 9, 92, 82, 7, 17, Filled(Hue(hue), Hue(hue + "-dark")));
    }
}
