using System.Threading;

namespace Engine;

/// <summary>The thread that owns scenes and scripts: the one on which the host was started.</summary>
public static class MainThread
{
    static int id = Environment.CurrentManagedThreadId;

    public static bool isCurrent => Environment.CurrentManagedThreadId == id;

    /// <summary>What follows counts as another thread's, until the main thread is claimed again.</summary>
    internal static void Leave() => id = -1;

    internal static void Claim() => id = Environment.CurrentManagedThreadId;

    public static void Check()
    {
        if (Environment.CurrentManagedThreadId != id) Refuse();
    }

    static void Refuse() => throw new InvalidOperationException(
        "Scene objects belong to the main thread, and this is thread " + Environment.CurrentManagedThreadId +
        " (" + (Thread.CurrentThread.Name ?? "unnamed") + "). Use Dispatcher.Post to run this there");
}
