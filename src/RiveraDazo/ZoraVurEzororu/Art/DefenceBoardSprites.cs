using SkiaSharp;
using ZoraVurEzororu;

namespace Art;

/// <summary>The board: ground, wall, locks, and a building for each profession that grows with its level.</summary>
sealed class DefenceBoardSprites : GameSprites
{
    static readonly SKColor stone = SKColor.Parse("#b9b4c9"), wood = SKColor.Parse("#b57b4a"), gold = SKColor.Parse("#ffc93c"), steel = SKColor.Parse("#c9d3e6"), roofBlue = SKColor.Parse("#3d8bff");

    protected override string Game => "zoravurezororu/board";
    protected override int AtlasWidth => 2048;

    /// <summary>The name of the pictures of its barracks, before the level.</summary>
    internal static string Picture(Profession profession) => "house" + Family(profession);

    static Profession Family(Profession profession) => profession >= Profession.Boss1 ? Profession.Infantry : (Profession)((int)profession / 3 * 3);

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. Enum.GetValues<Profession>().Select(Family).Distinct().SelectMany(family => Enumerable.Range(1, DefenceBoard.Levels).Select(level => new Drawn(Picture(family) + level, 150, 200, c => House(c, family, level)))),
        new("slab", 130, 90, c => { c.Box(4, 12, 92, 84, 26, SKColor.Parse("#a8925f"), 4); c.Box(4, 4, 92, 80, 26, SKColor.Parse("#e8d6a0"), 4); }),
        new("table", 180, 156, c => { c.Box(4, 10, 92, 86, 14, SKColor.Parse("#7d5534"), 4); c.Box(4, 4, 92, 82, 14, SKColor.Parse("#b57b4a"), 4); }),
        new("shut", 500, 190, c => c.Box(1, 3, 98, 94, 9, SKColor.Parse("#5b5470").WithAlpha(225), 2)),
        new("lock", 120, 120, c => { c.Stroke("M32 46 V30 C32 8 68 8 68 30 V46", 16); c.Stroke("M32 46 V30 C32 8 68 8 68 30 V46", 8, steel); c.Box(18, 44, 64, 48, 12, gold); c.Oval(50, 64, 8, 8, Toon.Ink, 0); c.Box(47, 64, 6, 16, 3, Toon.Ink, 0); }),
        new("trash", 390, 170, c => { c.Box(1, 4, 98, 92, 12, SKColor.Parse("#ef4f6b"), 2); c.Save(); c.Scale(170 / 390f, 1); c.Shape("M34 34 H82 L76 84 H40 Z", steel, 5); c.Box(28, 24, 60, 10, 4, steel, 5); c.Restore(); }),
        new("wall", 64, 128, Wall),
        new("arrow", 300, 90, c => c.Shape("M3 34 H70 V8 L97 50 L70 92 V66 H3 Z", gold, 3)),
    ];

    static void Wall(SKCanvas c)
    {
        c.DrawRect(0, 0, 100, 100, Brush.Plain(Toon.Ink));
        c.DrawRect(8, 0, 84, 100, Brush.Plain(stone));
        foreach ((float x, float y, float wide) in new[] { (12f, 3f, 34f), (54, 3, 34), (12, 28, 20), (38, 28, 50), (12, 53, 40), (58, 53, 30), (12, 78, 26), (44, 78, 44) }) c.DrawRoundRect(x, y, wide, 19, 5, 5, Brush.Plain(SKColor.Parse("#d8d4e4")));
    }

    /// <summary>A tent, a hut, a house, a tower, a castle.</summary>
    static void House(SKCanvas c, Profession family, int level)
    {
        SKColor roof = family switch
        {
            Profession.Infantry => roofBlue, Profession.Archer => SKColor.Parse("#3fae62"), Profession.ShieldSoldier => SKColor.Parse("#ff8a3c"), Profession.Mage => SKColor.Parse("#a35cf0"), _ => SKColor.Parse("#ef4f6b"),
        };
        SKColor wall = level < 3 ? SKColor.Parse("#f0d7a8") : SKColor.Parse("#e4e0ee");
        if (level == 1) c.Shape("M50 40 L92 92 H8 Z", roof, 4);
        else
        {
            float top = 58 - level * 6;
            if (level >= 4)
            {
                c.Box(6, top + 14, 22, 78 - top, 4, wall, 4);
                c.Box(72, top + 14, 22, 78 - top, 4, wall, 4);
                c.Shape(FormattableString.Invariant($"M17 {top - 6} L32 {top + 16} H2 Z"), roof, 4);
                c.Shape(FormattableString.Invariant($"M83 {top - 6} L98 {top + 16} H68 Z"), roof, 4);
            }
            c.Box(18, top + 18, 64, 74 - top, 4, wall, 4);
            c.Shape(FormattableString.Invariant($"M50 {top - 14} L90 {top + 22} H10 Z"), roof, 4);
            if (level == 5) { c.Stroke(FormattableString.Invariant($"M50 {top - 14} V{top - 26}"), 4); c.Path(FormattableString.Invariant($"M51 {top - 26} L72 {top - 21} L51 {top - 16} Z"), Brush.Plain(gold)); }
        }
        c.Shape("M38 92 V78 C38 68 62 68 62 78 V92 Z", SKColor.Parse("#6b4a3a"), 4);
    }

    protected override IEnumerable<Drawn> Pictures => [Land("land1", "#7fd4f7", "#9bd66b", "#86c657", "#e9c987"), Land("land2", "#ffcf8a", "#e9b96a", "#dca955", "#d89a6a"), Land("land3", "#9fb4ff", "#d9ecf5", "#c3deee", "#a9b9d6")];

    /// <summary>Rows of the battle in two shades, with the yard of the barracks on the left.</summary>
    static Drawn Land(string name, string sky, string light, string dark, string yard) => new(name, 1080, 1920, c =>
    {
        // 15 metres are 100 units high, and 8.44 wide.
        float Y(double metres) => (float)((7.5 - metres) / 15 * 100);
        c.DrawRect(0, 0, 100, 100, Brush.Plain(SKColor.Parse(dark)));
        c.DrawRect(0, 0, 100, Y(5.2), Brush.Filled(SKColor.Parse(sky), SKColors.White, 0, Y(5)));
        for (int row = 0; row < 5; row++) c.DrawRect(0, Y(5.175 - row * 1.55), 100, 1.55f / 15 * 100, Brush.Plain(SKColor.Parse(row % 2 == 0 ? light : dark)));
        c.DrawRect(0, Y(5.2), 48, 7.8f / 15 * 100, Brush.Plain(SKColor.Parse(yard)));
        c.DrawRect(0, Y(-2.6), 100, 50, Brush.Plain(SKColor.Parse(yard)));
    });
}
