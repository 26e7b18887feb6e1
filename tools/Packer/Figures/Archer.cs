/*
 * Builds a hero with a bow out of limbs, balls and shapes, each tied to the bones it names. Draw
 * takes body, arms and face from helpers, then adds hair, hood, collar, cape, quiver and bow. The
 * loose bones tip and cape are set up before the limbs that name them.
 */
using Engine;

namespace Packer.Figures;

/// <summary>Fenn: a leaf-green hood with a long tip, ears that stick out, a bow.</summary>
sealed class Archer : Hero
{
    public override string Name => "fenn";
    public override HeroMoves Moves => HeroMoves.Shoot;
    public override double Height => 1.7;
    public override double Range => 4;

    protected override void Draw(Figure f)
    {
        Body(f, "#2c7d4a lime", "brown-dark", "brown");
        Arms(f, "green-dark green", "#ffdcb8");
        Face(f, "#ffdcb8", "#2ba65a", "#d98a2b", 4);
        f.Limb("head", "orange yellow", [[-0.3, 1.32, 0.18, 0.04], [-0.1, 1.36, 0.29, 0.08], [0.14, 1.3, 0.31, 0.06], [0.3, 1.14, 0.23, 0.015]], 0.7);
        f.Ball("head", [0, 1.2, -0.1], [0.88, 0.82, 0.78], "green-dark green", count: 24);
        f.Loose("tip", "head", [0, 1.45, -0.25], [0, 1.5, -0.75], 2, 0.45);
        f.Limb("head tip", "green #7fdc6a", [[0, 1.36, -0.15, 0.3], [0, 1.52, -0.38, 0.17], [0, 1.52, -0.62, 0.09], [0, 1.4, -0.8, 0.02]]);
        // Only x is multiplied by s, so one description serves both sides: the ear ends at 0.7 or
        // at -0.7.
        foreach (int s in Sides)
        {
            f.Limb("head", "#ffdcb8 #ffb08a", [[0.35 * s, 1.1, 0.06, 0.075], [0.5 * s, 1.16, 0.0, 0.07], [0.7 * s, 1.28, -0.08, 0.008]], 0.45);
            f.Limb("chest", "#2c7d4a lime", [[0.04 * s, 0.74, 0.1, 0.05], [0.13 * s, 0.72, 0.08, 0.07], [0.25 * s, 0.66, 0, 0.03]], 0.6);
        }
        f.Loose("cape", "chest", [0, 0.72, -0.14], [0, 0.3, -0.28]);
        f.Limb("chest cape", "green green-dark", [[0, 0.74, -0.13, 0.16], [0, 0.55, -0.22, 0.22], [0, 0.34, -0.29, 0.15], [0, 0.2, -0.31, 0.02]], 0.16, count: 14);
        f.Limb("chest", "brown-dark brown", [[0.12, 0.42, -0.3, 0.07], [-0.1, 0.86, -0.3, 0.085]]);
        // Feathers above the quiver's end at 0.86: they stand at heights 0.98, 1.02 and 0.98, the
        // middle one white.
        for (int i = 0; i < 3; i++)
            f.Shape(ShapeKind.Heart, "chest", [-0.17 + i * 0.05, 0.98 + i % 2 * 0.04, -0.3 + (i - 1) * 0.04], [0.1, 0.14, 0.04], i == 1 ? "white" : "red", [0, 60 * i, 205]);
        f.Limb("hips", "brown", [[-0.17, 0.43, 0.02, 0.03], [0, 0.42, 0.16, 0.03], [0.17, 0.43, 0.02, 0.03]], count: 6);

        f.Limb("hand_left", "brown yellow", [[-0.38, 0.58, 0.53, 0.012], [-0.38, 0.44, 0.36, 0.028], [-0.38, 0.36, 0.015, 0.034], [-0.38, 0.44, -0.33, 0.028], [-0.38, 0.58, -0.5, 0.012]], count: 8);
        // The string keeps the bow's x of -0.38 and ends just within its tips, 0.52 against 0.53
        // in front; move both together.
        f.Limb("hand_left", "white", [[-0.38, 0.575, 0.52, 0.006], [-0.38, 0.575, -0.49, 0.006]], lined: false, count: 4);
    }
}
