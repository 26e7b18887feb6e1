/*
 * Writes, for each of four themes, a stretch of road and a closing piece, each as a mesh and a
 * prefab that shows it. The drawing helpers append lines to one shared text, which Make clears
 * before each piece and File reads when it is done. Props take only their x and read their depth
 * from the field z, so that must be set before they are called. DriftParkLevels places the pieces
 * by the names ground1 to ground4 and end1 to end4, 46 apart.
 */
using System.Text;

namespace Art;

/// <summary>Four car parks to drift through: by the sea, in a garden, in sweet land and at a fair by night. Each stage has a piece, the last one an end.</summary>
sealed class DriftParkGrounds : Generator
{
    /// <summary>A piece reaches from behind the start to the next one.</summary>
    const float Behind = -10, Depth = 46, HalfWidth = 16.9f;

    /// <summary>
    /// The delegates are given the generator as an argument because the table of themes is static
    /// and has no instance to draw with.
    /// </summary>
    readonly record struct Theme(string Asphalt, string Light, string Kerb, string Beyond, string Paint, Action<DriftParkGrounds, float> Prop, Action<DriftParkGrounds> End);

    /// <summary>
    /// The position in this table is the theme's number in the file names, and DriftParkLevels
    /// gives its groups of levels the same numbers: levels 1 to 10 get the first, 11 to 22 the
    /// second.
    /// </summary>
    static readonly Theme[] themes =
    [
        new("#f2a062", "#f7ad72", "#ff5c5c", "#ffe0a0", "Star", (g, x) => g.Palm(x), g => g.Sea()),
        new("#c9b7f2", "#d3c4f7", "#ff9a2e", "#8ed651", "Ring", (g, x) => g.Tree(x), g => g.Pond()),
        new("#f7a3c4", "#fbb2cf", "#b04be0", "#fff0c9", "Heart", (g, x) => g.Lollipop(x), g => g.Cakes()),
        new("#7a5fd0", "#856bd9", "#ffcd3c", "#4a3596", "Star", (g, x) => g.Lamp(x), g => g.Fair()),
    ];

