/*
 * Gives a dialog the id by which UIManager.GetDlg finds shown ones, and an exit that plays
 * "CenterOut" before its follow-up.
 */
namespace DovoriDozezoriEnter;

public class BaseDlg : RiveraDazo.Kits.ShownDialog
{
    public DlgId id;

    /// <summary>Goes, and then does something.</summary>
    protected void Leave(ClipPlayer anim, Action then)
    {
        anim.Play("CenterOut");
        StartTask(UIManager.instance.AnimListener(anim, "CenterOut", then));
    }
}
