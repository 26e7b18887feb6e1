/*
 * Builds the jointed toy figures of the running game out of balls, limbs and simple shapes. Every
 * public method first calls Frame for a new figure with its bones and warning mark, then hangs
 * shapes on those bones by name, partly through the shared helpers for eyes, mouth, arms and legs,
 * and returns it. The order matters, because the helpers for arms and legs read the joints back
 * with Place. Positions count from the figure's own origin with the ground at y = 0, not from the
 * parent bone. The bone names tie the figures to whatever moves them, so renaming one here breaks
 * that tie.
 */
using Engine;

namespace Art;

/// <summary>
/// Those who stand in the hero's way: toys with one thought each, told apart by their outlines alone. They look along z. All have the
/// same bones, and an exclamation mark over their heads that their clips let grow before a blow.
/// </summary>
static class RunMonsterFigures
{
    const string Ink = "#191327", White = "#ffffff", Mouth = "#e8707a #6b1c33";

    /// <summary>
    /// The number serves twice: it picks the bone's name through Side and mirrors x. With s = -1 a
    /// shoulder 0.86 from the middle lands at x = -0.86 on "arm_left".
    /// </summary>
    static readonly int[] sides = [-1, 1];
    static string Side(int s) => s < 0 ? "_left" : "_right";

