/*
 * Offers coins for 100 diamonds or for a film, and both ways pay through Collect. A player with
 * too few diamonds is sent to GetDiamDlg instead.
 */
namespace RuduvOdururoEnter;

/// <summary>Coins are short: ten minutes' income for diamonds or a film.</summary>
public class GetCoinDlg : BaseDlg
{
    const int Price = 100, Seconds = 600;

    /// <summary>Pays with diamonds.</summary>
    public Button rewardBtn;

    public void OnBtnListener(object button)
    {
        switch (((GameObject)button).name)
        {
            case "HideBtn":
                Leave();
                break;
            case "ReceiveBtn":
                // The button stops taking presses before anything is paid, so a quick second press
                // cannot pay twice. OnHide makes it respond again.
                TakeHits(false);
                if (AppData.Instance.diamonds < Price)
                {
                    UIManager.Instance.ShowDlg<GetDiamDlg>(null);
                    break;
                }
                AppData.Instance.diamonds -= Price;
                Collect();
                Leave();
                break;
            case "AdReceiveBtn":
                // The dialog closes whether or not the film was seen; only the coins depend on it.
                SDKControl.Instance.ShowAd(AdType.VIDEO, "-----", isSeen =>
                {
                    if (isSeen) Collect();
                    Leave();
                });
                break;
            default:
                SoundManager.Instance.Play(SoundId.UIBtn);
                break;
        }
    }

    /// <summary>
    /// Multiplies averageProfit by 600, so a profit of 5 brings 3000 coins.
    /// </summary>
    static void Collect() => MainLayer._instance.CoinCollect(AppData.Instance.averageProfit * Seconds);
    static void Leave() => UIManager.Instance.HideDlg<GetCoinDlg>(false);

    void TakeHits(bool on) => rewardBtn.GetComponent<Image>().raycastTarget = on;

    public override void OnHide()
    {
        base.OnHide();
        TakeHits(true);
    }
}
