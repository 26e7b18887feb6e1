using RiveraDazo.Kits;
using vusk;

namespace vuskPimzoZadiEnter;

/// <summary>Ball chain: shoot balls into a chain that rolls towards a hole; three alike in a row burst.</summary>
public class PimzoZadiEnter : GameEntry<PimzoZadiEnter>
{
    // The folder is called differently than the classes; both names are fixed.
    public const string Folder = "riveradazo/pimzozuma/";

    protected override string template => Folder + "prefab/_prefabs/dialogs/mainui.prefab";
    protected override bool pauseStopsTime => true;

    protected override object[] Result(bool won) => [won, won ? 100 : 0];

    public override void Open(int levelId, Action<string, Action<EngineObject>> loader, Action<string, object[]> messager)
    {
        LevelController.levelId = levelId;
        base.Open(levelId, loader, messager);
    }

    protected override void Begin() => state = GAME_STATE.PLAYING;

    public override void Pause()
    {
        // The result is told already: nothing is left to pause or to replay.
        if (state == GAME_STATE.FINISH) return;
        base.Pause();
        if (DialogController.instance != null) DialogController.instance.ShowDialog(DialogType.Pause, DialogShow.REPLACE_CURRENT);
    }

    public override void Resume()
    {
        if (gameObj != null) gameObj.SetActive(true);
        base.Resume();
        Clock.timeScale = 1;
        if (DialogController.instance != null) DialogController.instance.CloseCurrentDialog();
    }

    public override void Suspend()
    {
        base.Suspend();
        Clock.timeScale = 0;
        if (gameObj != null) gameObj.SetActive(false);
    }

    /// <summary>Every path is clear.</summary>
    public void Finish()
    {
        Log.Info("Finish");
        End(true);
    }

    /// <summary>The level's record is not there.</summary>
    public void MissLevel() => RefuseLevel();
}
