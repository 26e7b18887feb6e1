/*
 * Dresses the kit's body, arms and face as an armoured fighter. Draw adds helmet, crest and cape
 * over them, then fixes the shield to the left hand and the sword to the right, so that both
 * follow the arms in the clips. Crest and cape have loose bones, which are made before the limbs
 * that use them.
 */
using Engine;

namespace Packer.Figures;

/// <summary>Bram: round helmet, red crest and cape, a shield as wide as himself.</summary>
sealed class Knight : Hero
{
    public override string Name => "bram";
    public override HeroMoves Moves => HeroMoves.Slash;
    public override double Height => 1.75;

    protected override void Draw(Figure f)
    {
        Body(f, "blue-dark blue", "slate", "#4b5568");
        Arms(f, "#8fa3b8 #c9d6e2", "#dfe8ef");
        Face(f, "#ffd2ab", "#3c86f0", "#7a4a28", 10);
        // Stands a little back, so that the face looks out of it.
        f.Ball("head", [0, 1.19, -0.09], [0.88, 0.8, 0.8], "#8496ab #e6eef5", count: 24);
        // Five points mirrored about x 0 trace the helmet's opening from one cheek over the
        // forehead to the other.
        f.Limb("head", "yellow-dark yellow", [[-0.37, 0.92, 0.09, 0.03], [-0.34, 1.24, 0.2, 0.033], [0, 1.42, 0.25, 0.036], [0.34, 1.24, 0.2, 0.033], [0.37, 0.92, 0.09, 0.03]], count: 8);
        f.Loose("crest", "head", [0, 1.56, -0.02], [0, 1.66, -0.45], 2.6);
        // Lies on two bones, so the front can stay with the head while the rear swings with the
        // crest. The cape is joined to the chest in the same way.
        f.Limb("head crest", "red-dark red", [[0, 1.5, 0.1, 0.05], [0, 1.72, 0, 0.1], [0, 1.74, -0.25, 0.125], [0, 1.52, -0.5, 0.09], [0, 1.34, -0.58, 0.02]], 0.8);
        f.Loose("cape", "chest", [0, 0.72, -0.14], [0, 0.2, -0.28], 1.8);
        f.Limb("chest cape", "red red-dark", [[0, 0.74, -0.14, 0.15], [0, 0.55, -0.23, 0.23], [0, 0.2, -0.3, 0.29]], 0.16, count: 14);
        f.Limb("hips", "yellow-dark", [[-0.16, 0.42, 0.03, 0.035], [0, 0.41, 0.155, 0.035], [0.16, 0.42, 0.03, 0.035]], count: 6);
        foreach (int s in Sides) f.Ball("arm" + Side(s), [0.22 * s, 0.72, 0], [0.24, 0.2, 0.24], "#9fb2c6 #eaf1f7", count: 12);

        // Both lie along the arm's way, so that a raised arm shows them upright.
        f.Shape(ShapeKind.Coin, "hand_left", [-0.47, 0.5, 0.1], [0.74, 0.74, 0.07], "yellow-dark yellow", [0, 130, 0], count: 20);
        // Each layer of the shield moves outward along its turned face: from the rim to this one x
        // falls by 0.025 and z grows by 0.021. With another turn than 130 these offsets would have
        // to change too, or the layers would slip sideways.
        f.Shape(ShapeKind.Coin, "hand_left", [-0.495, 0.5, 0.121], [0.62, 0.62, 0.08], "blue-dark blue", [0, 130, 0], lined: false, count: 20);
        f.Shape(ShapeKind.Star, "hand_left", [-0.525, 0.5, 0.146], [0.36, 0.36, 0.06], "yellow", [0, 130, 0], lined: false);
        f.Limb("hand_right", "#7f93a8 #ffffff", [[0.38, 0.5, 0.16, 0.02], [0.38, 0.68, 0.42, 0.022], [0.38, 0.9, 0.74, 0.02], [0.38, 0.97, 0.84, 0.004]], 4, count: 8);
        // Runs down and forward while the blade climbs forward, so it crosses the blade near its
        // root.
        f.Limb("hand_right", "yellow-dark yellow", [[0.38, 0.57, 0.05, 0.032], [0.38, 0.49, 0.13, 0.036], [0.38, 0.4, 0.2, 0.032]], count: 8);
    }
}
