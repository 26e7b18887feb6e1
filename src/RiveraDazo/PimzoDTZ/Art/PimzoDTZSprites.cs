/*
 * Paints the game's monsters, weapons, marks and backdrops with SkiaSharp. Sprites and Pictures
 * pair a name and a size in pixels with a method that paints on a canvas of 100 by 100 units,
 * whatever the pixels; where those are not square, the method scales one axis so that circles stay
 * round. Small helpers such as Face, Feet and Teeth are shared by the monsters, and At sets a
 * whole drawing into another, as Tile does with Boss and Grunt. What is painted later covers what
 * came before, so the order of calls is part of a drawing.
 */
using SkiaSharp;
using static Art.Brush;
using static Art.Toon;

namespace Art;

/// <summary>Monsters who come down the road, seen from the front, and all that stands on the wall, seen from behind.</summary>
sealed class PimzoDTZSprites : GameSprites
{
    /// <summary>
    /// Outline in units, not pixels: on a monster of 200 pixels it is 6.8 pixels wide, and it
    /// shrinks along with a drawing that At makes smaller.
    /// </summary>
    const float Thin = 3.4f;

    static readonly SKColor goblin = SKColor.Parse("#8fd14f"), wood = SKColor.Parse("#b0713f"), steel = SKColor.Parse("#c9d3e6"), gold = SKColor.Parse("#ffc93c"), bone = SKColor.Parse("#f4ead6");

    protected override string Game => "pimzodtz";

