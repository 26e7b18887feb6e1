/*
 * Paints the people of the puzzles, and a baby, a ghost and a robot with bodies of their own.
 * Person builds the common body on 140 × 190 and takes two closures: one painted before the body,
 * for hair that hangs behind it, and one after it, for hair, hats and whatever else lies on top.
 * Short and Front supply the two common hair shapes. As all persons share one set of coordinates,
 * moving the head or torso in Person means adjusting each hat, beard and hairdo too.
 */
using SkiaSharp;

namespace Art;

/// <summary>People without faces: those lie on top, 9 above the middle.</summary>
sealed class PeopleParts : PartSheet
{
    protected override string Name => "people";

    protected override IEnumerable<Drawn> Parts =>
    [
        Person("boy", Toon.Skin, "sky", "blue-dark", Short("brown-dark")),
        Person("girl", Toon.Skin, "pink", "purple", c => Front(c, "orange"), c =>
        {
            // Bunches go behind the body: the ears and the head cover their inner halves.
            c.Oval(14, 76, 15, 22, Toon.Hue("orange"));
            c.Oval(126, 76, 15, 22, Toon.Hue("orange"));
        }, skirt: true),
        Person("man", Toon.DarkSkin, "green", "slate", Short("ink")),
        Person("woman", Toon.DarkSkin, "yellow", "red", c => Front(c, "brown-dark"), c => c.Box(14, 20, 112, 100, 44, Toon.Hue("brown-dark")), skirt: true),
        Person("grandpa", Toon.Skin, "brown", "brown-dark", c =>
        {
            c.Oval(22, 46, 12, 18, Toon.Hue("grey"));
            c.Oval(118, 46, 12, 18, Toon.Hue("grey"));
            // The beard can hang over the torso because this closure runs after the whole body.
            c.Shape("M48 96 Q70 82 92 96 Q92 122 70 126 Q48 122 48 96 Z", Toon.Hue("grey"));
        }),
        Person("grandma", Toon.Skin, "purple", "violet-dark", c => Front(c, "grey"), c => c.Oval(70, 12, 26, 18, Toon.Hue("grey")), skirt: true),
        Person("chef", Toon.Skin, "white", "grey", c =>
            c.Shape("M36 36 L34 22 Q16 18 24 4 Q40 -6 52 3 Q70 -8 88 3 Q104 -6 116 6 Q122 20 106 22 L104 36 Q70 26 36 36 Z", Toon.White)),
        Person("doctor", Toon.DarkSkin, "white", "sky", c =>
        {
            Front(c, "ink");
            c.Oval(70, 20, 13, 13, Toon.Hue("grey"));
            c.DrawCircle(70, 20, 4, Brush.Plain(Toon.White));
        }),
        Person("guard", Toon.Skin, "blue", "blue-dark", c =>
        {
            // The cap's crown comes before the brim, and the star last, on top of both. At 0.2 the
            // star of 130 becomes 26 wide.
            c.Shape("M24 36 Q22 6 70 6 Q118 6 116 36 Z", Toon.Hue("blue"));
            c.Shape("M18 36 H122 Q120 48 70 46 Q20 48 18 36 Z", Toon.Hue("ink"));
            c.Put("star", 70, 21, 0.2f);
        }),
        Person("thief", Toon.Skin, "grey", "ink", c =>
        {
            c.Shape("M24 46 Q22 8 70 8 Q118 8 116 46 Q70 34 24 46 Z", Toon.Hue("ink"));
            // Stripes on the jumper, not hair: the torso spans y = 104 to 152, and these lie at
            // 124 and 138.
            c.Stroke("M46 124 H94 M44 138 H96", 6);
        }),
        Person("king", Toon.Skin, "red", "purple", c =>
        {
            c.Shape("M32 36 L26 4 L48 18 L70 0 L92 18 L114 4 L108 36 Q70 26 32 36 Z", Toon.Hue("yellow"));
            c.DrawCircle(70, 21, 5, Brush.Plain(Toon.Hue("red")));
        }),
        // For any colour.
        Person("figure", Toon.White, "white", "white", null),
        Part("baby", 120, 130, c =>
        {
            c.Shape("M30 74 Q60 60 90 74 Q104 122 60 124 Q16 122 30 74 Z", Toon.Hue("sky-light"));
            c.Oval(60, 46, 46, 42, Toon.Skin);
            c.Stroke("M60 4 Q72 8 62 16 Q54 18 56 10", 5);
        }),
        Part("ghost", 120, 140, c => c.Shape("M12 130 V62 Q14 8 60 8 Q106 8 108 62 V130 Q98 112 86 126 Q73 138 60 124 Q47 138 34 126 Q22 112 12 130 Z", Toon.White)),
        Part("robot", 130, 170, c =>
        {
            c.Stroke("M65 20 V8", 6);
            c.Oval(65, 9, 7, 7, Toon.Hue("red"), 5);
            c.Limb("M30 116 L12 140 M100 116 L118 140", 16, Toon.Hue("grey"));
            c.Box(36, 144, 22, 22, 5, Toon.Hue("slate"));
            c.Box(72, 144, 22, 22, 5, Toon.Hue("slate"));
            c.Box(28, 100, 74, 50, 10, Toon.Hue("teal"));
            c.Box(12, 20, 106, 82, 18, Toon.Hue("sky-light"));
            c.Oval(65, 124, 10, 10, Toon.Hue("yellow"));
        }),
    ];

