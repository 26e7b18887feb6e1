/*
 * Describes a sheet of animals as named drawings, each with its size and a painting action that
 * runs only when it is called. Four-legged animals that sit upright share Beast and those with
 * wings and a beak share Bird; both paint a common body and call the given actions at fixed points
 * between its layers. The remaining animals are painted whole. Later layers cover earlier ones, so
 * the order of the calls decides what is in front. Other sheets put some of these animals into
 * their pictures by name.
 */
using SkiaSharp;

namespace Art;

/// <summary>Animals without faces. Snouts and beaks are there; eyes and mouths lie on top, except where something sits in the way.</summary>
sealed class AnimalParts : PartSheet
{
    protected override string Name => "animals";

    protected override IEnumerable<Drawn> Parts =>
    [
        Beast("cat", "orange", c =>
        {
            // As ears these are painted before the head, which then covers their lower ends.
            c.Shape("M26 46 L20 4 L58 22 Z M114 46 L120 4 L82 22 Z", Toon.Hue("orange"));
            c.DrawPath(SKPath.ParseSvgPathData("M31 32 L29 16 L44 24 Z M109 32 L111 16 L96 24 Z"), Brush.Plain(Toon.Hue("pink")));
        }, c => c.Stroke("M60 24 V36 M70 21 V37 M80 24 V36 M4 66 L22 70 M4 82 L22 80 M136 66 L118 70 M136 82 L118 80", 4), c => c.Limb("M96 150 Q136 150 126 118", 17, Toon.Hue("orange"))),
        Beast("dog", "brown-light", null, c =>
        {
            // The dog's ears hang in front of the head, so they are passed as the layer above it
            // and the place for ears stays null. The pig does the same.
            c.Shape("M24 40 Q2 42 8 84 Q14 98 28 84 Q34 62 24 40 Z M116 40 Q138 42 132 84 Q126 98 112 84 Q106 62 116 40 Z", Toon.Hue("brown"));
            c.Oval(70, 72, 9, 6, Toon.Ink, 0);
        }),
        Beast("rabbit", "white", c =>
        {
            // The ears reach from -4 to 56. The 24 given for low at the end brings the head down
            // by 6, so that more of them shows.
            c.Oval(48, 26, 13, 30, Toon.White);
            c.Oval(92, 26, 13, 30, Toon.White);
            c.DrawOval(48, 28, 5, 19, Brush.Plain(Toon.Hue("pink")));
            c.DrawOval(92, 28, 5, 19, Brush.Plain(Toon.Hue("pink")));
        }, null, null, 24),
        Beast("bear", "brown", c => Ears(c, "brown"), c => c.Oval(70, 84, 23, 17, Toon.Hue("brown-light"), 0)),
        Beast("panda", "white", c => Ears(c, "ink"), c =>
        {
            // The patches lie 23 to either side of the middle at 70, and leave the eyes to the
            // face that is laid on top.
            foreach (int x in new[] { 47, 93 }) c.Oval(x, 64, 18, 20, Toon.Hue("slate"), 0);
        }),
        Beast("pig", "pink", null, c =>
        {
            c.Shape("M58 27 Q36 8 16 24 Q6 42 18 64 Q40 52 58 27 Z M82 27 Q104 8 124 24 Q134 42 122 64 Q100 52 82 27 Z", Toon.Hue("pink"));
            c.Oval(70, 86, 25, 16, Toon.Hue("pink-light"), 4);
            foreach (int x in new[] { 62, 78 }) c.DrawOval(x, 80, 3, 4, Brush.Plain(Toon.Ink));
        }),
        Beast("mouse", "grey", c =>
        {
            c.Oval(28, 32, 24, 24, Toon.Hue("grey"));
            c.Oval(112, 32, 24, 24, Toon.Hue("grey"));
            c.DrawCircle(28, 32, 12, Brush.Plain(Toon.Hue("pink")));
            c.DrawCircle(112, 32, 12, Brush.Plain(Toon.Hue("pink")));
        }, null, c => c.Stroke("M98 152 Q134 160 132 128", 7, Toon.Hue("pink-dark"))),
        Beast("monkey", "brown", c =>
        {
            c.Oval(16, 68, 14, 16, Toon.Hue("brown-light"));
            c.Oval(124, 68, 14, 16, Toon.Hue("brown-light"));
        }, c => c.Shape("M70 46 Q96 28 106 58 Q112 104 70 106 Q28 104 34 58 Q44 28 70 46 Z", Toon.Hue("brown-light"), 0), c => c.Limb("M96 150 Q140 152 128 122 Q116 108 112 124", 13, Toon.Hue("brown"))),
        Beast("frog", "green", c =>
        {
            c.Oval(42, 24, 19, 19, Toon.Hue("green"));
            c.Oval(98, 24, 19, 19, Toon.Hue("green"));
        }, null),
        Beast("lion", "yellow", c =>
        {
            // Twelve steps of 30 degrees close the ring, so count and step must change together.
            // The first tuft has its middle at 118 and reaches to 136, 12 beyond the head's edge
            // at 124; the head hides the inner part.
            for (int i = 0; i < 12; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.PI / 6);
                c.Oval(70 + cos * 48, 66 + sin * 46, 18, 18, Toon.Hue("orange"));
            }
        }, null, c => c.Limb("M96 150 Q130 152 128 126", 11, Toon.Hue("yellow"))),
        Beast("sheep", "cream", c =>
        {
            // The count 11 stands in the loop and in the angle; if only one is changed, the ring
            // of wool gets a gap or overlaps itself.
            for (int i = 0; i < 11; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.PI * 2 / 11);
                c.Oval(70 + cos * 46, 62 + sin * 42, 19, 19, Toon.White);
            }
        }, null),
        Part("cow", 170, 150, c =>
        {
            // Legs come first so that the body covers their upper ends. The patches follow the
            // body, and the horns precede the head, which hides their roots.
            c.Limb("M48 108 V134 M74 112 V138 M112 112 V138 M134 108 V134", 18, Toon.White);
            c.Shape("M34 70 Q40 40 92 42 Q148 42 150 76 Q152 122 94 122 Q30 122 34 70 Z", Toon.White);
            c.Shape("M100 44 Q132 48 130 70 Q112 80 100 44 Z M84 100 Q104 88 116 106 Q104 120 88 118 Z", Toon.Hue("ink"), 0);
            c.Shape("M22 22 Q8 10 16 4 Q28 8 32 20 Z M82 22 Q96 10 88 4 Q76 8 72 20 Z", Toon.Hue("cream"));
            c.Oval(52, 46, 42, 38, Toon.White);
            c.Oval(52, 70, 30, 16, Toon.Hue("pink"));
        }),
        Part("elephant", 190, 160, c =>
        {
            c.Limb("M70 116 V144 M98 120 V148 M134 120 V148 M158 114 V142", 24, Toon.Hue("sky"));
            c.Oval(116, 84, 64, 50, Toon.Hue("sky"));
            // The ear lies between body and head: it spans 74 to 126, and the head, which ends at
            // 98, leaves only the back part in view.
            c.Oval(100, 62, 26, 40, Toon.Hue("sky-light"));
            // The trunk starts at (34, 70), inside the head that is painted next, so its round end
            // does not show.
            c.Limb("M34 70 Q6 96 22 132", 22, Toon.Hue("sky"));
            c.Oval(56, 56, 42, 42, Toon.Hue("sky"));
        }),
        Bird("chick", "yellow", c => c.Stroke("M66 12 Q60 2 54 6 M66 12 Q70 0 78 4", 5)),
        Bird("chicken", "white", c => c.Shape("M46 20 Q42 2 56 8 Q62 -4 70 8 Q86 0 84 20 Z", Toon.Hue("red"))),
        Bird("duck", "lime-light", null),
        Bird("penguin", "slate", null, c => c.Shape("M65 46 Q84 24 102 52 Q112 122 65 126 Q18 122 28 52 Q46 24 65 46 Z", Toon.White, 0)),
        Part("fish", 150, 100, c =>
        {
            // The tail fin's point at 104 lies inside the body, which ends at 120, so the two join
            // without a gap.
            c.Shape("M104 50 L142 18 Q134 50 142 82 Z M60 16 Q82 -4 92 22 Z", Toon.Hue("orange-dark"));
            c.Oval(64, 50, 56, 38, Toon.Hue("orange"));
            c.Stroke("M82 36 Q92 50 82 64 M98 38 Q106 50 98 62", 5, Toon.Hue("orange-dark"));
        }),
        Part("bee", 130, 110, c =>
        {
            // Wings go behind the body, stripes on top of it.
            c.Oval(56, 28, 17, 24, Toon.Hue("sky-light"));
            c.Oval(84, 28, 17, 24, Toon.Hue("sky-light"));
            c.Oval(66, 68, 52, 36, Toon.Hue("yellow"));
            c.Stroke("M84 38 Q94 68 84 98 M102 46 Q110 68 102 88", 10);
        }),
        Part("snail", 160, 110, c =>
        {
            c.Stroke("M28 40 L18 10 M42 38 L46 8", 6);
            c.Shape("M12 62 Q12 34 36 36 Q58 38 56 72 H130 Q150 76 146 100 H40 Q10 100 12 62 Z", Toon.Hue("lime"));
            c.Oval(98, 52, 42, 42, Toon.Hue("orange"));
            c.Stroke("M98 52 Q110 46 110 58 Q106 74 88 68 Q72 56 84 38 Q104 24 122 42", 6);
        }),
    ];

    /// <summary>
    /// Paints tail, body, belly, feet, ears, head and then whatever lies over the head. The tails
    /// start near (96, 150), inside the body, which hides their root. Ears, tail and over may be
    /// null and are then left out.
    /// </summary>
    static Drawn Beast(string name, string color, Action<SKCanvas> ears, Action<SKCanvas> over, Action<SKCanvas> tail = null, float low = 0) => Part(name, 140, 170, c =>
    {
        SKColor fur = Toon.Hue(color);
        tail?.Invoke(c);
        c.Shape("M44 106 Q70 92 96 106 Q114 160 92 164 H48 Q26 160 44 106 Z", fur);
        // A white belly would vanish on white fur, so rabbit and panda get a cream one.
        c.Oval(70, 136, 17, 20, Toon.Hue(color == "white" ? "cream" : "white"), 0);
        c.Oval(46, 160, 16, 8, fur);
        c.Oval(94, 160, 16, 8, fur);
        ears?.Invoke(c);
        // Only a quarter of low counts: 24 moves the middle of the head from 68 to 74. Ears and
        // the layer above stay where they are.
        c.Oval(70, 68 + low / 4, 54, 44, fur);
        over?.Invoke(c);
    });

    /// <summary>
    /// Paints feet, crest, body, front, wings and beak in this order. The body hides the tops of
    /// the feet and the root of the crest. Wings and beak come after front, or the penguin's white
    /// belly would cover them. Crest and front may be null.
    /// </summary>
    static Drawn Bird(string name, string color, Action<SKCanvas> crest, Action<SKCanvas> front = null) => Part(name, 130, 140, c =>
    {
        c.Shape("M34 134 Q38 120 50 122 L56 134 Z M96 134 Q92 120 80 122 L74 134 Z", Toon.Hue("orange"));
        crest?.Invoke(c);
        c.Shape("M65 12 Q106 12 112 66 Q116 126 65 128 Q14 126 18 66 Q24 12 65 12 Z", Toon.Hue(color));
        front?.Invoke(c);
        c.Shape("M18 66 Q2 84 8 104 Q24 102 26 84 Z M112 66 Q128 84 122 104 Q106 102 104 84 Z", Toon.Hue(color));
        c.Shape("M50 66 Q65 56 80 66 Q65 86 50 66 Z", Toon.Hue("orange"), 5);
    });

    /// <summary>
    /// The middles lie 40 to either side of 70, the middle of the head, so that the head painted
    /// afterwards covers their inner edges.
    /// </summary>
    static void Ears(SKCanvas c, string color)
    {
        c.Oval(30, 32, 18, 18, Toon.Hue(color));
        c.Oval(110, 32, 18, 18, Toon.Hue(color));
    }
}
