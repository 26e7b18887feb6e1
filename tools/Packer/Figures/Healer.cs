/*
 * Draws an actor in a flared skirt, which is why it leaves out Body and makes its own torso and
 * legs, but still takes Arms and Face from Hero. Wings and hair tails get loose bones before the
 * limbs that name them. The wand is bound to the right hand and follows it in the clips.
 * HeroGenerator reads the properties for the card and the glimmer effect.
 */
using Engine;

namespace Packer.Figures;

/// <summary>Mia: two great pink tails of hair, small wings, a heart on a wand.</summary>
sealed class Healer : Hero
{
    public override string Name => "mia";
    public override HeroMoves Moves => HeroMoves.Bless;
    public override string Glimmer => "#ffe08a";
    public override double Height => 1.75;
    /// <summary>
    /// Becomes both AttackRangeFixed and the z of frontPosition in the card, in place of the usual
    /// 1.75.
    /// </summary>
    public override double Range => 4;

    protected override void Draw(Figure f)
    {
        // Bound to the hips alone, so the skirt does not bend with the legs. These start at y 0.3,
        // above its lower edge at 0.27, which hides their upper ends.
        f.Limb("hips", "pink-light white", [[0, 0.27, 0, 0.27], [0, 0.38, 0, 0.23], [0, 0.52, 0, 0.15]], count: 18);
        f.Shape(ShapeKind.Ring, "hips", [0, 0.23, 0], [0.58, 0.07, 0.58], "pink", count: 14, thick: 0.07);
        f.Limb("hips chest", "white", [[0, 0.45, 0, 0.16], [0, 0.62, 0, 0.15], [0, 0.74, 0, 0.1]], 0.9, count: 14);
        foreach (int s in Sides)
        {
            f.Limb("leg" + Side(s) + " foot" + Side(s), "white", [[0.1 * s, 0.3, 0, 0.075], [0.12 * s, 0.18, 0, 0.07], [0.125 * s, 0.1, 0, 0.06]]);
            f.Ball("foot" + Side(s), [0.125 * s, 0.065, 0.035], [0.16, 0.13, 0.25], "pink-dark pink", count: 12);
            f.Ball("arm" + Side(s), [0.2 * s, 0.69, 0], [0.2, 0.18, 0.2], "pink-light white", count: 12);
            f.Loose("wing" + Side(s), "chest", [0.08 * s, 0.66, -0.16], [0.6 * s, 0.85, -0.35], 3, 0.4);
            // Three feathers share one bone, each shorter and lower than the last: on the right
            // their tips lie at x 0.66, 0.54 and 0.42, and at y 0.94, 0.72 and 0.5.
            for (int k = 0; k < 3; k++)
                f.Limb("wing" + Side(s), "sky-light white", [[0.06 * s, 0.64 - k * 0.03, -0.17, 0.05], [(0.36 - k * 0.05) * s, 0.86 - k * 0.14, -0.3, 0.085], [(0.66 - k * 0.12) * s, 0.94 - k * 0.22, -0.36, 0.02]], 0.4);
        }
        Arms(f, "#ffe3d0", "#ffe3d0");
        // The slant of -10 gives a tilt of about -0.009, so the brows' inner ends rise to 1.254
        // and the outer ones sink to 1.241.
        Face(f, "#ffe3d0", "#f0609c", "#d0608e", -10, lashes: true);
        f.Ball("head", [0, 1.2, -0.09], [0.88, 0.78, 0.78], "pink #ffa9cb", count: 24);
        f.Limb("head", "pink #ffb9d6", [[-0.3, 1.3, 0.2, 0.03], [-0.16, 1.39, 0.27, 0.08], [0.02, 1.34, 0.33, 0.05], [0.04, 1.25, 0.345, 0.008]], 0.7);
        f.Limb("head", "pink #ffb9d6", [[0.02, 1.44, 0.24, 0.05], [0.2, 1.36, 0.28, 0.08], [0.33, 1.18, 0.22, 0.01]], 0.7);
        foreach (int s in Sides)
        {
            f.Ball("head", [0.42 * s, 1.36, -0.1], [0.17, 0.17, 0.17], "yellow", count: 10);
            // The side is part of the name, giving tail_left and tail_right, both children of the
            // head.
            f.Loose("tail" + Side(s), "head", [0.45 * s, 1.36, -0.12], [0.72 * s, 0.85, -0.2], 1.9, 0.45);
            f.Limb("tail" + Side(s), "#ffa9cb pink", [[0.46 * s, 1.37, -0.12, 0.09], [0.66 * s, 1.3, -0.15, 0.17], [0.73 * s, 1.02, -0.18, 0.16], [0.64 * s, 0.76, -0.18, 0.02]], count: 10);
        }
        f.Shape(ShapeKind.Ring, "head", [0, 1.74, -0.1], [0.46, 0.055, 0.46], "#fff0a0 yellow", [-12, 0, 0], count: 16, thick: 0.055);
        f.Shape(ShapeKind.Heart, "chest", [0, 0.66, 0.15], [0.11, 0.1, 0.05], "red", lined: false);

        f.Limb("hand_right", "yellow-dark yellow", [[0.39, 0.16, 0.05, 0.024], [0.39, 0.74, 0.06, 0.026]], count: 8);
        f.Shape(ShapeKind.Heart, "hand_right", [0.39, 0.88, 0.06], [0.32, 0.3, 0.13], "red #ff8fa8");
        // Here the sides are those of the wand, not of the body: the ribbons spread from x 0.39 to
        // 0.06 and 0.72, both on the right hand.
        foreach (int s in Sides) f.Limb("hand_right", "white", [[0.39 + 0.1 * s, 0.79, 0.06, 0.03], [0.39 + 0.24 * s, 0.88, 0.05, 0.035], [0.39 + 0.33 * s, 0.97, 0.04, 0.005]], 0.5, count: 8);
    }
}
