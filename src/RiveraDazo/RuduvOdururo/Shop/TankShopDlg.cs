/*
 * A dialog that makes itself reachable through Instance when it awakes.
 */
namespace RuduvOdururoEnter;

public class TankShopDlg : BaseDlg
{
    public static TankShopDlg Instance;

    public ClipPlayer anim;

    public override void Awake() => Instance = this;

    public void OnRefresh() { }
}
