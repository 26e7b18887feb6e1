/*
 * Draws the shop's pictures and writes a prefab for each gun. The table guns drives both: the
 * place of a row is the gun's rank, so a row added at the end gives one more picture and prefab,
 * with a longer barrel. Make yields what the base class makes and then the prefabs. Drawings use a
 * grid from 0 to 100 in both directions, whatever their size in pixels.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>The guns of the shop: each one longer and finer than the last, as a picture and to be held.</summary>
sealed class RunGuns : GameSprites
{
    static readonly (string hue, string second)[] guns =
        [("blue", "grey"), ("green", "grey"), ("orange", "cream"), ("pink", "cream"), ("violet", "yellow"), ("teal", "yellow"), ("red", "yellow"), ("purple", "sky")];

    protected override string Game => "runandshoot/shops";

    protected override IEnumerable<Drawn> Sprites =>
    [
        .. guns.Select((gun, i) => new Drawn("gun" + (i + 1), 256, 192, c => Gun(c, gun.hue, gun.second, i))),
        .. new[] { "grey", "sky", "violet", "orange" }.Select((hue, i) => Tile("grade" + (i + 1), 192, hue)),
        Tile("look1", 192, "grey"), Tile("look2", 192, "sky"), Tile("look3", 192, "lime"), Tile("day", 192, "cream"), Tile("bigday", 192, "yellow"),
        new("line", 128, 128, c => c.DrawRoundRect(0, 0, 100, 100, 22, 22, Plain(new SKColor(0xf1, 0xdf, 0xbe))), 40),
        new("lineready", 128, 128, c => c.DrawRoundRect(0, 0, 100, 100, 22, 22, Plain(Hue("yellow-light"))), 40),
        new("frame", 192, 192, c => c.DrawRoundRect(5, 5, 90, 90, 18, 18, Plain(Hue("orange")).Pen(7))),
        Button("go", "green"), Button("wait", "grey"),
        new("chest", 256, 256, Chest),
        new("spark", 192, 192, Thing("yellow", "M50 8 L58 40 L92 50 L58 60 L50 92 L42 60 L8 50 L42 40 Z", "M46 30 L43 42")),
    ];

    static Drawn Tile(string name, int size, string hue) => new(name, size, size, c =>
    {
        // The dark shape is 96 high and the light face over it 91, so an edge of 5 shows below.
        c.DrawRoundRect(2, 2, 96, 96, 16, 16, Plain(Mix(hue, "ink", 0.25f)));
        c.DrawRoundRect(2, 2, 96, 91, 16, 16, Filled(Mix(hue, "white", 0.75f), Mix(hue, "white", 0.35f)));
    });

    static Drawn Button(string name, string hue) => new(name, 416, 160, c =>
    {
        // On 416 by 160 pixels the radii 9 and 24 come to about 37 and 38, so the corners look
        // round although the grid is stretched.
        c.DrawRoundRect(1, 2, 98, 96, 9, 24, Plain(Mix(hue, "ink", 0.3f)));
        c.DrawRoundRect(1, 2, 98, 86, 9, 24, Filled(Mix(hue, "white", 0.15f), Hue(hue)));
    });

    static void Chest(SKCanvas canvas)
    {
        // The ink strokes come first and the fills go over them, which leaves the outer half of
        // the line as an outline.
        canvas.DrawRoundRect(10, 44, 80, 44, 7, 7, Plain(Hue("ink")).Pen(9));
        canvas.Path("M10 48 C10 14 90 14 90 48 Z", Plain(Hue("ink")).Pen(9));
        canvas.DrawRoundRect(10, 44, 80, 44, 7, 7, Filled(Hue("orange"), Hue("brown"), 44, 90));
        canvas.Path("M10 48 C10 14 90 14 90 48 Z", Filled(Mix("orange", "yellow", 0.5f), Hue("orange"), 18, 50));
        canvas.DrawRect(8, 45, 84, 8, Plain(Hue("yellow-dark")));
        foreach (int x in new[] { 20, 72 }) canvas.DrawRect(x, 26, 8, 62, Plain(Hue("yellow")));
        canvas.DrawRoundRect(40, 40, 20, 24, 5, 5, Plain(Hue("yellow-dark")).Pen(4));
        canvas.DrawRoundRect(40, 40, 20, 24, 5, 5, Plain(Hue("yellow")));
        canvas.DrawCircle(50, 50, 4, Plain(Hue("ink")));
    }

    /// <param name="rank">From 0.</param>
    static void Gun(SKCanvas canvas, string hue, string second, int rank)
    {
        // Runs from 62 for gun1 to 90 for gun8. The barrel's bar starts at 40 and ends 4 further
        // on, at 66 to 94; the body is drawn over it up to 62, so 4 to 32 of it can be seen.
        float barrel = 62 + rank * 4;
        canvas.Path("M24 50 L44 50 L36 92 L14 92 Z", Plain(Hue("ink")).Pen(9));
        canvas.Path("M24 50 L44 50 L36 92 L14 92 Z", Plain(Hue(hue + "-dark")));
        // Higher ranks gain parts: a bar on top from gun3, one below from gun5, a light spot from
        // gun7.
        if (rank > 1) Bar(canvas, 30, 10, 34, 14, "slate");
        if (rank > 3) Bar(canvas, 52, 56, 14, 30, "slate");
        Bar(canvas, 40, 30, barrel - 40 + 4, 17, second);
        Bar(canvas, 12, 24, 50, 32, hue);
        if (rank > 5) canvas.DrawCircle(38, 40, 8, Plain(Hue("yellow-light")));
        canvas.DrawRoundRect(17, 28, 34, 5, 2.5f, 2.5f, Plain(SKColors.White.WithAlpha(150)));
    }

    static void Bar(SKCanvas canvas, float x, float y, float width, float height, string hue)
    {
        canvas.DrawRoundRect(x, y, width, height, 5, 6, Plain(Hue("ink")).Pen(8));
        canvas.DrawRoundRect(x, y, width, height, 5, 6, Plain(Hue(hue)));
    }

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (GeneratedFile file in base.Make()) yield return file;
        // Counting from 1 gives the prefabs the same names as the pictures. The main hue has to
        // come first in the materials, the second colour after it.
        foreach ((int i, (string hue, string second)) in guns.Index())
            yield return new($"riveradazo/runandshoot/shops/guns/gun{i + 1}.prefab", $"from: art/gun.prefab\nname: gun{i + 1}\nset: {{$root.MeshRenderer: {{materials: [art/{hue}.mat, art/{second}.mat]}}}}\n");
    }
}
