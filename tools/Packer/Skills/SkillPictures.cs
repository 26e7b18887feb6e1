/*
 * Draws the white pictures that the skill effects show as sprites. Slash, Burst and Wave each hand
 * their drawing to Paint, which supplies the canvas and returns the result as PNG bytes. The
 * drawings use plain pixel numbers around the centre 128, so they must change along with Size.
 */
using SkiaSharp;
using static Art.Brush;

namespace Packer.Skills;

/// <summary>What blows leave in the air for a moment, in white: effects colour it.</summary>
static class SkillPictures
{
    const int Size = 256;

    /// <summary>The way of a blade: a thin moon, sharp outside and fading towards its tail.</summary>
    public static byte[] Slash() => Paint(canvas =>
    {
        using var moon = new SKPathBuilder();
        moon.MoveTo(24, 196);
        // The first curve is the outer edge, from the tail at (24, 196) to the tip at (236, 44);
        // the second returns nearer to the middle, which leaves a moon pointed at both ends.
        moon.CubicTo(10, 70, 110, 6, 236, 44);
        moon.CubicTo(140, 40, 62, 96, 24, 196);
        moon.Close();
        using SKPath blade = moon.Detach();
        using SKShader tail = SKShader.CreateLinearGradient(new SKPoint(24, 196), new SKPoint(200, 30), [SKColors.White.WithAlpha(0), SKColors.White, SKColors.White], [0, 0.6f, 1], SKShaderTileMode.Clamp);
        // A Solid blur keeps the shape itself full and adds a soft rim outside it.
        canvas.DrawPath(blade, new SKPaint { IsAntialias = true, Shader = tail, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Solid, 7) });
    });

    /// <summary>Long and short rays from one point: something was hit.</summary>
    public static byte[] Burst() => Paint(canvas =>
    {
        using var rays = new SKPathBuilder();
        for (int i = 0; i < 11; i++)
        {
            // Even rays are long and narrow, odd ones shorter and wider, and i % 3 shifts them off
            // an even spacing. Ray 3 has no shift, length 74 + 3 * 8 = 98 and width 0.2. The
            // longest, 124, ends 4 pixels before the picture's edge.
            float angle = i * MathF.Tau / 11 + (i % 3) * 0.12f, length = i % 2 == 0 ? 124 : 74 + i % 4 * 8, width = i % 2 == 0 ? 0.13f : 0.2f;
            rays.MoveTo(At(angle, length));
            rays.LineTo(At(angle + width, 30));
            rays.LineTo(At(angle - width, 30));
            rays.Close();
        }
        using SKPath star = rays.Detach();
        canvas.DrawPath(star, new SKPaint { IsAntialias = true, Color = SKColors.White, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Solid, 6) });
        // The rays start 30 from the centre, so a disc of 38 covers their feet.
        canvas.DrawCircle(128, 128, 38, Plain(SKColors.White));

        static SKPoint At(float angle, float length) => new(128 + MathF.Cos(angle) * length, 128 + MathF.Sin(angle) * length);
    });

    /// <param name="height">Less than 1 lays it on the ground.</param>
    public static byte[] Wave(float height) => Paint(canvas =>
    {
        // Must come before the drawing. It squeezes around the centre, so at 0.616 the circle 252
        // wide becomes about 155 high and stays in the middle.
        canvas.Scale(1, height, 128, 128);
        using SKShader light = SKShader.CreateRadialGradient(new SKPoint(128, 128), 124, [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(30), SKColors.White, SKColors.White.WithAlpha(0)], [0.45f, 0.7f, 0.9f, 1], SKShaderTileMode.Clamp);
        // The light has faded to nothing at 124, inside the circle's 126, so no hard edge shows.
        canvas.DrawCircle(128, 128, 126, new SKPaint { IsAntialias = true, Shader = light });
    });

    static byte[] Paint(Action<SKCanvas> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Size, Size));
        paint(surface.Canvas);
        using SKImage image = surface.Snapshot();
        using SKData data = image.Encode(SKEncodedImageFormat.Png, 100);
        // Copies the bytes out before the data is disposed.
        return data.ToArray();
    }
}
