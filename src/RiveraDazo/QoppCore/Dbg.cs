/*
 * Writes messages to the log behind the local time, if debugLevel lets their level through. At
 * WARNING, for example, DEBUG_MSG stays silent while warnings and errors pass.
 */
using System.Globalization;

namespace ZizedOzoziru.QoppCore;

/// <summary>The log with the time before each line.</summary>
public static class Dbg
{
    public static DEBUGLEVEL debugLevel = DEBUGLEVEL.DEBUG;

    /// <summary>
    /// The invariant culture keeps digits and separators alike whatever the player's language.
    /// </summary>
    public static string getHead() => "[" + Clock.localNow.ToString("yyyy-MM-dd HH:mm:ss fff", CultureInfo.InvariantCulture) + "] ";

    public static void DEBUG_MSG(object s)
    {
        if (debugLevel <= DEBUGLEVEL.DEBUG) Log.Info(getHead() + s);
    }

    public static void WARNING_MSG(object s)
    {
        if (debugLevel <= DEBUGLEVEL.WARNING) Log.Warning(getHead() + s);
    }

    public static void ERROR_MSG(object s)
    {
        if (debugLevel <= DEBUGLEVEL.ERROR) Log.Error(getHead() + s);
    }

    // Switched off.
    public static void INFO_MSG(object s) { }
    public static void profileStart(string name) { }
    public static void profileEnd(string name) { }
}
