/*
 * Paints a small preview of one level: sky, ground, branch, house, obstacles, hanging animals and,
 * over them all, the winning stroke. Paint first turns the canvas into metres with heights
 * counting upwards, and the rest, Branch and Way included, draws in those units. The level comes
 * already parsed from DrawLinesToEscapeMap, and the faces come from
 * DrawLinesToEscapeSprites.Portrait.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>A small picture of a level, with the stroke that wins it.</summary>
static class DrawLinesToEscapeHint
{
    public const int Width = 360, Height = 520;

    /// <summary>The part of a level that it shows, in metres.</summary>
    const float Left = -4.5f, Top = 6, Metre = Width / 9f;

    public static void Paint(SKCanvas c, DrawLinesToEscapeMap level)
    {
        c.Scale(100f / Width, 100f / Height);
        // At 40 pixels a metre, 360 by 520 pixels show 9 by 13 metres, so heights run from 6 down
        // to -7.
        c.Scale(Metre);
        c.Translate(-Left, Top);
        // Heights count upwards from here on.
        c.Scale(1, -1);
        c.DrawRect(Left, -7, 9, 13, Plain(Mix("sky-light", "white", 0.5f)));
        c.DrawRect(Left, -7, 9, 7 + DrawLinesToEscapeMap.GroundHeight, Plain(Mix("green", "lime", 0.5f)));
        Branch(c, 0, DrawLinesToEscapeMap.BranchHeight, 9);
        c.DrawRect(2.5f, -4.4f, 1.8f, 2.2f, Plain(Hue("cream")));
        using (SKPath roof = SKPath.ParseSvgPathData("M2.2 -2.3 L3.4 -0.9 L4.6 -2.3 Z")) c.DrawPath(roof, Plain(Hue("red")));
        foreach (DrawLinesToEscapeMap.Thing thing in level.Things)
        {
            if (thing.Kind == "branch") Branch(c, thing.X, thing.Y, thing.Width);
            else if (thing.Kind == "thorns") c.DrawRect(thing.X - thing.Width / 2, thing.Y, thing.Width, 0.5f, Plain(Hue("pink-dark")));
            else c.DrawOval(thing.X, thing.Y, 0.8f, 0.45f, Plain(Hue("purple")));
        }
        foreach (DrawLinesToEscapeMap.Animal animal in level.Animals)
        {
            c.DrawLine(animal.Hook, animal.Top, animal.X, animal.Y, Plain(Hue("brown-dark")).Pen(0.1f));
            float size = animal.Kind switch { "dog" => 0.85f, "cat" => 0.75f, _ => 0.6f };
            c.Save();
            // The rope ends 0.8 of a size above the middle of the face. The negative scale below
            // turns the portrait upright again, since it is drawn with y downwards.
            c.Translate(animal.X, animal.Y - size * 0.8f);
            c.Scale(size, -size);
            DrawLinesToEscapeSprites.Portrait(c, animal.Kind);
            c.Restore();
        }
        Way(c, level.Stroke);
    }

    static void Branch(SKCanvas c, float x, float y, float width) => c.DrawLine(x - width / 2, y, x + width / 2, y, Plain(Hue("brown")).Pen(0.4f));

    static void Way(SKCanvas c, List<SKPoint> points)
    {
        // The arrowhead needs a last section to take its direction from, so a shorter stroke is
        // left out.
        if (points.Count < 2) return;
        SKPoint[] way = points.ToArray();
        c.DrawPoints(SKPointMode.Polygon, way, Plain(SKColors.White).Pen(0.34f));
        c.DrawPoints(SKPointMode.Polygon, way, Plain(Hue("red")).Pen(0.18f));
        c.DrawCircle(points[0], 0.3f, Plain(Hue("red")));
        SKPoint end = way[^1], last = end - way[^2];
        c.Save();
        c.Translate(end.X, end.Y);
        // The head is drawn pointing right. A last section of (0, 1) gives a quarter turn, which
        // is upwards here.
        c.RotateRadians(MathF.Atan2(last.Y, last.X));
        using SKPath head = SKPath.ParseSvgPathData("M0.5 0 L-0.25 0.42 L-0.25 -0.42 Z");
        c.DrawPath(head, Plain(Hue("red")));
        c.Restore();
    }
}
