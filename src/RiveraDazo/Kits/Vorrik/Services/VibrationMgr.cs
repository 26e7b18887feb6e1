using vusk.MiniGameBase;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Plays haptics while the game runs smoothly enough for them.</summary>
public abstract class VibrationMgr<C> : VorqMonoSingleton<C, VibrationMgr<C>> where C : ICopy
{
    public float minFps = 35;
    public bool isOn = true;
    [NotStored] public FpsMgr<C> _fpsMgr;

    bool MayPlay()
    {
        if (!isOn) return false;
        if (VorqGame<C>.Instance != null && _fpsMgr == null) _fpsMgr = VorqGame<C>.GetMgr<FpsMgr<C>>();
        return _fpsMgr == null || minFps <= _fpsMgr.fps;
    }

    public void PlayEmphasis(float strengh, float frequency) { if (MayPlay()) MiniVibration.PlayEmphasis(strengh, frequency); }
    public void PlayConstant(float strengh, float frequency, float duration) { if (MayPlay()) MiniVibration.PlayConstant(duration, strengh, frequency); }
    public virtual void PlayPreset(HapticType presetType) { if (MayPlay()) MiniVibration.PlayPreset((MiniVibration.PresetType)(int)presetType); }
}
