/*
 * Counts laps around the dice board and shows them. DiceItem calls RefreshProgress with 1 when the
 * piece touches the start square, and OnShow calls it with 0 to redraw. Laps 5, 10 and 25 stop
 * automatic throws and call Reward; after the last of them the count returns to 0 and MultiplyNum
 * rises, which raises what the squares pay.
 */
namespace RuduvOdururoEnter;

// Laps, and the chests that they open.
public partial class DiceDlg
{
    /// <summary>Diamonds for eight dice.</summary>
    const int Price = 200;

    const int Round = 25;

    protected override int count => data.NowProgressNum;
    protected override int round => Round;
    protected override Button next => PlayBtn;

    /// <param name="num">Laps more.</param>
    public void RefreshProgress(int num)
    {
        if (num != 0 && isPlaying)
        {
            diceDemo.StartTask(diceDemo.RefreshBoardItemOriColor());
            diceDemo.PlayCaidai();
            data.NowProgressNum += num;
            if (data.NowProgressNum is 5 or 10 or Round)
            {
                PlayBtn.interactable = false;
                SetToggleState(false);
                Reward();
            }
            // This comes after the chest check, which would otherwise see 0 instead of 25.
            if (data.NowProgressNum >= Round)
            {
                data.NowProgressNum = 0;
                data.MultiplyNum++;
                diceDemo.RefreshRewards();
            }
        }
        image_Progress.fillAmount = data.NowProgressNum / (float)data.TotalProgressNum;
        text_ProgressNum.text = string.Format(RuduvOdururoEnter.Instance.lapsText, data.NowProgressNum, data.TotalProgressNum);
    }

    protected override void Paid()
    {
        SDKControl.Instance.ShowAd(AdType.INTERSTITIAL, "interstitial_4", null);
        SDKControl.Instance.DoStatistics("35", "获得额外奖励次数");
    }
}
