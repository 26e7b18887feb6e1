namespace RuduvOdururoEnter;

public class GetSkinDlg : BaseDlg
{
    public static GetSkinDlg _instance;

    /// <summary>Closing it leads home from the end of a road.</summary>
    public bool isMain;

    public override void Awake() => _instance = this;
}
