/*
 * Draws the banners for several kills, a petal, and two pictures that teach by a green tick and a
 * red cross where to strike from. Sprites pairs each name and size with the function that draws
 * it; the small helpers share out the figures. Coordinates run from 0 to 100 both ways whatever
 * the size, and later shapes cover earlier ones, so the floor must come first.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What comes up after a dash that felled several, and what the second level teaches.</summary>
sealed class AssassinSprites : GameSprites
{
    protected override string Game => "dovoridozezori";

    protected override IEnumerable<Drawn> Sprites =>
    [
        Banner("double", "×2", "yellow", 2), Banner("triple", "×3", "orange", 3), Banner("mega", "×4", "red", 4),
        new("petal", 64, 64, c => c.Path("M50 4 Q96 40 58 92 L50 84 L42 92 Q4 40 50 4 Z", Plain(SKColors.White))),
        new("behind", 300, 300, c =>
        {
            Floor(c);
            // The red wedge is the guard's sight. It opens upwards, away from the assassin at 78,
            // who therefore comes from behind.
            c.Path("M50 46 L26 12 Q50 0 74 12 Z", Plain(Hue("red", 0.55f)));
            c.Path("M50 54 L61 88 L39 88 Z", Plain(SKColors.White));
            Guard(c, 46);
            Assassin(c, 78);
            Verdict(c, "green", "M75 82 L81 88 L91 76");
        }),
        new("seen", 300, 300, c =>
        {
            Floor(c);
            // Here the wedge opens downwards from the guard at 22 and takes in the assassin at 66.
            c.Path("M50 22 L20 78 Q50 94 80 78 Z", Plain(Hue("red", 0.55f)));
            Guard(c, 22);
            Assassin(c, 66);
            Verdict(c, "red", "M77 76 L89 88 M89 76 L77 88");
        }),
    ];

    static void Floor(SKCanvas c)
    {
        c.DrawRoundRect(3, 3, 94, 94, 14, 14, Plain(Hue("ink")));
        c.DrawRoundRect(6, 6, 88, 88, 11, 11, Plain(new SKColor(226, 222, 200)));
    }

    /// <summary>From above, under his hat of straw.</summary>
    static void Guard(SKCanvas c, float y)
    {
        c.DrawCircle(50, y, 13, Plain(Hue("ink")));
        c.DrawCircle(50, y, 11, Plain(Hue("yellow")));
        c.DrawCircle(50, y, 5, Plain(Hue("yellow-dark")).Pen(1.5f));
    }

    static void Assassin(SKCanvas c, float y)
    {
        c.DrawCircle(50, y, 12, Plain(Hue("ink")));
        c.DrawLine(41, y, 59, y, Plain(Hue("sky")).Pen(4));
    }

    static void Verdict(SKCanvas c, string hue, string sign)
    {
        c.DrawCircle(83, 82, 15, Plain(SKColors.White));
        c.DrawCircle(83, 82, 13, Plain(Hue(hue)));
        c.Path(sign, Plain(SKColors.White).Pen(4.5f));
    }

    /// <summary>As many cuts as fell, and their number: no words, so that all can read it.</summary>
    static Drawn Banner(string name, string text, string hue, int cuts) => new(name, 820, 260, c =>
    {
        // Undoes the scale of 0 to 100, so that one unit is one pixel of 820 by 260 and the
        // letters are not stretched.
        c.Scale(100 / 820f, 100 / 260f);
        for (int i = 0; i < cuts; i++)
        {
            // The cuts share a height of 150: three of them lie at 60, 110 and 160.
            float y = 60 + i * 150f / cuts;
            // Two curves between the same ends, bent by different amounts, make a sliver that is
            // pointed at both tips and thickest between them.
            c.Path(FormattableString.Invariant($"M{40 + i * 30} {y + 30} Q410 {y - 30} {790 - i * 20} {y - 18} Q410 {y + 6} {40 + i * 30} {y + 30} Z"), Plain(Hue(hue)));
        }
        using var font = new SKFont(Letters(), 210);
        using SKPaint edge = Plain(Hue("ink")).Pen(34), fill = Plain(SKColors.White);
        // The edge goes first: the fill then covers the inner half of the 34 wide pen and leaves a
        // rim of 17.
        c.DrawText(text, 410, 204, SKTextAlign.Center, font, edge);
        c.DrawText(text, 410, 204, SKTextAlign.Center, font, fill);
    });
}
