/// <summary>Reads numbers as LuaJIT stores them: whole ones may be marked and lie in the lower word.</summary>
public static class LuaJitType
{
    const int Integer = -14, LastOther = -13;

    public static bool GC64 = true;

    public static bool IsIntType(LuaJitTValue slot) => (GC64 ? slot.it64 >> 47 : slot.it) == Integer;

    /// <summary>False for nil, booleans, texts and all else.</summary>
    public static bool IsNumber(LuaJitTValue slot) => (GC64 ? slot.it64 >> 47 : slot.it) is < LastOther or >= 0;

    /// <summary>The bits of any NaN but this one would stand for a value of another kind.</summary>
    public static double Storable(double value) => double.IsNaN(value) ? double.NaN : value;

    public static double GetDouble(LuaJitTValue slot) => IsIntType(slot) ? slot.i : slot.n;
    public static int GetInt(LuaJitTValue slot) => IsIntType(slot) ? slot.i : (int)slot.n;
}
