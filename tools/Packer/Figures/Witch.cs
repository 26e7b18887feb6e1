/*
 * Builds one hero of the game: a few overrides give the values that describe her, and Draw puts
 * her body together out of limbs, balls and flat shapes. Each piece names the part of the body it
 * belongs to, such as hips or head, and Loose introduces two more parts, hair and tip, before the
 * limbs that name them. Draw goes upwards from skirt and sleeves to face, hair and hat, and ends
 * with the staff in the right hand.
 */
using Engine;

namespace Packer.Figures;

/// <summary>Ilva: a hat wider than her shoulders, a star on a staff.</summary>
sealed class Witch : Hero
{
    public override string Name => "ilva";
    public override HeroMoves Moves => HeroMoves.Cast;
    public override string Glimmer => "#b48cff";
    /// <summary>
    /// Counts the hat: the highest point of its bent tip lies at y 1.98, so a taller hat in Draw
    /// needs a larger value here.
    /// </summary>
    public override double Height => 2;
    public override double Range => 4;

    protected override void Draw(Figure f)
    {
        f.Limb("hips", "#4a2f86 violet", [[0, 0.14, 0, 0.3], [0, 0.3, 0, 0.26], [0, 0.5, 0, 0.17]], count: 18);
        // Starts at y 0.42 while the skirt reaches up to 0.5, so the two overlap and no gap shows
        // at the waist.
        f.Limb("hips chest", "violet", [[0, 0.42, 0, 0.18], [0, 0.62, 0, 0.155], [0, 0.74, 0, 0.11]], 0.9, count: 14);
        f.Shape(ShapeKind.Ring, "hips", [0, 0.1, 0], [0.64, 0.06, 0.64], "yellow", count: 14, thick: 0.06);
        foreach (int s in Sides)
        {
            // Every x is multiplied by s, so one set of numbers serves for both sides; Side(s)
            // completes the name of the part.
            f.Ball("foot" + Side(s), [0.12 * s, 0.06, 0.14], [0.16, 0.12, 0.24], "#3a2357", count: 12);
            // Wide sleeves.
            f.Limb("arm" + Side(s) + " forearm" + Side(s), "violet #4a2f86", [[0.16 * s, 0.7, 0, 0.07], [0.27 * s, 0.58, 0, 0.09], [0.34 * s, 0.47, 0.01, 0.115]]);
            f.Ball("hand" + Side(s), [0.37 * s, 0.41, 0.02], [0.14, 0.15, 0.15], "#ffe0c8", count: 12);
        }
        Face(f, "#ffe0c8", "#a14be0", "#b58be8", -4, lashes: true);
        f.Ball("head", [0, 1.12, -0.1], [0.87, 0.84, 0.74], "purple purple-light", count: 20);
        f.Loose("hair", "head", [0, 0.95, -0.25], [0, 0.45, -0.35]);
        f.Limb("head hair", "purple-light purple", [[0, 1.1, -0.25, 0.26], [0, 0.75, -0.33, 0.23], [0, 0.42, -0.36, 0.08]], 0.55, count: 12);
        foreach (int s in Sides) f.Limb("head", "purple-light purple", [[0.2 * s, 1.36, 0.24, 0.07], [0.36 * s, 1.16, 0.17, 0.075], [0.38 * s, 0.86, 0.14, 0.06], [0.32 * s, 0.7, 0.16, 0.01]]);
        f.Shape(ShapeKind.Disc, "head", [0, 1.41, -0.05], [1.2, 0.08, 1.14], "#3c2470 violet-dark", [-17, 0, 5], count: 22);
        // The limb of the tip starts at y 1.78, below the end of the hat's cone at 1.82. That
        // overlap has to stay, or the joint opens when the tip bends away from the head.
        f.Loose("tip", "head", [0.02, 1.8, -0.12], [0.3, 1.9, -0.3], 2, 0.5);
        f.Limb("head", "violet-dark violet", [[0, 1.38, -0.03, 0.4], [0, 1.6, -0.07, 0.27], [0.02, 1.82, -0.13, 0.14]], count: 18);
        f.Limb("tip", "violet #a99bff", [[0.01, 1.78, -0.12, 0.155], [0.12, 1.98, -0.2, 0.1], [0.32, 1.96, -0.28, 0.05], [0.42, 1.84, -0.3, 0.012]]);
        // Hangs just below the end of the tip, which lies at 0.42, 1.84, and belongs to the same
        // part, so it goes where the tip goes.
        f.Shape(ShapeKind.Star, "tip", [0.42, 1.78, -0.3], [0.2, 0.2, 0.08], "yellow", [0, 150, 12]);
        f.Shape(ShapeKind.Ring, "head", [0, 1.5, -0.07], [0.76, 0.1, 0.76], "yellow-dark yellow", [-15, 0, 5], count: 16, thick: 0.06);

        f.Limb("hand_right", "brown-dark brown", [[0.4, -0.02, 0.06, 0.026], [0.39, 0.4, 0.07, 0.03], [0.4, 0.86, 0.07, 0.032]], count: 8);
        // A fork whose lowest point meets the top of the staff at x 0.4. Its ends lie 0.14 to
        // either side, at 0.26 and 0.54, and the star sits between them.
        f.Limb("hand_right", "yellow-dark yellow", [[0.54, 1.1, 0.07, 0.018], [0.52, 0.93, 0.07, 0.032], [0.4, 0.85, 0.07, 0.036], [0.28, 0.93, 0.07, 0.032], [0.26, 1.1, 0.07, 0.018]], count: 8);
        f.Shape(ShapeKind.Star, "hand_right", [0.4, 1.08, 0.07], [0.3, 0.3, 0.12], "#fff3a6 #ffd24a");
    }
}
