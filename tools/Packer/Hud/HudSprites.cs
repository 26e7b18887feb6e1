/*
 * Lists the sprites of the battle as Drawn values, which pair a name and a pixel size with a
 * painting routine that runs later, when Atlas.Paint calls it. Atlas scales the canvas so that a
 * sprite measures 100 by 100 units whatever its size; badges, buffs, the burst and the boss draw
 * in those units. Exact undoes that scale for bars, frames and glows, whose numbers are pixels.
 * The tables camps, layers and buffs each yield a family of sprites, so their order or names
 * decide what the sprites are called.
 */
using SkiaSharp;
using static Art.Brush;

namespace Packer.Hud;

/// <summary>Bars, badges and icons of the battle. They carry their own colours, since code fades them by setting white.</summary>
static class HudSprites
{
    /// <summary>Faction badges in the order in which the battle counts them; the last is for all others.</summary>
    public static readonly string[] camps = ["purple", "red", "orange", "green", "blue", "yellow", "slate"];

    /// <summary>The layers of a boss's bar, from the last one upward.</summary>
    public static readonly string[] layers = ["red", "orange", "lime", "sky", "purple"];

    /// <summary>
    /// The arc runs from 78 to 22, a chord of 56 and so twice its radius of 28, which makes the
    /// foot exactly half an ellipse.
    /// </summary>
    const string Drop = "M50 12 C62 32 78 44 78 62 A28 27 0 0 1 22 62 C22 44 38 32 50 12 Z";

    /// <summary>Name, hue, whether it helps, what is drawn on it, and the pen's width; 0 fills.</summary>
    static readonly (string name, string hue, bool helps, string path, float pen)[] buffs =
    [
        ("attack_up", "orange", true, "M28 72 L76 24 M26 50 L50 74 M34 66 L20 80", 11),
        ("defence_up", "blue", true, "M50 14 L80 26 C82 56 72 76 50 88 C28 76 18 56 20 26 Z", 0),
        ("speed_up", "teal", true, "M24 24 L48 50 L24 76 M52 24 L76 50 L52 76", 13),
        ("heal", "green", true, "M50 20 V80 M20 50 H80", 20),
        ("energy", "sky", true, "M60 10 L22 56 H46 L38 90 L78 42 H54 Z", 0),
        ("attack_down", "purple", false, "M50 84 L18 50 H36 V16 H64 V50 H82 Z", 0),
        ("defence_down", "pink", false, "M50 14 L80 26 C82 56 72 76 50 88 L58 60 L42 50 L52 32 Z M42 16 L20 26 C18 56 26 72 40 84 L48 62 L32 50 Z", 0),
        ("poison", "violet", false, Drop, 0),
        ("burn", "red", false, "M52 10 C58 30 80 40 80 64 A30 26 0 0 1 20 64 C20 48 32 44 34 28 C42 34 44 40 44 46 C52 38 54 24 52 10 Z", 0),
        ("freeze", "sky", false, "M50 16 V84 M20 33 L80 67 M80 33 L20 67", 10),
        ("stun", "yellow", false, "M50 12 L60 38 L88 40 L66 57 L74 84 L50 68 L26 84 L34 57 L12 40 L40 38 Z", 0),
        ("silence", "slate", false, "M26 26 L74 74 M74 26 L26 74", 15),
    ];

    /// <summary>
    /// These are also the sprite names in All, since both read the same table.
    /// </summary>
    public static IEnumerable<string> BuffNames => buffs.Select(buff => buff.name);

