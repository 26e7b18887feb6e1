/*
 * Runs callbacks from two min-heaps ordered by due time, one on the scaled clock and one on the
 * real-time clock. The Post2 methods stamp an item with the cached time of its clock plus its
 * delay and insert it. Once a frame Update refreshes both cached times, then calls what is due in
 * each heap. Posting relies on those cached times, so OnSingletonInit reads them before the first
 * frame.
 */
namespace vusk.MiniGameBase;

/// <summary>Calls back later, for all mini-games: in game time, which follows the time scale, or in real time.</summary>
/// <remarks>First in the frame, so that a delay of 0 always means a later frame.</remarks>
[HostService]
[ClassOrder(-1000)]
public class Timer : MonoSingleton<Timer>
{
    const int FirstSize = 128;

    readonly BinaryHeap<TimeItem> m_UnScaleTimeHeap = new(FirstSize, BinaryHeapSortMode.kMin);
    readonly BinaryHeap<TimeItem> m_ScaleTimeHeap = new(FirstSize, BinaryHeapSortMode.kMin);
    float m_CurrentUnScaleTime = -1;
    float m_CurrentScaleTime = -1;

    public float currentScaleTime => m_CurrentScaleTime;
    public float currentUnScaleTime => m_CurrentUnScaleTime;

    public override void Awake() => PlayScope.stopping += CancelOwnedBy;

    public override void OnDestroy()
    {
        PlayScope.stopping -= CancelOwnedBy;
        base.OnDestroy();
    }

    public override void OnSingletonInit()
    {
        ResetMgr();
        StartMgr();
    }

    public void ResetMgr()
    {
        m_UnScaleTimeHeap.Clear();
        m_ScaleTimeHeap.Clear();
    }

    public void StartMgr()
    {
        m_CurrentUnScaleTime = Clock.realtimeSinceStartup;
        m_CurrentScaleTime = Clock.time;
    }

    public TimeItem Post2Scale(Action callback, float delay) => Post2Scale(callback, delay, 1);

    public TimeItem Post2Scale(Action callback, float delay, int repeat)
    {
        TimeItem item = TimeItem.Acquire(callback, delay, repeat);
        Post2Scale(item);
        return item;
    }

    public void Post2Scale(TimeItem item) => Post(item, m_ScaleTimeHeap, m_CurrentScaleTime);

    public TimeItem Post2Really(Action callback, float delay) => Post2Really(callback, delay, 1);

    public TimeItem Post2Really(Action callback, float delay, int repeat)
    {
        TimeItem item = TimeItem.Acquire(callback, delay, repeat);
        Post2Really(item);
        return item;
    }

    public void Post2Really(TimeItem item) => Post(item, m_UnScaleTimeHeap, m_CurrentUnScaleTime);

    /// <param name="toTime">A local date, kept to the second.</param>
    public TimeItem Post2Really(Action callback, DateTime toTime)
    {
        // Truncation drops the fraction: 2.9 s ahead becomes a delay of 2, and 0.4 s ago becomes 0
        // without the warning.
        double seconds = Math.Truncate((toTime - Clock.localNow).TotalSeconds);
        if (seconds < 0) Log.Warning("Timer Set Pass Time...");
        return Post2Really(callback, (float)Math.Max(seconds, 0));
    }

    public void Dump() { }

    static void Post(TimeItem item, BinaryHeap<TimeItem> heap, float now)
    {
        // Below zero a repeated call would be due again at once, for ever.
        item.SortScore = now + Math.Max(item.DelayTime(), 0);
        heap.Insert(item);
    }

    public override void Update() => UpdateMgr();

    void UpdateMgr()
    {
        StartMgr();
        CallDue(m_UnScaleTimeHeap, m_CurrentUnScaleTime);
        CallDue(m_ScaleTimeHeap, m_CurrentScaleTime);
    }

    static void CallDue(BinaryHeap<TimeItem> heap, float now)
    {
        // The comparison is strict: an item posted with delay 0 from a callback scores exactly now
        // and waits, which also lets this loop end. Disabled items leave once they reach the top,
        // due or not.
        while (heap.Top() is { } item && (!item.isEnable || item.SortScore < now))
        {
            heap.Pop();
            if (item.isEnable) item.OnTimeTick();
            // Asked again, since the callback may have cancelled its own item. The next call
            // counts from now, not from the missed due time: with delay 1, due at 5.00 and called
            // at 5.02, it is due again at 6.02.
            if (item.isEnable && item.NeedRepeat()) Post(item, heap, now);
            else item.Recycle();
        }
    }

    /// <summary>
    /// Elements count from 1 and null marks the end. Nothing is taken out of the heaps here;
    /// CallDue drops disabled items later.
    /// </summary>
    void CancelOwnedBy(PlayScope ending)
    {
        foreach (BinaryHeap<TimeItem> heap in new[] { m_UnScaleTimeHeap, m_ScaleTimeHeap })
            for (int i = 1; heap.GetElement(i) is { } item; i++)
                if (item.startedBy.EndsWith(ending)) item.Cancel();
    }
}
