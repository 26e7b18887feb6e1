namespace Ostrel.Common;

/// <summary>The generator whose numbers are the same on every device, so that a battle can be replayed draw for draw.</summary>
[ScriptSlots]
public class RandomCore
{
    public struct State { public uint x, y, z, w; }

    public uint x, y, z, w;

    public RandomCore(uint seed) => SetSeed(seed);

    public void SetSeed(uint seed)
    {
        x = seed;
        y = x * 1812433253 + 1;
        z = y * 1812433253 + 1;
        w = z * 1812433253 + 1;
    }

    public uint Get()
    {
        uint t = x ^ x << 11;
        t ^= t >> 8;
        x = y;
        y = z;
        z = w;
        return w = w ^ w >> 19 ^ t;
    }

    public float GetFloat() => GetFloatFromInt(Get());

    public float GetSignedFloat()
    {
        float f = GetFloat();
        return f + f - 1;
    }

    // Kept: the factor is a little more than 2^-23, so that 1 can come up. Replays depend on it.
    public static float GetFloatFromInt(uint value) => (value & 0x7FFFFF) * 1.192093E-07f;
    public static byte GetByteFromInt(uint value) => (byte)(value >> 15);

    /// <summary>The seed, until numbers are drawn.</summary>
    public uint GetSeed() => x;

    public State state
    {
        get => new() { x = x, y = y, z = z, w = w };
        set => (x, y, z, w) = (value.x, value.y, value.z, value.w);
    }
}
