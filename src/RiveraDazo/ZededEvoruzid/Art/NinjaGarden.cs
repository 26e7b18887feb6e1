/*
 * Builds the scenery for each season as text: one mesh description of the ground and one of a
 * tree, each a list of shapes with size, place and colour. Make goes through the seasons; Ground
 * gathers its pieces in one StringBuilder and hands it on to AddPond, which appends to it. Flat
 * pieces are stacked by small steps in height, so a change to one height can hide or bare another.
 * What looks scattered comes from sines and remainders of the loop index, so every run gives the
 * same text.
 */
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>The same garden in three seasons: raked sand or snow with rings around its rocks, moss, stones on which the hero came, and its trees.</summary>
sealed class NinjaGarden : Generator
{
    /// <param name="fallen">What lies about.</param>
    /// <param name="crown">Of the trees.</param>
    sealed record Season(string name, string sand, string furrow, string moss, string darkMoss, string[] fallen, string[] crown);

    /// <summary>
    /// Colours are pasted into the text as they stand, so hex values carry their own quotes: in
    /// YAML a bare # after a space would start a comment. Both arrays need three entries, as Ground
    /// picks fallen[i % 3] and Tree reads crown[0] to crown[2].
    /// </summary>
    static readonly Season[] seasons =
    [
        new("autumn", "\"#dcbc8c\"", "\"#c49c6a\"", "\"#6f9a44\"", "\"#5b8638\"", ["yellow", "orange", "red"], ["orange", "red", "orange-light"]),
        new("spring", "\"#e6d6bc\"", "\"#cdb696\"", "\"#8cc456\"", "\"#74ac48\"", ["\"#ffb3cf\"", "\"#ffd3e2\"", "white"], ["\"#ff9fc2\"", "\"#ff86b2\"", "\"#ffc4da\""]),
        new("winter", "\"#eef4fb\"", "\"#cfdcec\"", "\"#dfe9f4\"", "\"#c3d2e4\"", ["\"#ffffff\"", "\"#dfe9f4\"", "\"#c3d2e4\""], ["\"#f4f8fd\"", "\"#3f7a74\"", "\"#ffffff\""]),
    ];

    /// <summary>
    /// The size scales the rock, its moss and its rings alike. The widest, 1.3 at x 6.4, clears
    /// sand up to 6.4 + 1.3 * 2.7 = 9.91, still inside the edge at 13.
    /// </summary>
    static readonly (double x, double z, double size)[] rocks = [(-5.2, -5.5, 1.0), (2.9, -7.0, 0.6), (6.4, 1.2, 1.3)];

    /// <summary>
    /// Two files a season, such as garden-autumn.mesh and tree-autumn.mesh. The season's name
    /// becomes part of the path, so renaming one renames its files.
    /// </summary>
    public override IEnumerable<GeneratedFile> Make() => seasons.SelectMany(static season => new[] { File("garden", season, Ground(season)), File("tree", season, Tree(season.crown)) });

    static GeneratedFile File(string what, Season season, string text) => new(NinjaLevels.Battle + "scenery/" + what + "-" + season.name + ".mesh", text);

    /// <summary>With a strong bough on its left, 4.1 metres high, on which somebody can sit.</summary>
    static string Tree(string[] crown) => $$"""
        - {path: [[0, -0.2, 0, 0.62], [0.1, 1.6, 0, 0.42], [-0.1, 3.2, 0, 0.36], [0.2, 5.2, 0.1, 0.26], [0.1, 7, 0.1, 0.1]], count: 12, color: [brown-dark, brown]}
        - {path: [[0, 3.4, 0, 0.3], [-0.8, 3.85, -0.2, 0.26], [-2.4, 3.9, -0.4, 0.2]], count: 10, color: [brown-dark, brown]}
        - {path: [[0, 4.2, 0, 0.26], [1.1, 5, 0.2, 0.18], [1.9, 5.6, 0.3, 0.08]], count: 9, color: [brown-dark, brown]}
        - {shape: Sphere, size: [4.4, 2.2, 3.6], at: [0.2, 7.3, 0.4], color: {{crown[0]}}}
        - {shape: Sphere, size: [3.2, 1.9, 3], at: [2, 6.3, 0.5], color: {{crown[1]}}}
        - {shape: Sphere, size: [3.4, 1.6, 2.8], at: [-1.9, 6.7, 0.6], color: {{crown[1]}}}
        - {shape: Sphere, size: [2.6, 1.5, 2.4], at: [0.6, 8.3, 0.4], color: {{crown[2]}}}
        - {shape: Sphere, size: [0.9, 0.6, 0.9], at: [-2.6, 4.2, -0.4], color: {{crown[0]}}}

        """;

