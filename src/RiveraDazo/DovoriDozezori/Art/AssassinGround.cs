/*
 * Writes one mesh description per season: the same shapes in the same places, in other colours.
 * Make lays tiles, the slab beneath them and the walls, then Garden adds grass, path and bushes;
 * all append lines to one StringBuilder through Box and Ball. AssassinBoards checks and places its
 * cells by Wide, High and Near, so changing these moves the tiles and what stands on them
 * together.
 */
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>The courtyard in which all boards lie, in four seasons: pale tiles, walls with a roof, a garden around it.</summary>
sealed class AssassinGround : Generator
{
    /// <summary>Cells, and where the nearest row lies.</summary>
    public const int Wide = 7, High = 11, Near = -4;
    const string Folder = "riveradazo/dovoridozezori/level/";

    /// <summary>Colours. Tiles are pale, but not white: a streak shows on them. Nothing is red, which is for danger.</summary>
    sealed record Season(string Name, string Light, string Dark, string Joint, string Roof, string Ridge, string Grass, string Path, string[] Bushes);

    /// <summary>
    /// Each needs at least four Bushes, since Garden takes places 0 to 3.
    /// </summary>
    static readonly Season[] seasons =
    [
        new("spring", "#f0e7d4", "#e3d6bd", "#c9b99b", "#46557f", "#6a7cae", "#b9d58c", "#e9dcc0", ["green", "pink-light", "green-light", "pink"]),
        new("autumn", "#f5e6cb", "#ead3ab", "#cdb083", "#2f5f63", "#4f8d8f", "#dcc27c", "#f0dfba", ["orange", "yellow", "orange-light", "yellow-dark"]),
        new("winter", "#eaf0f6", "#d6e0eb", "#b4c3d4", "#4b5a86", "#7f93c0", "#f1f6fa", "#d3dde8", ["white", "sky-light", "white", "blue-light"]),
        new("evening", "#e6dcf0", "#d3c6e4", "#b3a3cb", "#4f3b74", "#7a62a6", "#a79ccd", "#d9cdea", ["violet", "purple-light", "violet-light", "pink-light"]),
    ];

    const string Plaster = "#fbf6ea";

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (Season season in seasons)
        {
            var text = new StringBuilder();
            // Columns lie at x -3 to 3 and rows at z -4 to 6, with the tops at height 0. A tile of
            // 0.985 on a grid of 1 leaves a gap of 0.015, where the slab below shows as a joint.
            for (int row = 0; row < High; row++)
                for (int column = 0; column < Wide; column++)
                    Box(text, column - 3, -0.1f, row + Near, 0.985f, 0.2f, 0.985f, (row + column) % 2 == 0 ? season.Light : season.Dark);
            // Centred on the middle row, with its top at -0.06, below that of the tiles, so the
            // two faces do not flicker.
            Box(text, 0, -0.16f, Near + 5, 8, 0.2f, 12, season.Joint);
            // Two sides and two ends; the far one has a gap for the door.
            foreach (int side in new[] { -1, 1 })
            {
                Wall(text, season, side * 3.75f, 1, 0.5f, 12);
                // From 0.5 to 4 on either side, which leaves a gap one cell wide in the middle.
                Wall(text, season, side * 2.25f, 6.75f, 3.5f, 0.5f);
            }
            Wall(text, season, 0, -4.75f, 8, 0.5f);
            Garden(text, season);
            yield return new(Folder + season.Name + ".mesh", text.ToString());
        }
    }

    static void Garden(StringBuilder into, Season season)
    {
        Box(into, 0, -0.5f, 2, 40, 0.2f, 50, season.Grass);
        Box(into, 0, -0.38f, 2, 2.2f, 0.1f, 44, season.Path);
        for (int i = 0; i < 40; i++)
        {
            // Both sides, and rows before and behind the walls.
            float side = i % 2 == 0 ? -1 : 1, x, z;
            // Remainders scatter the bushes without chance, so each run gives the same garden.
            // Whole division puts two in a row: i = 3 gives x = 4.75 + 1 * 0.25 = 5 and z = -8 + 1
            // * 1.7 = -6.3.
            if (i < 24) (x, z) = (side * (4.75f + i * 7 % 5 * 0.25f), -8 + i / 2 * 1.7f);
            else (x, z) = (side * (1.9f + (i - 24) / 4 * 0.95f), i % 4 < 2 ? 8.3f + i * 5 % 3 * 0.5f : -6.4f - i * 5 % 3 * 0.5f);
            float size = 0.6f + i * 5 % 4 * 0.15f;
            Ball(into, x, -0.4f + size / 3, z, size * 1.4f, size, season.Bushes[i % 3 == 0 ? 1 : 0]);
            Ball(into, x + side * size * 0.7f, -0.4f + size / 4, z + 0.55f, size, size * 0.7f, season.Bushes[i % 3 == 1 ? 3 : 2]);
        }
    }

    static void Ball(StringBuilder into, float x, float y, float z, float width, float height, string hue) =>
        into.Append(Invariant($"- {{shape: Sphere, size: [{width}, {height}, {width}], at: [{x}, {y}, {z}], color: {hue}}}\n"));

    static void Wall(StringBuilder into, Season season, float x, float z, float width, float depth)
    {
        Box(into, x, 0.2f, z, width, 0.5f, depth, Plaster);
        Box(into, x, 0.5f, z, width + 0.16f, 0.14f, depth + 0.16f, season.Roof);
        Box(into, x, 0.6f, z, width - 0.1f, 0.1f, depth - 0.1f, season.Ridge);
    }

    /// <summary>
    /// The hue is quoted because a bare # would begin a comment in YAML; Ball gets plain colour
    /// names and needs no quotes.
    /// </summary>
    static void Box(StringBuilder into, float x, float y, float z, float width, float height, float depth, string hue) =>
        into.Append(Invariant($"- {{shape: RoundedBox, round: 0.02, size: [{width}, {height}, {depth}], at: [{x}, {y}, {z}], color: \"{hue}\"}}\n"));
}
