using SkiaSharp;

namespace Art;

/// <summary>Fighters in parts, looking left, with head and body for both sides; what lies on the boards; the ground of the boxes.</summary>
sealed class DedoDaDazuSprites : GameSprites
{
    static readonly SKColor steel = SKColor.Parse("#c9d3e6"), gold = SKColor.Parse("#ffc93c"), wood = SKColor.Parse("#a8683a"), blue = SKColor.Parse("#3d8bff"), red = SKColor.Parse("#f2463f");
    static readonly SKColor ogre = SKColor.Parse("#8fd14f"), rock = SKColor.Parse("#9a93ad");

    static readonly (string name, SKColor color)[] sides = [("Blue", blue), ("Red", red)];

    protected override string Game => "dedodadazu";
    protected override int AtlasWidth => 2048;

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. DedoDaDazuModels.all.SelectMany(model => sides.SelectMany(side => (Drawn[])
        [
            new("head" + model.name + side.name, 220, 220, c => Head(c, model.name, side.color)),
            new("torso" + model.name + side.name, 160, 160, c => Torso(c, model.name, side.color)),
        ])),
        .. DedoDaDazuModels.all.SelectMany(model => (Drawn[])
        [
            new("foot" + model.name, 80, 80, c => Foot(c, model.name)), new("arm" + model.name, 300, 300, c => Arm(c, model.name)),
        ]),
        .. Enumerable.Range(0, 10).SelectMany(i => (Drawn[])
        [
            new("weaponInfantry" + i, 130, 130, c => Tilted(c, () => Sword(c, i))),
            new("weaponArcher" + i, 130, 130, c => Tilted(c, () => Bow(c, i))),
            new("weaponMage" + i, 130, 130, c => Tilted(c, () => Staff(c, i))),
        ]),
        new("barrier0", 150, 150, Spikes), new("barrier1", 150, 150, Bomb), new("barrier2", 150, 150, Skull),
        new("times", 200, 200, c => Circle(c, SKColor.Parse("#35e0ff"), SKColor.Parse("#e9fdff"))),
        new("division", 200, 200, c => Circle(c, SKColor.Parse("#7b3fd1"), SKColor.Parse("#3b1d5e"))),
        new("stone", 200, 200, Boulder),
        new("box1", 160, 160, c => Box(c, "#dff2a8", "#c3e07e", "#8bb84a")), new("box2", 160, 160, c => Box(c, "#fbe9bd", "#f0d595", "#c79a54")),
        new("box3", 160, 160, c => Box(c, "#ffe0cf", "#f7c3a8", "#c9795c")), new("box4", 160, 160, c => Box(c, "#dcdcff", "#bfbdf0", "#7673bd")),
        new("arrow", 160, 40, ArrowFlat), new("bomb", 100, 100, c => { c.Oval(50, 56, 34, 34, Toon.Ink); c.Shine(38, 44, 9, 5); c.Stroke("M62 28 Q70 10 84 14", 6, wood); }),
        new("cross", 200, 200, c => { c.Limb("M22 22 L78 78", 22, red); c.Limb("M78 22 L22 78", 22, red); }),
        new("slash", 200, 200, c => c.Path("M20 14 C80 10 104 60 66 94 C84 56 64 30 20 14 Z", Brush.Plain(SKColors.White))),
        new("bulb", 160, 160, c => Bulb(c, gold, SKColors.White)), new("dimbulb", 160, 160, c => Bulb(c, SKColor.Parse("#cfc9dc"), SKColor.Parse("#f4f1fa"))),
    ];

    static void Tilted(SKCanvas c, Action paint)
    {
        c.RotateDegrees(38, 50, 50);
        paint();
    }

    // Things that one holds are drawn upright, held at the middle of the lower end.

    static void Sword(SKCanvas c, int grade)
    {
        float wide = 8 + grade * 0.7f, tip = 16 - grade * 1.2f;
        SKColor blade = grade switch { < 3 => steel, < 6 => SKColor.Parse("#9fe3ff"), < 8 => gold, _ => SKColor.Parse("#ff9d5c") };
        c.Shape(FormattableString.Invariant($"M{50 - wide} 66 L{50 - wide} {tip + 12} L50 {tip} L{50 + wide} {tip + 12} L{50 + wide} 66 Z"), blade, 5);
        c.Stroke(FormattableString.Invariant($"M50 {tip + 16} V60"), 3, SKColors.White.WithAlpha(190));
        c.Box(28, 63, 44, 10, 5, grade < 6 ? gold : red, 5);
        c.Box(44, 72, 12, 18, 4, wood, 5);
    }

    static void Bow(SKCanvas c, int grade)
    {
        SKColor limb = grade switch { < 3 => wood, < 6 => SKColor.Parse("#4fb477"), < 8 => gold, _ => SKColor.Parse("#b26bff") };
        c.Stroke("M60 12 L60 88", 3, SKColors.White);
        c.Limb("M60 12 C22 26 22 74 60 88", 12 + grade * 0.6f, limb);
        if (grade > 2) c.Oval(31, 50, 6 + grade * 0.4f, 6 + grade * 0.4f, red, 4);
    }

    static void Staff(SKCanvas c, int grade)
    {
        SKColor gem = grade switch { < 3 => SKColor.Parse("#6fe3a1"), < 6 => SKColor.Parse("#59c7ff"), < 8 => SKColor.Parse("#ff6fb5"), _ => gold };
        float size = 12 + grade * 0.8f;
        c.Limb("M50 36 V92", 12, wood);
        c.Oval(50, 26, size, size, gem, 5);
        c.Shine(45, 20, 5, 3);
    }

    static void ArrowFlat(SKCanvas c)
    {
        // It flies to the right; the picture is four times as wide as high.
        c.Path("M6 40 H78 V60 H6 Z", Brush.Plain(wood));
        c.Path("M76 10 L98 50 L76 90 Z", Brush.Plain(SKColor.Parse("#5b6785")));
        c.Path("M2 6 H18 L26 50 L18 94 H2 L10 50 Z", Brush.Plain(red));
    }

    static SKColor Skin(string model) => model switch { "Ogre" => ogre, "Golem" => rock, _ => Toon.Skin };

    static void Foot(SKCanvas c, string model)
    {
        c.Translate(8, 4);
        c.Scale(0.84f);
        bool isBare = model is "Ogre" or "Golem";
        c.Shape("M34 10 H74 V84 H14 C10 62 30 58 34 44 Z", isBare ? Skin(model) : model is "Warrior" ? gold : SKColor.Parse("#6b5a86"), 9);
    }

    static void Torso(SKCanvas c, string model, SKColor side)
    {
        c.Translate(5, 5);
        c.Scale(0.9f);
        if (model is "Ogre" or "Golem")
        {
            c.Shape("M22 18 C30 6 70 6 78 18 C98 40 96 80 80 92 H20 C4 80 2 40 22 18 Z", Skin(model), 7);
            c.Shape("M8 66 C30 76 70 76 92 66 C92 80 88 88 80 92 H20 C12 88 8 80 8 66 Z", side, 6);
            if (model == "Golem") c.Stroke("M34 24 L44 36 L38 48 M66 30 L60 44", 5, SKColor.Parse("#6d6685"));
            return;
        }
        c.Shape("M26 12 H74 C88 30 90 66 84 92 H16 C10 66 12 30 26 12 Z", side, 7);
        c.Stroke("M16 66 H84", 12, Toon.Ink);
        c.Stroke("M18 66 H82", 6, model == "Warrior" ? gold : wood);
        c.Box(34, 58, 16, 16, 4, gold, 4);
        if (model == "Warrior") c.Shape("M24 14 H76 L70 44 C58 54 42 54 30 44 Z", steel, 5);
    }

    /// <summary>The face looks left: both eyes stand on that side.</summary>
    static void Eyes(SKCanvas c, float y, bool isAngry = false)
    {
        c.Oval(28, y, 7, 10, Toon.Ink, 0);
        c.Oval(51, y, 7, 10, Toon.Ink, 0);
        c.Oval(26, y - 4, 2.6f, 3.4f, SKColors.White, 0);
        c.Oval(49, y - 4, 2.6f, 3.4f, SKColors.White, 0);
        if (isAngry) c.Stroke(FormattableString.Invariant($"M18 {y - 17} L34 {y - 11} M62 {y - 17} L46 {y - 11}"), 6);
    }

    static void Head(SKCanvas c, string model, SKColor side)
    {
        // Plumes stand out, and bright edges need room around all of it.
        c.Translate(7, 11);
        c.Scale(0.84f);
        switch (model)
        {
            case "Infantry":
                c.Limb("M62 22 C74 2 96 10 92 34", 14, side);
                c.Oval(48, 58, 36, 33, Toon.Skin, 5);
                Eyes(c, 62);
                c.Stroke("M33 78 Q40 84 47 78", 4);
                c.Shape("M12 50 C10 18 86 16 86 56 L84 72 L70 70 L68 48 Z", steel, 5);
                c.Shine(42, 32, 12, 5, -12);
                break;
            case "Warrior":
                c.Limb("M54 20 C60 -4 98 4 94 44", 18, side);
                c.Oval(48, 58, 36, 33, Toon.Skin, 5);
                Eyes(c, 62, true);
                c.Stroke("M33 80 H48", 5);
                c.Shape("M10 50 C8 14 88 12 88 56 L84 78 L68 74 L66 50 L40 46 Z", gold, 5);
                c.Shape("M62 34 L84 8 L80 42 Z", SKColors.White, 4);
                c.Shine(38, 30, 11, 5, -12);
                break;
            case "Archer":
                c.Shape("M8 62 C4 20 50 4 72 20 L98 30 L86 44 C92 70 80 92 54 92 Z", side, 5);
                c.Oval(42, 62, 30, 27, Toon.Skin, 5);
                Eyes(c, 62);
                c.Stroke("M30 79 Q38 84 45 78", 4);
                c.Shape("M66 22 C72 4 90 0 96 4 C92 18 82 26 70 28 Z", gold, 4);
                break;
            case "Mage":
                c.Oval(48, 64, 34, 29, Toon.Skin, 5);
                c.Shape("M18 74 C20 100 62 104 76 72 C60 82 36 82 18 74 Z", SKColors.White, 4);
                Eyes(c, 63);
                c.Shape("M22 42 C34 30 46 10 86 4 C76 18 80 30 82 42 Z", side, 5);
                c.Shape("M4 50 C8 36 92 36 98 48 C80 58 20 60 4 50 Z", side, 5);
                c.Oval(58, 27, 6, 6, gold, 3);
                break;
            case "Ogre":
                c.Shape("M62 24 C62 10 74 4 82 4 C82 18 80 28 74 34 Z", SKColor.Parse("#fff3d0"), 4);
                c.Oval(84, 58, 11, 9, ogre, 5);
                c.Oval(46, 60, 39, 35, ogre, 5);
                Eyes(c, 52, true);
                c.Shape("M14 68 C30 76 52 76 66 66 C66 88 24 92 14 68 Z", SKColor.Parse("#7a2f35"), 4);
                c.Shape("M20 72 L25 60 L31 75 Z M50 74 L56 60 L61 70 Z", SKColors.White, 3);
                c.Shape("M10 38 C24 18 70 16 84 42 L82 50 C64 32 30 32 12 46 Z", side, 4);
                break;
            case "Golem":
                c.Shape("M16 26 L40 12 L76 16 L92 42 L86 82 L54 94 L18 84 L6 54 Z", rock, 5);
                c.Stroke("M76 30 L66 42 L74 54 M30 20 L36 30", 4, SKColor.Parse("#6d6685"));
                c.Oval(27, 52, 9, 7, gold, 4);
                c.Oval(54, 52, 9, 7, gold, 4);
                c.Stroke("M14 38 L36 44 M66 38 L46 44", 7);
                c.Stroke("M20 74 H56", 7);
                c.Shape("M36 30 L44 20 L52 30 L44 40 Z", side, 4);
                break;
            default:
                c.Oval(48, 60, 36, 33, Toon.Skin, 5);
                c.Stroke("M22 78 C30 70 50 70 60 78", 8, SKColor.Parse("#7a4a2a"));
                c.Shape("M12 48 C12 12 84 12 86 50 Z", side, 5);
                c.Stroke("M10 52 H86", 8);
                c.Oval(27, 56, 12, 12, SKColor.Parse("#c9f4ff"), 5);
                c.Oval(53, 56, 12, 12, SKColor.Parse("#c9f4ff"), 5);
                break;
        }
    }

    /// <summary>The hand is in the middle, and with it the shoulder around which it turns.</summary>
    static void Arm(SKCanvas c, string model)
    {
        void Held(Action paint, float size, float up)
        {
            c.Save();
            c.Translate(50, 50);
            c.Scale(size);
            c.Translate(-50, -up);
            paint();
            c.Restore();
        }

        switch (model)
        {
            case "Infantry": Held(() => Sword(c, 1), 0.5f, 82); break;
            case "Warrior": Held(() => Sword(c, 6), 0.62f, 82); break;
            case "Archer": Held(() => Bow(c, 4), 0.62f, 50); break;
            case "Mage": Held(() => Staff(c, 4), 0.6f, 66); break;
            case "Ogre": c.Shape("M45 54 L40 12 C40 2 62 2 62 12 L55 54 Z", wood, 3.5f); c.Shape("M40 16 L34 13 L40 10 Z M61 20 L68 18 L61 13 Z", SKColors.White, 2); break;
            case "Golem": break;
            default: Held(() => { c.Oval(50, 56, 34, 34, Toon.Ink); c.Shine(38, 44, 9, 5); c.Stroke("M62 28 Q70 10 84 14", 6, gold); }, 0.3f, 96); break;
        }
        float fist = model is "Golem" ? 13 : model is "Ogre" ? 9 : 6.5f;
        c.Oval(50, 50, fist, fist, Skin(model), 3);
    }

    static void Spikes(SKCanvas c)
    {
        c.Shape("M12 74 L22 34 L34 66 L50 18 L66 66 L78 34 L88 74 Z", SKColor.Parse("#dfe4f2"), 6);
        c.Box(6, 70, 88, 18, 8, red, 6);
    }

    static void Bomb(SKCanvas c)
    {
        c.Stroke("M62 30 Q70 8 86 14", 7, wood);
        c.Path("M86 2 L90 10 L99 12 L91 17 L92 26 L85 20 L77 23 L80 14 L75 7 L83 8 Z", Brush.Plain(gold));
        c.Oval(48, 60, 34, 32, SKColor.Parse("#4a3f66"));
        c.Shine(36, 46, 9, 5);
        c.Oval(38, 62, 6, 8, red, 0);
        c.Oval(58, 62, 6, 8, red, 0);
    }

    static void Skull(SKCanvas c)
    {
        c.Shape("M10 46 C8 8 92 8 90 46 C90 62 82 66 76 70 L74 90 H26 L24 70 C18 66 10 62 10 46 Z", SKColor.Parse("#fff6ec"));
        c.Oval(33, 48, 11, 12, red, 5);
        c.Oval(67, 48, 11, 12, red, 5);
        c.Path("M50 58 L56 68 H44 Z", Brush.Plain(Toon.Ink));
        c.Stroke("M40 76 V88 M50 76 V88 M60 76 V88", 5);
    }

    /// <summary>A magic circle on the ground.</summary>
    static void Circle(SKCanvas c, SKColor rim, SKColor ground)
    {
        c.DrawCircle(50, 50, 46, Brush.Plain(rim.WithAlpha(90)));
        c.DrawCircle(50, 50, 40, Brush.Plain(ground));
        c.DrawCircle(50, 50, 40, Brush.Plain(rim).Pen(6));
        for (int i = 0; i < 8; i++)
        {
            c.Save();
            c.RotateDegrees(i * 45, 50, 50);
            c.Path("M50 3 L55 12 L50 17 L45 12 Z", Brush.Plain(i % 2 == 0 ? SKColors.White : rim));
            c.Restore();
        }
    }

    static void Boulder(SKCanvas c)
    {
        c.Shape("M10 78 C4 52 18 24 42 16 C68 8 92 34 93 62 C94 82 84 90 66 91 L28 91 C18 91 12 86 10 78 Z", SKColor.Parse("#a9a3b8"));
        c.Stroke("M44 22 L52 40 L42 52 M70 40 L64 56", 4, SKColor.Parse("#7c7591"));
        c.Shape("M14 70 C28 60 34 78 50 68 C64 60 78 78 91 68 C92 82 84 90 66 91 L28 91 C18 91 14 84 14 70 Z", SKColor.Parse("#7fb356"), 4);
    }

    static void Box(SKCanvas c, string light, string dark, string edge)
    {
        c.DrawRoundRect(3, 5, 94, 93, 17, 17, Brush.Plain(SKColor.Parse(edge)));
        c.DrawRoundRect(3, 2, 94, 89, 17, 17, Brush.Filled(SKColor.Parse(light), SKColor.Parse(dark)));
        c.DrawRoundRect(9, 8, 82, 77, 12, 12, Brush.Plain(SKColors.White.WithAlpha(70)).Pen(3));
    }

    static void Bulb(SKCanvas c, SKColor glass, SKColor ground)
    {
        c.DrawCircle(50, 50, 49, Brush.Plain(Toon.Ink));
        c.DrawCircle(50, 50, 44, Brush.Plain(ground));
        c.Shape("M50 18 C72 18 78 42 62 56 L60 66 H40 L38 56 C22 42 28 18 50 18 Z", glass, 4);
        c.Stroke("M42 73 H58 M45 80 H55", 5);
    }
}