    /// <summary>
    /// Paints from back to front: legs, shoes, arms, hands, torso, skirt, ears, head. The torso
    /// hides the upper ends of arms and legs, and the head, which ends at 114, hides the torso's
    /// top at 104. Both closures may be null, as for "figure", which has neither.
    /// </summary>
    static Drawn Person(string name, SKColor skin, string top, string below, Action<SKCanvas> hair, Action<SKCanvas> behind = null, bool skirt = false) => Part(name, 140, 190, c =>
    {
        behind?.Invoke(c);
        // With a skirt the legs are bare, and the second hue goes to the skirt instead of
        // trousers.
        c.Limb("M58 150 L56 176 M82 150 L84 176", 20, skirt ? skin : Toon.Hue(below));
        c.Shape("M40 186 Q40 172 54 172 Q66 174 65 186 Z M100 186 Q100 172 86 172 Q74 174 75 186 Z", Toon.Hue("ink"));
        c.Limb("M46 116 L28 144 M94 116 L112 144", 19, Toon.Hue(top));
        c.Oval(26, 148, 9, 9, skin);
        c.Oval(114, 148, 9, 9, skin);
        c.Shape("M46 104 H94 Q100 130 98 152 H42 Q40 130 46 104 Z", Toon.Hue(top));
        // Ends at about 168, so the legs, which reach 176, still show below it.
        if (skirt) c.Shape("M44 138 H96 L108 164 Q70 172 32 164 Z", Toon.Hue(below));
        c.Oval(17, 72, 10, 13, skin);
        c.Oval(123, 72, 10, 13, skin);
        c.Oval(70, 64, 53, 50, skin);
        hair?.Invoke(c);
    });

    /// <summary>
    /// Returns the closure, so it can be passed as it is. Front paints at once and needs a lambda
    /// around it, which lets the doctor add more after it.
    /// </summary>
    static Action<SKCanvas> Short(string color) => c => c.Shape("M16 62 Q10 8 72 8 Q130 10 124 62 Q114 44 100 36 Q84 44 62 34 Q34 40 16 62 Z", Toon.Hue(color));
    static void Front(SKCanvas c, string color) => c.Shape("M15 66 Q8 10 70 10 Q132 10 125 66 Q118 38 84 28 Q60 46 30 42 Q18 50 15 66 Z", Toon.Hue(color));
}
