using System.Diagnostics;

namespace Engine;

/// <summary>
/// Runs the loop without a window, for tests and tools. Time moves by the step alone, so a minute of play takes a moment.
/// </summary>
public sealed class HeadlessHost : Host
{
    public HeadlessHost(HostOptions options = null) : base(options, null) { }

    public override bool hasWindow => false;

    /// <summary>Moves some frames, each of the same length.</summary>
    public void Step(int frames = 1, double seconds = 1 / 60.0)
    {
        for (int i = 0; i < frames; i++) RunFrame(seconds);
    }

    /// <summary>Moves about this many seconds in frames of a sixtieth.</summary>
    public void StepSeconds(double seconds) => Step((int)Math.Ceiling(seconds * 60 - 1e-6));

    /// <summary>
    /// Follows the real clock until a condition holds: for tests with servers and worker threads.
    /// </summary>
    /// <param name="speed">How much faster the host's clock goes: for long pauses in which nothing else happens.</param>
    /// <returns>False when the time ran out.</returns>
    public bool RunReal(Func<bool> until, double limitSeconds = 10, double speed = 1)
    {
        var watch = Stopwatch.StartNew();
        double last = 0;
        while (!until())
        {
            if (watch.Elapsed.TotalSeconds > limitSeconds) return false;
            System.Threading.Thread.Sleep(1);
            double now = watch.Elapsed.TotalSeconds;
            RunFrame((now - last) * speed);
            last = now;
        }
        return true;
    }
}
