using System.Threading;
using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// The one way to work beside the main thread; the build refuses the others. What fails there is logged. Left alone it would
/// end the process, or vanish without a word.
/// </summary>
public static class Background
{
    /// <summary>A thread of its own, for work that lasts or waits. The process can end while it runs.</summary>
    public static Thread Start(string name, Action work, ThreadPriority priority = ThreadPriority.Normal)
    {
        var thread = new Thread(() => Guard.Run(work)) { IsBackground = true, Name = name, Priority = priority };
        thread.Start();
        return thread;
    }

    /// <summary>Short work, on a thread that serves others too.</summary>
    public static Task Run(Action work) => Task.Run(() => Guard.Run(work));

    public static Task Run(Func<Task> work) => Task.Run(() => Guard.Run(work));

    /// <returns>What the work finds; the type's empty value when it failed.</returns>
    public static Task<T> Run<T>(Func<T> work) => Task.Run(() =>
    {
        T found = default;
        Guard.Run(() => { found = work(); });
        return found;
    });

    /// <summary>
    /// Holds up the calling thread until awaiting work is done; what fails comes to the caller. The work runs on another thread,
    /// since the main one would otherwise wait for itself.
    /// </summary>
    public static T WaitFor<T>(Func<Task<T>> work) => Task.Run(work).GetAwaiter().GetResult();

    /// <summary>Calls again and again, until it is disposed of. A slow call does not hold up the next.</summary>
    /// <param name="pause">Zero: there is only the first call.</param>
    /// <param name="work">Runs on any thread.</param>
    /// <param name="first">Time before the first call, which otherwise comes at once.</param>
    public static Timer Every(TimeSpan pause, Action work, TimeSpan first = default) => new(_ => Guard.Run(work), null, first, pause);
}
