using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>The courtyard in which all boards lie: pale tiles, walls with a roof, a garden around it.</summary>
sealed class AssassinGround : Generator
{
    /// <summary>Cells, and where the nearest row lies.</summary>
    public const int Wide = 7, High = 11, Near = -4;
    const string Folder = "riveradazo/dovoridozezori/level/";

    /// <summary>Pale, but not white: a streak shows on it. Nothing here is red, which is for danger.</summary>
    const string Light = "\"#f0e7d4\"", Dark = "\"#e3d6bd\"", Joint = "\"#c9b99b\"", Plaster = "\"#fbf6ea\"", Roof = "\"#46557f\"", Ridge = "\"#6a7cae\"", Grass = "\"#b9d58c\"", Path = "\"#e9dcc0\"";

    public override IEnumerable<GeneratedFile> Make()
    {
        var tiles = new StringBuilder();
        for (int row = 0; row < High; row++)
            for (int column = 0; column < Wide; column++)
                tiles.Append(Box(column - 3, -0.1f, row + Near, 0.985f, 0.2f, 0.985f, (row + column) % 2 == 0 ? Light : Dark));
        tiles.Append(Box(0, -0.16f, Near + 5, 8, 0.2f, 12, Joint));
        yield return File("tiles.mesh", tiles);

        // Two sides and two ends; the far one has a gap for the door.
        var walls = new StringBuilder();
        foreach (int side in new[] { -1, 1 })
        {
            Wall(walls, side * 3.75f, 1, 0.5f, 12);
            Wall(walls, side * 2.25f, 6.75f, 3.5f, 0.5f);
        }
        Wall(walls, 0, -4.75f, 8, 0.5f);
        yield return File("walls.mesh", walls);

        var garden = new StringBuilder();
        garden.Append(Box(0, -0.5f, 2, 40, 0.2f, 50, Grass));
        garden.Append(Box(0, -0.38f, 2, 2.2f, 0.1f, 44, Path));
        for (int i = 0; i < 26; i++)
        {
            float side = i % 2 == 0 ? -1 : 1, z = -9 + i / 2 * 1.75f, x = side * (5.1f + i * 7 % 5 * 0.35f), size = 0.7f + i * 5 % 4 * 0.16f;
            garden.Append(Invariant($"- {{shape: Sphere, size: [{size * 1.5f}, {size}, {size * 1.5f}], at: [{x}, {-0.4f + size / 3}, {z}], color: {(i % 3 == 0 ? "pink-light" : "green")}}}\n"));
            garden.Append(Invariant($"- {{shape: Sphere, size: [{size}, {size * 0.7f}, {size}], at: [{x + side * 0.9f}, {-0.4f + size / 4}, {z + 0.7f}], color: {(i % 3 == 1 ? "pink" : "green-light")}}}\n"));
        }
        yield return File("garden.mesh", garden);
    }

    static void Wall(StringBuilder into, float x, float z, float width, float depth)
    {
        into.Append(Box(x, 0.2f, z, width, 0.5f, depth, Plaster));
        into.Append(Box(x, 0.5f, z, width + 0.16f, 0.14f, depth + 0.16f, Roof));
        into.Append(Box(x, 0.6f, z, width - 0.1f, 0.1f, depth - 0.1f, Ridge));
    }

    static string Box(float x, float y, float z, float width, float height, float depth, string hue) =>
        Invariant($"- {{shape: RoundedBox, round: 0.02, size: [{width}, {height}, {depth}], at: [{x}, {y}, {z}], color: {hue}}}\n");

    static GeneratedFile File(string name, StringBuilder text) => new(Folder + name, Encoding.UTF8.GetBytes(text.ToString()));
}
