/*
 * Paints the spectators into one atlas picture with four strips of eight people, three seen from
 * the front and one from behind. Make gives each strip to Row, which draws its people from left to
 * right through Person and then tints them. The hall in DrawPunchLevels refers to the strips by
 * name, so "crowd0" to "crowd2" and "backs" must stay the same in both.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Who watches the fights, in rows that can be set side by side.</summary>
sealed class DrawPunchCrowd : Generator
{
    const int People = 8, Wide = 720, High = 180;

    /// <summary>Lies over all of them: the fighters are to stand out.</summary>
    static readonly SKColor haze = SKColor.Parse("#8cd5caff");

    static readonly string[] hues = ["red", "yellow", "teal", "pink", "sky", "orange", "lime", "purple"];
    static readonly string[] skins = ["#ffd9b0", "#e8a878", "#b87848", "#ffcba0"];
    static readonly string[] hairs = ["#5a3320", "#2b2438", "#f2b53a", "#c9522a"];

    public override IEnumerable<GeneratedFile> Make()
    {
        (byte[] picture, string description) = Atlas.Paint(
            [new("crowd0", Wide, High, c => Row(c, 0, true)), new("crowd1", Wide, High, c => Row(c, 3, true)), new("crowd2", Wide, High, c => Row(c, 6, true)), new("backs", Wide, High, c => Row(c, 1, false))], 1024);
        yield return new GeneratedFile("riveradazo/drawpunch/crowd.png", picture, description);
    }

    static void Row(SKCanvas canvas, int first, bool hasFaces)
    {
        // The fixed seed gives the same people on each run. Person takes skin, hair, height and
        // cheer from it in that order, so one more call in between changes everybody after it.
        var random = new Random(first);
        for (int i = 0; i < People; i++) Person(canvas, (i + 0.5f) * 100 / People, first + i, random, hasFaces);
        using SKPaint pale = Plain(haze);
        // Tints only what is already painted, so the gaps between the people stay transparent.
        pale.BlendMode = SKBlendMode.SrcATop;
        canvas.DrawRect(0, 0, 100, 100, pale);
    }

    /// <summary>The canvas is a hundred wide and high, four times as wide on the picture.</summary>
    static void Person(SKCanvas canvas, float x, int number, Random random, bool hasFace)
    {
        // Narrows horizontal measures to undo the stretch: a head of 22 by 22 becomes 5.5 by 22
        // units, which is 39.6 pixels both ways.
        const float thin = High / (float)Wide;
        SKColor shirt = Mix(hues[number % hues.Length], "violet", 0.18f), skin = SKColor.Parse(skins[random.Next(skins.Length)]), hair = SKColor.Parse(hairs[random.Next(hairs.Length)]);
        float top = 34 + random.Next(8);
        void Oval(float dx, float dy, float wide, float high, SKColor color) => canvas.DrawOval(x + dx * thin, top + dy, wide * thin, high, Plain(color));
        int cheer = random.Next(3);
        foreach (int side in new[] { -1, 1 })
        {
            // 0 raises both arms, 1 the one on the left of the picture, 2 the one on the right.
            bool isUp = cheer == 0 || cheer == (side < 0 ? 1 : 2);
            if (!isUp) continue;
            using SKPaint arm = Plain(shirt).Pen(11 * thin);
            canvas.DrawLine(x + side * 19 * thin, top + 42, x + side * 27 * thin, top - 6, arm);
            Oval(side * 27, -10, 7.5f, 7.5f, skin);
        }
        // Covers the lower ends of the arms, and reaches below the strip so that its bottom
        // corners don't show.
        canvas.DrawRoundRect(x - 24 * thin, top + 22, 48 * thin, 90, 20 * thin, 20, Plain(shirt));
        Oval(0, 0, 22, 22, hasFace ? skin : hair);
        if (!hasFace) return;
        Oval(0, -12, 22, 12, hair);
        foreach (int side in new[] { -1, 1 }) Oval(side * 8, 1, 2.6f, 3.6f, SKColor.Parse("#2a1c33"));
        Oval(0, 11, 6, cheer == 0 ? 5 : 2.4f, SKColor.Parse("#8a2440"));
    }
}
