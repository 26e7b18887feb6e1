/*
 * Publishes the display that woke last through a static field, and lets callers close it with
 * Hide.
 */
namespace RuduvOdururoEnter;

/// <summary>Coins and diamonds, at the top.</summary>
public class TopDlg : BaseDlg
{
    public static TopDlg _instance;

    public ClipPlayer anima;
    public GameObject coinImg, diamondsImg;
    public Label coinCount, diamondsCount;
    public int idType;

    public override void Awake() => _instance = this;

    public void Hide() => OnHide();
}
