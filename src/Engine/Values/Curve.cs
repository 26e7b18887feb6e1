namespace Engine;

/// <summary>A value over time: cubic between keys, the first and last value outside them.</summary>
[Serializable]
public sealed class Curve
{
    [Serializable]
    public struct Key
    {
        public float time, value, inSlope, outSlope;

        public Key(float time, float value, float inSlope = 0, float outSlope = 0)
        {
            this.time = time;
            this.value = value;
            this.inSlope = inSlope;
            this.outSlope = outSlope;
        }
    }

    /// <summary>In order of time. After writing into the list, call <see cref="Sort"/>.</summary>
    public List<Key> keys = new();

    public Curve() { }
    public Curve(params Key[] keys) { this.keys.AddRange(keys); Sort(); }

    public static Curve Linear(float t0, float v0, float t1, float v1)
    {
        float slope = t1 == t0 ? 0 : (v1 - v0) / (t1 - t0);
        return new Curve(new Key(t0, v0, slope, slope), new Key(t1, v1, slope, slope));
    }

    /// <summary>Flat at both ends.</summary>
    public static Curve EaseInOut(float t0, float v0, float t1, float v1) => new(new Key(t0, v0), new Key(t1, v1));

    public int length => keys.Count;
    public Key this[int i] { get => keys[i]; set { keys[i] = value; Sort(); } }

    public int AddKey(float time, float value) => AddKey(new Key(time, value));

    public int AddKey(Key key)
    {
        int at = keys.FindIndex(k => k.time > key.time);
        if (at < 0) at = keys.Count;
        keys.Insert(at, key);
        return at;
    }

    public void Sort() => keys.Sort(static (a, b) => a.time.CompareTo(b.time));

    /// <summary>Gives a key the mean of the slopes to its neighbours.</summary>
    public void SmoothSlopes(int i)
    {
        float Slope(int a, int b) => keys[b].time == keys[a].time ? 0 : (keys[b].value - keys[a].value) / (keys[b].time - keys[a].time);
        bool first = i == 0, last = i == keys.Count - 1;
        if (first && last) return;
        float slope = first ? Slope(i, i + 1) : last ? Slope(i - 1, i) : (Slope(i - 1, i) + Slope(i, i + 1)) / 2;
        Key key = keys[i];
        key.inSlope = key.outSlope = slope;
        keys[i] = key;
    }

    public float Evaluate(float time)
    {
        int count = keys.Count;
        if (count == 0) return 0;
        if (time <= keys[0].time) return keys[0].value;
        if (time >= keys[count - 1].time) return keys[count - 1].value;
        int low = 0, high = count - 1;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (keys[middle].time <= time) low = middle;
            else high = middle;
        }
        Key a = keys[low], b = keys[high];
        float span = b.time - a.time;
        // An endless slope holds the value until the next key: that is how steps are written.
        if (span <= 0 || float.IsInfinity(a.outSlope) || float.IsInfinity(b.inSlope)) return a.value;
        float t = (time - a.time) / span, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.value + (t3 - 2 * t2 + t) * span * a.outSlope + (3 * t2 - 2 * t3) * b.value + (t3 - t2) * span * b.inSlope;
    }
}
