using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>The garden's ground: raked sand with rings around its rocks, moss, and stones on which the hero came.</summary>
sealed class NinjaGarden : Generator
{
    const string Sand = "\"#dcbc8c\"", Furrow = "\"#c49c6a\"", Moss = "\"#6f9a44\"", DarkMoss = "\"#5b8638\"";

    static readonly (double x, double z, double size)[] rocks = [(-5.2, -5.5, 1.0), (2.9, -7.0, 0.6), (6.4, 1.2, 1.3)];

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
        AddPond(text, -2.7, -6.6);
        // Fallen leaves.
        for (int i = 0; i < 34; i++)
        {
            double size = 0.2 + i % 3 * 0.05, x = 4.6 * Math.Sin(i * 2.4), z = -11.4 + i * 0.37 + 0.5 * Math.Sin(i * 5.1);
            text.Append(Invariant($"- {{shape: Star, size: [{size}, {size}, 0.03], at: [{x:0.##}, 0.07, {z:0.##}], turn: [90, {i * 67 % 360}, 0], color: {(i % 3 == 0 ? "yellow" : i % 3 == 1 ? "orange" : "red")}}}\n"));
        }
        yield return new(NinjaLevels.Battle + "scenery/garden.mesh", Encoding.UTF8.GetBytes(text.ToString()));
    }

    /// <summary>Two fish in it, and stones around it.</summary>
    static void AddPond(StringBuilder text, double x, double z)
    {
        text.Append(Invariant($"- {{shape: Disc, size: [3, 0.05, 2.3], at: [{x}, 0.05, {z}], color: {DarkMoss}}}\n- {{shape: Disc, size: [2.5, 0.05, 1.8], at: [{x}, 0.08, {z}], color: \"#3f9fc4\"}}\n- {{shape: Disc, size: [1.9, 0.05, 1.25], at: [{x}, 0.09, {z}], color: \"#5cc0dd\"}}\n"));
        for (int i = 0; i < 13; i++)
        {
            double turn = i * Math.Tau / 13, size = 0.36 + i % 3 * 0.07;
            text.Append(Invariant($"- {{shape: Rock, size: [{size * 1.2:0.##}, {size * 0.8:0.##}, {size:0.##}], at: [{x + 1.32 * Math.Cos(turn):0.##}, 0.1, {z + 0.98 * Math.Sin(turn):0.##}], turn: [0, {i * 40}, 0], color: {(i % 2 == 0 ? "slate" : "grey")}}}\n"));
        }
        foreach ((double across, double along, int turn, string color) in new[] { (0.1, 0.2, 30, "orange"), (0.5, -0.25, -50, "red") })
        {
            text.Append(Invariant($"- {{shape: Sphere, size: [0.17, 0.06, 0.46], at: [{x + across}, 0.13, {z + along}], turn: [0, {turn}, 0], color: {color}}}\n"));
            double back = turn * Math.PI / 180;
            text.Append(Invariant($"- {{shape: Sphere, size: [0.22, 0.04, 0.14], at: [{x + across - 0.26 * Math.Sin(back):0.###}, 0.13, {z + along - 0.26 * Math.Cos(back):0.###}], turn: [0, {turn}, 0], color: white}}\n"));
        }
        text.Append(Invariant($"- {{shape: Disc, size: [0.42, 0.03, 0.38], at: [{x - 0.5}, 0.13, {z - 0.3}], color: green}}\n- {{shape: Disc, size: [0.3, 0.03, 0.27], at: [{x - 0.25}, 0.13, {z - 0.5}], color: green-light}}\n"));
    }
}
