/*
 * Pays the prize of the sector at which the wheel has stopped. RewardInfo first settles whether a
 * chest is due, at a count of 5, 10 or 20, then hands out the prize and passes Reward along as the
 * follow-up.
 */
using System.Collections;

namespace RuduvOdururoEnter;

// What the wheel pays.
public partial class Turntable
{
    IEnumerator RewardInfo()
    {
        yield return null;
        isSpinning = false;
        isTwo = data.tableNum is 5 or 10 or Round;
        // The chest opens when the player has closed the news of his prize.
        Action then = isTwo ? Reward : null;
        // Twelve sectors hold six prizes twice: index 8 leaves 2, the income, and index 11 leaves
        // 5, a gun of rank num4.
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
}
