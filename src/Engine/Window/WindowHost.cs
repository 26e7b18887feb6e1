using System.Diagnostics;
using System.Threading;

namespace Engine;

/// <summary>Runs the loop with a window: by the real clock for players, or frame by frame for pictures and recorded input.</summary>
public sealed class WindowHost(Window window, HostOptions options = null, bool stepped = false) : Host(options, stepped ? null : RealClock())
{
    const double Step = 1 / 60.0;

    // While nobody can see it, the client only keeps its connections alive.
    const double HiddenRate = 10;

    readonly UpdatePacer pacer = new();
    long last = Stopwatch.GetTimestamp();

    public override bool hasWindow => true;

    static Func<double> RealClock()
    {
        long start = Stopwatch.GetTimestamp();
        return () => Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    protected override void Prepare() => Drawing.device = window.device;

    /// <summary>Runs until the player or the client ends it.</summary>
    /// <param name="shown">Called after each picture.</param>
    public void Run(Action shown = null)
    {
        while (!Application.quitAsked)
        {
            double seconds = Rest();
            window.TakeEvents(heard: true);
            window.Prepare();
            int updates = PlayScope.anyOpen ? pacer.UpdatesFor(seconds) : 1;
            for (int i = 0; i < updates; i++)
            {
                // Of several updates for one picture only the last one draws.
                Drawing.screenWanted = i == updates - 1 && !Application.isPaused;
                RunFrame(PlayScope.anyOpen ? UpdatePacer.Step : seconds);
            }
            if (Application.isPaused) continue;
            window.Present();
            shown?.Invoke();
        }
    }

    /// <summary>Whether a host that is stepped hears mouse and keys. Otherwise its frames depend on nothing outside.</summary>
    public bool hears { get; set; }

    /// <summary>Moves one frame, by a sixtieth of a second if nothing else is given.</summary>
    /// <param name="shown">Whether the picture is drawn, also when no played input wants it.</param>
    /// <param name="seconds">0 while files are loaded, so that the time this takes counts for nothing.</param>
    public void StepFrame(bool shown = true, double seconds = Step)
    {
        window.TakeEvents(hears);
        window.Prepare();
        Drawing.screenWanted = shown;
        RunFrame(seconds);
        if (Drawing.screenWanted) window.Present();
    }

    /// <summary>The last drawn picture, with as many pixels as the window shows.</summary>
    public Picture Photograph() => window.Photograph();

    /// <summary>Waits until the next frame is due, and tells how long the last one took.</summary>
    double Rest()
    {
        int target = Clock.targetFrameRate;
        // Vertical sync makes the pace by itself. The limit lies above it, for drivers that do not wait.
        double rate = target > 0 ? target : Application.isPaused ? HiddenRate : window.refreshRate * (Application.verticalSync > 0 ? 1.1 : 1);
        double due = 1 / rate;
        double gone = Stopwatch.GetElapsedTime(last).TotalSeconds;
        if (gone < due) Thread.Sleep(TimeSpan.FromSeconds(due - gone));
        long now = Stopwatch.GetTimestamp();
        gone = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
        last = now;
        return gone;
    }

    public override void Dispose()
    {
        base.Dispose();
        window.Dispose();
    }
}
