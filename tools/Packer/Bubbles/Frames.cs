using System.Text;
using SkiaSharp;
using static Art.Brush;

namespace Packer.Bubbles;

/// <summary>The bodies of all bubbles: light ones for speech, dark ones for facts, with a tail to each corner.</summary>
static class Frames
{
    /// <summary>Pixels; two are a canvas unit.</summary>
    const int Size = 176, Cell = 184;

    public static (byte[] picture, string description) Paint()
    {
        int width = Cell * 4, height = Cell * 2;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var text = new StringBuilder("pixelsPerUnit: 200\nsprites:\n");
        for (int i = 0; i < 8; i++)
        {
            (Corner corner, bool dark) = (Corner.All[i % 4], i >= 4);
            (int left, int top) = (i % 4 * Cell + 4, i / 4 * Cell + 4);
            SKCanvas canvas = surface.Canvas;
            canvas.Save();
            canvas.Translate(left, top);
            if (!corner.right) canvas.Scale(-1, 1, Size / 2f, 0);
            if (!corner.top) canvas.Scale(1, -1, 0, Size / 2f);
            Bubble(canvas, dark);
            canvas.Restore();
            // What must not be stretched: round corners, and the tail.
            (int near, int far, int tail, int round) = (92, 56, 92, 52);
            text.Append($"  - {{name: {(dark ? "dark" : "light")}-{corner.Name}, rect: [{left}, {height - top - Size}, {Size}, {Size}], border: [{(corner.right ? near : far)}, {(corner.top ? tail : round)}, {(corner.right ? far : near)}, {(corner.top ? round : tail)}]}}\n");
        }
        return (Atlas.Png(surface, width, height), text.ToString());
    }

    /// <summary>With the tail at the lower left.</summary>
    static void Bubble(SKCanvas canvas, bool dark)
    {
        using SKPath body = SKPath.ParseSvgPathData("M51 9 H125 A42 42 0 0 1 167 51 V90 A42 42 0 0 1 125 132 H51 A42 42 0 0 1 9 90 V51 A42 42 0 0 1 51 9 Z");
        using SKPath tail = SKPath.ParseSvgPathData("M30 96 C34 134 24 158 7 169 C42 168 72 152 88 122 Z");
        using SKPath whole = body.Op(tail, SKPathOp.Union);
        canvas.DrawPath(whole, Plain(dark ? new SKColor(255, 214, 120) : new SKColor(35, 27, 62)).Pen(dark ? 7 : 10));
        canvas.DrawPath(whole, Plain(dark ? new SKColor(36, 32, 78, 242) : new SKColor(255, 253, 247)));
    }
}
