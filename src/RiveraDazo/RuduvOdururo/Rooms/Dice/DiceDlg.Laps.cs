namespace RuduvOdururoEnter;

// Laps, and the chests that they open.
public partial class DiceDlg
{
    /// <summary>Diamonds for eight dice.</summary>
    const int Price = 200;

    const int Round = 25;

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

    public void Reward()
    {
        switch (data.NowProgressNum)
        {
            case 5:
                Open(coinAnima, () => _num = Chests.Pay(50000, false));
                break;
            case 10:
                Open(diaAnima, () => _num = Chests.Pay(100, true));
                break;
            case Round when isGetSkin:
                Open(skinAnima, () => Chests.PaySkin(skinIndex));
                break;
            case Round:
                Open(coinAnima2, () => _num = Chests.Pay(500000, false));
                break;
            default:
                PlayBtn.interactable = true;
                break;
        }
    }

    void Open(ClipPlayer chest, Action then)
    {
        chest.Play("rewardAnima");
        UIManager.Instance.StartTask(UIManager.Instance.AnimListener(chest, "rewardAnima", () =>
        {
            then();
            FreshGot();
            Ref();
            PlayBtn.interactable = true;
            SDKControl.Instance.ShowAd(AdType.INTERSTITIAL, "interstitial_4", null);
            SDKControl.Instance.DoStatistics("35", "获得额外奖励次数");
        }));
    }

    public void Ref() => Chests.Write(coinReward, diaReward, coinReward2);

    public void FreshGot()
    {
        int skin = Chests.FindSkin();
        isGetSkin = skin >= 0;
        if (isGetSkin)
        {
            skinIndex = skin;
            _skin.sprite = GameInfo._instance.skins[skin];
        }
        skinAnima.gameObject.SetActive(isGetSkin);
        coinAnima2.gameObject.SetActive(!isGetSkin);
        gotCoin.SetActive(data.NowProgressNum >= 5);
        gotDia.SetActive(data.NowProgressNum >= 10);
        gotCoin2.SetActive(false);
        gotSkin.SetActive(false);
    }
}
