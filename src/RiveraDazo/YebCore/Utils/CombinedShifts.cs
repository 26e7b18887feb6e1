namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>A generator of four shift registers. Its state can be kept and put back, to draw the same numbers again.</summary>
public class CombinedShifts
{
    ulong z1 = 5, z2 = 13, z3 = 29, z4 = 137;

    /// <summary>From 0 to below the maximum; 0 for a maximum of 0.</summary>
    public int GetRandom(uint ulMax) => unchecked((int)newRandom(ulMax));

    public void SetStartSeed(ulong _z1, ulong _z2, ulong _z3, ulong _z4) => (z1, z2, z3, z4) = (_z1, _z2, _z3, _z4);

    public ulong GetZ1() => z1;
    public ulong GetZ2() => z2;
    public ulong GetZ3() => z3;
    public ulong GetZ4() => z4;

    ulong newRandom(ulong ulMax) => ulMax == 0 ? 0 : lfsr113() % ulMax;

    uint lfsr113()
    {
        // Only the lower half of each word counts: seeds may be longer.
        static uint Step(ref ulong word, int spread, int back, int forth, uint kept)
        {
            uint z = (uint)word, b = (z << spread ^ z) >> back;
            z = (z << forth & kept) ^ b;
            word = z;
            return z;
        }
        return Step(ref z1, 6, 13, 18, 0xFFF80000) ^ Step(ref z2, 2, 27, 2, 0xFFFFFFE0) ^ Step(ref z3, 13, 21, 7, 0xFFFFF800) ^ Step(ref z4, 3, 12, 13, 0xFFF00000);
    }
}
