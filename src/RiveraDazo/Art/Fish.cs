/*
 * Describes fish by outlines, colours and a few points, and cuts each one into pictures that hang
 * on bones, so the mouth, fins and eyes can move. Parts is the way in: it measures the shapes and
 * yields bone, name, area and painter from back to front, while the painting itself happens when a
 * caller runs the painter. PaintBody and PaintJaw both draw the complete fish through PaintWhole;
 * one erases the chin and the other keeps only the chin, so coat, belly and marks meet exactly at
 * the lip line. The ready-made fish are static values, gathered in All.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>
/// How a kind of fish looks. It swims to the right around 0, 0; 100 units are a metre, y runs down. <c>Fish.Clown with { Name = "plum", Coat =
/// "purple" }</c> is one of another colour.
/// </summary>
/// <param name="Name">Of its sprites.</param>
/// <param name="Body">The outline, as a path.</param>
/// <param name="Hinge">The corner of its mouth, on which the jaw turns.</param>
/// <param name="Lip">Where the mouth's line bends, and where it leaves the body.</param>
/// <param name="Eye">Place and radius.</param>
public sealed record Fish(string Name, string Coat, string Body, SKPoint Hinge, (SKPoint bend, SKPoint end) Lip, (float x, float y, float size) Eye)
{
    /// <summary>Of what grows on it; its own hue without one.</summary>
    public string FinHue { get; init; }
    /// <summary>
    /// Seen only with a BellyShape; PaintWhole skips the belly when that is empty.
    /// </summary>
    public string Belly { get; init; } = "white";

    /// <summary>The lighter part below.</summary>
    public string BellyShape { get; init; } = "";

    /// <summary>Fins, thorns and the like, which lie behind the body and move with it.</summary>
    public string Fins { get; init; } = "";

    /// <summary>Each beats around its place: the tail where it meets the body, the side fin at its root.</summary>
    public (SKPoint at, string shape) Tail { get; init; }
    /// <summary>
    /// Without a value the shape is null, and Parts measures it unchecked, so a new fish has to set
    /// it. The same holds for Tail.
    /// </summary>
    public (SKPoint at, string shape) Fin { get; init; }

    /// <summary>Stripes and spots.</summary>
    public Action<SKCanvas> Marks { get; init; } = _ => { };

    /// <summary>How far its brow comes down, in degrees; 0 for the friendly ones.</summary>
    public float Frown { get; init; }

    /// <summary>Their length; 0 for none.</summary>
    public float Teeth { get; init; }

    static readonly SKColor pale = new(0xff, 0xfb, 0xf0), throat = new(0x7a, 0x1f, 0x45), tongue = new(0xff, 0x7f, 0x92);

    /// <summary>The little one with the big mouth.</summary>
    public static readonly Fish Small = new("small", "orange", "M -62 0 C -50 -44 8 -60 46 -38 C 68 -26 74 -8 72 6 C 66 36 26 50 -10 43 C -38 38 -54 18 -62 0 Z", new(2, 14), (new(42, 28), new(82, -4)), (30, -17, 17))
    {
        FinHue = "yellow", Belly = "yellow-light", BellyShape = "M -60 22 Q 0 30 80 12 L 80 80 L -60 80 Z",
        Fins = "M -24 -40 Q -14 -72 22 -66 Q 12 -54 16 -44 Z M -14 38 Q -20 62 -2 64 Q 4 52 8 42 Z",
        Tail = (new(-54, 0), "M -50 0 Q -74 -12 -92 -38 Q -106 -18 -94 0 Q -106 20 -92 38 Q -74 14 -50 0 Z"),
        Fin = (new(-8, 14), "M -6 8 Q -32 4 -38 22 Q -24 34 -4 22 Z"),
    };

    public static readonly Fish Clown = new("clown", "red", "M -70 2 C -56 -40 -8 -54 32 -42 C 62 -34 76 -14 76 4 C 72 32 32 46 -10 42 C -44 38 -62 20 -70 2 Z", new(24, 12), (new(52, 26), new(86, 0)), (42, -14, 15))
    {
        FinHue = "orange", Belly = "orange",
        Fins = "M -44 -30 Q -42 -62 -18 -58 Q -8 -70 8 -62 Q 22 -62 26 -42 Z M -30 36 Q -32 62 -8 60 Q 0 52 4 40 Z",
        Tail = (new(-62, 2), "M -58 2 Q -72 -26 -94 -26 Q -112 -14 -106 2 Q -112 20 -94 30 Q -72 28 -58 2 Z"),
        Fin = (new(-6, 12), "M -4 4 Q -30 -4 -38 14 Q -30 34 -4 22 Z"),
        // White bands with dark edges.
        Marks = c =>
        {
            // The bands run from y -60 to 60, beyond the body at both ends. PaintWhole has clipped
            // to the outline before it calls Marks, so marks may overshoot freely.
            foreach ((string path, float width) in new[] { ("M 16 -60 Q 4 0 18 60", 20f), ("M -34 -60 Q -44 0 -30 60", 15f) })
            {
                // The ink goes first and is 8 wider, which leaves an edge of 4 on either side of
                // the pale band.
                c.Stroke(path, width + 8, Toon.Ink);
                c.Stroke(path, width, pale);
            }
        },
    };

    /// <summary>High and thin, with a yellow tail.</summary>
    public static readonly Fish Tang = new("tang", "blue", "M -58 2 C -48 -46 -4 -76 34 -56 C 56 -44 68 -20 76 2 C 66 30 40 54 6 60 C -30 60 -50 34 -58 2 Z", new(30, 12), (new(54, 24), new(88, 0)), (38, -18, 15))
    {
        FinHue = "blue-dark", Belly = "sky",
        Fins = "M -46 -34 Q -40 -86 20 -86 Q 34 -76 40 -56 Z M -42 34 Q -34 88 14 84 Q 22 72 24 56 Z",
        Tail = (new(-52, 2), "M -48 2 Q -66 -24 -92 -40 Q -88 0 -92 44 Q -66 28 -48 2 Z"),
        Fin = (new(2, 10), "M 6 2 Q -20 -8 -32 8 Q -22 28 4 20 Z"),
        Marks = c =>
        {
            c.Stroke("M -60 -6 Q -20 -48 24 -34 M -44 8 Q -20 -14 8 -14", 13, Hue("blue-dark"));
            // Comes after the stripes, the first of which starts at x -60, so the yellow covers
            // their rear ends. The clip keeps it within the body; the tail is a picture of its own
            // in FinHue.
            c.Path("M -80 -40 L -36 -30 Q -28 2 -36 34 L -80 44 Z", Plain(Hue("yellow")));
        },
    };

    /// <summary>A ball with thorns.</summary>
    public static readonly Fish Puffer = new("puffer", "yellow", "M -72 4 C -72 -46 -34 -76 6 -76 C 48 -76 78 -44 78 2 C 78 48 46 78 4 78 C -38 78 -72 50 -72 4 Z", new(10, 16), (new(50, 38), new(90, 4)), (38, -22, 20))
    {
        FinHue = "orange", Belly = "yellow-light", BellyShape = "M -90 30 Q 0 52 90 22 L 90 90 L -90 90 Z",
        Fins = Thorns(4, 1, 76, 15),
        Tail = (new(-68, 4), "M -62 4 Q -78 -18 -98 -18 Q -90 4 -98 26 Q -78 26 -62 4 Z"),
        Fin = (new(-10, 16), "M -6 6 Q -34 -8 -44 12 Q -36 36 -6 28 Z"),
        Marks = c =>
        {
            foreach ((float x, float y, float size) in new[] { (-38f, -34f, 9f), (-14, -54, 7), (-50, -6, 6), (-18, -26, 6), (12, -58, 6) }) c.DrawCircle(x, y, size, Plain(Hue("orange")));
        },
    };

    /// <summary>Long, silver, and never in a good mood.</summary>
    public static readonly Fish Barracuda = new("barracuda", "grey", "M -128 0 C -90 -24 -10 -34 60 -26 C 100 -22 134 -8 146 4 C 120 22 70 30 0 28 C -60 28 -100 20 -128 0 Z", new(66, 4), (new(104, 12), new(154, 2)), (72, -10, 11))
    {
        // Teeth above 0 add the pictures "fangs" and "teeth", and a Frown above 0 adds "brow", so
        // Parts yields 11 pictures here against 8 for Small.
        FinHue = "slate", BellyShape = "M -140 8 Q 0 14 150 6 L 150 60 L -140 60 Z", Frown = 22, Teeth = 11,
        Fins = "M -18 -26 Q -12 -54 -34 -58 Q -44 -40 -46 -24 Z M -84 -18 Q -84 -42 -102 -44 Q -106 -26 -104 -12 Z M -84 20 Q -86 42 -104 44 Q -108 26 -104 12 Z",
        Tail = (new(-120, 0), "M -114 0 Q -140 -18 -160 -48 Q -164 -18 -148 0 Q -164 20 -160 50 Q -140 18 -114 0 Z"),
        Fin = (new(22, 12), "M 26 8 Q -6 8 -12 28 Q 8 32 28 20 Z"),
        Marks = c => c.Stroke("M -92 -40 L -84 -2 M -62 -40 L -54 -2 M -32 -40 L -24 -2 M -2 -40 L 6 -2 M 28 -40 L 36 -4", 8, Hue("slate")),
    };

    /// <summary>From the deep, with a lamp.</summary>
    public static readonly Fish Angler = new("angler", "purple", "M -78 8 C -74 -30 -40 -62 8 -62 C 54 -62 84 -34 86 2 C 84 46 44 68 2 66 C -42 64 -72 42 -78 8 Z", new(-2, 14), (new(42, 40), new(96, -8)), (26, -24, 15))
    {
        FinHue = "pink", Belly = "purple-light", BellyShape = "M -90 40 Q 0 40 90 30 L 90 90 L -90 90 Z", Frown = 12, Teeth = 20,
        Fins = "M -60 -30 Q -66 -62 -38 -66 Q -28 -60 -22 -54 Z M -30 56 Q -40 84 -14 84 Q -4 74 0 62 Z",
        Tail = (new(-72, 8), "M -66 8 Q -84 -22 -108 -20 L -98 -4 L -114 8 L -98 20 L -108 38 Q -84 38 -66 8 Z"),
        Fin = (new(-28, 16), "M -24 10 Q -50 0 -58 18 Q -50 36 -24 28 Z"),
        Marks = c =>
        {
            foreach ((float x, float y, float size) in new[] { (-48f, -14f, 7f), (-32, -34, 5), (-56, 10, 5) }) c.DrawCircle(x, y, size, Plain(Hue("purple-light")));
        },
        lamp = true,
    };

    /// <summary>
    /// No FinHue is set, so the fins take the coat's slate, and a copy with another Coat gets fins
    /// of that colour too.
    /// </summary>
    public static readonly Fish Shark = new("shark", "slate", "M -140 0 C -100 -38 -20 -60 60 -48 C 108 -40 142 -18 150 -2 C 132 34 70 52 -4 46 C -70 42 -112 24 -140 0 Z", new(54, 14), (new(92, 30), new(156, 2)), (80, -17, 12))
    {
        BellyShape = "M -150 8 Q -40 22 40 8 Q 100 -2 160 2 L 160 80 L -150 80 Z", Frown = 24, Teeth = 15,
        Fins = "M 22 -46 Q 0 -72 -34 -104 Q -42 -70 -36 -42 Z M -70 -28 Q -80 -46 -98 -50 Q -100 -32 -98 -20 Z M -66 30 Q -76 50 -94 52 Q -94 36 -92 22 Z",
        Tail = (new(-132, 0), "M -124 0 Q -156 -24 -178 -76 Q -186 -30 -162 0 Q -178 22 -176 48 Q -150 26 -124 0 Z"),
        Fin = (new(10, 24), "M 22 18 Q 0 44 -46 76 Q -44 36 -18 16 Z"),
        Marks = c => c.Stroke("M 34 -16 Q 26 0 32 14 M 22 -16 Q 14 0 20 14 M 10 -16 Q 2 0 8 14", 5),
    };

    /// <summary>Larger than all others, and friendly.</summary>
    public static readonly Fish Whale = new("whale", "sky", "M -166 -20 C -130 -20 -110 -46 -70 -72 C -20 -102 80 -106 130 -60 C 164 -28 168 30 140 62 C 104 96 0 96 -54 66 C -104 40 -130 2 -166 -20 Z", new(52, 10), (new(104, 44), new(172, -6)), (66, -20, 12))
    {
        FinHue = "sky-dark", BellyShape = "M -130 14 Q -40 34 60 14 Q 120 8 180 0 L 180 120 L -130 120 Z",
        Tail = (new(-156, -18), "M -142 -10 Q -170 -22 -166 -58 Q -186 -84 -222 -80 Q -214 -52 -186 -38 Q -214 -36 -226 -10 Q -196 8 -142 -10 Z"),
        Fin = (new(8, 40), "M 22 34 Q 4 74 -44 96 Q -46 56 -20 32 Z"),
        Marks = c =>
        {
            // These lines start at x 40, 24 and 10, behind the mouth's corner at 52. The cut along
            // the chin therefore splits them: the rear ends stay on the body and the rest turns
            // with the jaw.
            c.Stroke("M 40 50 Q 90 62 170 40 M 24 66 Q 80 82 160 62 M 10 82 Q 70 96 150 82", 5, Hue("sky-light"));
            c.DrawOval(56, 2, 13, 7, Plain(Hue("pink").WithAlpha(150)));
        },
    };

    /// <summary>
    /// Has to stand below the fish it lists: static fields are filled in the order of the text, and
    /// one declared further down would still be null here.
    /// </summary>
    public static readonly Fish[] All = [Small, Clown, Tang, Puffer, Barracuda, Angler, Shark, Whale];

    /// <summary>
    /// Private, so it can be set only within this type, but a copy made by "with" keeps it: a
    /// recoloured Angler still has its lamp.
    /// </summary>
    bool lamp { get; init; }

    /// <summary>
    /// Makes 18 separate triangles around x, y as one path. Their feet lie 6 inside the radius, so
    /// the body, drawn later, hides them; their tips stand out by the length.
    /// </summary>
    static string Thorns(float x, float y, float radius, float length) => string.Concat(Enumerable.Range(0, 18).Select(i =>
    {
        // The invariant culture keeps the decimal point; a comma from the system's culture would
        // change how the path is read. The space at the end separates this point from the next
        // command.
        string Point(double turn, float far) => FormattableString.Invariant($"{x + far * Math.Cos(turn):0.#} {y + far * Math.Sin(turn):0.#} ");
        // Thorns are 20 degrees apart and the half step puts the first at 10. For the Puffer its
        // tip is 76 + 15 = 91 from 4, 1, which gives "93.6 16.8".
        double angle = (i + 0.5) * Math.Tau / 18;
        return "M " + Point(angle - 0.13, radius - 6) + "L " + Point(angle, radius + length) + "L " + Point(angle + 0.13, radius - 6) + "Z ";
    }));

    /// <summary>What the figure hangs on its bones, from back to front: the bone, the area, and the picture in the fish's own units.</summary>
    internal IEnumerable<(string bone, string name, SKRect area, Action<SKCanvas> paint)> Parts()
    {
        using SKPath body = SKPath.ParseSvgPathData(Body), fins = SKPath.ParseSvgPathData(Fins);
        // Tight bounds follow the curve itself; plain bounds would also take in the control points
        // that lie outside it.
        SKRect around = body.TightBounds;
        if (Fins.Length > 0) around.Union(fins.TightBounds);
        // Room for the lamp of PaintBody: its glow, 24 around 88, -92, reaches up to -116 and
        // right to 112.
        if (lamp) around.Union(new SKRect(0, -122, 112, 0));
        SKColor finHue = Hue(FinHue ?? Coat);
        float mouth = Lip.end.X - Hinge.X;

        // The painters use this fish and finHue, but none of the paths opened above, which are
        // disposed when the enumeration ends. So a picture can still be painted after that.
        yield return ("tail", "tail", Bounds(Tail.shape), c => c.Shape(Tail.shape, finHue));
        yield return ("throat", "throat", new(Hinge.X - 8, Hinge.Y - 30, Lip.end.X, Hinge.Y + mouth), PaintThroat);
        // The lower teeth turn with the jaw but lie behind the body, which hides them while the
        // mouth is shut. The negative length points them up.
        if (Teeth > 0) yield return ("jaw", "fangs", new(Hinge.X, Hinge.Y - Teeth - 30, Lip.end.X + 20, Hinge.Y + 50), c => PaintTeeth(c, -Teeth * 0.9f));
        yield return ("body", "body", around, PaintBody);
        // The bend of each lip here is lower than both its ends, so the higher end decides the
        // top. The 14 to the left leave room for the 8 by which the jaw reaches behind its corner.
        yield return ("jaw", "jaw", new(Hinge.X - 14, Math.Min(Hinge.Y, Lip.end.Y) - 10, body.TightBounds.Right, body.TightBounds.Bottom), PaintJaw);
        // The upper teeth stay with the body, yet come after the jaw, so they hang over it when
        // the mouth is shut.
        if (Teeth > 0) yield return ("body", "teeth", new(Hinge.X, Lip.end.Y - 30, Lip.end.X + 20, Hinge.Y + Teeth + 40), c => PaintTeeth(c, Teeth));
        yield return ("fin", "fin", Bounds(Fin.shape), c => c.Shape(Fin.shape, finHue));
        yield return ("eye", "eye", Round(Eye.size), c => c.Oval(Eye.x, Eye.y, Eye.size, Eye.size, pale, 5));
        yield return ("pupil", "pupil", Round(Eye.size * 0.62f), c =>
        {
            c.DrawCircle(Eye.x, Eye.y, Eye.size * 0.6f, Plain(Toon.Ink));
            c.DrawCircle(Eye.x + Eye.size * 0.18f, Eye.y - Eye.size * 0.22f, Eye.size * 0.2f, Plain(Toon.White));
        });
        // The same circle as the eye, in the coat's colour and in front of the pupil, so at full
        // size it hides both.
        yield return ("lid", "lid", Round(Eye.size), c => c.Oval(Eye.x, Eye.y, Eye.size, Eye.size, Hue(Coat), 5));
        // Hangs on the eye's bone but lies in front of the lid. The ends of its line are about
        // 1.08 radii from the middle, and the pen needs some room beyond that, hence 1.3.
        if (Frown > 0) yield return ("eye", "brow", Round(Eye.size * 1.3f), PaintBrow);
    }

    static SKRect Bounds(string shape)
    {
        using SKPath path = SKPath.ParseSvgPathData(shape);
        return path.TightBounds;
    }

    SKRect Round(float size) => new(Eye.x - size, Eye.y - size, Eye.x + size, Eye.y + size);

    /// <summary>
    /// A quadratic curve from the mouth's corner to a point right of the body in each fish here, so
    /// the cut goes all the way through. Painters clip the line to the body to lose the excess.
    /// </summary>
    string LipLine => FormattableString.Invariant($"M {Hinge.X} {Hinge.Y} Q {Lip.bend.X} {Lip.bend.Y} {Lip.end.X} {Lip.end.Y}");

    /// <summary>All below the mouth's line and before its corner.</summary>
    SKPath Chin(float behind) => SKPath.ParseSvgPathData(FormattableString.Invariant($"{LipLine} L {Lip.end.X + 60} {Lip.end.Y} L {Lip.end.X + 60} 300 L {Hinge.X - behind} 300 L {Hinge.X - behind} {Hinge.Y} Z"));

    /// <summary>
    /// Draws the fish without fins and lamp. Both halves of the mouth rely on it giving the same
    /// result each time.
    /// </summary>
    void PaintWhole(SKCanvas c)
    {
        using SKPath body = SKPath.ParseSvgPathData(Body);
        c.Save();
        c.ClipPath(body, SKClipOperation.Intersect, true);
        c.DrawPath(body, Plain(Hue(Coat)));
        if (BellyShape.Length > 0) c.Path(BellyShape, Plain(Hue(Belly)));
        Marks(c);
        // Light from above: the lower edge is darker.
        c.Translate(-2, -7);
        // The clip stays where it was while the outline moves up by 7. Below, the 16 wide line now
        // reaches 7 + 8 = 15 into the body; above, nearly all of it falls outside the clip.
        c.DrawPath(body, Plain(Toon.Ink.WithAlpha(40)).Pen(16));
        c.Restore();
        // After the restore, so the outline is back in place and keeps its outer half, which the
        // clip would cut off.
        c.DrawPath(body, Plain(Toon.Ink).Pen(Toon.Line));
    }

    void PaintBody(SKCanvas c)
    {
        SKColor finHue = Hue(FinHue ?? Coat);
        if (lamp)
        {
            // The stalk begins at 24, -56, inside the body, so its root disappears when the body
            // is drawn over it.
            c.Stroke("M 24 -56 Q 30 -112 78 -100", 7);
            c.DrawCircle(88, -92, 24, Plain(Hue("yellow-light").WithAlpha(110)));
            c.Oval(88, -92, 13, 13, Hue("yellow"));
        }
        if (Fins.Length > 0) c.Shape(Fins, finHue);
        using SKPath chin = Chin(0), body = SKPath.ParseSvgPathData(Body);
        // The layer limits the erasing to the fish drawn in it. Without it, clearing the chin
        // would also remove fins and lamp already on the canvas there.
        c.SaveLayer();
        PaintWhole(c);
        // Clear makes the covered pixels transparent, whatever the paint's colour.
        using var nothing = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        c.DrawPath(chin, nothing);
        c.Restore();
        c.Save();
        c.ClipPath(body, SKClipOperation.Intersect, true);
        // Behind the jaw, until it opens.
        c.Stroke(FormattableString.Invariant($"{LipLine} M {Hinge.X} {Hinge.Y} L {Hinge.X} 300"), 5);
        c.Restore();
    }

    void PaintJaw(SKCanvas c)
    {
        using SKPath chin = Chin(8), body = SKPath.ParseSvgPathData(Body);
        c.Save();
        // The chin's area reaches far below and before the body, down to y 300, so it cuts only
        // along the mouth and behind the corner, and the jaw keeps its whole outer line. The 8
        // behind the corner overlap the body and cover the upright line drawn there.
        c.ClipPath(chin, SKClipOperation.Intersect, true);
        PaintWhole(c);
        c.Restore();
        c.Save();
        c.ClipPath(body, SKClipOperation.Intersect, true);
        // The body has this line too. Each half needs its own, as they part when the mouth opens.
        c.Stroke(LipLine, 5);
        c.Restore();
    }

    void PaintThroat(SKCanvas c)
    {
        // For Small the mouth is 82 - 2 = 80 long, so far is 64. The upper edge starts 8 above the
        // corner and ends 20 above it, where the body covers it.
        float far = (Lip.end.X - Hinge.X) * 0.8f, x = Hinge.X, y = Hinge.Y;
        c.Shape(FormattableString.Invariant($"M {x - 4} {y - 8} L {x + far} {y - 20} Q {x + far * 1.05f} {y + far * 0.45f} {x + far * 0.72f} {y + far * 0.72f} Z"), throat, 4);
        c.Path(FormattableString.Invariant($"M {x + far * 0.25f} {y + far * 0.22f} Q {x + far * 0.6f} {y + far * 0.1f} {x + far * 0.78f} {y + far * 0.5f} L {x + far * 0.68f} {y + far * 0.66f} Z"), Plain(tongue));
    }

    /// <summary>Along the lip; up with a length below 0.</summary>
    void PaintTeeth(SKCanvas c, float length)
    {
        // Counts by Teeth and not by length, so both rows get the same number. The Shark has 102 /
        // 14.25, cut to 7, and the loop from 1 draws 6 in each row.
        int count = (int)((Lip.end.X - Hinge.X) / (Teeth * 0.95f));
        for (int i = 1; i < count; i++)
        {
            // None hangs over the tip.
            float t = (i + (length < 0 ? 0.5f : 0)) / count * 0.86f, step = 0.38f / count;
            // A tooth is 0.76 of a count's share wide and the next is 0.86 further on, which
            // leaves small gaps. The half step in t puts the lower teeth between the upper ones.
            SKPoint a = At(t - step), b = At(t + step);
            // The tip lies below or above the middle of the foot, and teeth get shorter towards
            // the front: at t 0.5 by 15 percent.
            c.Shape(FormattableString.Invariant($"M {a.X} {a.Y} L {(a.X + b.X) / 2} {(a.Y + b.Y) / 2 + length * (1 - t * 0.3f)} L {b.X} {b.Y} Z"), pale, 3);
        }

        SKPoint At(float t) => new(Bend(t, Hinge.X, Lip.bend.X, Lip.end.X), Bend(t, Hinge.Y, Lip.bend.Y, Lip.end.Y));
        // One coordinate of the same quadratic curve as LipLine, so the teeth stand on the drawn
        // lip. For Small, t 0.5 gives x 42 and y 16.5.
        static float Bend(float t, float from, float over, float to) => (1 - t) * (1 - t) * from + 2 * t * (1 - t) * over + t * t * to;
    }

    void PaintBrow(SKCanvas c)
    {
        c.Save();
        // With y running down, a positive angle turns clockwise, so the brow sinks on the right,
        // towards the mouth.
        c.RotateDegrees(Frown, Eye.x, Eye.y);
        float size = Eye.size;
        using var around = new SKPathBuilder();
        // 2 wider than the eye, so the coat's colour also covers part of the eye's dark edge.
        around.AddOval(new SKRect(Eye.x - size - 2, Eye.y - size - 2, Eye.x + size + 2, Eye.y + size + 2));
        using SKPath ring = around.Detach();
        c.Save();
        c.ClipPath(ring, SKClipOperation.Intersect, true);
        // Covers the eye from above down to 0.4 radii over its middle, just where the brow's line
        // is then drawn.
        c.DrawRect(Eye.x - size * 2, Eye.y - size * 2, size * 4, size * 1.6f, Plain(Hue(Coat)));
        c.Restore();
        c.Stroke(FormattableString.Invariant($"M {Eye.x - size} {Eye.y - size * 0.4f} L {Eye.x + size} {Eye.y - size * 0.4f}"), 5);
        c.Restore();
    }
}
