/*
 * Keeps a list of proxies and ticks each one on every Update. AddDelay arms an idle proxy before
 * it makes a new one, so the list grows only when all are busy.
 */
namespace RiveraDazo.Kits.Launch;

/// <summary>Runs a game's delayed calls.</summary>
public class TimeDelayCtrl<TCopy> : SingletonMonoBehavior<TimeDelayCtrl<TCopy>> where TCopy : ILaunchCopy
{
    readonly List<TimeDelayProxy> delayList = new();

    public TimeDelayProxy AddDelay(float time, Action action)
    {
        TimeDelayProxy free = delayList.Find(d => d.isIdle);
        if (free is null) delayList.Add(free = new());
        free.SetData(time, action);
        return free;
    }

    /// <summary>
    /// Only for a delay that is still pending: a proxy that has run may already carry another
    /// caller's action.
    /// </summary>
    public void StopDelay(TimeDelayProxy delay) => delay.Stop();

    public override void Update()
    {
        // By index: a call may add another.
        for (int i = 0; i < delayList.Count; i++) delayList[i].m_Update();
    }
}
