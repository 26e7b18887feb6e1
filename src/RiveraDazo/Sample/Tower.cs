namespace Sample;

/// <summary>The rule: of a dropped block only that part stays which lies on the block below.</summary>
public class Tower(float width)
{
    /// <summary>In metres: drops this close to the middle count as exact and win back so much width; a smaller rest than the last tips over.</summary>
    const float Near = 0.12f, Gain = 0.15f, Least = 0.2f;

    readonly float first = width;

    public int floors { get; private set; }
    public float width { get; private set; } = width;
    public float middle { get; private set; }

    /// <summary>Exact drops one after the other, up to the last drop.</summary>
    public int streak { get; private set; }

    /// <summary>Puts a block of the tower's width on it. Afterwards <see cref="width"/> and <see cref="middle"/> are those of what stays.</summary>
    public Landing Drop(float at)
    {
        float off = at - middle;
        bool isExact = Math.Abs(off) <= Near;
        if (!isExact && width - Math.Abs(off) < Least) return Landing.Missed;
        floors++;
        streak = isExact ? streak + 1 : 0;
        if (isExact)
        {
            width = Math.Min(first, width + Gain);
            return Landing.Exact;
        }
        width -= Math.Abs(off);
        middle += off / 2;
        return Landing.Cut;
    }
}
