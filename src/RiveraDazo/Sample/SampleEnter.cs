using RiveraDazo.Kits;
using vusk;

namespace Sample;

/// <summary>Tower: tap to drop the sliding block; what hangs over is cut off, and a miss loses.</summary>
public class SampleEnter : GameEntry<SampleEnter>
{
    const string Folder = "riveradazo/sample/";

    protected override string template => Folder + "game.prefab";

    protected override void Begin() => loader(Folder + "level" + levelId + ".asset", asset =>
    {
        if (asset is not SampleLevel level)
        {
            RefuseLevel();
            return;
        }
        Clock.timeScale = 1;
        state = GAME_STATE.PLAYING;
        gameObj.GetComponent<TowerGame>().Begin(level, won => Finish(won, 51, won ? "Win" : "Fail"));
    });

    protected override void Finish(bool won, int value, string logged)
    {
        if (state != GAME_STATE.FINISH) base.Finish(won, value, logged);
    }

    public override void Reset() => Open(levelId, loader, messager);

    public override void Pause()
    {
        base.Pause();
        Clock.timeScale = 0;
    }

    public override void Resume()
    {
        base.Resume();
        Clock.timeScale = 1;
    }
}
