/*
 * Builds people out of shapes tied to named bones. Bare makes the skeleton and comes first; the
 * other drawing methods add body, clothes and face to the figure they are given, and a caller
 * picks those it needs. Positions are measured from the ground between the feet, not from the
 * parent bone, with the face towards positive z and the sides mirrored by a factor of -1 or 1. Put
 * stands apart: it edits the text of a finished tree.
 */
using Engine;

namespace Art;

/// <summary>Draws the people of the roads. All have the same bones, so that clips and clothes fit everybody.</summary>
static class GunFolk
{
    public const string Ink = "#191327", Skin = "#ffc08f #ffd9b0", White = "#e9e6f2 #ffffff";

    static readonly int[] sides = [-1, 1];
    /// <summary>
    /// The left side is the one with negative x. GunHero spells out names such as hand_left, so the
    /// endings must stay as they are.
    /// </summary>
    static string Side(int s) => s < 0 ? "_left" : "_right";

    /// <summary>Bones alone.</summary>
    public static Figure Bare()
    {
        // GunHero lists the bones of the body for each outfit's mesh too, so body and outfits must
        // all start from this same set in this same order.
        var f = new Figure(0.85);
        f.Bone("hips", "", 0, 0.86, 0);
        f.Bone("chest", "hips", 0, 1.02, 0);
        f.Bone("head", "chest", 0, 1.42, 0);
        foreach (int s in sides)
        {
            f.Bone("arm" + Side(s), "chest", 0.19 * s, 1.34, 0);
            f.Bone("forearm" + Side(s), "arm" + Side(s), 0.26 * s, 1.09, 0);
            f.Bone("hand" + Side(s), "forearm" + Side(s), 0.31 * s, 0.86, 0.01);
            f.Bone("leg" + Side(s), "hips", 0.1 * s, 0.84, 0);
            f.Bone("shin" + Side(s), "leg" + Side(s), 0.115 * s, 0.47, 0.01);
            f.Bone("foot" + Side(s), "shin" + Side(s), 0.12 * s, 0.1, 0);
            f.Loose("tail" + Side(s), "hips", [0.09 * s, 0.84, -0.13], [0.13 * s, 0.34, -0.26], 2.6, 0.5);
        }
        return f;
    }

    /// <summary>Jacket, trousers and the tails of the coat.</summary>
    public static void Suit(Figure f, string coat, string legs, double belly = 1)
    {
        // Only the two lowest rings grow with the belly: 1.5 makes them 0.225 and 0.24, while the
        // chest stays at 0.195.
        f.Limb("hips chest", coat, [[0, 0.8, 0, 0.15 * belly], [0, 0.96, 0, 0.16 * belly], [0, 1.16, 0, 0.195], [0, 1.34, 0, 0.18], [0, 1.42, 0, 0.08]], 0.8, count: 16);
        foreach (int s in sides)
        {
            f.Limb("leg" + Side(s) + " shin" + Side(s), legs, [[0.085 * s, 0.84, 0, 0.105], [0.115 * s, 0.48, 0.01, 0.082], [0.12 * s, 0.14, 0, 0.07]], count: 10);
            f.Limb("arm" + Side(s) + " forearm" + Side(s), coat, [[0.155 * s, 1.35, 0, 0.085], [0.26 * s, 1.09, 0, 0.066], [0.305 * s, 0.92, 0.01, 0.06]], count: 10);
            // The cloth begins at 0.9, above the tail bone's 0.84, so that it overlaps the jacket
            // at the hips.
            f.Limb("hips tail" + Side(s), coat, [[0.07 * s, 0.9, -0.1, 0.1], [0.1 * s, 0.7, -0.17, 0.11], [0.13 * s, 0.42, -0.25, 0.1], [0.13 * s, 0.38, -0.26, 0.02]], 0.35, count: 8);
        }
    }

