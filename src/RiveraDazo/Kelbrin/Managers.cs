/*
 * Looks each manager up through VorqGame at every access and stores none here.
 */
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>The managers of the running game.</summary>
static class Managers
{
    public static ProgressMgr progress => VorqGame.GetMgr<ProgressMgr>();
    public static KelbrinLevelMgr levels => VorqGame.GetMgr<KelbrinLevelMgr>();
    /// <summary>
    /// Read through levels each time, so a reference that a caller keeps does not follow when
    /// curLevel changes.
    /// </summary>
    public static KelbrinVorqLevel level => levels.curLevel;
    public static ConfigMgr config => VorqGame.GetMgr<ConfigMgr>();
    public static CameraMgr cameras => VorqGame.GetMgr<CameraMgr>();
    public static UIMgr ui => VorqGame.GetMgr<UIMgr>();
    public static KelbrinSfxMgr sounds => VorqGame.GetMgr<KelbrinSfxMgr>();
    public static KelbrinVfxMgr effects => VorqGame.GetMgr<KelbrinVfxMgr>();
}
