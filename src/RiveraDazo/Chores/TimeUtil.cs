/*
 * Reads the clock as Unix time; a failure is logged and gives 0 instead of an exception.
 */
namespace Chores;

public static class TimeUtil
{
    /// <summary>Whole seconds since 1970.</summary>
    public static long ConvertDateTimep()
    {
        try
        {
            return new DateTimeOffset(Clock.utcNow).ToUnixTimeSeconds();
        }
        catch (Exception error)
        {
            Log.Error("GetTimeStampSecond Error = " + error);
            return 0;
        }
    }
}
