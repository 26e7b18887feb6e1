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
        new("dot", 64, 32, c => c.DrawOval(50, 50, 32, 42, Plain(SKColors.White))),
    ];

    // The line to the hoop has one dot after the other.
    public override IEnumerable<GeneratedFile> Make() => base.Make().Select(file => file.path.EndsWith("/dot.png") ? file with { description = "repeated: true" } : file);

    static void Ball(SKCanvas canvas, string skin, string seam)
    {
        canvas.DrawRect(0, 0, 100, 100, Plain(Hue(skin)));
        void Seam(string path) => canvas.Path(path, Plain(Hue(seam)).Pen(2.4f));
        Seam("M-5 50 L105 50");
        foreach (int x in new[] { 0, 50, 100 }) Seam($"M{x} -5 L{x} 105");
        foreach (int x in new[] { 25, 75 })
        {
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
            canvas.Scale(0.25f, 1);
            canvas.Path("M0 -28 L8 -9 L28 -8 L12 5 L18 25 L0 14 L-18 25 L-12 5 L-28 -8 L-8 -9 Z", Plain(Hue(i == 2 ? "white" : "yellow")));
            canvas.Restore();
        }
    }
}
