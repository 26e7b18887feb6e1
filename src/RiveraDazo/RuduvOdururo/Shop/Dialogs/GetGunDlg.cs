namespace RuduvOdururoEnter;

/// <summary>A gun to carry has been won.</summary>
public class GetGunDlg : BaseDlg
{
    public static GetGunDlg _instance;

    /// <summary>Closing it leads home from the end of a road.</summary>
    public bool isMain;

    public override void Awake() => _instance = this;
}
