using RiveraDazo.Kits;
using vusk;

namespace Sample;

/// <summary>Tower: tap to drop the sliding block; what hangs over is cut off, and a miss loses.</summary>
public class SampleEnter : GameEntry<SampleEnter>
{
    const string Folder = "riveradazo/sample/";

    /// <summary>What an exact drop is called.</summary>
    public string exact = "";

    /// <summary>When the first block was dropped.</summary>
    public float started;

    protected override float played => Clock.time - started;
    protected override string template => Folder + "game.prefab";
    protected override bool pauseStopsTime => true;

    protected override void Begin() => loader(Folder + "level" + levelId + ".asset", asset =>
    {
        if (asset is not SampleLevel level)
        {
            RefuseLevel();
            return;
        }
        gameObj.GetComponent<TowerGame>().Begin(level);
        state = GAME_STATE.PLAYING;
    });
}
