/*
 * Keeps formatted lines with their level in one static list, oldest first. The four public log
 * methods differ only in the level they hand to Add, which makes room, formats and appends.
 */
namespace BrickRunnerEnter;

/// <summary>Keeps the last lines of a game that plays. Nothing writes any.</summary>
public static class GameDebugLog
{
    const int Most = 21;

    static readonly List<LogContent> contents = new();

    /// <summary>
    /// The live list, not a copy: later lines show up in it too.
    /// </summary>
    public static IReadOnlyList<LogContent> kept => contents;

    public static void Log(string format, params object[] args) => Add(LogLevel.Normal, format, args);
    public static void LogWarning(string format, params object[] args) => Add(LogLevel.Warning, format, args);
    public static void LogError(string format, params object[] args) => Add(LogLevel.Error, format, args);
    public static void LogException(string format, params object[] args) => Add(LogLevel.Exception, format, args);

    static void Add(LogLevel level, string format, object[] args)
    {
        Host.ended += contents.Clear;
        // At 21 lines the oldest goes first, so there are never more than 21.
        if (contents.Count >= Most) contents.RemoveAt(0);
        contents.Add(new LogContent { Msg = string.Format(format, args), Level = level });
    }
}
