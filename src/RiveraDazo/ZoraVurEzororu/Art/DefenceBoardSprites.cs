/*
 * Draws the pictures of the board in code. Sprites lists the small ones and Pictures the three
 * backgrounds, each as a name, a width, a height and a method that draws it. A canvas counts 0 to
 * 100 both across and down whatever the shape of the picture, so methods for long or high pictures
 * first rescale an axis to keep round things round. House takes its colours from the number of the
 * profession and its shape from the level, and calls Roof and Sign. The names are shared with
 * DefenceBoard, which writes them into its templates.
 */
using SkiaSharp;
using ZoraVurEzororu;

namespace Art;

/// <summary>The board: wall, hedges, places, and a building for each profession that grows with its level.</summary>
sealed class DefenceBoardSprites : GameSprites
{
    /// <summary>
    /// Parsed once and shared by the methods below. Toon.Ink serves beside them for dark edges and
    /// small details.
    /// </summary>
    static readonly SKColor stone = SKColor.Parse("#cfcadb"), darkStone = SKColor.Parse("#a49db8"), wood = SKColor.Parse("#b57b4a"), darkWood = SKColor.Parse("#7d5534"), gold = SKColor.Parse("#ffc93c"), steel = SKColor.Parse("#c9d3e6");

    /// <summary>
    /// The paths that DefenceBoard writes for sprites and lands contain this same folder, so a
    /// change here needs one there.
    /// </summary>
    protected override string Game => "zoravurezororu/board";
    protected override int AtlasWidth => 2048;

    /// <summary>The name of the pictures of its barracks, before the level. Bosses have none of their own: theirs is never seen.</summary>
    internal static string Picture(Profession profession) => "house" + (profession < Profession.Boss1 ? profession : Profession.Infantry);

    /// <summary>
    /// Names join Picture and level, such as "houseInfantry3". DefenceBoard.Barracks builds the
    /// same names through Picture, so the two must stay alike. The filter needs ordinary
    /// professions to have lower values than Boss1. "anyone" is the tent of level 1 with neither
    /// trade nor shield.
    /// </summary>
    protected override IEnumerable<Drawn> Sprites =>
    [
        .. Enum.GetValues<Profession>().Where(profession => profession < Profession.Boss1)
            .SelectMany(profession => Enumerable.Range(1, DefenceBoard.Levels).Select(level => new Drawn(Picture(profession) + level, 150, 200, c => House(c, profession, level)))),
        new("anyone", 150, 200, c => House(c, null, 1)),
        new("slab", 144, 100, c => { c.Box(3, 14, 94, 82, 30, SKColor.Parse("#a98a55"), 3.4f); c.Box(3, 4, 94, 78, 30, SKColor.Parse("#f0deae"), 3.4f); c.DrawOval(50, 42, 30, 20, Brush.Plain(SKColor.Parse("#e2cb92"))); }),
        new("table", 190, 170, c => { c.Box(3, 10, 94, 87, 16, darkWood, 3.4f); c.Box(3, 3, 94, 82, 16, SKColor.Parse("#c98f5b"), 3.4f); c.DrawRoundRect(12, 13, 76, 62, 10, 10, Brush.Plain(SKColor.Parse("#a8713f"))); }),
        new("hedge1", 1080, 210, c => Hedge(c, "#2f7a4f", "#3f9a5f", "#62bd74")),
        new("hedge2", 1080, 210, c => Hedge(c, "#8f6a2c", "#b98b3a", "#e0b95c")),
        new("hedge3", 1080, 210, c => Hedge(c, "#7f9fc4", "#bcd3ea", "#ffffff")),
        new("lock", 120, 120, c => { c.Stroke("M32 46 V30 C32 8 68 8 68 30 V46", 16); c.Stroke("M32 46 V30 C32 8 68 8 68 30 V46", 8, steel); c.Box(18, 44, 64, 48, 12, gold); c.Oval(50, 64, 8, 8, Toon.Ink, 0); c.Box(47, 64, 6, 16, 3, Toon.Ink, 0); }),
        new("trash", 390, 170, c => { c.Box(1, 4, 98, 92, 12, SKColor.Parse("#ef4f6b"), 2); c.Save(); c.Scale(170 / 390f, 1); c.Shape("M34 34 H82 L76 84 H40 Z", steel, 5); c.Box(28, 24, 60, 10, 4, steel, 5); c.Restore(); }),
        new("wall", 100, 200, Wall),
        new("arrow", 300, 90, c => c.Shape("M3 34 H70 V8 L97 50 L70 92 V66 H3 Z", gold, 3)),
    ];

