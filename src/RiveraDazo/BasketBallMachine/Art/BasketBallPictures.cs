/*
 * Draws the game's pictures on a canvas measured 0 to 100 both ways, whatever the size in pixels.
 * Pictures pairs each name and size with its drawing; Ball and Crowd serve several pictures
 * through their arguments. The crowd's chance has a fixed seed, so a new run places it the same.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Skins of balls, wrapped around a sphere, and the machine's sign.</summary>
sealed class BasketBallPictures : GameSprites
{
    protected override string Game => "basketballmachine";

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("ball", 512, 256, c => Ball(c, "orange", "ink")),
        new("ball2", 512, 256, c => Ball(c, "sky", "white")),
        new("sign", 512, 128, Sign),
        new("crowd", 640, 512, c => Crowd(c, 0)),
        new("cheer", 640, 512, c => Crowd(c, 1)),
        new("sad", 640, 512, c => Crowd(c, -1)),
        new("dot", 64, 32, c => c.DrawOval(50, 50, 32, 42, Plain(SKColors.White))),
    ];

    // The line to the hoop has one dot after the other.
    public override IEnumerable<GeneratedFile> Make() => base.Make().Select(file => file.path.EndsWith("/dot.png") ? file with { description = "repeated: true" } : file);

    static void Ball(SKCanvas canvas, string skin, string seam)
    {
        canvas.DrawRect(0, 0, 100, 100, Plain(Hue(skin)));
        void Seam(string path) => canvas.Path(path, Plain(Hue(seam)).Pen(2.4f));
        Seam("M-5 50 L105 50");
        // Wrapped around the sphere, 0 and 100 are one line, and each edge shows half of its
        // stroke.
        foreach (int x in new[] { 0, 50, 100 }) Seam($"M{x} -5 L{x} 105");
        foreach (int x in new[] { 25, 75 })
        {
            // Both curves bend towards x halfway down: around 25 the left one goes from about 12
            // at the edges to 16.
            Seam($"M{x - 13} -5 Q{x - 5} 50 {x - 13} 105");
            Seam($"M{x + 13} -5 Q{x + 5} 50 {x + 13} 105");
        }
    }

    /// <summary>A ball in flight from both sides.</summary>
    static void Sign(SKCanvas canvas)
    {
        canvas.DrawRect(0, 0, 100, 100, Filled(Hue("red"), Hue("red-dark")));
        canvas.Translate(50, 50);
        // The picture is four times as wide as high, so x shrinks to a quarter to keep the ball
        // round; it now runs from -200 to 200.
        canvas.Scale(0.25f, 1);
        foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 3; i++)
            {
                float y = (i - 1) * 22, length = i == 1 ? 120 : 85;
                canvas.Path($"M{side * 52} {y} L{side * (52 + length)} {y}", Plain(Hue("yellow")).Pen(9));
            }
        canvas.DrawOval(0, 0, 38, 38, Plain(Hue("orange")));
        void Seam(string path) => canvas.Path(path, Plain(Hue("ink")).Pen(3.5f));
        Seam("M-38 0 L38 0");
        Seam("M0 -38 L0 38");
        Seam("M-26 -27 Q-8 0 -26 27");
        Seam("M26 -27 Q8 0 26 27");
    }

    /// <summary>Who watches from behind the hoop, in the colours of the wall, so that they don't hide a ball. Joy is 1 with all arms up, and -1 with heads down.</summary>
    static void Crowd(SKCanvas canvas, int joy)
    {
        string[] shirts = ["red", "yellow", "sky", "green", "pink", "orange"];
        // One seed for each joy puts the same people in all three pictures. For that, a seat must
        // ask for its random numbers in the same order and count whatever joy is.
        var random = new Random(3);
        for (int row = 0; row < 4; row++)
        {
            float share = 0.16f + row * 0.06f, y = 26 + row * 21;
            for (int seat = 0; seat < 7; seat++)
            {
                // Odd rows sit 8, half a seat, further left. A larger up is higher: 0 to 3 at
                // rest, 3 to 6 in joy, -3 to 0 in sorrow.
                float x = seat * 16 + (row % 2 == 0 ? 2 : -6) + random.Next(-1, 2), up = random.Next(0, 4) + joy * 3;
                SKColor shirt = Mix("violet-dark", shirts[random.Next(shirts.Length)], share), skin = Mix("violet-dark", "cream", share + 0.06f);
                bool waves = random.Next(3) == 0;
                // At joy 0 about one in three raises the arms, at -1 nobody.
                if (joy > 0 || waves && joy == 0)
                    foreach (int side in new[] { -1, 1 }) canvas.Path($"M{x + side * 4} {y + 10 - up} L{x + side * 6.5f} {y - 8 - up}", Plain(skin).Pen(2.2f));
                canvas.DrawRoundRect(x - 5.5f, y + 5 - up, 11, 40, 5, 6, Plain(shirt));
                canvas.DrawOval(x, y - up + (joy < 0 ? 3 : 0), 4, 5, Plain(skin));
            }
            // Drawn over the bodies of its row, and the next row is drawn over both.
            canvas.DrawRect(0, y + 16, 100, 5, Plain(Mix("violet-dark", "violet", 0.35f + row * 0.1f)));
        }
    }
}
