using Engine;

namespace Packer.Figures;

/// <summary>
/// One actor of the battle. The kit gives all of them the same bones, a big head with a face that can shout, wince and
/// blink, and a small round body; each draws what makes it known from afar.
/// </summary>
abstract class Hero
{
    /// <summary>File name; the object is called so too.</summary>
    public abstract string Name { get; }

    /// <summary>How it fights.</summary>
    public abstract HeroMoves Moves { get; }

    /// <summary>Metres from the ground to the top of the head, where bars and marks go.</summary>
    public virtual double Height => 1.6;

    /// <summary>How near it goes to its target.</summary>
    public virtual double Range => 1.75;

    public virtual double Size => 1;

    /// <summary>Colour of the sparks that rise around it while it stands, or empty.</summary>
    public virtual string Glimmer => "";

    protected abstract void Draw(Figure f);

    public Figure Make(double detail = 1)
    {
        var f = new Figure(detail);
        Skeleton(f);
        Draw(f);
        return f;
    }

    protected virtual void Skeleton(Figure f)
    {
        f.Bone("hips", "", 0, 0.4, 0);
        f.Bone("chest", "hips", 0, 0.5, 0);
        f.Bone("head", "chest", 0, 0.8, 0);
        // Inside the head, where they vanish when a clip makes them small.
        foreach (string part in new[] { "eyes", "wince", "mouth", "shout" }) f.Bone(part, "head", 0, part is "eyes" or "wince" ? 1.1 : 0.96, 0.2);
        foreach (int s in Sides)
        {
            f.Bone("arm" + Side(s), "chest", 0.19 * s, 0.7, 0);
            f.Bone("forearm" + Side(s), "arm" + Side(s), 0.29 * s, 0.56, 0);
            f.Bone("hand" + Side(s), "forearm" + Side(s), 0.36 * s, 0.44, 0.01);
            f.Bone("leg" + Side(s), "hips", 0.11 * s, 0.34, 0);
            f.Bone("foot" + Side(s), "leg" + Side(s), 0.125 * s, 0.09, 0);
        }
    }

    protected static readonly int[] Sides = [-1, 1];
    protected static string Side(int s) => s < 0 ? "_left" : "_right";

    protected static void Body(Figure f, string top, string legs, string shoes)
    {
        f.Limb("hips chest", top, [[0, 0.35, 0, 0.17], [0, 0.48, 0, 0.185], [0, 0.64, 0, 0.165], [0, 0.74, 0, 0.12]], 0.85, count: 16);
        foreach (int s in Sides)
        {
            f.Limb("leg" + Side(s) + " foot" + Side(s), legs, [[0.1 * s, 0.34, 0, 0.095], [0.12 * s, 0.2, 0, 0.085], [0.125 * s, 0.1, 0, 0.075]]);
            f.Ball("foot" + Side(s), [0.13 * s, 0.07, 0.04], [0.18, 0.14, 0.28], shoes, count: 12);
        }
    }

    protected static void Arms(Figure f, string sleeve, string hand)
    {
        foreach (int s in Sides)
        {
            f.Limb("arm" + Side(s) + " forearm" + Side(s), sleeve, [[0.17 * s, 0.7, 0, 0.075], [0.29 * s, 0.56, 0, 0.068], [0.35 * s, 0.46, 0.01, 0.064]]);
            f.Ball("hand" + Side(s), [0.37 * s, 0.42, 0.015], [0.15, 0.16, 0.16], hand, count: 12);
        }
    }

    /// <param name="iris">Shines through the lower half of the eyes.</param>
    /// <param name="slant">Turns the brows: above 0 grim, below 0 gentle.</param>
    protected static void Face(Figure f, string skin, string iris, string brow, double slant = 8, bool lashes = false)
    {
        f.Ball("head", [0, 1.12, 0], [0.78, 0.7, 0.7], skin, count: 24);
        foreach (int s in Sides)
        {
            f.Ball("eyes", [0.15 * s, 1.085, 0.315], [0.135, 0.2, 0.07], iris + " #191327", [0, 22 * s, 0], lined: false);
            f.Ball("eyes", [0.15 * s + 0.022, 1.135, 0.35], [0.052, 0.062, 0.025], "#ffffff", [0, 22 * s, 0], lined: false, count: 10);
            f.Ball("eyes", [0.15 * s - 0.022, 1.045, 0.349], [0.026, 0.03, 0.018], "#ffffff", [0, 22 * s, 0], lined: false, count: 8);
            if (lashes) f.Limb("eyes", "#191327", [[0.09 * s, 1.185, 0.337, 0.008], [0.16 * s, 1.19, 0.322, 0.014], [0.245 * s, 1.16, 0.275, 0.005]], lined: false, count: 6);
            double tilt = Math.Tan(slant * Math.PI / 180) * 0.05;
            f.Limb("head", brow, [[0.09 * s, 1.245 - tilt, 0.325, 0.012], [0.155 * s, 1.262, 0.308, 0.019], [0.22 * s, 1.25 + tilt, 0.278, 0.01]], lined: false, count: 6);
            f.Ball("head", [0.245 * s, 0.985, 0.247], [0.12, 0.07, 0.05], "#ff8f86", [0, 42 * s, 0], lined: false, count: 10);
            // Squeezed shut.
            f.Limb("wince", "#191327", [[0.21 * s, 1.15, 0.31, 0.013], [0.11 * s, 1.095, 0.348, 0.015], [0.21 * s, 1.04, 0.31, 0.013]], lined: false, count: 6);
        }
        f.Limb("mouth", "#8a2c3c", [[-0.055, 0.965, 0.314, 0.008], [0, 0.948, 0.312, 0.012], [0.055, 0.965, 0.314, 0.008]], lined: false, count: 6);
        f.Ball("shout", [0, 0.935, 0.295], [0.13, 0.13, 0.06], "#e8707a #6b1c33", lined: false, count: 12);
    }
}
