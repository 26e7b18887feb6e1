namespace Sample;

/// <summary>The rule: of a dropped block only that part stays which lies on the block below.</summary>
public class Tower(float width)
{
    /// <summary>Drops this close to the middle count as exact, in metres.</summary>
    const float Near = 0.12f;

    public int floors { get; private set; }
    public float width { get; private set; } = width;
    public float middle { get; private set; }

    /// <summary>Puts a block of the tower's width on it. Afterwards <see cref="width"/> and <see cref="middle"/> are those of what stays.</summary>
    public Landing Drop(float at)
    {
        float off = at - middle;
        if (Math.Abs(off) >= width) return Landing.Missed;
        floors++;
        if (Math.Abs(off) <= Near) return Landing.Exact;
        width -= Math.Abs(off);
        middle += off / 2;
        return Landing.Cut;
    }
}
