/*
 * Plays the button sound, then has UIMgr show the dialog set in its field.
 */
namespace RunAndShootEnter;

/// <summary>A click opens a dialog.</summary>
public class DialogDoor : Component
{
    public UIDlgId dialog;

    public override void OnPointerClick(PointerEvent e)
    {
        SoundSys.Instance.PlaySoundByType(SoundType.Button);
        UIMgr.Instance.ShowDlg(dialog);
    }
}
