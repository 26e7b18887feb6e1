/*
 * The constructor starts the threads, and each stays in Run, waiting until QueueUserWorkItem adds
 * a job and wakes one. The lock m_JobSyncRoot guards both the queue and the pool of JobWorker
 * objects, which has no lock of its own. Jobs themselves run outside the lock, so they can overlap
 * and can queue further jobs. Abort ends the loops for good.
 */
using System.Threading;

namespace Ostrel.Common;

/// <summary>A fixed number of threads that run queued jobs in the order of their coming.</summary>
[ScriptSlots]
public class SmartThreadPool
{
    public delegate void WaitCallback(object state);

    public class JobWorker
    {
        public WaitCallback job;
        public object parameter;
    }

    readonly int m_ThreadCount;
    readonly Thread[] m_Threads;
    readonly Queue<JobWorker> m_JobQueue = new();
    readonly ClassPool<JobWorker> m_JobWorkerPool = new(Clear, Clear);
    readonly object m_JobSyncRoot = new();
    volatile bool m_Abort;

    public SmartThreadPool(int threadCount)
    {
        m_ThreadCount = threadCount;
        m_Threads = new Thread[threadCount];
        for (int i = 0; i < m_ThreadCount; i++)
        {
            // A fresh variable for each turn: the lambda would otherwise share i, which may have
            // moved on before the thread reads it.
            object index = i;
            m_Threads[i] = Background.Start("job " + i, () => Run(index));
        }
    }

    static void Clear(JobWorker worker)
    {
        worker.job = null;
        worker.parameter = null;
    }

    public void QueueUserWorkItem(WaitCallback callBack, object state)
    {
        lock (m_JobSyncRoot)
        {
            JobWorker worker = m_JobWorkerPool.Get();
            worker.job = callBack;
            worker.parameter = state;
            m_JobQueue.Enqueue(worker);
            Monitor.Pulse(m_JobSyncRoot);
        }
    }

    /// <summary>Drops what is queued and waits for running jobs. Never from inside a job.</summary>
    public void Abort()
    {
        // Set before the wake-up, so a woken thread finds it true and leaves instead of waiting
        // again.
        m_Abort = true;
        lock (m_JobSyncRoot)
        {
            m_JobQueue.Clear();
            Monitor.PulseAll(m_JobSyncRoot);
        }
        foreach (Thread thread in m_Threads) thread.Join();
    }

    protected void Run(object threadIdx)
    {
        while (!m_Abort)
        {
            WaitCallback job;
            object parameter;
            lock (m_JobSyncRoot)
            {
                while (m_JobQueue.Count == 0 && !m_Abort) Monitor.Wait(m_JobSyncRoot);
                if (m_Abort) return;
                JobWorker worker = m_JobQueue.Dequeue();
                // Both fields are copied out first, because Release clears the worker and another
                // caller may then refill it.
                job = worker.job;
                parameter = worker.parameter;
                m_JobWorkerPool.Release(worker);
            }
            // An exception that escaped here would end the client.
            try { job(parameter); }
            catch (Exception e) { Log.Exception(e); }
        }
    }
}
