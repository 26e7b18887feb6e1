/*
 * Builds events as JSON, logs them and passes them to the handler in trackEvent. Properties common
 * to all events are gathered at the first event with fields and merged into each later one. The
 * first timestamp and the player's group live in the preferences, so they outlast the process.
 */
using System.Globalization;
using Ostrel.Common;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    /// <summary>Takes an event's name and its fields as JSON.</summary>
    public delegate void TrackEventHandler(string name, string json);

    public static TrackEventHandler trackEvent;

    /// <summary>Added to every event.</summary>
    static readonly Dictionary<string, object> userUniformProperties = new();

    /// <summary>
    /// Writes into the caller's dictionary, and a common property replaces a field of the same key.
    /// Null fields skip the merging, but the event is still logged and sent.
    /// </summary>
    public static void TrackEvent(string name, Dictionary<string, object> fields, JsonModule module)
    {
        if (fields is not null)
        {
            fields["since_start_time"] = (double)Clock.realtimeSinceStartup;
            // An empty dictionary means the common properties are not gathered yet; clearing it
            // when the host ends makes the next event gather them again.
            if (userUniformProperties.Count == 0)
            {
                Host.ended += userUniformProperties.Clear;
                SetUserUniformProperty("utc0_timestamp", GetFirstTimeStamp());
                SetUserUniformProperty("random_ver", GetUserRandomClassify());
            }
            foreach ((string key, object value) in userUniformProperties) fields[key] = value;
        }
        string text = ToJson(fields, module);
        Log.Warning("ABTrackEvent:" + name + text);
        // A handler that throws is only logged, so reporting cannot break the load that reports.
        try { trackEvent?.Invoke(name, text); }
        catch (Exception e) { Log.Error(e.ToString()); }
    }

    public static string ToJson(object value, JsonModule module)
    {
        if (module is not (JsonModule.Compact or JsonModule.Indented)) Log.Error("There is no JSON layout " + (int)module + "; the indented one is used");
        return Json.Write(value, module != JsonModule.Compact);
    }

    public static string ToJson(object value) => ToJson(value, JsonModule.Indented);

    /// <summary>Seconds since 1970.</summary>
    public static long GetTimeStamp() => (long)Math.Round((Clock.utcNow - DateTime.UnixEpoch).TotalMilliseconds) / 1000;

    /// <summary>When this installation sent its first event.</summary>
    public static long GetFirstTimeStamp()
    {
        // Missing or malformed text fails to parse, and the present time is then stored as the
        // first.
        if (long.TryParse(Preferences.GetText("utc0_timestamp"), NumberStyles.Integer, CultureInfo.InvariantCulture, out long known)) return known;
        long now = GetTimeStamp();
        Preferences.SetText("utc0_timestamp", now.ToString(CultureInfo.InvariantCulture));
        return now;
    }

    /// <summary>One of a thousand groups, the same for a player's whole life here.</summary>
    public static int GetUserRandomClassify()
    {
        // -1 stands for no stored group, as the remainder below gives 0 to 999 for times after
        // 1970.
        int known = Preferences.GetInt("random_classify", -1);
        if (known != -1) return known;
        // A first timestamp of 1700000123 gives group 123.
        known = (int)(GetFirstTimeStamp() % 1000);
        Preferences.SetInt("random_classify", known);
        return known;
    }

    public static void SetUserUniformProperty(string key, object value) => userUniformProperties[key] = value;
}
