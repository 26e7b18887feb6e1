using System.Globalization;
using Ostrel.Base;

public static class ObjEx
{
    /// <summary>A line with the game's time and the values; the object it is called on is not printed.</summary>
    public static void Print(this object a, params object[] str)
    {
        if (str is not null) Log.Info(string.Concat(Clock.time.ToString(CultureInfo.InvariantCulture), ":", StringEx.GetLogStr(str)));
    }
}
