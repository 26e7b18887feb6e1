/*
 * Draws the game's signs, ground spots, paintings and one large night picture in code. A sprite
 * pairs a name and a size in pixels with a function that draws on a canvas of 100 by 100 units,
 * whatever the pixel size. The signs question, warn and found share Bubble, while Night first
 * rescales the canvas to units of its own. Later shapes cover earlier ones, so the order of calls
 * within a drawing matters.
 */
using SkiaSharp;
using static Art.Brush;
using static System.FormattableString;

namespace Art;

/// <summary>Signs over the guards, and spots on the ground.</summary>
sealed class RirizidOriduvSprites : GameSprites
{
    protected override string Game => "ririzidoriduv";

    /// <summary>
    /// The names serve as keys too: RirizidOriduvLevels writes hills, lady, boat and town into its
    /// templates as parts of sprites.png, so a name changed here has to change there.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bar", 100, 100, c => c.DrawRect(0, 0, 100, 100, Plain(SKColors.White))),
        new("question", 200, 200, c => Bubble(c, "yellow", "M36 40 A14 14 0 1 1 56 52 Q50 56 50 64 M50 77 V78")),
        new("warn", 200, 200, c => Bubble(c, "red", "M50 26 V58 M50 76 V77")),
        new("crown", 200, 200, c =>
        {
            // The outline goes first and the fill over it, so only the outer half of the stroke, 5
            // of 10 units, stays visible and the points keep their shape.
            c.Path("M14 78 L10 30 L32 50 L50 20 L68 50 L90 30 L86 78 Z", Plain(Hue("orange-dark")).Pen(10));
            c.Path("M14 78 L10 30 L32 50 L50 20 L68 50 L90 30 L86 78 Z", Plain(Hue("yellow")));
        }),
        new("spot", 400, 400, c =>
        {
            c.DrawCircle(50, 50, 48, Plain(SKColors.White.WithAlpha(110)));
            // The ring is 4 wide around radius 45, so it ends at 47, just inside the disc of 48.
            c.DrawCircle(50, 50, 45, Plain(SKColors.White.WithAlpha(230)).Pen(4));
            c.DrawCircle(50, 50, 10, Plain(SKColors.White.WithAlpha(230)).Pen(4));
        }),
        // Behind a shield: whoever stands there can strike.
        new("back", 400, 400, c =>
        {
            // The clip has to come before both circles: it leaves only their left half, x from 0
            // to 50.
            c.ClipRect(new SKRect(0, 0, 50, 100));
            c.DrawCircle(50, 50, 46, Plain(SKColors.White.WithAlpha(100)));
            c.DrawCircle(50, 50, 46, Plain(SKColors.White.WithAlpha(230)).Pen(4));
        }),
        // Thinks of one who lies on the ground.
        new("found", 200, 200, c =>
        {
            // The sign given to Bubble is the mouth; the crossed eyes need a thinner pen than its
            // 11, so they follow on top.
            Bubble(c, "orange", "M42 67 H58");
            c.Path("M28 34 L42 48 M42 34 L28 48 M58 34 L72 48 M72 34 L58 48", Plain(SKColors.White).Pen(7));
        }),
        // On the walls hangs nothing that could be meant to be taken.
        new("hills", 250, 190, c =>
        {
            c.DrawRect(0, 0, 100, 100, Plain(Hue("sky-light")));
            // At 250 x 190 pixels a unit is 2.5 wide but 1.9 high, so radii of 9 and 12 give 22.5
            // by 22.8 pixels, a nearly round sun.
            c.DrawOval(74, 28, 9, 12, Plain(Hue("yellow")));
            c.Path("M0 62 Q30 20 62 66 T100 58 V100 H0 Z", Plain(Hue("green")));
            c.Path("M0 84 Q40 52 100 86 V100 H0 Z", Plain(Hue("green-dark")));
        }),
        new("boat", 250, 190, c =>
        {
            c.DrawRect(0, 0, 100, 100, Plain(Hue("orange-light")));
            c.DrawRect(0, 64, 100, 36, Plain(Hue("blue")));
            c.Path("M24 60 H76 L66 78 H34 Z", Plain(Hue("brown")));
            c.Path("M49 14 L49 56 L26 56 Z M53 22 L53 56 L72 56 Z", Plain(SKColors.White));
        }),
        new("lady", 250, 190, c =>
        {
            c.DrawRect(0, 0, 100, 100, Plain(Hue("teal-dark")));
            c.DrawOval(50, 44, 19, 34, Plain(Hue("brown")));
            c.DrawOval(50, 42, 12, 19, Plain(Hue("orange-light")));
            c.Path("M22 100 Q24 68 50 68 T78 100 Z", Plain(Hue("red-dark")));
        }),
        new("town", 250, 190, c =>
        {
            c.DrawRect(0, 0, 100, 100, Plain(Hue("violet-dark")));
            c.DrawOval(20, 24, 7, 9, Plain(Hue("yellow-light")));
            c.Path("M6 100 V52 H28 V100 Z M34 100 V30 H54 V100 Z M60 100 V60 L74 40 L88 60 V100 Z", Plain(Hue("ink")));
            foreach ((float x, float y) in new[] { (12f, 62f), (20f, 78f), (40f, 42f), (46f, 62f), (70f, 70f) }) c.DrawRect(x, y, 4, 7, Plain(Hue("yellow")));
        }),
        new("out", 300, 300, c => c.Path("M50 12 L86 52 H64 V88 H36 V52 H14 Z", Plain(SKColors.White))),
    ];

    protected override IEnumerable<Drawn> Pictures => [new("night", 650, 960, Night)];

    /// <summary>The town that he walks home through, in units of 1300 x 1920. A card lies over its lower part.</summary>
    static void Night(SKCanvas canvas)
    {
        // Turns the 100 x 100 units into 1300 x 1920. On 650 x 960 pixels that is half a pixel per
        // unit both ways, so circles stay round.
        canvas.Scale(100 / 1300f, 100 / 1920f);
        canvas.DrawRect(0, 0, 1300, 1920, Filled(Hue("ink"), Mix("violet-dark", "violet", 0.5f), 0, 1300));
        // Multiples wrapped by the remainder scatter the stars without chance, so each run draws
        // the same sky. Star 4 stands at 1588 % 1300 = 288 and 1052 % 1050 = 2.
        for (int i = 0; i < 70; i++) canvas.DrawCircle(i * 397 % 1300, i * 263 % 1050, 2.5f + i % 3 * 1.5f, Plain(Hue("white", 0.8f)));
        canvas.DrawCircle(650, 590, 330, Plain(Hue("yellow-light", 0.12f)));
        canvas.DrawCircle(650, 590, 255, Plain(Hue("yellow-light", 0.25f)));
        canvas.DrawCircle(650, 590, 205, Plain(Hue("yellow-light")));
        foreach ((float x, float y, float r) in new[] { (580f, 520f, 34f), (730f, 640f, 46f), (610f, 690f, 22f) }) canvas.DrawCircle(x, y, r, Plain(Hue("yellow", 0.35f)));
        // Row 0 is the paler one behind; row 1 starts 130 lower and is drawn over it.
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 9; i++)
            {
                // The remainder is taken before the 42, so tops vary in five steps from 0 to 168:
                // house 1 gets 67 % 5 = 2, thus 84 lower. Houses stand 150 apart but are 152 wide,
                // which leaves no gap between neighbours.
                float x = i * 150 - 40 - row * 60, top = 1010 + row * 130 + i * 67 % 5 * 42;
                canvas.DrawRect(x, top, 152, 1920 - top, Plain(row == 0 ? Mix("violet-dark", "ink", 0.45f) : Hue("ink")));
                // Houses 0, 3 and 6 behind and 1, 4 and 7 in front get a gable, with its peak over
                // the middle (76 of 152) and eaves 12 wide on each side.
                if (i % 3 == row) canvas.Path(Invariant($"M{x - 12} {top} L{x + 76} {top - 74} L{x + 164} {top} Z"), Plain(row == 0 ? Mix("violet-dark", "ink", 0.45f) : Hue("ink")));
                // Twelve places in three columns and four floors. As 7 leaves 1 when divided by 3,
                // the lit ones of a house share one column: house 0 of row 0 lights 0, 3, 6 and 9.
                for (int window = 0; window < 12; window++)
                    if ((window * 7 + i * 5 + row) % 3 == 0) canvas.DrawRoundRect(x + 24 + window % 3 * 40, top + 30 + window / 3 * 62, 24, 34, 5, 5, Plain(Hue(window % 2 == 0 ? "yellow" : "orange-light")));
            }
    }

    /// <summary>
    /// The sign is a path in the same 100 units, stroked and not filled, so a dot is written as a
    /// stroke one unit long. The coloured disc of 36 on the white one of 42 leaves a rim of 6.
    /// </summary>
    static void Bubble(SKCanvas canvas, string hue, string sign)
    {
        canvas.Path("M40 84 L50 98 L60 84 Z", Plain(SKColors.White));
        canvas.DrawCircle(50, 48, 42, Plain(SKColors.White));
        canvas.DrawCircle(50, 48, 36, Plain(Hue(hue)));
        canvas.Path(sign, Plain(SKColors.White).Pen(11));
    }
}
