using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>The managers of the running game, and the short sounds and haptics that all its pieces use.</summary>
static class Managers
{
    public static GridMgr grid => VorqGame.GetMgr<GridMgr>();
    public static ProgressMgr progress => VorqGame.GetMgr<ProgressMgr>();
    public static VorqLevelMgr levels => VorqGame.GetMgr<VorqLevelMgr>();
    public static UIMgr ui => VorqGame.GetMgr<UIMgr>();
    public static CameraMgr cameras => VorqGame.GetMgr<CameraMgr>();
    public static BgMgr background => VorqGame.GetMgr<BgMgr>();
    public static ConfigMgr config => VorqGame.GetMgr<ConfigMgr>();

    /// <summary>The worm of the level being played, also a hidden one.</summary>
    public static Worm worm => levels.curLevel == null ? null : levels.curLevel.GetComponentInChildren<Worm>(true);

    /// <summary>Plays a sound once. Where several are alike, one of them is drawn.</summary>
    /// <param name="name">With "{0}" in the place of the number.</param>
    public static void Play(string name, int from = 0, int to = 0) =>
        VorqGame.GetMgr<VorqSfxMgr>().PlaySfxForAWhile(string.Format(name, Chance.Range(from, to + 1)), 2, 1);

    public static void Feel(HapticType preset) => VorqGame.GetMgr<VibrationMgr>().PlayPreset(preset);
}
