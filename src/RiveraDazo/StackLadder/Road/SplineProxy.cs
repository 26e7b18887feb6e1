/*
 * Keeps the child objects of a road piece in a list and lays each one along the piece's spline.
 * Init finds the spline and lists the children; RefreshItem then sends the listed ones through
 * SetItem, which looks up a template by the child's name and hands both to RoadCtrl. Init has to
 * run first, since SetItem reads m_spline.
 */
namespace StackLadderEnter;

/// <summary>The rails of a piece of road. They lie where the templates of their names lie, bent along the piece.</summary>
public class SplineProxy : Component
{
    public Spline m_spline;
    public List<SplineItemInfo> itemList = new();

    public override void Awake() => Init();

    public void Init()
    {
        m_spline = GetComponent<Spline>();
        // Equal counts end a repeated Init early; otherwise only children without an entry are
        // added, so none is listed twice.
        if (itemList.Count >= transform.childCount) return;
        foreach (Transform child in transform)
            if (!itemList.Exists(i => i.item == child.gameObject)) AddChild(child.gameObject);
    }

    public virtual void AddChild(GameObject child) => itemList.Add(new SplineItemInfo { item = child });

    public void RefreshItem()
    {
        foreach (SplineItemInfo info in itemList) SetItem(info.item, 0, false);
    }

    public virtual void Reset()
    {
        foreach (SplineItemInfo info in itemList) ResetChild(info.item);
    }

    public virtual void ResetChild(GameObject child)
    {
        child.SetActive(true);
        TrackProxy rail = child.GetComponent<TrackProxy>();
        if (rail != null) rail.Reset();
    }

    public virtual void SetItem(GameObject item, float startDis, bool save)
    {
        GameObject template = ObjectPool.Instance.GetPrefab("StackRoller/Track/" + item.name);
        if (template == null) return;
        List<Spline> chain = [m_spline];
        // The start goes over as a fraction of the spline: 5 along a length of 20 gives 0.25.
        // Depth 2 covers the item, its children and their children.
        Place(item.transform, template.transform, chain, startDis / m_spline.length, 2);
    }

    /// <param name="depth">How many generations below it are placed, too.</param>
    static void Place(Transform item, Transform template, List<Spline> chain, float start, int depth)
    {
        RoadCtrl.Instance.SetItemPos(item, template, chain, start);
        for (int i = 0; depth > 0 && i < Math.Min(item.childCount, template.childCount); i++) Place(item.GetChild(i), template.GetChild(i), chain, start, depth - 1);
    }
}
