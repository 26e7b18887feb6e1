/*
 * Builds a giant with proportions of its own: Skeleton replaces the kit's bone positions, and Draw
 * uses none of Body, Arms or Face. It therefore has to supply the eyes, wince, mouth and shout
 * itself, on bones of those names. HeroGenerator turns the result into meshes, clips and a prefab,
 * and the properties steer the rest, such as the move behaviour chosen for Slam.
 */
using Engine;

namespace Packer.Figures;

/// <summary>Grum, the boss: a hill that walks, with tusks, horns and crystals on its back.</summary>
sealed class Golem : Hero
{
    public override string Name => "grum";
    public override HeroMoves Moves => HeroMoves.Slam;
    /// <summary>
    /// Not being empty, this makes HeroGenerator write a stand.prefab and point the card at it.
    /// </summary>
    public override string Glimmer => "#ff9d4d";
    /// <summary>
    /// Puts the card's anchor at 2.6 + 0.15 = 2.75 and its center at 1.3. The horns end at 2.44,
    /// below both the anchor and this height.
    /// </summary>
    public override double Height => 2.6;
    public override double Range => 2.5;

    const string Stone = "#4b4470 #8d86b8", Light = "#6d66a0 #b3aede";

    protected override void Skeleton(Figure f)
    {
        // Keeps the names and parents of the kit's skeleton and changes the places alone.
        // HeroGenerator.Skin names $hips as root bone, so that one must exist. Places are measured
        // from the figure's origin, not from the parent: the hand is at y 0.62 while its forearm
        // is at 1.02.
        f.Bone("hips", "", 0, 0.6, 0);
        f.Bone("chest", "hips", 0, 0.8, 0);
        f.Bone("head", "chest", 0, 1.35, 0.2);
        foreach (string part in new[] { "eyes", "wince", "mouth", "shout" }) f.Bone(part, "head", 0, part is "eyes" or "wince" ? 1.62 : 1.42, 0.4);
        foreach (int s in Sides)
        {
            f.Bone("arm" + Side(s), "chest", 0.68 * s, 1.45, 0.02);
            f.Bone("forearm" + Side(s), "arm" + Side(s), 0.95 * s, 1.02, 0.05);
            f.Bone("hand" + Side(s), "forearm" + Side(s), 1.02 * s, 0.62, 0.12);
            f.Bone("leg" + Side(s), "hips", 0.32 * s, 0.52, 0);
            f.Bone("foot" + Side(s), "leg" + Side(s), 0.35 * s, 0.14, 0);
        }
    }

