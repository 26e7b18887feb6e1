using Engine;

namespace Art;

/// <summary>
/// Those who stand in the hero's way: toys with one thought each, told apart by their outlines alone. They look along z. All have the
/// same bones, and an exclamation mark over their heads that their clips let grow before a blow.
/// </summary>
static class RunMonsterFigures
{
    const string Ink = "#191327", White = "#ffffff", Mouth = "#e8707a #6b1c33";

    static readonly int[] sides = [-1, 1];
    static string Side(int s) => s < 0 ? "_left" : "_right";

    /// <param name="head">Heights of the joints and of the face; the shoulder also by its distance from the middle.</param>
    /// <param name="reach">From shoulder to hand.</param>
    /// <param name="top">The mark begins here.</param>
    static Figure Frame(double hip, double chest, double head, double face, double wide, double shoulder, double reach, double legs, double top)
    {
        var f = new Figure();
        f.Bone("hips", "", 0, hip, 0);
        f.Bone("chest", "hips", 0, chest, 0);
        f.Bone("head", "chest", 0, head, 0);
        foreach (string part in new[] { "eyes", "wince", "mouth", "shout" }) f.Bone(part, "head", 0, face, 0.1);
        foreach (int s in sides)
        {
            f.Bone("arm" + Side(s), "chest", wide * s, shoulder, 0);
            f.Bone("forearm" + Side(s), "arm" + Side(s), (wide + 0.16 * reach) * s, shoulder - 0.46 * reach, 0);
            f.Bone("hand" + Side(s), "forearm" + Side(s), (wide + 0.26 * reach) * s, shoulder - 0.94 * reach, 0);
            f.Bone("leg" + Side(s), "hips", legs * s, hip, 0);
            f.Bone("shin" + Side(s), "leg" + Side(s), legs * 1.05 * s, hip * 0.55, 0);
            f.Bone("foot" + Side(s), "shin" + Side(s), legs * 1.1 * s, 0.16, 0);
        }
        f.Bone("alarm", "", 0, top + 0.5, 0);
        f.Limb("alarm", "red yellow", [[0, top + 0.42, 0, 0.1], [0, top + 1.15, 0, 0.24]], count: 10);
        f.Ball("alarm", [0, top + 0.12, 0], [0.3, 0.3, 0.3], "red", count: 10);
        return f;
    }

    /// <summary>Two eyes that bulge, and the same pressed shut.</summary>
    static void Eyes(Figure f, double apart, double y, double z, double size, string iris = Ink)
    {
        foreach (int s in sides)
        {
            f.Ball("eyes", [apart * s, y, z], [size, size * 1.15, size * 0.7], White, count: 14);
            f.Ball("eyes", [apart * 0.86 * s, y - size * 0.04, z + size * 0.27], [size * 0.45, size * 0.55, size * 0.25], iris, lined: false, count: 10);
            f.Limb("wince", Ink, [[(apart + size * 0.4) * s, y + size * 0.36, z + size * 0.16, 0.05], [(apart - size * 0.3) * s, y, z + size * 0.3, 0.06], [(apart + size * 0.4) * s, y - size * 0.36, z + size * 0.16, 0.05]], lined: false, count: 6);
        }
    }

    /// <summary>A wide mouth with two teeth, and the same wide open.</summary>
    static void Jaw(Figure f, double y, double z, double wide)
    {
        f.Limb("mouth", Ink, [[-wide, y + 0.1, z - 0.08, 0.035], [0, y - 0.04, z, 0.06], [wide, y + 0.1, z - 0.08, 0.035]], lined: false, count: 6);
        foreach (int s in sides) f.Shape(ShapeKind.RoundedBox, "mouth", [wide * 0.5 * s, y - 0.07, z - 0.01], [wide * 0.3, 0.2, 0.1], White, round: 0.03);
        f.Ball("shout", [0, y - 0.08, z - 0.06], [wide * 1.5, wide * 1.5, 0.24], Mouth, count: 14);
    }

    /// <summary>Arms in mittens and legs in big shoes.</summary>
    static void Limbs(Figure f, string skin, string hands, string shoes, double arm, double hand, double leg, double shoe)
    {
        foreach (int s in sides)
        {
            Vector3 a = f.Place("arm" + Side(s)), b = f.Place("forearm" + Side(s)), c = f.Place("hand" + Side(s)), l = f.Place("leg" + Side(s)), k = f.Place("shin" + Side(s)), t = f.Place("foot" + Side(s));
            f.Limb("arm" + Side(s) + " forearm" + Side(s), skin, [[a.x - 0.1 * s, a.y, 0, arm * 1.15], [b.x, b.y, 0, arm], [c.x, c.y + 0.05, 0, arm * 0.9]], count: 10);
            f.Ball("hand" + Side(s), [c.x, c.y - hand * 0.3, 0], [hand, hand, hand * 1.05], hands, count: 14);
            f.Ball("hand" + Side(s), [c.x - hand * 0.34 * s, c.y - hand * 0.2, hand * 0.4], [hand * 0.36, hand * 0.42, hand * 0.36], hands, count: 8);
            f.Limb("leg" + Side(s) + " shin" + Side(s), skin, [[l.x, l.y, 0, leg * 1.2], [k.x, k.y, 0, leg], [t.x, 0.2, 0, leg]], count: 10);
            f.Ball("foot" + Side(s), [t.x, shoe * 0.24, shoe * 0.2], [shoe * 0.8, shoe * 0.5, shoe * 1.2], shoes, count: 14);
        }
    }

