using System.Collections;

namespace RiveraDazo.Kits;

/// <summary>Lets a wide list glide from page to page. (Field names are fixed: templates use them.)</summary>
[Requires(typeof(ScrollView))]
public abstract class PagedScroll : Component
{
    /// <summary>How fast it glides: now, usually, and for a jump.</summary>
    public float smooting, normalSpeed = 5, highSpeed = 100;

    /// <summary>Items on a page.</summary>
    public int pageCount = 1;

    /// <summary>Its children are the items.</summary>
    public GameObject listItem;
    public ScrollView sRect;

    /// <summary>Of the last page, from 0.</summary>
    public float pageIndex;
    public bool isDrag;

    /// <summary>Where each page lies, from 0 to 1.</summary>
    public List<float> listPageValue = [0];
    public float m_targetPos;
    public int nowindex;
    public float beginDragPos, endDragPos;

    /// <summary>How much further a drag counts than it went.</summary>
    public float sensitivity;

    public override void Awake() => sRect = GetComponent<ScrollView>();

    public virtual void ListPageValueInit()
    {
        int children = listItem.transform.childCount;
        pageIndex = children / pageCount - 1;
        listPageValue = [0];
        for (int i = 1; children > 0 && i <= pageIndex; i++) listPageValue.Add(i / pageIndex);
        smooting = normalSpeed;
    }

    public override void Update()
    {
        if (!isDrag) sRect.horizontalNormalizedPosition = Maths.Lerp(sRect.horizontalNormalizedPosition, m_targetPos, Clock.deltaTime * smooting);
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        isDrag = true;
        beginDragPos = sRect.horizontalNormalizedPosition;
    }

    public override void OnEndDrag(PointerEvent e)
    {
        isDrag = false;
        endDragPos = sRect.horizontalNormalizedPosition;
        endDragPos += endDragPos > beginDragPos ? sensitivity : -sensitivity;
        GoTo(listPageValue.IndexOf(listPageValue.MinBy(v => Math.Abs(v - endDragPos))));
        Dragged();
    }

    protected void GoTo(int page) => m_targetPos = listPageValue[nowindex = page];

    /// <summary>A drag has chosen a page.</summary>
    protected virtual void Dragged() { }

    /// <summary>A button has.</summary>
    protected virtual void Turned() { }

    public void BtnLeftGo() => Turn(-1);
    public void BtnRightGo() => Turn(1);

    void Turn(int pages)
    {
        GoTo(Math.Clamp(nowindex + pages, 0, Math.Max(0, (int)pageIndex)));
        Turned();
    }

    /// <summary>Kept: the page's number is the place itself.</summary>
    public IEnumerator ToTarPage(int tarIndex)
    {
        smooting = highSpeed;
        m_targetPos = tarIndex;
        yield return null;
        smooting = normalSpeed;
    }
}
