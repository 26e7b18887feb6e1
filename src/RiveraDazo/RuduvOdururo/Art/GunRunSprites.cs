/*
 * Draws the small pictures shown over the roads: a bullet, a bar, speech bubbles and shouted
 * words. Each entry pairs a name and pixel size with a drawing action that works in a square of
 * 100 units, stretched to that size. Bubbles and words share Talk and Word, so an entry there
 * supplies only its sign or text and its colours.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Small pictures over the roads.</summary>
sealed class GunRunSprites : GameSprites
{
    protected override string Game => "ruduvodururo";

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("bullet", 54, 114, c =>
        {
            // The dark outline goes first; the fills cover its inner half and leave 5 units
            // showing outside.
            c.Path("M22 46 Q22 8 50 4 Q78 8 78 46 V96 H22 Z", Plain(SKColor.Parse("#191327")).Pen(10));
            c.Path("M22 46 Q22 8 50 4 Q78 8 78 46 V60 H22 Z", Filled(SKColor.Parse("#ffb07a"), SKColor.Parse("#e0763c")));
            c.Path("M22 58 H78 V96 H22 Z", Filled(SKColor.Parse("#ffe07a"), SKColor.Parse("#d98a1e")));
        }),
        // Of a bar that fills: 430 by 20 units.
        new("bar", 430, 20, c =>
        {
            // Cancels the stretch, 430 / 4.3 = 100 and 20 * 5 = 100, so the corners below stay
            // round.
            c.Scale(1 / 4.3f, 5);
            c.DrawRoundRect(0, 0, 430, 20, 10, 10, Plain(SKColors.White));
        }),
        new("talk0", 300, 220, c => Talk(c, "M30 34 L46 42 M70 34 L54 42 M36 62 Q50 50 64 62", "#d0484e")),
        new("talk1", 300, 220, c => Talk(c, "M50 22 V52 M50 66 V67", "#d0484e")),
        new("talk2", 300, 220, c => Talk(c, "M50 64 C20 44 30 20 50 34 C70 20 80 44 50 64 Z", "#f06a94")),
        new("nice", 460, 180, c => Word(c, "NICE!", "#ffe07a", "#ff9a3c")),
        new("wow", 460, 180, c => Word(c, "WOW!", "#9af0ff", "#3d86e0")),
        new("head", 460, 180, c => Word(c, "HEAD", "#ffb0a0", "#e2403c")),
    ];

    static void Talk(SKCanvas c, string sign, string hue)
    {
        const string bubble = "M14 8 H86 Q96 8 96 20 V64 Q96 76 86 76 H60 L46 96 L44 76 H14 Q4 76 4 64 V20 Q4 8 14 8 Z";
        c.Path(bubble, Plain(SKColors.White));
        c.Path(bubble, Plain(SKColor.Parse("#191327")).Pen(4));
        c.Path(sign, Plain(SKColor.Parse(hue)).Pen(9));
    }

    static void Word(SKCanvas c, string word, string above, string below)
    {
        // The square of 100 is wider than high here; letters keep their shape.
        c.Scale(1 / 4.6f, 1 / 1.8f);
        using var font = new SKFont(Letters(), 128);
        float wide = font.MeasureText(word);
        // Centres the measured word on 230, half of 460, with its baseline at 132.
        c.Translate(230 - wide / 2, 132);
        // Widest stroke first: each later layer covers the middle, leaving a dark rim around a
        // white one.
        c.DrawText(word, 0, 0, SKTextAlign.Left, font, Plain(SKColor.Parse("#191327")).Pen(26));
        c.DrawText(word, 0, 0, SKTextAlign.Left, font, Plain(SKColors.White).Pen(12));
        c.DrawText(word, 0, 0, SKTextAlign.Left, font, Filled(SKColor.Parse(above), SKColor.Parse(below), -100, 0));
    }
}
