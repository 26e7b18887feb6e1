/*
 * Supplies the food parts of a sheet: each Part has a name, a width and height, and a painter
 * working in coordinates of its own. Painters go from back to front, so that joints vanish under
 * the next shape. Other classes fetch some of these parts by name, such as apple, cake and cup, so
 * a changed name must be changed there too.
 */
using SkiaSharp;

namespace Art;

/// <summary>Things to eat and drink.</summary>
sealed class FoodParts : PartSheet
{
    protected override string Name => "food";

    protected override IEnumerable<Drawn> Parts =>
    [
        Part("apple", 110, 120, c =>
        {
            c.Stroke("M56 30 Q54 14 64 8", 7, Toon.Hue("brown-dark"));
            c.Shape("M60 20 Q76 2 94 12 Q84 30 60 20 Z", Toon.Hue("green"), 5);
            c.Shape("M55 34 Q78 20 96 38 Q114 72 76 114 Q64 118 55 112 Q46 118 34 114 Q-4 72 14 38 Q32 20 55 34 Z", Toon.Hue("red"));
            c.Shine(28, 52, 7, 13);
        }),
        Part("banana", 130, 110, c =>
        {
            c.Shape("M18 12 L32 8 Q42 72 118 68 Q126 76 118 84 Q52 118 24 66 Q14 44 18 12 Z", Toon.Hue("yellow"));
            c.Stroke("M28 40 Q44 86 104 80", 4, Toon.Hue("orange"));
        }),
        Part("melon", 150, 100, c =>
        {
            c.Shape("M8 22 Q16 94 75 94 Q134 94 142 22 Z", Toon.Hue("green"));
            // Shares the top edge at y = 22 with the rind and leaves 12 of green at each side and
            // 14 below.
            c.Shape("M20 22 Q28 80 75 80 Q122 80 130 22 Z", Toon.Hue("red"), 4);
            foreach ((int x, int y) in new[] { (48, 40), (75, 36), (102, 40), (62, 58), (88, 58) }) c.DrawOval(x, y, 4, 6, Brush.Plain(Toon.Ink));
        }),
        Part("carrot", 90, 140, c =>
        {
            c.Shape("M44 40 Q14 22 22 6 Q36 8 42 24 Q42 4 50 2 Q58 10 50 26 Q64 6 74 14 Q76 30 50 40 Z", Toon.Hue("green"), 5);
            // The leaves end at y = 40 and the curved top of the root rises to 36 in the middle,
            // so painting the root second hides the joint.
            c.Shape("M20 44 Q46 28 72 44 Q70 100 46 134 Q22 100 20 44 Z", Toon.Hue("orange"));
            c.Stroke("M24 62 H40 M52 78 H66 M32 94 H44", 4, Toon.Hue("orange-dark"));
        }),
        Part("cake", 150, 140, c =>
        {
            c.Stroke("M75 42 V20", 10, Toon.Hue("sky"));
            c.Shape("M75 18 Q66 10 75 2 Q84 10 75 18 Z", Toon.Hue("yellow"), 4);
            c.Box(16, 60, 118, 70, 10, Toon.Hue("brown-light"));
            // The icing's top is at y = 38 in the middle: it covers the candle's foot at 42 and
            // the upper edge of the cake at 60.
            c.Shape("M12 56 Q12 38 75 38 Q138 38 138 56 V76 Q128 92 118 76 Q106 104 92 78 Q78 96 66 78 Q52 104 40 78 Q26 92 12 76 Z", Toon.Hue("pink"));
            foreach (int x in new[] { 34, 116 }) c.Oval(x, 40, 9, 9, Toon.Hue("red"), 4);
        }),
        Part("icecream", 90, 150, c =>
        {
            c.Shape("M18 70 H72 L45 144 Z", Toon.Hue("orange-light"));
            c.Stroke("M30 76 L56 112 M60 76 L36 112", 4, Toon.Hue("orange"));
            // Reaches down to y = 78 and so hangs over the rim of the cone at 70.
            c.Oval(45, 44, 35, 34, Toon.Hue("pink"));
            c.Shine(30, 32, 6, 11);
        }),
        Part("egg", 90, 110, c =>
        {
            c.Shape("M45 6 Q80 20 82 66 Q80 104 45 104 Q10 104 8 66 Q10 20 45 6 Z", Toon.Hue("cream"));
            c.Shine(28, 40, 6, 12);
        }),
        Part("friedegg", 120, 100, c =>
        {
            c.Shape("M20 30 Q42 -4 72 14 Q118 14 110 54 Q110 100 62 88 Q4 98 20 30 Z", Toon.White);
            c.Oval(62, 50, 22, 20, Toon.Hue("yellow"), 4);
        }),
        Part("cheese", 130, 100, c =>
        {
            c.Shape("M8 52 L92 10 Q124 18 122 50 V90 H8 Z", Toon.Hue("yellow"));
            c.Stroke("M8 52 H122", 5);
            // The holes stay below the edge at y = 52, on the front of the cheese: the highest
            // begins at 68 - 7 = 61.
            foreach ((int x, int y, int r) in new[] { (34, 72, 9), (72, 68, 7), (98, 76, 8) }) c.Oval(x, y, r, r, Toon.Hue("orange"), 4);
        }),
        Part("bread", 130, 90, c =>
        {
            c.Shape("M14 82 V44 Q2 12 40 10 H92 Q128 12 116 44 V82 Z", Toon.Hue("orange-light"));
            c.Stroke("M40 24 L50 40 M64 24 L74 40 M88 24 L98 40", 6, Toon.Hue("brown"));
        }),
        Part("cookie", 100, 100, c =>
        {
            c.Oval(50, 50, 43, 43, Toon.Hue("brown-light"));
            // The chip farthest out, (58, 80), ends about 37 from the middle, within the cookie's
            // radius of 43.
            foreach ((int x, int y) in new[] { (34, 34), (62, 28), (72, 56), (46, 58), (30, 70), (58, 80) }) c.DrawCircle(x, y, 6, Brush.Plain(Toon.Hue("brown-dark")));
        }),
        Part("burger", 130, 110, c =>
        {
            c.Box(14, 80, 102, 22, 10, Toon.Hue("orange"));
            c.Box(10, 64, 110, 20, 9, Toon.Hue("brown"));
            c.Shape("M8 58 H122 Q120 72 106 62 Q94 78 80 64 Q66 78 52 64 Q38 78 26 62 Q12 72 8 58 Z", Toon.Hue("lime"), 5);
            c.Shape("M12 54 Q14 8 65 8 Q116 8 118 54 Z", Toon.Hue("orange"));
            foreach ((int x, int y) in new[] { (44, 26), (66, 20), (88, 28), (56, 38), (80, 40) }) c.DrawOval(x, y, 4, 3, Brush.Plain(Toon.White));
        }),
        Part("pizza", 120, 130, c =>
        {
            c.Shape("M10 28 Q60 2 110 28 L60 124 Z", Toon.Hue("yellow"));
            // The crust, 20 thick, lies over the slice's curved upper edge and hides its line.
            c.Limb("M14 28 Q60 6 106 28", 20, Toon.Hue("orange"));
            foreach ((int x, int y) in new[] { (44, 50), (76, 52), (60, 82) }) c.Oval(x, y, 9, 9, Toon.Hue("red"), 4);
        }),
        Part("candy", 140, 70, c =>
        {
            c.Shape("M42 35 L10 12 Q18 35 10 58 Z M98 35 L130 12 Q122 35 130 58 Z", Toon.Hue("pink-light"));
            // Spans 36 to 104 and so covers the tips of the wrapper at 42 and 98.
            c.Oval(70, 35, 34, 26, Toon.Hue("pink"));
            c.Stroke("M58 16 Q66 36 56 54 M82 16 Q90 36 80 54", 6, Toon.White);
        }),
        Part("milk", 80, 140, c =>
        {
            c.Box(26, 6, 28, 18, 4, Toon.Hue("sky"));
            c.Shape("M28 22 H52 Q52 44 70 54 V128 Q70 134 62 134 H18 Q10 134 10 128 V54 Q28 44 28 22 Z", Toon.White);
            // Stays 3 inside the bottle's sides at 10 and 70 to spare their line, and has none of
            // its own.
            c.Box(13, 76, 54, 30, 0, Toon.Hue("sky"), 0);
        }),
        Part("cup", 110, 90, c =>
        {
            // The handle comes first, because the body must cover both its ends.
            c.Limb("M84 32 Q112 34 100 56 Q92 64 80 62", 13, Toon.White);
            c.Shape("M10 14 H90 Q90 82 50 84 Q10 82 10 14 Z", Toon.White);
            c.Oval(50, 15, 39, 8, Toon.Hue("brown"), 5);
        }),
        Part("glass", 80, 110, c =>
        {
            // Alpha 170 of 255 lets a third of what lies behind shine through.
            c.Shape("M8 8 H72 L64 102 H16 Z", new SKColor(225, 245, 255, 170));
            c.Shape("M12 40 H68 L63 98 H17 Z", Toon.Hue("sky"), 0);
            c.Stroke("M22 20 L26 84", 5, new SKColor(255, 255, 255, 200));
        }),
    ];
}
