// The library under the names of the fish game. The classes that the game adds to (its levels, and the entry that chooses a
// game from its table) stand in the game itself, over the shared ones.
using System;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.ZadeDud
{
    public sealed class Copy : ICopy
    {
        public static Reach managers => Reach.AllBelow;
        public static Reach instances => Reach.Root;
        public static string noPaths => @"null Assets\RiveraDazo\ZadeDud";
    }

    public class VorqGameEntry : VorqGameEntry<Copy>;

    public class VorqLevel : VorqLevel<Copy>;
    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy>;
    public class VorqLocalizer : VorqLocalizer<Copy>;
    public class VorqSfxMgr : VorqSfxMgr<Copy> { protected override string poolName => "FSVfx"; }
    public class InputMgr : InputMgr<Copy>;

    public class VorqGamePath : VorqGamePath<Copy>
    {
        public const string GameName = "ZadeDud", EOPOutlineFill = "Hidden/RiveraDazo/ZadeDud/EPO/Fill/";
    }
}

namespace RiveraDazo.ZadeDud.Refer
{
    [Serializable] public class VorqReferObject : Kits.Vorrik.Refer.VorqReferObject;
    public class VorqReferSo : Kits.Vorrik.Refer.VorqReferSo;
}

namespace RiveraDazo.ZadeDud.Vorrik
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
