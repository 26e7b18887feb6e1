/*
 * Builds a heavy fist fighter whose trunk, legs and arms are laid out here, with only the face
 * coming from a helper. Draw works from the hips outwards to the gloves, then up to the head and
 * hair. The middle flame hangs on a loose bone of its own, while the other hair stays fixed to the
 * head.
 */
using Engine;

namespace Packer.Figures;

/// <summary>Toro: all shoulders and iron fists, with hair like a flame.</summary>
sealed class Bruiser : Hero
{
    public override string Name => "toro";
    public override HeroMoves Moves => HeroMoves.Punch;
    public override double Height => 1.85;
    public override double Size => 1.08;

    protected override void Draw(Figure f)
    {
        f.Limb("hips chest", "#d07a4c #eda070", [[0, 0.36, 0, 0.17], [0, 0.5, 0, 0.2], [0, 0.68, 0, 0.25], [0, 0.76, -0.02, 0.17]], 0.72, count: 16);
        foreach (int s in Sides)
        {
            f.Limb("leg" + Side(s) + " foot" + Side(s), "teal-dark teal", [[0.1 * s, 0.36, 0, 0.12], [0.13 * s, 0.22, 0, 0.115], [0.135 * s, 0.12, 0, 0.08]]);
            f.Ball("foot" + Side(s), [0.14 * s, 0.07, 0.04], [0.2, 0.15, 0.3], "#3d2c2a", count: 12);
            f.Limb("arm" + Side(s) + " forearm" + Side(s), "#eda070 #d98a5a", [[0.2 * s, 0.7, 0, 0.115], [0.31 * s, 0.57, 0, 0.1], [0.36 * s, 0.46, 0.01, 0.085]]);
            // The glove starts at height 0.54, above the arm's end at 0.46, and is thicker there,
            // so it covers the place where they meet.
            f.Limb("forearm" + Side(s) + " hand" + Side(s), "red-dark red", [[0.34 * s, 0.54, 0, 0.12], [0.38 * s, 0.4, 0.015, 0.17]], count: 14);
            f.Ball("hand" + Side(s), [0.4 * s, 0.33, 0.02], [0.36, 0.33, 0.36], "red-dark #ff7a5c", count: 16);
            f.Limb("hand" + Side(s), "yellow-dark yellow", [[0.21 * s, 0.4, 0.05, 0.035], [0.39 * s, 0.38, 0.2, 0.04], [0.56 * s, 0.37, 0.05, 0.035]], count: 8);
            // Three knuckles around the middle of the fist: at 0.31, 0.4 and 0.49 for s = 1. The
            // step is not multiplied by s, as the row is the same from either side.
            for (int k = -1; k <= 1; k++) f.Ball("hand" + Side(s), [0.4 * s + 0.09 * k, 0.22, 0.08], [0.09, 0.1, 0.1], "yellow", count: 8);
        }
        f.Limb("hips", "#3d2c2a", [[-0.18, 0.42, 0.02, 0.05], [0, 0.41, 0.15, 0.055], [0.18, 0.42, 0.02, 0.05]], count: 8);
        // The belt's front lies at 0.15 and is 0.055 thick, so 0.2 puts the buckle on its surface.
        f.Shape(ShapeKind.Coin, "hips", [0, 0.42, 0.2], [0.15, 0.15, 0.05], "yellow", count: 14);
        Face(f, "#eda070", "#e2761f", "#a8231f", 22);
        // A plaster on the nose and a chin to hit on.
        f.Limb("head", "cream", [[-0.06, 1.035, 0.345, 0.022], [0.06, 1.035, 0.345, 0.022]], 0.5, lined: false, count: 6);
        f.Ball("head", [0, 1.24, -0.12], [0.8, 0.6, 0.66], "#a8231f red", count: 20);
        f.Loose("flame", "head", [0, 1.45, -0.05], [0, 1.95, -0.15], 2.8, 0.4);
        // Begins at 1.4, below the loose bone's start at 1.45, so that the root stays sunk in the
        // hair when the flame moves.
        f.Limb("head flame", "red #ffb02e", [[0, 1.4, 0.05, 0.2], [0.02, 1.62, 0, 0.17], [0.0, 1.82, -0.08, 0.09], [0.06, 1.98, -0.16, 0.01]]);
        foreach (int s in Sides)
        {
            f.Limb("head", "red #ff9a2e", [[0.14 * s, 1.4, 0.08, 0.14], [0.27 * s, 1.56, 0.02, 0.1], [0.34 * s, 1.74, -0.08, 0.01]]);
            f.Limb("head", "#a8231f red", [[0.33 * s, 1.22, 0.12, 0.06], [0.37 * s, 1.04, 0.12, 0.06], [0.3 * s, 0.9, 0.17, 0.02]]);
        }
    }
}
