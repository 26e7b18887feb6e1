using System.Globalization;
using System.Text;

namespace Packer.Hud;

/// <summary>
/// How floating texts move. Each clip writes everything that any of them moves, since the objects are used again.
/// </summary>
static class FloatTextMoves
{
    static readonly (string key, string path, string component, string field, double rest)[] fields =
    [
        ("x", "", "Transform", "at.x", 0), ("y", "", "Transform", "at.y", 0), ("turn", "", "Transform", "turn.z", 0),
        ("wide", "", "Transform", "scale.x", 1), ("high", "", "Transform", "scale.y", 1), ("shown", "", "CanvasGroup", "alpha", 1),
        ("sign", "Icon", "Transform", "scale.x", 1), ("sign", "Icon", "Transform", "scale.y", 1), ("spin", "Icon", "Transform", "turn.z", 0),
    ];

    public static readonly Dictionary<string, (double length, Dictionary<string, double[]> keys)> all = new()
    {
        // Punches in, then a thrown arc.
        ["hit"] = (0.85, new()
        {
            ["wide"] = [0, 0.5, 0.05, 1.7, 0.12, 0.88, 0.19, 1.08, 0.26, 1, 0.6, 1, 0.85, 0.7], ["high"] = [0, 0.5, 0.05, 1.55, 0.12, 0.92, 0.19, 1.06, 0.26, 1, 0.6, 1, 0.85, 0.7],
            ["x"] = [0, 0, 0.12, 12, 0.85, 84], ["y"] = [0, 0, 0.12, 26, 0.36, 58, 0.6, 42, 0.85, -16], ["turn"] = [0, 0, 0.12, 0, 0.85, -9], ["shown"] = [0, 1, 0.58, 1, 0.85, 0],
        }),
        // Slams down from far too large, shakes, stays to be enjoyed, and bursts away.
        ["crit"] = (1.25, new()
        {
            ["wide"] = [0, 2.9, 0.07, 0.82, 0.13, 1.28, 0.2, 0.95, 0.28, 1.04, 0.36, 1, 0.95, 1.06, 1.25, 1.5], ["high"] = [0, 2.9, 0.07, 0.7, 0.13, 1.34, 0.2, 0.95, 0.28, 1.04, 0.36, 1, 0.95, 1.06, 1.25, 1.5],
            ["x"] = [0, 0, 0.07, 0, 0.1, -9, 0.14, 8, 0.18, -6, 0.22, 4, 0.27, -2, 0.32, 0], ["y"] = [0, 0, 0.07, 0, 0.32, 10, 0.95, 24, 1.25, 46],
            ["turn"] = [0, -14, 0.07, 5, 0.14, -4, 0.22, 3, 0.3, 0], ["shown"] = [0, 0.3, 0.05, 1, 0.98, 1, 1.25, 0],
            ["sign"] = [0, 0, 0.06, 0.3, 0.13, 1.5, 0.24, 1, 0.55, 0.74, 0.95, 0.7, 1.25, 1.1], ["spin"] = [0, -40, 0.24, 0, 1.25, 16],
        }),
        // Swells up and drifts, soft as it is meant.
        ["heal"] = (1.15, new()
        {
            ["wide"] = [0, 0.2, 0.16, 1.25, 0.3, 0.96, 0.42, 1, 0.85, 1, 1.15, 0.85], ["high"] = [0, 0.2, 0.16, 1.25, 0.3, 0.96, 0.42, 1, 0.85, 1, 1.15, 0.85],
            ["y"] = [0, -54, 0.25, -22, 1.15, 40], ["shown"] = [0, 0, 0.1, 1, 0.8, 1, 1.15, 0],
        }),
        // Stands up before the actor, clear of its bars, and waits to be read.
        ["word"] = (1.3, new()
        {
            ["wide"] = [0, 1.5, 0.1, 0.92, 0.18, 1], ["high"] = [0, 0.1, 0.1, 1.2, 0.18, 1], ["y"] = [0, -50, 0.18, -16, 0.9, -8, 1.3, 22], ["shown"] = [0, 0, 0.08, 1, 0.95, 1, 1.3, 0],
        }),
        // Wipes in from the side.
        ["call"] = (1.2, new()
        {
            ["wide"] = [0, 2.4, 0.1, 0.9, 0.18, 1.05, 0.26, 1], ["high"] = [0, 0.3, 0.1, 1.15, 0.18, 0.97, 0.26, 1], ["x"] = [0, -90, 0.1, 8, 0.18, 0, 0.9, 6, 1.2, 90],
            ["y"] = [0, 26, 1.2, 26], ["shown"] = [0, 0, 0.08, 1, 0.95, 1, 1.2, 0],
        }),
        // Started again by each hit of a row, so it keeps its end.
        ["total"] = (0.4, new()
        {
            ["wide"] = [0, 1.6, 0.08, 0.9, 0.15, 1.08, 0.24, 1, 0.4, 1], ["high"] = [0, 1.6, 0.08, 0.9, 0.15, 1.08, 0.24, 1, 0.4, 1], ["y"] = [0, 40, 0.4, 40], ["turn"] = [0, -4, 0.1, 3, 0.2, 0],
        }),
    };

    public static string Text(string move)
    {
        (double length, Dictionary<string, double[]> keys) = all[move];
        var text = new StringBuilder().Append(CultureInfo.InvariantCulture, $"length: {length}\ntracks:\n");
        foreach ((string key, string path, string component, string field, double rest) in fields)
        {
            text.Append(CultureInfo.InvariantCulture, $"  - {{path: \"{path}\", component: {component}, field: {field}, keys: [");
            double[] values = keys.GetValueOrDefault(key) ?? [0, rest];
            for (int i = 0; i < values.Length; i += 2)
            {
                double slope = Slope(values, i);
                text.Append(i == 0 ? "" : ", ").Append(CultureInfo.InvariantCulture, $"[{values[i]}, {values[i + 1]}, {slope:0.###}, {slope:0.###}]");
            }
            text.Append("]}\n");
        }
        return text.ToString();
    }

    /// <summary>Flat where it turns round: nothing goes farther than it was told.</summary>
    static double Slope(double[] keys, int i)
    {
        if (i == 0 || i == keys.Length - 2) return 0;
        double before = (keys[i + 1] - keys[i - 1]) / (keys[i] - keys[i - 2]), after = (keys[i + 3] - keys[i + 1]) / (keys[i + 2] - keys[i]);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }
}
