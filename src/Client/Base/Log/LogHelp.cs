/*
 * Logs steps with the seconds since the previous step and since the start, and keeps the lines for
 * PrintAll, which logs and saves them together, newest first. The times are static; Reset sets
 * both to now but leaves the kept lines.
 */
using System.IO;

/// <summary>The step log of the developer tools: local times, and each step is logged at once.</summary>
public class LogHelp
{
    const int MostLines = 10000;

    readonly List<string> cache = new();
    static LogHelp instance;
    static DateTime? startTime;
    static DateTime last;

    public static LogHelp Instance => instance ??= new LogHelp();
    public static string clipboard { get => Application.clipboard; set => Application.clipboard = value; }

    public void Reset()
    {
        last = DateTime.Now;
        startTime = last;
    }

    public void Log(string title)
    {
        DateTime now = DateTime.Now;
        startTime ??= now;
        string line = string.Format("LogHelp:{3}==now:{0} lastItvl:{1} since_start:{2}", now.ToShortTimeString(), (now - last).TotalSeconds, (now - startTime.Value).TotalSeconds, title);
        // Checked before adding, so the list levels off at 10001 lines, the oldest going first.
        if (cache.Count > MostLines) cache.RemoveAt(0);
        cache.Add(line);
        Engine.Log.Info(line);
        last = now;
    }

    public void PrintAll()
    {
        // A copy, because Reverse works in place and the cache must stay in order.
        var lines = new List<string>(cache);
        lines.Reverse();
        string text = string.Join("\n", lines);
        Engine.Log.Warning(text);
        SaveText("../Log/LogHelp/" + string.Format("{0}_{1}", DateTime.UtcNow.Ticks, "Fightlog.txt"), text);
    }

    public void SaveText(string path, string content)
    {
        // The full path comes first, so that a bare file name also yields a folder.
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path)));
        File.WriteAllText(path, content);
    }
}
