/*
 * Draws three pictures for the slider with Skia: a face, a pin and a fist. Shapes are painted in
 * order and later ones cover earlier ones, so the order of calls is part of the drawing.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>For the slider: who is on its knob, and a fist for the strong.</summary>
sealed class DazidAzuSprites : GameSprites
{
    protected override string Game => "dazidazu";

    static SKColor Color(string text) => SKColor.Parse(text);

    protected override IEnumerable<Drawn> Sprites =>
    [
        new("face", 160, 160, c =>
        {
            c.DrawCircle(50, 56, 40, Plain(Color("#ffc99b")));
            c.DrawOval(50, 34, 42, 27, Plain(Color("#7a4c2c")));
            // Covers the lower part of the hair, so the eyes have to come after it.
            c.DrawOval(50, 56, 36, 20, Plain(Color("#ffc99b")));
            c.DrawOval(36, 58, 6, 9, Plain(Color("#2b2440")));
            c.DrawOval(64, 58, 6, 9, Plain(Color("#2b2440")));
            using SKPaint line = Plain(Color("#9b3a3a"));
            (line.Style, line.StrokeWidth, line.StrokeCap) = (SKPaintStyle.Stroke, 5, SKStrokeCap.Round);
            // Skia counts degrees clockwise from the right, so 25 to 155 is the lower part of the
            // oval: a smile.
            c.DrawArc(new SKRect(34, 60, 66, 84), 25, 130, false, line);
        }),
        // White: it takes the colour of its runner.
        new("pin", 140, 168, c =>
        {
            c.Save();
            // The square's middle is 6 right of and 6 below this pivot; turned by 45 degrees it
            // hangs straight below, a corner pointing down.
            c.RotateDegrees(45, 50, 62);
            c.DrawRoundRect(34, 46, 44, 44, 6, 6, Plain(Color("#ffffff")));
            c.Restore();
            c.DrawOval(50, 41, 46, 39, Plain(Color("#ffffff")));
        }),
        new("fist", 160, 160, c =>
        {
            c.DrawRoundRect(22, 26, 60, 52, 16, 16, Plain(Color("#ffb27d")));
            for (int i = 0; i < 4; i++) c.DrawRoundRect(20 + i * 15.5f, 20, 15, 36, 7, 7, Plain(Color(i % 2 == 0 ? "#ffc99b" : "#ffc08c")));
            c.DrawRoundRect(14, 52, 44, 17, 8, 8, Plain(Color("#ffd3ab")));
            c.DrawRoundRect(30, 78, 44, 14, 5, 5, Plain(Color("#f2443f")));
        }),
    ];
}
