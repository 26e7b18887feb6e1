using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>The garden's ground: raked sand with rings around its rocks, moss, and stones on which the hero came.</summary>
sealed class NinjaGarden : Generator
{
    const string Sand = "\"#dcbc8c\"", Furrow = "\"#c49c6a\"", Moss = "\"#6f9a44\"", DarkMoss = "\"#5b8638\"";

    static readonly (double x, double z, double size)[] rocks = [(-5.2, -5.5, 1.0), (5.0, -7.0, 0.8), (6.4, 1.2, 1.3)];

    public override IEnumerable<GeneratedFile> Make()
    {
        var text = new StringBuilder(Invariant($"- {{shape: Cube, size: [160, 0.1, 100], at: [0, -0.05, 20], color: {Moss}}}\n- {{shape: RoundedBox, size: [26, 0.04, 30], round: 0.02, at: [0, 0.01, -5], color: {Sand}}}\n"));
        for (double z = -19; z < 9.6; z += 0.55) text.Append(Invariant($"- {{shape: Cube, size: [25.4, 0.012, 0.07], at: [0, 0.035, {z:0.##}], color: {Furrow}}}\n"));
        foreach ((double x, double z, double size) in rocks)
        {
            text.Append(Invariant($"- {{shape: Disc, size: [{size * 5.4}, 0.02, {size * 5.4}], at: [{x}, 0.04, {z}], color: {Sand}}}\n"));
            for (int ring = 0; ring < 4; ring++)
            {
                double wide = size * (2.6 + ring * 0.9);
                text.Append(Invariant($"- {{shape: Tube, size: [{wide}, 0.02, {wide}], thick: 0.07, at: [{x}, 0.05, {z}], count: 28, color: {Furrow}}}\n"));
            }
            text.Append(Invariant($"- {{shape: Disc, size: [{size * 2}, 0.1, {size * 1.8}], at: [{x}, 0.06, {z}], color: {DarkMoss}}}\n- {{shape: Rock, size: [{size * 1.3}, {size * 1.2}, {size}], at: [{x}, {size * 0.4}, {z}], color: slate}}\n- {{shape: Rock, size: [{size * 0.7}, {size * 0.6}, {size * 0.7}], at: [{x + size * 0.7}, {size * 0.2}, {z - size * 0.2}], color: grey}}\n"));
        }
        for (int i = 0; i < 9; i++) text.Append(Invariant($"- {{shape: RoundedCylinder, size: [{1.5 + i % 3 * 0.2}, 0.12, {1.1 + i % 2 * 0.2}], round: 0.05, at: [{0.5 * Math.Sin(i * 1.9) - 0.2:0.##}, 0.06, {-13.2 + i * 2.5}], color: grey}}\n"));
        // Moss creeps over the edge of the sand.
        for (int i = 0; i < 14; i++)
            foreach (int s in new[] { -1, 1 })
                text.Append(Invariant($"- {{shape: Disc, size: [{2.4 + i % 3 * 0.8}, 0.06, {2.6 + i % 2}], at: [{s * (12.6 + i % 2 * 0.5)}, 0.05, {-18 + i * 2.1:0.##}], color: {(i % 2 == 0 ? Moss : DarkMoss)}}}\n"));
        for (int i = 0; i < 13; i++) text.Append(Invariant($"- {{shape: Disc, size: [{2.6 + i % 3 * 0.7}, 0.06, {1.8 + i % 2 * 0.6}], at: [{-12.6 + i * 2.1:0.##}, 0.05, {10 - i % 2 * 0.4}], color: {(i % 2 == 0 ? Moss : DarkMoss)}}}\n"));
        yield return new(NinjaLevels.Battle + "scenery/garden.mesh", Encoding.UTF8.GetBytes(text.ToString()));
    }
}
