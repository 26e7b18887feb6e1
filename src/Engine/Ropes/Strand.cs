using Point = System.Numerics.Vector3;

namespace Engine;

/// <summary>One rope as the solver sees it: particles in a row. All numbers are those of the rope's space.</summary>
sealed class Strand(int count)
{
    public readonly Point[] places = new Point[count], speeds = new Point[count];

    /// <summary>How easily each is moved: one over its mass. 0 for those that go to their goal, whatever pulls.</summary>
    public readonly float[] ease = new float[count];

    /// <summary>Where those go in this step.</summary>
    public readonly Point[] goals = new Point[count];

    /// <summary>Where a <see cref="Body"/> hangs. It falls by itself, and the air does not slow it.</summary>
    public readonly bool[] carried = new bool[count];

    /// <summary>How hard each link pulls back, in newtons a metre.</summary>
    public readonly float[] stiffness = new float[count];

    public float link, radius;
    public bool touches = true;

    /// <summary>At the beginning of the step, and of its present part.</summary>
    internal readonly Point[] start = new Point[count], before = new Point[count];

    // The equations that are solved in each part.
    internal readonly Square[] hold = new Square[count], links = new Square[count], follow = new Square[count];
    internal readonly Point[] push = new Point[count];

    public int count => places.Length;
}
