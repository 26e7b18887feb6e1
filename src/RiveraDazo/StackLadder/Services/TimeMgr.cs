/*
 * Gives the time of Clock as a Unix stamp or as text.
 */
namespace StackLadderEnter;

public class TimeMgr : Singleton<TimeMgr>
{
    public float curTime;

    /// <summary>Since 1970, in seconds or milliseconds.</summary>
    public long GetTimeStamp(bool inSeconds)
    {
        // The kind is set to Utc because DateTimeOffset takes an unspecified time as local, which
        // would shift the stamp by the zone's offset.
        var now = new DateTimeOffset(DateTime.SpecifyKind(Clock.utcNow, DateTimeKind.Utc));
        return inSeconds ? now.ToUnixTimeSeconds() : now.ToUnixTimeMilliseconds();
    }

    public string GetTimeDesc() => Clock.localNow.ToString();
    public void TimeUpdate(object[] _) { }
}
