using RiveraDazo.Kits.ZivaraRurizu;
using vusk;

namespace ZivaraRurizuDollMiniGame;

/// <summary>Dolls: free their hands by carrying plugs until no rope crosses another.</summary>
public class ZivaraRurizuDollEnter : RopeEntry<ZivaraRurizuDollEnter>
{
    protected override string key => "zivararurizudoll";

    protected override void Begin()
    {
        LoadTexts();
        Announce();
    }

    protected override void Copied() => Persist(zivaraRurizuGameObject);

    protected override void LogIn(int levelId) => ((ZivaraRurizuGame)game).LoginInToGame(levelId, () =>
    {
        // It may have been paused or given up in the meantime.
        if (curGameState == GAME_STATE.LOADING) curGameState = GAME_STATE.PLAYING;
    });

    protected override object[] Result(bool won) => [0, won, won ? 100 : 0];
}
