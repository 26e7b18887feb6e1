namespace Engine;

/// <summary>A tween of one value through its getter and setter.</summary>
public sealed class ValueTween<T> : Tween
{
    readonly Func<T> get;
    readonly Action<T> set;
    readonly Blend<T> blend;
    T start, end;
    bool startGiven, relative, bySpeed;

    internal ValueTween(Func<T> get, Action<T> set, T end, float seconds, Blend<T> blend)
    {
        this.get = get;
        this.set = set;
        this.end = end;
        this.seconds = seconds;
        this.blend = blend;
    }

    /// <summary>The end is counted from the start.</summary>
    public ValueTween<T> Relative() { relative = true; return this; }

    /// <summary>Starts from this value, which is written at once.</summary>
    public ValueTween<T> From(T value)
    {
        start = value;
        startGiven = true;
        set(value);
        return this;
    }

    /// <summary>Comes from the given end, which is written at once, to the value that is there now.</summary>
    public ValueTween<T> Reversed()
    {
        T now = get(), there = relative ? blend.add(now, end) : end;
        end = now;
        relative = false;
        return From(there);
    }

    /// <summary>The given time is units a second instead.</summary>
    public ValueTween<T> BySpeed() { bySpeed = true; return this; }

    protected override void Begin()
    {
        // Where a getter or setter fails, the time goes on: others may wait for the end.
        if (!startGiven) start = Guard.Ask(get, end, target);
        if (relative) end = blend.add(start, end);
        if (bySpeed) seconds = seconds <= 0 ? 0 : blend.distance(start, end) / seconds;
    }

    protected internal override void Apply(float time)
    {
        float share = Eased(time);
        // The ends exactly: a blend may miss them by a rounding.
        Guard.Run(set, share == 1 ? end : share == 0 ? start : blend.between(start, end, share), target);
    }
}
