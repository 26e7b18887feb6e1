/*
 * Shows the row of list_RewardItem whose type matches the number given to OnShow. InitInfo fills
 * the picture and labels and remembers the type; OnBtnListener later checks that type before it
 * starts a film.
 */
namespace RuduvOdururoEnter;

/// <summary>More dice for a film. Shown with the number of a <see cref="RewardType"/>.</summary>
public class GetRewardDlg : BaseDlg
{
    /// <summary>
    /// The amount that is paid. The label takes its number from the row's int_AddNum, so a change
    /// here needs one there too.
    /// </summary>
    const int Dice = 3;

    public List<RewardItem> list_RewardItem = new();
    public Image image_ItemType;
    public Label text_Tital, text_AddNum;
    public RewardItem tempRewardItem;
    public int tempRewardType;

    public override void OnShow(object param)
    {
        base.OnShow(param);
        InitInfo((int)param);
    }

    public void InitInfo(int type)
    {
        // An unknown type leaves the previous picture, texts and tempRewardType in place.
        if (list_RewardItem.Find(r => (int)r.type == type) is not { } row) return;
        (tempRewardItem, tempRewardType) = (row, type);
        image_ItemType.sprite = row.sprite_TypeImage;
        image_ItemType.SetNativeSize();
        text_Tital.text = row.string_Tital;
        text_AddNum.text = "+" + row.int_AddNum;
    }

    public void OnBtnListener(object button)
    {
        if (((GameObject)button).name != "AdBtn" || tempRewardType != (int)RewardType.Dice) return;
        SDKControl.Instance.ShowAd(AdType.VIDEO, "video_2", isSeen =>
        {
            // Dice come only after a film that was seen; the dialog closes either way.
            if (isSeen) UIManager.Instance.GetDlg<DiceDlg>((int)DlgId.DiceDlg, false).RefreshDiceNum(Dice);
            else Log.Info("广告播放失败!");
            UIManager.Instance.HideDlg<GetRewardDlg>(false);
        });
    }
}
