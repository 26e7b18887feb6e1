namespace ZizedOzoziru.QoppGame;

/// <summary>Where the battle would let the phone tremble. It does not. (The name is fixed.)</summary>
public static class VibratetUtil
{
    static int _vibrateOff = 1;

    /// <summary>Milliseconds without and with.</summary>
    public static readonly long[] ls = [0, 20];

    public static int GetVibrateOff() => _vibrateOff;
    public static void SetVibrateOff(int off) => _vibrateOff = off;
    public static void Vibratet() { }
}
