/// <summary>Reads numbers as standard 64-bit Lua stores them.</summary>
public static class Lua64Type
{
    /// <summary>The mark of a number in both standard layouts.</summary>
    public const int Number = 3;

    public static double GetDouble(LuaTValue64 slot) => slot.n;
    public static int GetInt(LuaTValue64 slot) => (int)slot.n;
}