    /// <summary>
    /// Builds a new list at each reading. Numbered names follow the tables: camp0 is purple and
    /// camp6 slate, so a hue put in the middle shifts all the names after it. The layers join
    /// "-light" and "-dark" to the hue directly, without Light and Dark, so a hue there needs both
    /// shades.
    /// </summary>
    public static IEnumerable<Drawn> All =>
    [
        Exact("frame", 276, 64, Frame),
        Bar("own", 248, 24, Mix("lime", "lime-light", 0.35f), Mix("green", "lime", 0.45f)),
        Bar("enemy", 248, 24, Mix("red", "orange", 0.55f), Mix("red", "red-dark", 0.2f)),
        Bar("lost", 248, 24, SKColors.White, Mix("yellow-light", "orange-light", 0.4f)),
        Bar("shield", 248, 24, new SKColor(250, 253, 255, 240), Hue("sky-light", 0.85f)),
        Bar("mana", 248, 10, Mix("sky", "sky-light", 0.5f), Hue("blue")),
        Exact("gloss", 248, 24, Gloss),
        Exact("danger", 300, 88, Danger),
        Exact("aura", 276, 40, c => Glow(c, 276, 40, Hue("sky-light"))),
        .. camps.Select((hue, i) => new Drawn("camp" + i, 96, 96, c => Badge(c, hue))),
        .. buffs.Select(buff => new Drawn(buff.name, 64, 64, c => Buff(c, buff.hue, buff.helps, buff.path, buff.pen))),
        new("burst", 360, 300, Burst),
        Exact("boss-frame", 160, 96, BossFrame) with { Border = 40 },
        new("boss", 168, 168, Boss),
        .. layers.Select((hue, i) => Bar("layer" + i, 560, 26, Mix(hue, hue + "-light", 0.45f), Mix(hue, hue + "-dark", 0.15f))),
        // What was just lost still tells its layer.
        .. layers.Select((hue, i) => Bar("lost" + i, 560, 26, Mix("white", hue + "-light", 0.3f), Mix("white", hue + "-light", 0.75f))),
        Exact("boss-gloss", 560, 26, c => Shine(c, 560, 26)),
    ];

    /// <summary>Painted in pixels, so that round corners stay round.</summary>
    static Drawn Exact(string name, int width, int height, Action<SKCanvas> paint) => new(name, width, height, canvas =>
    {
        // Cancels the scale that Atlas has set: for a width of 276 it scales by 2.76 and this by
        // 1/2.76, so one unit is one pixel again.
        canvas.Scale(100f / width, 100f / height);
        paint(canvas);
    });

    /// <summary>
    /// A rounded bar whose colour runs from top to foot. The radius follows the height: 24 gives
    /// 7.68 pixels and 10 gives 3.2.
    /// </summary>
    static Drawn Bar(string name, int width, int height, SKColor top, SKColor foot) => Exact(name, width, height, canvas =>
    {
        float round = height * 0.32f;
        canvas.DrawRoundRect(0, 0, width, height, round, round, Filled(top, foot, 0, height));
        // A thin dark foot gives the bar a body.
        canvas.ClipRoundRect(new SKRoundRect(new SKRect(0, 0, width, height), round), antialias: true);
        // At a height of 24 this covers 20.16 to 24. The clip must be set before it, or its square
        // ends would stick out of the round corners.
        canvas.DrawRect(0, height * 0.84f, width, height * 0.16f, Plain(SKColors.Black.WithAlpha(46)));
    });

    /// <summary>
    /// The two dark troughs are 252 by 28 and 252 by 14, which leaves 2 pixels on all sides of the
    /// bars of 248 by 24 and 248 by 10. Change the sizes in All together with these.
    /// </summary>
    static void Frame(SKCanvas canvas)
    {
        canvas.DrawRoundRect(1, 1, 274, 62, 15, 15, Filled(new SKColor(60, 62, 92, 235), new SKColor(20, 20, 40, 240), 0, 64));
        canvas.DrawRoundRect(2.5f, 2.5f, 271, 59, 13, 13, Plain(new SKColor(255, 255, 255, 70)).Pen(2));
        canvas.DrawRoundRect(12, 10, 252, 28, 9, 9, Plain(new SKColor(12, 10, 26)));
        canvas.DrawRoundRect(12, 42, 252, 14, 6, 6, Plain(new SKColor(12, 10, 26)));
    }