    /// <summary>The piece of the wall that guards a row, with a gate. It stands on one more.</summary>
    static void Wall(SKCanvas c)
    {
        // Twice as high as wide.
        c.Scale(1, 0.5f);
        // Ink from 8 to 92 lies under stone from 14 to 86, which leaves an edge of 6 on both
        // sides. Top and bottom get no edge, so pieces of neighbouring rows join into one wall.
        c.DrawRect(8, 0, 84, 200, Brush.Plain(Toon.Ink));
        c.DrawRect(14, 0, 46, 200, Brush.Plain(stone));
        c.DrawRect(60, 0, 26, 200, Brush.Plain(darkStone));
        // Courses 35 apart, each 22 high: the last ends at 199, just inside the 200 of the canvas.
        foreach (float y in new[] { 2f, 37, 72, 107, 142, 177 })
        {
            // Ink first, then a lighter block 4 to 5 smaller on every side, which leaves the
            // outline. The shaded side gets only a small stone.
            c.DrawRoundRect(4, y, 60, 22, 5, 5, Brush.Plain(Toon.Ink));
            c.DrawRoundRect(9, y + 4, 50, 14, 3, 3, Brush.Plain(SKColor.Parse("#eceaf4")));
            c.DrawRoundRect(66, y + 6, 15, 9, 3, 3, Brush.Plain(SKColor.Parse("#8d86a3")));
        }
    }

    /// <summary>Grows over a whole row until it is opened. Each land has its own.</summary>
    static void Hedge(SKCanvas c, string back, string front, string shine)
    {
        // One unit across now equals one unit down, so 1080 wide becomes about 514 units. The 514
        // below is this width and must follow the size of the picture.
        c.Scale(210f / 1080, 1);
        SKColor dark = SKColor.Parse(back), leaf = SKColor.Parse(front), light = SKColor.Parse(shine);
        const int bushes = 13;
        for (int line = 0; line < 2; line++)
            for (int i = 0; i <= bushes; i++)
            {
                // The front row is shifted by half a bush, about 20 units, to fill the gaps. Sizes
                // vary from 27 to 31 without chance: i = 3 gives 21 % 5 = 1, so 28.
                float x = 514f * (i - line * 0.5f) / bushes, y = line == 0 ? 42 : 62, size = 27 + i * 7 % 5;
                c.Oval(x, y, size, size, line == 0 ? dark : leaf, 4);
                c.DrawOval(x - 7, y - 10, size * 0.4f, size * 0.25f, Brush.Plain(line == 0 ? leaf : light));
                // Three blossoms on every third bush. Adding the line shifts the choice, so front
                // and back do not bloom in the same columns.
                if ((i + line) % 3 == 0) foreach ((float dx, float dy) in new[] { (8f, 2f), (-6, 9), (2, -14) }) c.DrawCircle(x + dx, y + dy, 3.2f, Brush.Plain(SKColor.Parse("#ff7a8a")));
            }
    }

    /// <summary>
    /// Professions go in threes by their number: 0 to 2 are blue, 3 to 5 green, and so on. Null
    /// divided by 3 stays null and falls to the cream of the last case, as do values from 15 up.
    /// </summary>
    static SKColor Roof(Profession? profession) => SKColor.Parse(((int?)profession / 3) switch { 0 => "#3d8bff", 1 => "#3fae62", 2 => "#ff8a3c", 3 => "#a35cf0", 4 => "#ef4f6b", _ => "#fff4dc" });

