using System.Collections;

namespace RuduvOdururoEnter;

// What the wheel and its chests pay.
public partial class Turntable
{
    IEnumerator RewardInfo()
    {
        yield return null;
        isSpinning = false;
        isTwo = data.tableNum is 5 or 10 or Round;
        // The chest opens when the player has closed the news of his prize.
        Action then = isTwo ? Reward : null;
        switch (index % 6)
        {
            case 0:
                Pay(5, texts.wheelDiamondsText, 50, then);
                break;
            case 2:
                Pay(4, texts.wheelIncomeText, 0, then);
                break;
            case 4:
                Pay(5, texts.wheelDiamondsText, 100, then);
                break;
            default:
                int rank = (index % 6) switch { 1 => num2, 3 => num3, _ => num4 };
                AirportManager.Instance.BuyPlaneGiftBox(rank);
                Tell(1, string.Format(texts.wheelGunText, rank), 0, 0, then);
                break;
        }
        if (!isTwo) adBtn.interactable = true;
    }

    static void Pay(int kind, string text, int diamonds, Action then)
    {
        Tell(kind, string.Format(text, diamonds), diamonds, 0, then);
        UIManager.Instance.ShowDlg<TopDlg>(null);
    }

    static void Tell(int kind, string text, double diamonds, double coins, Action then)
    {
        UIManager.Instance.ShowDlg<RewardTip>(null);
        RewardTip.Instance.Show(kind, text, 0, diamonds, coins, true, then);
    }

    /// <summary>Opens the chest that the counter has reached.</summary>
    public void Reward()
    {
        switch (data.tableNum)
        {
            case 5:
                Open(coinAnima, () => PayChest(50000, false));
                break;
            case 10:
                Open(diaAnima, () => PayChest(100, true));
                break;
            case Round when isGetSkin:
                Open(skinAnima, PaySkin);
                break;
            case Round:
                Open(coinAnima2, () => PayChest(500000, false));
                break;
            default:
                adBtn.interactable = true;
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
            adBtn.interactable = true;
        }));
    }

    void PayChest(int amount, bool isDiamonds)
    {
        _num = Chest(amount);
        string written = UIManager.Instance.SetNumGUI(_num);
        if (isDiamonds) Tell(5, string.Format(texts.wheelDiamondsText, written), _num, 0, null);
        else Tell(0, string.Format(texts.wheelCoinsText, written), 0, _num, null);
        UIManager.Instance.ShowDlg<TopDlg>(null);
    }

    void PaySkin()
    {
        data.isLock[skinIndex] = 1;
        data.lockNum++;
        data.skinID = skinIndex;
        string name = ConfigManager.Instance.skinConfig.infos[skinIndex].name;
        SDKControl.Instance.DoStatistics((data.skinID + 37).ToString(), "角色" + name + "解锁");
        UIManager.Instance.ShowDlg<GetSkinDlg>(name);
        GetSkinDlg._instance.isMain = false;
        UIManager.Instance.UICaiDai();
        Wear(animators);
        Animator model = animators[skinIndex], companion = DressCdDance.Companion(model.transform);
        model.Play("winner0");
        if (companion != null) companion.Play("winner0");
        ShowPlayer.Instance.CheckCloth(data.skinID, false);
    }
}