    /// <param name="head">Heights of the joints and of the face; the shoulder also by its distance from the middle.</param>
    /// <param name="reach">From shoulder to hand.</param>
    /// <param name="top">The mark begins here.</param>
    static Figure Frame(double hip, double chest, double head, double face, double wide, double shoulder, double reach, double legs, double top)
    {
        // The new figure belongs to the caller alone; nothing is kept between calls, so a builder
        // may add to it freely.
        var f = new Figure();
        f.Bone("hips", "", 0, hip, 0);
        f.Bone("chest", "hips", 0, chest, 0);
        f.Bone("head", "chest", 0, head, 0);
        // Four bones at one spot, so that open eyes and shut eyes, closed mouth and open mouth can
        // each be moved or scaled without the others. Helpers and builders put both versions of a
        // face in the same place and hide neither; the choice is left to whoever moves the bones.
        foreach (string part in new[] { "eyes", "wince", "mouth", "shout" }) f.Bone(part, "head", 0, face, 0.1);
        foreach (int s in sides)
        {
            // Arms hang down and slightly outwards in the rest pose. For Walker (wide 0.86,
            // shoulder 2.2, reach 1.7) the elbow comes to x = 0.86 + 0.272 = 1.132, y = 2.2 -
            // 0.782 = 1.418, and the hand to x = 1.302, y = 0.602.
            f.Bone("arm" + Side(s), "chest", wide * s, shoulder, 0);
            f.Bone("forearm" + Side(s), "arm" + Side(s), (wide + 0.16 * reach) * s, shoulder - 0.46 * reach, 0);
            f.Bone("hand" + Side(s), "forearm" + Side(s), (wide + 0.26 * reach) * s, shoulder - 0.94 * reach, 0);
            // The legs spread a little towards the ground. The knee scales with the hip but the
            // ankle is fixed at 0.16, so a hip lower than about 0.3 would put the knee below the
            // ankle.
            f.Bone("leg" + Side(s), "hips", legs * s, hip, 0);
            f.Bone("shin" + Side(s), "leg" + Side(s), legs * 1.05 * s, hip * 0.55, 0);
            f.Bone("foot" + Side(s), "shin" + Side(s), legs * 1.1 * s, 0.16, 0);
        }
        // The mark has no parent, so leaning or nodding does not carry it along. Its bone sits
        // near the lower end of the stroke, which therefore grows mostly upwards when the bone is
        // scaled.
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
            // The white reaches forward by half its depth, 0.35 of size. The iris is centred at
            // 0.27 with a half depth of 0.125 and so ends at 0.395, just proud of the white.
            // Moving it back by more than that small margin would bury it.
            f.Ball("eyes", [apart * s, y, z], [size, size * 1.15, size * 0.7], White, count: 14);
            // The factor 0.86 draws both irises towards the nose, which gives a slight squint.
            f.Ball("eyes", [apart * 0.86 * s, y - size * 0.04, z + size * 0.27], [size * 0.45, size * 0.55, size * 0.25], iris, lined: false, count: 10);
            // Three points make an angle whose tip points to the nose, so the pair reads as "> <".
            f.Limb("wince", Ink, [[(apart + size * 0.4) * s, y + size * 0.36, z + size * 0.16, 0.05], [(apart - size * 0.3) * s, y, z + size * 0.3, 0.06], [(apart + size * 0.4) * s, y - size * 0.36, z + size * 0.16, 0.05]], lined: false, count: 6);
        }
    }

    /// <summary>A wide mouth with two teeth, and the same wide open.</summary>
    static void Jaw(Figure f, double y, double z, double wide)
    {
        // The ends lie higher and further back than the middle, so the line smiles and bends round
        // the face. These offsets are fixed; only the width follows the parameter, so a very broad
        // mouth looks flatter.
        f.Limb("mouth", Ink, [[-wide, y + 0.1, z - 0.08, 0.035], [0, y - 0.04, z, 0.06], [wide, y + 0.1, z - 0.08, 0.035]], lined: false, count: 6);
        // Each tooth covers 0.35 to 0.65 of the half width, which leaves a gap in the middle. The
        // teeth hang on "mouth" and so go away with the smile when the open mouth takes over.
        foreach (int s in sides) f.Shape(ShapeKind.RoundedBox, "mouth", [wide * 0.5 * s, y - 0.07, z - 0.01], [wide * 0.3, 0.2, 0.1], White, round: 0.03);
        f.Ball("shout", [0, y - 0.08, z - 0.06], [wide * 1.5, wide * 1.5, 0.24], Mouth, count: 14);
    }

    /// <summary>Arms in mittens and legs in big shoes.</summary>
    static void Limbs(Figure f, string skin, string hands, string shoes, double arm, double hand, double leg, double shoe)
    {
        foreach (int s in sides)
        {
            // The joints come from the figure itself, so the flesh follows any change to the
            // numbers given to Frame. Frame must have run before, since it makes these bones.
            Vector3 a = f.Place("arm" + Side(s)), b = f.Place("forearm" + Side(s)), c = f.Place("hand" + Side(s)), l = f.Place("leg" + Side(s)), k = f.Place("shin" + Side(s)), t = f.Place("foot" + Side(s));
            // One limb is given two bones, so the skin runs through the elbow in one piece. It
            // starts 0.1 inside the shoulder joint to hide its end in the body.
            f.Limb("arm" + Side(s) + " forearm" + Side(s), skin, [[a.x - 0.1 * s, a.y, 0, arm * 1.15], [b.x, b.y, 0, arm], [c.x, c.y + 0.05, 0, arm * 0.9]], count: 10);
            f.Ball("hand" + Side(s), [c.x, c.y - hand * 0.3, 0], [hand, hand, hand * 1.05], hands, count: 14);
            // The thumb: on the inner side of the mitten, towards the body, and in front.
            f.Ball("hand" + Side(s), [c.x - hand * 0.34 * s, c.y - hand * 0.2, hand * 0.4], [hand * 0.36, hand * 0.42, hand * 0.36], hands, count: 8);
            f.Limb("leg" + Side(s) + " shin" + Side(s), skin, [[l.x, l.y, 0, leg * 1.2], [k.x, k.y, 0, leg], [t.x, 0.2, 0, leg]], count: 10);
            // The sole stays on the ground whatever the size: the centre is at 0.24 of shoe and
            // the half height is 0.25, so it dips by only 0.01 of shoe. The shoe reaches 0.8
            // forward and 0.4 back, so the toes point along +z.
            f.Ball("foot" + Side(s), [t.x, shoe * 0.24, shoe * 0.2], [shoe * 0.8, shoe * 0.5, shoe * 1.2], shoes, count: 14);
        }
    }

    /// <summary>A pear with one eye and a hat that is much too small.</summary>
    public static Figure Walker()
    {
        Figure f = Frame(0.75, 1.3, 2.4, 2.9, 0.86, 2.2, 1.7, 0.46, 4.6);
        // The fourth number of each point is the half thickness. One skin over three bones lets
        // the pear bend as a whole, with no seam at the neck.
        f.Limb("hips chest head", "purple violet", [[0, 0.95, 0, 0.9], [0, 1.6, 0, 1.08], [0, 2.5, 0, 0.86], [0, 3.25, 0, 0.62]], count: 22);
        f.Limb("hips chest", "violet-light", [[0, 1.0, 0.45, 0.5], [0, 1.65, 0.58, 0.56], [0, 2.0, 0.5, 0.4]], lined: false, count: 16);
        // Eyes always makes a pair, so the single eye and its shut version are built by hand on
        // the same bones. Each layer must end further forward than the one below: white at 0.82,
        // iris at 0.88, pupil at 0.91.
        f.Ball("eyes", [0, 3.0, 0.52], [1.06, 1.1, 0.6], White, count: 20);
        f.Ball("eyes", [0, 2.94, 0.78], [0.46, 0.52, 0.2], "orange red", lined: false, count: 14);
        f.Ball("eyes", [0, 2.94, 0.87], [0.2, 0.24, 0.08], Ink, lined: false, count: 10);
        f.Ball("eyes", [0.1, 3.06, 0.88], [0.1, 0.12, 0.06], White, lined: false, count: 8);
        f.Limb("wince", Ink, [[-0.42, 3.1, 0.62, 0.06], [0, 2.86, 0.78, 0.08], [0.42, 3.1, 0.62, 0.06]], lined: false, count: 8);
        // The depth is taken from the body: at y = 2.18 its half thickness lies between 1.08 and
        // 0.86, about 0.94. If the body's girth changes, this number must change with it, or the
        // mouth sinks in or floats.
        Jaw(f, 2.18, 0.94, 0.44);
        Limbs(f, "purple violet", "yellow-dark yellow", "ink slate", 0.17, 0.62, 0.2, 0.72);
        // The hat sits askew.
        f.Shape(ShapeKind.RoundedCylinder, "head", [0.16, 3.86, 0], [0.9, 0.1, 0.9], "ink slate", [0, 0, -12], round: 0.04);
        // The three parts of the hat share one tilt, and their x grows with their height to match
        // it. From brim to crown is 0.26 up, and 0.26 * tan 12° = 0.055, hence 0.16 to 0.22.
        f.Shape(ShapeKind.RoundedCylinder, "head", [0.22, 4.12, 0], [0.56, 0.5, 0.56], "ink slate", [0, 0, -12], round: 0.08);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0.18, 3.96, 0], [0.6, 0.12, 0.6], "red", [0, 0, -12], round: 0.03);
        return f;
    }

    /// <summary>An ogre from the kitchen: a pot on his head, a pan as big as a door.</summary>
    public static Figure Soldier()
    {
        Figure f = Frame(1.0, 1.7, 2.9, 3.3, 1.25, 2.75, 1.9, 0.52, 5.1);
        // The factor 0.76 flattens the body from front to back. At the height of the belt it is
        // about 0.79 wide to each side but only 0.6 deep, which is why the belt below uses 0.82
        // for x and 0.66 for z.
        f.Limb("hips chest", "green-dark green", [[0, 1.1, 0, 0.78], [0, 1.7, 0, 0.95], [0, 2.5, 0, 1.2], [0, 2.85, 0, 0.8]], 0.76, count: 22);
        f.Shape(ShapeKind.RoundedBox, "chest", [0, 1.75, 0.66], [1.2, 1.3, 0.2], "cream white", [-8, 0, 0], round: 0.1);
        f.Shape(ShapeKind.Heart, "chest", [0, 1.85, 0.82], [0.5, 0.46, 0.12], "red", [-8, 0, 0], lined: false);
        // The last point repeats the first to close the ring. The other belts, bands and scarves
        // are made the same way; without the repeat one quarter would be missing.
        f.Limb("hips", "brown-dark", [[-0.82, 1.15, 0, 0.1], [0, 1.15, 0.66, 0.1], [0.82, 1.15, 0, 0.1], [0, 1.15, -0.66, 0.1], [-0.82, 1.15, 0, 0.1]], count: 6);
        f.Ball("head", [0, 3.3, 0.1], [1.36, 1.14, 1.1], "green lime", count: 20);
        f.Ball("head", [0, 3.0, 0.28], [1.3, 0.7, 0.9], "green lime", count: 18);
        f.Ball("head", [0, 3.3, 0.68], [0.4, 0.32, 0.36], "lime", count: 12);
        Eyes(f, 0.34, 3.5, 0.5, 0.4);
        foreach (int s in sides)
        {
            f.Limb("head", Ink, [[0.12 * s, 3.68, 0.72, 0.05], [0.36 * s, 3.8, 0.64, 0.07], [0.6 * s, 3.92, 0.42, 0.04]], lined: false, count: 6);
            // The tusks hang on "mouth", so they come and go with the smile and not with the head.
            f.Limb("mouth", White, [[0.38 * s, 2.86, 0.7, 0.1], [0.42 * s, 3.16, 0.76, 0.02]], count: 8);
            f.Limb("head", "green lime", [[0.66 * s, 3.4, 0, 0.14], [1.06 * s, 3.62, -0.06, 0.1], [1.2 * s, 3.72, -0.08, 0.02]], 0.6, count: 8);
            f.Shape(ShapeKind.RoundedBox, "head", [0.94 * s, 4.1, 0], [0.36, 0.12, 0.2], "slate grey", round: 0.05);
            // The shoulder plates belong to the chest, so they stay put while the arms swing
            // beneath them.
            f.Ball("chest", [1.2 * s, 2.85, 0], [0.8, 0.7, 0.8], "slate grey", count: 14);
        }
        Jaw(f, 2.92, 0.74, 0.4);
        Limbs(f, "green-dark green", "green lime", "brown-dark brown", 0.27, 0.66, 0.28, 0.82);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, 4.12, 0], [1.5, 0.7, 1.4], "slate grey", round: 0.12);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, 3.8, 0], [1.64, 0.14, 1.54], "slate grey", round: 0.05);
        f.Ball("head", [0, 4.55, 0], [0.26, 0.26, 0.26], "red", count: 10);
        Vector3 h = f.Place("hand_right");
        // The handle runs through the middle of the mitten, which Limbs puts 0.3 * 0.66 = 0.2
        // below the joint. It ends at z = 1.0, and the pan, with its centre at 1.95 and a radius
        // of 1.0, begins at 0.95, so the two overlap. A change to the hand's size or the pan's
        // width needs new numbers here.
        f.Limb("hand_right", "brown-dark brown", [[h.x, h.y - 0.2, -0.3, 0.1], [h.x, h.y - 0.2, 1.0, 0.11]], count: 8);
        f.Shape(ShapeKind.RoundedCylinder, "hand_right", [h.x, h.y - 0.2, 1.95], [2.0, 0.3, 2.0], "ink slate", round: 0.12);
        // The pale disc reaches 0.04 below the pan, so it shows on the underside.
        f.Shape(ShapeKind.RoundedCylinder, "hand_right", [h.x, h.y - 0.32, 1.95], [1.6, 0.14, 1.6], "grey white", round: 0.04, lined: false);
        return f;
    }

    /// <summary>A crab as wide as the road. Its eyes stand on stalks.</summary>
    public static Figure Elite()
    {
        Figure f = Frame(1.1, 1.5, 1.9, 1.9, 1.45, 1.9, 2.1, 0.75, 4.2);
        f.Ball("chest", [0, 1.75, 0], [3.5, 1.9, 2.1], "red-dark red", count: 24);
        f.Ball("chest", [0, 1.5, 0.3], [2.9, 1.2, 1.8], "orange-light cream", count: 20);
        foreach (int s in sides)
        {
            f.Limb("head", "red-dark red", [[0.45 * s, 2.4, 0.3, 0.16], [0.55 * s, 3.0, 0.32, 0.12], [0.6 * s, 3.3, 0.34, 0.13]], count: 10);
            f.Ball("eyes", [0.6 * s, 3.55, 0.36], [0.74, 0.8, 0.7], White, count: 16);
            f.Ball("eyes", [0.56 * s, 3.52, 0.68], [0.3, 0.36, 0.14], Ink, lined: false, count: 10);
            // This lid is a little smaller than the eyeball on every axis and has the same centre,
            // so it stays buried until the "eyes" bone is out of the way.
            f.Ball("wince", [0.6 * s, 3.55, 0.36], [0.72, 0.5, 0.68], "red", count: 14);
            f.Limb("wince", Ink, [[0.34 * s, 3.6, 0.66, 0.05], [0.6 * s, 3.46, 0.74, 0.06], [0.88 * s, 3.6, 0.64, 0.05]], lined: false, count: 6);
            // Six legs on the hips replace the usual two. The bones for legs and feet carry no
            // shape here, so a clip that moves only those shows nothing. The feet fan out: z is
            // 0.7, 0 and -0.7 at the ground against 0.5, 0 and -0.5 at the body.
            for (int i = 0; i < 3; i++) f.Limb("hips", "red-dark red", [[1.1 * s, 1.4, 0.5 - i * 0.5, 0.16], [(1.9 + i * 0.1) * s, 1.6, 0.6 - i * 0.6, 0.13], [(2.2 + i * 0.1) * s, 0.1, 0.7 - i * 0.7, 0.05]], count: 8);
            Vector3 a = f.Place("arm" + Side(s)), b = f.Place("forearm" + Side(s)), c = f.Place("hand" + Side(s));
            f.Limb("arm" + Side(s) + " forearm" + Side(s), "red-dark red", [[a.x, a.y, 0.2, 0.24], [b.x, b.y, 0.1, 0.2], [c.x, c.y, 0, 0.22]], count: 10);
            f.Ball("hand" + Side(s), [c.x, c.y - 0.45, 0], [1.15, 1.3, 0.9], "red-dark red", count: 18);
            f.Limb("hand" + Side(s), "red orange", [[c.x - 0.35 * s, c.y - 0.8, 0, 0.3], [c.x - 0.42 * s, c.y - 1.4, 0, 0.22], [c.x - 0.05 * s, c.y - 1.85, 0, 0.02]], count: 10);
            f.Limb("hand" + Side(s), "red orange", [[c.x + 0.38 * s, c.y - 0.8, 0, 0.26], [c.x + 0.48 * s, c.y - 1.3, 0, 0.18], [c.x + 0.2 * s, c.y - 1.75, 0, 0.02]], count: 10);
        }
        Jaw(f, 1.72, 1.3, 0.55);
        return f;
    }

    /// <summary>A scarecrow on thin legs, below a hat like a tent. It throws pumpkins.</summary>
    public static Figure Archer()
    {
        Figure f = Frame(1.7, 2.2, 3.3, 3.7, 0.5, 3.1, 1.7, 0.24, 5.3);
        f.Limb("hips chest", "blue-dark blue", [[0, 1.6, 0, 0.42], [0, 2.2, 0, 0.44], [0, 3.0, 0, 0.5], [0, 3.25, 0, 0.26]], 0.8, count: 16);
        f.Shape(ShapeKind.RoundedBox, "chest", [0.14, 2.4, 0.36], [0.34, 0.34, 0.08], "orange", [0, 0, 12], round: 0.04);
        foreach (int s in sides)
            for (int i = 0; i < 3; i++) f.Limb("chest", "yellow yellow-light", [[(0.42 + i * 0.06) * s, 3.12, 0.1 - i * 0.1, 0.07], [(0.76 + i * 0.05) * s, 3.3 - i * 0.14, 0.14 - i * 0.12, 0.01]], lined: false, count: 6);
        f.Limb("chest", "red-dark red", [[-0.36, 3.3, 0, 0.12], [0, 3.24, 0.34, 0.12], [0.36, 3.3, 0, 0.12], [0, 3.34, -0.34, 0.12], [-0.36, 3.3, 0, 0.12]], count: 8);
        f.Ball("head", [0, 3.78, 0], [1.16, 1.1, 1.0], "#e0b980 #f3d8a6", count: 18);
        Eyes(f, 0.26, 3.84, 0.4, 0.34);
        f.Limb("head", "orange red", [[0, 3.72, 0.46, 0.12], [0, 3.68, 0.8, 0.07], [0, 3.7, 1.05, 0.01]], count: 8);
        Jaw(f, 3.46, 0.47, 0.26);
        f.Shape(ShapeKind.Cone, "head", [0, 4.75, 0], [3.3, 1.15, 3.3], "yellow-dark yellow", [-5, 0, 6], count: 22);
        f.Limb("head", "red", [[-0.72, 4.62, 0, 0.06], [0, 4.55, 0.74, 0.06], [0.72, 4.48, 0, 0.06], [0, 4.6, -0.74, 0.06], [-0.72, 4.62, 0, 0.06]], count: 6);
        Limbs(f, "blue-dark blue", "#e0b980 #f3d8a6", "brown-dark brown", 0.13, 0.42, 0.13, 0.6);
        Vector3 h = f.Place("hand_right");
        // The pumpkin's top is 0.66 - 0.43 = 0.23 below the joint, while the mitten reaches down
        // to 0.34, so the hand sinks into it. As it hangs on the hand's bone, it follows the
        // throwing arm.
        Pumpkin(f, "hand_right", h.x, h.y - 0.66, 0, 0.95);
        return f;
    }

    /// <summary>
    /// Three overlapping balls give the ribs. The outer two reach 0.56 of size to each side, so the
    /// whole is broader than size says: 0.95 gives about 1.06. The stem points down, away from the
    /// hand that holds the pumpkin from above.
    /// </summary>
    static void Pumpkin(Figure f, string bone, double x, double y, double z, double size)
    {
        foreach (int s in sides) f.Ball(bone, [x + size * 0.2 * s, y, z], [size * 0.72, size * 0.86, size], "orange-dark orange", count: 14);
        f.Ball(bone, [x, y, z + size * 0.06], [size * 0.5, size * 0.9, size], "orange-dark orange", count: 12);
        f.Limb(bone, "green-dark green", [[x, y - size * 0.4, z, 0.07], [x + 0.08, y - size * 0.62, z, 0.05]], count: 6);
    }

    /// <summary>All hat: a mushroom with bombs on its belt.</summary>
    public static Figure Bombardier()
    {
        Figure f = Frame(0.8, 1.3, 2.2, 2.1, 0.8, 1.8, 1.25, 0.4, 4.7);
        f.Limb("hips chest head", "#e9d3b4 #fff4e0", [[0, 0.95, 0, 0.82], [0, 1.5, 0, 0.86], [0, 2.4, 0, 0.66], [0, 3.0, 0, 0.6]], count: 20);
        f.Ball("head", [0, 3.35, 0], [4.0, 2.5, 3.8], "teal-dark teal", count: 26);
        f.Ball("head", [0, 2.78, 0], [3.5, 0.9, 3.3], "#d8c0a0 #efe0c8", count: 22);
        // Each spot has its centre a little inside the cap, so only a low bump shows. The places
        // are set by hand against the cap's size; a smaller cap would leave them hanging in the
        // air.
        foreach ((double x, double y, double z, double size) in new[] { (0, 3.95, 1.35, 0.85), (-1.2, 3.75, 0.95, 0.62), (1.25, 3.6, 1.0, 0.7), (0.5, 4.5, 0.3, 0.7), (-0.7, 4.42, -0.3, 0.6), (0.2, 3.9, -1.4, 0.8), (-1.5, 3.6, -0.7, 0.7), (1.5, 3.7, -0.7, 0.62) })
            f.Ball("head", [x, y, z], [size, size * 0.8, size], "yellow-light yellow-light", lined: false, count: 12);
        Eyes(f, 0.3, 2.2, 0.6, 0.4);
        Jaw(f, 1.78, 0.84, 0.36);
        Limbs(f, "#e9d3b4 #fff4e0", "teal-dark teal", "teal-dark teal", 0.17, 0.5, 0.2, 0.7);
        f.Limb("hips", "brown-dark brown", [[-0.88, 1.15, 0, 0.1], [0, 1.12, 0.88, 0.1], [0.88, 1.15, 0, 0.1], [0, 1.15, -0.88, 0.1], [-0.88, 1.15, 0, 0.1]], count: 6);
        // The outer bombs lie 0.2 further back than the middle one, to follow the round belt: z is
        // 0.75, 0.95, 0.75.
        for (int i = -1; i <= 1; i++) Bomb(f, "hips", i * 0.52, 1.0, 0.95 - Math.Abs(i) * 0.2, 0.46);
        return f;
    }

    /// <summary>
    /// The fuse starts at 0.45 of size, just inside the ball's radius of 0.5, so no gap shows. Its
    /// thickness, its sideways lean and the spark are fixed and do not grow with the bomb.
    /// </summary>
    static void Bomb(Figure f, string bone, double x, double y, double z, double size)
    {
        f.Ball(bone, [x, y, z], [size, size, size], "ink slate", count: 12);
        f.Limb(bone, "cream", [[x, y + size * 0.45, z, 0.035], [x + 0.08, y + size * 0.75, z, 0.03]], lined: false, count: 5);
        f.Ball(bone, [x + 0.09, y + size * 0.8, z], [0.12, 0.12, 0.12], "yellow", lined: false, count: 6);
    }

    /// <summary>A die that has grown legs, and is proud of it.</summary>
    public static Figure Dice()
    {
        Figure f = Frame(0.8, 1.1, 1.5, 2.5, 1.3, 1.9, 1.0, 0.6, 4.0);
        // The whole die hangs on "head", so a nod tips all of it. It spans y from 0.9 to 3.6 and
        // 1.35 to each side, and the face and pips below are placed by those limits.
        f.Shape(ShapeKind.RoundedBox, "head", [0, 2.25, 0], [2.7, 2.7, 2.7], "#ffe9b0 #ffffff", round: 0.42);
        Eyes(f, 0.52, 2.62, 1.3, 0.62);
        Jaw(f, 1.9, 1.42, 0.5);
        foreach (int s in sides)
        {
            f.Ball("head", [0.86 * s, 1.75, 1.33], [0.44, 0.3, 0.1], "pink-light pink-light", lined: false, count: 10);
            // The pips are centred on the faces of the die and thin across them, so 0.06 sticks
            // out. Each side shows three on a slant; the top gets three per pass, six in all.
            foreach ((double y, double z) in new[] { (2.95, 0.7), (2.25, 0.0), (1.55, -0.7) }) f.Ball("head", [1.35 * s, y, z], [0.12, 0.52, 0.52], "red", lined: false, count: 12);
            foreach (double z in new[] { -0.7, 0.0, 0.7 }) f.Ball("head", [0.65 * s, 3.6, z], [0.5, 0.12, 0.5], "red", lined: false, count: 12);
        }
        Limbs(f, "yellow-dark yellow", White, "red-dark red", 0.13, 0.5, 0.17, 0.74);
        return f;
    }

    /// <summary>The master of the arena: snow, horns, fists, and a crown that he found.</summary>
    public static Figure King()
    {
        Figure f = Frame(2.2, 3.4, 5.6, 6.5, 2.5, 5.4, 4.1, 1.15, 9.2);
        f.Limb("hips chest", "blue-dark sky", [[0, 2.4, 0, 1.7], [0, 3.6, 0, 2.1], [0, 5.0, 0, 2.4], [0, 5.8, 0, 1.7]], 0.82, count: 24);
        f.Limb("hips chest", "sky-light white", [[0, 2.3, 0.9, 1.0], [0, 3.4, 1.15, 1.25], [0, 4.5, 1.1, 0.9]], 0.85, lined: false, count: 18);
        f.Ball("head", [0, 6.5, 0.7], [2.7, 2.4, 2.2], "blue-dark sky", count: 22);
        f.Ball("head", [0, 6.3, 1.1], [2.1, 1.8, 1.7], "sky-light white", count: 20);
        Eyes(f, 0.5, 6.85, 1.75, 0.62, "red");
        // One brow for both eyes; its middle is lower than its ends, which makes the frown.
        f.Limb("head", "blue-dark", [[-1.0, 7.35, 1.7, 0.12], [0, 7.12, 2.05, 0.16], [1.0, 7.35, 1.7, 0.12]], count: 8);
        Jaw(f, 5.95, 1.95, 0.75);
        foreach (int s in sides)
        {
            f.Limb("mouth", White, [[0.5 * s, 5.8, 1.9, 0.16], [0.62 * s, 6.35, 2.0, 0.02]], count: 8);
            f.Limb("head", "cream brown-light", [[1.1 * s, 7.1, 0.5, 0.34], [1.95 * s, 7.4, 0.5, 0.28], [2.3 * s, 8.2, 0.6, 0.18], [2.1 * s, 8.8, 0.7, 0.02]], count: 10);
            f.Ball("chest", [2.2 * s, 5.5, 0], [2.0, 1.9, 1.9], "blue-dark sky", count: 16);
            for (int i = 0; i < 3; i++) f.Limb("chest", "sky-light white", [[(1.7 + i * 0.5) * s, 6.2 - i * 0.2, 0, 0.3], [(2.1 + i * 0.6) * s, 6.75 - i * 0.35, -0.1, 0.02]], count: 7);
        }
        Limbs(f, "blue-dark sky", "sky-light white", "sky-light white", 0.62, 1.75, 0.66, 1.7);
        f.Shape(ShapeKind.Tube, "head", [0, 7.85, 0.6], [1.7, 0.6, 1.7], "yellow-dark yellow", [0, 0, -8], count: 18, thick: 0.14);
        // Seven points evenly round the crown, the first at the front, where sin is 0 and cos is
        // 1. The radius 0.78 is the tube's outer 0.85 less half its wall of 0.14. They start at y
        // = 8.0, inside the tube even on the side that its tilt lowers, where the edge is at about
        // 8.04.
        for (int i = 0; i < 7; i++)
        {
            (double sin, double cos) = Math.SinCos(i * Math.PI * 2 / 7);
            f.Limb("head", "yellow-dark yellow", [[0.78 * sin, 8.0, 0.6 + 0.78 * cos, 0.2], [0.9 * sin, 8.65, 0.6 + 0.9 * cos, 0.03]], count: 7);
        }
        f.Ball("head", [0, 7.88, 1.46], [0.36, 0.36, 0.2], "red", count: 10);
        return f;
    }

    /// <summary>No legs, much beard: he floats, and calls others.</summary>
    public static Figure Magician()
    {
        Figure f = Frame(1.2, 2.4, 3.9, 4.4, 0.95, 3.6, 1.9, 0.2, 8.0);
        // The robe narrows to a tail at y = 0.5, clear of the ground. Nothing hangs on the leg
        // bones, and the sleeves are made below because Limbs would add legs and shoes.
        f.Limb("hips chest", "violet-dark violet", [[0, 0.5, -0.5, 0.2], [0, 0.9, -0.2, 0.9], [0, 1.6, 0, 1.25], [0, 2.8, 0, 0.95], [0, 3.7, 0, 0.8], [0, 3.95, 0, 0.4]], count: 22);
        // The stars go round the front: x runs from -0.9 to 0.9, z falls from 1.12 in the middle
        // to 0.8 at the ends, and each is turned by 18 degrees more than the last. The remainder
        // is taken before the product, so y alternates between 1.5 and 2.0.
        for (int i = 0; i < 5; i++) f.Shape(ShapeKind.Star, "hips", [-0.9 + i * 0.45, 1.5 + i % 2 * 0.5, 1.12 - Math.Abs(i - 2) * 0.16], [0.34, 0.34, 0.1], "yellow", [0, (i - 2) * 18, 0], lined: false);
        f.Ball("head", [0, 4.4, 0.1], [1.3, 1.2, 1.15], "lime-dark lime", count: 18);
        Eyes(f, 0.3, 4.56, 0.56, 0.42, "red");
        f.Limb("head", "lime", [[0, 4.45, 0.6, 0.16], [0, 4.25, 1.1, 0.17], [0, 4.1, 1.2, 0.05]], count: 10);
        f.Limb("head", White, [[0, 4.05, 0.55, 0.46], [0, 3.3, 0.9, 0.42], [0, 2.4, 1.1, 0.2], [0, 2.0, 1.2, 0.02]], 0.7, count: 12);
        // The mouth lies at 0.98, well before the front of the head at 0.1 + 0.575, because the
        // beard covers that.
        Jaw(f, 4.0, 0.98, 0.26);
        f.Shape(ShapeKind.RoundedCylinder, "head", [0, 4.98, 0], [2.7, 0.16, 2.7], "violet-dark violet", [-6, 0, 0], round: 0.07);
        f.Limb("head", "violet-dark violet", [[0, 5.0, 0, 0.8], [0.1, 5.9, -0.1, 0.5], [0.4, 6.8, -0.4, 0.26], [0.9, 7.2, -0.7, 0.03]], count: 14);
        f.Limb("head", "yellow", [[-0.78, 5.16, 0, 0.09], [0, 5.14, 0.78, 0.09], [0.78, 5.16, 0, 0.09], [0, 5.16, -0.78, 0.09], [-0.78, 5.16, 0, 0.09]], count: 6);
        foreach (int s in sides)
        {
            Vector3 a = f.Place("arm" + Side(s)), b = f.Place("forearm" + Side(s)), c = f.Place("hand" + Side(s));
            f.Limb("arm" + Side(s) + " forearm" + Side(s), "violet-dark violet", [[a.x - 0.1 * s, a.y, 0, 0.3], [b.x, b.y, 0, 0.34], [c.x, c.y + 0.2, 0, 0.5]], count: 12);
            f.Ball("hand" + Side(s), [c.x, c.y - 0.1, 0], [0.5, 0.5, 0.5], "lime-dark lime", count: 12);
        }
        Vector3 h = f.Place("hand_right");
        f.Limb("hand_right", "brown-dark brown", [[h.x, h.y - 0.1, -1.3, 0.09], [h.x, h.y - 0.1, 2.0, 0.1]], count: 8);
        // The orb begins at 2.4 - 0.475 = 1.925 and so swallows the end of the staff at 2.0.
        f.Ball("hand_right", [h.x, h.y - 0.1, 2.4], [0.95, 0.95, 0.95], "#47e0ff white", count: 16);
        return f;
    }

    /// <summary>A goose that has swallowed something golden. Mostly seen from behind.</summary>
    public static Figure Goose()
    {
        Figure f = Frame(1.1, 1.5, 2.9, 3.5, 0.72, 1.9, 1.2, 0.34, 4.3);
        f.Ball("chest", [0, 1.65, -0.1], [1.7, 1.6, 2.1], "grey white", count: 20);
        f.Limb("chest", "grey white", [[0, 1.9, -0.9, 0.4], [0, 2.4, -1.4, 0.24], [0, 2.75, -1.6, 0.02]], count: 10);
        f.Limb("chest head", "grey white", [[0, 2.0, 0.5, 0.42], [0, 2.7, 0.7, 0.27], [0, 3.4, 0.6, 0.27]], count: 12);
        f.Ball("head", [0, 3.55, 0.7], [0.84, 0.8, 0.94], White, count: 16);
        f.Limb("head", "orange-dark orange", [[0, 3.5, 1.05, 0.2], [0, 3.44, 1.55, 0.12]], 0.6, count: 8);
        Eyes(f, 0.26, 3.7, 0.92, 0.26);
        // The wings use the upper arm bones only, so bending an elbow or a hand does nothing to
        // them. Legs is called further down in place of Limbs, which would add arms and mittens.
        foreach (int s in sides) f.Limb("arm" + Side(s), "grey white", [[0.75 * s, 1.9, 0.2, 0.34], [0.98 * s, 1.5, -0.4, 0.34], [0.95 * s, 1.2, -1.0, 0.05]], 0.5, count: 10);
        f.Limb("chest", "red", [[-0.36, 2.25, 0.55, 0.09], [0, 2.2, 0.95, 0.09], [0.36, 2.25, 0.55, 0.09], [0, 2.32, 0.2, 0.09], [-0.36, 2.25, 0.55, 0.09]], count: 6);
        f.Ball("chest", [0, 2.55, -0.25], [0.8, 1.0, 0.8], "yellow-dark yellow", count: 14);
        Legs(f, "orange-dark orange", 0.11, 0.62);
        return f;
    }

    /// <summary>A raccoon with a mask and far too much in his sack.</summary>
    public static Figure Thief()
    {
        Figure f = Frame(0.8, 1.2, 2.0, 2.5, 0.6, 1.8, 1.1, 0.3, 4.0);
        f.Limb("hips chest", "slate grey", [[0, 0.85, 0, 0.55], [0, 1.4, 0, 0.66], [0, 1.9, 0, 0.45]], count: 16);
        f.Ball("head", [0, 2.5, 0.1], [1.4, 1.1, 1.1], "slate grey", count: 18);
        f.Limb("head", Ink, [[-0.66, 2.56, 0.2, 0.2], [0, 2.56, 0.5, 0.24], [0.66, 2.56, 0.2, 0.2]], lined: false, count: 10);
        Eyes(f, 0.28, 2.58, 0.58, 0.32);
        f.Ball("head", [0, 2.3, 0.72], [0.5, 0.36, 0.4], "cream white", count: 10);
        f.Ball("head", [0, 2.4, 0.92], [0.2, 0.16, 0.14], Ink, lined: false, count: 8);
        foreach (int s in sides) f.Limb("head", "slate grey", [[0.42 * s, 2.85, 0, 0.22], [0.56 * s, 3.2, 0, 0.06]], 0.6, count: 8);
        // The tail: balls 0.42 deep set 0.3 apart, so they overlap, in alternating colours. It
        // drifts to the right as it goes back, from x = 0.1 to 0.66.
        for (int i = 0; i < 5; i++) f.Ball("hips", [0.1 + i * 0.14, 0.9 + i * 0.08, -0.6 - i * 0.3], [0.5, 0.5, 0.42], i % 2 == 0 ? "slate grey" : "ink slate", count: 10);
        f.Ball("chest", [0, 2.2, -1.0], [1.9, 2.0, 1.6], "brown-dark brown-light", count: 20);
        f.Limb("chest", "brown-dark brown-light", [[0, 3.1, -0.9, 0.3], [0.1, 3.4, -0.8, 0.36]], count: 10);
        f.Limb("chest", "red", [[-0.3, 3.12, -0.9, 0.07], [0, 3.12, -0.6, 0.07], [0.3, 3.12, -0.9, 0.07], [0, 3.12, -1.2, 0.07], [-0.3, 3.12, -0.9, 0.07]], count: 6);
        // The sack ends at z = -1.0 - 0.8 = -1.8, so the coin sits on its back, where a player
        // running behind sees it.
        f.Shape(ShapeKind.Coin, "chest", [0, 2.2, -1.82], [0.95, 0.95, 0.12], "yellow-dark yellow", count: 18);
        Limbs(f, "slate grey", "ink slate", "ink slate", 0.14, 0.4, 0.16, 0.56);
        return f;
    }

    /// <summary>
    /// Gives the legs that Limbs gives, but with flat feet in the same colour and no arms. It too
    /// needs the joints from Frame. The foot is 0.18 high around y = 0.1 and so rests just above
    /// the ground.
    /// </summary>
    static void Legs(Figure f, string color, double leg, double shoe)
    {
        foreach (int s in sides)
        {
            Vector3 l = f.Place("leg" + Side(s)), k = f.Place("shin" + Side(s)), t = f.Place("foot" + Side(s));
            f.Limb("leg" + Side(s) + " shin" + Side(s), color, [[l.x, l.y, 0, leg * 1.2], [k.x, k.y, 0, leg], [t.x, 0.12, 0, leg]], count: 8);
            f.Ball("foot" + Side(s), [t.x, 0.1, shoe * 0.25], [shoe * 0.9, 0.18, shoe], color, count: 12);
        }
    }

    /// <summary>A car of the thieves, with one of them at the wheel.</summary>
    public static Figure Car(string paint)
    {
        Figure f = Frame(0.8, 1.3, 2.2, 2.7, 0.5, 2.0, 0.9, 0.3, 4.0);
        // Body, cab and wheels hang on "hips", the driver on "chest" and "head", so he can lean
        // and look about without moving the car.
        f.Shape(ShapeKind.RoundedBox, "hips", [0, 1.0, 0], [2.6, 0.9, 4.2], paint, round: 0.3);
        f.Shape(ShapeKind.RoundedBox, "hips", [0, 1.6, -1.1], [2.2, 0.8, 1.5], paint, round: 0.3);
        foreach (int s in sides)
        {
            foreach (double z in new[] { -1.3, 1.3 })
            {
                // The size is given before the turn: the cylinder stands upright, and 90 degrees
                // about z lays its axis across the car, so 0.5 becomes the width of the tyre. The
                // radius 0.6 equals the height of the centre, which puts the wheel on the ground.
                f.Shape(ShapeKind.RoundedCylinder, "hips", [1.35 * s, 0.6, z], [1.2, 0.5, 1.2], "ink slate", [0, 0, 90], round: 0.12);
                // The tyre ends at 1.35 + 0.25 = 1.6, and the cap reaches 1.66, so it shows.
                f.Shape(ShapeKind.RoundedCylinder, "hips", [1.62 * s, 0.6, z], [0.55, 0.08, 0.55], "yellow", [0, 0, 90], round: 0.03, lined: false);
            }
            f.Ball("hips", [0.8 * s, 1.15, -2.08], [0.5, 0.36, 0.16], "red", count: 10);
            f.Limb("hips", "grey white", [[0.4 * s, 0.75, -2.0, 0.16], [0.4 * s, 0.8, -2.5, 0.2]], count: 8);
            f.Limb("head", "slate grey", [[0.42 * s, 3.0, 0, 0.22], [0.56 * s, 3.4, 0, 0.06]], 0.6, count: 8);
        }
        f.Ball("chest", [0, 1.9, 0], [1.0, 1.2, 0.9], "slate grey", count: 14);
        f.Ball("head", [0, 2.7, 0], [1.4, 1.1, 1.1], "slate grey", count: 18);
        f.Limb("head", "brown-dark", [[-0.66, 2.8, 0.1, 0.1], [0, 2.85, 0.54, 0.1], [0.66, 2.8, 0.1, 0.1], [0, 2.8, -0.56, 0.1], [-0.66, 2.8, 0.1, 0.1]], count: 8);
        Eyes(f, 0.28, 2.8, 0.46, 0.4);
        return f;
    }
}