    /// <summary>A tent, a hut, a house, a towered house, a castle. Without a profession it is for anyone. What its soldiers have learned shows in gold or steel.</summary>
    static void House(SKCanvas c, Profession? profession, int level)
    {
        // A third higher than wide: from here on all is round, 100 wide and 133 high.
        c.Scale(1, 0.75f);
        // The remainder is the place within the three that share a roof, and picks the trim.
        // Number 7 has 7 / 3 = 2, an orange roof, and 7 % 3 = 1, gold trim. Without a profession
        // it counts as 0, so white.
        int branch = (int)(profession ?? 0) % 3;
        SKColor roof = Roof(profession), trim = branch switch { 0 => SKColors.White, 1 => gold, _ => SKColor.Parse("#5fe6ff") };
        SKColor wall = level < 3 ? SKColor.Parse("#f6e2b8") : SKColor.Parse("#efecf6");
        // Each level lifts the roof by 10: level 2 has its eaves at 88, level 5 at 58. Smaller y
        // is higher.
        float top = 84 - level * 10, eaves = top + 24;
        c.DrawOval(50, 124, 46, 7, Brush.Plain(SKColors.Black.WithAlpha(50)));
        // The tent has fixed measures; top and eaves matter only from level 2 on.
        if (level == 1)
        {
            c.Shape("M50 52 L94 122 H6 Z", roof, 4.5f);
            c.Path("M50 56 L62 75 L50 80 L38 75 Z", Brush.Plain(trim));
            c.Shape("M50 82 L66 122 H34 Z", SKColor.Parse("#5b4152"), 4);
        }
        else
        {
            // Towers come before the house, whose body from 17 to 83 then hides their inner edges.
            if (level >= 4)
                foreach (float x in new[] { 4f, 72 })
                {
                    // Height is reckoned from the ground: eaves + 10 and 112 - eaves add up to
                    // 122, the line on which body, door and tent end too.
                    c.Box(x, eaves + 10, 24, 112 - eaves, 3, SKColor.Parse("#d9d4e6"), 4);
                    // Written invariantly, since path data must not take on the number format of
                    // the machine.
                    c.Shape(FormattableString.Invariant($"M{x + 12} {eaves - 18} L{x + 27} {eaves + 14} H{x - 3} Z"), roof, 4);
                    c.Box(x + 9, eaves + 26, 6, 13, 3, Toon.Ink, 0);
                }
            c.Box(17, eaves - 2, 66, 124 - eaves, 4, wall, 4.5f);
            // Comes after the body and covers its upper edge; the trim then goes over the foot of
            // the roof.
            c.Shape(FormattableString.Invariant($"M50 {top - 6} L94 {eaves + 6} H6 Z"), roof, 4.5f);
            c.Stroke(FormattableString.Invariant($"M18 {eaves} H82"), 5, trim);
            if (level >= 3) foreach (float x in new[] { 27f, 65 }) c.Box(x, eaves + 15, 9, 12, 3, SKColor.Parse("#ffe9a0"), 3);
            // At level 5 top is 34, so the flag reaches y = 6. A higher building would push it out
            // of the picture.
            if (level == 5)
            {
                c.Stroke(FormattableString.Invariant($"M50 {top - 6} V{top - 26}"), 4);
                c.Shape(FormattableString.Invariant($"M51 {top - 28} L74 {top - 21} L51 {top - 13} Z"), trim, 3);
            }
            c.Shape("M37 122 V106 C37 92 63 92 63 106 V122 Z", SKColor.Parse("#6b4a3a"), 4);
        }
        // Last, to lie over the walls. In the tent it hangs left of the opening, in a house right
        // of the door.
        if (profession is { } trade) Sign(c, trade, level == 1 ? 24 : 78, level == 1 ? 106 : 104, trim);
    }

    /// <summary>A shield beside the door says who lives here.</summary>
    static void Sign(SKCanvas c, Profession profession, float x, float y, SKColor trim)
    {
        // The shield and its emblem are drawn around their own zero point, and Restore gives the
        // canvas back as it was.
        c.Save();
        c.Translate(x, y);
        c.Scale(0.9f);
        c.Shape("M-15 -15 H15 V2 C15 12 6 17 0 20 C-6 17 -15 12 -15 2 Z", trim, 3.5f);
        // The same division as in Roof, so emblem and roof colour change together. From 12 up all
        // share the last emblem.
        switch ((int)profession / 3)
        {
            case 0: c.Stroke("M0 -11 V12 M-6 4 H6", 4.5f); break;
            case 1: c.Stroke("M-4 -11 C10 -6 10 8 -4 13 M-4 -11 V13 M-10 1 H9", 3); break;
            case 2: c.Oval(0, 1, 8, 8, steel, 3.5f); break;
            case 3: c.Path("M0 -12 L3.4 -3 L12 -2 L5 4 L7.6 13 L0 8 L-7.6 13 L-5 4 L-12 -2 L-3.4 -3 Z", Brush.Plain(SKColor.Parse("#a35cf0"))); break;
            default: c.Stroke("M-7 11 C-12 -14 12 -14 7 11", 5); break;
        }
        c.Restore();
    }

    /// <param name="tuft">Of what grows on the field.</param>
    sealed record Look(string name, string sky, string horizon, string hill, string light, string dark, string tuft, string yard, string deepYard);

