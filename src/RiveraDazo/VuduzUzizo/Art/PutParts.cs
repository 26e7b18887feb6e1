using SkiaSharp;

namespace Art;

/// <summary>Parts within other parts.</summary>
static class PutParts
{
    /// <summary>Paints another part in here, its middle at this place.</summary>
    /// <param name="part">Any part of any sheet: "boy", "apple".</param>
    public static void Put(this SKCanvas canvas, string part, float x, float y, float scale = 1, float turn = 0, bool flip = false)
    {
        Drawn drawn = PartSheet.Find(part);
        float width = drawn.Width / 2f, height = drawn.Height / 2f;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(flip ? -scale : scale, scale);
        canvas.Translate(-width / 2, -height / 2);
        canvas.Scale(width / 100, height / 100);
        drawn.Paint(canvas);
        canvas.Restore();
    }
}
