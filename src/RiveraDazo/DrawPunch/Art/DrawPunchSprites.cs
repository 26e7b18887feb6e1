/*
 * Draws the game's pictures as vector shapes. Sprites lists each with its name, its size in pixels
 * and a drawing function, and the larger drawings have methods of their own. The functions work on
 * a field of 100 by 100 whatever the size, so a shape is stretched if its picture is not square.
 * Later shapes cover earlier ones, so the order of the calls is part of each drawing.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Faces, signs and cards of the brawler.</summary>
sealed class DrawPunchSprites : GameSprites
{
    protected override string Game => "drawpunch";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bar", 64, 16, c => c.DrawRoundRect(0, 0, 100, 100, 12, 50, Plain(SKColors.White))),
        new("arrow", 96, 96, c =>
        {
            // The outline is the same path drawn first with a wide pen; the fill then covers its
            // inner half, and 7 of the 14 remain outside.
            const string form = "M50 8 L88 74 L50 58 L12 74 Z";
            c.Path(form, Plain(Hue("ink")).Pen(14));
            c.Path(form, Plain(Hue("red")));
        }),
        new("triangle", 400, 360, c => c.Path("M50 5 L95 93 H5 Z", Plain(SKColors.White).Pen(4))),
        // Throwing the towel.
        new("flag", 96, 96, c =>
        {
            const string cloth = "M30 14 Q46 4 62 14 Q76 22 90 14 L86 54 Q72 62 58 54 Q44 46 30 56 Z";
            // The pole comes first, so that the cloth lies over it.
            c.Path("M28 10 L24 94", Plain(Hue("ink")).Pen(9));
            c.Path(cloth, Plain(Hue("ink")).Pen(8));
            c.Path(cloth, Plain(SKColors.White));
        }),
        new("success", 300, 300, c => Face(c, true)),
        new("lose", 300, 300, c => Face(c, false)),
        new("card", 220, 260, c => Card(c, "white", "ink")),
        new("cardchosen", 220, 260, c => Card(c, "yellow", "orange-dark")),
        new("iron", 200, 200, Iron),
        new("glove", 200, 200, c => Glove(c, 50, 52, 0.92f)),
        new("weapon", 200, 200, Weapon),
    ];

    static void Card(SKCanvas c, string hue, string edge)
    {
        // The edge lies under the card and shows 2 at each side and 5 at the foot, which makes the
        // card look thick. Ink is used at 0.35 strength, other hues in full.
        c.DrawRoundRect(2, 3, 96, 95, 14, 12, Plain(Hue(edge, edge == "ink" ? 0.35f : 1)));
        // Only the white card shades towards sky; for other hues the share is 0 and the card stays
        // in one colour.
        c.DrawRoundRect(4, 3, 92, 90, 13, 11, Filled(Hue(hue), Mix(hue, "sky", hue == "white" ? 0.12f : 0)));
    }

    /// <summary>The boxer's own head, with its red band.</summary>
    static void Face(SKCanvas c, bool isGlad)
    {
        SKColor ink = SKColor.Parse("#2a1c33");
        c.DrawCircle(50, 54, 44, Plain(ink));
        c.DrawCircle(50, 54, 40.5f, Filled(SKColor.Parse("#6cc0ff"), SKColor.Parse("#2f8fea"), 14, 94));
        c.Path("M42 18 Q46 2 58 4 Q54 10 60 18 Z", Plain(SKColor.Parse("#ffd34d")));
        c.Path("M13 38 Q50 18 87 38 L89 50 Q50 30 11 50 Z", Plain(SKColor.Parse("#ff4d48")));
        foreach (int s in new[] { -1, 1 })
        {
            // The eyes lie at 34 and 66, mirrored about the middle.
            float x = 50 + s * 16;
            if (isGlad)
            {
                // Invariant keeps the decimal point in every culture; a comma would be read as a
                // separator in the path.
                c.Path(FormattableString.Invariant($"M{x - 9} 62 Q{x} 46 {x + 9} 62"), Plain(ink).Pen(5));
                continue;
            }
            c.DrawCircle(x, 57, 11, Plain(SKColors.White));
            c.Path(FormattableString.Invariant($"M{x - 5} 52 L{x + 5} 62 M{x + 5} 52 L{x - 5} 62"), Plain(ink).Pen(4));
        }
        if (isGlad)
        {
            c.Path("M30 70 H70 Q66 90 50 90 Q34 90 30 70 Z", Plain(SKColor.Parse("#8a2440")));
            c.Path("M32 70 H68 L66 76 H34 Z", Plain(SKColors.White));
            // The glad face ends here; what follows belongs to the beaten one.
            return;
        }
        c.Path("M32 82 Q40 72 50 80 Q60 86 68 76", Plain(ink).Pen(5));
        // A plaster, and a bump.
        c.Path("M20 66 L34 76", Plain(SKColor.Parse("#ffe0b8")).Pen(8));
        c.DrawCircle(72, 17, 10, Plain(ink));
        c.DrawCircle(72, 18, 7.5f, Plain(SKColor.Parse("#ff8f9f")));
    }

    static void Iron(SKCanvas c)
    {
        const string shield = "M50 6 L88 20 V48 Q88 78 50 95 Q12 78 12 48 V20 Z";
        c.Path(shield, Plain(Hue("ink")).Pen(7));
        c.Path(shield, Filled(Hue("yellow"), Hue("orange")));
        c.Path("M50 24 L58 42 L78 44 L63 57 L68 76 L50 66 L32 76 L37 57 L22 44 L42 42 Z", Plain(SKColors.White));
    }

    static void Glove(SKCanvas c, float x, float y, float size)
    {
        c.Save();
        // The form is drawn around 0, 0, so it is moved first and scaled after, which leaves x and
        // y in field units. With 50 and 0.92 its left edge lands at 50 - 42 * 0.92 = 11.4. Save
        // and Restore keep this from the caller's later drawing.
        c.Translate(x, y);
        c.Scale(size);
        const string form = "M-22 34 V14 Q-42 6 -40 -14 Q-38 -42 -6 -42 Q32 -44 36 -14 Q38 6 22 16 V34 Z";
        c.Path(form, Plain(Hue("ink")).Pen(9));
        c.Path(form, Filled(SKColor.Parse("#ff6a5c"), SKColor.Parse("#d8252f"), -44, 34));
        c.Path("M-34 -8 Q-16 -14 -10 4", Plain(SKColor.Parse("#9c1620")).Pen(5));
        c.DrawRoundRect(-25, 24, 50, 18, 5, 5, Plain(Hue("ink")));
        c.DrawRoundRect(-22, 27, 44, 12, 3, 3, Plain(SKColors.White));
        c.DrawOval(4, -28, 12, 6, Plain(SKColors.White.WithAlpha(150)));
        c.Restore();
    }

    static void Weapon(SKCanvas c)
    {
        foreach ((string path, string hue) in new[] { ("M18 84 L78 18", "brown"), ("M82 84 L22 18", "brown") })
        {
            c.Path(path, Plain(Hue("ink")).Pen(20));
            c.Path(path, Plain(Hue(hue + "-light")).Pen(12));
        }
        // The disc and the thick stroke below cover the upper ends of the two crossed bars, and so
        // must follow them.
        c.DrawCircle(24, 20, 17, Plain(Hue("ink")));
        c.DrawCircle(24, 20, 13, Plain(Hue("red")));
        c.Path("M64 32 L80 14", Plain(Hue("ink")).Pen(30));
        c.Path("M64 32 L80 14", Plain(Hue("orange")).Pen(21));
    }
}
