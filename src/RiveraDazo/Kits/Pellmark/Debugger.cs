/*
 * Passes messages to the engine's log. Engine.Log is written out because the method Log hides that
 * class here.
 */
namespace Pellmark.Util;

public static class Debugger
{
    /// <summary>
    /// At frame 12, "hit" is logged as "[12]hit".
    /// </summary>
    public static void LogAtFrame(string infor) => Engine.Log.Info("[" + Clock.frameCount + "]" + infor);
    public static void Log(string infor) => Engine.Log.Info(infor);
    public static void LogWarning(string infor) => Engine.Log.Warning(infor);
    public static void LogError(string infor) => Engine.Log.Error(infor);
}
