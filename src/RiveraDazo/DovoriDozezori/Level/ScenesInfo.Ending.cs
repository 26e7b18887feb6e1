/*
 * Carries a board from its last blow to the next level or the end of the game. TestGameOver starts
 * a chain: OutTime5 opens the doors, OutTime4 books the progress, and OutTime1 leads to OutTime3,
 * which reports a finished scene and closes. If the scene goes on, the hero's arrival at the exit
 * calls LoadIngAnimBack1, which starts the next level or closes after the lessons. OutTime2
 * handles a fall. The steps share unLockScenes and the counters in AppData, so their order
 * matters.
 */
using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>From the last blow to the client's answer, and back on his feet after a fall in a lesson.</summary>
public partial class ScenesInfo
{
    /// <summary>A moment after the hero has been set up.</summary>
    public IEnumerator OutTime()
    {
        yield return Wait.Seconds(0.05f);
        Init();
    }

    public bool TestGameOver()
    {
        // On a board without enemies 0 is not less than 0, so it is over at once.
        if (killEnemyNum < allKillEnemyNum) return false;
        SDKControl.Instance.DoStatisticsLevel(1, LevelStatus.Finish);
        StartTask(OutTime5());
        return true;
    }

    IEnumerator OutTime5()
    {
        // The frame's wait lets a fall in the same frame as the last blow show in dieBool; then no
        // door opens and nothing is booked.
        yield return null;
        if (PlayerControl.instance.dieBool) yield break;
        StartTask(OutTime4());
        GroundInfo.instance.OpenDoor(false);
    }

    IEnumerator OutTime4()
    {
        // Cleared before the wait, so that no answer from an earlier board is read meanwhile.
        unLockScenes = false;
        yield return Wait.Seconds(0.2f);
        AppData data = thisAppData;
        PlayerControl player = PlayerControl.instance;
        // The level's name is kept as a key in Preferences, so winning it again does not count
        // twice.
        if (data.teachingBool && Preferences.GetText(lv_id_Name) != "true")
        {
            Preferences.SetText(lv_id_Name, "true");
            data.scenesLevelOK[themeIndex]++;
        }
        CallLater(nameof(OutTime1), 0.6f);
        player.gameStart = false;
        // Tested before teaching goes up: at 3 the level number stays, at 5 it moves on.
        if (data.teaching > 3 && !scenesMax) data.lv_Id++;
        data.teaching++;
        // Reads the count after the addition above: with 30 levels, the win that turns 29 into 30
        // finishes the scene.
        if (data.scenesLevelOK[themeIndex] >= data.scenesLevelAll[themeIndex]) player.gameResult = unLockScenes = true;
        if (data.lv_Id > 3) data.haveInterBool = true;
    }

    public void OutTime1() => CallLater(nameof(OutTime3), 1.65f);

    /// <summary>
    /// Comes 1.65 seconds after OutTime1, so about 2.45 seconds after the doors open.
    /// </summary>
    public void OutTime3()
    {
        killNum = 0;
        if (unLockScenes)
        {
            Log.Info("过关了");
            DovoriDozezoriEnter.Instance.Finish();
            StartTask(Close1());
        }
        else UIManager.instance.firstBool = false;
        RunDlg.instance.bossTipAnim.gameObject.SetActive(false);
    }

    /// <summary>The game closes by itself; the client goes on from there.</summary>
    static IEnumerator Close1()
    {
        yield return Wait.Seconds(1.5f);
        App.instance.OnClose();
    }

    /// <summary>The hero has reached the exit.</summary>
    public void LoadIngAnimBack1()
    {
        // The scene is won, and OutTime3 does the closing; a next level must not start beneath it.
        if (unLockScenes) return;
        AppData data = thisAppData;
        // A lesson that began with teaching 1 stands at 2 by now and goes on. One that began with
        // 3 stands at 4 and ends the game here, as does any level once teachingBool is set.
        if (data.teaching != 4 && !data.teachingBool)
        {
            StartGame();
            return;
        }
        PlayerControl.instance.gameResult = true;
        data.teachingBool = true;
        Log.Info("结束游戏");
        App.instance.OnClose();
    }

    /// <summary>The next level, where the game goes on by itself.</summary>
    public void StartGame()
    {
        killNum = totaldamage = 0;
        RunDlg run = RunDlg.instance;
        PlayerControl player = PlayerControl.instance;
        UIManager.instance.ShowDlg<TopLevelsDlg>(null);
        TopLevelsDlg.instance.Init(true);
        UIManager.instance.ShowDlg<RunDlg>(null);
        run.RefreshNowLv();
        UIManager.instance.firstBool = false;
        player.Init(0);
        run.Init();
        player.HideShield();
        run.lvMoneyNum = 0;
        // The run starts only from the camera's callback, when the hero's own camera is switched
        // off.
        player.mCameraMove(() =>
        {
            player.uiPlayerCamera.SetActive(false);
            run.StartGame();
        }, CameraState.End);
        player.Recovery();
    }

    /// <summary>The hero fell.</summary>
    public IEnumerator OutTime2()
    {
        yield return Wait.Seconds(2);
        PlayerControl player = PlayerControl.instance;
        // Init sets 5 outside the first two levels, so a fall there loses the game; with 1 or 2 he
        // is reborn on the same board, its kills still counted.
        if (thisAppData.teaching >= 4)
        {
            DovoriDozezoriEnter.Instance.Lose();
            player.gameStart = false;
            yield break;
        }
        player.BeReborn();
        player.uiPlayerCamera.SetActive(false);
        // Hero and enemies are set going together again, and the buttons are freed.
        player.gameStart = EnemyPool.instance.aiMoveBool = true;
        RunDlg.instance.preventBtnBool = false;
        if (thisAppData.teaching == 3) RunDlg.instance.runCountDown.Init(true);
        // The last one may have fallen together with him.
        StopOnceAllAreDown();
    }
}