    static void Gloss(SKCanvas canvas)
    {
        Shine(canvas, 248, 24);
        // The lines are centred on 62, 124 and 186, the quarters of 248.
        for (int i = 1; i < 4; i++) canvas.DrawRect(i * 62 - 1, 0, 2, 24, Plain(SKColors.Black.WithAlpha(95)));
    }

    /// <summary>
    /// The radius is half the strip's height, so its ends are half circles: at a height of 24 the
    /// strip is 9.12 high and the radius 4.56.
    /// </summary>
    static void Shine(SKCanvas canvas, float width, float height) =>
        canvas.DrawRoundRect(3, 2, width - 6, height * 0.38f, height * 0.19f, height * 0.19f, Filled(SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(30), 0, height * 0.45f));

    /// <summary>
    /// The size is that of the frame, 276 by 64, with 12 pixels more on each side; the ring at 13
    /// then falls on the frame's outline at 1.
    /// </summary>
    static void Danger(SKCanvas canvas) => Glow(canvas, 300, 88, Mix("red", "red-light", 0.25f));

    /// <summary>
    /// A blurred ring with a sharp white line on top. With the pen of 9 centred 13 pixels inside,
    /// 8.5 pixels stay free for the blur to fade before Atlas clips it.
    /// </summary>
    static void Glow(SKCanvas canvas, float width, float height, SKColor color)
    {
        using SKPaint soft = Plain(color);
        soft.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        soft.Pen(9);
        canvas.DrawRoundRect(13, 13, width - 26, height - 26, 12, 12, soft);
        canvas.DrawRoundRect(13, 13, width - 26, height - 26, 12, 12, Plain(SKColors.White.WithAlpha(200)).Pen(2.5f));
    }

    // Neutral colours have no shades of their own.
    static string Light(string hue) => hue == "slate" ? "grey" : hue + "-light";
    /// <summary>
    /// Light and Dark must know the same hues: a further hue without shades needs a case in both.
    /// </summary>
    static string Dark(string hue) => hue == "slate" ? "ink" : hue + "-dark";

    static void Badge(SKCanvas canvas, string hue)
    {
        // Centred one unit lower than the rest, so the dark rim shows 6 units above the gold ring
        // and 8 below it.
        canvas.DrawCircle(50, 51, 48, Plain(new SKColor(16, 14, 34, 235)));
        canvas.DrawCircle(50, 50, 41, Filled(Mix("yellow-light", "white", 0.5f), Mix("yellow-dark", "brown", 0.25f), 8, 92));
        canvas.DrawCircle(50, 50, 34, Filled(Mix(hue, Light(hue), 0.35f), Mix(hue, Dark(hue), 0.8f), 16, 84));
        canvas.DrawOval(50, 31, 23, 11, Plain(SKColors.White.WithAlpha(80)));
    }

    /// <summary>
    /// The rim tells help from harm, yellow or red, while the hue fills the plate inside it. The
    /// plates come first because the scaling further down applies to whatever is drawn after it.
    /// </summary>
    static void Buff(SKCanvas canvas, string hue, bool helps, string path, float pen)
    {
        canvas.DrawRoundRect(1, 1, 98, 98, 25, 25, Plain(new SKColor(16, 14, 34)));
        canvas.DrawRoundRect(7, 7, 86, 86, 20, 20, Plain(helps ? Mix("yellow-light", "white", 0.2f) : Mix("red", "red-dark", 0.3f)));
        canvas.DrawRoundRect(14, 14, 72, 72, 14, 14, Filled(Mix(hue, Light(hue), 0.25f), Mix(hue, Dark(hue), 0.65f), 14, 86));
        // Shrinks the sign around the centre instead of the corner: 0 lands on 14 and 100 on 86,
        // just the edges of the inner plate. The pen shrinks too, from 20 to 14.4.
        canvas.Translate(50, 50);
        canvas.Scale(0.72f);
        canvas.Translate(-50, -50);
        if (pen > 0) canvas.Path(path, Plain(SKColors.White).Pen(pen));
        else canvas.Path(path, Plain(SKColors.White));
    }

