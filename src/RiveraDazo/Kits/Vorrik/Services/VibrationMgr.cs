/*
 * Passes haptics on to MiniVibration if MayPlay agrees, which asks the switch and the latest frame
 * rate. Presets must also keep a gap of C.presetGap between them.
 */
using vusk.MiniGameBase;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Plays haptics while the game runs smoothly enough for them.</summary>
/// <typeparam name="C">The copy.</typeparam>
/// <typeparam name="TPreset">The copy's list of presets, numbered like the client's.</typeparam>
public abstract class VibrationMgr<C, TPreset> : VorqMonoSingleton<C, VibrationMgr<C, TPreset>> where C : ICopy where TPreset : struct, Enum
{
    public float minFps = 35;
    public bool isOn = true;
    [NotStored] public FpsMgr<C> _fpsMgr;
    float lastVibTime;

    bool MayPlay()
    {
        if (!isOn) return false;
        if (VorqGame<C>.Instance != null && _fpsMgr == null) _fpsMgr = VorqGame<C>.GetMgr<FpsMgr<C>>();
        // Without a frame rate manager haptics are allowed; with one, fps is 0 until its first
        // sample, so a positive minFps blocks them until then.
        return _fpsMgr == null || minFps <= _fpsMgr.fps;
    }

    public void PlayEmphasis(float strengh, float frequency) { if (MayPlay()) MiniVibration.PlayEmphasis(strengh, frequency); }
    /// <summary>
    /// MiniVibration takes the duration first, unlike this method.
    /// </summary>
    public void PlayConstant(float strengh, float frequency, float duration) { if (MayPlay()) MiniVibration.PlayConstant(duration, strengh, frequency); }

    public void PlayPreset(TPreset presetType)
    {
        if (Clock.time - lastVibTime < C.presetGap || !MayPlay()) return;
        MiniVibration.PlayPreset((MiniVibration.PresetType)Convert.ToInt32(presetType));
        // Noted only after a play, so a refused preset does not prolong the gap.
        lastVibTime = Clock.time;
    }
}
