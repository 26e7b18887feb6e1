/*
 * Holds the event names and sends them as messages. Send puts the number into the name's
 * placeholder and passes the finished text through CsMessageManager, so a listener gets one string
 * and no separate number.
 */
namespace vuskDaroRavuve.Scripts;

/// <summary>What the message ANALYTICS_EVENT tells. "{0}" stands for a number.</summary>
public static class AnalyticsEventType
{
    /// <summary>
    /// Send(event_start_level, 3) brings "event_start_level3". Without a number the default goes
    /// in, which gives "event_start_level0", so callers of a name with a placeholder should pass
    /// one.
    /// </summary>
    public static string event_start_level = "event_start_level{0}";
    public static string event_finish_level = "event_finish_level{0}";
    public static string event_failed_level = "event_failed_level{0}";
    public static string event_farm = "event_farm_{0}";
    /// <summary>
    /// With no placeholder in the name, string.Format returns it unchanged and the number is
    /// dropped.
    /// </summary>
    public static string click_cash2x = "click_cash2x";
    public static string click_cash = "click_cash";
    public static string click_offline_get = "click_offline_get";
    public static string click_offline_x2 = "click_offline_x2";

    // Kept: these are never sent.
    public static string event_jc_start = "agentyebfarm_LevelStart";
    public static string event_jc_start_pp = "agentyebfarm_DedupLevelStart";
    public static string event_jc_finish = "agentyebfarm_LevelPass";
    public static string event_jc_finish_pp = "agentyebfarm_DedupLevelPass";
    public static string event_jc_failed = "agentyebfarm_LevelLose";
    public static string event_jc_failed_pp = "agentyebfarm_DedupLevelLose";
    public static string event_jc_end = "agentyebfarm_GameOverUIShow";
    public static string event_jc_time = "agentyebfarm_GameTime";
    public static string event_efficient = "event_efficient_{0}";
    public static string event_offline = "event_offline_{0}";
    public static string click_garage = "click_garage";
    public static string click_start = "click_start";

    /// <summary>Sends an event, with its number where it has one.</summary>
    public static void Send(string name, int number = 0) =>
        CsMessageManager.sendMessage(GameEvent.ANALYTICS_EVENT, string.Format(System.Globalization.CultureInfo.InvariantCulture, name, number));
}
