/*
 * Builds the hero's figure out of limbs and balls hung on named bones. Make runs Skeleton first,
 * then Body and Head, whose shapes name the bones they move with. Places are given in one space
 * for the whole figure: y goes up from the ground, the face looks toward plus z and the back
 * toward minus z. The factor s is -1 for left and 1 for right and mirrors a part across the
 * middle.
 */
namespace Art;

/// <summary>
/// The hero, seen mostly from behind: hair that stands up, a scarf that flies, gauntlets as big as his head. All his outfits have
/// the same bones, so that one set of clips fits them all.
/// </summary>
/// <param name="suit">Jacket; two colours make a run from below to above, here and in the others.</param>
/// <param name="fist">Gauntlets and shoes.</param>
sealed record RunHero(string name, string suit, string legs, string fist, string scarf, string hair, HeadGear gear = HeadGear.Spikes, string skin = "#ffc08f #ffd9b0")
{
    const string Ink = "#191327";

    static readonly int[] sides = [-1, 1];
    static string Side(int s) => s < 0 ? "_left" : "_right";

    public Figure Make()
    {
        var f = new Figure();
        Skeleton(f);
        Body(f);
        Head(f);
        return f;
    }

    /// <summary>
    /// Static, so no field of a hero can reach the bones; RunBodies writes the clips from the first
    /// hero's figure alone.
    /// </summary>
    static void Skeleton(Figure f)
    {
        // Places are not offsets from the parent: the chest at 0.98 hangs on the hips at 0.82 and
        // is 0.16 above them.
        f.Bone("hips", "", 0, 0.82, 0);
        f.Bone("chest", "hips", 0, 0.98, 0);
        f.Bone("head", "chest", 0, 1.38, 0);
        // Inside the head, where they vanish when a clip makes them small.
        foreach (string part in new[] { "eyes", "wince", "mouth", "shout" }) f.Bone(part, "head", 0, part is "eyes" or "wince" ? 1.62 : 1.5, 0.12);
        foreach (int s in sides)
        {
            f.Bone("arm" + Side(s), "chest", 0.2 * s, 1.3, 0);
            f.Bone("forearm" + Side(s), "arm" + Side(s), 0.31 * s, 1.08, 0);
            f.Bone("hand" + Side(s), "forearm" + Side(s), 0.39 * s, 0.87, 0.01);
            f.Bone("leg" + Side(s), "hips", 0.1 * s, 0.8, 0);
            f.Bone("shin" + Side(s), "leg" + Side(s), 0.115 * s, 0.45, 0.01);
            f.Bone("foot" + Side(s), "shin" + Side(s), 0.12 * s, 0.1, 0);
            f.Loose("scarf" + Side(s), "chest", [0.06 * s, 1.37, -0.15], [0.14 * s, 1.2, -0.62], 3, 0.5);
            // Begins where the scarf bone ends, at 1.2 high and 0.62 back, and the ribbon in Body
            // has a point at the same place. Move the three together, or the cloth bends beside
            // its joint.
            f.Loose("end" + Side(s), "scarf" + Side(s), [0.14 * s, 1.2, -0.62], [0.2 * s, 1.08, -1.05], 2.4, 0.55);
        }
    }

