/*
 * Paints the pieces for pinching and stretching, from bars that grow to a wall, a bottle and a
 * chart. The closures run when Make paints the sheet or when another part puts one of these in by
 * name. Two pieces, "pinch-cat" and "pinch-ship", are themselves built from parts found by name,
 * so those names must exist on some sheet. Several pieces repeat a shape in a loop, and there the
 * counts and distances depend on each other.
 */
using SkiaSharp;

namespace Art;

/// <summary>For puzzles in which one pinches and stretches.</summary>
sealed class PinchParts : PartSheet
{
    protected override string Name => "pinch";

    protected override IEnumerable<Drawn> Parts =>
    [
        // These grow: what lies between their borders is stretched or repeated.
        Part("pinch-bar", 90, 110, c => c.Box(5, 5, 80, 100, 12, Toon.White)) with { Border = 60 },
        Part("pinch-fur", 84, 140, c =>
        {
            c.Box(6, 6, 72, 128, 16, Toon.Hue("orange"));
            // Taken in pixels, as Width is, the border of 84 is 42 units, or 30 inside the margin.
            // Rounded corners (up to 22) and stripes (up to 26) thus stay within it at the sides.
            // Downwards the middle runs from 30 to 110, with stripes 20 from either end and 40
            // apart, so repeating it keeps their distance.
            foreach (int y in new[] { 50, 90 }) c.Stroke($"M10 {y} H26 M58 {y} H74", 6);
        }) with { Border = 84 },
        Part("pinch-cat", 140, 120, c =>
        {
            using SKPath head = SKPath.ParseSvgPathData("M-12 -12 H152 V68 H128 A58 48 0 0 1 12 68 H-12 Z");
            c.Save();
            // Leaves only the head: everything above y = 68, margin included so that ears survive,
            // and below that half an ellipse down to 68 + 48 = 116. The clip lasts until Restore,
            // hence the Save before it.
            c.ClipPath(head, SKClipOperation.Intersect, true);
            c.Put("cat", 70, 85);
            c.Restore();
        }),
        Part("pinch-tail", 110, 200, c =>
        {
            c.Limb("M50 196 V96 Q52 40 84 34", 30, Toon.Hue("orange"));
            c.Stroke("M38 120 H62 M38 156 H62", 6);
        }),
        Part("pinch-wall", 780, 330, c =>
        {
            // Starts at -20 and ends at 800, past the margin's ends at -12 and 792, so the wall
            // seems to run on at both sides.
            c.Box(-20, 6, 820, 318, 4, Toon.Hue("red-light"));
            for (int row = 0; row < 4; row++)
            {
                c.Stroke($"M-12 {70 + row * 64} H792", 5, Toon.Hue("red-dark").WithAlpha(120));
                // Shifts every other row by half a brick: row % 2 is taken first, giving starts of
                // 0, 65, 0, 65 with bricks 130 long. Each joint is 64 long, the height of a row,
                // and so meets the next line.
                for (int x = row % 2 * 65; x < 790; x += 130) c.Stroke($"M{x} {70 + row * 64} v64", 5, Toon.Hue("red-dark").WithAlpha(120));
            }
            // Painted last, it covers the wall's upper edge down to 52, above the first line at
            // 70.
            c.Box(-20, 6, 820, 46, 4, Toon.Hue("orange-light"));
        }),
        Part("pinch-ship", 240, 210, c => c.Put("boat", 120, 105, 0.85f)),
        // The neck stands out, so it is a part of its own.
        Part("pinch-bottle", 150, 100, c =>
        {
            c.Box(5, 5, 140, 90, 34, Toon.Hue("teal-light").WithAlpha(130), 5);
        }),
        Part("pinch-shine", 70, 14, c => c.Shine(35, 7, 32, 5, 0)),
        Part("pinch-neck", 70, 44, c =>
        {
            c.Box(42, 7, 26, 30, 5, Toon.Hue("brown-light"), 5);
            // The glass overlaps the brown box from x = 42 to 49, and its alpha of 200 lets that
            // end shine through.
            c.Box(5, 5, 44, 34, 6, Toon.Hue("teal-light").WithAlpha(200), 5);
        }),
        Part("pinch-hill", 200, 110, c =>
        {
            c.Shape("M6 104 C50 100 62 5 100 3 C138 5 150 100 194 104 Z", Toon.Hue("brown"));
            foreach ((int x, int y) in new[] { (92, 46), (112, 64), (78, 78), (136, 88), (60, 96), (104, 92) }) c.Oval(x, y, 5, 4, Toon.Hue("brown-dark"), 0);
        }),
        Part("pinch-mountain", 200, 110, c =>
        {
            // The same outline as the hill's, point for point; a change to one no longer matches
            // the other.
            c.Shape("M6 104 C50 100 62 5 100 3 C138 5 150 100 194 104 Z", Toon.Hue("slate"), 3);
            // The cap touches the outline at the peak (100, 3) and otherwise keeps just inside the
            // slopes.
            c.Shape("M72 43 C81 18 88 4 100 3 C112 4 119 18 128 43 L116 36 L107 50 L97 38 L86 51 Z", Toon.White, 3);
            c.Stroke("M60 84 L72 70 M128 66 L142 86 M96 78 L108 90", 3);
        }),
        Part("pinch-mole", 110, 100, c =>
        {
            c.Shape("M14 94 V48 Q16 8 55 8 Q94 8 96 48 V94 Q55 104 14 94 Z", Toon.Hue("slate"));
            c.Oval(16, 84, 15, 11, Toon.Hue("pink-light"), 5);
            c.Oval(94, 84, 15, 11, Toon.Hue("pink-light"), 5);
        }),
        Part("pinch-flag", 80, 130, c =>
        {
            c.Stroke("M12 8 V126", 8);
            c.Shape("M14 10 L74 32 L14 56 Z", Toon.Hue("red"));
        }),
        Part("pinch-spade", 70, 170, c =>
        {
            c.Limb("M35 16 V100", 15, Toon.Hue("orange"));
            c.Limb("M18 14 H52", 15, Toon.Hue("orange"));
            // Covers the lower end of the handle, which reaches 100.
            c.Shape("M10 92 H60 V124 Q58 154 35 164 Q12 154 10 124 Z", Toon.Hue("grey"));
        }),
        Part("pinch-pot", 190, 140, c =>
        {
            c.Shape("M26 46 H164 L144 134 H46 Z", Toon.Hue("orange-dark"));
            // The rim comes second and hides the pot's upper edge at 46.
            c.Box(8, 8, 174, 44, 10, Toon.Hue("orange"));
        }),
        Part("pinch-leaves", 170, 70, c => c.Shape("M85 60 Q70 10 10 14 Q20 60 85 60 Q100 10 160 14 Q150 60 85 60 Z", Toon.Hue("green"))),
        Part("pinch-bloom", 190, 190, c =>
        {
            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 9);
                // Nine petals, 40 degrees apart and 58 from the middle, lie about 40 from each
                // other; at 54 across they overlap. The disc of 56 then hides their inner ends,
                // which begin at 31.
                c.Oval(95 + cos * 58, 95 + sin * 58, 27, 27, Toon.Hue("yellow"));
            }
            c.Oval(95, 95, 56, 56, Toon.Hue("orange-light"));
        }),
        Part("pinch-mars", 400, 400, c =>
        {
            c.Oval(200, 200, 194, 194, Toon.Hue("orange-dark"), 8);
            foreach ((int x, int y, int r) in new[] { (110, 130, 34), (270, 250, 46), (160, 300, 26), (290, 120, 22), (80, 230, 18) }) c.Oval(x, y, r, r * 0.8f, Toon.Hue("orange"), 5);
        }),
        Part("pinch-alien", 130, 160, c =>
        {
            c.Stroke("M46 26 L34 8 M84 26 L96 8", 6);
            c.Oval(33, 8, 7, 7, Toon.Hue("yellow"), 4);
            c.Oval(97, 8, 7, 7, Toon.Hue("yellow"), 4);
            c.Limb("M40 112 L14 96 M90 112 L116 96", 14, Toon.Hue("lime"));
            c.Shape("M42 98 H88 L96 152 H78 L65 138 L52 152 H34 Z", Toon.Hue("lime"));
            c.Oval(65, 62, 54, 42, Toon.Hue("lime"));
        }),
        // What the one up there asks.
        Part("pinch-asked", 230, 160, c =>
        {
            // Two small bubbles grow towards the large one, which is painted after them.
            c.Oval(20, 146, 8, 7, Toon.White, 4);
            c.Oval(42, 128, 13, 11, Toon.White, 5);
            c.Box(30, 6, 194, 112, 50, Toon.White);
            c.Oval(92, 62, 38, 38, Toon.Hue("sky"), 5);
            c.Path("M64 50 Q76 30 94 38 Q100 52 84 60 Q70 66 64 50 Z M98 68 Q116 58 124 72 Q118 90 104 92 Q94 82 98 68 Z", Brush.Plain(Toon.Hue("green")));
            // The second piece, only 1 long but 9 wide, is the dot of the question mark.
            c.Stroke("M156 44 Q160 30 174 30 Q190 32 188 46 Q186 58 172 64 V74 M172 90 V91", 9);
        }),
        Part("pinch-problem", 360, 340, c =>
        {
            c.Shape("M96 70 L66 8 L136 44 Z M264 70 L294 8 L224 44 Z", Toon.Hue("cream"));
            c.Limb("M50 190 Q8 210 20 260 M310 190 Q352 210 340 260", 34, Toon.Hue("purple"));
            c.Oval(118, 320, 44, 16, Toon.Hue("purple-dark"));
            c.Oval(242, 320, 44, 16, Toon.Hue("purple-dark"));
            var fur = new System.Text.StringBuilder();
            // Points alternate between the full radius and nine tenths of it, which makes 24
            // tufts. The count must be even, or two outer points would meet where the outline
            // closes.
            for (int i = 0; i < 48; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 48);
                float far = i % 2 == 0 ? 1 : 0.9f;
                // Invariant, since these are fractions and a decimal comma would garble the path.
                // The first point is "M330 180 ", the later ones begin with L.
                fur.Append(FormattableString.Invariant($"{(i == 0 ? 'M' : 'L')}{180 + cos * 150 * far} {180 + sin * 146 * far} "));
            }
            // Comes after horns, arms and feet, whose inner ends it covers.
            c.Shape(fur + "Z", Toon.Hue("purple"));
        }),
        Part("pinch-shade", 560, 330, c => c.DrawOval(280, 306, 276, 24, Brush.Plain(Toon.Ink.WithAlpha(50)))),
        Part("pinch-photo", 700, 470, c =>
        {
            using SKPath frame = SKPath.ParseSvgPathData("M6 6 H694 V464 H6 Z M36 36 V386 H664 V36 Z");
            // The inner outline runs against the direction of the outer one, so the default
            // winding fill leaves the window open. The rim is 30 wide, but 78 at the bottom.
            c.Shape(frame, Toon.White);
        }),
        Part("pinch-finder", 300, 200, c =>
        {
            c.DrawRect(8, 8, 284, 184, Brush.Plain(Toon.White.WithAlpha(45)));
            // Wide ink first, then narrow white over it: (14 - 6) / 2 = 4 of ink stays on each
            // side.
            foreach (int width in new[] { 14, 6 })
                c.Stroke("M10 44 V10 H56 M244 10 H290 V44 M290 156 V190 H244 M56 190 H10 V156", width, width == 6 ? Toon.White : Toon.Ink);
            c.Oval(34, 32, 8, 8, Toon.Hue("red"), 3);
        }),
        Part("pinch-glass", 130, 560, c =>
        {
            c.Box(24, 6, 82, 500, 40, Toon.White);
            c.Oval(65, 500, 54, 54, Toon.Hue("red"));
            // Nine marks, from 60 to 420; both ends count, as 360 / 45 = 8 steps.
            for (int y = 60; y <= 420; y += 45) c.Stroke($"M84 {y} H102", 5);
        }),
        Part("pinch-puddle", 190, 80, c =>
        {
            c.Oval(95, 52, 88, 22, Toon.Hue("sky-light"));
            c.Limb("M112 50 Q140 42 164 54", 15, Toon.Hue("red"));
            c.Box(46, 10, 50, 32, 5, Toon.Hue("slate"), 5);
            c.Box(34, 36, 74, 12, 5, Toon.Hue("slate"), 5);
        }),
        Part("pinch-chart", 660, 470, c =>
        {
            c.Box(6, 6, 648, 458, 18, Toon.White);
            // Lines at 90, 166, 242, 318 and 394, all above the axis at 416, which is painted over
            // them.
            for (int y = 90; y < 400; y += 76) c.Stroke($"M50 {y} H620", 3, Toon.Hue("grey"));
            c.Stroke("M46 40 V416 H624", 8);
        }),
    ];
}
