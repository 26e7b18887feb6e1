/*
 * Writes board.mesh as text, one shape to a line. Make clears the shared builder, fills it through
 * Add for boxes, discs and the pencil and through Loop for loose bands, then yields it as one
 * file. The holes lie FlexyRingLevels.Apart from each other, as the pins do, so both keep to one
 * grid.
 */
using System.Globalization;
using System.Text;

namespace Art;

/// <summary>The dark board with a hole for each place where a pin may stand, on a table with what else lies about.</summary>
sealed class FlexyRingBoard : Generator
{
    const float Half = 1.3f, HalfDeep = 1.96f, Rim = 0.1f;

    static readonly string[] planks = ["#f2b872", "#eeb069", "#f5bf7d", "#efb46e", "#f3ba75"];

    readonly StringBuilder text = new();

    public override IEnumerable<GeneratedFile> Make()
    {
        // The builder is a field, so without this a second run would repeat the shapes of the
        // first.
        text.Clear();
        Add($"{{shape: RoundedBox, size: [{Half * 2}, 0.1, {HalfDeep * 2}], round: 0.05, at: [0, -0.05, 0], color: \"#43235a\"}}");
        foreach (int side in new[] { -1, 1 })
        {
            // Each rim is centred on an edge of the board and runs half a rim past both ends, so
            // that the corners close.
            Add($"{{shape: RoundedBox, size: [{Rim}, 0.2, {(HalfDeep + Rim / 2) * 2}], round: 0.05, at: [{side * Half}, -0.05, 0], color: \"#ff7d6b\"}}");
            Add($"{{shape: RoundedBox, size: [{(Half + Rim / 2) * 2}, 0.2, {Rim}], round: 0.05, at: [0, -0.05, {side * HalfDeep}], color: \"#ff7d6b\"}}");
        }
        // Columns -3 to 3 match the letters a to g, rows 5 down to -5 the numbers 1 to 11: a4 is
        // column -3, row 2.
        for (int column = -3; column <= 3; column++)
            for (int row = -5; row <= 5; row++) Add($"{{shape: Disc, size: [0.075, 0.004, 0.075], at: [{column * FlexyRingLevels.Apart}, 0.002, {row * FlexyRingLevels.Apart}], color: \"#2c143f\"}}");
        for (int i = -4; i <= 4; i++)
            Add($"{{shape: RoundedBox, size: [0.69, 0.1, 9], round: 0.02, at: [{i * 0.7f}, -0.2, 0], color: \"{planks[(i + 4) % planks.Length]}\"}}");
        Loop(-0.95f, -2.23f, 0.18f, 0.07f, 0.2f, "sky");
        Loop(-0.74f, -2.25f, 0.09f, 0.08f, 1.1f, "pink");
        Loop(0.9f, -2.24f, 0.2f, 0.07f, -0.15f, "yellow");
        Loop(0.3f, 2.3f, 0.3f, 0.1f, 0.1f, "lime");
        Loop(-0.05f, 2.36f, 0.16f, 0.12f, 0.8f, "red");
        // A pencil, for the score.
        Add($"{{path: [[-0.32, -0.1, -2.26, 0.045], [0.32, -0.1, -2.2, 0.045]], count: 6, color: teal}}");
        Add($"{{path: [[0.32, -0.1, -2.2, 0.045], [0.43, -0.1, -2.19, 0.008]], count: 6, color: cream}}");
        Add($"{{path: [[-0.4, -0.1, -2.268, 0.043], [-0.32, -0.1, -2.26, 0.047]], count: 10, color: pink}}");
        yield return new GeneratedFile(FlexyRingLevels.Folder + "board.mesh", text.ToString());
    }

    /// <summary>
    /// Invariant, because a decimal comma would split one number of a list into two.
    /// </summary>
    void Add(FormattableString shape) => text.Append("- ").Append(shape.ToString(CultureInfo.InvariantCulture)).Append('\n');

    /// <summary>A band that nobody stretches lies never quite round.</summary>
    void Loop(float x, float z, float wide, float deep, float turn, string color)
    {
        const int Count = 20;
        var points = new List<string>();
        for (int i = 0; i <= Count; i++)
        {
            // The remainder brings the last point, i = 20, back to angle 0, so the path closes
            // exactly. The shift by x gives each loop its own bulges.
            float angle = i % Count * MathF.Tau / Count, far = 1 + 0.16f * MathF.Sin(angle * 3 + x * 5);
            (float sin, float cos) = MathF.SinCos(turn);
            float along = MathF.Cos(angle) * wide * far, across = MathF.Sin(angle) * deep * far;
            points.Add(FormattableString.Invariant($"[{x + along * cos - across * sin}, -0.13, {z + along * sin + across * cos}, 0.024]"));
        }
        text.Append("- {path: [").AppendJoin(", ", points).Append("], count: 6, color: ").Append(color).Append("}\n");
    }
}
