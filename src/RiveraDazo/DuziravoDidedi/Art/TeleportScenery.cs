/*
 * Writes meshes as text, one line for each shape, in a sunny and a dusky version. TeleportScenery
 * gathers the pieces of one level: its caller asks for blocks, rims, floor, sides and ceiling, and
 * ToString gives what has been added so far. TeleportBackdrop makes one distant view for each
 * look. Variety comes from remainders of counters and the level's number instead of chance, so the
 * same calls in the same order give the same text.
 */
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>
/// What a level is built of, as one mesh. The sunny one stands between two houses, under clouds, and its walls are toy blocks; the
/// other one is a ruin of dark stone. All of it is three metres deep.
/// </summary>
sealed class TeleportScenery(bool isDusk, int level)
{
    /// <summary>
    /// Pieces three deep around Middle run from -1.1 to 1.9, so Front is their near face. A change
    /// of depth has to change both.
    /// </summary>
    const float Front = -1.1f, Middle = 0.4f;

    static readonly string[] blocks = ["#ff8b3d", "#31c0ad", "#ffcd56", "#f37fae", "#47c0ef", "#a98bff", "#b1d538"];
    static readonly string[] houses = ["#ffd9b0", "#c6ecfa", "#ffd3e0", "#dff0b8", "#e4d8ff", "#fdeaa8"];
    static readonly string[] stones = ["#39415a", "#333a52", "#40485f"];

    readonly StringBuilder text = new();
    /// <summary>
    /// Counts on through later calls of Blocks, so that walls do not all start with the same
    /// colour. The order of those calls therefore shows in the picture.
    /// </summary>
    int laid;

    public override string ToString() => text.ToString();

    /// <summary>
    /// Invariant keeps the decimal point whatever the system's language. Text in more lands just
    /// before the closing brace and must begin with a comma.
    /// </summary>
    void Add(string shape, double x, double y, double z, double wide, double high, double deep, string color, string more = "") =>
        text.Append(Invariant($"- {{shape: {shape}, size: [{wide:0.###}, {high:0.###}, {deep:0.###}], at: [{x:0.###}, {y:0.###}, {z:0.###}], color: \"{color}\"{more}}}\n"));

    /// <summary>A course of blocks for each metre.</summary>
    public void Blocks(float x, float y, int wide, int high)
    {
        for (int row = 0; row < high; row++)
            for (int at = 0, size; at < wide; at += size)
            {
                // Odd rows start with a single block so that the joints are staggered: a width of
                // 5 gives 2, 2, 1 and then 1, 2, 2. Min cuts the last block to fit.
                size = Math.Min(wide - at, at == 0 && row % 2 == 1 ? 1 : 2);
                string color = isDusk ? stones[(laid++ + row) % stones.Length] : blocks[(level * 2 + laid++) % blocks.Length];
                Add("RoundedBox", x + at + size / 2f, y + row + 0.5f, Middle, size - 0.03f, 0.97f, 3, color, isDusk ? ", round: 0.05" : ", round: 0.1");
            }
    }

    /// <summary>
    /// Unlike in the other methods, x is the middle here and not the left edge, and y is the top of
    /// what the rim covers.
    /// </summary>
    public void Rim(float x, float y, int wide, bool isGround)
    {
        if (isDusk) Add("RoundedBox", x, y - 0.05f, Middle, wide + 0.12f, 0.16f, 3.14f, "#7a86a0", ", round: 0.06");
        else if (isGround) Add("RoundedBox", x, y - 0.09f, Middle, wide + 0.1f, 0.22f, 3.16f, "#5ccb5f", ", round: 0.08");
        // Studs, as toy blocks have them.
        else
            for (int i = 0; i < wide; i++) Add("Cylinder", x + i - (wide - 1) / 2f, y + 0.02f, Middle - 0.9f, 0.5f, 0.1f, 0.5f, "#fff6dc");
    }

    public void Floor(float x, float y, int wide, int high)
    {
        Add("Cube", x + wide / 2f, y + high / 2f, Middle, wide, high, 3, isDusk ? "#262c3e" : "#d99a62");
        // Two stones for each metre. The remainder keeps their centres at least half a metre from
        // either end, and between 0.7 and 4.3 below the top. The width must be above one, as it is
        // divided by wide - 1.
        for (int i = 0; i < wide * 2; i++)
            Add("RoundedBox", x + 0.5 + (i * 0.73 + level * 0.31) % (wide - 1), y + high - 0.7 - i * 1.37 % 3.6, Front - 0.02, 0.5 + i % 3 * 0.2, 0.24, 0.12, isDusk ? "#303850" : i % 2 == 0 ? "#c4834c" : "#e8b27c", ", round: 0.06");
    }

