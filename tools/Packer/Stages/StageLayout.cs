namespace Packer.Stages;

/// <summary>One arrangement of the stage: where actors stand, on the ground in metres.</summary>
/// <param name="name">Says how many places the rows have, and the client chooses by that.</param>
/// <param name="map">For each of the twelve positions the place that serves it, or -1.</param>
sealed record StageLayout(string name, (double x, double z)[] places, int[] map)
{
    static readonly (double x, double z)[] three = [(-2.3, 2), (0, 1.65), (2.3, 2)], threeBehind = [(-2.45, 5), (0, 4.65), (2.45, 5)];
    static readonly (double x, double z)[] two = [(-1.45, 1.9), (1.45, 1.9), (0, 1.65)], oneBehind = [(-2.45, 4.8), (0, 4.6), (2.45, 4.8)];

    /// <summary>A single row stands alone in the middle of its side. Both rows of positions have places there; only one is used.</summary>
    static readonly (double x, double z)[] single = [(-2.3, 3.2), (0, 2.7), (2.3, 3.2)];

    /// <summary>Room for a giant, and for somebody on each side before him.</summary>
    static readonly (double x, double z)[] boss = [(-2.5, 2.1), (0, 4.7), (2.5, 2.1)];
    static readonly int[] all = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];

    public static readonly StageLayout[] every =
    [
        new("L_F3B3_F3B3_a", [.. Near(three), .. Near(threeBehind), .. three, .. threeBehind], all),
        new("L_F2B1_F3_b", [.. Near(two), .. Near(oneBehind), .. single, .. threeBehind], [0, 1, -1, -1, 4, -1, 6, 7, 8, -1, -1, -1]),
        new("L_S3_S3_c", [.. Near(single), .. Near(single), .. single, .. single], all),
        new("K_F3B3_7_a", [.. Near(three), .. Near(threeBehind), .. boss, .. threeBehind], [0, 1, 2, 3, 4, 5, 6, 7, 8, -1, -1, -1]),
    ];

    /// <summary>The same places on the side of the viewer, who looks down: the nearer ones need a little more room.</summary>
    static IEnumerable<(double x, double z)> Near((double x, double z)[] far) => far.Select(place => (place.x, -place.z * 1.06 - 0.55));
}
