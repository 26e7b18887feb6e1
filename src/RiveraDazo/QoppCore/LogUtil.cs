/*
 * Passes text on to the engine's log at three levels.
 */
namespace ZizedOzoziru.QoppCore;

public static class LogUtil
{
    /// <summary>
    /// Engine.Log is written out because plain Log would mean this method.
    /// </summary>
    public static void Log(string str) => Engine.Log.Info(str);
    public static void LogWarning(string str) => Engine.Log.Warning(str);
    public static void LogError(string str) => Engine.Log.Error(str);
}