    /// <summary>A house with windows, or a wall of stone.</summary>
    public void Side(float x, float y, int wide, int high)
    {
        // The sign of x tells which side this is, and inner is the edge that faces the level. The
        // right house is three colours further on in a list of six, so the two never match.
        bool isLeft = x < 0;
        float inner = isLeft ? x + wide : x;
        Add("Cube", x + wide / 2f, y + high / 2f, Middle, wide, high, 3, isDusk ? "#2c3348" : houses[(level + (isLeft ? 0 : 3)) % houses.Length]);
        for (int floor = 0; floor < high; floor++)
        {
            if (isDusk)
            {
                // Stones are 0.8 and 1.2 wide by turns. The centre moves by half the difference,
                // 0.2, so that all end flush with the inner edge.
                Add("RoundedBox", inner + (isLeft ? -0.4f : 0.4f) - floor % 2 * (isLeft ? 0.2f : -0.2f), y + floor + 0.5f, Front, 0.8f + floor % 2 * 0.4f, 0.94f, 0.16f, stones[(floor + level) % stones.Length], ", round: 0.05");
                continue;
            }
            // The ground floor lies below the grass.
            if (floor < 7 || floor % 3 != 0) continue;
            // Only floors 9, 12, 15 and so on get here. Frame, pane and bar each reach further
            // forward than the one before, by 0.07, 0.11 and 0.15 from Front, so none hides the
            // next.
            float at = inner + (isLeft ? -1.05f : 1.05f);
            Add("RoundedBox", at, y + floor, Front, 0.98f, 1.24f, 0.14f, "#ffffff", ", round: 0.06");
            Add("RoundedBox", at, y + floor, Front - 0.06f, 0.78f, 1.04f, 0.1f, floor % 2 == 0 ? "#6cc4f0" : "#ffe08a", ", round: 0.04");
            Add("Cube", at, y + floor, Front - 0.12f, 0.07f, 1.04f, 0.06f, "#ffffff");
            Add("RoundedBox", at, y + floor - 0.72f, Front - 0.14f, 1.1f, 0.2f, 0.3f, blocks[(floor + level) % blocks.Length], ", round: 0.05");
        }
    }

    /// <summary>Clouds keep the knife in, or a vault.</summary>
    public void Ceiling(float x, float y, int wide, int high)
    {
        if (isDusk)
        {
            Add("Cube", x + wide / 2f, y + high / 2f, Middle, wide, high, 3, "#232838");
            // Heights and centres vary at different rates, so the lower edge is ragged: for the
            // first four stones it lies at 0, 0, -0.2 and 0.1 from y.
            for (int i = 0; i < wide; i++) Add("RoundedBox", x + i + 0.5f, y + 0.4f + i % 2 * 0.1f, Front, 0.96f, 0.8f + i % 3 * 0.2f, 0.2f, stones[(i + level) % stones.Length], ", round: 0.06");
            return;
        }
        // Not white: one aims before it.
        const string cloud = "#bfe3f6";
        // Behind the hero: just below them his head is as high as they are.
        Add("Cube", x + wide / 2f, y + high / 2f + 0.7f, Middle + 1.5f, wide, high - 0.6f, 1.4f, cloud, ", part: 1");
        // Puffs stand about 1.8 apart and are at least 2.2 wide, so they overlap. A width of 18
        // gives ten gaps and eleven puffs; a width of 1 still rounds to one gap, which the
        // division below needs.
        int puffs = (int)MathF.Round(wide / 1.8f);
        for (int i = 0; i <= puffs; i++)
        {
            float size = i % 2 == 0 ? 2.7f : 2.2f;
            Add("Sphere", x + i * wide / (float)puffs, y + 1.3f, Middle + 1.1f, size, size * 0.9f, 1.7f, cloud, ", part: 1, count: 24");
        }
    }
}

/// <summary>What lies behind all levels: a street of toy houses with hills and clouds, or woods and towers in the fog.</summary>
sealed class TeleportBackdrop : Generator
{
    static readonly string[] walls = ["#ffb26b", "#7ed6c8", "#ffe08a", "#ff9cc0", "#8ad4f5", "#c4b0ff"], roofs = ["#e2554a", "#3f7fd0", "#8a5cc8", "#e07a2c", "#2f9c80"];

    public override IEnumerable<GeneratedFile> Make()
    {
        foreach (TeleportLook look in TeleportLook.all) yield return look.File("backdrop.mesh", look.isDusk ? Woods() : Town());
    }

    /// <summary>Far things are pale, so that nobody takes them for a part of the level.</summary>
    static string Pale(string color, double z)
    {
        Engine.Color.TryParse(color, out Engine.Color c);
        // The share of pale blue grows with distance: 0.51 for the near street at 9, 0.66 for the
        // far one at 18, and 0.8 at most, from 26.4 on.
        Engine.Color32 far = Engine.Color.Lerp(c, new Engine.Color(0.86f, 0.95f, 1), (float)Math.Min(0.8, 0.36 + z / 60));
        return Invariant($"#{far.r:x2}{far.g:x2}{far.b:x2}");
    }

    static string Line(string shape, double x, double y, double z, double wide, double high, double deep, string color, string more = "") =>
        Invariant($"- {{shape: {shape}, size: [{wide:0.##}, {high:0.##}, {deep:0.##}], at: [{x:0.##}, {y:0.##}, {z:0.##}], color: \"{color}\"{more}}}\n");

