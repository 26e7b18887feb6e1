namespace RiveraDazo.Kits.Launch;

/// <summary>Calls back once after some seconds of game time. Without a call it is idle.</summary>
public class TimeDelayProxy
{
    float curTime, maxTime;
    Action action;

    public bool isIdle => action is null;

    public void SetData(float time, Action action) => (curTime, maxTime, this.action) = (0, time, action);

    public void m_Update()
    {
        if (isIdle) return;
        curTime += Clock.deltaTime;
        if (curTime < maxTime) return;
        // Kept: what the call itself arms is dropped with it.
        try { action(); }
        finally { Stop(); }
    }

    public void Stop() => (curTime, action) = (0, null);
}
