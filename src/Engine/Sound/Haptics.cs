namespace Engine;

/// <summary>Vibration. A desktop has none, so calls are only recorded.</summary>
public static class Haptics
{
    const int Kept = 100;

    static readonly List<HapticCall> calls = new();

    /// <summary>The last hundred calls, the latest at the end.</summary>
    public static IReadOnlyList<HapticCall> record => calls;

    /// <summary>−1 none, 0 selection, 1 success, 2 warning, 3 failure, then impacts: 4 light, 5 medium, 6 heavy, 7 rigid, 8 soft.</summary>
    public static void PlayPreset(int preset) => Add(new HapticCall(HapticKind.Preset, preset));
    public static void PlayConstant(float amplitude, float frequency, float duration) => Add(new HapticCall(HapticKind.Constant, -1, amplitude, frequency, duration));
    public static void PlayEmphasis(float amplitude, float frequency) => Add(new HapticCall(HapticKind.Emphasis, -1, amplitude, frequency));

    /// <param name="duration">Seconds; 0 leaves it to the device.</param>
    public static void Vibrate(float duration = 0) => Add(new HapticCall(HapticKind.Vibration, duration: duration));

    static void Add(HapticCall call)
    {
        if (calls.Count == Kept) calls.RemoveAt(0);
        calls.Add(call);
    }

    internal static void Reset() => calls.Clear();
}
