namespace RuduvOdururoEnter;

/// <summary>Shown with a dictionary: "id", "upgrade" and "callback".</summary>
public class AdvancedDlg : BaseDlg
{
    public static AdvancedDlg _instance;

    public override void Awake() => _instance = this;
}
