/*
 * Paints the moods that are laid over heads and things. Face gives a bare mood of 90 by 70 with
 * nothing behind it; Head paints a yellow disc first and runs the same kind of painter on top. The
 * moods are put together from Eyes, Smile, Laugh and Cheeks plus strokes of their own, with eyes
 * and cheeks placed evenly about x = 45.
 */
using SkiaSharp;

namespace Art;

/// <summary>Faces for everybody and everything: they are laid on heads, fruit and furniture.</summary>
sealed class FaceParts : PartSheet
{
    protected override string Name => "faces";

    protected override IEnumerable<Drawn> Parts =>
    [
        Face("happy", c => { Eyes(c); Smile(c); }),
        Face("laugh", Laughing), Head("laugh", Laughing), Face("love", Loving), Head("love", Loving),
        Face("sad", c => { Eyes(c, 0, 3); c.Stroke("M10 8 L28 3 M80 8 L62 3", 5); c.Stroke("M33 60 Q45 46 57 60"); }),
        Face("cry", c =>
        {
            c.Stroke("M12 20 Q22 30 32 20 M58 20 Q68 30 78 20");
            c.Shape("M15 30 Q8 46 16 48 Q24 46 17 30 Z M73 30 Q66 46 74 48 Q82 46 75 30 Z", Toon.Hue("sky"), 3);
            c.Shape("M32 62 Q45 36 58 62 Z", Toon.Hue("red-dark"), 5);
        }),
        Face("angry", c => { Eyes(c, 0, 3); c.Stroke("M8 4 L32 14 M82 4 L58 14", 7); c.Stroke("M32 58 Q45 48 58 58"); }),
        Face("surprised", c => { Eyes(c, 0, 0, 14); c.Oval(45, 55, 9, 11, Toon.Hue("red-dark"), 5); }),
        Face("asleep", c => { c.Stroke("M12 24 Q22 32 32 24 M58 24 Q68 32 78 24"); c.Oval(45, 52, 6, 5, Toon.Hue("red-dark"), 4); }),
        Face("smirk", c => { Eyes(c, 4); c.Stroke("M8 8 H32 M58 4 L80 8", 5); c.Stroke("M34 52 Q50 60 62 46"); }),
        Face("sick", c => { c.Stroke("M14 14 L30 28 M30 14 L14 28 M60 14 L76 28 M76 14 L60 28"); c.Stroke("M28 54 Q34 46 40 54 T52 54 T64 54"); }),
        Face("worried", c => { Eyes(c, 0, 2); c.Stroke("M12 8 L28 2 M78 8 L62 2", 5); c.Stroke("M32 55 Q38 49 45 55 T58 55"); }),
        Face("left", c => { Eyes(c, -6); Smile(c); }),
        Face("right", c => { Eyes(c, 6); Smile(c); }),
        Face("down", c => { Eyes(c, 0, 7); c.Oval(45, 54, 6, 6, Toon.Hue("red-dark"), 4); }),
    ];

    /// <summary>
    /// The name becomes "face-" and the mood, which is how LateParts asks for it.
    /// </summary>
    static Drawn Face(string mood, Action<SKCanvas> paint) => Part("face-" + mood, 90, 70, paint);

    /// <summary>The face of somebody round, who needs no body.</summary>
    static Drawn Head(string mood, Action<SKCanvas> paint) => Part("head-" + mood, 120, 120, c =>
    {
        c.Oval(60, 60, 57, 57, Toon.Hue("yellow"));
        // The shift brings the middle of a 90 by 70 face, (45, 35), to (60, 59) on the disc. It
        // must follow the disc, or that would move too.
        c.Translate(15, 24);
        paint(c);
    });

    static void Laughing(SKCanvas c)
    {
        c.Stroke("M12 26 Q22 10 32 26 M58 26 Q68 10 78 26");
        Laugh(c);
        Cheeks(c);
    }

    static void Loving(SKCanvas c)
    {
        foreach (int x in new[] { 22, 68 }) c.Shape($"M{x} 34 C{x - 20} 20 {x - 12} 4 {x} 14 C{x + 12} 4 {x + 20} 20 {x} 34 Z", Toon.Hue("red"), 4);
        Laugh(c);
    }

    static void Eyes(SKCanvas c, float lookX = 0, float lookY = 0, float size = 12)
    {
        foreach (int x in new[] { 22, 68 })
        {
            c.Oval(x, 20, size, size * 1.25f, Toon.White, 5);
            // At size 12 a look of 7 down puts the pupil's lower edge at 21 + 5.6 + 8.4 = 35, just
            // where the white ends. A stronger look would leave the eye.
            c.DrawOval(x + lookX * 0.8f, 21 + lookY * 0.8f, size * 0.55f, size * 0.7f, Brush.Plain(Toon.Ink));
            c.DrawCircle(x + lookX * 0.8f + 2, 17 + lookY * 0.8f, size * 0.2f, Brush.Plain(Toon.White));
        }
    }

    static void Smile(SKCanvas c)
    {
        c.Stroke("M31 49 Q45 64 59 49");
        Cheeks(c);
    }

    /// <summary>
    /// Brings no cheeks, unlike Smile: Laughing adds them itself and Loving goes without.
    /// </summary>
    static void Laugh(SKCanvas c)
    {
        c.Shape("M26 44 Q45 48 64 44 Q62 67 45 67 Q28 67 26 44 Z", Toon.Hue("red-dark"), 5);
        c.DrawOval(45, 61, 9, 4, Brush.Plain(Toon.Hue("pink")));
    }

    static void Cheeks(SKCanvas c)
    {
        // Alpha 120 of 255 lets the colour beneath show through, so the blush blends with whatever
        // the face is laid on.
        foreach (int x in new[] { 9, 81 }) c.DrawOval(x, 44, 7, 5, Brush.Plain(new SKColor(255, 120, 120, 120)));
    }
}
