/*
 * Paints the dog in the poses that the sprite list of FallingUnblockCats asks for: lying with
 * three kinds of face, and barking from the front. Parts are drawn from back to front, many as a
 * thick dark stroke with the fill on top, so the order of the calls decides what covers what. Both
 * poses share the colours and the coat's gradient.
 */
using SkiaSharp;
using static Art.Brush;

namespace Art;

/// <summary>Sleeps on top of the shelves. Cats that come too near wake him.</summary>
static class FallingUnblockDog
{
    static readonly SKColor edge = Hue("brown-dark"), ear = Hue("brown"), light = Mix("brown-light", "white", 0.45f);

    static SKPaint Coat(float top, float bottom) => Filled(Mix("brown-light", "white", 0.25f), Mix("brown-light", "orange", 0.2f), top, bottom);

    /// <summary>Painted in quarters of a pixel's hundredth: 371 wide, 100 high.</summary>
    public static void Lying(SKCanvas c, bool isAsleep, bool peeks = false)
    {
        // 520 by 140 pixels is about 3.71 to 1, so 371 units across make a unit as wide as it is
        // high and keep circles round.
        c.Scale(100 / 371f, 1);
        // The tail comes first so that the body covers its root.
        c.Path("M318 78 Q356 74 352 44", Plain(edge).Pen(19));
        c.Path("M318 78 Q356 74 352 44", Plain(Mix("brown-light", "white", 0.1f)).Pen(12));
        c.DrawRoundRect(86, 34, 250, 62, 34, 31, Plain(edge).Pen(7));
        c.DrawRoundRect(86, 34, 250, 62, 34, 31, Coat(34, 96));
        c.DrawOval(228, 44, 38, 12, Plain(ear.WithAlpha(150)));
        foreach (float x in new[] { 40f, 276f })
        {
            c.DrawRoundRect(x, 80, 74, 16, 8, 8, Plain(edge).Pen(6));
            c.DrawRoundRect(x, 80, 74, 16, 8, 8, Plain(light));
        }
        // The face hangs from this height, so waking lifts the whole head by 12.
        float y = isAsleep ? 56 : 44;
        c.DrawOval(78, y, 50, 33, Plain(edge).Pen(7));
        c.DrawOval(78, y, 50, 33, Coat(y - 33, y + 33));
        c.DrawOval(50, y + 13, 27, 17, Plain(light));
        c.DrawOval(30, y + 5, 9, 7, Plain(Hue("ink")));
        // Expects isAsleep as well, which keeps the head down. It returns early because the raised
        // ear replaces the drooping one drawn at the end.
        if (peeks)
        {
            // One eye, and an ear that listens.
            c.DrawOval(66, y - 6, 10, 9, Plain(SKColors.White));
            c.DrawOval(64, y - 5, 5.5f, 6.5f, Plain(Hue("ink")));
            c.Path($"M55 {y - 14} q11 -5 22 1", Plain(edge).Pen(5));
            c.Path($"M98 {y - 14} Q92 {y - 52} 118 {y - 50} Q140 {y - 30} 126 {y - 6} Z", Plain(edge).Pen(9));
            c.Path($"M98 {y - 14} Q92 {y - 52} 118 {y - 50} Q140 {y - 30} 126 {y - 6} Z", Plain(ear));
            return;
        }
        if (isAsleep) c.Path($"M58 {y - 5} q9 8 18 0", Plain(Hue("ink")).Pen(5));
        else
        {
            c.DrawOval(66, y - 8, 11, 12, Plain(SKColors.White));
            c.DrawOval(64, y - 5, 6, 7.5f, Plain(Hue("ink")));
            c.Path($"M52 {y - 24} l22 5", Plain(edge).Pen(5));
        }
        c.DrawOval(112, y + 4, 17, 27, Plain(edge).Pen(6));
        c.DrawOval(112, y + 4, 17, 27, Plain(ear));
    }

    public static void Bark(SKCanvas c)
    {
        // The ears are drawn before the head, which hides their inner edges.
        foreach (int side in new[] { -1, 1 })
        {
            c.DrawOval(50 + side * 37, 44, 11, 25, Plain(edge).Pen(4));
            c.DrawOval(50 + side * 37, 44, 11, 25, Plain(ear));
        }
        c.DrawOval(50, 50, 34, 37, Plain(edge).Pen(6));
        c.DrawOval(50, 50, 34, 37, Coat(14, 88));
        foreach (int side in new[] { -1, 1 })
        {
            // The pupils sit 2 closer to the nose than the whites, and the brows fall towards it,
            // which makes the stare cross.
            c.DrawCircle(50 + side * 14, 37, 9, Plain(SKColors.White));
            c.DrawCircle(50 + side * 12, 39, 5, Plain(Hue("ink")));
            c.Path($"M{50 + side * 6} 27 L{50 + side * 24} 22", Plain(edge).Pen(4.5f));
        }
        c.DrawOval(50, 66, 24, 19, Plain(light));
        // Tongue, teeth and nose follow the mouth because they lie over it or over the muzzle.
        c.Path("M33 64 Q50 58 67 64 Q66 88 50 88 Q34 88 33 64 Z", Plain(Hue("red-dark")));
        c.DrawOval(50, 81, 10, 6, Plain(Hue("pink")));
        c.Path("M37 64 l4 7 l4 -8 Z M63 64 l-4 7 l-4 -8 Z", Plain(SKColors.White));
        c.DrawOval(50, 54, 9, 6.5f, Plain(Hue("ink")));
        c.DrawOval(47, 52, 2.6f, 1.6f, Plain(SKColors.White));
        // It can be heard.
        foreach (int side in new[] { -1, 1 }) c.Path($"M{50 + side * 40} 76 l{side * 8} 4 M{50 + side * 36} 85 l{side * 7} 7", Plain(Hue("red")).Pen(4));
    }
}
