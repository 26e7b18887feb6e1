/*
 * Keeps a fixed number of HttpRequestA slots busy from one thread. Run waits on the queue's event
 * and one event per slot: a new request fills the empty slots, and a finished slot takes the next
 * task. The tasks array belongs to this thread alone, and a null entry marks a free slot.
 */
using System.Threading;

namespace Ostrel.Base;

/// <summary>One thread that keeps several transfers in flight.</summary>
[ScriptSlots]
public class HttpThreadA : IHttpThread
{
    const int m_nAsyncNum = 5, Pause = 1000;

    readonly AutoResetEvent m_autoResetEvent = new(true);
    Thread m_thread;
    volatile bool m_Stop;

    public void Start(HttpDownload mgr)
    {
        m_Stop = false;
        m_thread = Background.Start("Downloads", () => Run(mgr));
    }

    public void Stop()
    {
        m_Stop = true;
        SetEvent();
    }

    public bool IsStoped() => m_Stop;
    public bool IsRunning() => m_thread.IsAlive;
    public void SetEvent() => m_autoResetEvent.Set();

    public void Run(object o)
    {
        var mgr = (HttpDownload)o;
        // Index 0 is the queue's event; each later index is also the number of its slot, so
        // WaitAny's result names the slot that ended.
        WaitHandle[] events = [m_autoResetEvent, .. Enumerable.Range(0, m_nAsyncNum).Select(_ => new AutoResetEvent(false))];
        HttpRequestA[] slots = [null, .. events.Skip(1).Select(one => new HttpRequestA((AutoResetEvent)one, this))];
        var tasks = new Task[slots.Length];
        bool Next(int slot)
        {
            if (mgr.GetTask() is not { } task) return false;
            tasks[slot] = task;
            slots[slot].AsyncHttpDownload(task);
            return true;
        }
        while (true)
        {
            int signalled = WaitHandle.WaitAny(events);
            if (m_Stop) break;
            if (signalled > 0)
            {
                mgr.RemoveTask(tasks[signalled].ID);
                tasks[signalled] = null;
                // Asks the queue directly, since tasks that found no free slot earlier bring no
                // new signal.
                Next(signalled);
            }
            else
            {
                // A slot that has ended but whose event still waits is not free yet.
                for (int slot = 1; slot < slots.Length; slot++)
                    if (tasks[slot] is null && !Next(slot)) break;
            }
        }
        foreach (HttpRequestA slot in slots.Skip(1))
            if (slot.IsRunning()) Thread.Sleep(Pause);
    }
}
