/*
 * Puts the current hero on the stage of RewardPlayer before it shows; Init and BtnClickList do
 * nothing.
 */
namespace DovoriDozezoriEnter;

/// <summary>Shows the hero.</summary>
public class UpLvDlg : BaseDlg
{
    public override void OnShow(object obj)
    {
        RewardPlayer.instance.Init(AppData.instance.nowPlayerId, false);
        base.OnShow(obj);
    }

    public void Init() { }
    public void BtnClickList(GameObject button) { }
}
