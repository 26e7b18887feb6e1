namespace RuduvOdururoEnter;

/// <summary>A gun to carry has been won.</summary>
public class GetGunDlg : NewsDlg
{
    public static GetGunDlg _instance;

    public override void Awake() => _instance = this;
}
