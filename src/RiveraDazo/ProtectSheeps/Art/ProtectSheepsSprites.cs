/*
 * Draws the figures, fences and boards of the sheep game and one meadow for each Hour. Sprites and
 * Pictures pair a name and a size in pixels with a painter. Painters work in a space of 100 by 100
 * whatever the size of the picture, so Placed can set a whole head or fence into a part of another
 * picture. The heads take their face as an argument, which gives one animal several moods. What is
 * painted later covers what came before, so the order of calls matters throughout.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Sheep, wolves and what stands on their meadow. Everybody looks to the right.</summary>
sealed class ProtectSheepsSprites : GameSprites
{
    /// <summary>Pixels of the meadow's picture in a cell, and its measures in cells; so much of it lies around the cells.</summary>
    const int Cell = 68, Columns = ProtectSheepsLevels.Columns, Rows = ProtectSheepsLevels.Rows;
    /// <summary>
    /// In cells: 9 columns leave (10.667 - 9) / 2 = 0.83 at each side, and 14 rows leave 18.963 -
    /// 1.17 - 14 = 3.79 above. ProtectSheepsLevels depends on these: at 0.36 a cell the picture
    /// measures its 3.84 by 6.8267, and (1.17 + 0.5 - 18.963 / 2) * 0.36 gives its Lowest of about
    /// -2.81. Change both together.
    /// </summary>
    const float Wide = 10.667f, High = 18.963f, Below = 1.17f;

    static readonly SKColor ink = Hue("ink"), wool = Hue("white"), woolEdge = new(0x8d, 0x92, 0xab), skin = new(0x4d, 0x47, 0x5e);
    static readonly SKColor fur = new(0x7c, 0x86, 0xa8), furEdge = new(0x3d, 0x42, 0x5e), muzzle = new(0xd9, 0xdd, 0xea);

    /// <summary>The meadow in the morning, in autumn and at sunset.</summary>
    sealed record Hour(uint Sky, uint Horizon, uint Hill, uint FarHill, uint Ground, uint Grass, uint OtherGrass, uint Blades, uint HedgeEdge, uint Hedge, uint OtherHedge);

    /// <summary>
    /// The position is the number in the picture's name, which the levels choose by, so another
    /// order changes the look of existing levels. All values of a row are plain numbers, and only
    /// their order ties them to the record's names.
    /// </summary>
    static readonly Hour[] Hours =
    [
        new(0x9adefb, 0xdcf5ff, 0x8dd48a, 0x7cc97c, 0x8fd15a, 0xb2e372, 0xa5db66, 0x7fc24a, 0x2b7d46, 0x46a554, 0x3b9850),
        new(0xffdf9e, 0xfff6dc, 0xe3cf7c, 0xd8ba66, 0xb9bf52, 0xdde388, 0xd2da7b, 0xaab550, 0xa34a26, 0xe58a3c, 0xd87634),
        new(0xf7a8b8, 0xffe0b8, 0x7fc4ae, 0x6bb39f, 0x5fae8e, 0x94dcb6, 0x87d2ab, 0x5cb08c, 0x7d3f8e, 0xbd7bd0, 0xae6cc2),
    ];

    protected override string Game => "protectsheeps";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("wool", 240, 200, Wool), new("shorn", 240, 200, Shorn), new("hoof", 50, 70, c => Leg(c, skin, ink)),
        new("calm", 160, 160, c => SheepHead(c, Calm)), new("afraid", 160, 160, c => SheepHead(c, Afraid)), new("glad", 160, 160, c => SheepHead(c, Glad)),
        new("wolf", 230, 180, WolfBody), new("tail", 120, 150, Tail), new("paw", 60, 70, c => Leg(c, fur, furEdge)),
        new("sly", 260, 220, c => WolfHead(c, Sly)), new("hungry", 260, 220, c => WolfHead(c, Hungry)), new("dizzy", 260, 220, c => WolfHead(c, Dizzy)),
        new("wig", 180, 110, Wig),
        new("stake", 160, 200, c => Fence(c, "orange", "brown")), new("post", 160, 200, c => Fence(c, "white", "slate")), new("stone", 180, 170, Stone),
        new("bank", 100, 100, c => c.DrawRoundRect(0, 0, 100, 100, 34, 34, Plain(new SKColor(0xf2, 0xdf, 0xa2)))),
        new("water", 100, 100, c => c.DrawRoundRect(0, 0, 100, 100, 30, 30, Plain(new SKColor(0x5b, 0xc8, 0xf2)))),
        new("wave", 100, 60, c => c.Path("M12 52 Q30 20 50 52 Q70 84 88 52", Plain(SKColors.White.WithAlpha(170)).Pen(9))),
        new("fluff", 80, 80, c => { foreach ((float x, float y) in new[] { (32f, 60f), (66f, 60f), (50f, 36f) }) c.DrawCircle(x, y, 27, Plain(SKColors.White)); }),
        new("no", 120, 120, c => c.Path("M22 22 L78 78 M78 22 L22 78", Plain(Hue("red")).Pen(20))),
        new("safe", 520, 300, Safe), new("lost", 520, 300, Lost),
    ];

    /// <summary>
    /// The casts cut 725.4 by 1289.5 down to 725 by 1289 pixels.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [.. Hours.Select((hour, i) => new Drawn("meadow" + i, (int)(Wide * Cell), (int)(High * Cell), c => Meadow(c, hour)))];

    /// <summary>Several shapes with one edge around all of them.</summary>
    static void Edged(SKCanvas c, SKColor edge, SKPaint fill, float pen, params string[] shapes)
    {
        // All edges come before all fills, so the fills cover the lines where shapes overlap and
        // one outline remains. Half of the pen lies outside a shape: a pen of 6 shows as 3.
        foreach (string shape in shapes) c.Path(shape, Plain(edge).Pen(pen));
        foreach (string shape in shapes) c.Path(shape, fill);
    }

    /// <summary>
    /// Two half ellipses, there and back: Oval(50, 52, 40, 38) starts at 10 52, runs 80 to the
    /// right and returns. Invariant culture matters, as a decimal comma would part one number into
    /// two.
    /// </summary>
    static string Oval(float x, float y, float wide, float high) => FormattableString.Invariant($"M{x - wide} {y} a{wide} {high} 0 1 0 {2 * wide} 0 a{wide} {high} 0 1 0 {-2 * wide} 0 Z");

    static void Leg(SKCanvas c, SKColor color, SKColor edge)
    {
        // The edge is what the smaller box leaves free: 10 at the sides, 4 above and 10 below. On
        // a picture of 50 by 70 that is 5 pixels at the sides and 7 at the foot.
        c.DrawRoundRect(16, 6, 68, 86, 30, 24, Plain(edge));
        c.DrawRoundRect(26, 10, 48, 72, 22, 20, Plain(color));
    }

    static void Wool(SKCanvas c)
    {
        // Seven curls form a ring, and the last, largest oval fills the middle that they leave
        // open.
        string[] curls = [Oval(26, 40, 19, 22), Oval(50, 28, 22, 21), Oval(74, 40, 19, 22), Oval(80, 62, 15, 19), Oval(60, 72, 20, 20), Oval(36, 73, 20, 19), Oval(19, 60, 14, 19), Oval(50, 52, 30, 28)];
        Edged(c, woolEdge, Filled(wool, new SKColor(0xe3, 0xe6, 0xf4), 25, 92), 6, curls);
        c.Path("M34 40 q8 -9 16 0 M56 56 q8 -9 16 0 M28 62 q8 -9 16 0", Plain(new SKColor(0xc3, 0xc8, 0xdc)).Pen(4));
    }

    /// <summary>Without its wool it wears dotted drawers.</summary>
    static void Shorn(SKCanvas c)
    {
        Edged(c, new SKColor(0xb8, 0x5f, 0x78), Filled(new SKColor(0xff, 0xd3, 0xd6), new SKColor(0xf7, 0xb0, 0xbc)), 6, Oval(52, 56, 34, 26));
        // Laid over the rear half of the body, hiding its edge there; the dots have to follow.
        Edged(c, Hue("red-dark"), Plain(Hue("red")), 5, "M22 46 Q18 60 26 74 Q38 86 52 82 L52 32 Q30 32 22 46 Z");
        foreach ((float x, float y) in new[] { (32f, 50f), (44f, 42f), (43f, 60f), (32f, 68f), (45f, 75f) }) c.DrawOval(x, y, 3.2f, 4, Plain(wool));
    }

    static void SheepHead(SKCanvas c, Action<SKCanvas> face)
    {
        Edged(c, ink, Plain(skin), 5, Oval(17, 48, 13, 7), Oval(85, 48, 11, 7), Oval(52, 56, 27, 34));
        // The wool lies over the top of the head and hides its edge. The face comes last, and its
        // numbers must fit this head.
        Edged(c, woolEdge, Plain(wool), 5, Oval(36, 24, 13, 12), Oval(54, 18, 14, 13), Oval(69, 26, 12, 11));
        face(c);
    }

    /// <summary>
    /// lookX and lookY move only the pupils, which stay inside the white while the shift is at most
    /// radius - pupil, as with 1 against 9 - 5 = 4 in Calm.
    /// </summary>
    static void Eyes(SKCanvas c, float radius, float pupil, float y = 50, float lookX = 0, float lookY = 0)
    {
        foreach (float x in new[] { 42f, 65f })
        {
            c.DrawCircle(x, y, radius, Plain(SKColors.White));
            c.DrawCircle(x + lookX, y + lookY, pupil, Plain(ink));
        }
    }

    static void Calm(SKCanvas c)
    {
        Eyes(c, 9, 5, lookX: 1);
        c.Path("M46 74 Q54 81 62 74", Plain(Hue("pink-light")).Pen(4));
    }

    static void Afraid(SKCanvas c)
    {
        // Larger whites and smaller pupils than in Calm make the stare.
        Eyes(c, 12, 3.6f, lookY: -1);
        c.Path(Oval(54, 77, 7, 8), Plain(Hue("red-dark")));
        c.Path("M88 10 Q98 26 88 30 Q78 26 88 10 Z", Plain(Hue("sky")));
    }

    static void Glad(SKCanvas c)
    {
        c.Path("M33 53 Q42 40 50 53 M58 53 Q66 40 74 53", Plain(SKColors.White).Pen(5));
        c.Path("M40 66 Q54 70 68 66 Q66 86 54 86 Q42 86 40 66 Z", Plain(Hue("red")));
        foreach (float x in new[] { 32f, 76f }) c.DrawOval(x, 63, 6, 4, Plain(Hue("pink", 0.7f)));
    }

    static void WolfBody(SKCanvas c)
    {
        Edged(c, furEdge, Filled(fur, new SKColor(0x67, 0x70, 0x92)), 6, Oval(50, 52, 40, 38));
        c.Path(Oval(62, 66, 22, 20), Plain(muzzle));
    }

    static void Tail(SKCanvas c)
    {
        // Inside this method the name means this path and not the class whose helpers are imported
        // above.
        const string Brush = "M88 92 Q40 90 16 52 Q4 26 24 8 Q36 26 56 34 Q88 48 94 78 Z";
        Edged(c, furEdge, Plain(fur), 8, Brush);
        c.Path("M16 48 Q6 26 24 10 Q34 24 46 31 Q28 32 16 48 Z", Plain(muzzle));
    }

    static void WolfHead(SKCanvas c, Action<SKCanvas> face)
    {
        // Two ears, the skull and the snout share one outline, so no line parts the snout from the
        // head.
        Edged(c, furEdge, Filled(fur, new SKColor(0x6f, 0x79, 0x9b)), 5, "M12 40 L10 4 L36 22 Z", "M40 22 L54 2 L62 32 Z", Oval(36, 50, 30, 34), "M50 38 Q80 36 92 48 Q98 62 84 68 Q66 76 46 76 Z");
        c.Path("M16 28 L15 13 L27 22 Z M46 20 L53 10 L57 24 Z", Plain(Hue("pink-light")));
        c.Path("M30 80 Q14 70 26 62 Q48 56 90 58 Q92 66 82 68 Q64 78 46 82 Z", Plain(muzzle));
        face(c);
        // The nose follows the face, so whatever a face paints at this place ends up beneath it.
        c.DrawOval(90, 46, 8, 9, Plain(ink));
        c.DrawOval(88, 42, 2.6f, 2.6f, Plain(SKColors.White.WithAlpha(200)));
    }

    static void WolfEyes(SKCanvas c, float pupil)
    {
        foreach (float x in new[] { 38f, 57f })
        {
            c.DrawOval(x, 40, 8, 10, Plain(new SKColor(0xff, 0xee, 0x9a)));
            // Pupils sit 2.5 to the right, the way the wolf looks. The widest in use, 4.2, reaches
            // 6.7 of the eye's 8.
            c.DrawOval(x + 2.5f, 42, pupil, pupil * 1.2f, Plain(ink));
        }
        c.Path("M28 25 L45 33 M67 27 L52 33", Plain(furEdge).Pen(5));
    }

    static void Sly(SKCanvas c)
    {
        WolfEyes(c, 3.4f);
        c.Path("M50 70 Q70 72 88 58", Plain(furEdge).Pen(3.6f));
        c.Path("M70 69 L73 78 L78 66 Z", Plain(SKColors.White));
    }

    static void Hungry(SKCanvas c)
    {
        WolfEyes(c, 4.2f);
        // The open mouth comes first, then tongue and teeth, which lie inside it.
        Edged(c, furEdge, Plain(Hue("red-dark")), 4, "M46 66 Q70 68 88 60 Q86 88 64 94 Q48 92 46 66 Z");
        c.Path("M58 84 Q70 74 80 80 Q74 92 64 93 Q58 92 58 84 Z", Plain(Hue("pink")));
        c.Path("M52 67 L56 76 L61 67 Z M72 66 L77 75 L82 63 Z", Plain(SKColors.White));
    }

    static void Dizzy(SKCanvas c)
    {
        foreach (float x in new[] { 38f, 57f })
        {
            c.DrawOval(x, 40, 9, 11, Plain(SKColors.White));
            c.Path(FormattableString.Invariant($"M{x - 5} 34 L{x + 5} 46 M{x + 5} 34 L{x - 5} 46"), Plain(ink).Pen(3.4f));
        }
        c.Path("M50 74 Q57 66 64 73 Q71 79 80 68", Plain(furEdge).Pen(3.6f));
        // Wider than the nose of 8 by 9 that WolfHead sets on it afterwards, so a red rim stays
        // visible around the black.
        c.DrawOval(90, 44, 12, 13, Plain(Hue("red")));
    }

    /// <summary>What a wolf makes of a sheep.</summary>
    static void Wig(SKCanvas c) =>
        Edged(c, woolEdge, Filled(wool, new SKColor(0xe3, 0xe6, 0xf4)), 6, Oval(22, 66, 16, 24), Oval(36, 38, 20, 28), Oval(62, 34, 20, 27), Oval(80, 62, 15, 24), Oval(50, 56, 26, 28));

    /// <summary>A piece of fence as wide as its cell, so that neighbours join.</summary>
    static void Fence(SKCanvas c, string wood, string edge)
    {
        // Only "brown" as edge and "white" as wood are told apart: any other edge gives slate, and
        // any other wood the orange planks.
        SKColor line = Hue(edge == "brown" ? "brown-dark" : "slate");
        SKPaint face = wood == "white" ? Filled(Hue("white"), new SKColor(0xdd, 0xe0, 0xe8)) : Filled(Mix("orange-light", "yellow", 0.3f), Mix("orange", "brown", 0.35f));
        c.DrawOval(50, 93, 48, 6, Plain(ink.WithAlpha(50)));
        // With a pen of 4 the edges reach from -1 to 101, past both sides of the picture, so the
        // bars run on into the next cell.
        string[] bars = ["M1 40 H99 V52 H1 Z", "M1 68 H99 V80 H1 Z"];
        foreach (string bar in bars) { c.Path(bar, Plain(line).Pen(4)); c.Path(bar, face); }
        // Planks cover the bars. They are 20 wide and 10 apart, and their edge takes 3 on each
        // side, so each can be finished before the next.
        foreach (int x in new[] { 10, 40, 70 })
        {
            string plank = $"M{x} 94 V20 L{x + 10} 6 L{x + 20} 20 V94 Z";
            c.Path(plank, Plain(line).Pen(6));
            c.Path(plank, face);
        }
    }

    static void Stone(SKCanvas c)
    {
        c.DrawOval(50, 88, 46, 10, Plain(ink.WithAlpha(50)));
        Edged(c, new SKColor(0x5a, 0x60, 0x74), Filled(new SKColor(0xc4, 0xca, 0xd8), new SKColor(0x8e, 0x96, 0xac)), 6, "M12 84 Q2 56 22 34 Q40 8 66 18 Q94 34 92 70 Q92 88 74 90 H24 Q14 90 12 84 Z");
        c.Path("M26 46 Q38 26 56 28", Plain(SKColors.White.WithAlpha(150)).Pen(7));
        // The moss comes last and hides the stone's edge at the lower left.
        c.Path("M16 78 Q30 66 44 78 Q40 90 24 88 Z", Plain(new SKColor(0x7d, 0xc2, 0x56)));
    }

    static void Placed(SKCanvas c, float x, float y, float wide, float high, Action<SKCanvas> paint)
    {
        // Save and Restore keep the shift and scale from what is drawn next. Translate has to come
        // before Scale, or x and y would be scaled as well. With 58, 48, 34, 46 the painter's 0 to
        // 100 becomes 58 to 92 across and 48 to 94 down.
        c.Save();
        c.Translate(x, y);
        c.Scale(wide / 100, high / 100);
        paint(c);
        c.Restore();
    }

    static void Board(SKCanvas c, SKColor color, SKColor edge)
    {
        c.DrawRoundRect(2, 3, 96, 94, 9, 15, Plain(edge));
        c.DrawRoundRect(4, 6, 92, 86, 7, 12, Plain(color));
    }

    static void Safe(SKCanvas c)
    {
        Board(c, Hue("yellow-light"), Hue("orange"));
        // The board has 520 by 300 pixels, so 27 by 47 makes about 140 by 141, and the heads stay
        // as square as in their own picture.
        foreach ((float x, float y) in new[] { (8f, 18f), (66f, 18f), (36.5f, 10f) }) Placed(c, x, y, 27, 47, c => SheepHead(c, Glad));
        // Six pieces of 15 join from 5 to 95. They start at 52 and cover the lower part of the
        // heads, which puts the sheep behind the fence.
        for (int i = 0; i < 6; i++) Placed(c, 5 + i * 15, 52, 15, 38, c => Fence(c, "orange", "brown"));
    }

    static void Lost(SKCanvas c)
    {
        Board(c, new SKColor(0xcf, 0xe9, 0xfb), Hue("blue"));
        Placed(c, 10, 24, 44, 66, c => WolfHead(c, Sly));
        // Painted after the wolf's head, so that the wool sits on top of it.
        Placed(c, 10, 8, 34, 32, Wig);
        Placed(c, 58, 48, 34, 46, Shorn);
        Placed(c, 72, 26, 22, 38, c => SheepHead(c, Afraid));
    }

    /// <summary>
    /// The table's colours have no alpha and would be invisible: 0x9adefb becomes 0xff9adefb.
    /// </summary>
    static SKColor Of(uint color) => new(0xff000000 | color);

    static void Meadow(SKCanvas c, Hour hour)
    {
        // From here on 1 is a cell, about 68 pixels both ways, instead of a hundredth of the
        // picture.
        c.Scale(100 / Wide, 100 / High);
        float left = (Wide - Columns) / 2, top = High - Below - Rows, bottom = top + Rows;
        // Sky and hills behind the last hedge.
        c.DrawRect(0, 0, Wide, top - 0.2f, Filled(Of(hour.Sky), Of(hour.Horizon), 0, top));
        c.DrawOval(1.5f, top + 0.4f, 4.5f, 2.2f, Plain(Of(hour.Hill)));
        c.DrawOval(8.5f, top + 0.5f, 5, 2.7f, Plain(Of(hour.FarHill)));
        foreach ((float x, float y, float size) in new[] { (1.9f, 1.7f, 0.5f), (8.4f, 2.3f, 0.42f) })
            foreach ((float dx, float dy, float r) in new[] { (-1.1f, 0.2f, 0.7f), (0, -0.2f, 1f), (1.1f, 0.15f, 0.75f) }) c.DrawCircle(x + dx * size, y + dy * size, r * size, Plain(SKColors.White.WithAlpha(220)));

        // Hides the lower part of the hills: the first reaches from top - 1.8 to top + 2.6 and
        // shows only above top - 0.5. What is too high is cut off at the picture's end.
        c.DrawRect(0, top - 0.5f, Wide, High, Plain(Of(hour.Ground)));
        // A checkerboard of two greens. Squares of 1.01 overlap a little, so no seam of ground
        // shines through.
        for (int row = 0; row < Rows; row++)
            for (int column = 0; column < Columns; column++)
                c.DrawRect(left + column, top + row, 1.01f, 1.01f, Plain((row + column) % 2 == 0 ? Of(hour.Grass) : Of(hour.OtherGrass)));

        // Grass and flowers here and there.
        for (int i = 0; i < 34; i++)
        {
            // Fixed fractions scatter the plants without chance, so each run paints the same
            // picture. Across, a step is 0.618 * 9 = 5.56, and the remainder by 8.6 gives 0, 5.56,
            // 2.52 and so on, which keeps x between 0.2 and 8.8 cells from the left.
            float x = left + 0.2f + i * 0.618f * Columns % (Columns - 0.4f), y = top + 0.3f + i * 0.4142f * Rows % (Rows - 0.5f);
            if (i % 4 > 0) c.Path(FormattableString.Invariant($"M{x} {y} l-0.09 -0.16 M{x} {y} v-0.2 M{x} {y} l0.09 -0.16"), Plain(Of(hour.Blades)).Pen(0.045f));
            else
            {
                // Every fourth plant is a flower, white and pink in turn. A step of 1.257 is a
                // fifth of a full turn, which spreads the five petals evenly.
                for (int petal = 0; petal < 5; petal++) c.DrawCircle(x + 0.07f * MathF.Sin(petal * 1.257f), y + 0.07f * MathF.Cos(petal * 1.257f), 0.05f, Plain(i % 8 == 0 ? SKColors.White : Hue("pink-light")));
                c.DrawCircle(x, y, 0.045f, Plain(Hue("yellow")));
            }
        }

        void Bush(float x, float y, float r, int i)
        {
            c.DrawCircle(x, y, r, Plain(Of(hour.HedgeEdge)));
            // Smaller by 0.08 and raised by 0.05, it leaves a dark rim of 0.03 above and 0.13
            // below, like a shadow.
            c.DrawCircle(x, y - 0.05f, r - 0.08f, Plain(i % 2 == 0 ? Of(hour.Hedge) : Of(hour.OtherHedge)));
            if (i % 3 == 0) c.DrawCircle(x + 0.15f, y - 0.2f, 0.09f, Plain(i % 2 == 0 ? Hue("pink") : Hue("yellow")));
        }
        for (int i = 0; i < 14; i++) Bush(i * 0.82f, top - 0.42f + i % 3 * 0.06f, 0.62f, i);
        for (int i = 0; i < 22; i++)
        {
            // Centres half a cell outside with a radius of 0.47 keep the hedge 0.03 clear of the
            // cells. The last stands 21 * 0.68 = 14.28 below top, just past the 14 rows.
            Bush(left - 0.5f, top + i * 0.68f, 0.47f, i);
            // Adding 3 swaps the two greens against the left hedge but leaves the blossoms at the
            // same heights.
            Bush(Wide - left + 0.5f, top + i * 0.68f, 0.47f, i + 3);
        }
        // The second row stands 0.6 lower and 0.3 further left and is painted over the first, so
        // it seems nearer and fills its gaps.
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 15; i++) Bush(i * 0.78f - row * 0.3f, bottom + 0.52f + row * 0.6f, 0.55f, i + row * 2);
    }
}