    /// <summary>Behind the number of a critical hit: two stars with uneven points.</summary>
    static void Burst(SKCanvas canvas)
    {
        // Drawn first, so that the star above leaves just the outer half of this line, 1.5 units,
        // in sight.
        canvas.Path(Spikes(49, 30, 0), Plain(Hue("red-dark", 0.9f)).Pen(3));
        canvas.Path(Spikes(49, 30, 0), Filled(Hue("orange"), Hue("red"), 0, 100));
        canvas.Path(Spikes(37, 23, 0.5f), Filled(Mix("yellow", "orange", 0.4f), Hue("orange"), 10, 90));
    }

    /// <summary>
    /// Corners alternate between a point and a notch, going round from the top. A turn of 0.5 is
    /// half the step from corner to corner, so the inner star's points do not lie on those of the
    /// outer one.
    /// </summary>
    static string Spikes(float outer, float inner, float turn)
    {
        const int Points = 13;
        float[] reach = [1, 0.8f, 0.94f, 0.74f, 0.9f];
        var corners = Enumerable.Range(0, Points * 2).Select(i =>
        {
            (float sin, float cos) = MathF.SinCos((i + turn) * MathF.PI / Points);
            // The lengths repeat after five points: i = 6 is point 3, so 49 * 0.74 = 36.26. The
            // shortest point must stay longer than inner, or it would turn into a dent.
            float r = i % 2 == 0 ? outer * reach[i / 2 % reach.Length] : inner;
            // Path data needs a dot in its numbers, whatever the culture of the machine.
            return FormattableString.Invariant($"{50 + sin * r} {50 - cos * r}");
        });
        return "M" + string.Join(" L", corners) + " Z";
    }

    /// <summary>
    /// The corners end at 27 pixels, inside the border of 40 that All sets, so the strips between
    /// the borders hold straight edges alone and can stretch.
    /// </summary>
    static void BossFrame(SKCanvas canvas)
    {
        canvas.DrawRoundRect(1, 1, 158, 94, 26, 26, Filled(Mix("yellow-light", "yellow", 0.4f), Mix("yellow-dark", "brown-dark", 0.4f), 0, 96));
        canvas.DrawRoundRect(6, 6, 148, 84, 21, 21, Filled(new SKColor(64, 40, 74), new SKColor(22, 14, 34), 0, 96));
        canvas.DrawRoundRect(13, 13, 134, 70, 15, 15, Plain(new SKColor(10, 8, 20)));
    }

    /// <summary>A horned skull on a red badge.</summary>
    static void Boss(SKCanvas canvas)
    {
        canvas.DrawCircle(50, 51, 48, Plain(new SKColor(16, 14, 34)));
        canvas.DrawCircle(50, 50, 45, Filled(Mix("yellow-light", "white", 0.4f), Mix("yellow-dark", "brown-dark", 0.3f), 5, 95));
        canvas.DrawCircle(50, 50, 38, Filled(Hue("red"), Mix("red-dark", "ink", 0.5f), 12, 88));
        // The horns come before the skull, which covers their roots.
        canvas.Path("M30 40 C18 38 16 26 19 17 C24 26 32 27 40 31 Z M70 40 C82 38 84 26 81 17 C76 26 68 27 60 31 Z", Filled(Hue("cream"), Hue("brown-light"), 15, 42));
        canvas.Path("M50 26 C68 26 76 38 75 50 C74 58 69 61 67 64 L66 74 H34 L33 64 C31 61 26 58 25 50 C24 38 32 26 50 26 Z", Filled(SKColors.White, Hue("cream"), 26, 76));
        canvas.Path("M32 46 L46 52 C46 60 34 60 32 46 Z M68 46 L54 52 C54 60 66 60 68 46 Z M50 57 L54 64 H46 Z", Plain(Mix("red-dark", "ink", 0.6f)));
        // The lines end at 74 like the jaw and part it into teeth.
        canvas.Path("M42 68 V74 M50 68 V74 M58 68 V74", Plain(Mix("red-dark", "ink", 0.6f)).Pen(2.5f));
    }
}
