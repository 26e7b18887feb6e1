/*
 * Pays 50 diamonds when a film reports success. OnShow writes what is left of the five offers; the
 * ad button starts a film, and its callback Seen pays, counts and closes the dialog. The count
 * lives in AppData, so it does not depend on the dialog.
 */
namespace RuduvOdururoEnter;

/// <summary>Diamonds for films, five times. (The name is fixed.) Nothing opens it.</summary>
public class DaliyDlg : BaseDlg
{
    const int Offers = 5, Icons = 10, Diamonds = 50;

    /// <summary>Offers left.</summary>
    public Label num;
    public GameObject no;

    static int taken { get => AppData.Instance.daliyNum; set => AppData.Instance.daliyNum = value; }

    public override void OnShow(object param)
    {
        base.OnShow(param);
        num.text = Math.Max(Offers - taken, 0).ToString();
        no.SetActive(taken >= Offers);
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        string name = ((GameObject)button).name;
        if (name == "HideBtn") Leave();
        else if (name == "AdBtn") SDKControl.Instance.ShowAd(AdType.VIDEO, "------", Seen);
    }

    static void Seen(bool success)
    {
        if (!success) return;
        UIAnimPool._instance.Create(0, Vector3.zero, TopDlg._instance.diamondsImg, Icons, Diamonds, MainLayer._instance.RefreshNum, null, true);
        // The property writes the new count to AppData before it is compared: 4 becomes 5, and the
        // button on the home layer goes.
        if (++taken >= Offers) MainLayer._instance.DaliyBtn.SetActive(false);
        Leave();
    }

    static void Leave() => UIManager.Instance.HideDlg<DaliyDlg>(false);
}
