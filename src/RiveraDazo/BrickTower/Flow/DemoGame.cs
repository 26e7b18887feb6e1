using RiveraDazo.Kits;
using vusk;

namespace BrickTower;

/// <summary>A game that plays nothing: its panel tries what the client asks of a game.</summary>
public class DemoGame : GameEntry<DemoGame>
{
    protected override string template => "riveradazo/demo/prefab/levelcomponents/minigame.prefab";

    protected override void Begin()
    {
        gameObj.GetComponentInChildren<LevelEnter>().Init(levelId, Commands());
        state = GAME_STATE.PLAYING;
    }

    /// <summary>There is nothing to build anew.</summary>
    protected override void Restart() { }
}
