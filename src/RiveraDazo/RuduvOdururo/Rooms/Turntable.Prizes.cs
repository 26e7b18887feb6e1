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
                Chests.Tell(1, string.Format(texts.wheelGunText, rank), 0, 0, then);
                break;
        }
        if (!isTwo) adBtn.interactable = true;
    }

    static void Pay(int kind, string text, int diamonds, Action then)
    {
        Chests.Tell(kind, string.Format(text, diamonds), diamonds, 0, then);
        UIManager.Instance.ShowDlg<TopDlg>(null);
    }

    /// <summary>Opens the chest that the counter has reached.</summary>
    public void Reward()
    {
        switch (data.tableNum)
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
}
