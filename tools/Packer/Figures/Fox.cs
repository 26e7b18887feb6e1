/*
 * Draws one actor of the battle onto the Figure that Hero.Make passes to Draw once Skeleton has
 * laid the shared bones. Body, Arms and Face give the plain kit figure first, and the later shapes
 * cover or extend it. Ears, tail and scarf hang on extra bones made with Loose; the limbs that
 * clothe them name those bones, so both strings must stay alike.
 */
using Engine;

namespace Packer.Figures;

/// <summary>Kip: fox ears, a tail as big as the rest, two daggers.</summary>
sealed class Fox : Hero
{
    public override string Name => "kip";
    public override HeroMoves Moves => HeroMoves.Stab;
    public override double Height => 1.8;
    /// <summary>
    /// Goes into the card's size by itself: HeroGenerator.Template does not multiply Height by it,
    /// so the anchor is still 1.8 + 0.15 = 1.95.
    /// </summary>
    public override double Size => 0.96;

    protected override void Draw(Figure f)
    {
        Body(f, "#263a52 #3b5a7a", "#263a52", "orange-dark orange");
        Arms(f, "orange #263a52", "#5a2f20");
        Face(f, "orange", "#14b8a0", "#8a3d18", 14);
        f.Ball("head", [0, 0.985, 0.13], [0.56, 0.34, 0.42], "white", lined: false, count: 18);
        foreach (int s in Sides) f.Limb("head", "white orange", [[0.25 * s, 0.98, 0.14, 0.09], [0.42 * s, 0.98, 0.05, 0.08], [0.56 * s, 1.06, -0.04, 0.008]], 0.7);
        // The muzzle stands before the kit's mouth and cheeks.
        f.Ball("head", [0, 1.0, 0.35], [0.075, 0.055, 0.05], "#30171a", lined: false, count: 10);
        // Shares the bone of the mouth that Face drew, so a clip that shrinks the bone hides both.
        // Its middle lies at z 0.335 against 0.312 there, in front of the muzzle.
        f.Limb("mouth", "#8a2c3c", [[-0.07, 0.95, 0.318, 0.007], [0, 0.925, 0.335, 0.01], [0.07, 0.95, 0.318, 0.007]], lined: false, count: 6);
        f.Ball("shout", [0, 0.915, 0.315], [0.13, 0.12, 0.06], "#e8707a #6b1c33", lined: false, count: 12);
        foreach (int s in Sides)
        {
            f.Loose("ear" + Side(s), "head", [0.22 * s, 1.38, -0.02], [0.36 * s, 1.78, -0.06], 3.4, 0.3);
            f.Limb("ear" + Side(s), "orange #6b2c18", [[0.2 * s, 1.3, -0.02, 0.17], [0.29 * s, 1.54, -0.04, 0.13], [0.37 * s, 1.82, -0.07, 0.012]], 0.5);
            f.Limb("ear" + Side(s), "#ffe3c8", [[0.215 * s, 1.36, 0.045, 0.1], [0.29 * s, 1.54, 0.02, 0.075], [0.345 * s, 1.7, -0.02, 0.008]], 0.35, lined: false);
        }
        f.Limb("head", "orange #ffb061", [[0.03, 1.42, 0.2, 0.07], [-0.05, 1.52, 0.24, 0.06], [-0.15, 1.56, 0.3, 0.008]]);
        f.Loose("tail", "hips", [0, 0.42, -0.15], [0, 0.75, -0.75], 1.7, 0.5);
        // Needs the tail bone above as its parent, so the two bend one after the other.
        f.Loose("tail_tip", "tail", [0, 0.66, -0.62], [0.05, 1.15, -0.75], 2.2, 0.5);
        f.Limb("tail tail_tip", "orange-dark #ff9a45", [[0, 0.4, -0.14, 0.07], [0, 0.44, -0.42, 0.17], [0, 0.7, -0.66, 0.23], [0.02, 1.0, -0.68, 0.19]], count: 14);
        // Starts below the orange limb's end, y 0.96 against 1.0, and wider, 0.205 against 0.19,
        // so that the white swallows that end.
        f.Limb("tail_tip", "white", [[0.02, 0.96, -0.68, 0.205], [0.05, 1.14, -0.64, 0.14], [0.08, 1.32, -0.52, 0.012]], count: 14);
        f.Shape(ShapeKind.Ring, "chest", [0, 0.75, 0.01], [0.5, 0.17, 0.46], "teal-dark teal", [8, 0, 0], count: 20, thick: 0.15);
        foreach (int s in Sides)
        {
            f.Loose("scarf" + Side(s), "chest", [0.08 * s, 0.74, -0.2], [0.22 * s, 0.5, -0.6], 1.8, 0.55);
            f.Limb("scarf" + Side(s), "teal #6fe3cf", [[0.07 * s, 0.75, -0.18, 0.06], [0.14 * s, 0.68, -0.4, 0.08], [0.25 * s, 0.5, -0.62, 0.07]], 0.25);
            // At x 0.37 the blade runs through the hand that Arms drew there.
            f.Limb("hand" + Side(s), "#8fa3b8 #ffffff", [[0.37 * s, 0.46, 0.13, 0.016], [0.37 * s, 0.51, 0.33, 0.018], [0.37 * s, 0.6, 0.52, 0.004]], 3.2, count: 8);
            f.Limb("hand" + Side(s), "yellow-dark yellow", [[0.37 * s, 0.53, 0.1, 0.022], [0.37 * s, 0.35, 0.13, 0.022]], count: 8);
        }
    }
}
