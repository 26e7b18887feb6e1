// The library under the names of the fish game. The classes that the game adds to (its levels, and the entry that chooses a
// game from its table) stand in the game itself, over the shared ones.
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.ZadeDud
{
    public sealed class Copy : ICopy
    {
        public static Reach managers => Reach.AllBelow;
        public static Reach instances => Reach.Root;
        public static bool setsFrameRate => false;
        public static string noPaths => @"null Assets\RiveraDazo\ZadeDud";
    }

    /// <summary>The fish games' tables have codes of their own.</summary>
    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy> { protected override string CodeOf(Language language) => base.CodeOf(language) == "zh" ? "CN" : "EN"; }

    public class VorqSfxMgr : VorqSfxMgr<Copy>
    {
        protected override string poolName => "FSVfx";

        /// <summary>Sources come back as the last sound left them: soft, or high.</summary>
        protected override void Prepare(SoundSource source) => (source.volume, source.pitch) = (1, 1);
    }
}

namespace RiveraDazo.ZadeDud.Vorrik
{
    public class VorqGame : VorqGame<Copy>;
}