    protected override void Draw(Figure f)
    {
        f.Limb("hips chest", Stone, [[0, 0.52, 0, 0.4], [0, 0.85, 0, 0.56], [0, 1.25, 0, 0.66], [0, 1.55, -0.06, 0.48]], 0.82, count: 20);
        f.Ball("chest", [0, 1.0, 0.22], [0.82, 0.9, 0.7], "#8f88bd #c9c4ee", count: 20);
        foreach (int s in Sides)
        {
            f.Limb("leg" + Side(s), Stone, [[0.3 * s, 0.58, 0, 0.25], [0.35 * s, 0.25, 0, 0.23]], count: 12);
            f.Ball("foot" + Side(s), [0.37 * s, 0.13, 0.08], [0.52, 0.28, 0.62], Stone, count: 14);
            // The toes spread evenly about the foot's middle, so k needs no mirroring: on the
            // right they stand at x 0.22, 0.37 and 0.52.
            for (int k = -1; k <= 1; k++) f.Ball("foot" + Side(s), [0.37 * s + k * 0.15, 0.08, 0.36], [0.15, 0.14, 0.16], "#d8d3c4", count: 8);
            f.Ball("arm" + Side(s), [0.76 * s, 1.48, 0], [0.74, 0.66, 0.74], Light, count: 18);
            f.Ball("arm" + Side(s), [0.78 * s, 1.66, -0.03], [0.66, 0.36, 0.66], "green-dark green", count: 16);
            // Swells from 0.22 at the shoulder to 0.29 at the wrist, and spans two bones so that
            // the elbow can bend.
            f.Limb("arm" + Side(s) + " forearm" + Side(s), Stone, [[0.74 * s, 1.4, 0, 0.22], [0.95 * s, 1.02, 0.04, 0.23], [1.02 * s, 0.72, 0.1, 0.29]], count: 14);
            f.Ball("hand" + Side(s), [1.04 * s, 0.5, 0.14], [0.66, 0.56, 0.66], Light, count: 16);
            for (int k = -1; k <= 1; k++) f.Ball("hand" + Side(s), [1.04 * s + k * 0.18, 0.36, 0.36], [0.22, 0.26, 0.24], Light, count: 10);
            f.Limb("head", "#8a7f64 #fff4d6", [[0.3 * s, 1.86, 0.15, 0.13], [0.56 * s, 2.02, 0.16, 0.12], [0.7 * s, 2.26, 0.26, 0.07], [0.66 * s, 2.44, 0.38, 0.01]]);
        }
        f.Ball("head", [0, 1.62, 0.3], [0.98, 0.82, 0.8], Light, count: 24);
        f.Ball("head", [0, 1.38, 0.4], [0.92, 0.42, 0.72], Stone, count: 20);
        f.Limb("head", Stone, [[-0.38, 1.83, 0.53, 0.07], [0, 1.73, 0.7, 0.1], [0.38, 1.83, 0.53, 0.07]], count: 10);
        foreach (int s in Sides)
        {
            // Both turns change sign with the side, which keeps the slanted eyes mirror images.
            // The pupil below is set further forward, z 0.7 against 0.655, to show on top.
            f.Ball("eyes", [0.2 * s, 1.64, 0.655], [0.19, 0.15, 0.09], "#ff9d1e #fff27a", [0, 18 * s, -14 * s], lined: false, count: 14);
            f.Ball("eyes", [0.185 * s, 1.64, 0.7], [0.055, 0.1, 0.03], "#3a1220", [0, 18 * s, 0], lined: false, count: 8);
            // Runs from the outer end in to x 0.13 and out again, an angle pointing at the nose.
            f.Limb("wince", "#1d1633", [[0.3 * s, 1.7, 0.63, 0.022], [0.13 * s, 1.64, 0.7, 0.025], [0.3 * s, 1.58, 0.64, 0.022]], lined: false, count: 6);
            // The tusks belong to the head and not to the mouth, so they stay when a clip shrinks
            // the mouth.
            f.Limb("head", "#d8c9a0 #fffaf0", [[0.27 * s, 1.4, 0.7, 0.06], [0.3 * s, 1.52, 0.78, 0.05], [0.29 * s, 1.66, 0.8, 0.006]], count: 8);
        }
        f.Limb("mouth", "#1d1633", [[-0.24, 1.47, 0.71, 0.015], [0, 1.49, 0.76, 0.02], [0.24, 1.47, 0.71, 0.015]], lined: false, count: 6);
        f.Ball("shout", [0, 1.44, 0.68], [0.44, 0.26, 0.16], "#ff8a5c #4a1030", lined: false, count: 14);
        // Crystals grow out of the back, the largest in the middle.
        foreach (double[] c in new double[][] { [0, 1.75, -0.5, 0.17, 0.95, 0], [-0.32, 1.6, -0.46, 0.13, 0.7, 22], [0.32, 1.6, -0.46, 0.13, 0.7, -22], [0.12, 1.25, -0.6, 0.1, 0.5, -8], [-0.16, 1.2, -0.6, 0.09, 0.42, 10] })
            f.Shape(ShapeKind.Gem, "chest", [c[0], c[1], c[2]], [c[3] * 2, c[4], c[3] * 2], "teal #c8fff2", [-35, 0, c[5]], count: 6);
    }
}
