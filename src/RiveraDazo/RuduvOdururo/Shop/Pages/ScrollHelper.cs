/*
 * Adds dots and a gun-kind label to the paging of ScrollHelper1. Both follow nowindex, and are
 * brought up to date at the start and after a drag; Turned renews only the label.
 */
namespace RuduvOdururoEnter;

/// <summary>Pages of guns or skins, with their dots and the kind of guns.</summary>
public class ScrollHelper : ScrollHelper1
{
    /// <summary>
    /// GunPack builds its pages only after its opening animation, and they must exist before
    /// ListPageValueInit measures them.
    /// </summary>
    protected override float delay => 1.5f;

    public override void ListPageValueInit()
    {
        base.ListPageValueInit();
        Log.Info("pageIndex...." + pageIndex);
    }

    public override void ShowNowPlayer()
    {
        // Goes to page 0 first, since the label and dots below depend on nowindex.
        base.ShowNowPlayer();
        NameKind();
        ShowDots(DressPack._instance);
        ShowDots(GunPack._instance);
    }

    protected override void Dragged()
    {
        Log.Info("拖拽结束...");
        NameKind();
        ShowDots(DressPack._instance);
        if (GunPack._instance != null && GunPack._instance.gameObject.activeSelf) ShowDots(GunPack._instance);
    }

    protected override void Turned() => NameKind();

    void NameKind()
    {
        // Page 0 holds the pistols; any other index gets the rifle text.
        if (GunPack._instance != null) GunPack._instance.gunType.text = nowindex == 0 ? RuduvOdururoEnter.Instance.pistolText : RuduvOdururoEnter.Instance.rifleText;
    }

    void ShowDots(Pack pack)
    {
        if (pack == null) return;
        for (int i = 0; i < pack.points.Count; i++) pack.points[i].SetActive(i == nowindex);
    }
}
