using SkiaSharp;

namespace Art;

/// <summary>Fighters in parts, looking left: painters of heads, bodies, feet, and arms with what they hold.</summary>
public static class Fighters
{
    public static readonly SKColor steel = SKColor.Parse("#c9d3e6"), gold = SKColor.Parse("#ffc93c"), wood = SKColor.Parse("#a8683a"), blue = SKColor.Parse("#3d8bff"), red = SKColor.Parse("#f2463f");
    static readonly SKColor ogre = SKColor.Parse("#8fd14f"), rock = SKColor.Parse("#9a93ad");

    public static readonly (string name, SKColor color)[] sides = [("Blue", blue), ("Red", red)];

    // Things that one holds are drawn upright, held at the middle of the lower end.

    public static void Sword(SKCanvas c, int grade)
    {
        float wide = 8 + grade * 0.7f, tip = 16 - grade * 1.2f;
        SKColor blade = grade switch { < 3 => steel, < 6 => SKColor.Parse("#9fe3ff"), < 8 => gold, _ => SKColor.Parse("#ff9d5c") };
        c.Shape(FormattableString.Invariant($"M{50 - wide} 66 L{50 - wide} {tip + 12} L50 {tip} L{50 + wide} {tip + 12} L{50 + wide} 66 Z"), blade, 5);
        c.Stroke(FormattableString.Invariant($"M50 {tip + 16} V60"), 3, SKColors.White.WithAlpha(190));
        c.Box(28, 63, 44, 10, 5, grade < 6 ? gold : red, 5);
        c.Box(44, 72, 12, 18, 4, wood, 5);
    }

    public static void Bow(SKCanvas c, int grade)
    {
        SKColor limb = grade switch { < 3 => wood, < 6 => SKColor.Parse("#4fb477"), < 8 => gold, _ => SKColor.Parse("#b26bff") };
        c.Stroke("M60 12 L60 88", 3, SKColors.White);
        c.Limb("M60 12 C22 26 22 74 60 88", 12 + grade * 0.6f, limb);
        if (grade > 2) c.Oval(31, 50, 6 + grade * 0.4f, 6 + grade * 0.4f, red, 4);
    }

    public static void Staff(SKCanvas c, int grade)
    {
        SKColor gem = grade switch { < 3 => SKColor.Parse("#6fe3a1"), < 6 => SKColor.Parse("#59c7ff"), < 8 => SKColor.Parse("#ff6fb5"), _ => gold };
        float size = 12 + grade * 0.8f;
        c.Limb("M50 36 V92", 12, wood);
        c.Oval(50, 26, size, size, gem, 5);
        c.Shine(45, 20, 5, 3);
    }

    public static SKColor Skin(string model) => model switch { "Ogre" => ogre, "Golem" => rock, _ => Toon.Skin };

    public static void Foot(SKCanvas c, string model)
    {
        c.Translate(8, 4);
        c.Scale(0.84f);
        bool isBare = model is "Ogre" or "Golem";
        c.Shape("M34 10 H74 V84 H14 C10 62 30 58 34 44 Z", isBare ? Skin(model) : model is "Warrior" ? gold : SKColor.Parse("#6b5a86"), 9);
    }

