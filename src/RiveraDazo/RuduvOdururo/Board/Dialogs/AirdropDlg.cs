/*
 * Offers gifts for a film and closes on either button. The reward is only a number added to
 * airdropCount in AppData.
 */
namespace RuduvOdururoEnter;

/// <summary>A shower of gifts, for a film.</summary>
public class AirdropDlg : BaseDlg
{
    const int Gifts = 8;

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        switch (((GameObject)button).name)
        {
            case "HideBtn":
                UIManager.Instance.HideDlg<AirdropDlg>(false);
                break;
            case "AdBtn":
                SDKControl.Instance.ShowAd(AdType.VIDEO, "-----", isSeen =>
                {
                    // Adds to gifts still waiting: 3 become 11. An unseen film adds none.
                    if (isSeen) AppData.Instance.airdropCount += Gifts;
                    UIManager.Instance.HideDlg<AirdropDlg>(false);
                });
                break;
        }
    }
}
