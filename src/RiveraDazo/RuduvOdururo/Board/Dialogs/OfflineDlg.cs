/*
 * Works out the coins earned in the player's absence, shows them and pays them once or twice over.
 * OnShow stores the sum in tempCoin, and Pay reads it when a button is pressed or a film ends.
 */
using RiveraDazo.Kits;

namespace RuduvOdururoEnter;

/// <summary>What the guns earned while the player was away. Shown with "1" it pays for the time that the game lay behind other windows.</summary>
public class OfflineDlg : BaseDlg
{
    public Label offlineCoin;
    public GameObject freeBtn, adFreeBtn;
    public double tempCoin;

    /// <summary>They double it.</summary>
    public int needDiamonds = 30;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        AppData data = AppData.Instance;
        // This way takes the stored averageProfit and has no upper limit, unlike OfflineCoin.
        if (param is "1") tempCoin = data.averageProfit * (double)data.switchTime;
        else OfflineCoin();
        offlineCoin.text = SetNumGUI(tempCoin);
    }

    public void OfflineCoin()
    {
        AppData data = AppData.Instance;
        // Ids below 1 are no guns; UpgradeDlg, for one, adds -2 for a new place.
        List<int> guns = data.airIds.FindAll(id => id >= 1);
        // Without guns the stored average stays as it was.
        if (guns.Count > 0) data.averageProfit = GunItem.Income(guns);
        // Away for 9000 with a limit of 7200 and a profit of 5, the player gets 36000.
        tempCoin = Math.Min(data.outSpanTime, data.maxOutSpanTime) * (double)data.averageProfit;
    }

    public void OnBtnListener(object button)
    {
        AppData data = AppData.Instance;
        switch (((GameObject)button).name)
        {
            case "HideBtn":
                Pay(1);
                break;
            case "OfflineBtn":
                if (data.diamonds < needDiamonds)
                {
                    Log.Info("钻石不足...");
                    UIManager.Instance.ShowDlg<GetDiamDlg>(null);
                    // Leaves without Pay, so the dialog stays open and the sum can still be
                    // collected.
                    break;
                }
                data.diamonds -= needDiamonds;
                Pay(2);
                break;
            case "AdOfflineBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "----", isSeen =>
                {
                    if (!isSeen) Log.Info("失败....");
                    Pay(isSeen ? 2 : 0);
                });
                break;
            default:
                SoundManager.Instance.Play(SoundId.UIBtn);
                break;
        }
    }

    /// <summary>
    /// 0 pays nothing and only closes the dialog.
    /// </summary>
    void Pay(int times)
    {
        if (times > 0) MainLayer._instance.CoinCollect(times * tempCoin);
        UIManager.Instance.HideDlg<OfflineDlg>(false);
    }

    public string SetNumGUI(double num) => ShortNumber.WriteAny(num);
}
