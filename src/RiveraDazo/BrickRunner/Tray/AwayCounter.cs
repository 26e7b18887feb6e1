using System.Collections;

namespace BrickRunnerEnter;

/// <summary>Counts whole seconds down; those in which the player was away count, too.</summary>
public abstract class AwayCounter : Component
{
    /// <summary>Seconds of a whole count, and those that are left.</summary>
    public ulong resetTimeVal, curTimeCount;

    /// <summary>When the player left, when that was last looked at, and the seconds that counted then.</summary>
    [NotStored] public ulong beginSwitchTime, endSwitchTime, switchTime;

    public readonly Color normalColor = new(1, 1, 1, 1), grayColor = new(127 / 255f, 127 / 255f, 127 / 255f, 1);
    RunningTask tick;

    protected static ulong now => Utils.GetDateTime(Clock.localNow);

    /// <summary>Whole seconds since the count began.</summary>
    /// <param name="started">Known from the record, when the client has just begun; otherwise null.</param>
    protected ulong Pass(ulong? started)
    {
        endSwitchTime = now;
        // Less than nothing, after a clock was set back, is nothing.
        return switchTime = started is { } since ? Less(endSwitchTime, since) : Less(endSwitchTime + resetTimeVal, beginSwitchTime + curTimeCount);
    }

    static ulong Less(ulong a, ulong b) => a > b ? a - b : 0;

    /// <summary>Reads what is kept under a key.</summary>
    protected static T Read<T>(string key) where T : new()
    {
        string text = Preferences.GetText(key);
        Log.Info("datastr=" + text);
        try
        {
            return text == "" ? new T() : RecordJson.Read<T>(text);
        }
        catch (Exception e)
        {
            Log.Warning("What is kept as " + key + " can't be read, so it begins anew: " + e.Message);
            return new T();
        }
    }

    protected static void Write(string key, object data)
    {
        Preferences.SetText(key, RecordJson.Write(data));
        Preferences.Save();
    }

    public override void OnApplicationFocus(bool focused)
    {
        if (!focused)
        {
            beginSwitchTime = now;
            StopTicking();
            SaveData();
        }
        else if (beginSwitchTime != 0) CheckTime(false);
    }

    protected void TickLater()
    {
        StopTicking();
        tick = StartTask(Tick());
    }

    void StopTicking()
    {
        if (tick is not null) StopTask(tick);
        tick = null;
    }

    IEnumerator Tick()
    {
        yield return Wait.Seconds(1);
        tick = null;
        Update1();
    }

    public abstract void CheckTime(bool isFirst);

    /// <summary>Comes each second.</summary>
    public abstract void Update1();
    public abstract void SaveData();
}
