/*
 * Passes vibration calls straight on to Haptics and keeps no state.
 */
namespace vusk.MiniGameBase;

/// <summary>Vibrations of the phone.</summary>
public static class MiniVibration
{
    public enum PresetType
    {
        None = -1,
        /// <summary>
        /// PlayPreset sends the bare number, so the order of these names matters: Selection is 0
        /// and SoftImpact is 8.
        /// </summary>
        Selection,
        Success,
        Warning,
        Failure,
        LightImpact,
        MediumImpact,
        HeavyImpact,
        RigidImpact,
        SoftImpact,
    }

    public static void PlayEmphasis(float amplitude, float frequency) => Haptics.PlayEmphasis(amplitude, frequency);
    /// <summary>
    /// Haptics takes the duration last, so the arguments change places here.
    /// </summary>
    public static void PlayConstant(float duration, float amplitude, float frequency) => Haptics.PlayConstant(amplitude, frequency, duration);
    public static void PlayPreset(PresetType presetType) => Haptics.PlayPreset((int)presetType);
}
