// The library under the names of the worm game. VorqLevelMgr and VorqSfxMgr are classes of the game itself, over the shared
// ones. Its progress manager implements IForceFail and IRunStart: the host's forced loss and the first tap reach it so.
using System;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikVadoDira
{
    public sealed class Copy : ICopy { public static float presetGap => 0.15f; }

    public class VorqGameEntry : VorqGameEntry<Copy>;
    public class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>;

    public class VorqLevel : VorqLevel<Copy>;
    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy>;
    public class VorqLocalizer : VorqLocalizer<Copy>;
    public class InputMgr : InputMgr<Copy>;

    public class VorqGamePath : VorqGamePath<Copy>
    {
        public const string GameName = "UlvikVadoDira", EOPOutlineFill = "Hidden/RiveraDazo/UlvikVadoDira/EPO/Fill/";
    }
}

namespace RiveraDazo.UlvikVadoDira.Refer
{
    [Serializable] public class VorqReferObject : Kits.Vorrik.Refer.VorqReferObject;
    public class VorqReferSo : Kits.Vorrik.Refer.VorqReferSo;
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

    public interface IEventSuber : Kits.Vorrik.IEventSuber;

    public abstract class VorqMono : VorqMono<Copy>;
    public abstract class VorqMonoSingleton<T> : VorqMonoSingleton<Copy, T> where T : VorqMonoSingleton<Copy, T>;

    public class DelegateMgr : DelegateMgr<Copy>;
    public class AllDelegate : Kits.Vorrik.AllDelegate;
    public class FpsMgr : FpsMgr<Copy>;
    public class VorqPlugin : Kits.Vorrik.VorqPlugin;

    public class VorqPoolMgr : VorqPoolMgr<Copy>;

    public class VorqLoadingHelper : Kits.Vorrik.VorqLoadingHelper;
    public class VorqLoadingRefer : Kits.Vorrik.VorqLoadingRefer;
    public class VorqReferCollection : Kits.Vorrik.VorqReferCollection;
    [Serializable] public class VorqReferCollectionData : Kits.Vorrik.VorqReferCollectionData;
    public class VorqReferCollectionDataComparer : Kits.Vorrik.VorqReferCollectionDataComparer;
}
