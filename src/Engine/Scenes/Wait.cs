namespace Engine;

/// <summary>What a stepwise task can yield beside null, another task and an engine request.</summary>
public static class Wait
{
    internal sealed record For(double seconds, bool real);
    internal sealed class Step;
    internal sealed class End;

    sealed class Asked(Func<bool> waits) : WaitRequest
    {
        public override bool keepWaiting => waits();
    }

    /// <summary>Scaled seconds: stands still at time scale 0.</summary>
    public static object Seconds(float seconds) => new For(seconds, false);
    public static object RealSeconds(float seconds) => new For(seconds, true);

    /// <summary>After the next physics step and its contact calls.</summary>
    public static readonly object PhysicsStep = new Step();

    /// <summary>After the picture was drawn.</summary>
    public static readonly object FrameEnd = new End();

    public static object Until(Func<bool> condition) => new Asked(() => !condition());
    public static object While(Func<bool> condition) => new Asked(condition);
}
