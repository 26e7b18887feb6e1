/*
 * Base of the dialogs that UIManager shows by class; its id lets GetDlg find one among those
 * shown.
 */
namespace RuduvOdururoEnter;

public class BaseDlg : RiveraDazo.Kits.ShownDialog
{
    public DlgId id;
}
