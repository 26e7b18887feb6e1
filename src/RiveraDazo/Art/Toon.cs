using SkiaSharp;

namespace Art;

/// <summary>
/// The hand that draws all puzzles: thick dark lines, flat bright colours with one darker edge, big eyes. 100 units are a metre, y runs down.
/// </summary>
public static class Toon
{
    public const float Line = 6;
    public static readonly SKColor Ink = new(0x33, 0x29, 0x47), White = SKColors.White;
    public static readonly SKColor Skin = new(0xff, 0xd9, 0xb8), DarkSkin = new(0xb9, 0x7a, 0x56);

    /// <summary>A colour of the palette: "orange", "sky-light".</summary>
    public static SKColor Hue(string name) => Brush.Hue(name);

    static SKColor Shade(SKColor c, float share = 0.84f) => new((byte)(c.Red * share), (byte)(c.Green * share), (byte)Math.Min(255, c.Blue * (share + 0.05f)), c.Alpha);

    /// <summary>A surface: outline, colour, and a darker edge on the lower right.</summary>
    public static void Shape(this SKCanvas canvas, SKPath path, SKColor fill, float line = Line)
    {
        canvas.DrawPath(path, Brush.Plain(Shade(fill)));
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        canvas.Translate(-line * 0.9f, -line * 1.1f);
        canvas.DrawPath(path, Brush.Plain(fill));
        canvas.Restore();
        if (line > 0) canvas.DrawPath(path, Brush.Plain(Ink).Pen(line));
    }

    public static void Shape(this SKCanvas canvas, string path, SKColor fill, float line = Line)
    {
        using SKPath shape = SKPath.ParseSvgPathData(path);
        canvas.Shape(shape, fill, line);
    }

    public static void Oval(this SKCanvas canvas, float x, float y, float rx, float ry, SKColor fill, float line = Line)
    {
        using var around = new SKPathBuilder();
        around.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        using SKPath shape = around.Detach();
        canvas.Shape(shape, fill, line);
    }

    public static void Box(this SKCanvas canvas, float x, float y, float width, float height, float round, SKColor fill, float line = Line)
    {
        using var around = new SKPathBuilder();
        around.AddRoundRect(new SKRect(x, y, x + width, y + height), round, round);
        using SKPath shape = around.Detach();
        canvas.Shape(shape, fill, line);
    }

    /// <summary>A plain line.</summary>
    public static void Stroke(this SKCanvas canvas, string path, float width = Line, SKColor? color = null) => canvas.Path(path, Brush.Plain(color ?? Ink).Pen(width));

    /// <summary>An arm, a tail, a hose: a thick line with an outline.</summary>
    public static void Limb(this SKCanvas canvas, string path, float width, SKColor fill)
    {
        canvas.Stroke(path, width + Line, Ink);
        canvas.Stroke(path, width - Line, fill);
    }

    /// <summary>A white spot where light falls.</summary>
    public static void Shine(this SKCanvas canvas, float x, float y, float rx, float ry, float turn = -25)
    {
        canvas.Save();
        canvas.RotateDegrees(turn, x, y);
        canvas.DrawOval(x, y, rx, ry, Brush.Plain(SKColors.White.WithAlpha(190)));
        canvas.Restore();
    }
}
