using System.Collections;

namespace Ostrel.Script;

/// <summary>Pings an address once a second and keeps the figures for the scripts, in milliseconds.</summary>
[ScriptSlots]
public class PingCheck : Component
{
    public struct pingData
    {
        public string ip;
        public float maxPing, minPing, avgPing;
        public int count;
    }

    Ping ping;
    string IPAddress;
    float MaxPing, MinPing, AvgPing, delayTime;
    int countNum;

    public void Active(string ip)
    {
        IPAddress = ip;
        StartTask(CheckPing());
    }

    public IEnumerator CheckPing()
    {
        while (true)
        {
            if (ping is { isDone: true }) delayTime = ping.time;
            ping = new Ping(IPAddress);
            // Kept: a slow answer counts the one before it again. Failed pings are below 0 and do not count.
            if (delayTime >= 0) Count(delayTime);
            yield return Wait.Seconds(1);
        }
    }

    void Count(float milliseconds)
    {
        if (milliseconds > MaxPing) MaxPing = milliseconds;
        if (MinPing == 0 || MinPing > milliseconds) MinPing = milliseconds;
        countNum++;
        AvgPing = countNum == 1 ? milliseconds : (countNum - 1) * AvgPing / countNum + 1f / countNum * milliseconds;
    }

    public pingData GetPingData() => new() { ip = IPAddress, maxPing = MaxPing, minPing = MinPing, avgPing = AvgPing, count = countNum };

    public void Dispose()
    {
        StopTasks();
        ping = null;
        IPAddress = null;
        MaxPing = MinPing = AvgPing = delayTime = 0;
        countNum = 0;
    }
}
