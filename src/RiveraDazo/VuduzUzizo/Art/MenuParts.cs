/*
 * Paints the parts of the menus, each in coordinates of its own and from back to front. The shop
 * and the wide awning share Awning, which fits a given number of stripes into a given width.
 */
namespace Art;

/// <summary>Buttons, signs and the two brains of the screens around the puzzles. White ones take any colour.</summary>
sealed class MenuParts : PartSheet
{
    protected override string Name => "menu";

    protected override IEnumerable<Drawn> Parts =>
    [
        Part("menu-box", 96, 96, c =>
        {
            c.Box(4, 4, 88, 88, 30, new(0xc4, 0xc6, 0xd4));
            // Ends 10 above the foot of the grey box beneath, which leaves a grey lip along the
            // bottom. It has no outline; the stroke that follows runs round both.
            c.Box(4, 4, 88, 78, 30, Toon.White, 0);
            c.Stroke("M34 4 H62 A30 30 0 0 1 92 34 V62 A30 30 0 0 1 62 92 H34 A30 30 0 0 1 4 62 V34 A30 30 0 0 1 34 4 Z");
        }) with { Border = 92 },
        Part("menu-round", 100, 100, c => { c.Oval(50, 50, 48, 48, Toon.White); c.Shine(28, 26, 7, 12, 45); }),
        Part("menu-coin", 100, 100, c =>
        {
            c.Oval(50, 50, 46, 46, Toon.Hue("yellow"));
            c.Oval(50, 50, 31, 31, Toon.Hue("yellow-light"), 4);
            c.Shape("M50 30 L56 44 L71 45 L59 55 L63 70 L50 61 L37 70 L41 55 L29 45 L44 44 Z", Toon.Hue("orange"), 0);
        }),
        Part("menu-rays", 200, 200, c =>
        {
            for (int i = 0; i < 8; i++)
            {
                // Each ray turns from the upright position. Without Restore the turns would add
                // up: the ray for i = 3 would stand at 270 degrees instead of 135.
                c.Save();
                c.RotateDegrees(i * 45, 100, 100);
                c.Shape("M100 100 L84 4 H116 Z", Toon.White.WithAlpha(150), 0);
                c.Restore();
            }
        }),
        Part("menu-brain", 200, 180, c =>
        {
            c.Limb("M66 150 V172 M134 150 V172", 20, Toon.Hue("pink"));
            c.Shape("M100 18 Q124 -4 150 14 Q184 16 184 50 Q208 78 186 108 Q184 146 146 146 Q124 166 100 150 Q76 166 54 146 Q16 146 14 108 Q-8 78 16 50 Q16 16 50 14 Q76 -4 100 18 Z", Toon.Hue("pink"));
            c.Stroke("M100 20 V52 M48 34 Q66 28 70 46 M152 34 Q134 28 130 46 M22 84 Q36 78 40 92 M178 84 Q164 78 160 92 M78 138 Q88 128 98 136", 5, Toon.Hue("pink-dark"));
        }),
        Part("menu-weight", 240, 76, c =>
        {
            c.Limb("M40 38 H200", 14, Toon.Hue("grey"));
            foreach (int x in new[] { 14, 190 }) c.Box(x, 6, 36, 64, 10, Toon.Hue("slate"));
        }),
        Part("menu-grid", 100, 100, c =>
        {
            foreach ((int x, int y, string hue) in new[] { (6, 6, "yellow"), (54, 6, "white"), (6, 54, "white"), (54, 54, "white") }) c.Box(x, y, 40, 40, 10, Toon.Hue(hue));
        }),
        Part("menu-shop", 110, 100, c =>
        {
            c.Box(14, 40, 82, 54, 6, Toon.Hue("cream"));
            c.Box(42, 58, 26, 36, 4, Toon.Hue("brown"), 5);
            Awning(c, 4, 102, 4, 44, 4);
        }),
        Part("menu-awning", 560, 80, c => Awning(c, 4, 552, 4, 72, 10)),
    ];

    /// <summary>
    /// Each stripe ends in a half circle of radius step / 2, so its straight part is shorter by
    /// that. For the wide awning step is 55.2: 44.4 straight and 27.6 round make 72.
    /// </summary>
    static void Awning(SkiaSharp.SKCanvas c, float x, float width, float y, float height, int stripes)
    {
        float step = width / stripes;
        // Invariant keeps the point in numbers such as 55.2; a decimal comma would spoil the path.
        for (int i = 0; i < stripes; i++)
            c.Shape(FormattableString.Invariant($"M{x + i * step} {y} h{step} v{height - step / 2} a{step / 2} {step / 2} 0 0 1 {-step} 0 Z"), Toon.Hue(i % 2 == 0 ? "red" : "white"), 5);
    }
}
