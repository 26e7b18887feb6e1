/*
 * Describes the parts for dragging and weighing puzzles, from plain things to pictures built out
 * of other parts, which Put fetches by name. Step, Balloon and Balance draw families that differ
 * only in a few numbers. Where only a piece of a picture may show, the canvas is clipped between
 * Save and Restore, so that the limit ends with that piece. Things that belong together, such as
 * sandglass and sand, have equal picture sizes so that they can be laid on each other.
 */
using SkiaSharp;

namespace Art;

/// <summary>For puzzles in which one drags, judges and weighs.</summary>
sealed class DragParts : PartSheet
{
    protected override string Name => "drag";

    protected override IEnumerable<Drawn> Parts =>
    [
        Part("drag-finish", 150, 260, c =>
        {
            foreach (int x in new[] { 18, 132 }) c.Limb($"M{x} 20 V250", 18, Toon.Hue("red"));
            // The board is painted after the posts and hides their tops.
            c.Box(6, 14, 138, 62, 8, Toon.White);
            for (int i = 0; i < 14; i++)
                if ((i / 7 + i) % 2 == 0) c.DrawRect(12 + i % 7 * 18, 20 + i / 7 * 25, 18, 25, Brush.Plain(Toon.Ink));
        }),
        Part("drag-torn", 150, 150, c =>
        {
            c.Put("umbrella", 75, 75);
            // The holes are spots in a light blue over the finished umbrella, not real gaps. They
            // are a little flat: a radius of 12 gives a height of 9.6.
            foreach ((int x, int y, int r) in new[] { (50, 38, 12), (86, 30, 9), (106, 50, 13), (70, 52, 8) }) c.Oval(x, y, r, r * 0.8f, Toon.Hue("sky-light"), 4);
        }),
        Part("drag-number1", 150, 120, c => Step(c, "M62 48 L78 34 V92", "yellow")),
        Part("drag-number2", 150, 120, c => Step(c, "M56 50 Q58 34 76 34 Q96 36 92 54 Q86 70 56 92 H96", "sky")),
        Part("drag-number3", 150, 120, c => Step(c, "M56 36 H92 L74 56 Q96 58 94 76 Q88 96 56 88", "pink")),
        Part("drag-frame", 260, 300, c =>
        {
            c.Box(6, 6, 248, 288, 24, Toon.Hue("yellow"));
            c.Box(36, 36, 188, 228, 10, Toon.Hue("violet-dark"));
            // The studs sit in the middle of the rim, which runs from 6 to 36 on the left: (6 +
            // 36) / 2 = 21.
            foreach ((int x, int y) in new[] { (21, 21), (239, 21), (21, 279), (239, 279) }) c.Oval(x, y, 13, 13, Toon.Hue("orange"), 4);
        }),
        Part("drag-question", 90, 130, c =>
        {
            c.Stroke("M18 40 Q20 12 46 12 Q76 14 74 42 Q72 60 46 70 V88 M46 114 V116", 24);
            // The same path again at half the width leaves a rim of (24 - 12) / 2 = 6 on each
            // side. Both paths must stay equal.
            c.Stroke("M18 40 Q20 12 46 12 Q76 14 74 42 Q72 60 46 70 V88 M46 114 V116", 12, Toon.White);
        }),
        Part("drag-pit", 180, 80, c =>
        {
            c.Put("hole", 90, 40, 1.05f);
            c.Stroke("M14 26 L2 16 M166 28 L178 18 M150 66 L162 76 M40 68 L32 78", 5);
        }),
        // The near ground of the meadow: something can go down behind it.
        Part("drag-hills", 750, 657, c =>
        {
            c.Save();
            // The hills reach beyond the picture, to -20 and 780 across and to 720 down; the clip
            // holds them to 12 around it. It must be set before the shift, because it is measured
            // in the coordinates valid at that moment.
            c.ClipRect(new SKRect(-12, -12, 762, 669));
            // The shapes use the heights of a scene 1337 high. Its lowest 657 are shown, hence
            // 1337 - 657 = 680: a point at 880 lands at 200.
            c.Translate(0, -680);
            c.Shape("M-20 880 Q150 640 400 800 Q560 660 780 820 V1400 H-20 Z", Toon.Hue("lime-light"));
            c.Shape("M-20 850 Q300 790 770 862 V1400 H-20 Z", Toon.Hue("lime"));
            c.Restore();
        }),
        // Only the head looks out.
        Part("drag-caught", 190, 150, c =>
        {
            c.Put("hole", 95, 112);
            c.Save();
            // The lower edge of the clip sags from 112 at the sides to 131 in the middle, like the
            // near rim of the hole, and cuts off the thief below it. The canvas keeps the clip
            // after the path is disposed.
            using (SKPath above = SKPath.ParseSvgPathData("M-20 -60 H210 V112 Q95 150 -20 112 Z")) c.ClipPath(above, SKClipOperation.Intersect, true);
            c.Put("thief", 95, 112);
            c.Restore();
        }),
        Part("drag-cream", 80, 50, c =>
        {
            c.Oval(24, 24, 17, 12, Toon.Hue("pink"), 4);
            c.Oval(52, 28, 13, 10, Toon.Hue("pink"), 4);
            c.Oval(40, 14, 7, 7, Toon.Hue("red"), 4);
        }),
        Part("drag-eaten", 220, 150, c =>
        {
            c.Oval(110, 124, 100, 18, Toon.White);
            c.Save();
            // The jagged right side of this path is the bite. The plate is painted before the clip
            // and the crumbs after it is lifted, so they stay whole.
            using (SKPath rest = SKPath.ParseSvgPathData("M-20 -40 H104 L92 20 L112 46 L90 72 L108 100 L92 160 H-20 Z")) c.ClipPath(rest, SKClipOperation.Intersect, true);
            c.Put("cake", 100, 60, 0.9f);
            c.Restore();
            // The bitten edge is drawn along the corners (112, 46), (90, 72) and (108, 100) of the
            // clip; whoever moves one must move the other.
            c.Stroke("M104 34 L112 46 L90 72 L108 100 L100 114", 6);
            foreach ((int x, int y) in new[] { (134, 116), (156, 122), (146, 108) }) c.Oval(x, y, 6, 5, Toon.Hue("brown-light"), 3);
        }),
        Part("drag-stool", 200, 110, c =>
        {
            c.Limb("M50 40 L34 104 M150 40 L166 104", 18, Toon.Hue("brown"));
            c.Box(10, 12, 180, 36, 16, Toon.Hue("red"));
        }),
        Part("drag-cradle", 300, 170, c =>
        {
            // The rocker comes first so that the basket covers its upper ends; the heart comes
            // last and lies over the middle slat.
            c.Limb("M30 140 Q150 190 270 140", 18, Toon.Hue("brown"));
            c.Shape("M14 20 Q150 60 286 20 L256 136 Q150 156 44 136 Z", Toon.Hue("orange"));
            foreach (int x in new[] { 90, 150, 210 }) c.Stroke($"M{x} 56 V136", 5, Toon.Hue("brown"));
            c.Put("heart", 150, 94, 0.45f);
        }),
        // Their strings meet in the middle of the picture, so that whatever hangs there is held by all.
        Part("drag-balloon1", 150, 330, c => Balloon(c, 30, 50, "red")),
        Part("drag-balloon2", 150, 330, c => Balloon(c, 75, 36, "yellow")),
        Part("drag-balloon3", 150, 330, c => Balloon(c, 120, 50, "sky")),
        Part("drag-scale-up", 680, 330, c => Balance(c, 50)),
        Part("drag-scale-even", 680, 330, c => Balance(c, 0)),
        Part("drag-scale-down", 680, 330, c => Balance(c, -50)),
        Part("drag-glow", 300, 300, c =>
        {
            // The discs add up, each with 90 of 255 opacity. The outer ring is about 35 percent
            // white, the next 58, and the centre, covered three times, 73.
            foreach (int size in new[] { 145, 110, 75 }) c.DrawCircle(150, 150, size, Brush.Plain(SKColors.White.WithAlpha(90)));
        }),
        Part("drag-open", 140, 240, c =>
        {
            c.Box(8, 8, 124, 224, 16, Toon.Hue("sky-light"));
            c.Box(22, 22, 96, 196, 8, Toon.White, 5);
            c.Stroke("M22 88 H118 M22 152 H118", 5);
            // Each thing is put above one of the two lines at 88 and 152, which serve as shelves.
            c.Put("milk", 48, 58, 0.4f);
            c.Put("cheese", 88, 132, 0.4f);
        }),
        Part("drag-full", 200, 240, c =>
        {
            // The limb starts at 150, inside the box that ends at 158, so the box painted next
            // hides where it begins.
            c.Limb("M150 120 Q196 128 178 176 Q168 196 190 200", 24, Toon.Hue("sky"));
            c.Box(24, 8, 134, 224, 30, Toon.Hue("sky-light"));
            c.Stroke("M26 88 H156 M46 56 V74 M46 106 V142", 6);
        }),
        Part("drag-shorn", 140, 170, c =>
        {
            // The picture has the 140 by 170 of the animals from Beast, so it can take the place
            // of the sheep without a jump.
            c.Shape("M44 100 L36 160 H104 L96 100 Z", Toon.Hue("pink-light"));
            c.Oval(50, 160, 20, 9, Toon.Hue("cream"));
            c.Oval(90, 160, 20, 9, Toon.Hue("cream"));
            c.Oval(12, 60, 14, 8, Toon.Hue("cream"));
            c.Oval(128, 60, 14, 8, Toon.Hue("cream"));
            c.Oval(70, 64, 52, 46, Toon.Hue("cream"));
        }),
        Part("drag-bee", 130, 80, c =>
        {
            // This bee has no wings; they are the next part, so that they can be moved separately.
            c.Oval(66, 40, 52, 36, Toon.Hue("yellow"));
            c.Stroke("M84 10 Q94 40 84 70 M102 18 Q110 40 102 60", 10);
        }),
        Part("drag-wings", 120, 70, c =>
        {
            c.Shape("M60 62 Q4 66 10 30 Q22 -6 60 62 Z M60 62 Q116 66 110 30 Q98 -6 60 62 Z", Toon.Hue("sky-light"));
        }),
        Part("drag-bomb", 120, 140, c =>
        {
            c.Stroke("M78 40 Q86 14 104 22", 7, Toon.Hue("brown"));
            c.Oval(56, 84, 48, 48, Toon.Hue("slate"));
            // The cap covers both the top of the ball and the lower end of the fuse.
            c.Box(62, 30, 28, 20, 5, Toon.Hue("slate"));
        }),
        // Its candle does not burn.
        Part("drag-cake", 220, 190, c =>
        {
            c.Box(102, 20, 16, 62, 5, Toon.Hue("sky"));
            c.Stroke("M110 20 V10", 5);
            c.Box(20, 100, 180, 80, 12, Toon.Hue("brown-light"));
            // The icing is painted last and hides the foot of the candle, which goes down to 82,
            // and the upper edge of the cake.
            c.Shape("M14 104 Q14 74 40 74 H180 Q206 74 206 104 Q200 132 178 116 Q160 146 138 118 Q112 146 90 118 Q66 142 46 116 Q18 132 14 104 Z", Toon.Hue("pink"));
        }),
        Part("drag-sandglass", 120, 160, c =>
        {
            // The neck is 12 wide, from 54 to 66, and leaves room for the stream of sand, 58 to
            // 62, in the part that follows. The two bars cover the glass's straight ends.
            c.Shape("M24 20 H96 Q94 62 66 80 Q94 98 96 140 H24 Q26 98 54 80 Q26 62 24 20 Z", Toon.Hue("sky-light"));
            c.Box(12, 8, 96, 18, 8, Toon.Hue("orange"));
            c.Box(12, 134, 96, 18, 8, Toon.Hue("orange"));
        }),
        Part("drag-sand", 120, 160, c => c.Path("M30 130 Q36 104 60 92 Q84 104 90 130 Z M58 46 H62 V130 H58 Z", Brush.Plain(Toon.Hue("yellow")))),
    ];