    /// <summary>A pear with one eye and a hat that is much too small.</summary>
    public static Figure Walker()
    {
        Figure f = Frame(0.75, 1.3, 2.4, 2.9, 0.86, 2.2, 1.7, 0.46, 4.6);
        f.Limb("hips chest head", "purple violet", [[0, 0.95, 0, 0.9], [0, 1.6, 0, 1.08], [0, 2.5, 0, 0.86], [0, 3.25, 0, 0.62]], count: 22);
        f.Limb("hips chest", "violet-light", [[0, 1.0, 0.45, 0.5], [0, 1.65, 0.58, 0.56], [0, 2.0, 0.5, 0.4]], lined: false, count: 16);
        f.Ball("eyes", [0, 3.0, 0.52], [1.06, 1.1, 0.6], White, count: 20);
        f.Ball("eyes", [0, 2.94, 0.78], [0.46, 0.52, 0.2], "orange red", lined: false, count: 14);
        f.Ball("eyes", [0, 2.94, 0.87], [0.2, 0.24, 0.08], Ink, lined: false, count: 10);
        f.Ball("eyes", [0.1, 3.06, 0.88], [0.1, 0.12, 0.06], White, lined: false, count: 8);
        f.Limb("wince", Ink, [[-0.42, 3.1, 0.62, 0.06], [0, 2.86, 0.78, 0.08], [0.42, 3.1, 0.62, 0.06]], lined: false, count: 8);
        Jaw(f, 2.18, 0.94, 0.44);
        Limbs(f, "purple violet", "yellow-dark yellow", "ink slate", 0.17, 0.62, 0.2, 0.72);
        // The hat sits askew.
        f.Shape(ShapeKind.RoundedCylinder, "head", [0.16, 3.86, 0], [0.9, 0.1, 0.9], "ink slate", [0, 0, -12], round: 0.04);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0.22, 4.12, 0], [0.56, 0.5, 0.56], "ink slate", [0, 0, -12], round: 0.08);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0.18, 3.96, 0], [0.6, 0.12, 0.6], "red", [0, 0, -12], round: 0.03);
        return f;
    }

    /// <summary>An ogre from the kitchen: a pot on his head, a pan as big as a door.</summary>
    public static Figure Soldier()
    {
        Figure f = Frame(1.0, 1.7, 2.9, 3.3, 1.25, 2.75, 1.9, 0.52, 5.1);
        f.Limb("hips chest", "green-dark green", [[0, 1.1, 0, 0.78], [0, 1.7, 0, 0.95], [0, 2.5, 0, 1.2], [0, 2.85, 0, 0.8]], 0.76, count: 22);
        f.Shape(ShapeKind.RoundedBox, "chest", [0, 1.75, 0.66], [1.2, 1.3, 0.2], "cream white", [-8, 0, 0], round: 0.1);
        f.Shape(ShapeKind.Heart, "chest", [0, 1.85, 0.82], [0.5, 0.46, 0.12], "red", [-8, 0, 0], lined: false);
        f.Limb("hips", "brown-dark", [[-0.82, 1.15, 0, 0.1], [0, 1.15, 0.66, 0.1], [0.82, 1.15, 0, 0.1], [0, 1.15, -0.66, 0.1], [-0.82, 1.15, 0, 0.1]], count: 6);
        f.Ball("head", [0, 3.3, 0.1], [1.36, 1.14, 1.1], "green lime", count: 20);
        f.Ball("head", [0, 3.0, 0.28], [1.3, 0.7, 0.9], "green lime", count: 18);
        f.Ball("head", [0, 3.3, 0.68], [0.4, 0.32, 0.36], "lime", count: 12);
        Eyes(f, 0.34, 3.5, 0.5, 0.4);
        foreach (int s in sides)
        {
            f.Limb("head", Ink, [[0.12 * s, 3.68, 0.72, 0.05], [0.36 * s, 3.8, 0.64, 0.07], [0.6 * s, 3.92, 0.42, 0.04]], lined: false, count: 6);
            f.Limb("mouth", White, [[0.38 * s, 2.86, 0.7, 0.1], [0.42 * s, 3.16, 0.76, 0.02]], count: 8);
            f.Limb("head", "green lime", [[0.66 * s, 3.4, 0, 0.14], [1.06 * s, 3.62, -0.06, 0.1], [1.2 * s, 3.72, -0.08, 0.02]], 0.6, count: 8);
            f.Shape(ShapeKind.RoundedBox, "head", [0.94 * s, 4.1, 0], [0.36, 0.12, 0.2], "slate grey", round: 0.05);
            f.Ball("chest", [1.2 * s, 2.85, 0], [0.8, 0.7, 0.8], "slate grey", count: 14);
        }
        Jaw(f, 2.92, 0.74, 0.4);
        Limbs(f, "green-dark green", "green lime", "brown-dark brown", 0.27, 0.66, 0.28, 0.82);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, 4.12, 0], [1.5, 0.7, 1.4], "slate grey", round: 0.12);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, 3.8, 0], [1.64, 0.14, 1.54], "slate grey", round: 0.05);
        f.Ball("head", [0, 4.55, 0], [0.26, 0.26, 0.26], "red", count: 10);
        Vector3 h = f.Place("hand_right");
        f.Limb("hand_right", "brown-dark brown", [[h.x, h.y - 0.2, -0.3, 0.1], [h.x, h.y - 0.2, 1.0, 0.11]], count: 8);
        f.Shape(ShapeKind.RoundedCylinder, "hand_right", [h.x, h.y - 0.2, 1.95], [2.0, 0.3, 2.0], "ink slate", round: 0.12);
        f.Shape(ShapeKind.RoundedCylinder, "hand_right", [h.x, h.y - 0.32, 1.95], [1.6, 0.14, 1.6], "grey white", round: 0.04, lined: false);
        return f;
    }
}
