/*
 * Handles the result dialog's buttons, which raise the gold by a factor or just close the dialog.
 * Refresh has already paid the plain gold, so the film callbacks go through Seen to
 * AwardGoldMutiple, which pays only the difference. Both ways end in FirstPanelContinue, which
 * waits for the mask and returns home. It shares isStopInput with FirstPanelControl, which unlocks
 * the buttons when the panel opens.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>More gold for a film, and the way on.</summary>
public partial class ResultDlg
{
    /// <summary>For the longer film. (The name is fixed.)</summary>
    public int mutiple = 3;

    /// <summary>The dialog is about to close.</summary>
    bool isStopInput;

    public void AwardGoldMutiple(int mul)
    {
        TaskMgr.Instance.UpdateTask(2, 1);
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        // With 100 gold and a factor of 3 this adds 200, while the label shows the full 300.
        CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, gold * (mul - 1));
        Write(awardGoldText, gold * mul);
        StartTask(FirstPanelContinue(MaskDynamicMgr.Instance.ShowMaskEffect()));
    }

    public void Btn_OnGudieFreeDoubleClick()
    {
        if (isStopInput) return;
        GuideMgr.Instance.OnCloseGuideDlgAction?.Invoke();
        AwardGoldMutiple(2);
    }

    public void Btn_OnVedioDoubleAwardClick()
    {
        if (isStopInput) return;
        SDKControl.Instance.ShowAd(AdType.VIDEO, "25", CallBack);
        SDKControl.Instance.DoStatistics("006_结算界面", "结算双倍金币点击");
    }

    public void Btn_OnVedioMaxAwardClick()
    {
        if (!isStopInput) SDKControl.Instance.ShowAd(AdType.VIDEO, "17", CallBack_Max);
    }

    public void CallBack(bool isSuccess) => Seen(isSuccess, 2);
    public void CallBack_Max(bool isSuccess) => Seen(isSuccess, mutiple);

    void Seen(bool isSuccess, int mul)
    {
        // Done in both cases, so a failed film too leaves the clock at normal speed.
        Clock.timeScale = 1;
        if (isSuccess) AwardGoldMutiple(mul);
    }

    public void FirstPanelContinueClick()
    {
        if (isStopInput) return;
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        StartTask(FirstPanelContinue(MaskDynamicMgr.Instance.ShowMaskEffect()));
    }

    public IEnumerator FirstPanelContinue(float waitTime)
    {
        // Set before the wait, so that clicks during it can't pay or close again.
        isStopInput = true;
        yield return Wait.Seconds(waitTime);
        FristPanel.SetActive(false);
        gameObject.SetActive(false);
        referee.GoBackHomeWindow((int)RoadType.normal);
        if (gold > 0) UIAnimaPool_2.Instance.CreateGoldEffect();
    }
}
