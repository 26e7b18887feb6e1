using System.Diagnostics;
using System.Threading;

namespace Engine.Testing;

/// <summary>
/// A test with a running host. What the engine logs is kept, and an error that nobody expected fails the test. Make scene
/// objects in the constructor, not beside their fields: those are filled before the host starts.
/// </summary>
public abstract class EngineTest : IDisposable
{
    protected readonly HeadlessHost host;

    /// <summary>Errors, asserts and exceptions so far. Tests that provoke some take them out with <see cref="Expect"/>.</summary>
    protected readonly List<string> errors = new();
    protected readonly List<string> warnings = new();

    /// <summary>Parts of errors that may come or not, at any time: threads tell of a connection that the test itself cut.</summary>
    protected volatile string[] usual = [];

    protected EngineTest(HostOptions options = null)
    {
        Log.toConsole = false;
        host = new HeadlessHost(options);
        Log.received += (message, stack, type) =>
        {
            if (type == LogType.Warning) lock (warnings) warnings.Add(message);
            if (type is (LogType.Error or LogType.Assert or LogType.Exception) && !Array.Exists(usual, part => message.Contains(part, StringComparison.Ordinal))) lock (errors) errors.Add(message + (type == LogType.Exception ? "\n" + stack : ""));
        };
    }

    /// <summary>Takes one logged error that contains this text, and fails without it.</summary>
    protected void Expect(string part)
    {
        int found = errors.FindIndex(e => e.Contains(part, StringComparison.Ordinal));
        Assert.True(found >= 0, "No logged error contains '" + part + "'; there are: " + string.Join(" | ", errors));
        errors.RemoveAt(found);
    }

    /// <summary>Lets frames pass until something holds that other threads may have a part in.</summary>
    protected void Until(Func<bool> holds, string what = "what the test waits for", int seconds = 60)
    {
        for (var watch = Stopwatch.StartNew(); !holds(); Thread.Sleep(1))
        {
            Assert.True(watch.Elapsed.TotalSeconds < seconds, what + " did not come; errors: " + string.Join("\n", errors));
            host.Step();
        }
    }

    public virtual void Dispose()
    {
        host.Dispose();
        Assert.True(errors.Count == 0, "The engine logged: " + string.Join("\n", errors));
        GC.SuppressFinalize(this);
    }
}
