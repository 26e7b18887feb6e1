namespace vusk.MiniGameBase;

/// <summary>The log as scripts of mini-games call it. It stands here because native games write to the engine's own.</summary>
public static class Log
{
    public static void Debug(object message) => LogHelp.Instance.Log(message?.ToString());
    public static void Warning(object message) => Engine.Log.Warning(message);
    public static void Error(object message) => Engine.Log.Error(message);
}