    public static void Torso(SKCanvas c, string model, SKColor side)
    {
        c.TorsoRoom();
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
    public static void Eyes(SKCanvas c, float y, bool isAngry = false)
    {
        c.Oval(28, y, 7, 10, Toon.Ink, 0);
        c.Oval(51, y, 7, 10, Toon.Ink, 0);
        c.Oval(26, y - 4, 2.6f, 3.4f, SKColors.White, 0);
        c.Oval(49, y - 4, 2.6f, 3.4f, SKColors.White, 0);
        if (isAngry) c.Stroke(FormattableString.Invariant($"M18 {y - 17} L34 {y - 11} M62 {y - 17} L46 {y - 11}"), 6);
    }

    public static void Head(SKCanvas c, string model, SKColor side)
    {
        c.HeadRoom();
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

    /// <summary>In the hand, which is the middle of an arm's picture.</summary>
    /// <param name="up">Where the thing is held, from its top.</param>
    public static void Held(this SKCanvas c, Action paint, float size, float up)
    {
        c.Save();
        c.Translate(50, 50);
        c.Scale(size);
        c.Translate(-50, -up);
        paint();
        c.Restore();
    }

    /// <summary>Plumes stand out, and bright edges need room around all of it.</summary>
    public static void HeadRoom(this SKCanvas c)
    {
        c.Translate(7, 11);
        c.Scale(0.84f);
    }

    public static void TorsoRoom(this SKCanvas c)
    {
        c.Translate(5, 5);
        c.Scale(0.9f);
    }

    /// <summary>The hand is in the middle, and with it the shoulder around which it turns.</summary>
    public static void Arm(SKCanvas c, string model)
    {
        switch (model)
        {
            case "Infantry": c.Held(() => Sword(c, 1), 0.5f, 82); break;
            case "Warrior": c.Held(() => Sword(c, 6), 0.62f, 82); break;
            case "Archer": c.Held(() => Bow(c, 4), 0.62f, 50); break;
            case "Mage": c.Held(() => Staff(c, 4), 0.6f, 66); break;
            case "Ogre": c.Shape("M45 54 L40 12 C40 2 62 2 62 12 L55 54 Z", wood, 3.5f); c.Shape("M40 16 L34 13 L40 10 Z M61 20 L68 18 L61 13 Z", SKColors.White, 2); break;
            case "Golem": break;
            default: c.Held(() => { c.Oval(50, 56, 34, 34, Toon.Ink); c.Shine(38, 44, 9, 5); c.Stroke("M62 28 Q70 10 84 14", 6, gold); }, 0.3f, 96); break;
        }
        c.Fist(model is "Golem" ? 13 : model is "Ogre" ? 9 : 6.5f, Skin(model));
    }

    public static void Fist(this SKCanvas c, float size, SKColor skin) => c.Oval(50, 50, size, size, skin, 3);

    /// <summary>
    /// The figure that the clips of "common/fighters" move, as an object of a template: two legs, a body with a head and an arm.
    /// Its pictures are named "headKnight", "footKnight" and so on; what is there for several sides has the side's name at the end.
    /// </summary>
    /// <param name="sprites">Where the pictures are, up to the $.</param>
    /// <param name="bulk">Of the body.</param>
    /// <param name="reach">Of the arm with what it holds.</param>
    /// <param name="held">More objects that move with the arm, each after a comma.</param>
    /// <param name="worn">More objects that move with the body, each before a comma.</param>
    /// <param name="seat">How high above the ground a rider sits. The legs are then those of his mount.</param>
    public static string Rig(string sprites, string name, IEnumerable<string> sides, double bulk = 1, double reach = 1, string held = "", string worn = "", double seat = 0)
    {
        (double stride, double leg) = seat > 0 ? (0.24, 0.36) : (0.1, 0.28);
        string Foot(string leg_, double x, int order) => $"{{name: {leg_}, at: {Point(x, 0.2)}, children: [{Part(sprites, "foot", "foot" + name, 0, -0.08, leg, leg, order)}]}}";
        string parts = string.Join(", ", sides.SelectMany(side => (string[])
        [
            Part(sprites, "torso" + side, "torso" + name + side, 0.02, 0.16 + seat, 0.49 * bulk, 0.49 * bulk, 11),
            Part(sprites, "head" + side, "head" + name + side, -0.02, 0.45 + seat, 0.78, 0.78, 12),
        ]));
        return $"{{name: rig, children: [{Foot("legA", -stride, 10)}, {Foot("legB", stride, 9)}, {{name: body, at: [0, 0.16, 0], children: [{worn}{parts}, "
            + $"{{name: arm, at: {Point(-0.16, 0.18 + seat)}, children: [{Part(sprites, "weapon", "arm" + name, 0, 0, 0.95 * reach, 0.95 * reach, 14)}{held}]}}]}}]}}";
    }

    /// <summary>An object that shows one picture.</summary>
    public static string Part(string sprites, string name, string picture, double x, double y, double width, double height, int order) =>
        FormattableString.Invariant($"{{name: {name}, at: {Point(x, y)}, components: [{{type: SpriteRenderer, sprite: \"{sprites}{picture}\", drawing: Sliced, size: [{width:0.###}, {height:0.###}], sortingOrder: {order}}}]}}");

    static string Point(double x, double y) => FormattableString.Invariant($"[{x:0.###}, {y:0.###}, 0]");
}