    readonly StringBuilder text = new();
    /// <summary>
    /// Depth at which the next prop stands.
    /// </summary>
    float z;

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((int i, Theme theme) in themes.Index())
        {
            text.Clear();
            float middle = Behind + Depth / 2;
            // Four bands of 11.5 run from -10 to 36, where the next piece begins. Their number is
            // even, so the two shades also alternate across the seam.
            for (int band = 0; band < 4; band++) Box(0, -0.1f, Behind + (band + 0.5f) * Depth / 4, HalfWidth * 2, 0.2f, Depth / 4, band % 2 == 0 ? theme.Asphalt : theme.Light);
            foreach (int s in new[] { -1, 1 })
            {
                // The land begins at 17.4 and the asphalt ends at 16.9; the kerb, from 16.85 to
                // 17.75, covers the gap between them.
                Box(s * (HalfWidth + 15.5f), -0.12f, middle, 30, 0.3f, Depth, theme.Beyond);
                for (int stone = 0; stone < 20; stone++) Box(s * (HalfWidth + 0.4f), 0.1f, Behind + (stone + 0.5f) * Depth / 20, 0.9f, 0.5f, Depth / 20, stone % 2 == 0 ? theme.Kerb : "#ffffff");
                foreach (float at in new[] { 4f, 16, 25, 33 })
                {
                    // Shifts the two sides against each other: the first pair stands at 2 on the
                    // left and 6 on the right.
                    z = at + s * 2;
                    theme.Prop(this, s * (HalfWidth + 2.4f));
                }
            }
            // Painted on the ground, as large as a car and hardly lighter, so that nobody takes them for spaces.
            for (int n = 0; n < 9; n++)
            {
                // A ring already lies flat when its height is 0.06. Other figures are thin in
                // depth instead, and are tipped over by 90 degrees and spun by 40 more each time.
                bool isRing = theme.Paint == "Ring";
                // As 7 and 9 share no factor, n * 7 % 9 gives each of the nine columns once, in a
                // scattered order: -4, 3, 1, -1 and so on. The outermost reach 14.8 + 1.8 = 16.6,
                // still on the asphalt.
                Shape(theme.Paint, (n * 7 % 9 - 4) * 3.7f, 0.04f, -5 + n * 5, 3.6f, isRing ? 0.06f : 3.6f, isRing ? 3.6f : 0.06f, n % 2 == 0 ? theme.Light : theme.Asphalt,
                    isRing ? ", thick: 0.8" : FormattableString.Invariant($", turn: [90, {n * 40}, 0]"));
            }
            // Where the cars start.
            foreach (int s in new[] { -1, 1 }) Box(s * 2.2f, 0.01f, 0, 0.25f, 0.05f, 7, "#ffffff");
            // As wide as the two side lines with their thickness, 2 * (2.2 + 0.125) = 4.65, so the
            // corners close. The front stays open.
            Box(0, 0.01f, -3.4f, 4.65f, 0.05f, 0.25f, "#ffffff");
            yield return File("ground" + (i + 1));
            yield return Shown("ground" + (i + 1));

            // The road's text has been copied out by File above; only now may it be cleared.
            text.Clear();
            Box(0, -0.16f, Behind + 25, 96, 0.3f, 50, theme.Beyond);
            // Eighteen stones of 2.09 span 37.6, enough to close the road beyond the kerbs on both
            // sides.
            for (int stone = 0; stone < 18; stone++) Box((stone - 8.5f) * 2.09f, 0.1f, Behind + 0.4f, 2.09f, 0.5f, 0.9f, stone % 2 == 0 ? theme.Kerb : "#ffffff");
            theme.End(this);
            yield return File("end" + (i + 1));
            yield return Shown("end" + (i + 1));
        }
    }

    GeneratedFile File(string name) => new(DriftParkLevels.Folder + name + ".mesh", text.ToString());
    static GeneratedFile Shown(string name) => new(DriftParkLevels.Folder + name + ".prefab", $"name: {name}\ncomponents: [{{type: MeshRenderer, mesh: {DriftParkLevels.Folder}{name}.mesh, materials: [art/white.mat]}}]\n");

    /// <summary>
    /// Writes one line for one shape. The invariant format keeps the decimal point whatever the
    /// machine's language is, and more goes in unchanged before the closing brace, so it must begin
    /// with a comma.
    /// </summary>
    void Shape(string shape, float x, float y, float z, float wide, float high, float deep, string color, string more = "") =>
        text.Append(FormattableString.Invariant($"- {{shape: {shape}, at: [{x:0.###}, {y:0.###}, {z:0.###}], size: [{wide:0.###}, {high:0.###}, {deep:0.###}], color: \"{color}\"{more}}}\n"));

    void Box(float x, float y, float z, float wide, float high, float deep, string color) => Shape("Cube", x, y, z, wide, high, deep, color);
    /// <summary>
    /// Flat scales only the height: a size of 17 with 0.03 gives a disc 0.51 high.
    /// </summary>
    void Ball(float x, float y, float z, float size, string color, float flat = 1) => Shape("Sphere", x, y, z, size, size * flat, size, color, ", count: 14");

    void Palm(float x)
    {
        Shape("Cylinder", x, 1.6f, z, 0.6f, 3.4f, 0.6f, "#b0703a", ", count: 10");
        for (int i = 0; i < 6; i++)
        {
            // Each leaf is 3 long with its centre 1.5 out, so its inner end meets the trunk. The
            // factor 57.3 turns radians into degrees.
            float a = i * MathF.PI / 3, leaf = 1.5f;
            Shape("Sphere", x + leaf * MathF.Cos(a), 3.3f, z + leaf * MathF.Sin(a), 3, 0.3f, 1, i % 2 == 0 ? "#2fa84f" : "#58c95a", FormattableString.Invariant($", turn: [0, {-a * 57.3f:0}, -14], count: 10"));
        }
        foreach (int s in new[] { -1, 1 }) Ball(x + s * 0.35f, 3.2f, z - 0.4f, 0.6f, "#7a4a24");
    }

    void Tree(float x)
    {
        Shape("Cylinder", x, 0.8f, z, 0.7f, 1.8f, 0.7f, "#9a6238", ", count: 10");
        Ball(x, 2.6f, z, 3.4f, "#3fa657");
        Ball(x + 0.5f, 3.5f, z - 0.4f, 2.3f, "#62c95f");
        for (int i = 0; i < 5; i++) Ball(x + 1.2f * MathF.Cos(i * 2.4f), 3.6f + i * 0.1f, z + 1.2f * MathF.Sin(i * 2.4f), 0.5f, "#ff4f5e");
    }

    void Lollipop(float x)
    {
        Shape("Cylinder", x, 1.4f, z, 0.3f, 2.8f, 0.3f, "#ffffff", ", count: 8");
        string[] rings = ["#ff4f8b", "#ffffff", "#ffcd3c", "#ffffff"];
        // Each disc is 0.75 narrower and 0.06 higher than the last, so all four colours show from
        // above as rings.
        for (int i = 0; i < 4; i++) Shape("Cylinder", x, 3 + i * 0.06f, z, 3 - i * 0.75f, 0.6f, 3 - i * 0.75f, rings[i], ", count: 20");
    }

    void Lamp(float x)
    {
        Shape("Cylinder", x, 1.6f, z, 0.3f, 3.4f, 0.3f, "#2b1f5c", ", count: 8");
        Ball(x, 3.6f, z, 1.6f, "#fff2a8");
        // The pools of light lie 0.03 apart in height, so the smaller, brighter one shows on top
        // of the larger.
        Shape("Cylinder", x, 0.06f, z, 5, 0.04f, 5, "#6a4fc0", ", count: 24");
        Shape("Cylinder", x, 0.09f, z, 3, 0.04f, 3, "#8a6ce0", ", count: 24");
    }

    void Sea()
    {
        Box(0, 0.02f, 30, 96, 0.1f, 50, "#2fc4d6");
        for (int i = 0; i < 24; i++) Ball((i - 11.5f) * 2.4f, 0.02f, 5, 3.6f, "#ffffff", 0.05f);
        // The same row as the foam, 1 further out and a little higher, in the colour of the water.
        // It covers most of the white and leaves a scalloped rim along the beach.
        for (int i = 0; i < 24; i++) Ball((i - 11.5f) * 2.4f, 0.06f, 6, 3.8f, "#2fc4d6", 0.05f);
        string[] shades = ["#ff5c7a", "#ffffff", "#2d8cff", "#ffcd3c"];
        for (int i = 0; i < 6; i++)
        {
            float x = -15 + i * 6, at = -4 + i % 2 * 2.6f;
            // The shift by 2 among four shades keeps a towel from having the main colour of its
            // own parasol.
            Box(x + 1.9f, 0.12f, at, 1.5f, 0.1f, 3, shades[(i + 2) % 4]);
            for (int k = 0; k < 3; k++) Shape("Cone", x, 1.6f + k * 0.2f, at, 3.4f - k * 1.1f, 0.8f, 3.4f - k * 1.1f, k % 2 == 0 ? shades[i % 4] : "#fff7e6", ", count: 12");
        }
    }

    void Pond()
    {
        Ball(0, 0.02f, 4, 17, "#3fb8e8", 0.03f);
        for (int i = 0; i < 5; i++) Ball(-5 + i * 2.5f, 0.3f, 3 + i % 2 * 3, 1.5f, "#47b85c", 0.1f);
        // Repeats the positions of the leaves above, so that each flower sits on its leaf; change
        // both together.
        for (int i = 0; i < 5; i++) Ball(-5 + i * 2.5f, 0.6f, 3 + i % 2 * 3, 0.8f, "#ff8fc0");
        foreach (float x in new[] { -17f, -12, 12, 17 })
        {
            // The inner trees at 12 and -12 stand at -3, the outer ones at 2. Tree reads this
            // field.
            z = x % 2 == 0 ? -3 : 2;
            Tree(x);
        }
    }

    void Cakes()
    {
        for (int i = 0; i < 5; i++)
        {
            float x = -16 + i * 8, at = i % 2 * 5 - 2;
            Shape("Cylinder", x, 1, at, 5.6f, 2, 5.6f, "#c9814a", ", count: 24");
            Shape("Cylinder", x, 2.1f, at, 6, 0.7f, 6, i % 2 == 0 ? "#ff8fc0" : "#8ee6c8", ", count: 24");
            Shape("Cylinder", x, 3, at, 3.4f, 1.4f, 3.4f, "#fff7e6", ", count: 24");
            Ball(x, 4, at, 1.5f, "#ff3b4e");
            // Steps of 0.785, an eighth of a turn, spread the eight dabs evenly along the icing.
            for (int k = 0; k < 8; k++) Ball(x + 2.4f * MathF.Cos(k * 0.785f), 2.6f, at + 2.4f * MathF.Sin(k * 0.785f), 0.8f, "#ffffff");
        }
    }

    void Fair()
    {
        string[] shades = ["#ff5c7a", "#ffcd3c", "#5ad1ff", "#8fe25c"];
        for (int i = 0; i < 5; i++)
        {
            float x = -16 + i * 8, at = i % 2 * 4 - 3;
            // Six overlapping cones, from 6 wide down to 1 and each 0.3 higher, make a striped
            // tent roof.
            for (int k = 0; k < 6; k++) Shape("Cone", x, 1.4f + k * 0.3f, at, 6 - k, 1.2f, 6 - k, k % 2 == 0 ? shades[i % 4] : "#ffffff", ", count: 12");
            Ball(x, 3.8f, at, 0.8f, "#fff2a8");
        }
        // A string of lights just inside the kerb, 1.5 apart; the sine lets their heights wander
        // between 0.2 and 1.
        for (int i = 0; i < 26; i++) Ball((i - 12.5f) * 1.5f, 0.6f + 0.4f * MathF.Sin(i), -8.2f, 0.55f, shades[i % 4]);
    }
}
