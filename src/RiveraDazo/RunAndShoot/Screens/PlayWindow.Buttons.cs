using System.Collections;

namespace RunAndShootEnter;

/// <summary>Its buttons, the pause and the offer to revive.</summary>
public partial class PlayWindow
{
    RunningTask countDownCorotinue;

    /// <summary>Seconds of the offer that are over, and all of them.</summary>
    float curTime;
    public float totalTime = 5;

    static void Click() => SoundSys.Instance.PlaySoundByType(SoundType.Button);

    public void Btn_OnMoveClick() => PlayerController.Instance.InputMoveSelf();
    public void Btn_OnAttackClick() => PlayerController.Instance.AttackSelf();

    public void Btn_OnPauseClick() => SetPaused(true);

    public void Btn_OnContinueClick()
    {
        SetPaused(false);
        PlayerController.Instance.TakeUpgrades();
    }

    // Time goes on: all that moves asks whether a run does.
    void SetPaused(bool isPaused)
    {
        GameMgr.Instance.isPlaying = !isPaused;
        ShowPause(isPaused);
        Click();
    }

    /// <summary>Raised arms and hammers stay where they are.</summary>
    void ShowPause(bool isPaused)
    {
        stopPanel.SetActive(isPaused);
        foreach (Component one in new Component[] { SceneGen.Instance, PlayerController.Instance })
            foreach (ClipPlayer clips in one.GetComponentsInChildren<ClipPlayer>()) clips.speed = isPaused ? 0 : 1;
    }

    /// <summary>Back to the start, where the next run begins.</summary>
    public void Btn_OnReturnMainWindowClick()
    {
        referee.GoBackHomeWindow((int)RoadType.normal);
        Click();
    }

    /// <summary>The client opens the level anew.</summary>
    public void OnRestartGame()
    {
        GameMgr.Instance.isPlaying = false;
        Launch.Instance.OnReset();
    }

    public void OpenRevivePanel()
    {
        revivePanel.SetActive(true);
        percentText.gameObject.SetActive(false);
        countDownCorotinue = StartTask(ReviveCountDown());
    }

    public IEnumerator ReviveCountDown()
    {
        yield return null;
        circleImage.fillAmount = 1;
        for (curTime = 0; curTime < totalTime; curTime += Clock.deltaTime)
        {
            circleImage.fillAmount = 1 - curTime / totalTime;
            yield return null;
        }
        GoToResultDlg();
    }

    public void Btn_OnReviveClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "10", CallBack);

    public void CallBack(bool _isSuccess)
    {
        Clock.timeScale = 1;
        if (_isSuccess) StartTask(StartPlayCountDown());
    }

    public IEnumerator StartPlayCountDown()
    {
        StopTask(countDownCorotinue);
        revivePanel.SetActive(false);
        PlayerController.Instance.RevertPlayerPosition();
        yield return null;
        PlayerController.Instance.Revive();
    }

    public void Btn_OnCancelClick() => GoToResultDlg();

    public void GoToResultDlg()
    {
        StopTask(countDownCorotinue);
        revivePanel.SetActive(false);
        Launch.Instance.OnFail();
    }
}