    static void Step(SKCanvas c, string number, string hue)
    {
        c.Box(6, 10, 138, 104, 10, Toon.Hue(hue));
        c.Stroke(number, 13);
    }

    /// <summary>
    /// The point (x, y) is 8 above the middle of the balloon. Its lower edge is therefore at y + 8
    /// + 42 = y + 50, where the string begins. String and knot come first, so the balloon covers
    /// their upper ends. The string always ends at (75, 165).
    /// </summary>
    static void Balloon(SKCanvas c, float x, float y, string hue)
    {
        c.Stroke($"M{x} {y + 50} Q{x} 130 75 165", 4);
        c.Shape($"M{x - 9} {y + 58} L{x} {y + 44} L{x + 9} {y + 58} Z", Toon.Hue(hue));
        c.Oval(x, y + 8, 34, 42, Toon.Hue(hue));
        c.Shine(x - 12, y - 8, 6, 12, 20);
    }

    /// <param name="tilt">How far the left pan is above the middle.</param>
    static void Balance(SKCanvas c, float tilt)
    {
        c.Limb("M340 90 V290", 26, Toon.Hue("slate"));
        c.Box(230, 282, 220, 38, 16, Toon.Hue("slate"));
        // Heights count downwards, so the left end subtracts the tilt: 50 puts it at 110 and the
        // right end at 210.
        c.Limb($"M130 {160 - tilt} L340 90 L550 {160 + tilt}", 24, Toon.Hue("orange"));
        c.Oval(340, 90, 24, 24, Toon.Hue("yellow"));
        // The side is -1 for left and 1 for right, and gives both place and height. With a tilt of
        // 50 the left pan hangs at x = 340 - 210 = 130 and y = 160 - 50 = 110, just where the beam
        // ends. The beam and the pans must use the same 210 and 160.
        foreach (int side in new[] { -1, 1 }) c.Shape($"M{340 + side * 210 - 124} {160 + side * tilt} H{340 + side * 210 + 124} Q{340 + side * 210 + 90} {206 + side * tilt} {340 + side * 210} {206 + side * tilt} Q{340 + side * 210 - 90} {206 + side * tilt} {340 + side * 210 - 124} {160 + side * tilt} Z", Toon.Hue("yellow"));
    }
}
