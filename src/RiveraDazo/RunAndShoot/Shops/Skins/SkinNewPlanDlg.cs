/*
 * Opens and closes through the DlgAction on its own object, which Awake fetches before OnEnable
 * needs it.
 */
namespace RunAndShootEnter;

/// <summary>Two bodies for new players.</summary>
public class SkinNewPlanDlg : Component
{
    DlgAction _dlgAction;

    public override void Awake() => _dlgAction = GetComponent<DlgAction>();
    public override void OnEnable() => _dlgAction.Show();
    public void Btn_OnCloseClick() => _dlgAction.Hide(false);
}
