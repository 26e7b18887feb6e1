// The library under the names of the spilling game. VorqLevelMgr and VorqSfxMgr are classes of the game itself,
// over the shared ones.
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikRezurEr
{
    public sealed class Copy : ICopy
    {
        public static Reach managers => Reach.Scene;
        public static Reach instances => Reach.AllBelow;
        public static string noPaths => @"null Assets\RiveraDazo\UlvikRezurEr";
    }

    public class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>;
    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy> { protected override string CodeOf(Language language) => "en"; }

    public partial class VorqGamePath
    {
        public VorqGamePath() => (PoolReferSo, savePath, FolderPath, AssetBundlePrefix) =
            ("Assets/RiveraDazo/UlvikRezurEr/Data/PoolReferSo.asset", "UlvikRezurEr_save", "Assets/RiveraDazo/UlvikRezurEr", "riveradazo/UlvikRezurEr/");
    }
}

namespace RiveraDazo.UlvikRezurEr.Vorrik
{
    public class VorqGame : VorqGame<Copy>;
}
