/*
 * Runs the parking game inside the client. Loaded keeps the prefab, and StartGame copies it afresh
 * for each run, so that nothing of the last run remains. Begin then puts the level into the copy
 * and hands the panels two callbacks, through which a result or a wish to replay comes back.
 */
using RiveraDazo.Kits;
using vusk;

namespace PimzoParkingMaster;

/// <summary>Parking paths: draw each car's way to the spot of its colour. All cars set out together, and may meet.</summary>
public class PimzoParkingMasterEnter : GameEntry<PimzoParkingMasterEnter>
{
    /// <summary>Before the level's number, in the player's language.</summary>
    public string levelWord = "LEVEL - ";

    GameObject goAsset, gameLevel;
    object[] finishArgs;

    protected override string template => "riveradazo/pimzoparkingmaster/prefab/parkingmaster.prefab";
    protected override bool pauseStopsTime => true;
    protected override object[] Result(bool won) => won ? [true, true, 100] : [false, false, 0];

    protected override void Loaded(EngineObject asset)
    {
        if (asset == null)
        {
            Missing();
            return;
        }
        goAsset = (GameObject)asset;
        StartGame();
    }

    void StartGame()
    {
        Quality.shadows = true;
        // The old copy must be gone first: each car's Start searches by type and tag, and would
        // find the old cars and markers too.
        if (gameObj != null) DestroyNow(gameObj);
        gameObj = Copy(goAsset);
        Begin();
    }

    protected override void Begin()
    {
        state = GAME_STATE.PLAYING;
        GameObject[] levels = gameObj.GetComponent<LevelAssets>().levels;
        // Levels count from 1. With three levels, 3 takes levels[2], while 0 and 4 remove the copy
        // and are refused.
        if (levelId < 1 || levelId > levels.Length)
        {
            DestroyNow(gameObj);
            RefuseLevel();
            return;
        }
        gameLevel = Copy(levels[levelId - 1], gameObj.transform);
        IngameUi.levelId = levelId;
        var ui = gameObj.GetComponentInChildren<IngameUi>();
        ui.coinscount.gameObject.SetActive(false);
        ui.coinspos.gameObject.SetActive(false);
        (ui.levelWord, ui.messager, ui.replayer) = (levelWord, OnMessage, OnReplayer);

        GameObject view = gameLevel.transform.Find("Main Camera").gameObject;
        view.GetComponent<SoundListener>().enabled = false;
        view.SetActive(true);
    }

    void OnMessage(object[] args)
    {
        finishArgs = args;
        // Compared as text, so the number 100 and the string "100" both win; anything else fails.
        if (Convert.ToString(finishArgs[1]) == "100") Finish();
        else Fail();
    }

    void OnReplayer(object[] args) => Reset();

    void Finish()
    {
        Log.Info("Finish3");
        EndGame();
        End(true);
    }

    public override void Fail()
    {
        // A run that is already finished cannot fail afterwards.
        if (state == GAME_STATE.FINISH) return;
        EndGame();
        base.Fail();
    }

    /// <summary>The run is over. The level stays in sight below the client's card until it is closed, but takes no more touches.</summary>
    void EndGame()
    {
        Clock.timeScale = 1;
        if (gameLevel == null) return;
        // A disabled car gets no LateUpdate, so it neither follows the finger nor drives on.
        foreach (PathCar car in gameLevel.GetComponentsInChildren<PathCar>()) car.enabled = false;
    }

    protected override void Restart()
    {
        Log.Info("Reset-----------");
        if (goAsset != null) StartGame();
    }

    public override void Resume()
    {
        base.Resume();
        if (gameObj != null) gameObj.SetActive(true);
    }

    public override void Suspend()
    {
        if (gameObj != null) gameObj.SetActive(false);
        base.Suspend();
    }

    public override void Close()
    {
        // A restart that comes after this finds no asset and starts nothing.
        goAsset = null;
        AudioManager.End();
        base.Close();
    }
}
