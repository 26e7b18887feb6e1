namespace com.an.logcat;

/// <summary>The phone's own log, line by line. A desktop has none, so it is not enabled there.</summary>
public class LogcatManager
{
    const string Reader = "com.korvath.sample.logcat.LogcatManager";

    public delegate void LogcatCallbackDelegate(string line);

    public class LogcatCallback : PhoneCallback
    {
        // Kept: one for all, so the latest target gets the lines of every reader.
        static Action<string> callback;

        public LogcatCallback(Action<string> target) : base("com.korvath.sample.logcat.ILogcatCallback") => callback = target;

        public void onReceiveLog(string text) => callback(text);
    }

    static LogcatManager instance;

    readonly List<string> patternList = new();

    /// <summary>Called on the reader's thread.</summary>
    public LogcatCallbackDelegate logMessageReceivedThreaded;

    public static LogcatManager Instance
    {
        get
        {
            if (instance is not null) return instance;
            Host.ended += static () => instance = null;
            return instance = new LogcatManager();
        }
    }

    public bool isEnable() => Preferences.GetInt("LogcatMgrOff") == 0 && Array.IndexOf(Phone.classNames, Reader) >= 0;

    public void Start()
    {
        try { new PhoneClass(Reader).CallStatic<PhoneObject>("getInstance")?.Call("start", new LogcatCallback(LogCallback)); }
        catch (Exception e) { Log.Error(e); }
    }

    public void Destroy()
    {
        try { new PhoneClass(Reader).CallStatic("destroy"); }
        catch (Exception e) { Log.Error(e); }
    }

    /// <summary>Lets lines pass that contain this text. Without any pattern all pass.</summary>
    public void AddPattern(string p)
    {
        lock (patternList)
        {
            if (patternList.Contains(p)) return;
            patternList.Add(p);
        }
        Log.Info("AddPattern:" + p);
    }

    public void RemovePattern(string p)
    {
        lock (patternList) patternList.Remove(p);
        Log.Info("RemovePattern:" + p);
    }

    public void ClearPattern()
    {
        lock (patternList) patternList.Clear();
        Log.Info("ClearPattern");
    }

    public void LogCallback(string info)
    {
        LogcatCallbackDelegate handlers = logMessageReceivedThreaded;
        if (handlers is null) return;
        lock (patternList)
            if (patternList.Count > 0 && !patternList.Exists(p => info.Contains(p, StringComparison.Ordinal))) return;
        handlers(info);
    }
}
