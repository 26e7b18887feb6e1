/*
 * Paints the outdoor pictures: weather, plants, a house and vehicles. Each entry holds a name, a
 * size in hundredths of a metre and a closure; Part wraps the closure in scaling and a margin of
 * 12, and the inherited Make hands the whole list to Atlas.Paint. Painting goes from back to
 * front, so within a closure the order of calls decides what hides what. Nothing is shared between
 * entries except the canvas, so whatever turns it must save and restore it.
 */
using SkiaSharp;

namespace Art;

/// <summary>Weather, plants, and what stands or drives outside.</summary>
sealed class NatureParts : PartSheet
{
    /// <summary>
    /// Becomes the file name in Make, so a second sheet of this name would yield the same path.
    /// </summary>
    protected override string Name => "nature";

    /// <summary>
    /// Building this list paints nothing, as the closures run later. Names must differ from those
    /// on the other sheets too, because Find puts them into one dictionary and ToDictionary throws
    /// on a repeated key. "star" and "boat" are also put into people and pinch parts, which look
    /// them up by these names while painting.
    /// </summary>
    protected override IEnumerable<Drawn> Parts =>
    [
        Part("sun", 170, 170, c =>
        {
            // Twelve rays, 30 degrees apart, make the full circle.
            for (int i = 0; i < 12; i++)
            {
                c.Save();
                // Turns about the sun's middle, so one upright ray serves for all. Without the
                // Restore below, the turns would add up.
                c.RotateDegrees(i * 30, 85, 85);
                c.Shape("M74 32 L85 6 L96 32 Z", Toon.Hue("orange"), 5);
                c.Restore();
            }
            // Painted last: the rays' bases lie 53 from the middle and the disc reaches 54, which
            // closes the joint.
            c.Oval(85, 85, 54, 54, Toon.Hue("yellow"));
        }),
        Part("moon", 120, 140, c => c.Shape("M78 8 Q18 12 12 72 Q18 130 80 132 Q104 130 112 116 Q60 112 58 68 Q60 26 96 14 Q90 8 78 8 Z", Toon.Hue("yellow"))),
        Part("star", 130, 130, c => c.Shape("M65 8 L82 46 L122 50 L92 78 L102 120 L65 98 L28 120 L38 78 L8 50 L48 46 Z", Toon.Hue("yellow"))),
        Part("cloud", 200, 120, c => c.Shape("M50 112 Q8 110 10 76 Q14 48 44 50 Q54 8 100 12 Q142 14 150 48 Q190 46 192 80 Q190 112 152 112 Z", Toon.White)),
        Part("raincloud", 200, 160, c =>
        {
            // Each drop runs from its tip at y to y + 28 and bulges to 7 on either side; (98, 124)
            // thus ends at 152, within the height of 160.
            foreach ((int x, int y) in new[] { (54, 116), (98, 124), (142, 116) }) c.Shape($"M{x} {y} Q{x - 14} {y + 24} {x} {y + 28} Q{x + 14} {y + 24} {x} {y} Z", Toon.Hue("sky"), 4);
            c.Shape("M50 108 Q8 106 10 74 Q14 46 44 48 Q54 8 100 12 Q142 14 150 46 Q190 44 192 78 Q190 108 152 108 Z", Toon.Hue("slate"));
        }),
        Part("rainbow", 240, 130, c =>
        {
            string[] hues = ["red", "orange", "yellow", "green", "sky", "purple"];
            // Bands lie 11 apart but are 12 wide, so neighbours overlap by 1 and no gap shows. The
            // feet mirror each other about x = 120: the first band stands at 18 and 222, the last
            // at 73 and 167.
            for (int i = 0; i < hues.Length; i++) c.Stroke($"M{18 + i * 11} 122 Q{20 + i * 10} {18 + i * 11} 120 {18 + i * 11} Q{220 - i * 10} {18 + i * 11} {222 - i * 11} 122", 12, Toon.Hue(hues[i]));
            // Traces the outer and inner edges of the bands: 18 - 6 is about 11, and 73 + 6 = 79.
            // Another number of hues or another width needs new numbers here.
            c.Stroke("M11 122 Q14 10 120 10 Q226 10 229 122 M79 122 Q80 82 120 80 Q160 82 161 122", 6);
        }),
        Part("bolt", 90, 150, c => c.Shape("M50 6 L10 84 H40 L26 144 L82 58 H50 L70 6 Z", Toon.Hue("yellow"))),
        Part("drop", 90, 120, c => { c.Shape("M45 6 Q86 58 82 80 Q76 114 45 114 Q14 114 8 80 Q4 58 45 6 Z", Toon.Hue("sky")); c.Shine(28, 76, 6, 14, 20); }),
        Part("fire", 110, 140, c =>
        {
            c.Shape("M56 6 Q98 44 84 66 Q98 60 96 48 Q116 96 84 126 Q54 142 26 126 Q-6 96 18 54 Q24 66 34 66 Q28 30 56 6 Z", Toon.Hue("orange"));
            c.Shape("M56 66 Q84 98 70 118 Q54 130 40 118 Q26 98 56 66 Z", Toon.Hue("yellow"), 4);
        }),
        Part("snowflake", 130, 130, c =>
        {
            // All six arms are painted wide in ink before any in white. Otherwise the ink of one
            // arm would cover the white of the arm before it near the middle. 17 against 7 leaves
            // a border of 5 on each side.
            foreach ((float width, SKColor color) in new[] { (17f, Toon.Ink), (7f, Toon.White) })
                for (int i = 0; i < 6; i++)
                {
                    c.Save();
                    c.RotateDegrees(i * 60, 65, 65);
                    c.Stroke("M65 65 V14 M65 34 L50 22 M65 34 L80 22", width, color);
                    c.Restore();
                }
            c.Oval(65, 65, 26, 26, Toon.White);
        }),
        Part("snowman", 140, 190, c =>
        {
            c.Stroke("M34 104 L8 80 M106 104 L132 80", 6, Toon.Hue("brown-dark"));
            c.Oval(70, 138, 48, 46, Toon.White);
            c.Oval(70, 66, 40, 38, Toon.White);
            foreach (int y in new[] { 122, 144 }) c.DrawCircle(70, y, 5, Brush.Plain(Toon.Ink));
            // Comes after both balls, as it hides where they overlap, between y = 92 and 104.
            c.Limb("M38 98 Q70 112 102 98 M90 104 L98 130", 15, Toon.Hue("red"));
            c.Box(40, 4, 60, 30, 4, Toon.Hue("slate"));
            // The brim follows the crown and covers its lower edge at 34.
            c.Box(26, 30, 88, 12, 5, Toon.Hue("slate"));
        }),
        Part("tree", 180, 240, c =>
        {
            c.Shape("M76 140 H104 L112 232 H68 Z", Toon.Hue("brown"));
            // The crown reaches down to about 158 and so hides the trunk's top at 140.
            c.Shape("M50 158 Q6 150 12 112 Q14 84 36 78 Q30 14 92 10 Q148 12 144 74 Q172 82 168 118 Q162 156 124 158 Q90 172 50 158 Z", Toon.Hue("green"));
        }),
        Part("bush", 180, 100, c => c.Shape("M10 92 Q-2 54 34 48 Q40 8 82 14 Q122 2 138 44 Q178 48 170 92 Z", Toon.Hue("green"))),
        Part("flower", 110, 170, c =>
        {
            c.Stroke("M55 70 V164", 9, Toon.Hue("green-dark"));
            c.Shape("M55 130 Q80 96 102 112 Q92 138 55 136 Z", Toon.Hue("green"), 5);
            for (int i = 0; i < 6; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.PI / 3);
                // Petals sit 27 from the middle and, being six, also 27 from each other; with a
                // radius of 17 they overlap by 7. Their inner ends, 10 from the middle, vanish
                // under the disc of 18 that follows.
                c.Oval(55 + cos * 27, 50 + sin * 27, 17, 17, Toon.Hue("pink"), 5);
            }
            c.Oval(55, 50, 18, 18, Toon.Hue("yellow"), 5);
        }),
        Part("rock", 140, 100, c => c.Shape("M10 90 L24 40 L62 12 L108 26 L132 90 Z", Toon.Hue("grey"))),
        Part("hole", 160, 60, c => c.Oval(80, 30, 74, 24, Toon.Hue("ink"))),
        Part("house", 220, 220, c =>
        {
            // First, so that the walls and the roof cover the chimney's foot.
            c.Box(144, 20, 26, 54, 3, Toon.Hue("red-dark"));
            c.Box(30, 90, 160, 122, 6, Toon.Hue("cream"));
            c.Shape("M8 98 L110 14 L212 98 Z", Toon.Hue("red"));
            c.Box(88, 138, 44, 74, 5, Toon.Hue("brown"), 5);
            c.Box(42, 118, 32, 32, 4, Toon.Hue("sky-light"), 5);
            c.Box(146, 118, 32, 32, 4, Toon.Hue("sky-light"), 5);
        }),
        Part("car", 240, 140, c =>
        {
            c.Shape("M58 62 L80 16 H152 L184 62 Z", Toon.Hue("sky-light"));
            c.Stroke("M118 16 V62", 6);
            c.Shape("M12 64 Q14 56 30 56 H196 Q230 62 230 84 V104 Q230 112 220 112 H22 Q12 112 12 102 Z", Toon.Hue("red"));
            // Wheels come after the body, whose lower edge at 112 would otherwise cut across them.
            foreach (int x in new[] { 64, 178 })
            {
                c.Oval(x, 110, 25, 25, Toon.Hue("slate"));
                c.Oval(x, 110, 10, 10, Toon.White, 4);
            }
            c.Oval(220, 80, 7, 9, Toon.Hue("yellow"), 4);
        }),
        Part("boat", 220, 190, c =>
        {
            c.Stroke("M104 12 V136", 8);
            c.Shape("M112 18 L186 116 H112 Z", Toon.White);
            c.Shape("M94 38 L40 116 H94 Z", Toon.Hue("orange"));
            c.Shape("M10 130 H210 Q196 182 160 182 H60 Q24 182 10 130 Z", Toon.Hue("red"));
        }),
        Part("rocket", 120, 210, c =>
        {
            // Flame and fins come before the hull, which covers their inner edges.
            c.Shape("M44 160 Q60 230 76 160 Z", Toon.Hue("orange"));
            c.Shape("M28 96 L6 156 L36 148 Z M92 96 L114 156 L84 148 Z", Toon.Hue("red"));
            c.Shape("M60 8 Q102 50 88 158 H32 Q18 50 60 8 Z", Toon.White);
            c.Oval(60, 78, 17, 17, Toon.Hue("sky"));
        }),
        Part("heart", 120, 110, c => { c.Shape("M60 102 C-6 58 6 6 38 8 Q54 10 60 28 Q66 10 82 8 C114 6 126 58 60 102 Z", Toon.Hue("red")); c.Shine(30, 34, 6, 11, 30); }),
    ];
}