    /// <summary>
    /// Nothing is painted here: an entry only holds the method that will get the canvas. Lambdas
    /// let the three archers, and likewise the three bows, share one method and differ by colour
    /// alone.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        new("grunt", 200, 200, Grunt), new("runner", 200, 200, Runner), new("bearer", 200, 200, Bearer), new("shield", 200, 200, Shield), new("carrier", 200, 200, Carrier),
        new("giant", 360, 360, Giant), new("slinger", 200, 200, Slinger), new("boss", 420, 420, Boss),
        new("crossbow", 240, 240, Crossbow), new("archer1", 160, 160, c => Archer(c, "green")), new("archer2", 160, 160, c => Archer(c, "blue")), new("archer3", 160, 160, c => Archer(c, "purple")),
        new("bow1", 160, 160, c => Bow(c, wood)), new("bow2", 160, 160, c => Bow(c, Hue("sky"))), new("bow3", 160, 160, c => Bow(c, gold)),
        new("bolt", 48, 128, c => Bolt(c, steel)), new("arrow", 128, 32, Arrow), new("stone", 64, 64, c => c.Oval(50, 50, 40, 38, Hue("grey"), 10)),
        new("bomb", 160, 160, Bomb), new("bottle", 160, 160, Bottle), new("place", 160, 160, Place), new("ice", 200, 200, Ice), new("aim", 160, 160, Aim),
        new("plain", 16, 16, c => c.DrawRect(0, 0, 100, 100, Plain(White))), new("skull", 96, 96, Skull), new("flame", 96, 128, Flame),
        new("glow", 128, 128, c => c.DrawCircle(50, 50, 50, Fading())),
    ];

    protected override IEnumerable<Drawn> Pictures => [new("field", 864, 1536, Field), new("wood", 1080, 206, Wood), new("wall", 1080, 208, Wall), new("ruin", 1080, 208, Ruin), new("tile", 464, 372, Tile)];

    /// <summary>
    /// White that has faded to nothing at radius 50, just where the circle of "glow" ends, so no
    /// rim shows. Another centre or radius here needs the same change there.
    /// </summary>
    static SKPaint Fading() => new() { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new SKPoint(50, 50), 50, [White, White.WithAlpha(0)], SKShaderTileMode.Clamp) };

    /// <summary>
    /// Paints a whole drawing inside another. Its point (50, 50) lands on x, y and is also what it
    /// turns around, in degrees; size is a factor. The square of Skull at 0.17 on (50, 69) thus
    /// reaches from 41.5 to 58.5 across.
    /// </summary>
    static void At(SKCanvas c, float x, float y, float size, Action<SKCanvas> paint, float turn = 0)
    {
        // The transforms take effect from the last to the first: a point is centred, scaled,
        // turned and then moved. Save and Restore also undo what paint itself does to the canvas,
        // such as the scaling in Flame and Boss, which would otherwise bend all that the caller
        // draws next.
        c.Save();
        c.Translate(x, y);
        c.RotateDegrees(turn);
        c.Scale(size);
        c.Translate(-50, -50);
        paint(c);
        c.Restore();
    }

    static void Eye(SKCanvas c, float x, float y, float size)
    {
        c.Oval(x, y, size, size * 1.1f, White, size * 0.3f);
        // The pupil sits below the middle, which makes the look go down. At size 8 it is 2.4 lower
        // with a radius of 3.6, so it ends 6 below the middle and stays within the white, which
        // ends at 8.8.
        c.DrawCircle(x, y + size * 0.3f, size * 0.45f, Plain(Ink));
    }

    /// <summary>Two eyes that look down the road, and brows.</summary>
    static void Face(SKCanvas c, float y, float size = 8, float apart = 13)
    {
        Eye(c, 50 - apart, y, size);
        Eye(c, 50 + apart, y, size);
        float left = 50 - apart, right = 50 + apart;
        // Brows are high outside and low inside, for a scowl: with y 37 and size 8 the left one
        // falls from (29, 23.4) to (45, 29). Path data needs points as decimal signs, hence the
        // invariant culture; a comma would be read as a separator.
        c.Stroke(FormattableString.Invariant($"M{left - size} {y - size * 1.7f} L{left + size} {y - size} M{right + size} {y - size * 1.7f} L{right - size} {y - size}"), size * 0.55f);
    }

    /// <summary>
    /// Monsters paint their feet before the body, so that it stands over them. They end at 98.5,
    /// just inside the canvas.
    /// </summary>
    static void Feet(SKCanvas c, SKColor color, float apart = 14, float size = 10)
    {
        c.Oval(50 - apart, 92, size, 6.5f, color, Thin);
        c.Oval(50 + apart, 92, size, 6.5f, color, Thin);
    }

    /// <summary>
    /// To be painted before the head, whose oval then overlaps the roots. The tips at 1 and 99
    /// leave no room for wider ears.
    /// </summary>
    static void Ears(SKCanvas c, float y, SKColor color)
    {
        c.Shape(FormattableString.Invariant($"M24 {y - 6} L1 {y - 14} L20 {y + 12} Z"), color, Thin);
        c.Shape(FormattableString.Invariant($"M76 {y - 6} L99 {y - 14} L80 {y + 12} Z"), color, Thin);
    }

    static void Teeth(SKCanvas c, float y, float wide = 16)
    {
        c.Shape(FormattableString.Invariant($"M{50 - wide} {y} Q50 {y + 15} {50 + wide} {y} Q50 {y + 5} {50 - wide} {y} Z"), SKColor.Parse("#7a2f35"), Thin);
        // Two tusks that point up: from y + 5 they rise to y - 4, over the lip that starts at y.
        // Only their distance follows wide, their size does not; the right one mirrors the left.
        c.Shape(FormattableString.Invariant($"M{50 - wide * 0.6f} {y + 5} l3 -9 l4 10 Z M{50 + wide * 0.6f} {y + 5} l-3 -9 l-4 10 Z"), White, 2);
    }

    static void Grunt(SKCanvas c)
    {
        Feet(c, goblin);
        c.Shape("M28 62 H72 L78 90 H22 Z", wood, Thin);
        c.Limb("M76 66 L90 52", 8, goblin);
        c.Shape("M84 54 L86 22 Q94 14 99 24 L95 54 Z", SKColor.Parse("#8a5a34"), Thin);
        c.Limb("M24 66 L14 78", 8, goblin);
        Ears(c, 38, goblin);
        c.Oval(50, 40, 31, 28, goblin, Thin);
        Face(c, 37);
        Teeth(c, 53);
    }

    /// <summary>Small, barefoot and in a hurry.</summary>
    static void Runner(SKCanvas c)
    {
        SKColor fur = Hue("orange");
        // Streaks of speed, half transparent and painted first, so that he runs in front of them.
        c.Stroke("M8 34 V62 M20 20 V38 M92 34 V62 M80 20 V38", 4, White.WithAlpha(170));
        c.Limb("M42 78 L32 92", 8, fur);
        c.Limb("M58 78 L70 88", 8, fur);
        c.Oval(50, 62, 22, 21, fur, Thin);
        c.Shape("M32 26 L26 4 L46 20 Z M68 26 L74 4 L54 20 Z", fur, Thin);
        c.Oval(50, 42, 25, 22, fur, Thin);
        c.Box(25, 24, 50, 9, 4, Hue("red"), Thin);
        Face(c, 43, 7, 11);
        c.Oval(50, 56, 6, 4, SKColor.Parse("#7a2f35"), 2);
    }

    static void Bearer(SKCanvas c)
    {
        Feet(c, Ink, 15, 11);
        c.Shape("M26 56 H74 L80 90 H20 Z", Hue("slate"), Thin);
        Ears(c, 36, Hue("teal"));
        c.Oval(50, 38, 28, 26, Hue("teal"), Thin);
        c.Shape("M20 34 Q22 4 50 4 Q78 4 80 34 Z", steel, Thin);
        c.Stroke("M50 4 V32", 5);
        // Has to follow the helmet: that comes down to 34, while the brows reach up to 29.1 and
        // would vanish beneath it.
        Face(c, 41, 7, 12);
        Teeth(c, 53, 12);
    }

    /// <summary>Covers him from the chin down.</summary>
    static void Shield(SKCanvas c)
    {
        // Uses the same units and the same 200 pixels as Bearer, so both fit when laid on the same
        // spot. It starts at 48 and leaves his eyes free. The red shape shows only as a rim around
        // the steel one.
        c.Shape("M16 48 H84 V70 Q80 92 50 99 Q20 92 16 70 Z", Hue("red"), 4);
        c.Shape("M24 55 H76 V70 Q72 85 50 91 Q28 85 24 70 Z", steel, 2.5f);
        c.Oval(50, 71, 9, 9, gold, 3);
    }

    /// <summary>Hugs a barrel whose fuse burns.</summary>
    static void Carrier(SKCanvas c)
    {
        Feet(c, goblin);
        Ears(c, 30, goblin);
        c.Oval(50, 30, 29, 26, goblin, Thin);
        Face(c, 27);
        // The barrel comes after the head and hides the chin, which reaches down to 56; the arms
        // come after the barrel, so that they lie around it.
        c.Shape("M26 48 H74 Q84 68 74 90 H26 Q16 68 26 48 Z", Hue("red"), Thin);
        c.Stroke("M22 58 H78 M22 80 H78", 5, gold);
        At(c, 50, 69, 0.17f, Skull);
        c.Limb("M12 60 L27 70", 8, goblin);
        c.Limb("M88 60 L73 70", 8, goblin);
        c.Stroke("M68 48 Q74 34 86 32", 5, bone);
        Spark(c, 88, 26, 1.3f);
    }

    /// <summary>At the end of a fuse.</summary>
    static void Spark(SKCanvas c, float x, float y, float size) => At(c, x, y, size, s => s.Shape("M50 38 L54 46 L63 48 L56 54 L58 63 L50 58 L42 63 L44 54 L38 48 L46 46 Z", Hue("orange"), 2.5f));

    /// <summary>For arms and horns that stand out.</summary>
    static void Room(SKCanvas c)
    {
        // Call it before anything is painted: it stays in force for the rest of the drawing.
        // Across, 0 to 100 becomes 5 to 95; downwards, the top of the boss's crown moves from -2
        // to 4.2 and so back onto the canvas.
        c.Translate(5, 6);
        c.Scale(0.9f);
    }

    static void Giant(SKCanvas c)
    {
        SKColor skin = SKColor.Parse("#a889d8");
        Room(c);
        Feet(c, skin, 19, 13);
        c.Limb("M20 56 L8 80", 13, skin);
        c.Limb("M80 56 L90 74", 13, skin);
        c.Oval(50, 62, 35, 30, skin, Thin);
        c.Shape("M17 66 Q50 80 83 66 L80 86 Q50 96 20 86 Z", wood, Thin);
        c.Shape("M30 18 L20 2 L42 12 Z M70 18 L80 2 L58 12 Z", bone, Thin);
        c.Oval(50, 30, 24, 22, skin, Thin);
        Eye(c, 50, 26, 9);
        c.Stroke("M38 13 L62 13", 5);
        Teeth(c, 41, 13);
    }

    static void Slinger(SKCanvas c)
    {
        Feet(c, bone, 12, 8);
        c.Shape("M30 54 H70 L80 92 H20 Z", Hue("purple"), Thin);
        c.Limb("M72 62 L92 42", 7, bone);
        c.Oval(93, 34, 8, 8, Hue("grey"), Thin);
        c.Limb("M28 62 L12 66", 7, bone);
        // The hood lies behind the skull: its oval is smaller and leaves the purple visible all
        // around it.
        c.Shape("M18 50 Q14 6 50 4 Q86 6 82 50 Q66 62 50 60 Q34 62 18 50 Z", Hue("purple"), Thin);
        c.Oval(50, 36, 23, 21, bone, Thin);
        c.DrawOval(40, 34, 7, 8, Plain(Ink));
        c.DrawOval(60, 34, 7, 8, Plain(Ink));
        c.DrawCircle(40, 36, 2.5f, Plain(Hue("lime")));
        c.DrawCircle(60, 36, 2.5f, Plain(Hue("lime")));
        c.Stroke("M40 50 H60 M45 47 V53 M50 47 V53 M55 47 V53", 2.6f);
    }

    static void Boss(SKCanvas c)
    {
        SKColor skin = Hue("red");
        Room(c);
        Feet(c, skin, 20, 13);
        c.Limb("M18 54 L6 78", 13, skin);
        c.Limb("M82 54 L94 78", 13, skin);
        c.Oval(50, 62, 36, 30, skin, Thin);
        c.Shape("M15 62 Q50 80 85 62 L82 84 Q50 96 18 84 Z", Hue("slate"), Thin);
        c.Oval(50, 74, 9, 9, gold, Thin);
        c.Oval(50, 32, 27, 24, skin, Thin);
        c.Shape("M22 20 L18 0 L34 9 L50 -2 L66 9 L82 0 L78 20 Q50 12 22 20 Z", gold, Thin);
        Face(c, 31, 8, 12);
        Teeth(c, 44, 17);
    }

    /// <summary>Points up.</summary>
    static void Crossbow(SKCanvas c)
    {
        c.Box(41, 26, 18, 66, 7, wood, 4);
        // The string is drawn back to 66 and lies over the stock. The red limb follows, to cover
        // both of its ends.
        c.Stroke("M8 46 L50 66 L92 46", 2.6f, White);
        c.Limb("M8 46 Q22 18 50 20 Q78 18 92 46", 12, Hue("red"));
        c.Box(38, 14, 24, 14, 5, steel, 4);
        c.Oval(50, 80, 9, 9, gold, 4);
    }

    /// <summary>From behind and above.</summary>
    static void Archer(SKCanvas c, string hue)
    {
        // The hue is used twice, plain for the hood and with "-dark" for the body, so a new archer
        // needs a colour that has both names.
        c.Oval(50, 66, 34, 26, Hue(hue + "-dark"), 4);
        c.Box(56, 52, 17, 38, 6, wood, 4);
        c.Stroke("M60 52 V42 M65 52 V40 M70 52 V43", 4, bone);
        c.Shape("M22 46 Q24 14 50 12 Q76 14 78 46 Q64 66 50 64 Q36 66 22 46 Z", Hue(hue), 4);
        c.Shape("M30 22 Q12 12 10 -2 Q28 0 40 14 Z", gold, 3);
    }

    /// <summary>Held before the archer; shoots up.</summary>
    static void Bow(SKCanvas c, SKColor limb)
    {
        c.Stroke("M6 40 L94 40", 2.6f, White);
        c.Limb("M6 40 Q20 8 50 14 Q80 8 94 40", 11, limb);
        c.Stroke("M50 44 V4", 5, Ink);
        c.Shape("M50 -2 L57 12 H43 Z", steel, 2.5f);
        // The fist comes last, as it closes around both the limb and the arrow.
        c.Oval(50, 28, 8, 8, Skin, 3.4f);
    }

    static void Bolt(SKCanvas c, SKColor tip)
    {
        // The canvas is 48 by 128 pixels. Squeezing the height by 48/128 makes units square again,
        // so that y now runs to about 267, and the feathers end at 262.
        c.Scale(1, 48f / 128);
        c.Box(40, 50, 20, 190, 6, wood, 8);
        c.Shape("M50 8 L84 74 H16 Z", tip, 9);
        c.Shape("M40 190 L10 220 V262 L40 236 Z M60 190 L90 220 V262 L60 236 Z", Hue("red"), 8);
    }

    /// <summary>Flies to the right.</summary>
    static void Arrow(SKCanvas c)
    {
        // Here the width is squeezed instead: x runs to 400, and the tip lies at 392.
        c.Scale(32f / 128, 1);
        c.Box(40, 38, 300, 24, 8, wood, 12);
        c.Shape("M392 50 L316 18 V82 Z", steel, 12);
        c.Shape("M20 12 H70 L104 50 L70 88 H20 L52 50 Z", White, 12);
    }

    static void Bomb(SKCanvas c)
    {
        c.Stroke("M62 26 Q70 8 84 14", 6, gold);
        c.Oval(48, 58, 36, 36, SKColor.Parse("#4a4468"), 5);
        c.Box(46, 14, 22, 16, 4, steel, 5);
        c.Shine(36, 44, 9, 5);
        Spark(c, 86, 14, 1);
    }

    static void Bottle(SKCanvas c)
    {
        c.Shape("M38 34 V20 H62 V34 Q82 44 82 66 Q82 94 50 94 Q18 94 18 66 Q18 44 38 34 Z", Hue("orange-light"), 5);
        c.Path("M24 62 Q36 54 50 62 Q64 70 76 60 Q82 90 50 90 Q20 90 24 62 Z", Plain(Hue("orange")));
        c.Box(40, 12, 20, 12, 3, bone, 4);
        c.Shape("M50 -2 Q60 8 54 14 H44 Q40 8 50 -2 Z", Hue("red"), 3);
        c.Shine(32, 58, 5, 10, 10);
    }

    static void Place(SKCanvas c)
    {
        c.Oval(50, 54, 46, 38, SKColor.Parse("#8f7a63"), 5);
        c.Oval(50, 48, 38, 29, SKColor.Parse("#cbb79b"), 3);
    }

    static void Ice(SKCanvas c)
    {
        // Alpha 150 lets whatever is under the ice show through.
        c.Shape("M20 8 L76 4 L96 34 L92 90 L60 98 L12 92 L4 42 Z", Hue("sky-light").WithAlpha(150), 3);
        c.Stroke("M22 40 L44 18 M26 60 L58 28 M70 84 L84 70", 5, White.WithAlpha(200));
    }

    static void Aim(SKCanvas c)
    {
        // Ink first and twice as wide, then white: that leaves 2.5 units of dark edge on both
        // sides, so the mark can be seen on light and dark ground.
        foreach ((SKColor color, float width) in new[] { (Ink, 10f), (White, 5f) })
        {
            c.DrawCircle(50, 50, 38, Plain(color).Pen(width));
            c.Stroke("M50 6 V22 M50 78 V94 M6 50 H22 M78 50 H94", width, color);
        }
        c.DrawCircle(50, 50, 5, Plain(Hue("red")));
    }

    static void Skull(SKCanvas c)
    {
        c.Shape("M12 46 Q12 8 50 8 Q88 8 88 46 Q88 64 74 70 V90 H26 V70 Q12 64 12 46 Z", White, 7);
        c.DrawCircle(34, 48, 11, Plain(Ink));
        c.DrawCircle(66, 48, 11, Plain(Ink));
        c.Stroke("M42 78 V88 M58 78 V88", 6);
    }

    static void Flame(SKCanvas c)
    {
        // Makes units square on 96 by 128 pixels: y runs to about 133, and the flame stands on
        // 128.
        c.Scale(1, 96f / 128);
        c.Path("M50 4 Q92 60 84 94 Q78 126 50 128 Q22 126 16 94 Q14 74 32 54 Q36 68 44 70 Q40 36 50 4 Z", Plain(Hue("orange")));
        c.Path("M52 48 Q74 80 70 100 Q66 120 50 122 Q34 120 32 102 Q32 88 42 78 Q46 86 50 84 Q48 66 52 48 Z", Plain(Hue("yellow")));
    }

    /// <summary>From the edge of the wood down to the wall, and the yard behind it.</summary>
    static void Field(SKCanvas c)
    {
        // The height in units once they are square, about 178. The wall's side of the field ends
        // at 140, where the yard begins.
        const float high = 1536f / 864 * 100;
        c.Scale(1, 864f / 1536);
        c.DrawRect(0, 0, 100, high, Filled(Mix("green", "lime", 0.55f), Mix("lime", "green-light", 0.5f), 0, 140));
        // A fixed seed gives the same picture on each run. Pebbles, grass and flagstones draw from
        // it in turn, so one more call anywhere shifts all that follows.
        var random = new Random(7);
        // The road that they trample.
        c.Path("M13 0 Q6 30 10 60 T8 120 V140 H94 V118 Q88 90 91 58 T87 0 Z", Plain(Mix("yellow-light", "brown-light", 0.45f)));
        // Five units narrower on both sides than the path before it, which remains as a darker
        // verge.
        c.Path("M18 0 Q11 30 15 60 T13 120 V140 H89 V118 Q83 90 86 58 T82 0 Z", Plain(Mix("yellow-light", "brown-light", 0.3f)));
        for (int i = 0; i < 60; i++)
        {
            // From 24 to 76 the pebbles stay on the road, whose bright part is narrowest at the
            // top, from 18 to 82.
            float x = 24 + random.NextSingle() * 52, y = random.NextSingle() * 126;
            c.DrawOval(x, y, 0.6f + random.NextSingle(), 0.4f + random.NextSingle() * 0.4f, Plain(Hue("brown", 0.22f)));
        }
        for (int i = 0; i < 90; i++)
        {
            float y = 12 + random.NextSingle() * 116, x = random.NextSingle() * 13;
            // Half of the tufts go to the other side: 0 to 13 becomes 100 to 87, so that the road
            // stays bare.
            if (random.Next(2) == 0) x = 100 - x;
            c.Stroke(FormattableString.Invariant($"M{x - 0.8f} {y - 1.6f} L{x} {y} L{x + 0.8f} {y - 1.6f}"), 0.5f, Hue("green-dark").WithAlpha(130));
            // Every sixth tuft has a flower, by turns white and yellow: 0 is white, 6 yellow, 12
            // white.
            if (i % 6 == 0) c.DrawCircle(x + 2, y + 1, 0.7f, Plain(i % 12 == 0 ? White : Hue("yellow")));
        }
        // What earlier marches left: ruts, bones, broken carts.
        foreach (float x in new[] { 38f, 60f })
            c.Stroke(FormattableString.Invariant($"M{x} 0 Q{x - 5} 34 {x + 1} 66 T{x - 2} 132"), 1.6f, Hue("brown").WithAlpha(38));
        // One track of footprints that winds 7 units to either side. The odd steps stand 3 further
        // right, which makes left and right feet; the toes lie lower than the sole, so it leads to
        // the wall.
        for (int i = 0; i < 26; i++)
        {
            float y = i * 5, x = 48 + 7 * MathF.Sin(i * 0.5f) + i % 2 * 3;
            c.DrawOval(x, y, 0.8f, 1.2f, Plain(Hue("brown", 0.2f)));
            for (int toe = -1; toe < 2; toe++) c.DrawCircle(x + toe * 0.7f, y + 1.7f, 0.35f, Plain(Hue("brown", 0.2f)));
        }
        At(c, 30, 47, 0.07f, Skull, -18);
        c.Stroke("M33 49 L37 51 M34 52 L37 48", 0.9f, bone);
        At(c, 70, 94, 0.055f, Skull, 14);
        Rock(c, 23, 78, 5);
        Rock(c, 80, 30, 4);
        Rock(c, 78, 62, 3);
        Rock(c, 19, 24, 3.4f);
        Wheel(c, 77, 110, 5);
        c.Stroke("M70 114 L84 106 M72 106 L82 114", 1.6f, wood);
        // Stakes on both sides, just before the wall.
        foreach (float x in new[] { 3f, 9f, 90f, 96f })
        {
            c.Shape(FormattableString.Invariant($"M{x - 2} 128 L{x - 1} 117 L{x + 0.4f} 114 L{x + 1.6f} 117 L{x + 2} 128 Z"), wood, 0.7f);
            c.Stroke(FormattableString.Invariant($"M{x - 4} 124 H{x + 4}"), 1.3f, SKColor.Parse("#8a5a34"));
        }
        // Firs on both sides, thinner towards the wall.
        foreach ((float x, float y, float size) in new[] { (3f, 18f, 14f), (98f, 20f, 14f), (0f, 32f, 13f), (100f, 38f, 13f), (3f, 46f, 10f), (97f, 52f, 10f), (0f, 62f, 12f), (100f, 68f, 12f), (2f, 82f, 10f), (98f, 86f, 9f), (0f, 100f, 10f), (100f, 103f, 9f) }) Fir(c, x, y, size);
        // The yard: flagstones.
        c.DrawRect(0, 140, 100, 60, Plain(SKColor.Parse("#77697f")));
        // Stones are 13 wide and lie 14 apart. Odd rows are shifted by half of that, and i starts
        // at -1 to fill the gap this leaves at the left edge. The sixth row ends at 179.6, past
        // the lower edge.
        for (int row = 0; row < 6; row++)
            for (int i = -1; i < 8; i++)
            {
                float shade = 0.9f + random.NextSingle() * 0.16f;
                c.DrawRoundRect(i * 14 + row % 2 * 7 + 0.5f, 142 + row * 6.4f, 13, 5.6f, 1.2f, 1.2f, Plain(new SKColor((byte)(142 * shade), (byte)(128 * shade), (byte)(148 * shade))));
            }
    }

    /// <summary>Crowns that hang over the road's far end.</summary>
    static void Wood(SKCanvas c)
    {
        c.Scale(1, 1080f / 206);
        // The lowest row last: it hangs in front. Each is outlined as a whole.
        for (int row = 0; row < 3; row++)
        {
            // The array is needed: the crowns are gone through three times, and a lazy query would
            // roll new numbers each time, so that outline, fill and shading would no longer meet.
            // A seed for each row keeps a change in one from moving the others.
            var random = new Random(row + 3);
            (float x, float y, float size)[] crowns = [.. Enumerable.Range(-1, 13).Select(i => (i * 9 + row * 3f + random.NextSingle() * 2, row * 4 - 1 + random.NextSingle() * 2, 5.2f + random.NextSingle() * 1.6f))];
            foreach ((float x, float y, float size) in crowns) c.DrawCircle(x, y, size + 0.6f, Plain(Ink));
            // The share of dark green falls from 0.9 to 0.6 and 0.3, so the front row is the
            // brightest.
            foreach ((float x, float y, float size) in crowns) c.DrawCircle(x, y, size, Plain(Mix("green", "green-dark", 0.9f - row * 0.3f)));
            foreach ((float x, float y, float size) in crowns)
                c.Stroke(FormattableString.Invariant($"M{x - size * 0.5f} {y + size * 0.2f} q{size * 0.2f} {size * 0.4f} {size * 0.5f} {size * 0.3f} M{x + size * 0.2f} {y + size * 0.55f} q{size * 0.25f} {size * 0.1f} {size * 0.35f} {-size * 0.15f}"), 0.5f, Ink.WithAlpha(60));
        }
    }

    /// <summary>
    /// Here size is about the width in units, as the drawing fills its 100.
    /// </summary>
    static void Rock(SKCanvas c, float x, float y, float size) => At(c, x, y, size / 100, s =>
    {
        s.DrawOval(50, 84, 56, 14, Plain(Ink.WithAlpha(50)));
        s.Shape("M6 80 L14 36 L44 12 L80 24 L96 62 L88 84 Z", Hue("grey"), 9);
        s.Shine(40, 34, 12, 6);
    });

    /// <summary>
    /// Here size is the radius, not the width: the rim reaches 49 from the middle, which at size 5
    /// becomes 4.9.
    /// </summary>
    static void Wheel(SKCanvas c, float x, float y, float size) => At(c, x, y, size / 50, s =>
    {
        s.DrawCircle(50, 50, 40, Plain(Ink).Pen(18));
        s.DrawCircle(50, 50, 40, Plain(wood).Pen(9));
        s.Stroke("M50 14 V86 M14 50 H86 M24 24 L76 76 M76 24 L24 76", 6, wood);
    });

    /// <summary>
    /// The trunk ends at 98, so a fir of size 14 stands 6.7 below its y. The lowest tier comes
    /// first and the upper ones overlap it; the top one rises to -12, beyond the square, which At
    /// does not cut off.
    /// </summary>
    static void Fir(SKCanvas c, float x, float y, float size) => At(c, x, y, size / 100, tree =>
    {
        tree.DrawOval(50, 96, 46, 10, Plain(Ink.WithAlpha(50)));
        tree.Box(42, 78, 16, 20, 3, Hue("brown"), 5);
        foreach ((float top, float wide) in new[] { (36f, 44f), (12f, 34f), (-12f, 24f) })
            tree.Shape(FormattableString.Invariant($"M50 {top} L{50 + wide} {top + 48} H{50 - wide} Z"), Mix("green", "green-dark", 0.5f), 5);
    });

    static void Wall(SKCanvas c)
    {
        c.Scale(1, 1080f / 208);
        var random = new Random(2);
        SKColor stone = SKColor.Parse("#b9b0c6");
        // The walk on top, a low parapet towards the field, and the face towards the yard.
        c.DrawRect(0, 2.4f, 100, 17, Plain(Ink));
        c.DrawRect(0, 3, 100, 10, Plain(SKColor.Parse("#d8cfdf")));
        for (int i = 0; i < 12; i++) c.DrawRect(i * 8.4f + 3, 3, 0.25f, 10, Plain(Ink.WithAlpha(50)));
        c.DrawRect(0, 12.6f, 100, 0.6f, Plain(Ink));
        for (int row = 0; row < 2; row++)
            for (int i = -1; i < 17; i++)
            {
                float shade = 0.86f + random.NextSingle() * 0.12f;
                // Gaps of 0.4 between the stones let the ink beneath show as joints. The shade
                // stays below 1, so no colour can run past the 255 that a byte holds.
                c.DrawRect(i * 6.4f + row * 3.2f + 0.2f, 13.4f + row * 2.9f, 6, 2.6f, Plain(new SKColor((byte)(stone.Red * shade), (byte)(stone.Green * shade), (byte)(stone.Blue * shade))));
            }
        for (int i = 0; i < 14; i++) c.Box(i * 7.2f + 0.8f, 0.3f, 4.6f, 4.4f, 0.6f, stone, 0.6f);
    }

    static void Ruin(SKCanvas c)
    {
        c.Scale(1, 1080f / 208);
        var random = new Random(5);
        // Goes from top to bottom, so that lower blocks lie over higher ones, from 4 down to about
        // 18 of the 19 units that the picture is high.
        for (int i = 0; i < 110; i++)
        {
            float y = 4 + i * 0.13f, x = random.NextSingle() * 104 - 2, size = 3 + random.NextSingle() * 5;
            // The colour goes by i, which is still the current one, as At calls paint before it
            // returns.
            At(c, x, y, size / 100, s => s.Box(5, 15, 90, 66, 14, i % 3 == 0 ? SKColor.Parse("#d8cfdf") : i % 3 == 1 ? SKColor.Parse("#a79db6") : SKColor.Parse("#b9b0c6"), 9), random.Next(-40, 40));
        }
    }

    /// <summary>The row that lights up before the small wall.</summary>
    static void Tile(SKCanvas c)
    {
        // The sky is painted before the scaling, while 100 is still the full height; after it, the
        // lower edge lies at about 80.
        c.DrawRect(0, 0, 100, 100, Filled(Mix("violet", "orange", 0.35f), Mix("orange", "yellow-light", 0.4f), 0, 80));
        c.Scale(1, 464f / 372);
        c.Path("M0 30 Q50 22 100 30 V90 H0 Z", Plain(Mix("yellow-light", "brown-light", 0.5f)));
        At(c, 50, 26, 0.44f, Boss);
        for (int i = 0; i < 8; i++) At(c, i * 14 + 1, 46 - i % 2 * 3, 0.2f, s => { s.Scale(1, 1.4f); Flame(s); });
        At(c, 17, 40, 0.26f, Grunt, -8);
        At(c, 84, 40, 0.26f, Runner, 10);
        At(c, 33, 45, 0.2f, Slinger, 6);
        // This scaling and the one in Flame make 1.05 together, so a flame reaches further below
        // its y than above it: at 56 it runs from about 45 to 76. The wall, painted next, hides
        // the foot.
        for (int i = 0; i < 9; i++) At(c, i * 13 - 2, 56 + i % 2 * 2, 0.24f, s => { s.Scale(1, 1.4f); Flame(s); });
        SKColor stone = SKColor.Parse("#b9b0c6");
        c.DrawRect(0, 68, 100, 30, Plain(Ink));
        c.DrawRect(0, 69, 100, 30, Plain(stone));
        for (int i = 0; i < 6; i++) c.Box(i * 18 - 2, 61, 12, 12, 1.5f, stone, 1.6f);
        At(c, 50, 64, 0.3f, Crossbow);
    }
}
