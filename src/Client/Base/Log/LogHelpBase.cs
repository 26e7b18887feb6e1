using System.Globalization;
using System.IO;

/// <summary>Records named steps of the start-up with their times, and logs lines with the milliseconds since its first use.</summary>
[ScriptSlots]
public class LogHelpBase
{
    const int MostLines = 10000, MostFiles = 5;
    const string FileName = "Fightlog.txt", TimeForm = "yyyy-MM-dd.HH-mm-ss-ff";

    readonly List<string> cache = new();
    static LogHelpBase instance;
    static DateTime? startTick;
    static long last;
    public static bool bPrintT = true;

    public static LogHelpBase Instance => instance ??= new LogHelpBase();

    /// <summary>Milliseconds since the first use.</summary>
    public static long mTimeSinceStartMiliSecond
    {
        get
        {
            if (startTick is null)
            {
                startTick = DateTime.UtcNow;
                Engine.Log.Info("mStartTick:" + startTick.Value.ToString(TimeForm, CultureInfo.InvariantCulture));
            }
            return (long)(DateTime.UtcNow - startTick.Value).TotalMilliseconds;
        }
    }

    public static string clipboard { get => Application.clipboard; set => Application.clipboard = value; }

    public void Reset() => last = mTimeSinceStartMiliSecond;

    public void Log(string title)
    {
        long now = mTimeSinceStartMiliSecond;
        if (cache.Count > MostLines) cache.RemoveAt(0);
        cache.Add(string.Format("LogHelp:{3}==now:{0} lastItvl:{1} since_start:{2}", DateTime.UtcNow.ToString(TimeForm, CultureInfo.InvariantCulture), (now - last) / 1000f, now / 1000f, title));
        last = now;
    }

    /// <summary>Writes the steps, newest first, to the log and to a file. The last few files stay.</summary>
    public void PrintAll()
    {
        var lines = new List<string>(cache);
        lines.Reverse();
        string text = string.Join("\n", lines);
        Engine.Log.Warning(text);
        string folder = Ostrel.Base.BaseLoader.GetBasePersistentUrl().Replace("file://", "");
        try
        {
            string path = string.Format("{0}{1}/{2}", folder, DateTime.UtcNow.Ticks, FileName);
            Directory.CreateDirectory(Path.GetDirectoryName(path));
            File.WriteAllText(path, text);
            // Their names are times, all of one length.
            IEnumerable<string> written = Directory.GetDirectories(folder).Where(one => long.TryParse(Path.GetFileName(one), out _) && File.Exists(one + "/" + FileName));
            foreach (string old in written.OrderDescending(StringComparer.Ordinal).Skip(MostFiles)) Directory.Delete(old, true);
        }
        // No log is worth a start that fails on a full disk.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Engine.Log.Warning("The steps of the start cannot be written to " + folder + ": " + e.Message); }
    }

    static string Line(object message) => string.Format("{0}-{1}", mTimeSinceStartMiliSecond, message ?? "null");

    public static void LogMessage(object message) { if (bPrintT) Engine.Log.Info(Line(message)); }
    public static void LogError(object message) { if (bPrintT) Engine.Log.Error(Line(message)); }
    public static void LogErrorFormat(string message, params object[] ps) { if (bPrintT) Engine.Log.Error(string.Format(Line(message), ps)); }
}
