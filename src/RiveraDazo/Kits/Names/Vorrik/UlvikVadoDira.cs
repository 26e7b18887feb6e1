// The library under the names of the worm game. VorqLevelMgr and VorqSfxMgr are classes of the game itself, over the shared
// ones. Its progress manager implements IForceFail and IRunStart: the host's forced loss and the first tap reach it so.
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikVadoDira
{
    public sealed class Copy : ICopy { public static float presetGap => 0.15f; }

    public class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>;
    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy>;
}

namespace RiveraDazo.UlvikVadoDira.Vorrik
{
    public class VorqGame : VorqGame<Copy>
    {
        /// <summary>A manager of this root, whichever is the current one.</summary>
        public Component GetMgrByName2(string name)
        {
            if (mgrDict.TryGetValue(name, out Kits.Vorrik.IVorqSingleton manager)) return manager as Component;
            Log.Warning("mgr not exist : " + name);
            return null;
        }
    }
}
