/*
 * Times named spans with stopwatches that all callers share by key.
 */
using System.Diagnostics;

namespace Ostrel.Base;

public partial class LogDebug
{
    static readonly Dictionary<string, Stopwatch> watchDic = new();

    /// <summary>Starts a named stopwatch anew, or stops it and logs its milliseconds.</summary>
    public static void StopwatchTime(string key, bool start)
    {
        if (start)
        {
            // Reuses the key's watch, so starting twice drops the first span.
            if (!watchDic.TryGetValue(key, out Stopwatch watch)) watchDic[key] = watch = new Stopwatch();
            watch.Restart();
        }
        else if (watchDic.TryGetValue(key, out Stopwatch watch))
        {
            // The watch stays in the dictionary: stopping again logs the same milliseconds.
            watch.Stop();
            Log.Info(key + ": " + watch.ElapsedMilliseconds);
        }
        else Log.Error("No key exists; key: " + key);
    }
}
