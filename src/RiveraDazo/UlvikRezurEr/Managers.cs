using RiveraDazo.UlvikRezurEr.UI;
using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>The managers of the running game, and the short sounds and haptics that its things use.</summary>
static class Managers
{
    public static ProgressMgr progress => VorqGame.GetMgr<ProgressMgr>();
    public static VorqLevelMgr levels => VorqGame.GetMgr<VorqLevelMgr>();
    public static RezurErInputMgr input => VorqGame.GetMgr<RezurErInputMgr>();
    public static CameraMgr cameras => VorqGame.GetMgr<CameraMgr>();
    public static UIMgr ui => VorqGame.GetMgr<UIMgr>();

    /// <summary>Once, on a source that is free for others a second later.</summary>
    public static void Play(string sound) => VorqGame.GetMgr<VorqSfxMgr>().PlaySfxForAWhile(sound, 1, 1);

    public static void Feel(HapticType preset) => VorqGame.GetMgr<VibrationMgr>().PlayPreset(preset);
}
