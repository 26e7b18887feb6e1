/*
 * Opens TopDlg and MainLayer, then switches its own object off.
 */
namespace RuduvOdururoEnter;

/// <summary>Leads home from a road.</summary>
public class RuningDlg : BaseDlg
{
    public void CloseClick()
    {
        UIManager.Instance.ShowDlg<TopDlg>(null);
        UIManager.Instance.ShowLayer<MainLayer>(null);
        gameObject.SetActive(false);
    }
}
