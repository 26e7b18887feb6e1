namespace Engine;

/// <summary>The one random generator that all games share. Its state can be kept and put back.</summary>
public static class Chance
{
    /// <summary>Where the generator stands.</summary>
    [Serializable]
    public struct State { public uint x, y, z, w; }

    /// <summary>Readable and writable, to play the same numbers again.</summary>
    public static State state { get; set; } = Seeded((uint)Environment.TickCount);

    public static void Seed(int seed) => state = Seeded((uint)seed);

    static State Seeded(uint seed)
    {
        // Spread by a multiplier, so that neighbouring seeds start far apart.
        uint Next() => seed = seed * 1812433253u + 1;
        return new State { x = Next(), y = Next(), z = Next(), w = Next() | 1 };
    }

    static uint Next()
    {
        State s = state;
        uint t = s.x ^ s.x << 11;
        s = new State { x = s.y, y = s.z, z = s.w, w = s.w ^ s.w >> 19 ^ t ^ t >> 8 };
        state = s;
        return s.w;
    }

    /// <summary>0 to 1, both included.</summary>
    public static float value => (Next() & 0x7fffff) / (float)0x7fffff;

    /// <summary>From the first to below the second; the first when both are equal.</summary>
    public static int Range(int from, int below)
    {
        long span = (long)below - from;
        return span == 0 ? from : (int)(from + Next() % Math.Abs(span) * Math.Sign(span));
    }

    /// <summary>Both ends included.</summary>
    public static float Range(float from, float to) => from + (to - from) * value;

    public static Vector2 onUnitCircle
    {
        get
        {
            (float s, float c) = MathF.SinCos(value * MathF.Tau);
            return new Vector2(c, s);
        }
    }

    public static Vector2 insideUnitCircle => onUnitCircle * MathF.Sqrt(value);

    public static Vector3 onUnitSphere
    {
        get
        {
            float z = Range(-1f, 1f);
            Vector2 round = onUnitCircle * MathF.Sqrt(MathF.Max(0, 1 - z * z));
            return new Vector3(round.x, round.y, z);
        }
    }

    public static Vector3 insideUnitSphere => onUnitSphere * MathF.Cbrt(value);
    public static Rotation rotation => new Rotation(Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f), Range(-1f, 1f)).normalized;
}
