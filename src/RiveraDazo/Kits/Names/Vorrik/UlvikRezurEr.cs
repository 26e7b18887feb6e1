// The library under the names of the spilling game. Its level manager is a class of the game itself, over the shared one.
using System;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikRezurEr
{
    public sealed class Copy : ICopy
    {
        public static Reach managers => Reach.Scene;
        public static Reach instances => Reach.AllBelow;
        public static string noPaths => @"null Assets\RiveraDazo\UlvikRezurEr";
    }

    public class VorqGameEntry : VorqGameEntry<Copy>;
    public class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>;

    public class VorqLevel : VorqLevel<Copy>;
    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy> { protected override string CodeOf(Language language) => "en"; }
    public class VorqLocalizer : VorqLocalizer<Copy>;
    public class InputMgr : InputMgr<Copy>;

    public class VorqGamePath : VorqGamePath<Copy>
    {
        public const string GameName = "UlvikRezurEr", EOPOutlineFill = "Hidden/RiveraDazo/UlvikRezurEr/EPO/Fill/";

        public VorqGamePath() => (PoolReferSo, savePath, FolderPath, AssetBundlePrefix) =
            ("Assets/RiveraDazo/UlvikRezurEr/Data/PoolReferSo.asset", "UlvikRezurEr_save", "Assets/RiveraDazo/UlvikRezurEr", "riveradazo/UlvikRezurEr/");
    }
}

namespace RiveraDazo.UlvikRezurEr.UI
{
    public class VorqSfxMgr : VorqSfxMgr<Copy>;
}

namespace RiveraDazo.UlvikRezurEr.Refer
{
    [Serializable] public class VorqReferObject : Kits.Vorrik.Refer.VorqReferObject;
    public class VorqReferSo : Kits.Vorrik.Refer.VorqReferSo;
}

namespace RiveraDazo.UlvikRezurEr.Vorrik
{
    public class VorqGame : VorqGame<Copy>;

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
