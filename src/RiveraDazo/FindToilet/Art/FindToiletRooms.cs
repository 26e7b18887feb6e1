/*
 * Paints the walls of a house and three landscapes from plain shapes and named hues. All lists the
 * rooms: Room and Wide lay down Walls and then put furniture before them, Bath paints its own
 * tiles, and Roof is a strip with a scale of its own. Painted lets rooms count in units of 330 or
 * 660 by 220. Town, Beach and Forest are called from outside with a canvas of 100 x 100 and build
 * up from the sky to the ground, so that each layer hides the lower edge of the one behind.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Rooms with soft furniture high up on the wall, so that what matters stands out before them; and the land around.</summary>
static class FindToiletRooms
{
    /// <summary>
    /// Units of the room, not pixels. The floor takes the lowest 14, so the wall ends at y = 206.
    /// </summary>
    const int Width = 330, Height = 220, Floor = 14;

    /// <summary>
    /// Things are painted in the order given. A Board and what stands on it get the same y, and
    /// that alone puts pots and books on the board.
    /// </summary>
    public static IEnumerable<Drawn> All =>
    [
        Room("room0", "yellow", "orange", c => { Picture(c, 40, 40, "sky"); Lamp(c, 165, "orange"); Picture(c, 240, 46, "pink"); }),
        Room("room1", "green", "teal", c => { Board(c, 34, 84); Pot(c, 52, 84, "red"); Pot(c, 88, 84, "yellow"); Lamp(c, 165, "green"); Board(c, 216, 70); Pot(c, 240, 70, "violet"); Pot(c, 276, 70, "orange"); }),
        Room("room2", "violet", "purple", c => { Window(c, 44, 34); Lamp(c, 165, "violet"); Window(c, 226, 34); }),
        Room("room3", "orange", "red", c => { Board(c, 30, 76); Books(c, 36, 76); Lamp(c, 165, "red"); Board(c, 220, 92); Books(c, 228, 92); }),
        Room("room4", "sky", "blue", c => { Bunting(c); Picture(c, 140, 60, "yellow"); }),
        Room("room5", "pink", "purple", c => { Picture(c, 36, 42, "teal"); Lamp(c, 165, "pink"); Plant(c, 262); Plant(c, 296); }),
        Room("room6", "lime", "green", c => { Plant(c, 40); Plant(c, 78); Window(c, 132, 30); Plant(c, 256); Plant(c, 292); }),
        Room("room7", "teal", "sky", c => { Picture(c, 44, 50, "orange"); Lamp(c, 165, "teal"); Board(c, 220, 78); Pot(c, 244, 78, "pink"); Pot(c, 280, 78, "lime"); }),
        Bath("bath", Width), Bath("bigbath", Width * 2), Wide("big0", "orange", "brown"), Wide("big1", "purple", "violet"), Roof(),
    ];

    /// <summary>
    /// One unit becomes 1.5 pixels: 330 x 220 gives 495 x 330, and a double room 990 x 330. The
    /// division is in whole numbers, so an odd width would lose half a pixel.
    /// </summary>
    static Drawn Painted(string name, int width, Action<SKCanvas> paint) => new(name, width * 3 / 2, Height * 3 / 2, c =>
    {
        c.Scale(100f / width, 100f / Height);
        paint(c);
    });

    static Drawn Room(string name, string wall, string floor, Action<SKCanvas> things) => Painted(name, Width, c =>
    {
        Walls(c, wall, floor, Width);
        things(c);
    });

    static Drawn Wide(string name, string wall, string floor) => Painted(name, Width * 2, c =>
    {
        Walls(c, wall, floor, Width * 2);
        // The second round adds 330 to each x, so the lamps hang at 165 and 495, in the middle of
        // either half.
        for (int i = 0; i < 2; i++)
        {
            Window(c, 60 + i * Width, 34);
            Lamp(c, 165 + i * Width, wall);
            Picture(c, 232 + i * Width, 46, i == 0 ? "teal" : "pink");
        }
    });

    static void Walls(SKCanvas c, string wall, string floor, int width)
    {
        // Hue names are put together from parts: a wall colour needs a "-light" entry, a floor
        // colour both "-light" and "-dark".
        c.DrawRect(0, 0, width, Height, Filled(Mix(wall + "-light", "white", 0.15f), Mix(wall + "-light", "white", 0.45f), 0, Height));
        // Stripes of 12 at every 30. As 330 is eleven times 30, the pattern runs on evenly across
        // the middle of a double room.
        for (int x = 15; x < width; x += 30) c.DrawRect(x, 0, 12, Height, Plain(Hue("white", 0.28f)));
        // A skirting board from 194 to 206, ending where the floor begins.
        c.DrawRect(0, Height - Floor - 12, width, 12, Plain(Hue("white", 0.85f)));
        c.DrawRect(0, Height - Floor, width, Floor, Plain(Mix(floor + "-dark", floor, 0.35f)));
        c.DrawRect(0, Height - Floor, width, 4, Plain(Mix(floor, floor + "-light", 0.4f)));
        // Light from above, and the edge of the ceiling.
        c.DrawRect(0, 0, width, 5, Plain(Hue("ink", 0.12f)));
    }

    /// <summary>Tiles, a mirror and a mat: seen from afar, this is the one.</summary>
    static Drawn Bath(string name, int width) => Painted(name, width, c =>
    {
        c.DrawRect(0, 0, width, Height, Filled(Mix("sky-light", "white", 0.3f), Mix("sky-light", "white", 0.6f), 0, Height));
        // Nine rows of 24 reach 216, past the floor's edge at 206, and the floor drawn afterwards
        // covers the rest. The extra column closes the right side: 330 / 24 gives 13, and 14
        // columns reach 336. Tiles whose x + y divides by 5 are blue, which makes slanting lines.
        for (int y = 0; y < 9; y++)
            for (int x = 0; x < width / 24 + 1; x++)
                c.DrawRoundRect(x * 24 + 1.5f, y * 24 + 1.5f, 21, 21, 4, 4, Plain((x + y) % 5 == 0 ? Hue("sky", 0.45f) : Hue("white", 0.75f)));
        c.DrawRect(0, Height - Floor, width, Floor, Plain(Mix("blue-dark", "blue", 0.5f)));
        c.DrawRect(0, Height - Floor, width, 4, Plain(Hue("sky")));
        // The mirror has a fixed place, so in the double bath it also hangs at the far left.
        c.DrawOval(60, 70, 26, 34, Plain(Hue("white")));
        c.DrawOval(60, 70, 21, 29, Filled(Hue("sky-light"), Hue("white"), 40, 100));
        c.Path("M50 80 L64 56 M60 86 L72 66", Plain(Hue("white", 0.9f)).Pen(4));
    });

    /// <summary>
    /// Does without Painted, which fixes the height at 220; here one unit is one pixel.
    /// </summary>
    static Drawn Roof() => new("roof", 990, 24, c =>
    {
        c.Scale(100f / 990, 100f / 24);
        c.DrawRect(0, 0, 990, 24, Plain(Hue("red-dark")));
        // 33 tiles of 30 fill the 990. They begin at -8, so their upper round corners fall outside
        // the picture, and they end at 18, which leaves 6 of dark red beneath.
        for (int i = 0; i < 33; i++) c.DrawRoundRect(i * 30 + 1, -8, 28, 26, 8, 8, Plain(Mix("red", "orange", i % 2 * 0.25f)));
    });

    static void Picture(SKCanvas c, float x, float y, string hue)
    {
        c.DrawRoundRect(x, y, 54, 44, 4, 4, Plain(Mix("brown", "brown-light", 0.4f)));
        c.DrawRect(x + 5, y + 5, 44, 34, Plain(Mix(hue + "-light", "white", 0.3f)));
        // The hills stand on y + 39, the lower edge of the inner picture (5 + 34).
        c.Path(FormattableString.Invariant($"M{x + 5} {y + 39} L{x + 18} {y + 20} L{x + 28} {y + 31} L{x + 37} {y + 24} L{x + 49} {y + 39} Z"), Plain(Mix(hue, hue + "-light", 0.5f)));
        c.DrawCircle(x + 39, y + 14, 4.5f, Plain(Hue("yellow")));
    }

    static void Window(SKCanvas c, float x, float y)
    {
        c.DrawRoundRect(x, y, 62, 66, 6, 6, Plain(Hue("white")));
        c.DrawRect(x + 6, y + 6, 50, 54, Filled(Hue("sky"), Hue("sky-light"), y, y + 66));
        // The cloud goes between the sky and the bars, so that the bars cross it.
        c.DrawOval(x + 26, y + 34, 14, 6, Plain(Hue("white", 0.9f)));
        c.DrawRect(x + 29, y + 6, 4, 54, Plain(Hue("white")));
        c.DrawRect(x + 6, y + 31, 50, 4, Plain(Hue("white")));
    }

    /// <summary>
    /// Here x is the middle of the lamp, not its left edge, and the height is fixed because it
    /// hangs from the ceiling.
    /// </summary>
    static void Lamp(SKCanvas c, float x, string hue)
    {
        c.DrawRect(x - 1, 0, 2, 20, Plain(Hue("slate")));
        c.Path(FormattableString.Invariant($"M{x - 8} 18 H{x + 8} L{x + 20} 36 H{x - 20} Z"), Plain(Mix(hue, hue + "-light", 0.3f)));
        c.DrawOval(x, 37, 9, 5, Plain(Hue("yellow-light")));
        // The light widens from 36 across at y = 40 to 92 at y = 120 and fades to nothing on the
        // way, so no lower edge shows.
        c.Path(FormattableString.Invariant($"M{x - 18} 40 H{x + 18} L{x + 46} 120 H{x - 46} Z"), Filled(Hue("yellow-light", 0.5f), Hue("yellow-light", 0), 40, 120));
    }

    static void Board(SKCanvas c, float x, float y) => c.DrawRoundRect(x, y, 82, 6, 3, 3, Plain(Mix("brown", "brown-light", 0.4f)));

    /// <summary>
    /// The pot's foot is at y and all of it is drawn upwards from there; x is its left side.
    /// </summary>
    static void Pot(SKCanvas c, float x, float y, string hue)
    {
        c.DrawRoundRect(x, y - 20, 26, 20, 6, 6, Plain(Mix(hue, hue + "-light", 0.5f)));
        c.DrawRoundRect(x - 2, y - 24, 30, 5, 2, 2, Plain(Hue(hue)));
        c.DrawCircle(x + 13, y - 26, 3, Plain(Hue(hue)));
    }

    static void Books(SKCanvas c, float x, float y)
    {
        string[] hues = ["teal", "red", "yellow", "violet", "green", "orange"];
        // The term i * 5 % 9 gives 0, 5, 1, 6, 2, 7, so the books are 26, 31, 27, 32, 28 and 33
        // high. It is also taken off the top, which keeps every foot on y.
        for (int i = 0; i < 6; i++) c.DrawRoundRect(x + i * 11, y - 26 - i * 5 % 9, 9, 26 + i * 5 % 9, 2, 2, Plain(Mix(hues[i], hues[i] + "-light", 0.5f)));
    }

    static void Plant(SKCanvas c, float x)
    {
        c.DrawRect(x - 0.7f, 0, 1.4f, 34, Plain(Hue("slate", 0.6f)));
        c.Path(FormattableString.Invariant($"M{x - 13} 34 H{x + 13} L{x + 8} 52 H{x - 8} Z"), Plain(Mix("orange", "brown-light", 0.4f)));
        // A small q counts from the leaf's start: the middle leaf falls straight by 38, the outer
        // ones by 38 - 8 = 30 while they swing out by 12.
        foreach (int side in new[] { -1, 0, 1 }) c.Path(FormattableString.Invariant($"M{x + side * 7} 34 q{side * 14} 14 {side * 12} {38 - Math.Abs(side) * 8}"), Plain(Hue("green")).Pen(5));
    }

    static void Bunting(SKCanvas c)
    {
        c.Path("M0 16 Q82 52 165 20 Q248 52 330 16", Plain(Hue("slate", 0.6f)).Pen(2));
        string[] hues = ["red", "yellow", "green", "pink", "orange"];
        for (int i = 0; i < 10; i++)
        {
            // Follows the string above, which hangs from both ends and the middle. The sine is 0
            // at x = 165 and largest at 82.5, where y = 35 meets the string's lowest part; past
            // the middle it turns negative, hence Abs. A change to the string needs one here too.
            float x = 18 + i * 32.5f, y = 18 + 17 * MathF.Abs(MathF.Sin(x / 165 * MathF.PI));
            c.Path(FormattableString.Invariant($"M{x - 9} {y} H{x + 9} L{x} {y + 19} Z"), Plain(Mix(hues[i % 5], hues[i % 5] + "-light", 0.3f)));
        }
    }

    // The land around the house, on a square of 100 that is drawn 540 x 960.

    static void Sky(SKCanvas c, SKColor above, SKColor below)
    {
        c.DrawRect(0, 0, 100, 100, Filled(above, below, 0, 62));
        // Five clouds of three ovals each, whose offsets and radii grow with the cloud's size. A
        // unit is 5.4 pixels wide but 9.6 high, so the factor 0.36 looks like 0.64.
        foreach ((float x, float y, float size) in new[] { (16f, 9f, 1f), (82f, 15f, 1.2f), (50f, 4f, 0.7f), (8f, 31f, 0.8f), (94f, 38f, 0.9f) })
            foreach ((float dx, float dy, float r) in new[] { (-7f, 0.6f, 6f), (0f, -0.8f, 8f), (7f, 0.6f, 6f) })
                c.DrawOval(x + dx * size, y + dy * size, r * size, r * size * 0.36f, Plain(SKColors.White.WithAlpha(215)));
    }

    static void Trees(SKCanvas c, SKColor crown, SKColor lit, float ground, params float[] places)
    {
        foreach (float x in places)
        {
            // The trunk reaches half a unit below the ground line. Callers paint the ground after
            // the trees, which hides the feet.
            c.DrawRect(x - 1, ground - 8, 2, 8.5f, Plain(Hue("brown")));
            c.DrawOval(x, ground - 11, 9, 6.5f, Plain(crown));
            c.DrawOval(x - 2.5f, ground - 13, 5, 3, Plain(lit));
        }
    }

    public static void Town(SKCanvas c)
    {
        Sky(c, Mix("sky", "sky-light", 0.3f), Mix("sky-light", "white", 0.6f));
        c.Path("M0 58 Q20 49 46 55 Q74 47 100 56 V70 H0 Z", Plain(Mix("green-light", "teal-light", 0.4f)));
        Trees(c, Hue("green"), Mix("green", "lime", 0.6f), 62, 4, 18, 86, 98);
        c.DrawRect(0, 61, 100, 39, Filled(Mix("lime", "green", 0.3f), Mix("green", "lime", 0.25f), 61, 100));
        // A paved way towards us.
        c.DrawRect(0, 70, 100, 30, Filled(Mix("cream", "orange-light", 0.35f), Mix("cream", "orange-light", 0.7f), 70, 100));
        for (int row = 0; row < 6; row++)
        {
            // The rows begin at 70, 72.6, 76.4, 81.4, 87.6 and 95: each is deeper than the one
            // before, so the paving seems to come nearer.
            float y = 70 + row * row * 0.6f + row * 2;
            c.DrawRect(0, y, 100, 0.35f, Plain(Hue("brown-light", 0.8f)));
            for (int i = -4; i < 16; i++)
            {
                // This is the formula of y for row + 1, so the two must change together. For the
                // last row it gives 103.6, past the lower edge, so no gap is left.
                float spread = 1 + row * 0.2f, next = 70 + (row + 1) * (row + 1) * 0.6f + (row + 1) * 2;
                // Joints lean away from x = 50 and shift by half a stone in odd rows. In row 0, i
                // = 6 runs from 55.5 at the top to 56.6 at the bottom, which is where a spread of
                // 1.2 takes over in the next row.
                c.Path(FormattableString.Invariant($"M{50 + (i - 5.5f + row % 2 * 0.5f) * 11 * spread} {y} L{50 + (i - 5.5f + row % 2 * 0.5f) * 11 * (spread + 0.2f)} {next}"), Plain(Hue("brown-light", 0.8f)).Pen(0.5f));
            }
        }
    }

    public static void Beach(SKCanvas c)
    {
        Sky(c, Mix("sky", "teal-light", 0.5f), Mix("yellow-light", "white", 0.3f));
        c.DrawCircle(80, 27, 7, Plain(Hue("yellow-light")));
        c.DrawRect(0, 54, 100, 12, Filled(Hue("teal"), Mix("teal-light", "sky", 0.2f), 54, 66));
        // Multiplying by 37 and keeping the rest of 100 scatters the ripples: x is 6, 43, 80, 17,
        // 54 and so on. It looks random but comes out the same each time.
        for (int i = 0; i < 9; i++) c.DrawOval(6 + i * 37 % 100, 56 + i * 1.1f, 5, 0.3f, Plain(Hue("white", 0.7f)));
        // The sand comes after the water and gives it a curved shore.
        c.Path("M0 65 Q30 61 58 64 Q82 66 100 62 V100 H0 Z", Filled(Mix("yellow-light", "cream", 0.3f), Mix("orange-light", "yellow", 0.4f), 62, 100));
        for (int i = 0; i < 22; i++) c.DrawOval(i * 43 % 100, 69 + i * 1.4f, 3.5f, 0.35f, Plain(Hue("orange", 0.25f)));
        foreach (int x in new[] { 5, 95 })
        {
            // Both palms lean inwards: the one at 5 has its crown at 10, the one at 95 at 90. The
            // leaves must start from that same point.
            int lean = x < 50 ? 1 : -1;
            c.Path(FormattableString.Invariant($"M{x} 68 Q{x + lean * 2} 58 {x + lean * 5} 50"), Plain(Hue("brown")).Pen(2.4f));
            foreach ((int dx, int dy) in new[] { (-13, 4), (-9, -3), (0, -5), (9, -3), (13, 4) })
                c.Path(FormattableString.Invariant($"M{x + lean * 5} 50 q{dx * 0.6f} {dy - 2.5f} {dx} {dy}"), Plain(Hue("green")).Pen(2.2f));
        }
    }

    public static void Forest(SKCanvas c)
    {
        Sky(c, Mix("orange-light", "pink-light", 0.4f), Mix("yellow-light", "white", 0.4f));
        c.Path("M0 56 L14 44 L30 55 L50 42 L70 55 L86 45 L100 56 V70 H0 Z", Plain(Mix("violet-light", "pink-light", 0.5f)));
        Trees(c, Hue("orange"), Hue("yellow"), 63, 2, 30, 74, 90);
        // The second row stands 2 lower and is drawn later, so it comes out in front.
        Trees(c, Mix("red", "orange", 0.4f), Hue("orange"), 65, 14, 60, 99);
        c.DrawRect(0, 63, 100, 37, Filled(Mix("yellow-dark", "lime", 0.35f), Hue("yellow-dark"), 63, 75));
        for (int i = 0; i < 9; i++)
        {
            // Nine boards of 3.4 reach from 70 to 100.6, just past the lower edge.
            float y = 70 + i * 3.4f;
            c.DrawRect(0, y, 100, 3.4f, Plain(Mix("brown-light", "orange-light", i % 2 == 0 ? 0.45f : 0.3f)));
            c.DrawRect(0, y, 100, 0.35f, Plain(Hue("brown")));
            // Joints fall at 11, 48, 85, 22 and so on, so those of neighbouring boards do not line
            // up.
            c.DrawRect((i * 37 + 11) % 100, y, 0.5f, 3.4f, Plain(Hue("brown")));
        }
    }
}
