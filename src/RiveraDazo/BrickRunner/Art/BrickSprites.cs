using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What the screens show: bricks, faces, and frames around what is sold.</summary>
sealed class BrickSprites : GameSprites
{
    const int Tile = 260, Place = 280;

    /// <summary>Of boards, in the order in which they are sold.</summary>
    static readonly string[] floors = ["#ffb62e", "#45cf98", "#ff86b4", "#9d80f2"];

    static readonly SKColor ink = SKColor.Parse("#293042"), skin = SKColor.Parse("#ffd3ad");

    protected override string Game => "brickrunner";

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. floors.Select((hue, i) => new Drawn("floor" + i, Tile, Tile, c => Brick(c, hue))),
        .. new Action<SKCanvas>[] { Hair, Helmet, Kerchief, Crown }.Select((hat, i) => new Drawn("skin" + i, Tile, Tile, c => Face(c, hat))),
        Frame(0, "#e9d9bb", 3), Frame(1, "#44c166", 7), Frame(2, "#eb6a5b", 7),
        .. new[] { 1, 3, 6 }.Select((count, i) => new Drawn("coins" + i, Tile, Tile, c => Coins(c, count))),
        new("off", 340, 140, c => Switch(c, "#c9cdd6")), new("on", 340, 140, c => Switch(c, "#44c166")),
        new("bin", 200, 200, c =>
        {
            c.Path("M24 34 H76 L70 90 H30 Z", Filled(SKColor.Parse("#7fa6bd"), SKColor.Parse("#5d8199")));
            c.Path("M18 26 H82 M40 16 H60", Plain(SKColor.Parse("#5d8199")).Pen(10));
            c.Path("M41 46 L43 78 M59 46 L57 78", Plain(SKColors.White.WithAlpha(190)).Pen(5));
        }),
        new("calendar", 200, 200, c =>
        {
            c.DrawRoundRect(14, 20, 72, 68, 12, 12, Plain(SKColors.White));
            c.DrawRoundRect(14, 20, 72, 24, 12, 12, Plain(SKColor.Parse("#eb6a5b")));
            c.DrawRect(14, 34, 72, 10, Plain(SKColor.Parse("#eb6a5b")));
            c.Path("M34 12 V28 M66 12 V28", Plain(ink).Pen(7));
            c.Path("M35 66 L46 77 L67 55", Plain(SKColor.Parse("#44c166")).Pen(9));
        }),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (GeneratedFile file in base.Make()) yield return file;
        // All tiles of the tray look like this; their number tells them apart.
        using var surface = SKSurface.Create(new SKImageInfo(Tile, Tile, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Scale(Tile / 100f);
        Brick(surface.Canvas, floors[0]);
        yield return new("resources/HechengSprites/1.png", Atlas.Png(surface, Tile, Tile), $"pixelsPerUnit: {Drawn.PixelsPerUnit}\nsprites:\n  - {{name: \"1\", rect: [0, 0, {Tile}, {Tile}]}}\n");
    }

    static void Brick(SKCanvas c, string hue)
    {
        SKColor body = SKColor.Parse(hue);
        c.DrawRoundRect(4, 14, 92, 82, 15, 15, Plain(Shaded(body, 0.72f)));
        c.DrawRoundRect(4, 5, 92, 80, 15, 15, Plain(Shaded(body, 0.93f)));
        c.DrawRoundRect(12, 12, 76, 64, 10, 10, Filled(Lit(body, 0.35f), body, 12, 76));
    }

    static void Coins(SKCanvas c, int count)
    {
        (float x, float y)[] places = count == 1 ? [(50, 50)] : count == 3 ? [(34, 64), (66, 64), (50, 36)] : [(24, 72), (76, 72), (50, 74), (36, 50), (64, 50), (50, 26)];
        float radius = count == 1 ? 34 : count == 3 ? 24 : 20;
        foreach ((float x, float y) in places)
        {
            c.DrawCircle(x, y + radius * 0.14f, radius, Plain(SKColor.Parse("#c97f10")));
            c.DrawCircle(x, y, radius, Plain(SKColor.Parse("#f7b928")));
            c.DrawCircle(x, y, radius * 0.74f, Filled(SKColor.Parse("#ffe27a"), SKColor.Parse("#ffc93f"), y - radius, y + radius));
        }
    }

    static void Switch(SKCanvas c, string hue) => c.DrawRoundRect(0, 0, 100, 100, 20.6f, 50, Plain(SKColor.Parse(hue)));

    static SKColor Shaded(SKColor c, float share) => new((byte)(c.Red * share), (byte)(c.Green * share), (byte)(c.Blue * share));
    static SKColor Lit(SKColor c, float share) => new((byte)(c.Red + (255 - c.Red) * share), (byte)(c.Green + (255 - c.Green) * share), (byte)(c.Blue + (255 - c.Blue) * share));

    static Drawn Frame(int number, string hue, float width) => new("frame" + number, Place, Place, c =>
    {
        c.DrawRoundRect(5, 5, 90, 90, 14, 14, Plain(SKColors.White));
        c.DrawRoundRect(5, 5, 90, 90, 14, 14, Plain(SKColor.Parse(hue)).Pen(width));
    });

    static void Face(SKCanvas c, Action<SKCanvas> hat)
    {
        c.DrawCircle(17, 60, 7, Plain(Shaded(skin, 0.93f)));
        c.DrawCircle(83, 60, 7, Plain(Shaded(skin, 0.93f)));
        c.DrawRoundRect(18, 26, 64, 64, 29, 29, Filled(skin, Shaded(skin, 0.95f), 30, 90));
        c.DrawOval(38, 62, 4.5f, 6.5f, Plain(ink));
        c.DrawOval(62, 62, 4.5f, 6.5f, Plain(ink));
        c.DrawCircle(39.5f, 59.5f, 1.6f, Plain(SKColors.White));
        c.DrawCircle(63.5f, 59.5f, 1.6f, Plain(SKColors.White));
        c.DrawOval(28, 72, 5, 3, Plain(SKColor.Parse("#ff9d9d").WithAlpha(170)));
        c.DrawOval(72, 72, 5, 3, Plain(SKColor.Parse("#ff9d9d").WithAlpha(170)));
        c.Path("M43 76 Q50 82 57 76", Plain(ink).Pen(3));
        hat(c);
    }

    static void Hair(SKCanvas c) => c.Path("M14 54 Q12 10 50 10 Q88 10 86 54 Q82 42 70 38 Q52 44 30 36 Q18 42 14 54 Z", Plain(SKColor.Parse("#8b5a35")));

    static void Helmet(SKCanvas c)
    {
        c.Path("M16 42 Q16 8 50 8 Q84 8 84 42 Z", Filled(SKColor.Parse("#ffe066"), SKColor.Parse("#f7b928"), 8, 42));
        c.Path("M42 10 H58 V38 H42 Z", Plain(SKColor.Parse("#fff0a8")));
        c.Path("M12 43 H88", Plain(SKColor.Parse("#e29a13")).Pen(8));
    }

    static void Kerchief(SKCanvas c)
    {
        c.Path("M86 40 L99 34 L95 50 Z", Plain(SKColor.Parse("#b93a44")));
        c.Path("M14 46 Q14 8 50 8 Q86 8 86 46 Q50 32 14 46 Z", Plain(SKColor.Parse("#e2505c")));
        foreach ((float x, float y) in new[] { (32f, 24f), (50f, 18f), (68f, 24f), (41f, 33f), (60f, 33f) }) c.DrawCircle(x, y, 3, Plain(SKColors.White));
        c.Path("M28 60 Q38 52 48 60 Q46 72 38 72 Q29 71 28 60 Z", Plain(ink));
        c.Path("M20 48 L32 58 M46 58 L82 46", Plain(ink).Pen(3));
    }

    static void Crown(SKCanvas c)
    {
        c.Path("M14 52 Q14 30 50 30 Q86 30 86 52 Q70 40 50 42 Q30 40 14 52 Z", Plain(SKColor.Parse("#f0b64a")));
        c.Path("M20 36 L14 6 L33 20 L50 2 L67 20 L86 6 L80 36 Z", Filled(SKColor.Parse("#ffe066"), SKColor.Parse("#f5a623"), 4, 36));
        foreach (float x in new[] { 32f, 50f, 68f }) c.DrawCircle(x, 29, 3.6f, Plain(SKColor.Parse(x == 50 ? "#47c0ef" : "#eb4860")));
    }
}
