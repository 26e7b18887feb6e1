/*
 * Slides the bar of coins and diamonds in and out and answers its buttons. Counters fills the two
 * labels through _instance. A film for diamonds goes from OnBtnListener, which notes its kind in
 * idType, to AdDiaBack, which shows the reward.
 */
namespace RuduvOdururoEnter;

/// <summary>Coins and diamonds, at the top.</summary>
public class TopDlg : BaseDlg
{
    public static TopDlg _instance;

    public ClipPlayer anima;

    /// <summary>Rewards fly to these.</summary>
    public GameObject coinImg, diamondsImg;
    public Label coinCount, diamondsCount;

    /// <summary>The film that the player waits for: 0 for diamonds, 2 for another try.</summary>
    public int idType;

    public override void Awake() => _instance = this;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        anima.Play("TopQuitAnima");
    }

    public void Hide()
    {
        anima.Play("TopOutAnima");
        // OnHide is passed as the callback for the closing clip, so that the bar is not hidden
        // before it is seen to leave.
        StartTask(UIManager.Instance.AnimListener(anima, "TopOutAnima", OnHide));
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "AdDiaBtn":
                idType = 0;
                SDKControl.Instance.ShowAd(AdType.VIDEO, "------", AdDiaBack);
                break;
            case "AdReliveBtn":
                idType = 2;
                break;
            case "SetBtn":
                SDKControl.Instance.DoStatistics("5", "设置界面展示");
                UIManager.Instance.ShowDlg<SettingUpDlg>(null);
                break;
        }
    }

    public void AdDiaBack(bool success)
    {
        // idType is read when the film ends, not when it began: if "AdReliveBtn" has set it to 2
        // meanwhile, no diamonds are shown.
        if (!success || idType != 0) return;
        UIManager.Instance.ShowDlg<RewardTip>(null);
        RewardTip.Instance.Show(5, RuduvOdururoEnter.Instance.diamondTipText, 0, 20, 0, false, null);
    }
}
