/*
 * Builds the scenery of one level as a text list of coloured cubes, and the colliders of its
 * roofs. Roof, Ledge, Rope and Crane append their cubes to one shared text; Mesh then adds the
 * houses behind and returns it all. Call Mesh once and last, after at least one Roof: it needs the
 * farthest roof to know where to end, and a second call would append the houses again. Ground
 * reads only the list of roofs.
 */
using System.Text;

namespace Art;

/// <summary>The houses under a road and behind it, as one mesh, in the colours of its chapter.</summary>
sealed class GunTown(int level)
{
    /// <summary>Walls, others, edges and windows, and two rows of houses behind.</summary>
    static readonly string[][] paints =
    [
        ["#e8a878", "#c77a58", "#ffe3c0", "#7fb4c8", "#e3c4a8", "#c6d4d6"], ["#8fc7a8", "#5b9c86", "#f2fbe8", "#4f8fa0", "#bfe0cc", "#b9dcdc"], ["#5a57a0", "#3d3a78", "#a9a4ea", "#ffd97a", "#4f4c94", "#45428a"],
        ["#d98a90", "#a55c74", "#ffd9b8", "#7a4a78", "#eab4a6", "#d6a2a6"], ["#a9bfe0", "#7f98c2", "#ffffff", "#5f7fb0", "#ccd9ec", "#c6d4ea"],
    ];

    /// <summary>Below all pictures.</summary>
    const double Street = -14;

    /// <summary>
    /// Upper bounds are exclusive: level 15 takes the first row, 16 the second, and 111 and up the
    /// last.
    /// </summary>
    readonly string[] paint = paints[level switch { < 16 => 0, < 32 => 1, < 48 => 2, < 111 => 3, _ => 4 }];
    /// <summary>
    /// Kept in order of calls, as the index picks wall colour and rooftop object. Ground makes each
    /// a block 2 high centred at y - 1, so its top meets the roof.
    /// </summary>
    readonly List<(double from, double to, double y)> roofs = [];
    readonly StringBuilder text = new();

    /// <summary>
    /// Position is the middle of the cube, not a corner, hence the halved sums in the callers.
    /// </summary>
    void Box(double x, double y, double z, double wide, double high, double deep, string color) =>
        text.Append($"- {{shape: Cube, at: {Figure.Text([x, y, z])}, size: {Figure.Text([wide, high, deep])}, color: \"{color}\"}}\n");

    public void Roof(double from, double to, double top)
    {
        double wide = to - from, middle = (from + to) / 2;
        int i = roofs.Count;
        roofs.Add((from, to, top));
        // Reaches from Street to 0.2 below the top, where the slab takes over: for top 0, height
        // 13.8 around -7.1.
        Box(middle, (top + Street) / 2 - 0.1, 0.5, wide - 0.3, top - Street - 0.2, 3, paint[i % 2]);
        Box(middle, top - 0.12, 0.5, wide, 0.24, 3.4, paint[2]);
        Box(middle, top - 0.5, 0.5, wide - 0.1, 0.18, 3.2, paint[2]);
        // One window column per 1.5 units, less a margin, and at least one: width 10 gives 6, set
        // from -3.75 to 3.75 about the middle.
        int columns = Math.Max(1, (int)((wide - 1) / 1.5));
        for (int c = 0; c < columns; c++)
            for (int floor = 0; floor < 4; floor++) Box(middle + (c - (columns - 1) / 2.0) * 1.5, top - 1.7 - floor * 1.9, -1.02, 0.8, 1.1, 0.06, paint[3]);
        // Narrow roofs, up to 6 wide, stay empty.
        if (wide <= 6) return;
        // Something stands on every roof, behind the way.
        double thing = from + wide * (0.3 + 0.13 * (i % 4));
        if (i % 2 == 0)
        {
            Box(thing, top + 0.5, 1.6, 1.3, 1, 0.7, paint[1]);
            Box(thing, top + 1.04, 1.6, 1.4, 0.1, 0.8, paint[2]);
        }
        else
        {
            Box(thing, top + 1.1, 1.7, 0.09, 2.2, 0.09, paint[1]);
            Box(thing, top + 1.9, 1.7, 0.9, 0.07, 0.07, paint[1]);
        }
    }

    /// <summary>A plank on a tower. Beside another one the plank alone goes on.</summary>
    public void Ledge(double x, double top, double? beside = null)
    {
        // Reaches 0.75 past each end: x 4 beside 6 gives a plank from 3.25 to 6.75, and x alone
        // one 1.5 wide.
        double from = Math.Min(x, beside ?? x) - 0.75, to = Math.Max(x, beside ?? x) + 0.75;
        Box((from + to) / 2, top - 0.09, 0.3, to - from, 0.18, 1.7, paint[2]);
        if (beside is not null) return;
        Box(x, (top + Street) / 2, 1.3, 0.9, top - Street, 0.7, paint[1]);
        for (int floor = 0; floor < 5; floor++) Box(x, top - 1 - floor * 1.6, 0.93, 0.4, 0.7, 0.06, paint[3]);
    }

    /// <summary>From which somebody hangs.</summary>
    public void Rope(double x, double y)
    {
        // The rope's lower end is at y, its upper at y + 8, where the beam crosses.
        Box(x, y + 4, 0, 0.05, 8, 0.05, paint[1]);
        Box(x, y + 8, 1.2, 0.16, 0.16, 3, paint[1]);
    }

    /// <summary>An arm that holds a chain.</summary>
    public void Crane(double x, double y)
    {
        Box(x, y, 1.2, 0.24, 0.2, 2.8, paint[1]);
        // The post stands at the far end of the arm and runs from Street up to y.
        Box(x, (y + Street) / 2, 2.4, 0.4, y - Street, 0.4, paint[1]);
    }

    public string Mesh()
    {
        // Houses behind give the run its pace.
        double end = roofs.Max(r => r.to) + 16;
        // Seeded by level, so a level gets the same houses each time it is built.
        var chance = new Random(level);
        for (int row = 0; row < 2; row++)
            for (double x = -14; x < end;)
            {
                double wide = 3 + chance.NextDouble() * 3.5, top = -4.5 + row * 2 + chance.NextDouble() * 5.5, z = 7 + row * 8;
                // Spans from -26 up to top, far below Street, so no lower edge shows above the
                // street.
                Box(x + wide / 2, (top - 26) / 2, z, wide, top + 26, 3, paint[4 + row]);
                // Each row borrows the other row's wall colour for its roofs and windows, to stand
                // out from its own.
                Box(x + wide / 2, top, z, wide + 0.2, 0.22, 3.2, paint[5 - row]);
                for (double w = x + 0.8; w < x + wide - 0.5; w += 1.2)
                    for (int floor = 0; floor < 5; floor++) Box(w, top - 1.2 - floor * 1.7, z - 1.52, 0.5, 0.8, 0.05, paint[5 - row]);
                x += wide + 0.8 + chance.NextDouble() * 3;
            }
        return text.ToString();
    }

    /// <summary>Solid, for who falls.</summary>
    public string Ground() => string.Join(", ", roofs.Select(r => $"{{name: roof, layer: Ignore Raycast, at: {Figure.Text([(r.from + r.to) / 2, r.y - 1, 0])}, components: [{{type: BoxCollider, size: {Figure.Text([r.to - r.from, 2, 4])}}}]}}"));
}