    /// <summary>
    /// The cast gives the list a type, without which neither new(...) nor Select would compile.
    /// Colours go into Look by position. Names end in the number of the map, as DefenceBoard.Map
    /// asks for them.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => ((Look[])
    [
        new("land1", "#6ccdf5", "#e6f8ff", "#8fd08a", "#a4dc72", "#93cf63", "#6fb34c", "#ecd09a", "#c79e62"),
        new("land2", "#ffb46b", "#fff0c9", "#dd9a63", "#f0c77c", "#e6b96c", "#c9934c", "#e0a878", "#b0774e"),
        new("land3", "#7f9ff0", "#eaf2ff", "#b4c8ec", "#e3f1fa", "#d2e5f3", "#a9c6de", "#b9c3dd", "#8a95b8"),
    ]).Select(look => new Drawn(look.name, 1080, 1920, c => Land(c, look)));

    /// <summary>Hills in the distance, rows for the battle on the right, the yard of the barracks on the left, and the ground below.</summary>
    static void Land(SKCanvas c, Look look)
    {
        // In metres from here on, as the world measures it, but y runs down: 8.44 wide and 15 high.
        c.Scale(100 / 8.4375f, 100 / 15f);
        SKPaint Paint(string color) => Brush.Plain(SKColor.Parse(color));
        // These follow DefenceBoard.rows, which also lie 1.55 apart. The first has its middle at
        // 2.32 + 0.775, about 3.1 from the top, which is 4.4 above the middle of a picture 15
        // high. Move one and squads leave their stripes.
        const float top = 2.32f, row = 1.55f, rows = 5 * row, bottom = top + rows, gate = 4.25f;
        // Sky and hills both reach below top; the rows painted next cut them off, so no gap can
        // show.
        c.DrawRect(0, 0, 9, top + 1, Brush.Filled(SKColor.Parse(look.sky), SKColor.Parse(look.horizon), 0, top));
        foreach ((float x, float y, float size) in new[] { (1.6f, 1.5f, 0.5f), (4.4f, 1.25f, 0.42f), (7.2f, 1.6f, 0.5f) })
        {
            c.DrawOval(x, y, size * 1.5f, size * 0.36f, Brush.Plain(SKColors.White.WithAlpha(210)));
            c.DrawCircle(x - size * 0.4f, y - size * 0.24f, size * 0.42f, Brush.Plain(SKColors.White.WithAlpha(210)));
            c.DrawCircle(x + size * 0.35f, y - size * 0.2f, size * 0.34f, Brush.Plain(SKColors.White.WithAlpha(210)));
        }
        c.Path("M0 2.05 C1 1.6 2 1.75 2.8 2 C4 1.5 5 1.7 5.8 1.95 C6.8 1.55 7.8 1.7 8.5 1.95 V3 H0 Z", Paint(look.hill));

        // Each stripe is 0.02 too high, so that no seam shows before the next one covers it.
        for (int i = 0; i < 5; i++) c.DrawRect(0, top + i * row, 9, row + 0.02f, Paint(i % 2 == 0 ? look.light : look.dark));
        // A fixed seed gives all three lands the same scatter, run after run.
        var random = new Random(7);
        for (int i = 0; i < 46; i++)
        {
            // Stays within the field: x from 4.75 to 8.35, y from 2.52 to 9.97, with the ground
            // beginning at 10.07.
            float x = gate + 0.5f + random.NextSingle() * 3.6f, y = top + 0.2f + random.NextSingle() * (rows - 0.3f);
            c.Save();
            c.Translate(x, y);
            if (i % 5 == 0) c.DrawOval(0, 0, 0.11f, 0.07f, Paint(look.tuft));
            else c.Path("M-0.1 0.03 L-0.12 -0.08 L-0.04 0 L0 -0.13 L0.04 0 L0.12 -0.08 L0.1 0.03 Z", Paint(look.tuft));
            c.Restore();
        }

        // The stripes ran over the full width; the yard now covers their left part up to the wall.
        c.DrawRect(0, top, gate, rows, Paint(look.yard));
        for (int i = 1; i < 5; i++) c.DrawRect(0, top + i * row - 0.02f, gate, 0.04f, Paint(look.deepYard));
        // The ground before the wall, where cards and buttons lie.
        c.DrawRect(0, bottom, 9, 6, Brush.Filled(SKColor.Parse(look.yard), SKColor.Parse(look.deepYard), bottom, 15));
        c.DrawRect(0, bottom, 9, 0.1f, Paint(look.deepYard));
        // Goes on with the same random numbers, so another count of tufts above would move these
        // spots too.
        for (int i = 0; i < 22; i++) c.DrawOval(random.NextSingle() * 8.4f, bottom + 0.5f + random.NextSingle() * 4.4f, 0.16f, 0.07f, Brush.Plain(SKColor.Parse(look.deepYard).WithAlpha(140)));
    }
}
