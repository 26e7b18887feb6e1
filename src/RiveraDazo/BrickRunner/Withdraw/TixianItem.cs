/*
 * Shows one payout tier as a row of the dialog's list and passes taps on to that dialog. Init
 * stores the tier, the dialog and the place, then Fresh draws the row from them, so Fresh needs
 * Init first. OnClick asks the dialog before it lights the cover.
 */
namespace BrickRunnerEnter;

/// <summary>A row of the withdraw dialog.</summary>
public class TixianItem : Component
{
    static readonly Color closed = new(0.5f, 0.5f, 0.5f, 1);

    [NotStored] public WithdrawConfigs withdrawConfigs;
    [NotStored] public TixianDlg tixianDlg;

    /// <summary>Its place in the list.</summary>
    [NotStored] public int id;
    public GameObject imgCount;

    /// <summary>Shown while it is chosen.</summary>
    public GameObject cover;
    public Label lCount, lYuan;

    public void Init(WithdrawConfigs tier, TixianDlg dialog, int id)
    {
        (withdrawConfigs, tixianDlg, this.id) = (tier, dialog, id);
        Fresh();
    }

    public void Fresh()
    {
        // A tier of type 1 with residue 0 is used up, one with 3 shows 剩余3次; for other types
        // residue is ignored.
        bool isLimited = withdrawConfigs.type == 1, isUsedUp = isLimited && withdrawConfigs.residue < 1;
        cover.SetActive(!isUsedUp && id == tixianDlg.tabIdxs[isLimited ? 0 : 1]);
        if (!isLimited) lCount.text = "不限次数";
        else if (!isUsedUp) lCount.text = $"剩余{withdrawConfigs.residue}次";
        else if (withdrawConfigs.daysUp == 1) lCount.text = "明日再来";
        else imgCount.SetActive(false);
        if (isUsedUp)
        {
            Transform button = transform.Find("BtnItem0");
            button.GetComponent<Button>().interactable = false;
            button.GetComponent<Image>().color = closed;
        }
        lYuan.text = withdrawConfigs.balance + "元";
    }

    public void OnClick(GameObject button)
    {
        if (id == tixianDlg.lastId) return;
        SoundManager.instance.Play(SoundId.UIBtn);
        // When the dialog refuses, FreshTabInfo is not called and the cover stays as it was,
        // though the sound has played.
        if (!tixianDlg.CheckTip(id)) return;
        tixianDlg.FreshTabInfo(id);
        cover.SetActive(true);
    }
}
