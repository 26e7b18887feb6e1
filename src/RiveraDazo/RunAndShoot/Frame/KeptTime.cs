namespace RunAndShootEnter;

/// <summary>Moments of the player's clock, kept as texts.</summary>
public static class KeptTime
{
    public static DateTime now => Clock.utcNow.ToLocalTime();

    /// <summary>To the second.</summary>
    public static string Text(DateTime time) => time.ToString("G");

    public static void Write(string key, DateTime time) => Preferences.SetText(key, Text(time));

    /// <summary>False where none is kept, or the text can't be read: the machine's language may have changed since.</summary>
    public static bool TryRead(string key, out DateTime time) => DateTime.TryParse(Preferences.GetText(key), out time);

    /// <summary>Where there is none yet it is now, and is kept.</summary>
    public static DateTime ReadOrBegin(string key)
    {
        if (TryRead(key, out DateTime time)) return time;
        Write(key, now);
        return TryRead(key, out time) ? time : now;
    }
}
