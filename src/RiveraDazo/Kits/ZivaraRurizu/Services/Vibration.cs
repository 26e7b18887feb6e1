namespace ZivaraRurizuMiniGame;

/// <summary>Lets the device vibrate.</summary>
public static class Vibration
{
    static Tween running;

    public static void Vibrate() { }
    public static void Vibrate(long milliseconds) => Haptics.Vibrate(milliseconds / 1000f);

    /// <param name="pattern">Milliseconds of rest and of vibration in turn.</param>
    /// <param name="repeat">From where it goes on for ever, or -1.</param>
    public static void Vibrate(long[] pattern, int repeat)
    {
        Cancel();
        Next(0);

        void Next(int i)
        {
            if (i >= pattern.Length)
            {
                if (repeat < 0 || repeat >= pattern.Length || pattern.Skip(repeat).Sum() <= 0) return;
                i = repeat;
            }
            if (i % 2 == 1) Vibrate(pattern[i]);
            running = Tweens.Later(pattern[i] / 1000f, () => Next(i + 1)).RealTime();
        }
    }

    public static void Cancel() => running?.Stop();
    public static bool HasVibrator() => true;
}