    /// <summary>Hands and shoes.</summary>
    public static void Limbs(Figure f, string hands = Skin, string shoes = Ink)
    {
        foreach (int s in sides)
        {
            f.Ball("hand" + Side(s), [0.325 * s, 0.82, 0.015], [0.13, 0.15, 0.13], hands, count: 12);
            f.Ball("foot" + Side(s), [0.125 * s, 0.06, 0.06], [0.15, 0.13, 0.3], shoes, count: 12);
        }
    }

    public static void Head(Figure f, string skin = Skin)
    {
        f.Ball("head", [0, 1.62, 0], [0.42, 0.43, 0.41], skin, count: 22);
        foreach (int s in sides) f.Ball("head", [0.21 * s, 1.6, 0], [0.07, 0.11, 0.09], skin, count: 10);
    }

    /// <summary>Round eyes under brows that mean no good, or that ask for help.</summary>
    public static void Eyes(Figure f, double brow)
    {
        foreach (int s in sides)
        {
            f.Ball("head", [0.085 * s, 1.65, 0.17], [0.12, 0.14, 0.08], White, lined: false, count: 12);
            // Lies a little further forward than the white, which would otherwise cover it.
            f.Ball("head", [0.08 * s, 1.645, 0.205], [0.05, 0.065, 0.03], Ink, lined: false, count: 10);
            // A positive brow lowers the inner end and lifts the outer one, which looks fierce:
            // 0.01 gives 1.715 and 1.745. With -0.03 they are 1.755 and 1.705, which looks
            // pleading.
            f.Limb("head", Ink, [[0.03 * s, 1.725 - brow, 0.2, 0.014], [0.09 * s, 1.735, 0.2, 0.018], [0.15 * s, 1.735 + brow, 0.165, 0.012]], lined: false, count: 6);
        }
    }

    public static void Grin(Figure f)
    {
        f.Limb("head", "#6b1c33", [[-0.11, 1.535, 0.165, 0.02], [0, 1.505, 0.195, 0.032], [0.11, 1.535, 0.165, 0.02]], lined: false, count: 8);
        // The teeth are thinner than the dark mouth and about 0.01 in front of it, so a dark rim
        // remains.
        f.Limb("head", White, [[-0.095, 1.54, 0.175, 0.012], [0, 1.513, 0.206, 0.02], [0.095, 1.54, 0.175, 0.012]], lined: false, count: 8);
    }

    /// <summary>A round brim and a crown.</summary>
    public static void Hat(Figure f, string color, string band, double y = 1.76, double wide = 0.62, double tall = 0.2)
    {
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, y, 0], [wide, 0.045, wide], color, [-6, 0, 0], count: 20, round: 0.02);
        // Raised by half its height, so the crown stands on the brim however tall it is. All three
        // parts share the tilt of -6 and must keep it to fit together.
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, y + tall / 2, -0.01], [0.37, tall, 0.37], color, [-6, 0, 0], count: 18, round: 0.05);
        // Slightly wider than the crown, 0.385 against 0.37, or it would vanish inside.
        f.Shape(ShapeKind.Cylinder, "head", [0, y + 0.05, -0.004], [0.385, 0.05, 0.385], band, [-6, 0, 0], lined: false, count: 18);
    }

    /// <summary>Something in a bone's place.</summary>
    public static string Put(string tree, string bone, string children)
    {
        // The line break in the search keeps a name from matching a longer one that begins with
        // it. The bone must be in the tree, with its id at the end of a line.
        int at = tree.IndexOf("id: " + bone + "\n", StringComparison.Ordinal), start = tree.LastIndexOf('\n', at) + 1;
        // Takes the first "at: " after the id, so the bone needs such a line of its own.
        int end = tree.IndexOf('\n', tree.IndexOf("at: ", at, StringComparison.Ordinal)) + 1;
        // Indents the new key as far as the id: after "  - id: hand_left" that is 4 spaces, the
        // dash counted. Meant for a bone without children, as the key would otherwise be there
        // twice.
        return tree.Insert(end, new string(' ', at - start) + "children: [" + children + "]\n");
    }
}
