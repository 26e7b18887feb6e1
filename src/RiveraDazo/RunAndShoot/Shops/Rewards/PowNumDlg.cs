/*
 * Gives 15 power for a film and counts the film towards task 2. A failed film changes nothing and
 * leaves the dialog open.
 */
namespace RunAndShootEnter;

/// <summary>More power for a film.</summary>
public class PowNumDlg : PopUp
{
    public override void OnEnable()
    {
        base.OnEnable();
        SDKControl.Instance.DoStatistics("010_体力弹窗", "体力弹窗出现");
    }

    public void GetPowByWatchVideo()
    {
        SDKControl.Instance.ShowAd(AdType.VIDEO, "23", CallBack);
        SDKControl.Instance.DoStatistics("010_体力弹窗", "体力弹窗点击");
    }

    public void CallBack(bool isSuccess)
    {
        Clock.timeScale = 1;
        if (!isSuccess) return;
        TaskMgr.Instance.UpdateTask(2, 1);
        UIAnimPool.Instance.CreatePowNumEffect();
        PowMgr.Instance.curPow += 15;
        // Switched off at once here, while the exit button goes through Shut.
        gameObject.SetActive(false);
    }

    public void Btn_OnExitClick() => Shut();
}
