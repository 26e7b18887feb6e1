using Engine;
using SkiaSharp;

namespace Art;

/// <summary>The few ways in which everything in the kit is painted, so that it belongs together.</summary>
public static class Brush
{
    /// <summary>White, a little shaded towards the foot: for what gets its colour later.</summary>
    public static SKPaint Soft(float top = 0, float bottom = 100) => Filled(SKColors.White, new SKColor(226, 231, 240), top, bottom);

    public static SKPaint Filled(SKColor above, SKColor below, float top = 0, float bottom = 100) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, bottom), [above, below], SKShaderTileMode.Clamp),
    };

    public static SKPaint Plain(SKColor color) => new() { IsAntialias = true, Color = color };

    /// <summary>The same paint as a round pen.</summary>
    public static SKPaint Pen(this SKPaint paint, float width)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        return paint;
    }

    public static SKColor Hue(string name, float opacity = 1)
    {
        Color32 c = Palette.Get(name);
        return new SKColor(c.r, c.g, c.b, (byte)MathF.Round(opacity * 255));
    }

    /// <summary>A white sign: filled, with corners rounded by a pen of this width.</summary>
    public static Action<SKCanvas> Sign(string path, float round = 10) => canvas =>
    {
        using SKPath shape = SKPath.ParseSvgPathData(path);
        canvas.DrawPath(shape, Soft());
        if (round > 0) canvas.DrawPath(shape, Soft().Pen(round));
    };

    /// <summary>A white sign drawn with a pen.</summary>
    public static Action<SKCanvas> Lines(string path, float width = 13) => canvas =>
    {
        using SKPath shape = SKPath.ParseSvgPathData(path);
        canvas.DrawPath(shape, Soft().Pen(width));
    };

    /// <summary>A thing in its own colour: dark edge, light from above, and a shine where <paramref name="shine"/> runs.</summary>
    public static Action<SKCanvas> Thing(string hue, string path, string shine = null, float shineWidth = 7) => canvas =>
    {
        using SKPath shape = SKPath.ParseSvgPathData(path);
        canvas.DrawPath(shape, Plain(Hue(hue + "-dark")).Pen(16));
        // The inner pen rounds the corners of the face too.
        canvas.DrawPath(shape, Filled(Mix(hue + "-light", hue, 0.45f), Hue(hue)).Pen(5));
        canvas.DrawPath(shape, Filled(Mix(hue + "-light", hue, 0.45f), Hue(hue)));
        if (shine is null) return;
        using SKPath gloss = SKPath.ParseSvgPathData(shine);
        canvas.DrawPath(gloss, Plain(SKColors.White.WithAlpha(190)).Pen(shineWidth));
    };

    public static SKColor Mix(string a, string b, float share)
    {
        Color32 c = Color.Lerp(Palette.Get(a), Palette.Get(b), share);
        return new SKColor(c.r, c.g, c.b);
    }

    /// <summary>The bold letters of the interface, or those for Chinese.</summary>
    public static SKTypeface Letters(bool areChinese = false) => SKTypeface.FromFile(areChinese ? SystemFonts.Files[1] : SystemFonts.Bold);

    public static void Path(this SKCanvas canvas, string path, SKPaint paint)
    {
        using SKPath shape = SKPath.ParseSvgPathData(path);
        canvas.DrawPath(shape, paint);
    }
}
