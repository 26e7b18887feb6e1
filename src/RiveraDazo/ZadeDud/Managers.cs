/*
 * Gives the game code short static names for its managers. Each property asks VorqGame.GetMgr
 * again on every read and keeps nothing here, so a manager must be obtainable there before its
 * property is used. Play and Feel go through the same lookup.
 */
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>The managers that all three games have, and the short sounds and haptics.</summary>
static class Managers
{
    public static ProgressMgr progress => VorqGame.GetMgr<ProgressMgr>();
    public static ConfigMgr config => VorqGame.GetMgr<ConfigMgr>();
    public static FishLevelMgr levels => VorqGame.GetMgr<FishLevelMgr>();
    /// <summary>
    /// Typed as the base class: rope code casts it to PRGameMgr to reach routes and fish data.
    /// </summary>
    public static ZadeDudGameMgr referee => VorqGame.GetMgr<ZadeDudGameMgr>();
    public static MessageCenter messages => VorqGame.GetMgr<MessageCenter>();
    public static UIMgr ui => VorqGame.GetMgr<UIMgr>();
    public static CameraMgr cameras => VorqGame.GetMgr<CameraMgr>();
    public static VfxMgr effects => VorqGame.GetMgr<VfxMgr>();
    public static FishSuitCache skins => VorqGame.GetMgr<FishSuitCache>();
    public static VorqSfxMgr sounds => VorqGame.GetMgr<VorqSfxMgr>();

    /// <summary>Plays a sound once.</summary>
    public static void Play(string name) => sounds.PlaySfx(name, false);

    public static void Feel(HapticType preset) => VorqGame.GetMgr<VibrationMgr>().PlayPreset(preset);
}
