namespace BrickRunnerEnter;

/// <summary>A board on the tray. It is dragged onto its like to merge with it, to another place, or into the bin.</summary>
public partial class DragOnPic : BaseImage
{
    static readonly Color ghost = new(1, 1, 1, 0.3f), touched = new(0.8f, 0.8f, 0.8f, 1);

    [Stored] Label _id;

    /// <summary>Where it was taken.</summary>
    public Transform myParent;

    /// <summary>While it is dragged it lies there, over everything.</summary>
    public Transform tempParent;
    public CanvasGroup cg;
    public Rectangle rt;

    /// <summary>The pointer's place in the world.</summary>
    public Vector3 newPosition;

    /// <summary>Stays in the place meanwhile.</summary>
    public GameObject go;

    /// <summary>The board under the pointer, and what lay there when it was dropped.</summary>
    public GameObject targetObj, addUpTarget;

    /// <summary>Of its place in the kept list. Nothing sets it: the whole list is written after each move.</summary>
    public int index;
    public GameObject levelBg;

    public Label _Id => _id;

    public override void Awake()
    {
        tempParent = GameObject.Find("UIManager").transform;
        if (!GetComponent<CanvasGroup>().Exists(out cg)) cg = gameObject.AddComponent<CanvasGroup>();
        rt = (Rectangle)transform;
    }

    public override void Refresh()
    {
        base.Refresh();
        if (_id != null) _id.text = id.ToString();
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        if (id == -1) return;
        myParent = transform.parent;
        // What lies below must feel the pointer. The copy, which is made now, does not catch it either.
        cg.blocksRaycasts = false;
        transform.SetParent(tempParent, true);
        go = Copy(gameObject, myParent);
        go.transform.localPosition = Vector3.zero;
        Tint(go, ghost);
        levelBg.SetActive(false);
        foreach (Box box in Likes()) box.highlight.SetActive(box.airPort.transform != myParent);
        EventManager.instance.TriggerEvent(EventKey.EventShowDel);
    }

    /// <summary>Places with a board of this level.</summary>
    IEnumerable<Box> Likes() => (AirportManager.Instance.CanMergePlane() ?? []).Where(b => b.PlaneID() == id);

    public override void OnDrag(PointerEvent e)
    {
        if (id == -1) return;
        if (LiesInBox(e.entered))
        {
            if (targetObj != null && targetObj != e.entered) Tint(targetObj, Color.white);
            targetObj = e.entered;
            Tint(targetObj, touched);
        }
        if (!rt.ScreenToWorld(e.position, e.pressCamera, out newPosition)) return;
        rt.position = newPosition;
    }

    public override void OnPointerExit(PointerEvent e)
    {
        if (LiesInBox(e.entered)) Tint(e.entered, Color.white);
    }

    static bool LiesInBox(GameObject thing) => thing != null && thing.transform.parent != null && thing.transform.parent.tag == "Box";

    static void Tint(GameObject thing, Color color)
    {
        if (thing.GetComponent<Image>().Exists(out Image picture)) picture.color = color;
    }
}
