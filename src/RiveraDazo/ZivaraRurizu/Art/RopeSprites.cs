using SkiaSharp;

namespace Art;

/// <summary>What ropes and nuts are wrapped in. All of it is white, and takes the rope's colour.</summary>
sealed class RopeSprites : GameSprites
{
    protected override string Game => "common/ropes/parts";

    protected override IEnumerable<Drawn> Sprites => [new("step", 160, 120, Step)];

    /// <summary>A plug goes from one place to the next.</summary>
    static void Step(SKCanvas c)
    {
        foreach (int x in new[] { 20, 80 }) c.DrawOval(x, 76, 15, 20, Brush.Plain(Brush.Hue("grey")));
        c.DrawOval(20, 76, 8, 11, Brush.Plain(Toon.Ink));
        c.Oval(80, 74, 11, 15, Brush.Hue("red"), 3);
        c.Stroke("M22 46 Q48 2 72 36", 7, Brush.Hue("green"));
        c.Path("M80 48 L60 38 L80 22 Z", Brush.Plain(Brush.Hue("green")));
    }

    protected override IEnumerable<Drawn> Pictures =>
    [
        new("twist", 64, 64, c => Stripes(c, 2, 0.78f)),
        new("thread", 64, 64, c => Stripes(c, 1, 0.7f)),
        new("locked", 64, 64, c => Stripes(c, 2, 0.35f)),
    ];

    public override IEnumerable<GeneratedFile> Make() => base.Make().Select(file => file.description is null ? file with { description = "repeated: true" } : file);

    /// <summary>Strands that run aslant from one edge to the other, so that the picture goes on beside itself.</summary>
    static void Stripes(SKCanvas c, int count, float dark)
    {
        c.Clear(SKColors.White);
        float wide = 100f / count;
        byte shade = (byte)(dark * 255);
        for (int i = -count; i <= count; i++) c.DrawLine(i * wide, 0, i * wide + 100, 100, Brush.Plain(new SKColor(shade, shade, shade)).Pen(wide * 0.24f));
    }
}