    /// <summary>
    /// Height decides what is seen: the sand ends at 0.03, the straight furrows at about 0.041, the
    /// bare discs around the rocks at 0.05, and the rings, moss and leaves come above them.
    /// </summary>
    static string Ground(Season season)
    {
        (_, string sand, string furrow, string moss, string darkMoss, string[] fallen, _) = season;
        // The wide base is 0.1 thick and centred at -0.05, so its top is at 0. The sand reaches
        // from -13 to 13 in x and from -20 to 10 in z; the moss below is placed along these edges.
        var text = new StringBuilder(Invariant($"- {{shape: Cube, size: [160, 0.1, 100], at: [0, -0.05, 20], color: {moss}}}\n- {{shape: RoundedBox, size: [26, 0.04, 30], round: 0.02, at: [0, 0.01, -5], color: {sand}}}\n"));
        // At 25.4 long the furrows leave 0.3 of plain sand on either side. Writing z with at most
        // two decimals keeps the rounding error of the repeated addition out of the text.
        for (double z = -19; z < 9.6; z += 0.55) text.Append(Invariant($"- {{shape: Cube, size: [25.4, 0.012, 0.07], at: [0, 0.035, {z:0.##}], color: {furrow}}}\n"));
        foreach ((double x, double z, double size) in rocks)
        {
            // Bare sand that hides the straight furrows, so that only rings run around the rock.
            // It is 5.4 sizes wide and the outermost ring 5.3, so the rings stay on it.
            text.Append(Invariant($"- {{shape: Disc, size: [{size * 5.4}, 0.02, {size * 5.4}], at: [{x}, 0.04, {z}], color: {sand}}}\n"));
            for (int ring = 0; ring < 4; ring++)
            {
                // For size 1 the rings are 2.6, 3.5, 4.4 and 5.3 wide, which leaves 0.45 from one
                // to the next on each side.
                double wide = size * (2.6 + ring * 0.9);
                text.Append(Invariant($"- {{shape: Tube, size: [{wide}, 0.02, {wide}], thick: 0.07, at: [{x}, 0.05, {z}], count: 28, color: {furrow}}}\n"));
            }
            // Both rocks reach below the ground, so no gap shows under them: the big one is 1.2
            // sizes high but centred at 0.4, which puts its foot at -0.2 sizes. The grey one leans
            // on its right.
            text.Append(Invariant($"- {{shape: Disc, size: [{size * 2}, 0.1, {size * 1.8}], at: [{x}, 0.06, {z}], color: {darkMoss}}}\n- {{shape: Rock, size: [{size * 1.3}, {size * 1.2}, {size}], at: [{x}, {size * 0.4}, {z}], color: slate}}\n- {{shape: Rock, size: [{size * 0.7}, {size * 0.6}, {size * 0.7}], at: [{x + size * 0.7}, {size * 0.2}, {z - size * 0.2}], color: grey}}\n"));
        }
        // Nine stones from z -13.2 to 6.8, swaying by up to 0.5 around x -0.2. The remainders by 3
        // and 2 vary width and depth separately, so a pair of measures returns only after six
        // stones.
        for (int i = 0; i < 9; i++) text.Append(Invariant($"- {{shape: RoundedCylinder, size: [{1.5 + i % 3 * 0.2}, 0.12, {1.1 + i % 2 * 0.2}], round: 0.05, at: [{0.5 * Math.Sin(i * 1.9) - 0.2:0.##}, 0.06, {-13.2 + i * 2.5}], color: grey}}\n"));
        // Moss creeps over the edge of the sand.
        for (int i = 0; i < 14; i++)
            foreach (int s in new[] { -1, 1 })
                text.Append(Invariant($"- {{shape: Disc, size: [{2.4 + i % 3 * 0.8}, 0.06, {2.6 + i % 2}], at: [{s * (12.6 + i % 2 * 0.5)}, 0.05, {-18 + i * 2.1:0.##}], color: {(i % 2 == 0 ? moss : darkMoss)}}}\n"));
        // The same for the far edge at z 10, from x -12.6 to 12.6. The edge at z -20 gets no such
        // row.
        for (int i = 0; i < 13; i++) text.Append(Invariant($"- {{shape: Disc, size: [{2.6 + i % 3 * 0.7}, 0.06, {1.8 + i % 2 * 0.6}], at: [{-12.6 + i * 2.1:0.##}, 0.05, {10 - i % 2 * 0.4}], color: {(i % 2 == 0 ? moss : darkMoss)}}}\n"));
        // The pond overlaps the rings of the first rock. It covers them because its rim ends at
        // 0.075 and they end at 0.06.
        AddPond(text, -2.7, -6.6, darkMoss);
        // Fallen leaves.
        for (int i = 0; i < 34; i++)
        {
            // Leaves swing up to 4.6 to either side while z advances by 0.37 each, from about
            // -11.4 to 0.8, with up to 0.5 of sway.
            double size = 0.2 + i % 3 * 0.05, x = 4.6 * Math.Sin(i * 2.4), z = -11.4 + i * 0.37 + 0.5 * Math.Sin(i * 5.1);
            // The star is thin along z, so 90 degrees around x lays it flat. 67 and 360 share no
            // divisor, so all 34 leaves point in different directions.
            text.Append(Invariant($"- {{shape: Star, size: [{size}, {size}, 0.03], at: [{x:0.##}, 0.07, {z:0.##}], turn: [90, {i * 67 % 360}, 0], color: {fallen[i % 3]}}}\n"));
        }
        return text.ToString();
    }

