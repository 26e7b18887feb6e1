/*
 * Shows the icon of the current hero and holds the close button back. Update counts frames from
 * each showing and brings the button out at the 120th, then stops counting.
 */
namespace DovoriDozezoriEnter;

/// <summary>Shows the hero for a while before it can be closed.</summary>
public class RewardDlg : BaseDlg
{
    /// <summary>Frames before it can be closed.</summary>
    const int Patience = 120;

    public GameObject closeBtn;
    [NotStored] public bool timeGo = true;
    public int time;
    public Image weapIcon;
    public List<Sprite> weapIconList = new();

    public override void OnShow(object obj)
    {
        // The icons must lie in the order of the heroes' ids.
        weapIcon.sprite = weapIconList[AppData.instance.nowPlayerId];
        weapIcon.SetNativeSize();
        closeBtn.SetActive(false);
        time = 0;
        timeGo = true;
        base.OnShow(obj);
    }

    public override void Update()
    {
        if (!timeGo || ++time < Patience) return;
        closeBtn.SetActive(true);
        timeGo = false;
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        if (button.name == "CloseBtn") UIManager.instance.HideDlg<RewardDlg>(false);
    }
}
