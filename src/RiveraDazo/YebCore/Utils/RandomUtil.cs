/*
 * Hands out numbers from a single generator and reads or sets its four state values. Since callers
 * share it, a new seed set by one changes what the others get next.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>One <see cref="CombinedShifts"/> for all.</summary>
public static class RandomUtil
{
    static readonly CombinedShifts shared = new();

    public static int GetRandom(uint ulMax) => shared.GetRandom(ulMax);
    public static void SetStartSeed(ulong _z1, ulong _z2, ulong _z3, ulong _z4) => shared.SetStartSeed(_z1, _z2, _z3, _z4);
    public static ulong GetZ1() => shared.GetZ1();
    public static ulong GetZ2() => shared.GetZ2();
    public static ulong GetZ3() => shared.GetZ3();
    public static ulong GetZ4() => shared.GetZ4();
}