    /// <summary>Two fish in it, and stones around it.</summary>
    static void AddPond(StringBuilder text, double x, double z, string rim)
    {
        // Three ovals, each smaller and higher than the one before: rim, water, lighter middle.
        // The water leaves 0.25 of the rim showing all around.
        text.Append(Invariant($"- {{shape: Disc, size: [3, 0.05, 2.3], at: [{x}, 0.05, {z}], color: {rim}}}\n- {{shape: Disc, size: [2.5, 0.05, 1.8], at: [{x}, 0.08, {z}], color: \"#3f9fc4\"}}\n- {{shape: Disc, size: [1.9, 0.05, 1.25], at: [{x}, 0.09, {z}], color: \"#5cc0dd\"}}\n"));
        for (int i = 0; i < 13; i++)
        {
            // The stones stand at equal angles on an oval of 1.32 by 0.98, between the water's
            // edge (1.25 by 0.9) and the rim's (1.5 by 1.15). As 13 is odd, the first and last,
            // which are neighbours, are both slate.
            double turn = i * Math.Tau / 13, size = 0.36 + i % 3 * 0.07;
            text.Append(Invariant($"- {{shape: Rock, size: [{size * 1.2:0.##}, {size * 0.8:0.##}, {size:0.##}], at: [{x + 1.32 * Math.Cos(turn):0.##}, 0.1, {z + 0.98 * Math.Sin(turn):0.##}], turn: [0, {i * 40}, 0], color: {(i % 2 == 0 ? "slate" : "grey")}}}\n"));
        }
        // Places are offsets from the middle of the pond, and the turn is in degrees around the
        // upright axis.
        foreach ((double across, double along, int turn, string color) in new[] { (0.1, 0.2, 30, "orange"), (0.5, -0.25, -50, "red") })
        {
            text.Append(Invariant($"- {{shape: Sphere, size: [0.17, 0.06, 0.46], at: [{x + across}, 0.13, {z + along}], turn: [0, {turn}, 0], color: {color}}}\n"));
            // The tail sits 0.26 behind the body's middle, just past its half length of 0.23,
            // against the direction the fish faces. With a turn of 30 that is 0.13 back in x and
            // 0.225 back in z.
            double back = turn * Math.PI / 180;
            text.Append(Invariant($"- {{shape: Sphere, size: [0.22, 0.04, 0.14], at: [{x + across - 0.26 * Math.Sin(back):0.###}, 0.13, {z + along - 0.26 * Math.Cos(back):0.###}], turn: [0, {turn}, 0], color: white}}\n"));
        }
        // The two leaves are 0.03 thick at height 0.13, so they rest exactly on the light water,
        // which ends at 0.115.
        text.Append(Invariant($"- {{shape: Disc, size: [0.42, 0.03, 0.38], at: [{x - 0.5}, 0.13, {z - 0.3}], color: green}}\n- {{shape: Disc, size: [0.3, 0.03, 0.27], at: [{x - 0.25}, 0.13, {z - 0.5}], color: green-light}}\n"));
    }
}
