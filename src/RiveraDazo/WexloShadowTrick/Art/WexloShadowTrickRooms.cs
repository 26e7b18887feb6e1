using System.Text;
using SkiaSharp;

namespace Art;

/// <summary>Six rooms: wallpaper, panels and table in one colour world, and the paper that shows in the shadow.</summary>
sealed class WexloShadowTrickRooms : Generator
{
    const int Pixels = 256;

    /// <param name="wall">Its paper, and what is printed on it.</param>
    /// <param name="shade">The same for the shadow.</param>
    /// <param name="motif">Of 100 units, around 0.</param>
    sealed record Room(string wall, string print, string panel, string rail, string table, string shade, string glimmer, string motif);

    const string Star = "M0 -13 L4 -4 L13 -3 L6 3 L8 13 L0 8 L-8 13 L-6 3 L-13 -3 L-4 -4 Z", Heart = "M0 12 C-20 -2 -12 -16 0 -6 C12 -16 20 -2 0 12 Z";

    static readonly Room[] rooms =
    [
        new("#ffc94f", "#ffd97c", "#f0764c", "#ffe9b8", "#c9763a", "#3a2668", "#553c94", Star),
        new("#63d2bb", "#84dfcd", "#2f93a6", "#e2fff6", "#e0a052", "#123a5e", "#23598a", "M0 -11 A11 11 0 1 0 0 11 A11 11 0 1 0 0 -11 Z"),
        new("#ff94b0", "#ffaec4", "#c2508c", "#ffe6ee", "#8f5ac8", "#561a52", "#7c3278", Heart),
        new("#9ad85c", "#b3e47c", "#3d9a54", "#f2ffd6", "#d28a3c", "#12443c", "#236455", "M0 -15 C13 -6 11 8 0 15 C-11 8 -13 -6 0 -15 Z"),
        new("#7cbcff", "#9bccff", "#4470d8", "#e8f4ff", "#f0a04c", "#1b2766", "#324294", "M4 -14 A14 14 0 1 0 14 6 A12 12 0 0 1 4 -14 Z"),
        new("#ffa05c", "#ffb67e", "#b8483c", "#ffeed8", "#6a8f3c", "#521a30", "#7a3048", "M0 -14 L14 0 L0 14 L-14 0 Z"),
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        const string folder = WexloShadowTrickLevels.Folder + "room/";
        static GeneratedFile Text(string name, string text) => new(folder + name, text);
        yield return Text("panel.mat", $"shader: {WexloShadowTrickLevels.Folder}wall.shader\n");
        foreach ((int i, Room room) in rooms.Index())
        {
            int n = i + 1;
            yield return Paper(folder + "paper" + n, room.wall, room.print, room.motif);
            yield return Paper(folder + "shade" + n, room.shade, room.glimmer, room.motif);
            yield return Text($"wall{n}.mat", $"shader: {WexloShadowTrickLevels.Folder}wall.shader\nvalues: {{_MainTex: {folder}paper{n}.png}}\n");
            yield return Text($"panel{n}.mesh", Furniture(room));
            yield return Text($"wall{n}.prefab", $$"""
                name: Wall
                children:
                  - {name: paper, components: [{type: MeshRenderer, mesh: {{WexloShadowTrickLevels.Folder}}wall.mesh, materials: [{{folder}}wall{{n}}.mat], shadowCasting: Off}]}
                  - {name: furniture, components: [{type: MeshRenderer, mesh: {{folder}}panel{{n}}.mesh, materials: [{{folder}}panel.mat], shadowCasting: Off}]}

                """);
        }
    }

    static GeneratedFile Paper(string name, string ground, string print, string motif)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Pixels, Pixels, SKColorType.Rgba8888, SKAlphaType.Premul));
        SKCanvas c = surface.Canvas;
        c.Clear(SKColor.Parse(ground));
        c.Scale(Pixels / 100f);
        foreach ((int x, int y) in new[] { (25, 25), (75, 75) })
        {
            c.Save();
            c.Translate(x, y);
            c.Path(motif, Brush.Plain(SKColor.Parse(print)));
            c.Restore();
        }
        return new GeneratedFile(name + ".png", Atlas.Png(surface, Pixels, Pixels), "repeated: true\n");
    }

    /// <summary>Panels along the wall's foot, and the table below the thing.</summary>
    static string Furniture(Room room)
    {
        var text = new StringBuilder();
        void Box(FormattableString size, FormattableString at, string color, float round = 0.05f) =>
            text.Append(FormattableString.Invariant($"- {{shape: RoundedBox, size: [{FormattableString.Invariant(size)}], round: {round}, at: [{FormattableString.Invariant(at)}], color: \"{color}\"}}\n"));
        Box($"9, 4, 0.3", $"0, -4.1, -0.15", room.panel);
        Box($"9, 0.22, 0.5", $"0, -2.05, -0.25", room.rail);
        for (int i = -2; i <= 2; i++) Box($"1.3, 1.5, 0.1", $"{i * 1.6f}, -3.1, -0.32", Lighter(room.panel));
        text.Append($"- {{shape: RoundedCylinder, size: [5.2, 0.25, 5], round: 0.1, at: [0, -2.95, -4.2], color: \"{room.table}\", count: 40}}\n");
        text.Append($"- {{shape: RoundedCylinder, size: [2.5, 0.12, 2.5], round: 0.05, at: [0, -2.8, -4.5], color: \"{Lighter(room.table)}\", count: 40}}\n");

        // On the rail a cactus and two books.
        text.Append($"- {{shape: Cone, size: [0.62, 1, 0.5], round: 0.05, at: [-2.35, -1.68, -0.3], turn: [180, 0, 0], color: \"{room.rail}\"}}\n");
        text.Append($"- {{shape: RoundedCylinder, size: [0.6, 0.14, 0.5], round: 0.05, at: [-2.35, -1.34, -0.3], color: \"{Lighter(room.panel)}\"}}\n");
        text.Append("- {path: [[-2.35, -1.4, -0.3, 0.17], [-2.35, -0.72, -0.3, 0.15]], color: [green-dark, green]}\n");
        text.Append("- {path: [[-2.35, -1.1, -0.3, 0.08], [-2.06, -1.05, -0.3, 0.08], [-2.04, -0.82, -0.3, 0.08]], color: green}\n");
        text.Append("- {path: [[-2.35, -1.0, -0.3, 0.07], [-2.6, -0.96, -0.3, 0.07], [-2.62, -0.78, -0.3, 0.07]], color: green}\n");
        text.Append("- {shape: Sphere, size: [0.16, 0.14, 0.16], at: [-2.35, -0.56, -0.32], color: pink}\n");
        Box($"1, 0.2, 0.4", $"2.3, -1.84, -0.3", room.panel, 0.04f);
        Box($"0.84, 0.18, 0.4", $"2.24, -1.65, -0.3", room.table, 0.04f);
        return text.ToString();
    }

    static string Lighter(string color)
    {
        SKColor c = SKColor.Parse(color);
        static int Up(byte part) => part + (255 - part) / 4;
        return $"#{Up(c.Red):x2}{Up(c.Green):x2}{Up(c.Blue):x2}";
    }
}
