namespace RuduvOdururoEnter;

/// <summary>A gun or a gift on the board: guns are carried to places, to each other, to the hero and to the bin; a gift opens at a touch.</summary>
public partial class DragOnPic : BaseImage
{
    static readonly Color ghost = new(1, 1, 1, 0.3f), touched = new(0.8f, 0.8f, 0.8f, 1);

    /// <summary>The hero carries this gun.</summary>
    public GameObject Take;
    [Stored] Label _id;

    /// <summary>Where it was lifted.</summary>
    public Transform myParent;

    /// <summary>Of a gift: the gun inside.</summary>
    public int giftId = -1;

    /// <summary>Carried guns lie there, over everything.</summary>
    public Transform tempParent;
    public CanvasGroup cg;
    public Rectangle rt;

    /// <summary>The pointer's place in the world.</summary>
    public Vector3 newPosition;

    /// <summary>Stays behind while the gun is carried.</summary>
    public GameObject go;

    /// <summary>What lies under the carried gun.</summary>
    public GameObject targetObj;

    /// <summary>Cleared at each merge; nothing reads it.</summary>
    public bool achieveValue;
    public int _needNum;

    /// <summary>Nothing sets it; the whole board is saved after each move.</summary>
    public int index;
    public GameObject levelBg;

    public Label _Id => _id;

    public override void Awake()
    {
        tempParent = GameObject.Find("UIManager").transform;
        cg = GetComponent<CanvasGroup>();
        if (cg == null) cg = gameObject.AddComponent<CanvasGroup>();
        rt = (Rectangle)transform;
    }

    public override void Refresh()
    {
        if (_id != null) _id.text = id.ToString();
        if (Take != null) Take.SetActive(id == AppData.Instance.curTank);
    }

    public void ShowPicture()
    {
        Refresh();
        GetComponent<Image>().sprite = GunItem.Picture(id);
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        if (id == -1) return;
        myParent = transform.parent;
        cg.blocksRaycasts = false;
        if (BaseGuide.IsDone(GuideId.SynthesisTank)) transform.SetParent(tempParent);
        else
        {
            // Switched off, it would drop out of the hand.
            OutPoint.Instance.outPointParent.gameObject.SetActive(true);
            transform.SetParent(OutPoint.Instance.outPointParent);
        }
        go = Copy(gameObject, myParent);
        go.transform.localPosition = Vector3.zero;
        go.transform.localScale = Vector3.one;
        go.GetComponent<Image>().color = ghost;
        levelBg.SetActive(false);
        foreach (Box box in Equals()) box.highlight.SetActive(box.airPort.transform != myParent && id < ConfigManager.Instance.tankConfig.infos.Count);
        EventManager.Instance.TriggerEvent(EventKey.EventShowDel);
    }

    IEnumerable<Box> Equals() => (AirportManager.Instance.CanMergePlane() ?? []).Where(b => b.PlaneID() == id);

    public override void OnDrag(PointerEvent e)
    {
        if (id == -1) return;
        if (IsInBox(e.entered))
        {
            if (targetObj != null && targetObj != e.entered) Tint(targetObj, Color.white);
            targetObj = e.entered;
            Tint(targetObj, touched);
        }
        if (!rt.ScreenToWorld(e.position, e.pressCamera, out newPosition)) return;
        rt.position = newPosition;
    }

    static bool IsInBox(GameObject item) => item != null && item.transform.parent != null && item.transform.parent.tag == "Box";

    static void Tint(GameObject item, Color color)
    {
        if (item.GetComponent<Image>() is var picture && picture != null) picture.color = color;
    }

    public override void OnPointerExit(PointerEvent e)
    {
        if (IsInBox(gameObject)) Tint(gameObject, Color.white);
    }

    public override void OnPointerClick(PointerEvent e)
    {
        BaseImage clicked = e.entered == null ? null : e.entered.GetComponent<BaseImage>();
        if (clicked != null && clicked.id == -1) Unwrap();
    }

    void Unwrap()
    {
        var box = transform.parent.parent.GetComponent<Box>();
        var gun = Copy(box.tankeObj, transform.parent).GetComponent<DragOnPic>();
        gun.transform.localPosition = Vector3.zero;
        gun.transform.localScale = Vector3.one;
        if (giftId != -1) gun.id = giftId;
        gun.ShowPicture();
        box.particle.Play();
        gameObject.SetActive(false);
        DestroyNow(gameObject);
        AirportManager.Instance.SaveAirInfo();
    }
}
