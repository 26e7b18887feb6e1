/*
 * Paints the pictures of one game, each by a function that fills a canvas of 100 by 100 units
 * whatever its size in pixels. Units are therefore not square on wide pictures, and the painters
 * allow for that with a scale or with uneven radii. Make passes on what the base class produces
 * and only adds a description to the dot.
 */
using SkiaSharp;
using static Packer.Kit.Brush;

namespace Packer.Kit;

/// <summary>Skins of balls, wrapped around a sphere, and the machine's sign.</summary>
sealed class BasketBallPictures : GameSprites
{
    protected override string Game => "basketballmachine";

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("ball", 512, 256, c => Ball(c, "orange", "ink")),
        new("ball2", 512, 256, c => Ball(c, "sky", "white")),
        new("sign", 512, 128, Sign),
        new("crowd", 640, 512, Crowd),
        new("dot", 64, 32, c => c.DrawOval(50, 50, 32, 42, Plain(SKColors.White))),
    ];

    // The line to the hoop has one dot after the other.
    public override IEnumerable<GeneratedFile> Make() => base.Make().Select(file => file.path.EndsWith("/dot.png") ? file with { description = "repeated: true" } : file);

    static void Ball(SKCanvas canvas, string skin, string seam)
    {
        canvas.DrawRect(0, 0, 100, 100, Plain(Hue(skin)));
        // Paths run from -5 to 105, so that the ends of the strokes fall outside the picture.
        void Seam(string path) => canvas.Path(path, Plain(Hue(seam)).Pen(2.4f));
        Seam("M-5 50 L105 50");
        // 0 and 100 are the same line once the skin is wrapped: each edge shows half of the
        // stroke, and the halves meet.
        foreach (int x in new[] { 0, 50, 100 }) Seam($"M{x} -5 L{x} 105");
        foreach (int x in new[] { 25, 75 })
        {
            // The control point pulls the curve only half of the way: for x 25 it starts at 12,
            // passes 16 in the middle and returns to 12.
            Seam($"M{x - 13} -5 Q{x - 5} 50 {x - 13} 105");
            Seam($"M{x + 13} -5 Q{x + 5} 50 {x + 13} 105");
        }
    }

    static void Sign(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, 100, 100, Filled(Hue("red"), Hue("red-dark")));
        for (int i = 0; i < 5; i++)
        {
            canvas.Save();
            canvas.Translate(14 + i * 18, 50);
            // The sign is four times as wide as high, so a quarter in x makes the star even again.
            // Save and Restore keep the shift and scale of one star from adding to the next.
            canvas.Scale(0.25f, 1);
            canvas.Path("M0 -28 L8 -9 L28 -8 L12 5 L18 25 L0 14 L-18 25 L-12 5 L-28 -8 L-8 -9 Z", Plain(Hue(i == 2 ? "white" : "yellow")));
            canvas.Restore();
        }
    }

    /// <summary>Who watches from behind the hoop, in the colours of the wall, so that they don't hide a ball.</summary>
    static void Crowd(SKCanvas canvas)
    {
        string[] shirts = ["red", "yellow", "sky", "green", "pink", "orange"];
        // The fixed seed gives the same crowd on each run. One more or one less call of Next
        // changes all the people after it.
        var random = new Random(3);
        for (int row = 0; row < 4; row++)
        {
            // Rows go from the back to the front: each lies 21 lower, takes more of its own
            // colours and covers the row before.
            float share = 0.16f + row * 0.06f, y = 26 + row * 21;
            for (int seat = 0; seat < 7; seat++)
            {
                // Odd rows are shifted by 8, half the distance between seats, so heads show
                // between those in front.
                float x = seat * 16 + (row % 2 == 0 ? 2 : -6) + random.Next(-1, 2), up = random.Next(0, 4);
                SKColor shirt = Mix("violet-dark", shirts[random.Next(shirts.Length)], share), skin = Mix("violet-dark", "cream", share + 0.06f);
                if (random.Next(3) == 0)
                    foreach (int side in new[] { -1, 1 }) canvas.Path($"M{x + side * 4} {y + 10} L{x + side * 6.5f} {y - 8 - up}", Plain(skin).Pen(2.2f));
                canvas.DrawRoundRect(x - 5.5f, y + 5 - up, 11, 40, 5, 6, Plain(shirt));
                // 4 by 5 units are 25.6 pixels both ways on 640 by 512, so the head is round.
                canvas.DrawOval(x, y - up, 4, 5, Plain(skin));
            }
            canvas.DrawRect(0, y + 16, 100, 5, Plain(Mix("violet-dark", "violet", 0.35f + row * 0.1f)));
        }
    }
}
