using System.Threading.Tasks;

namespace Engine;

/// <summary>Measures the way to a server and back, once. Ask <see cref="isDone"/> until it answers.</summary>
public sealed class Ping : WaitRequest
{
    const int LimitMilliseconds = 5000;

    volatile bool done;
    int milliseconds = -1;

    public Ping(string address)
    {
        this.address = address;
        Background.Run(Measure);
    }

    public string address { get; }
    public bool isDone => done;
    public override bool keepWaiting => !done;

    /// <summary>Milliseconds; negative while it is not done and when it failed.</summary>
    public int time => done ? milliseconds : -1;

    async Task Measure()
    {
        try
        {
            using var ping = new System.Net.NetworkInformation.Ping();
            System.Net.NetworkInformation.PingReply answer = await ping.SendPingAsync(address, LimitMilliseconds);
            if (answer.Status == System.Net.NetworkInformation.IPStatus.Success) milliseconds = (int)answer.RoundtripTime;
        }
        // Whatever goes wrong between here and there, the answer is "no".
        catch (Exception) { milliseconds = -1; }
        finally { done = true; }
    }
}