    static string Town()
    {
        // Hides the method of the class, so that each colour in Town is paled by its own distance.
        // Clouds pass the word white to stay as they are.
        static string Line(string shape, double x, double y, double z, double wide, double high, double deep, string color, string more = "") =>
            TeleportBackdrop.Line(shape, x, y, z, wide, high, deep, color == "white" ? color : Pale(color, z), more);

        var text = new StringBuilder(Line("Cube", 0, -2, 22, 120, 4, 36, "#8edc78"));
        for (int i = 0; i < 9; i++) text.Append(Line("Sphere", i * 13 - 52, -1, 42, 26, 12 + i * 5 % 7, 10, i % 2 == 0 ? "#a6e39a" : "#94d98c", ", count: 18"));
        for (int street = 0; street < 2; street++)
            for (int i = 0; i < 15; i++)
            {
                // The second street is shifted by half the spacing of 4.2 and is 3.4 higher, so it
                // shows between and above the first. Heights there run 3.2, 7.1, 5.8, 4.5 and
                // repeat.
                double x = (i - 7) * 4.2 + street * 2.1, z = 9 + street * 9, high = 3.2 + (i * 7 + street * 3) % 4 * 1.3 + street * 3.4;
                string wall = walls[(i * 5 + street) % walls.Length], roof = roofs[(i * 3 + street) % roofs.Length];
                text.Append(Line("RoundedBox", x, high / 2, z, 3.4, high, 3, wall, ", round: 0.12"));
                if (i % 3 == 1) text.Append(Line("Cone", x, high + 1.2, z, 4, 2.4, 4, roof, ", count: 4"));
                else text.Append(Line("RoundedBox", x, high + 0.2, z, 3.9, 0.5, 3.5, roof, ", round: 0.15"));
                // Rows stop 0.8 below the roof: a house of 3.2 gets one, a house of 7.1 gets
                // three.
                for (double y = 1.3; y < high - 0.8; y += 1.7)
                    foreach (double side in new[] { -0.8, 0.8 }) text.Append(Line("Cube", x + side, y, z - 1.52, 0.8, 0.95, 0.1, (i + (int)y) % 4 == 0 ? "#fff2b8" : "#e8f8ff"));
                if (street == 0 && i % 2 == 0)
                {
                    text.Append(Line("Cylinder", x + 2.1, 0.6, z - 2.6, 0.3, 1.2, 0.3, "#a0683f", ", count: 8"));
                    text.Append(Line("Sphere", x + 2.1, 2, z - 2.6, 2, 2.2, 2, "#4fc46a", ", count: 12"));
                }
            }
        // Each cloud is three balls, the middle one larger and higher. Steps of 17 within 50
        // scatter them sideways while each is 2.1 above the last.
        for (int i = 0; i < 22; i++)
            foreach (double part in new[] { -1.5, 0, 1.4 })
                text.Append(Line("Sphere", (i * 17 % 50) - 25 + part, 15 + i * 2.1 + (part == 0 ? 0.5 : 0), 26 + i % 3, part == 0 ? 3.4 : 2.4, part == 0 ? 2.2 : 1.5, 1.6, "white", ", part: 1, count: 14"));
        return text.ToString();
    }

    /// <summary>Far enough for the fog, which begins eighty metres from the camera.</summary>
    static string Woods()
    {
        var text = new StringBuilder(Line("Cube", 0, -6, 90, 300, 8, 176, "#56627e"));
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 19; i++)
            {
                // Size grows with the row, from 1.5 to 4.2, along with the spacing, so that far
                // rows still fill the view. Colours are already paler by row, hence no Pale here.
                double size = 1.5 + row * 0.9, x = (i - 9) * 5.2 * size + row * 4, z = 16 + row * 30, high = (8 + (i * 5 + row * 3) % 7 * 2.1) * size;
                string color = new[] { "#65739a", "#7380a4", "#828eae", "#929cb6" }[row];
                // Every fifth place holds a tower, one place further left in each row, so that
                // towers do not stand behind each other in line.
                if ((i + row) % 5 == 2)
                {
                    text.Append(Line("Cube", x, high * 0.55, z, 3 * size, high * 1.1, 3 * size, color));
                    text.Append(Line("Cone", x, high * 1.1 + 1.4 * size, z, 4.2 * size, 2.8 * size, 4.2 * size, color, ", count: 4"));
                    foreach (double at in new[] { 0.5, 0.85 }) text.Append(Line("Cube", x, high * at, z - 1.52 * size, 0.6 * size, size, 0.1, "#ffc46a"));
                    continue;
                }
                text.Append(Line("Cylinder", x, high / 2, z, 0.5 * size, high, 0.5 * size, color, ", count: 6"));
                // Three cones at 0.4, 0.64 and 0.88 of the height, each 0.42 of it high, so they
                // overlap, and the last covers the top of the trunk.
                for (int k = 0; k < 3; k++) text.Append(Line("Cone", x, high * (0.4 + k * 0.24), z, (3.6 - k * 0.9) * size, high * 0.42, (3.6 - k * 0.9) * size, color, ", count: 7"));
            }
        return text.ToString();
    }
}
