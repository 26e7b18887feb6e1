using System.Globalization;
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A block of the toy box: its form, colour and size in metres, where it waits, and where it belongs.</summary>
public sealed record ToyBlock(string Form, string Hue, float Width, float Height, float FromX, float FromY, float ToX, float ToY)
{
    /// <summary>How far the ends of a plank slope, so that small feet get onto it.</summary>
    const float Slope = 0.22f;

    /// <summary>Painted in hundredths of a metre.</summary>
    const float Paints = 100;

    const string Star = "M0 -40 L12 -14 L40 -12 L18 7 L26 36 L0 20 L-26 36 L-18 7 L-40 -12 L-12 -14 Z", Heart = "M0 34 C-54 -2 -32 -44 0 -20 C32 -44 54 -2 0 34 Z";

    /// <param name="words">"plank red 1.3 0.16 -1 -3.2 -0.9 0".</param>
    public static ToyBlock Read(string[] words)
    {
        float Number(int at) => float.Parse(words[at], CultureInfo.InvariantCulture);
        return new ToyBlock(words[0], words[1], Number(2), Number(3), Number(4), Number(5), Number(6), Number(7));
    }

    public string Sprite => FormattableString.Invariant($"{Form}_{Hue}_{Width * 100:0}_{Height * 100:0}");

    /// <summary>Its corners, from its middle, counter-clockwise.</summary>
    public (float x, float y)[] Corners
    {
        get
        {
            float x = Width / 2, y = Height / 2;
            return Form switch
            {
                "plank" => [(-x, -y), (x, -y), (x - Slope, y), (Slope - x, y)],
                "up" => [(-x, -y), (x, -y), (x, y)],
                "down" => [(-x, -y), (x, -y), (-x, y)],
                _ => [(-x, -y), (x, -y), (x, y), (-x, y)],
            };
        }
    }

    public Drawn Drawn() => new(Sprite, (int)MathF.Round(Width * Art.Drawn.PixelsPerUnit), (int)MathF.Round(Height * Art.Drawn.PixelsPerUnit), canvas =>
    {
        canvas.Scale(1 / Width, 1 / Height);
        canvas.Translate(Width * Paints / 2, Height * Paints / 2);
        Paint(canvas);
    });

    /// <summary>Around the middle, y down.</summary>
    public void Paint(SKCanvas canvas)
    {
        const float Edge = 3;
        using SKPath shape = Outline(Edge);
        canvas.DrawPath(shape, Plain(Brush.Hue(Hue + "-dark")).Pen(Edge * 2));
        float high = Height * Paints / 2, wide = Width * Paints / 2;
        canvas.DrawPath(shape, Filled(Mix(Hue, Hue + "-light", 0.35f), Brush.Hue(Hue), -high, high));
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // Grain, and a shine along the top.
        for (int i = 0; i < wide / 22; i++) canvas.DrawLine(-wide + 14 + i * 44, high * 0.35f, -wide + 38 + i * 44, high * 0.35f, Plain(Brush.Hue(Hue + "-dark", 0.35f)).Pen(2));
        canvas.DrawRect(-wide, -high, wide * 2, MathF.Max(5, high * 0.22f), Plain(SKColors.White.WithAlpha(90)));
        canvas.Restore();
        if (Form == "box" && MathF.Min(wide, high) > 15) Sign(canvas, MathF.Min(wide, high) * 0.62f);
    }

    void Sign(SKCanvas canvas, float size)
    {
        canvas.DrawRoundRect(-size * 1.15f, -size * 1.15f, size * 2.3f, size * 2.3f, 6, 6, Plain(Brush.Hue("cream")));
        canvas.Save();
        canvas.Scale(size / 50);
        canvas.Path(Hue is "red" or "blue" ? Star : Heart, Plain(Brush.Hue(Hue)));
        canvas.Restore();
    }

    /// <summary>Within its corners by the width of the edge around it.</summary>
    SKPath Outline(float edge)
    {
        float across = 1 - edge * 2 / (Width * Paints), up = 1 - edge * 2 / (Height * Paints);
        return SKPath.ParseSvgPathData("M" + string.Join(" L", Corners.Select(corner => FormattableString.Invariant($"{corner.x * Paints * across} {-corner.y * Paints * up}"))) + " Z");
    }
}
