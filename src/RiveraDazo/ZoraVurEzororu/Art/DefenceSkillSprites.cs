using SkiaSharp;
using ZoraVurEzororu;
using static Art.Fighters;

namespace Art;

/// <summary>Signs of powers, the cards on which they lie, and what falls from the sky.</summary>
sealed class DefenceSkillSprites : GameSprites
{
    static readonly SKColor white = SKColors.White, fire = SKColor.Parse("#ff8a2e"), stone = SKColor.Parse("#8d7fa8"), leaf = SKColor.Parse("#35c46a");

    protected override string Game => "zoravurezororu/skills";

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. DefenceSkills.signs.Select(sign => new Drawn("sign" + sign, 150, 150, c => Sign(c, sign))),
        .. DefenceSkills.cards.Select(name => new Drawn("card" + name, 170, 170, c =>
        {
            c.Box(4, 4, 92, 92, 16, SKColor.Parse("#fff3d0"), 4);
            c.Translate(11, 11);
            c.Scale(0.78f);
            Sign(c, name.ToString());
        })),
        new("offer1", 120, 120, c => Offer(c, "#5b9bf0", "#3c70c4"), 44), new("offer2", 120, 120, c => Offer(c, "#a878f0", "#7c4bc9"), 44), new("offer3", 120, 120, c => Offer(c, "#ffc14a", "#ea8f1e"), 44),
        new("plate1", 150, 150, c => Plate(c, "#2f5aa3")), new("plate2", 150, 150, c => Plate(c, "#60359f")), new("plate3", 150, 150, c => Plate(c, "#b9650f")),
        new("taken", 120, 120, c => c.DrawRoundRect(6, 6, 88, 88, 26, 26, Brush.Plain(white).Pen(9)), 44),
        // Particles are square.
        new("lightning", 300, 300, c => { c.Stroke(Lightning, 13, SKColor.Parse("#ffd93c").WithAlpha(150)); c.Stroke(Lightning, 7, SKColor.Parse("#fff27a")); c.Stroke(Lightning, 3, white); }),
        new("stone", 200, 200, Meteor),
        new("sword", 180, 180, c => { c.Shape("M43 34 V80 L50 96 L57 80 V34 Z", SKColor.Parse("#bfeaff"), 4); c.Box(32, 26, 36, 9, 4, gold, 4); c.Box(46, 8, 8, 18, 3, wood, 4); }),
        new("flame", 150, 150, Flame),
    ];

    static void Offer(SKCanvas c, string above, string below)
    {
        c.DrawRoundRect(2, 2, 96, 96, 28, 28, Brush.Plain(Toon.Ink));
        c.DrawRoundRect(7, 7, 86, 84, 23, 23, Brush.Filled(SKColor.Parse(above), SKColor.Parse(below)));
    }

    static void Plate(SKCanvas c, string color) => c.DrawRoundRect(3, 3, 94, 94, 22, 22, Brush.Plain(SKColor.Parse(color)));

    static void Flame(SKCanvas c)
    {
        c.Path("M50 2 C58 24 92 44 84 72 C78 94 60 99 50 99 C40 99 20 94 15 72 C10 52 28 46 32 28 C40 36 50 24 50 2 Z", Brush.Filled(SKColor.Parse("#ff5a2e"), fire));
        c.Path("M52 40 C56 56 72 62 68 78 C66 92 56 96 50 96 C42 96 32 92 32 78 C32 66 48 60 52 40 Z", Brush.Filled(SKColor.Parse("#ffe14a"), white));
    }

    const string Lightning = "M56 2 L42 26 L58 34 L38 62 L52 68 L44 98 M58 34 L72 52 L66 66";

    /// <summary>It falls straight down.</summary>
    static void Meteor(SKCanvas c)
    {
        c.Path("M50 2 C56 24 78 44 78 68 C78 84 66 92 50 92 C34 92 22 84 22 68 C22 44 44 24 50 2 Z", Brush.Filled(SKColor.Parse("#ffe14a"), fire));
        c.Oval(50, 70, 23, 23, stone, 5);
        c.Oval(43, 64, 5, 5, SKColor.Parse("#6d6085"), 0);
        c.Oval(58, 77, 4, 4, SKColor.Parse("#6d6085"), 0);
    }

    static void Tile(SKCanvas c, string above, string below)
    {
        c.DrawRoundRect(2, 2, 96, 96, 24, 24, Brush.Plain(Toon.Ink));
        c.DrawRoundRect(6, 6, 88, 88, 20, 20, Brush.Filled(SKColor.Parse(above), SKColor.Parse(below)));
    }

    static void Scaled(SKCanvas c, float x, float y, float size, Action paint)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(size);
        paint();
        c.Restore();
    }

    /// <summary>It grows.</summary>
    static void Arrow(SKCanvas c) => c.Shape("M76 44 L94 66 H84 V90 H68 V66 H58 Z", leaf, 4);

    static void Sign(SKCanvas c, string sign)
    {
        if (Enum.TryParse(sign, out Profession profession))
        {
            Tile(c, "#d8f0ff", "#8fc4f5");
            Scaled(c, 8, 8, 0.86f, () => DefenceUnitSprites.Head(c, profession, blue));
            return;
        }
        switch (sign)
        {
            case "Thunder": Tile(c, "#5566c9", "#2b3272"); c.Shape("M56 10 L24 54 H46 L36 90 L76 42 H52 L68 10 Z", SKColor.Parse("#ffe14a"), 4); break;
            case "Flame": Tile(c, "#8f2f3f", "#4d1730"); Scaled(c, 14, 12, 0.74f, () => Flame(c)); break;
            case "Aerolite": Tile(c, "#6a4a9c", "#33245c"); Scaled(c, 14, 8, 0.74f, () => { c.RotateDegrees(35, 50, 50); Meteor(c); }); break;
            case "SwordArray":
                Tile(c, "#5fa3c9", "#2c5a80");
                foreach (float x in new[] { -6f, 24, 54 }) Scaled(c, x, x == 24 ? 34 : 18, 0.54f, () => { c.RotateDegrees(180, 50, 50); Sword(c, 3); });
                break;
            case "Inspire": Tile(c, "#f27a5a", "#b9363a"); c.Limb("M28 16 V88", 10, wood); c.Shape("M32 16 C48 8 60 26 84 16 V54 C62 64 50 46 32 54 Z", gold, 4); break;
            case "Cure": Tile(c, "#7fe39a", "#2f9e5b"); c.Stroke("M50 24 V76 M24 50 H76", 28, Toon.Ink); c.Stroke("M50 24 V76 M24 50 H76", 19, white); break;
            case "Stunt": Tile(c, "#7fd0f5", "#3a7fc4"); Boot(c); c.Stroke("M8 40 H24 M4 56 H20 M10 72 H22", 5, white); break;
            case "SpeedUp":
                Tile(c, "#f5b35a", "#c46a22");
                c.Shape("M18 40 H82 L76 84 H24 Z", red, 4);
                c.Oval(50, 40, 33, 13, SKColor.Parse("#fff3d0"), 4);
                c.Limb("M26 12 L48 36", 8, wood);
                c.Limb("M76 10 L56 36", 8, wood);
                break;
            case "MeleeAttackUp": Tile(c, "#ffe6c4", "#e0ab77"); Scaled(c, 4, 4, 0.82f, () => { c.RotateDegrees(-35, 50, 50); Sword(c, 4); }); Arrow(c); break;
            case "LongAttackUp": Tile(c, "#dcf2c8", "#9cc47c"); Scaled(c, 4, 6, 0.86f, () => Bow(c, 4)); Arrow(c); break;
            case "DefenseUp": Tile(c, "#d9e3f5", "#94a8cc"); c.Shape("M14 16 C34 22 52 22 72 16 L70 52 C66 70 52 78 43 83 C34 78 20 70 16 52 Z", blue, 4); Arrow(c); break;
            case "MaxHpUp": Tile(c, "#ffd9de", "#eb96a6"); c.Shape("M42 80 C4 52 8 18 30 18 C38 18 42 26 42 30 C42 26 46 18 54 18 C76 18 80 52 42 80 Z", red, 4); Arrow(c); break;
            case "MoveSpeedUp": Tile(c, "#dff5f2", "#8fccc4"); Boot(c); Arrow(c); break;
            case "AttackSpeedUp":
                Tile(c, "#efe0ff", "#b594dc");
                c.Oval(42, 46, 32, 32, white, 5);
                c.Stroke("M42 46 V24 M42 46 L56 54", 6);
                Arrow(c);
                break;
            default: Tile(c, "#fff0b8", "#e3bd58"); Scaled(c, 2, 4, 0.78f, () => DefenceUnitSprites.Head(c, Profession.Infantry, blue)); Arrow(c); break;
        }
    }

    static void Boot(SKCanvas c)
    {
        c.Shape("M34 14 H62 V52 C66 62 90 62 88 80 H32 Z", SKColor.Parse("#a8683a"), 4);
        c.Box(30, 12, 36, 12, 5, SKColor.Parse("#fff3d0"), 4);
        c.Stroke("M32 80 H88", 7);
    }
}
