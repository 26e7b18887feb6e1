/*
 * Draws the game's pictures with Skia: round faces with a feeling each, a heart, a drop, an
 * hourglass, and one answer for each level. Sprites and Pictures pair a name and a pixel size with
 * a drawing that works in a space 100 units wide and high. For an answer, SlidePoolRules first
 * solves the level's rows; Answer then paints the board through Deck and sets the swipes under it
 * as arrows.
 */
using SkiaSharp;
using SlidePoolEnter;

namespace Art;

/// <summary>What people feel when they fall, and the answer to each level, drawn from its sheet.</summary>
sealed class SlidePoolSprites : GameSprites
{
    protected override string Game => "slidepool";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("shock", 140, 140, c => Bubble(c, b => { Eyes(b, 8, 11, 3); b.DrawOval(50, 66, 9, 12, Brush.Plain(Toon.Ink)); })),
        new("cross", 140, 140, c => Bubble(c, b => { b.Stroke("M26 34 L44 42 M74 34 L56 42", 6); Eyes(b, 5, 6, 0); b.Stroke("M36 70 Q50 58 64 70", 6); }, "red")),
        new("cry", 140, 140, c => Bubble(c, b => { b.Stroke("M26 46 Q34 38 42 46 M58 46 Q66 38 74 46", 5.5f); b.DrawOval(50, 67, 13, 10, Brush.Plain(Toon.Ink)); foreach (int x in new[] { 27, 73 }) b.DrawOval(x, 62, 5, 11, Brush.Plain(Toon.Hue("sky"))); })),
        new("dizzy", 140, 140, c => Bubble(c, b => { b.Stroke("M27 36 L43 52 M43 36 L27 52 M57 36 L73 52 M73 36 L57 52", 5.5f); b.Stroke("M32 70 Q38 62 44 70 T56 70 T68 70", 5); }, "lime")),
        new("wow", 140, 140, c => Bubble(c, b => { b.Stroke("M26 47 Q34 36 42 47 M58 47 Q66 36 74 47", 5.5f); b.Path("M30 58 L70 58 Q66 82 50 82 Q34 82 30 58 Z", Brush.Plain(Toon.Ink)); b.DrawOval(50, 76, 9, 5, Brush.Plain(Toon.Hue("pink"))); })),
        new("heart", 140, 140, c => c.Shape("M50 88 C10 60 8 40 12 28 C18 10 42 12 50 32 C58 12 82 10 88 28 C92 40 90 60 50 88 Z", Toon.Hue("pink"), 5)),
        new("drop", 60, 60, c => c.Path("M50 8 C76 44 82 58 82 66 A32 30 0 0 1 18 66 C18 58 24 44 50 8 Z", Brush.Filled(SKColors.White, Toon.Hue("sky-light"), 10, 95))),
    ];

    static void Bubble(SKCanvas c, Action<SKCanvas> face, string hue = "yellow")
    {
        c.Oval(50, 50, 44, 44, Toon.Hue(hue), 5);
        face(c);
    }

    static void Eyes(SKCanvas c, float wide, float high, float shine)
    {
        foreach (int x in new[] { 34, 66 })
        {
            c.DrawOval(x, 44, wide, high, Brush.Plain(Toon.Ink));
            // Both highlights sit to the right of the eye's middle, as if lit from one side; a
            // shine of 0 leaves them out.
            if (shine > 0) c.DrawCircle(x + 2, 40, shine, Brush.Plain(SKColors.White));
        }
    }

    /// <summary>
    /// Select counts from 0 and levels from 1, hence i + 1.
    /// </summary>
    protected override IEnumerable<Drawn> Pictures => [new("wait", 420, 420, Wait), .. LevelMaps(SlidePoolLevels.Folder).Select((rows, i) => Answer(i + 1, new SlidePoolRules(rows)))];

    static void Wait(SKCanvas c)
    {
        c.Stroke("M28 12 H72 M28 88 H72", 9, Toon.Hue("orange-dark"));
        c.Shape("M32 16 H68 V28 Q68 40 54 50 Q68 60 68 72 V84 H32 V72 Q32 60 46 50 Q32 40 32 28 Z", Toon.Hue("sky-light"), 5);
        c.Path("M37 28 H63 Q60 40 50 46 Q40 40 37 28 Z M36 80 Q40 66 50 62 Q60 66 64 80 Z", Brush.Plain(Toon.Hue("yellow")));
    }

    /// <summary>The deck from above, and below it the swipes one after the other.</summary>
    static Drawn Answer(int level, SlidePoolRules rules)
    {
        const int cell = 58, mark = 76, aRow = 6;
        List<int> swipes = rules.Solve() ?? throw new FormatException("Level " + level + " of the pool slide has no answer");
        // At least 8 cells make 464, enough for a full line of 6 arrows at 76, which is 456. Lines
        // round up: 7 swipes give (7 + 5) / 6 = 2.
        int wide = Math.Max(rules.wide, 8) * cell, high = rules.rows.Length * cell, lines = (swipes.Count + aRow - 1) / aRow;
        return new("answer" + level, wide, high + 20 + lines * mark, c =>
        {
            // Turns the space of 100 by 100 back into pixels, so that the sizes below count as
            // they stand.
            c.Scale(100f / wide, 100f / (high + 20 + lines * mark));
            c.Save();
            c.Translate((wide - rules.wide * cell) / 2f, 0);
            Deck(c, rules, cell);
            c.Restore();
            for (int i = 0; i < swipes.Count; i++)
            {
                // The division drops the remainder, so this counts the arrows in the line of i: of
                // 8 swipes, the second line has min(6, 8 - 6) = 2.
                int inLine = Math.Min(aRow, swipes.Count - i / aRow * aRow);
                c.Save();
                // Centres each line on its own: two arrows land at -0.5 and 0.5 times 76, 38 to
                // either side of the middle.
                c.Translate(wide / 2f + (i % aRow - (inLine - 1) / 2f) * mark, high + 20 + mark / 2f + i / aRow * mark);
                c.DrawCircle(0, 0, 34, Brush.Plain(Toon.Hue("orange")));
                // The arrow is drawn pointing up, and the codes are those that MapManager.Shoot
                // takes: 0 down, 1 up, 2 right, 3 left.
                c.RotateDegrees(swipes[i] switch { 0 => 180, 1 => 0, 2 => 90, _ => 270 });
                c.Path("M0 -24 L21 2 H9 V22 H-9 V2 H-21 Z", Brush.Plain(SKColors.White));
                c.Restore();
            }
        });
    }

    static void Deck(SKCanvas c, SlidePoolRules rules, int cell)
    {
        // x is the row and goes down the picture, y the cell and goes across.
        for (int x = 0; x < rules.rows.Length; x++)
            for (int y = 0; y < rules.wide; y++)
            {
                char sign = rules.rows[x][y];
                float left = y * cell, top = x * cell;
                SKColor ground = sign is '~' or '1' or '2' or '3' ? Toon.Hue("sky") : (x + y) % 2 == 0 ? Toon.Hue("cream") : Toon.Hue("yellow-light");
                // Reaches half a pixel into the next cells, so that no seam shows between them.
                c.DrawRect(left, top, cell + 0.5f, cell + 0.5f, Brush.Plain(ground));
                (float middleX, float middleY) = (left + cell / 2f, top + cell / 2f);
                if (sign == '#') c.Box(left + 4, top + 4, cell - 8, cell - 8, 16, Toon.Hue("red"), 4);
                if (sign is 'e' or 'P') c.Oval(middleX, middleY, cell * 0.38f, cell * 0.38f, Toon.Hue(sign == 'P' ? "yellow" : "blue"), 4);
                if (sign == 'P') c.DrawCircle(middleX, middleY, cell * 0.15f, Brush.Plain(Toon.Hue("red")));
            }
    }
}
