/*
 * Sells time at double speed, for diamonds or for a film. Both ways end in Speed, which lengthens
 * curQuickTime and wakes the clock in MainLayer. The diamond button closes the dialog whether or
 * not the player could pay, while a film that fails leaves it open for another try.
 */
namespace RuduvOdururoEnter;

/// <summary>Guns that earn twice as fast, minute by minute.</summary>
public class AdSpeedDlg : BaseDlg
{
    const int Price = 200;

    /// <summary>Seconds: of one portion, and in all.</summary>
    const float Portion = 60, Most = 1800;

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "DiaSpeedBtn":
                if (AppData.Instance.diamonds >= Price)
                {
                    AppData.Instance.diamonds -= Price;
                    Speed();
                }
                else UIManager.Instance.ShowDlg<GetDiamDlg>(null);
                Leave();
                break;
            case "AdSpeedBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "-----", AbQuickBack);
                break;
            case "HideBtn":
                Leave();
                break;
        }
    }

    public void AbQuickBack(bool success)
    {
        if (!success)
        {
            Log.Info("失败...");
            return;
        }
        Speed();
        Leave();
    }

    static void Speed()
    {
        AppData data = AppData.Instance;
        // Time is added to what is left, up to the limit: 100 seconds become 160, but 1770 become
        // 1800, not 1830.
        data.curQuickTime = Math.Min(data.curQuickTime + Portion, Most);
        // The clock stands once it has run out.
        MainLayer._instance.QuickRate();
    }

    static void Leave() => UIManager.Instance.HideDlg<AdSpeedDlg>(false);
}