    void Body(Figure f)
    {
        // A row is one point of the limb: x, y, z and the thickness there. Two bones in one string
        // share the limb, so it can bend between them.
        f.Limb("hips chest", suit, [[0, 0.76, 0, 0.165], [0, 0.92, 0, 0.16], [0, 1.14, 0, 0.2], [0, 1.3, 0, 0.19], [0, 1.4, 0, 0.09]], 0.78, count: 16);
        // The first and last points are the same, which closes the belt into a ring; the scarf
        // round the neck does likewise.
        f.Limb("hips", Ink, [[-0.155, 0.85, 0, 0.04], [0, 0.85, 0.12, 0.04], [0.155, 0.85, 0, 0.04], [0, 0.85, -0.12, 0.04], [-0.155, 0.85, 0, 0.04]], count: 6);
        f.Shape(Engine.ShapeKind.Star, "chest", [0, 1.18, -0.165], [0.2, 0.2, 0.04], "#ffffff", lined: false);
        foreach (int s in sides)
        {
            f.Limb("leg" + Side(s) + " shin" + Side(s), legs, [[0.09 * s, 0.8, 0, 0.105], [0.115 * s, 0.47, 0.01, 0.08], [0.12 * s, 0.2, 0, 0.068]], count: 10);
            f.Limb("shin" + Side(s), fist, [[0.118 * s, 0.3, 0, 0.085], [0.12 * s, 0.14, 0, 0.095]], count: 10);
            f.Ball("foot" + Side(s), [0.125 * s, 0.08, 0.06], [0.19, 0.16, 0.34], fist, count: 12);
            // The white sole is a little larger than the shoe, 0.2 by 0.35 against 0.19 by 0.34,
            // so it shows as a rim.
            f.Ball("foot" + Side(s), [0.125 * s, 0.03, 0.06], [0.2, 0.06, 0.35], "#ffffff", count: 12);

            f.Limb("arm" + Side(s) + " forearm" + Side(s), suit, [[0.17 * s, 1.31, 0, 0.085], [0.31 * s, 1.08, 0, 0.064], [0.36 * s, 0.95, 0.01, 0.06]], count: 10);
            f.Limb("forearm" + Side(s), fist, [[0.33 * s, 1.03, 0, 0.08], [0.385 * s, 0.9, 0.01, 0.115]], count: 12);
            f.Ball("hand" + Side(s), [0.415 * s, 0.8, 0.015], [0.25, 0.25, 0.25], fist, count: 14);
            f.Ball("hand" + Side(s), [0.37 * s, 0.81, 0.12], [0.09, 0.1, 0.09], fist, count: 8);
            f.Limb("chest scarf" + Side(s) + " end" + Side(s), scarf, [[0.05 * s, 1.38, -0.12, 0.05], [0.1 * s, 1.28, -0.4, 0.085], [0.14 * s, 1.2, -0.62, 0.09], [0.2 * s, 1.09, -1.02, 0.06], [0.21 * s, 1.07, -1.08, 0.01]], 0.3, count: 8);
        }
        f.Limb("chest", scarf, [[-0.13, 1.39, 0, 0.07], [0, 1.38, 0.12, 0.07], [0.13, 1.39, 0, 0.07], [0, 1.41, -0.12, 0.075], [-0.13, 1.39, 0, 0.07]], count: 8);
        // His gun sits on the right gauntlet.
        f.Limb("forearm_right", "slate ink", [[0.45, 1.0, 0.03, 0.045], [0.52, 0.82, 0.04, 0.055], [0.535, 0.78, 0.04, 0.04]], count: 8);
        f.Ball("forearm_right", [0.5, 0.92, 0.03], [0.09, 0.09, 0.12], "#47e0ff", lined: false, count: 8);
    }

