/*
 * Checks which log types pass a filter and on which threads handlers run. Handlers are attached to
 * the static Log, and the host is stepped to deliver messages to the main thread.
 */
using System.Threading;
using Engine.Testing;

namespace Engine.Tests;

public class LogTests : EngineTest
{
    [Theory]
    [InlineData(LogType.Error, "Error Exception")]
    [InlineData(LogType.Assert, "Error Assert Exception")]
    [InlineData(LogType.Warning, "Error Assert Warning Exception")]
    [InlineData(LogType.Log, "Error Assert Warning Log Exception")]
    public void A_level_admits_itself_and_all_before_it(LogType filter, string admitted)
    {
        var seen = new List<LogType>();
        // Exceptions pass at all four levels tried, even at Error. The braces and the null message
        // must get through as well.
        Log.received += (_, _, type) => seen.Add(type);
        Log.filter = filter;
        Log.Error("{0}");
        Log.Assert(false, "a");
        Log.Warning("w");
        Log.Info(null);
        Log.Exception(new InvalidOperationException("x"));
        Assert.Equal(admitted, string.Join(" ", seen));
        // The errors were raised on purpose, so they are removed from those the base class has
        // gathered.
        errors.Clear();
    }

    [Fact]
    public void Handlers_run_on_the_logging_thread_and_once_more_on_the_main_one()
    {
        var threads = new List<int>();
        int onMain = 0;
        Log.received += (_, _, _) => threads.Add(Environment.CurrentManagedThreadId);
        Log.receivedOnMain += (_, _, _) =>
        {
            onMain = Environment.CurrentManagedThreadId;
            Log.Info("from a handler: reaches the console only");
        };
        var other = new Thread(() => Log.Info("x"));
        other.Start();
        // Join makes the list complete before it is read here.
        other.Join();
        // Several steps give a message logged by the handler time to come round again; threads
        // must still hold a single entry.
        host.Step(3);
        Assert.Equal([other.ManagedThreadId], threads);
        Assert.Equal(Environment.CurrentManagedThreadId, onMain);
    }
}
