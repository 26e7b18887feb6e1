/*
 * A NewsDlg of its own type, reached through _instance after Awake.
 */
namespace RuduvOdururoEnter;

public class GetSkinDlg : NewsDlg
{
    public static GetSkinDlg _instance;

    public override void Awake() => _instance = this;
}
