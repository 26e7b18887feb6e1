/*
 * Draws tools and household things as the named parts of one sheet. Each part has a width, a
 * height and a routine that paints it in coordinates from the top left, with y growing downwards.
 * Later calls paint over earlier ones, so their order decides what lies in front, and joints are
 * hidden by letting one piece run under the next. The routines share no state, and the list is
 * made anew each time Parts is read.
 */
using SkiaSharp;

namespace Art;

/// <summary>Tools, and what stands around at home. White ones take any colour.</summary>
sealed class ThingParts : PartSheet
{
    protected override string Name => "things";

    protected override IEnumerable<Drawn> Parts =>
    [
        Part("hammer", 120, 140, c =>
        {
            c.Limb("M60 50 V128", 18, Toon.Hue("orange"));
            c.Shape("M18 14 H88 Q108 16 110 36 L88 32 V48 H18 Z", Toon.Hue("slate"));
        }),
        Part("saw", 180, 90, c =>
        {
            c.Shape("M56 18 L172 34 V50 L162 62 L152 52 L142 64 L132 54 L122 66 L112 56 L102 68 L92 58 L82 70 L72 60 L60 72 Z", Toon.Hue("grey"));
            // The second outline runs the opposite way round to the first, which leaves it open as
            // the hole of the grip under either fill rule.
            c.Shape("M10 20 Q36 4 62 16 V74 Q34 90 12 72 Q4 46 10 20 Z M26 34 Q22 46 28 60 Q38 64 46 58 V34 Q36 28 26 34 Z", Toon.Hue("orange"));
        }),
        Part("scissors", 120, 150, c =>
        {
            c.Shape("M52 84 L30 8 Q46 12 66 70 Z M68 84 L90 8 Q74 12 54 70 Z", Toon.Hue("grey"));
            c.Stroke("M54 76 L40 104 M66 76 L80 104", 14);
            // Both dark rings come before the red ones, whose narrower pen leaves (19 - 9) / 2 = 5
            // of ink on each side. The dark rings reach 27.5 from their centres across, to 59.5
            // and 60.5, so they just miss each other.
            c.DrawOval(32, 120, 18, 20, Brush.Plain(Toon.Ink).Pen(19));
            c.DrawOval(88, 120, 18, 20, Brush.Plain(Toon.Ink).Pen(19));
            c.DrawOval(32, 120, 18, 20, Brush.Plain(Toon.Hue("red")).Pen(9));
            c.DrawOval(88, 120, 18, 20, Brush.Plain(Toon.Hue("red")).Pen(9));
        }),
        Part("axe", 110, 150, c =>
        {
            c.Limb("M44 20 L60 140", 17, Toon.Hue("brown"));
            c.Shape("M32 24 L62 18 Q92 4 104 30 Q106 62 84 74 Q76 50 38 54 Z", Toon.Hue("grey"));
        }),
        Part("key", 140, 70, c =>
        {
            c.Shape("M60 28 H132 V60 H118 V46 H106 V56 H94 V44 H60 Z", Toon.Hue("yellow"));
            // The bow covers the left end of the shaft, and its inner outline runs backwards to
            // keep the hole open.
            c.Shape("M36 6 Q66 8 66 36 Q66 64 36 64 Q6 64 6 36 Q6 8 36 6 Z M36 22 Q22 24 22 35 Q24 48 36 48 Q50 46 50 35 Q48 22 36 22 Z", Toon.Hue("yellow"));
        }),
        Part("lock", 100, 120, c =>
        {
            c.Limb("M28 58 V36 Q30 14 50 14 Q70 14 72 36 V58", 16, Toon.Hue("grey"));
            // Starts at 50 while the shackle runs down to 58, so the body hides both of its ends.
            c.Box(10, 50, 80, 62, 12, Toon.Hue("yellow"));
            c.Stroke("M50 74 V90", 12);
        }),
        Part("magnifier", 130, 140, c =>
        {
            c.Limb("M80 86 L112 126", 20, Toon.Hue("orange"));
            // An alpha of 130 of 255 lets about half of what lies behind show through. The handle
            // starts about 41 from the centre, inside the radius of 44, so the glass and its rim
            // cover the joint.
            c.Oval(54, 54, 44, 44, new SKColor(200, 240, 255, 130), 16);
            c.DrawCircle(54, 54, 44, Brush.Plain(Toon.Hue("grey")).Pen(6));
            c.Shine(36, 36, 7, 15, 40);
        }),
        Part("umbrella", 150, 150, c =>
        {
            c.Stroke("M75 60 V122 Q77 142 94 134", 9);
            c.Shape("M8 72 Q14 10 75 10 Q136 10 142 72 Q126 58 108 72 Q92 58 75 72 Q58 58 42 72 Q24 58 8 72 Z", Toon.Hue("red"));
            // The ribs come last to lie on the cloth, and end at 68, just above the points at 72
            // where its scallops meet.
            c.Stroke("M75 12 Q44 30 42 68 M75 12 Q106 30 108 68", 4);
        }),
        Part("bucket", 120, 130, c =>
        {
            // The control point lies above the part, but the curve goes only halfway towards it:
            // its top is at (44 - 18) / 2 = 13.
            c.Stroke("M14 44 Q60 -18 106 44", 6);
            c.Shape("M10 42 H110 L98 122 H22 Z", Toon.Hue("sky"));
            c.Stroke("M14 60 H106", 5);
        }),
        Part("candle", 60, 140, c =>
        {
            c.Shape("M30 38 Q10 22 30 2 Q50 22 30 38 Z", Toon.Hue("yellow"), 5);
            c.Stroke("M30 36 V50", 5);
            // Covers the foot of the wick, which ends at 50.
            c.Box(12, 48, 36, 84, 8, Toon.Hue("cream"));
        }),
        Part("bulb", 100, 140, c =>
        {
            c.Shape("M50 6 Q92 8 94 50 Q92 74 74 88 L72 102 H28 L26 88 Q8 74 6 50 Q8 8 50 6 Z", Toon.Hue("yellow"));
            c.Stroke("M36 100 L34 62 L50 72 L66 62 L64 100", 4);
            // The socket comes last and hides the foot of the glass, which reaches down to 102.
            c.Box(28, 100, 44, 32, 8, Toon.Hue("grey"));
        }),
        Part("clock", 130, 130, c =>
        {
            c.Oval(65, 65, 57, 57, Toon.Hue("red"));
            c.Oval(65, 65, 43, 43, Toon.White, 4);
            // The hands are 29 and 21 long, the long one up and the short one to the right: three
            // o'clock.
            c.Stroke("M65 65 V36 M65 65 H86", 7);
        }),
        Part("phone", 80, 140, c =>
        {
            c.Box(8, 6, 64, 128, 12, Toon.Hue("ink"));
            // The closing 0 leaves out the outline, as the body around the screen is dark already.
            c.Box(15, 20, 50, 92, 4, Toon.Hue("sky-light"), 0);
            c.DrawCircle(40, 123, 5, Brush.Plain(Toon.White));
        }),
        Part("tv", 180, 140, c =>
        {
            c.Stroke("M66 26 L46 4 M100 26 L124 4", 6);
            c.Box(10, 24, 160, 106, 16, Toon.Hue("orange"));
            c.Box(24, 38, 104, 78, 12, Toon.Hue("sky-light"), 5);
            // The knobs sit midway between the screen's right edge at 128 and the set's at 170.
            c.Oval(149, 58, 9, 9, Toon.White, 4);
            c.Oval(149, 88, 9, 9, Toon.White, 4);
        }),
        Part("lamp", 110, 170, c =>
        {
            c.Stroke("M55 80 V150", 9);
            c.Box(22, 148, 66, 16, 7, Toon.Hue("teal"));
            c.Shape("M34 8 H76 L102 80 H8 Z", Toon.Hue("yellow"));
        }),
        Part("chair", 120, 170, c =>
        {
            c.Limb("M26 110 V158 M94 110 V158", 15, Toon.Hue("brown"));
            c.Box(20, 8, 80, 88, 14, Toon.Hue("orange"));
            // The seat comes last, over the tops of the legs and the lowest 8 of the back.
            c.Box(10, 88, 100, 28, 10, Toon.Hue("orange-light"));
        }),
        Part("table", 240, 130, c =>
        {
            c.Limb("M40 40 V118 M200 40 V118", 20, Toon.Hue("brown"));
            c.Box(8, 10, 224, 34, 12, Toon.Hue("orange"));
        }),
        Part("sofa", 260, 150, c =>
        {
            c.Stroke("M40 130 V144 M220 130 V144", 12);
            c.Box(30, 10, 200, 100, 26, Toon.Hue("teal"));
            c.Box(44, 74, 172, 50, 12, Toon.Hue("teal-light"));
            // The arms follow the seat, which runs from 44 to 216, and each covers 10 of its ends.
            // They also hide the tops of the feet.
            c.Box(8, 56, 46, 78, 20, Toon.Hue("teal"));
            c.Box(206, 56, 46, 78, 20, Toon.Hue("teal"));
        }),
        Part("bed", 280, 150, c =>
        {
            c.Box(8, 10, 26, 132, 8, Toon.Hue("brown"));
            c.Box(246, 56, 26, 86, 8, Toon.Hue("brown"));
            c.Box(28, 76, 226, 48, 8, Toon.White);
            c.Box(36, 48, 68, 36, 16, Toon.White);
            // The blanket begins at 104, where the pillow ends, and stops at 118, so that a strip
            // of the mattress shows below it down to 124.
            c.Shape("M104 62 Q180 50 250 66 V118 H104 Z", Toon.Hue("sky"));
        }),
        Part("door", 140, 230, c =>
        {
            c.Box(6, 6, 128, 220, 8, Toon.Hue("brown-dark"));
            // Frame and leaf both end at 226, so the frame shows 12 wide at the top and sides but
            // leaves no sill below.
            c.Box(18, 18, 104, 208, 5, Toon.Hue("orange"), 5);
            c.Box(34, 34, 72, 70, 5, Toon.Hue("orange-light"), 4);
            c.Box(34, 126, 72, 80, 5, Toon.Hue("orange-light"), 4);
            // Fits the gap between the panels, from 104 to 126, so it touches neither.
            c.Oval(110, 118, 7, 7, Toon.Hue("yellow"), 4);
        }),
        Part("window", 180, 180, c =>
        {
            c.Box(8, 8, 164, 158, 8, Toon.White);
            c.Box(22, 22, 136, 130, 4, Toon.Hue("sky-light"), 5);
            c.Stroke("M90 22 V152 M22 87 H158", 8);
            // The sill is wider than the frame and is drawn over its lower edge.
            c.Box(4, 158, 172, 18, 6, Toon.White);
        }),
        Part("fridge", 140, 240, c =>
        {
            c.Box(8, 8, 124, 224, 16, Toon.Hue("sky-light"));
            c.Stroke("M10 88 H130 M28 56 V74 M28 106 V142", 6);
        }),
        Part("pot", 170, 120, c =>
        {
            c.Limb("M24 60 Q4 62 8 78 M146 60 Q166 62 162 78", 13, Toon.Hue("slate"));
            // The handles' ends at 24 and 146 lie inside the body, which therefore has to come
            // after them.
            c.Shape("M20 42 H150 V92 Q148 112 126 112 H44 Q22 112 20 92 Z", Toon.Hue("red"));
            c.Box(14, 28, 142, 18, 8, Toon.Hue("red-light"));
            c.Oval(85, 18, 11, 10, Toon.Ink, 4);
        }),
        Part("book", 130, 110, c =>
        {
            c.Box(10, 10, 110, 90, 8, Toon.Hue("blue"));
            c.Box(24, 82, 96, 14, 3, Toon.White, 4);
            c.Box(44, 26, 56, 26, 4, Toon.Hue("yellow"), 4);
        }),
        Part("gift", 130, 130, c =>
        {
            c.Box(14, 56, 102, 66, 6, Toon.Hue("purple"));
            c.Box(6, 36, 118, 26, 6, Toon.Hue("purple"));
            // One strip over both lid and box, from the lid's top at 36 to the box's foot at 122,
            // so it has to follow them.
            c.Box(54, 36, 22, 86, 0, Toon.Hue("yellow"), 4);
            // Both loops of the bow meet at 65, the middle of the ribbon. Their control points at
            // -4 pull the curves up only to about 8.
            c.Shape("M65 36 Q20 38 28 14 Q46 -4 65 36 Q84 -4 102 14 Q110 38 65 36 Z", Toon.Hue("yellow"), 5);
        }),
        Part("bomb", 120, 140, c =>
        {
            c.Stroke("M78 40 Q86 14 104 22", 7, Toon.Hue("brown"));
            c.Shape("M106 22 L118 10 L112 24 L120 32 L108 32 L102 42 L100 28 L90 18 Z", Toon.Hue("yellow"), 3);
            c.Oval(56, 84, 48, 48, Toon.Hue("slate"));
            // The neck hides the foot of the fuse at 78, 40 and the top of the ball, so it follows
            // both.
            c.Box(62, 30, 28, 20, 5, Toon.Hue("slate"));
            c.Shine(34, 64, 8, 15, 30);
        }),
        Part("magnet", 110, 120, c =>
        {
            c.Limb("M24 108 V54 Q26 20 55 20 Q84 20 86 54 V108", 32, Toon.Hue("red"));
            // The white tips reach from 90 to 114 and so cover the ends of the red bow at 108.
            c.Box(9, 90, 30, 24, 2, Toon.White);
            c.Box(71, 90, 30, 24, 2, Toon.White);
        }),
        // For any colour.
        Part("balloon", 100, 170, c =>
        {
            c.Stroke("M50 120 Q38 140 54 164", 4);
            c.Shape("M42 120 L50 108 L58 120 Z", Toon.White, 5);
            // Drawn after the knot, whose point at 108 goes under the skin's lower end at 112.
            c.Shape("M50 6 Q92 8 92 54 Q88 98 50 112 Q12 98 8 54 Q8 8 50 6 Z", Toon.White);
            c.Shine(30, 36, 7, 14, 25);
        }),
        Part("ball", 100, 100, c => { c.Oval(50, 50, 43, 43, Toon.White); c.Shine(34, 30, 7, 11, 40); }),
        Part("box", 120, 110, c => { c.Box(8, 24, 104, 80, 6, Toon.White); c.Box(4, 8, 112, 24, 6, Toon.White); }),
        Part("block", 100, 100, c => c.Box(6, 6, 88, 88, 14, Toon.White)),
        Part("board", 300, 120, c => c.Box(6, 6, 288, 108, 22, Toon.White)),
        Part("plank", 300, 40, c => c.Box(5, 5, 290, 30, 9, Toon.White)),
        Part("sign", 140, 170, c =>
        {
            c.Limb("M70 80 V162", 15, Toon.Hue("brown"));
            // Reaches down to 86, over the top of the post at 80.
            c.Box(8, 8, 124, 78, 12, Toon.White);
        }),
    ];
}
