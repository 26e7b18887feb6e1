/*
 * Closes the library's generic classes over two marker types, so that tests can run two games in
 * one process. The runtime keeps static fields apart for each closed generic type, which is why
 * First and Second do not see each other's instance, events or pools. The derived classes add no
 * behaviour, except for Progress, which counts calls.
 */
using RiveraDazo.Kits.Vorrik;

namespace First
{
    public sealed class Copy : ICopy;
    public sealed class DelegateMgr : DelegateMgr<Copy>;
    public sealed class VorqPoolMgr : VorqPoolMgr<Copy>;
    public sealed class VorqGame : VorqGame<Copy>;
    public sealed class VorqGameEntry : VorqGameEntry<Copy>;
    public sealed class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>;

    public sealed class VorqLocalizeMgr : VorqLocalizeMgr<Copy>;
    public sealed class VorqLocalizer : VorqLocalizer<Copy>;
    public sealed class VorqLevel : VorqLevel<Copy>;
    public sealed class VorqLevelMgr : VorqLevelMgr<Copy, VorqLevel>;
    public sealed class VorqSfxMgr : VorqSfxMgr<Copy>;

    /// <summary>
    /// The game finds this through its type and, when a loss is forced, through IForceFail. The
    /// tests expect 1 in each counter, so a second call would show.
    /// </summary>
    public sealed class Progress : VorqMonoSingleton<Copy, Progress>, IForceFail
    {
        public int started, lost;

        public override void Start() => VorqGame.RegisterOnAsyncInited(() => started++);
        public void FireForceFailRun() => lost++;
    }
}

namespace Second
{
    public sealed class Copy : ICopy;
    public sealed class DelegateMgr : DelegateMgr<Copy>;
    public sealed class VorqGame : VorqGame<Copy>;
    public sealed class VorqGameEntry : VorqGameEntry<Copy>;
    public sealed class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>;
}
