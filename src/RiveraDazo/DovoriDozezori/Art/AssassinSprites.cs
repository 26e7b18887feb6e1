using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>What comes up after a dash that felled several.</summary>
sealed class AssassinSprites : GameSprites
{
    protected override string Game => "dovoridozezori";

    protected override IEnumerable<Drawn> Sprites =>
    [
        Banner("double", "×2", "yellow", 2), Banner("triple", "×3", "orange", 3), Banner("mega", "×4", "red", 4),
        new("petal", 64, 64, c => c.Path("M50 4 Q96 40 58 92 L50 84 L42 92 Q4 40 50 4 Z", Plain(SKColors.White))),
    ];

    /// <summary>As many cuts as fell, and their number: no words, so that all can read it.</summary>
    static Drawn Banner(string name, string text, string hue, int cuts) => new(name, 820, 260, c =>
    {
        c.Scale(100 / 820f, 100 / 260f);
        for (int i = 0; i < cuts; i++)
        {
            float y = 60 + i * 150f / cuts;
            c.Path(FormattableString.Invariant($"M{40 + i * 30} {y + 30} Q410 {y - 30} {790 - i * 20} {y - 18} Q410 {y + 6} {40 + i * 30} {y + 30} Z"), Plain(Hue(hue)));
        }
        using var font = new SKFont(Letters(), 210);
        using SKPaint edge = Plain(Hue("ink")).Pen(34), fill = Plain(SKColors.White);
        c.DrawText(text, 410, 204, SKTextAlign.Center, font, edge);
        c.DrawText(text, 410, 204, SKTextAlign.Center, font, fill);
    });
}
