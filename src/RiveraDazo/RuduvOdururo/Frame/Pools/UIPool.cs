/*
 * Copies interface templates and keeps lists of what it made, so that RestoreAll can clear the
 * screen at once. Make does the copying for all of them, and each public method then fills the
 * component that fits. It also holds the cameras and the canvas, which speech bubbles read when
 * they are enabled, so it must be set up before them. SetUIItemPos turns a place in the world into
 * one on the canvas.
 */
namespace RuduvOdururoEnter;

/// <summary>Makes entries of lists, buttons over rooms, and what enemies say. Templates: 0 page, 1 entry, 2 page button, 3 bullet, 4 tip and talk, 5 build button, 6 lock button.</summary>
public class UIPool : BaseBehavior
{
    const int TipTemplate = 4;

    public static UIPool instance;

    public List<GameObject> uiItemPrefab = new();
    public List<UIItem> uiItemList = new();
    public List<TipsItem> tipsItemList = new();
    public List<UITalkItem> uiTalkItemList = new();
    public Transform uiTalkParents;
    /// <summary>
    /// startV0 serves both as the origin and as a scale of nothing.
    /// </summary>
    public Vector3 startV0 = Vector3.zero, startV1 = Vector3.one, startV2 = Vector3.one * 0.75f;
    public Camera camera_Main, camera_UI;
    public Canvas canvas_GameUI;
    public string _name = "";

    protected override void OnInitFirst()
    {
        instance = this;
        camera_Main = Camera.main;
    }

    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    GameObject Make(int id, Transform parent, Vector3 place, Vector3 scale)
    {
        _name = "Pool_" + uiItemPrefab[id].name;
        GameObject made = Copy(uiItemPrefab[id], parent);
        made.transform.localScale = scale;
        made.transform.SetLocalPose(place, Rotation.identity);
        return made;
    }

    /// <summary>
    /// The copy is not listed here, so RestoreAll leaves it alone and the caller must remove it.
    /// </summary>
    public GameObject CreateItem(int id, Transform target)
    {
        GameObject made = Make(id, target, startV0, startV1);
        made.SetActive(true);
        // The template's number doubles as the index, so only a bullet, 3, has its bulletShow
        // switched on.
        made.GetComponent<UIItem>().Info(id);
        return made;
    }

    /// <summary>
    /// Unlike a plain item, this one is listed and goes with RestoreAll.
    /// </summary>
    public GameObject CreateBuildBtn(int id)
    {
        GameObject made = CreateItem(id, transform);
        uiItemList.Add(made.GetComponent<UIItem>());
        return made;
    }

    /// <param name="target">Kept; the tip stays below the pool.</param>
    public GameObject CreateTip(Transform target, float x, float y, int fontIndex, int num)
    {
        GameObject made = Make(TipTemplate, transform, new Vector3(x, y, 0), startV1);
        // The same template talks, too.
        made.GetComponent<UITalkItem>().enabled = false;
        var tip = made.GetComponent<TipsItem>();
        tip.enabled = true;
        tipsItemList.Add(tip);
        made.SetActive(true);
        tip.Info(fontIndex, num);
        return made;
    }

    /// <summary>It grows when it says something.</summary>
    public GameObject CreateUITalk(UITalkType type, Transform target)
    {
        // A scale of zero hides the bubble until its own tween makes it grow.
        GameObject made = Make(TipTemplate, uiTalkParents, startV0, startV0);
        var talk = made.GetComponent<UITalkItem>();
        uiTalkItemList.Add(talk);
        SetUIItemPos(target.position, (Rectangle)made.transform);
        talk.Info(type, target);
        made.SetActive(true);
        return made;
    }

    public void SetUIItemPos(Vector3 pos, Rectangle rect)
    {
        // From world to screen by the main camera, then into the canvas by the interface camera.
        // If the second step fails, the old place stays.
        if (((Rectangle)canvas_GameUI.transform).ScreenToLocal(camera_Main.WorldToScreenPoint(pos), camera_UI, out Vector2 local)) rect.anchoredPosition = local;
    }

    public void RestoreAll()
    {
        // Destroyed directly, not by restore: a UIItem does nothing there, and a UITalkItem would
        // change its list during this loop. Entries that are already gone are skipped.
        foreach (Component item in uiItemList.Cast<Component>().Concat(tipsItemList).Concat(uiTalkItemList))
            if (item != null) Destroy(item.gameObject);
        (uiItemList, tipsItemList, uiTalkItemList) = (new(), new(), new());
    }
}
