namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>What the framework has to tell while it is worked on. All of it is switched off.</summary>
public static class LogUtil
{
    public static void Log(string str) { }
    public static void Log(string str, params object[] args) { }
    public static void LogWarning(string str) { }
    public static void LogError(string str) { }
    public static void DrawRay(Ray ray) { }
}
