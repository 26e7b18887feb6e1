/*
 * Each draw moves the 64-bit state on by a fixed step and mixes the sum into the result, so equal
 * states give equal sequences. Sample and NextBytes draw from NextBits; Keep and the byte array
 * constructor carry the state over.
 */
using System.Buffers.Binary;

namespace Quenmoor;

/// <summary>A seeded generator whose state is eight bytes, so that it can be kept and goes on where it was.</summary>
sealed class KeptRandom : System.Random
{
    ulong state;

    /// <summary>
    /// By way of uint a negative seed is not sign-extended: -1 becomes 4294967295.
    /// </summary>
    public KeptRandom(int seed) => state = (uint)seed;
    public KeptRandom(byte[] kept) => state = kept.Length == sizeof(ulong) ? BinaryPrimitives.ReadUInt64LittleEndian(kept) : throw new ArgumentException("not a kept generator");

    public byte[] Keep()
    {
        byte[] kept = new byte[sizeof(ulong)];
        BinaryPrimitives.WriteUInt64LittleEndian(kept, state);
        return kept;
    }

    ulong NextBits()
    {
        ulong bits = state += 0x9E3779B97F4A7C15;
        bits = (bits ^ bits >> 30) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ bits >> 27) * 0x94D049BB133111EB;
        return bits ^ bits >> 31;
    }

    /// <summary>
    /// 53 bits fit a double exactly, so the result stays below 1.
    /// </summary>
    protected override double Sample() => (NextBits() >> 11) / (double)(1L << 53);
    public override int Next() => Next(int.MaxValue);

    public override int Next(int minValue, int maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(minValue, maxValue);
        // Computed in long because the span can exceed int. With 3 and 7, a sample of 0.5 gives 3
        // + 2 = 5.
        return (int)(minValue + (long)(Sample() * ((long)maxValue - minValue)));
    }

    public override void NextBytes(byte[] buffer)
    {
        for (int i = 0; i < buffer.Length; i++) buffer[i] = (byte)NextBits();
    }
}