    void Head(Figure f)
    {
        f.Ball("head", [0, 1.62, 0], [0.46, 0.46, 0.44], skin, count: 22);
        foreach (int s in sides)
        {
            f.Ball("eyes", [0.09 * s, 1.61, 0.2], [0.085, 0.13, 0.05], "#3a6bd6 #191327", [0, 20 * s, 0], lined: false);
            // The glint is moved by 0.014 to the same side in both eyes, not mirrored, as light
            // from one place would fall.
            f.Ball("eyes", [0.09 * s + 0.014, 1.64, 0.222], [0.034, 0.04, 0.02], "#ffffff", [0, 20 * s, 0], lined: false, count: 8);
            f.Limb("wince", Ink, [[0.13 * s, 1.65, 0.2, 0.009], [0.07 * s, 1.615, 0.222, 0.011], [0.13 * s, 1.58, 0.2, 0.009]], lined: false, count: 6);
            // The brows hang on the head, so they stay when a clip shrinks the eyes.
            f.Limb("head", Ink, [[0.05 * s, 1.70, 0.212, 0.009], [0.1 * s, 1.725, 0.2, 0.014], [0.15 * s, 1.725, 0.17, 0.008]], lined: false, count: 6);
            f.Ball("head", [0.23 * s, 1.6, 0], [0.07, 0.11, 0.09], skin, count: 10);
        }
        f.Limb("mouth", "#8a2c3c", [[-0.05, 1.505, 0.192, 0.006], [0, 1.49, 0.198, 0.01], [0.06, 1.515, 0.19, 0.006]], lined: false, count: 6);
        f.Ball("shout", [0, 1.495, 0.18], [0.11, 0.11, 0.05], "#e8707a #6b1c33", lined: false, count: 12);

        f.Ball("head", [0, 1.69, -0.04], [0.5, 0.4, 0.46], hair, [-14, 0, 0], count: 18);
        // The last branch, the headband, also takes a HeadGear that has no branch of its own.
        if (gear == HeadGear.Spikes)
        {
            // A triple gives the way to the tip of one spike, and the three rows go from a thick
            // root to a thin end. For (0, 0.42, -0.1) the heights are 1.7 + 0.126 = 1.826, then
            // 1.68 + 0.315 = 1.995, then 1.7 + 0.42 = 2.12, while the thickness falls from 0.12 to
            // 0.008.
            foreach ((double x, double y, double z) in new[] { (0, 0.42, -0.1), (-0.22, 0.34, -0.12), (0.22, 0.34, -0.12), (-0.13, 0.2, -0.36), (0.13, 0.2, -0.36), (0.0, 0.32, -0.28), (-0.31, 0.12, -0.14), (0.31, 0.12, -0.14), (0.03, 0.3, 0.16) })
                f.Limb("head", hair, [[x * 0.35, 1.7 + y * 0.3, z * 0.4, 0.12], [x * 0.8, 1.68 + y * 0.75, z * 0.85, 0.07], [x * 1.15, 1.7 + y, z * 1.2, 0.008]], count: 8);
        }
        else if (gear == HeadGear.Tail)
        {
            f.Ball("head", [0, 1.86, -0.14], [0.17, 0.17, 0.17], fist, count: 10);
            f.Limb("head", hair, [[0, 1.88, -0.16, 0.07], [0, 2.0, -0.34, 0.1], [0, 1.84, -0.55, 0.09], [0, 1.6, -0.62, 0.01]], count: 10);
        }
        else if (gear == HeadGear.Helmet)
        {
            // Larger than the ball of hair in all three directions, 0.56, 0.5 and 0.54 against
            // 0.5, 0.4 and 0.46, so it covers the hair.
            f.Ball("head", [0, 1.68, -0.02], [0.56, 0.5, 0.54], fist, [-12, 0, 0], count: 20);
            f.Limb("head", "#ffffff", [[0, 1.83, 0.2, 0.035], [0, 1.95, 0, 0.05], [0, 1.86, -0.2, 0.05], [0, 1.66, -0.29, 0.035]], count: 8);
        }
        else if (gear == HeadGear.Ears)
            foreach (int s in sides)
            {
                f.Limb("head", hair, [[0.13 * s, 1.8, -0.02, 0.1], [0.2 * s, 1.98, -0.04, 0.07], [0.23 * s, 2.1, -0.06, 0.01]], 0.6, count: 8);
                f.Limb("head", fist, [[0.14 * s, 1.85, 0.03, 0.05], [0.2 * s, 1.97, 0.0, 0.04], [0.225 * s, 2.04, -0.03, 0.008]], 0.6, lined: false, count: 8);
            }
        else f.Limb("head", scarf, [[-0.24, 1.72, 0, 0.05], [0, 1.74, 0.22, 0.05], [0.24, 1.72, 0, 0.05], [0, 1.7, -0.27, 0.05], [-0.24, 1.72, 0, 0.05]], count: 8);
    }
}
