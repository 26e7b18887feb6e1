using RiveraDazo.Kits.ZivaraRurizu;
using vusk;

namespace ZivaraRurizuMiniGame;

/// <summary>Ropes: carry plugs from place to place until no rope crosses another.</summary>
public class ZivaraRurizuEnter : RopeEntry<ZivaraRurizuEnter>
{
    /// <summary>Of the sounds, also in the game with the dolls.</summary>
    public static float effectVolume { get => AudioManager.effectVolume; set => AudioManager.effectVolume = value; }

    protected override string key => "zivararurizu";

    protected override void LogIn(int levelId)
    {
        game.LoginInToGame(levelId);
        curGameState = GAME_STATE.PLAYING;
    }

    protected override object[] Result(bool won) => [won, won ? 100 : 0];

    public override void Reset()
    {
        if (LevelsManager.instance.Exists(out RiveraDazo.Kits.ZivaraRurizu.LevelsManager levels) && ((LevelsManager)levels)._placeParent.Exists(out PlaceParent finger)) finger.guid = 0;
        base.Reset();
    }
}
