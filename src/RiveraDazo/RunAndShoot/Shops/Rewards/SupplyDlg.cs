/*
 * Offers gold for a film, the more the further the player has come. The amount is worked out on
 * opening and kept, so CallBack pays what the label shows.
 */
namespace RunAndShootEnter;

/// <summary>There was not enough gold: some comes for a film.</summary>
public class SupplyDlg : PopUp
{
    public Label goldNumberText;
    int goldNumber;

    public override void OnEnable()
    {
        goldNumber = GetGoldNumber();
        goldNumberText.text = Common.ConvertIntToString(goldNumber);
        base.OnEnable();
    }

    public int GetGoldNumber()
    {
        int floor = 20 * GameMgr.Instance.HeightestLevel + GameMgr.Instance.CurRank - 20;
        // Level 2, rank 3 is floor 23: 150 * 1.2^17, cut to 3327. Level 3, rank 1 is floor 41:
        // 3000 * 41 - 65000 = 58000.
        return floor < 6 ? 150 : floor <= 34 ? (int)(150 * MathF.Pow(1.2f, floor - 6)) : 3000 * floor - 65000;
    }

    public void Btn_OnGetClick() => SDKControl.Instance.ShowAd(AdType.VIDEO, "22", CallBack);
    public void Btn_OnExitClick() => Shut();

    public void CallBack(bool isSuccess)
    {
        Clock.timeScale = 1;
        if (!isSuccess) return;
        CurrencyMgr.Instance.AddCurrency(CurrencyType.Gold, goldNumber);
        UIAnimPool.Instance.CreateGoldEffect();
        Shut();
    }
}
