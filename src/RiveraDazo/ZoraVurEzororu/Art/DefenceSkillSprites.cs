/*
 * Draws the cards of the powers, the strips and grounds behind them, and what falls or flashes in
 * battle. Card makes the gold frame and shrinks the canvas before it calls the sign; Raise wraps
 * Card and lays a green arrow over the sign. Sword, Heart and Tent are shapes that several signs
 * share. Signs are drawn as if they had the whole 0 to 100 of the canvas to themselves.
 */
using SkiaSharp;

namespace Art;

/// <summary>Cards of powers, and the grounds on which they are offered.</summary>
sealed class DefenceSkillSprites : GameSprites
{
    /// <summary>
    /// Tones of these cards alone: steel is lighter here than in DefenceBoardSprites.
    /// </summary>
    static readonly SKColor gold = SKColor.Parse("#ffc93c"), steel = SKColor.Parse("#dfe6f4"), red = SKColor.Parse("#ef4f5f"), green = SKColor.Parse("#4fcf6a"), wood = SKColor.Parse("#b57b4a"), blue = SKColor.Parse("#3d8bff");

    protected override string Game => "zoravurezororu/skills";
    protected override int AtlasWidth => 2048;

    /// <summary>
    /// Cards bear the name of a power without its grade, as DefencePower.kind gives it, so
    /// MeleeAttackUp_Level1 to _Level3 can share one. The offers and grounds end in 1 to 3, the
    /// range of a power's quality. Long pictures scale x by height / width first, so 710 by 118 is
    /// about 602 units wide.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        Card("Thunder", "#5a4bd6", c => c.Shape("M58 10 L26 54 H46 L38 90 L74 42 H52 Z", gold, 5)),
        Card("Flame", "#7a2438", c => { c.Shape("M50 8 C58 26 82 38 78 64 C76 84 62 92 50 92 C36 92 22 82 22 62 C22 48 32 44 34 30 C44 36 50 24 50 8 Z", SKColor.Parse("#ff7a2e"), 5); c.Path("M50 46 C56 58 64 62 62 74 C60 84 40 84 38 74 C36 64 46 60 50 46 Z", Brush.Plain(gold)); }),
        Card("Aerolite", "#34406e", c => { c.Path("M92 6 L58 24 L72 34 Z M96 24 L70 40 L82 48 Z", Brush.Plain(gold)); c.Oval(40, 60, 30, 29, SKColor.Parse("#a0796a"), 5); c.Oval(32, 52, 7, 6, SKColor.Parse("#7a5a50"), 0); c.Oval(50, 68, 9, 7, SKColor.Parse("#7a5a50"), 0); }),
        Card("SwordArray", "#2f6f8f", c => { foreach ((float x, float y) in new[] { (24f, 20f), (50, 8), (76, 20) }) Sword(c, x, y, 0.72f); }),
        Card("Inspire", "#c8572e", c => { c.Limb("M30 14 V92", 9, wood); c.Shape("M34 14 C52 4 64 28 86 16 V54 C64 66 52 42 34 52 Z", gold, 5); }),
        Card("Cure", "#2f8f5f", c => { Heart(c, green); c.Stroke("M50 34 V66 M34 50 H66", 11, SKColors.White); }),
        Card("Stunt", "#3a62b8", c => { c.Shape("M24 22 H50 V58 C62 58 82 62 82 80 H24 Z", gold, 5); c.Stroke("M4 34 H16 M0 50 H14 M4 66 H16", 6, SKColors.White); }),
        Card("SpeedUp", "#8a5a2a", c => { Tent(c, 46, 60, 1); c.Shape("M60 8 L94 30 L60 52 Z", gold, 4); }),
        Raise("MeleeAttackUp", "#a83a4a", c => Sword(c, 40, 10, 1)),
        Raise("LongAttackUp", "#3f8a52", c => { c.Stroke("M52 10 L52 88", 3, SKColors.White); c.Limb("M52 10 C12 26 12 72 52 88", 12, wood); }),
        Raise("DefenseUp", "#4a6fa8", c => c.Shape("M14 18 H72 V50 C72 72 56 84 43 90 C30 84 14 72 14 50 Z", steel, 5)),
        Raise("MaxHpUp", "#b04a7a", c => { c.Save(); c.Translate(-6, 0); Heart(c, red); c.Restore(); }),
        Raise("MoveSpeedUp", "#5a8ad0", c => c.Shape("M20 22 H46 V56 C60 56 78 60 78 80 H20 Z", wood, 5)),
        Raise("AttackSpeedUp", "#7a4fb8", c => { Sword(c, 28, 12, 0.9f); Sword(c, 54, 22, 0.8f); }),
        Raise("GenerateSoldierSpeedUp", "#a8742a", c => Tent(c, 42, 50, 1.2f)),
        .. new[] { ("1", "#4f7fd6", "#2f4f9a"), ("2", "#a35cf0", "#6a35a8"), ("3", "#f0a52e", "#b0601a") }.SelectMany(look => (Drawn[])
        [
            new("offer" + look.Item1, 710, 118, c => { c.Scale(118 / 710f, 1); c.Box(4, 8, 593, 88, 16, SKColor.Parse(look.Item3), 4); c.Box(4, 4, 593, 84, 16, SKColor.Parse(look.Item2), 4); }),
            new("ground" + look.Item1, 160, 160, c => c.Box(4, 4, 92, 92, 18, SKColor.Parse(look.Item3), 0)),
        ]),
        // Those that fall, or flash. Particles are square.
        new("lightning", 300, 300, c => { c.Stroke(Lightning, 13, gold.WithAlpha(150)); c.Stroke(Lightning, 7, SKColor.Parse("#fff27a")); c.Stroke(Lightning, 3, SKColors.White); }),
        new("stone", 200, 200, Stone),
        new("blade", 180, 180, c => { c.Shape("M43 34 V80 L50 96 L57 80 V34 Z", SKColor.Parse("#bfeaff"), 4); c.Box(32, 26, 36, 9, 4, gold, 4); c.Box(46, 8, 8, 18, 3, wood, 4); }),
        new("chosen", 730, 134, c => { c.Scale(134 / 730f, 1); c.DrawRoundRect(6, 6, 532, 88, 18, 18, Brush.Plain(SKColors.White).Pen(7)); }),
    ];

    /// <summary>
    /// Stroked three times, from wide and faint to narrow and white, which makes the glow. The
    /// second part starts at 58 34, a corner of the first, so the branch stays joined.
    /// </summary>
    const string Lightning = "M56 2 L42 26 L58 34 L38 62 L52 68 L44 98 M58 34 L72 52 L66 66";

    /// <summary>
    /// The flame narrows upwards and the rock sits in its lower end, so it looks right only when
    /// falling down. The rock must come after the flame, and the dents after the rock.
    /// </summary>
    static void Stone(SKCanvas c)
    {
        c.Path("M50 2 C56 24 78 44 78 68 C78 84 66 92 50 92 C34 92 22 84 22 68 C22 44 44 24 50 2 Z", Brush.Filled(SKColor.Parse("#ffe14a"), SKColor.Parse("#ff8a2e")));
        c.Oval(50, 70, 23, 23, SKColor.Parse("#8d7fa8"), 5);
        c.Oval(43, 64, 5, 5, SKColor.Parse("#6d6085"), 0);
        c.Oval(58, 77, 4, 4, SKColor.Parse("#6d6085"), 0);
    }

    /// <summary>
    /// The drawing is only wrapped here and runs once a canvas is passed in.
    /// </summary>
    static Drawn Card(string name, string ground, Action<SKCanvas> sign) => new(name, 150, 150, c =>
    {
        c.Box(4, 6, 92, 91, 20, gold, 5);
        c.Box(11, 12, 78, 77, 14, SKColor.Parse(ground), 0);
        // Shrinks the sign to two thirds around its middle, which moves from 50 50 to 50 51. Its
        // corners 0 and 100 land at 17 and 83 across, inside the ground that spans 11 to 89.
        // Nothing restores the canvas, so the sign has to come last.
        c.Translate(50, 51);
        c.Scale(0.66f);
        c.Translate(-50, -50);
        sign(c);
    });

    /// <summary>An arrow says that it grows.</summary>
    static Drawn Raise(string name, string ground, Action<SKCanvas> sign) => Card(name, ground, c =>
    {
        // The arrow goes on top and fills the lower right from x = 54 on, which is why signs for
        // Raise keep to the left. Its tip at 102 is still inside the card, as Card has already
        // shrunk the canvas.
        sign(c);
        c.Shape("M78 34 L102 62 H88 V92 H68 V62 H54 Z", green, 5);
    });

    /// <summary>
    /// x and y are the tip of the blade, not the middle. It reaches 84 times size downwards and 18
    /// times size to both sides: at y = 10 and size 1 it ends at 94.
    /// </summary>
    static void Sword(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        c.Shape("M-8 62 V14 L0 0 L8 14 V62 Z", steel, 5);
        c.Box(-18, 60, 36, 9, 4, gold, 4);
        c.Box(-5, 68, 10, 16, 4, wood, 4);
        c.Restore();
    }

    /// <summary>
    /// Has a fixed place in the middle of the card. Whoever needs it elsewhere moves the canvas, as
    /// MaxHpUp does to make room for the arrow.
    /// </summary>
    static void Heart(SKCanvas c, SKColor color) => c.Shape("M50 88 C20 66 8 46 14 28 C20 10 42 10 50 28 C58 10 80 10 86 28 C92 46 80 66 50 88 Z", color, 5);

    /// <summary>
    /// x and y are the middle: 32 times size up and down, 38 times size to the sides.
    /// </summary>
    static void Tent(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        c.Shape("M0 -32 L38 32 H-38 Z", blue, 5);
        // The opening starts at the middle and shares the lower edge of the tent, so it must be
        // drawn second.
        c.Shape("M0 0 L15 32 H-15 Z", SKColor.Parse("#5b4152"), 4);
        c.Restore();
    }
}
