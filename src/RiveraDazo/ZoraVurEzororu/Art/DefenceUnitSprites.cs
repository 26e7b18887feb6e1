/*
 * Draws the body parts, shields, horses and missiles from which the soldiers are put together.
 * Sprites pairs each picture's name and pixel size with a drawing call, and DefenceUnits asks for
 * the pictures by those names, so both must change together. Professions that resemble a common
 * figure are passed on to Fighters by way of Look; the others are drawn here. Coordinates run from
 * about 0 to 100 both ways whatever the pixel size, and later shapes cover earlier ones, so the
 * order of calls is part of the picture.
 */
using SkiaSharp;
using ZoraVurEzororu;
using static Art.Fighters;

namespace Art;

/// <summary>
/// The soldiers in parts, looking left. Five trades with two branches each can be told by their outline: swords, bows, shields, staffs, horses.
/// </summary>
sealed class DefenceUnitSprites : GameSprites
{
    static readonly SKColor ice = SKColor.Parse("#9fe3ff"), dark = SKColor.Parse("#5c4a86"), leather = SKColor.Parse("#6b5a86"), leaf = SKColor.Parse("#35c46a"), white = SKColors.White;

    protected override string Game => "zoravurezororu/units";
    protected override int AtlasWidth => 2048;

    /// <summary>
    /// Heads, torsos, shields and horses are made once per side and carry its name, as in
    /// headArcherBlue. Feet and arms show no side colour, so one picture per profession serves
    /// both. Shields and horses exist just for the three professions listed with each.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. Enum.GetValues<Profession>().SelectMany(unit => sides.SelectMany(side => (Drawn[])
        [
            new("head" + unit + side.name, 180, 180, c => Head(c, unit, side.color)),
            new("torso" + unit + side.name, 130, 130, c => Torso(c, IsArmoured(unit) ? "Warrior" : Look(unit), side.color)),
        ])),
        .. Enum.GetValues<Profession>().SelectMany(unit => (Drawn[])
        [
            new("foot" + unit, 70, 70, c => Foot(c, unit)), new("arm" + unit, 260, 260, c => Arm(c, unit)),
        ]),
        .. sides.SelectMany(side => (Drawn[])
        [
            .. new[] { Profession.ShieldSoldier, Profession.ShieldSoldier2HealingShield, Profession.ShieldSoldier2CounterShield }.Select(unit => new Drawn("shield" + unit + side.name, 160, 190, c => Shield(c, unit, side.color))),
            .. new[] { Profession.Cavalry, Profession.Cavalry2BigSnowDragoon, Profession.Cavalry2Paladin }.Select(unit => new Drawn("horse" + unit + side.name, 330, 250, c => Horse(c, unit, side.color))),
        ]),
        new("ball", 80, 80, c => { c.Oval(50, 50, 44, 44, SKColor.Parse("#4a3f66")); c.Shine(36, 34, 12, 7); }),
        new("bolt", 130, 36, c => { c.Path("M20 36 H80 V64 H20 Z", Brush.Plain(wood)); c.Path("M0 50 L26 6 V94 Z", Brush.Plain(steel)); c.Path("M76 10 H98 L90 50 L98 90 H76 Z", Brush.Plain(red)); }),
        new("hammer", 160, 190, c => { c.Limb("M50 40 V94", 12, wood); c.Box(10, 6, 80, 40, 9, steel, 5); c.Box(40, 6, 20, 40, 4, gold, 5); c.Shine(24, 16, 8, 4); }),
        new("wave", 150, 260, Wave),
    ];

    /// <summary>Who looks like one of the figures that several games know.</summary>
    static string Look(Profession unit) => unit switch
    {
        Profession.Infantry2Warrior => "Warrior",
        Profession.Archer => "Archer",
        Profession.Archer2Artillery => "Bomber",
        Profession.Mage => "Mage",
        Profession.Boss1 => "Golem",
        Profession.Boss2 => "Ogre",
        _ => "Infantry",
    };

    /// <summary>
    /// Affects the torso alone. A juggernaut, for one, gets the torso of the Warrior, while his
    /// feet still follow Look and so are those of the Infantry.
    /// </summary>
    static bool IsArmoured(Profession unit) => unit is Profession.Infantry2Juggernaut or Profession.ShieldSoldier2CounterShield or Profession.Cavalry2BigSnowDragoon or Profession.Cavalry2Paladin;

    /// <summary>
    /// Shared by Foot and Horse so that legs and body match. Both call it for the three riders
    /// only, which leaves the last colour to Cavalry2Paladin.
    /// </summary>
    static SKColor Coat(Profession unit) => unit switch { Profession.Cavalry => SKColor.Parse("#b9764a"), Profession.Cavalry2BigSnowDragoon => SKColor.Parse("#eef4ff"), _ => SKColor.Parse("#f3dba6") };

    static void Foot(SKCanvas c, Profession unit)
    {
        // For a rider the foot picture is a leg of the horse; his own leg is painted on the horse
        // by Horse.
        if (unit is not (Profession.Cavalry or Profession.Cavalry2BigSnowDragoon or Profession.Cavalry2Paladin))
        {
            // The class name is needed, because a plain Foot would find the method of this class,
            // which takes a Profession and not a string.
            Fighters.Foot(c, Look(unit));
            return;
        }
        c.Shape("M36 4 H66 L62 60 L68 76 H32 L38 58 Z", Coat(unit), 8);
        c.Shape("M32 72 H68 L74 94 H24 Z", leather, 8);
    }

    /// <summary>
    /// Lays down skin and eyes only. Callers add hair or horns that belong behind it before the
    /// call, and mouth, beard and helmet after it.
    /// </summary>
    static void Face(SKCanvas c, bool isAngry = false)
    {
        c.Oval(48, 58, 36, 33, Toon.Skin, 5);
        Eyes(c, 62, isAngry);
    }

    internal static void Head(SKCanvas c, Profession unit, SKColor side)
    {
        // Look falls back to "Infantry" for professions without a figure of their own, so that
        // answer alone doesn't mean the common head fits. Infantry and Cavalry do use it; the rest
        // with that look, such as Archer2SiegeCrossbow, go on to the switch.
        if (Look(unit) != "Infantry" || unit is Profession.Infantry or Profession.Cavalry)
        {
            Fighters.Head(c, Look(unit), side);
            return;
        }
        // Keep this ahead of the drawing: plumes, horns and beards below run past the usual 0 to
        // 100, for example to y -8 on the counter shield's spikes and y 108 on the hammer mage's
        // beard.
        c.HeadRoom();
        switch (unit)
        {
            case Profession.Infantry2Juggernaut:
                // The plume comes first so that the helmet hides its root; the beard lies over the
                // face, and the band in the side's colour goes on last.
                c.Limb("M70 22 C92 2 106 30 94 62", 15, SKColor.Parse("#f4f1fa"));
                Face(c, true);
                c.Shape("M26 76 C36 72 56 72 64 76 L48 104 Z", SKColor.Parse("#f4f1fa"), 4);
                c.Shape("M12 46 C10 10 86 10 88 58 L78 66 C74 40 40 30 12 46 Z", SKColor.Parse("#f4f1fa"), 5);
                c.Limb("M13 47 C34 34 64 38 86 56", 13, side);
                break;
            case Profession.Archer2SiegeCrossbow:
                Face(c);
                c.Stroke("M32 80 H46", 4);
                c.Shape("M18 44 C20 4 78 4 80 44 Z", steel, 5);
                c.Limb("M20 38 C38 32 62 32 78 38", 11, side);
                // The brim follows the dome and the coloured band, to cover their lower edge.
                c.Shape("M0 54 C10 36 90 36 100 52 C80 58 20 60 0 54 Z", steel, 5);
                break;
            case Profession.ShieldSoldier:
                c.Limb("M50 12 C60 -6 88 0 92 22", 14, side);
                c.Shape("M10 34 C18 8 80 8 88 36 L86 84 C62 96 34 94 14 84 Z", steel, 5);
                // A closed helmet has no skin to show, so Slit takes the place of Face.
                Slit(c, white);
                c.Stroke("M24 76 V82 M36 77 V84 M48 77 V84", 4);
                c.Shine(38, 26, 13, 5, -12);
                break;
            case Profession.ShieldSoldier2HealingShield:
                c.Shape("M8 62 C4 14 88 4 94 56 C96 84 80 96 54 94 Z", white, 5);
                // Smaller than the oval in Face, 30 by 27 against 36 by 33, which leaves a rim of
                // the hood visible around it.
                c.Oval(42, 62, 30, 27, Toon.Skin, 5);
                Eyes(c, 62);
                c.Stroke("M30 79 Q38 85 45 79", 4);
                c.Limb("M14 46 C30 30 54 30 70 44", 12, side);
                c.Stroke("M80 44 V64 M70 54 H90", 8, leaf);
                break;
            case Profession.ShieldSoldier2CounterShield:
                // The spikes are drawn before the helmet, which covers their inner ends.
                c.Shape("M16 34 L4 8 L32 20 L42 -8 L56 18 L78 -4 L80 26 L100 22 L86 48 Z", steel, 5);
                c.Shape("M10 44 C16 14 80 14 88 44 L86 84 C62 96 34 94 14 84 Z", dark, 5);
                // This helmet has no coloured band, so the eyes are what tells the side.
                Slit(c, side);
                c.Stroke("M22 80 L30 74 L38 80 L46 74 L54 80", 4);
                break;
            case Profession.Mage2HammerMage:
                c.Shape("M22 30 C2 26 -4 8 4 -4 C10 10 20 14 32 16 Z", SKColor.Parse("#fff3d0"), 5);
                c.Shape("M70 16 C84 14 92 4 94 -6 C106 10 98 30 80 34 Z", SKColor.Parse("#fff3d0"), 5);
                Face(c, true);
                c.Shape("M12 66 C14 108 74 108 84 60 C66 76 32 76 12 66 Z", SKColor.Parse("#e8853a"), 5);
                c.Shape("M12 46 C12 8 84 8 86 48 Z", side, 5);
                // A gold stroke of 5 over this one of 12 leaves a border of (12 - 5) / 2 = 3.5
                // above and below. The gold is also shorter by 1 at either end.
                c.Stroke("M12 47 H86", 12);
                c.Stroke("M13 47 H85", 5, gold);
                break;
            case Profession.Mage2Summoner:
                c.Shape("M6 66 C0 18 44 -6 74 -6 C70 6 96 24 94 54 C94 80 84 96 54 94 Z", dark, 5);
                // The face is a dark hollow with two glowing ovals, so neither Face nor Eyes is
                // used.
                c.Oval(42, 62, 30, 27, Toon.Ink, 5);
                c.Oval(30, 60, 7, 9, leaf, 0);
                c.Oval(53, 60, 7, 9, leaf, 0);
                c.Limb("M12 46 C26 28 56 28 72 46", 11, side);
                break;
            case Profession.Cavalry2BigSnowDragoon:
                c.Limb("M54 18 C62 -6 98 2 94 44", 17, white);
                Face(c, true);
                c.Stroke("M33 80 H48", 5);
                c.Shape("M10 50 C8 12 88 10 88 56 L84 78 L68 74 L66 50 L40 46 Z", ice, 5);
                c.Limb("M12 50 C30 42 56 44 72 56", 13, white);
                c.Oval(44, 29, 9, 9, side, 4);
                break;
            // Of the professions named in this class, Cavalry2Paladin ends here. A new one that
            // Look doesn't know would get this golden helmet too, until it has a case of its own.
            default:
                c.Shape("M64 34 C68 8 90 -4 104 -2 C102 10 96 12 98 22 C92 24 90 36 76 46 Z", white, 5);
                Face(c);
                c.Stroke("M33 78 Q40 84 47 78", 4);
                c.Shape("M12 50 C10 14 86 12 86 56 L84 74 L70 72 L68 48 Z", gold, 5);
                c.Limb("M14 48 C30 40 56 42 70 50", 12, side);
                c.Shine(40, 28, 11, 5, -12);
                break;
        }
    }

    /// <summary>Eyes behind a closed helmet.</summary>
    static void Slit(SKCanvas c, SKColor eyes)
    {
        // The opening spans x 12 to 68, and the eyes at 28 and 52 each sit 16 from its nearer end.
        c.Box(12, 48, 56, 19, 6, Toon.Ink, 0);
        c.Oval(28, 57, 6, 6, eyes, 0);
        c.Oval(52, 57, 6, 6, eyes, 0);
    }

    /// <summary>
    /// Draws the arm with whatever it holds. Shields are pictures of their own, so the three shield
    /// bearers share one sword arm here.
    /// </summary>
    static void Arm(SKCanvas c, Profession unit)
    {
        switch (unit)
        {
            case Profession.Infantry2Juggernaut: c.Held(() => Sword(c, 9), 0.6f, 82); break;
            case Profession.Archer2Artillery:
                c.Box(14, 41, 52, 20, 6, SKColor.Parse("#4a3f66"), 3);
                c.Box(8, 37, 11, 28, 4, gold, 3);
                c.Box(40, 41, 7, 20, 2, gold, 3);
                break;
            case Profession.Archer2SiegeCrossbow:
                c.Stroke("M30 33 L48 50 L30 67", 1.6f, white);
                c.Limb("M22 50 H70", 9, wood);
                c.Limb("M31 32 C20 41 20 59 31 68", 9, steel);
                break;
            case Profession.ShieldSoldier or Profession.ShieldSoldier2HealingShield or Profession.ShieldSoldier2CounterShield: c.Held(() => Sword(c, 1), 0.45f, 82); break;
            case Profession.Mage2HammerMage:
                c.Limb("M50 56 V18", 9, wood);
                c.Box(28, 3, 44, 23, 5, steel, 3);
                c.Box(45, 3, 10, 23, 2, gold, 3);
                break;
            case Profession.Mage2Summoner: c.Held(() => Staff(c, 2), 0.62f, 66); break;
            case Profession.Cavalry2BigSnowDragoon: c.Held(() => Sword(c, 5), 0.62f, 82); break;
            case Profession.Cavalry2Paladin: c.Held(() => Sword(c, 7), 0.56f, 82); break;
            // Returns rather than breaks, so an arm taken whole from Fighters doesn't get the fist
            // below.
            default: Fighters.Arm(c, Look(unit)); return;
        }
        // Comes last, to lie over the grip of the weapon.
        c.Fist(6.5f, Toon.Skin);
    }

    static void Shield(SKCanvas c, Profession unit, SKColor side)
    {
        bool isSpiked = unit == Profession.ShieldSoldier2CounterShield;
        // The star of spikes is drawn at full size, before the canvas shrinks, so that its points
        // stick out around the shield.
        if (isSpiked) c.Shape("M50 0 L62 14 L92 4 L86 26 L100 44 L84 54 L86 78 L66 80 L50 100 L34 80 L14 78 L16 54 L0 44 L14 26 L8 4 L38 14 Z", steel, 4);
        c.Save();
        if (isSpiked)
        {
            // Keeps the smaller shield in the middle: its centre at x 50 lands on 14 + 0.72 * 50 =
            // 50, and its edges at 10 and 90 on 21.2 and 78.8.
            c.Translate(14, 12);
            c.Scale(0.72f);
        }
        c.Shape("M10 10 C34 16 66 16 90 10 L88 58 C82 80 62 92 50 97 C38 92 18 80 12 58 Z", steel, 5);
        // The side's colour fills the field, or on the spiked shield the boss, where the field is
        // dark. Each shield thus shows its side in one place.
        c.Shape("M22 22 C40 26 60 26 78 22 L76 56 C72 72 58 80 50 84 C42 80 28 72 24 56 Z", isSpiked ? dark : side, 4);
        if (unit == Profession.ShieldSoldier2HealingShield)
        {
            // The wide dark cross under the white one leaves an outline of (17 - 10) / 2 = 3.5.
            c.Stroke("M50 34 V70 M32 52 H68", 17, Toon.Ink);
            c.Stroke("M50 34 V70 M32 52 H68", 10, white);
        }
        else c.Oval(50, 50, 12, 11, isSpiked ? side : gold, 4);
        // Pairs with the Save above, which runs for every shield, so this must stay outside the
        // branches too.
        c.Restore();
    }

    /// <summary>With saddle and the rider's leg.</summary>
    static void Horse(SKCanvas c, Profession unit, SKColor side)
    {
        // The picture is a third wider than high.
        c.Scale(100 / 132f, 1);
        // One colour for both tail and mane. The last choice, ice, falls to
        // Cavalry2BigSnowDragoon, as Sprites asks for just three horses.
        SKColor coat = Coat(unit), hair = unit == Profession.Cavalry ? SKColor.Parse("#6b3f2a") : unit == Profession.Cavalry2Paladin ? white : ice;
        // The tail precedes the body, which hides its root. After the scaling x may run to 132, so
        // 130 still fits.
        c.Limb("M112 46 C130 42 126 66 122 82", 14, hair);
        c.Shape("M36 46 C56 38 100 36 112 48 C122 62 118 84 104 90 H50 C36 88 28 64 36 46 Z", coat, 5);
        c.Shape("M36 62 L28 42 L14 50 C4 52 0 40 7 33 L22 14 L28 4 L36 14 C54 22 62 38 62 54 C56 70 42 72 36 62 Z", coat, 5);
        c.Limb("M38 14 C52 18 62 30 66 46", 10, hair);
        c.Oval(24, 26, 4, 5.5f, Toon.Ink, 0);
        c.Oval(10, 41, 2, 2, Toon.Ink, 0);
        c.Stroke("M20 18 L34 40", 3.5f, side);
        // With the rein, the saddle cloth is where the horse shows its side.
        c.Shape("M62 42 C74 38 90 38 102 42 L106 76 H58 Z", side, 5);
        c.Stroke("M60 70 H104", 4, gold);
        // The rider's leg and boot go over the cloth. They belong here because the foot pictures
        // of riders are the horse's legs.
        c.Limb("M80 42 C74 54 72 62 73 72", 15, leather);
        c.Shape("M66 70 H82 V84 H58 C58 76 64 76 66 70 Z", Toon.Ink, 3);
    }

    /// <summary>It rolls to the left.</summary>
    static void Wave(SKCanvas c)
    {
        // The dark body comes first, and the lighter, smaller crest is laid over its lower part.
        c.Shape("M62 2 C10 22 -2 62 20 98 H92 C64 80 52 40 62 2 Z", SKColor.Parse("#c79a6a"), 5);
        c.Shape("M40 40 C22 58 20 80 32 98 H70 C52 84 42 66 40 40 Z", SKColor.Parse("#f0c98e"), 4);
    }
}
